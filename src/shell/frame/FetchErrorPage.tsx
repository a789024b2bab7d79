import { useTranslation } from 'react-i18next';
import { ErrorComponent } from './ErrorComponent';

/** In place of the whole app when a service fails that it can't do without. */
export const FetchErrorPage = ({ retryFunction }: { retryFunction: () => void }) => {
  const { t } = useTranslation();
  return (
    <div className="ion-page vox-body vox-bg-white">
      <ErrorComponent
        className="vox-height-full"
        isPage
        retryFunction={retryFunction}
        moreInfo={
          <div>
            <p>{t('error.fatalServerError.header')}</p>
            <p>{t('error.fatalServerError.body')}</p>
            <p>{t('error.fatalServerError.footer')}</p>
          </div>
        }
      />
    </div>
  );
};
