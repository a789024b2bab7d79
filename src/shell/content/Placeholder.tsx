import type { ReactNode } from 'react';

/** Shows a content editor what the portal asks for and the app does not have. */
export const Placeholder = ({ className, children }: { className?: string; children: ReactNode }) => (
  <div
    className={className}
    style={{ display: 'inline-block', padding: '2em', margin: '2em 1em', border: '1px dashed grey' }}
  >
    {children}
  </div>
);
