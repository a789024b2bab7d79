/*
 * Pairs an info button with a drawer around the children; one local flag is set by a click and
 * cleared when the drawer asks to close.
 */
import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Drawer } from './Drawer';
import { IconButton } from './IconButton';

/** A button that opens an explanation. */
export const InfoIcon = ({ children, className }: { children?: ReactNode; className?: string }) => {
  const { t } = useTranslation();
  const [isOpen, setIsOpen] = useState(false);
  // The same text names the button and the drawer that it opens.
  const label = t('general.explanation');
  return (
    <>
      <IconButton
        name="info"
        preset="info"
        label={label}
        className={className}
        onVoxClick={() => setIsOpen(true)}
      />
      <Drawer open={isOpen} onClose={() => setIsOpen(false)} aria-label={label}>
        {children}
      </Drawer>
    </>
  );
};
