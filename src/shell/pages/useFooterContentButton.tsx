import { type ReactNode, useCallback, useEffect, useRef } from 'react';
import { VoxButton } from 'vox-design-system/react';
import type { FooterContent } from './wizard';

interface FooterButton {
  title: ReactNode;
  disabled?: boolean;
  /** In place of moving on; gets the function that does. */
  onClick?: (nextStep: () => void) => void;
}

/** The footer of a step: one button, which moves on. */
export const useFooterContentButton = ({ title, disabled = false, onClick }: FooterButton): FooterContent => {
  const latest = useRef(onClick);
  useEffect(() => {
    latest.current = onClick;
  });
  return useCallback(
    (nextStep) => (
      <VoxButton
        className="vox-block"
        disabled={disabled}
        onVoxClick={() => (latest.current ? latest.current(nextStep) : nextStep())}
      >
        {title}
      </VoxButton>
    ),
    [title, disabled],
  );
};
