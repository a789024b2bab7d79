import { type CSSProperties, type ReactNode, useLayoutEffect, useRef } from 'react';
import { useCurrentLocation, usePageIsInView } from '@/app/navigation/pageLocation';
import { useAppTheme } from '@/app/theme/themeContext';
import './pages.css';

export interface PageFooterProps {
  children?: ReactNode;
  className?: string;
  position?: CSSProperties['position'];
}

/** The footer that is shown: a step of a wizard may have none, while the ones before it stay mounted. */
let shown: HTMLElement | undefined;

const publishHeight = (footer: HTMLElement) => {
  const { style } = document.documentElement;
  if (footer.offsetHeight) {
    shown = footer;
    style.setProperty('--footer-space', `${footer.offsetHeight}px`);
  } else if (shown === footer) {
    style.removeProperty('--footer-space');
  }
};

export const PageFooter = ({ children, className = '', position = 'absolute' }: PageFooterProps) => {
  const { components, shadows } = useAppTheme();
  const footer = useRef<HTMLElement>(null);
  const location = useCurrentLocation();
  const isInView = usePageIsInView();

  // Toasts stand above it. Each change of location clears the room that the footers before it took.
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above
  useLayoutEffect(() => {
    if (!isInView) return;
    const element = footer.current!;
    // Buttons get their height only after the first layout.
    const observer = new ResizeObserver(() => publishHeight(element));
    observer.observe(element);
    return () => observer.disconnect();
  }, [location, isInView]);

  return (
    <footer ref={footer} className={`page-footer ${className}`.trimEnd()} style={{ position }}>
      <div
        className="page-footer__paper"
        style={{
          boxShadow: shadows[4],
          borderRadius: `${components.paper.borderRadius}px ${components.paper.borderRadius}px 0 0`,
        }}
      >
        {children}
      </div>
    </footer>
  );
};
