import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxButton } from 'vox-design-system/react';
import { Icon } from '@/shell/ui/Icon';
import './errorPages.css';

interface ErrorComponentProps {
  className?: string;
  moreInfo?: ReactNode;
  retryFunction?: () => void;
}

/** In place of what could not be loaded. */
export const ErrorComponent = ({ className = '', moreInfo, retryFunction }: ErrorComponentProps) => {
  const { t } = useTranslation();
  return (
    <div className={`error-block ${className}`.trimEnd()} role="alert">
      <div className="error-block__message">
        <Icon name="action-needed" />
        <h2 className="vox-headline-xs">{t('error.generic.somethingWentWrong')}</h2>
        {moreInfo}
      </div>
      {retryFunction && <VoxButton onVoxClick={retryFunction}>{t('error.generic.tryAgainButton')}</VoxButton>}
    </div>
  );
};
