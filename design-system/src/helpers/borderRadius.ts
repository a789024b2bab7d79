export interface CornerRadii {
  topLeft: number;
  topRight: number;
  bottomRight: number;
  bottomLeft: number;
}

const corners = [
  ['topLeft', 'top-left'],
  ['topRight', 'top-right'],
  ['bottomRight', 'bottom-right'],
  ['bottomLeft', 'bottom-left'],
] as const;

const toInteger = (text: string) => Number.parseInt(text, 10) || 0;

/** No corner can be rounder than half the shorter side; an element without a box has no such limit to give. */
const getHalfSize = ({ height, width }: CSSStyleDeclaration) =>
  height === 'auto' || width === 'auto' ? undefined : Math.min(toInteger(height), toInteger(width)) / 2;

const toRadii = (radius: (index: number) => number, limit: number) =>
  Object.fromEntries(
    corners.map(([corner], index) => [corner, Math.min(radius(index), limit)]),
  ) as unknown as CornerRadii;

/** Reads the radii from the tokens `<prefix>-border-radius` and `<prefix>-border-<corner>-radius`. */
export const getBorderRadiusFromProperties = (element: Element, prefix: string): CornerRadii | undefined => {
  const style = getComputedStyle(element);
  const shared = style.getPropertyValue(`${prefix}-border-radius`).trim();
  const halfSize = getHalfSize(style);
  if (!shared || halfSize === undefined) return undefined;

  const values = shared.split(' ').map(toInteger);
  return toRadii((index) => {
    const own = style.getPropertyValue(`${prefix}-border-${corners[index]![1]}-radius`).trim();
    if (own) return toInteger(own);
    if (values.length === 1) return values[0]!;
    return values.length === 4 ? values[index]! : 0;
  }, halfSize);
};

export const getComputedBorderRadius = (element: Element): CornerRadii | undefined => {
  const style = getComputedStyle(element);
  const halfSize = getHalfSize(style);
  if (halfSize === undefined) return undefined;
  return toRadii(
    (index) => toInteger(style.getPropertyValue(`border-${corners[index]![1]}-radius`)),
    halfSize,
  );
};

const insetFor = (radius: number) => Math.max(0, 0.5 * (radius - 12));

/** How far text moves inwards so that it stays clear of strongly rounded corners. */
export const getRoundingInsets = ({ topLeft, topRight, bottomRight, bottomLeft }: CornerRadii) => ({
  left: insetFor(Math.max(topLeft, bottomLeft)),
  right: insetFor(Math.max(topRight, bottomRight)),
});
