import { type ReactNode, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { createPortal } from 'react-dom';
import { bringToFront } from 'vox-design-system';
import { BackButtonPriority, useHardwareBackButton } from '@/app/navigation/hardwareBackButton';
import { usePageIsInView } from '@/app/navigation/pageLocation';
import { focusFrontPage } from '../routing/pageFocus';
import { getFocusedElement, giveFocus } from './focusedElement';
import { holdTaps } from './heldTaps';
import './Drawer.css';

interface DrawerProps {
  open: boolean;
  /** Called when the user dismisses it. */
  onClose?: () => void;
  anchor?: 'bottom';
  className?: string;
  /** In ms; 0 for no opening and closing animation. */
  transitionDuration?: number;
  children?: ReactNode;
  'aria-label'?: string;
}

/** The pages beneath can't be reached while a drawer is open; toasts can. */
const useSoleFocus = (isOpen: boolean, onClose?: () => void) => {
  const sheet = useRef<HTMLDivElement>(null);
  const close = useEffectEvent(() => onClose?.());
  useEffect(() => {
    const opened = sheet.current;
    if (!isOpen || !opened) return;
    const before = [getFocusedElement(), document.activeElement];
    const uncover = bringToFront(opened.parentElement!);
    opened.focus({ preventScroll: true });
    // Whatever has the focus: a tap beside it takes it away.
    const onKeyDown = (event: KeyboardEvent) => {
      if (event.key !== 'Escape' || opened.closest('[inert]')) return;
      // A message can come in front of it.
      if (document.querySelector('vox-modal[open]:not([inert])')) return;
      // Windows beneath listen too.
      event.stopPropagation();
      close();
    };
    window.addEventListener('keydown', onKeyDown, { capture: true });
    return () => {
      window.removeEventListener('keydown', onKeyDown, { capture: true });
      uncover();
      if (!before.some(giveFocus)) focusFrontPage(opened);
    };
  }, [isOpen]);
  return sheet;
};

/** A sheet that rises from the bottom of the screen. */
export const Drawer = ({
  open: isWanted,
  onClose,
  className = '',
  transitionDuration = 225,
  children,
  'aria-label': label,
}: DrawerProps) => {
  // It lies over all pages: over another than its own it would hide the unlock page, for instance.
  const open = usePageIsInView() && isWanted;
  const [isDrawn, setIsDrawn] = useState(open);
  if (open && !isDrawn) setIsDrawn(true);
  const sheet = useSoleFocus(open, onClose);
  useLayoutEffect(() => {
    if (!open) return;
    holdTaps();
    return holdTaps;
  }, [open]);
  // Windows and steppers lie beneath it.
  useHardwareBackButton(BackButtonPriority.WINDOW + 1, () => onClose?.(), open);

  useEffect(() => {
    if (open) return;
    const timer = setTimeout(() => setIsDrawn(false), transitionDuration);
    return () => clearTimeout(timer);
  }, [open, transitionDuration]);

  if (!isDrawn) return null;
  return createPortal(
    <div
      className={`drawer vox-body ${open ? '' : 'drawer--closing'}`}
      style={{ '--drawer-duration': `${transitionDuration}ms` }}
    >
      {/* biome-ignore lint/a11y/noStaticElementInteractions: for fingers; the keyboard has Escape */}
      {/* biome-ignore lint/a11y/useKeyWithClickEvents: see above */}
      <div className="drawer__backdrop" onClick={onClose} />
      <div
        ref={sheet}
        className={`drawer__sheet ${className}`.trimEnd()}
        role="dialog"
        aria-modal="true"
        aria-label={label}
        tabIndex={-1}
      >
        {children}
      </div>
    </div>,
    document.body,
  );
};
