/*
 * Works out where a popout may stand, from which point it grows and how its arrow is placed.
 * Except for the fallbacks, which start from a side and a position, the lookups use the part of a
 * placement before the hyphen.
 */
import type { Placement, Side } from '@floating-ui/dom';

const opposites: Record<string, Side> = { top: 'bottom', bottom: 'top', left: 'right', right: 'left' };

/**
 * "top" with "start" gives "top-start"; with "center" it gives plain "top", which Floating UI
 * centres.
 */
export const toPlacement = (side: string, position: string) =>
  (position === 'start' || position === 'end' ? `${side}-${position}` : side) as Placement;

/** Where else a panel may stand when it does not fit on the wanted side. */
export const getFallbackPlacements = (side: string, position: string, given = ''): Placement[] => {
  // Names given by the caller replace the computed ones, and empty parts are dropped:
  // "left,,right" gives left and right.
  const named = given.split(',').filter(Boolean);
  if (named.length > 0) return named.map((name) => name.trim() as Placement);
  const opposite = opposites[side] ?? side;
  if (position === 'start') return [`${side}-end`, side, `${opposite}-start`] as Placement[];
  if (position === 'end') return [`${side}-start`, side, `${opposite}-end`] as Placement[];
  return [`${side}-start`, `${side}-end`, opposite] as Placement[];
};

/**
 * Each origin is the middle of the edge facing the target: "bottom-start" is read as "bottom" and
 * gives "50% 0px", the panel's top edge.
 */
const origins: Record<string, string> = {
  right: '0px 50%',
  bottom: '50% 0px',
  top: '50% 100%',
  left: '100% 50%',
};

/** The panel grows out of its target. */
export const getTransformOrigin = (placement = '') => origins[placement.split('-')[0]!];

const arrows: Record<string, Partial<CSSStyleDeclaration>> = {
  top: { left: '50%', top: '100%', marginTop: '-3px', transform: 'translateX(-50%) rotate(90deg)' },
  bottom: { left: '50%', bottom: '100%', marginBottom: '-3px', transform: 'translateX(-50%) rotate(-90deg)' },
  left: { top: '50%', left: '100%', marginLeft: '-1px', transform: 'translateY(-50%)' },
  right: { top: '50%', right: '100%', marginRight: '-1px', transform: 'translateY(-50%) rotate(180deg)' },
};

/**
 * Wiped before new styles are set: an arrow going from "top" to "bottom" would otherwise keep
 * `top: 100%` beside its new `bottom`.
 */
const cleared = Object.fromEntries(
  ['top', 'right', 'bottom', 'left', 'marginTop', 'marginRight', 'marginBottom', 'marginLeft'].map((name) => [
    name,
    '',
  ]),
);

export const placeArrow = (arrow: HTMLElement, placement: string) => {
  const styles = arrows[placement.split('-')[0]!];
  if (styles) Object.assign(arrow.style, cleared, styles);
  else console.error(`vox-popout: unable to process placement value '${placement}'`);
};
