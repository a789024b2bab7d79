import { useTranslation } from 'react-i18next';
import { goBack } from '@/app/navigation/historyRef';
import { ErrorComponent } from '@/shell/frame/ErrorComponent';
import { PlainButton } from '@/shell/ui/PlainButton';

interface MissingCodeProps {
  /** Whether a whole page is missing, not only a part of one. */
  isPage: boolean;
  onRetry: () => void;
}

/** In place of a page, or a part of one, whose code could not be loaded. All that it needs came with the start. */
export const MissingCode = ({ isPage, onRetry }: MissingCodeProps) => {
  const { t } = useTranslation();
  const block = (
    <ErrorComponent
      className={isPage ? 'error-block--fill' : ''}
      isPage={isPage}
      retryFunction={onRetry}
      moreInfo={!navigator.onLine && <p>{t('networkStatus.disconnectedMessage')}</p>}
    />
  );
  if (!isPage) return block;
  return (
    <main className="missing-page">
      {block}
      <PlainButton variant="text" onClick={goBack}>
        {t('general.back')}
      </PlainButton>
    </main>
  );
};
