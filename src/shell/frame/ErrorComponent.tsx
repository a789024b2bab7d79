/*
 * Draws an alert block with a fixed heading, whatever moreInfo holds, and a button for trying
 * again that appears only if the caller passes retryFunction. FetchErrorPage fills a whole page
 * with it, LoadingError a single view.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { Icon } from '@/shell/ui/Icon';
import { PlainButton } from '@/shell/ui/PlainButton';
import './errorPages.css';

interface ErrorComponentProps {
  className?: string;
  moreInfo?: ReactNode;
  retryFunction?: () => void;
  /** Whether it is all that its page shows. */
  isPage?: boolean;
}

/** In place of what could not be loaded. */
export const ErrorComponent = ({
  className = '',
  moreInfo,
  retryFunction,
  isPage = false,
}: ErrorComponentProps) => {
  const { t } = useTranslation();
  // The block is the top heading only where it is the whole page; elsewhere an h2 leaves the h1 to
  // the page around it.
  const Heading = isPage ? 'h1' : 'h2';
  return (
    <div className={`error-block ${className}`.trimEnd()} role="alert">
      <div className="error-block__message">
        <Icon name="action-needed" />
        <Heading className="vox-headline-xs">{t('error.generic.somethingWentWrong')}</Heading>
        {moreInfo}
      </div>
      {retryFunction && (
        <PlainButton onClick={retryFunction}>{t('error.generic.tryAgainButton')}</PlainButton>
      )}
    </div>
  );
};
