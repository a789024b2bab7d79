import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Drawer } from './Drawer';
import { IconButton, type IconButtonProps } from './IconButton';

interface InfoIconProps extends Pick<IconButtonProps, 'className' | 'preset'> {
  children?: ReactNode;
}

/** A button that opens an explanation. */
export const InfoIcon = ({ children, className, preset = 'info' }: InfoIconProps) => {
  const { t } = useTranslation();
  const [isOpen, setIsOpen] = useState(false);
  const label = t('general.explanation');
  return (
    <>
      <IconButton
        name="info"
        preset={preset}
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
