/*
 * Pairs an info button, and optionally a link beside it, with a drawer that holds the explanation.
 * Both triggers set the same local state, and the drawer resets it through `onClose`, so the
 * parent has nothing to keep track of.
 */
import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxLink } from 'vox-design-system/react';
import { Drawer } from './Drawer';
import { IconButton, type IconButtonProps } from './IconButton';

interface InfoIconProps extends Pick<IconButtonProps, 'className' | 'preset'> {
  /** Beside the icon; it opens the explanation too. */
  text?: string;
  children?: ReactNode;
}

/** A button that opens an explanation. */
export const InfoIcon = ({ text, children, className, preset = 'info' }: InfoIconProps) => {
  const { t } = useTranslation();
  const [isOpen, setIsOpen] = useState(false);
  // Names both the button and the drawer for screen readers, since the icon has no text of its
  // own.
  const label = t('general.explanation');
  const open = () => setIsOpen(true);
  return (
    <>
      <IconButton name="info" preset={preset} label={label} className={className} onVoxClick={open} />
      {text && <VoxLink onVoxClick={open}>{text}</VoxLink>}
      <Drawer open={isOpen} onClose={() => setIsOpen(false)} aria-label={label}>
        {children}
      </Drawer>
    </>
  );
};
