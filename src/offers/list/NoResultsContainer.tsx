/*
 * Draws a centred picture with a text, and room for more below it.
 */
import type { ReactNode } from 'react';

interface NoResultsContainerProps {
  text: ReactNode;
  /**
   * Added after the fixed classes; when empty, the blank before it is trimmed.
   */
  className?: string;
  /**
   * Such as a button; left out, nothing follows the text.
   */
  bottomContent?: ReactNode;
}

/** In place of a list of offers without any. */
export const NoResultsContainer = ({ text, className = '', bottomContent }: NoResultsContainerProps) => (
  <div
    className={`vox-flex vox-flex-col vox-items-center vox-text-center vox-padding-6 ${className}`.trimEnd()}
  >
    <img src="/assets/aanbod_emptystate.svg" alt="" width={240} height={150} />
    <p className="vox-caption vox-margin-y-4">{text}</p>
    {bottomContent}
  </div>
);
