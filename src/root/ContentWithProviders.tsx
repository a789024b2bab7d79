import { useEffect } from 'react';
import { useInAppBrowserMessageEventHandlers } from '@/app/browser/messageHandlers';
import { getQyConfig } from '@/app/config/config';
import { useNetworkStatusAlert } from '@/app/hooks/networkStatus';
import { useFetchErrorInterceptor } from '@/app/request/fetchInterceptor';
import { REAUTH_MUTEX } from '@/app/request/reauthMutex';
import { AuthenticationProvider } from '@/app/session/authenticationProvider';
import { useAppSelector } from '@/app/store/hooks';
import { useAppRating } from '@/app/store/useAppRating';
import { useLoginLink } from '@/housing/client/authApiSlice';
import { useDownloadListener } from '@/housing/hooks/useDownloadListener';
import { useFetchErrorHandler } from '@/housing/hooks/useFetchErrorHandler';
import { useLogin } from '@/housing/hooks/useLogin';
import { CustomerRootProvider } from '@/kits/core/CustomerRootProvider';
import { Content } from '@/shell/frame/Content';
import { getI18n } from '@/translations/setupI18n';
import { AppContent } from './AppContent';
import { requestGrant } from './slots/requestGrant';

/** After how many things done the user is asked for a review. */
const RATING_THRESHOLDS = [10, 25, 50, 100];

const useAppListeners = () => {
  useAppRating(RATING_THRESHOLDS);
  useNetworkStatusAlert();
  useFetchErrorInterceptor(useFetchErrorHandler());
  const [, addMessageHandler] = useInAppBrowserMessageEventHandlers();
  const downloadListener = useDownloadListener();
  useEffect(() => {
    const { remove } = addMessageHandler(downloadListener);
    return remove;
  }, [addMessageHandler, downloadListener]);
};

const ContentWithAuthenticationProvider = () => (
  <AuthenticationProvider login={useLogin(requestGrant)} requestLoginLink={useLoginLink()}>
    <AppContent />
  </AuthenticationProvider>
);

export const ContentWithProviders = () => {
  useAppListeners();
  const { endpoint, customer, useFormalLanguage } = getQyConfig();
  const language = useAppSelector((state) => state.language.language);
  const accessToken = useAppSelector(({ user }) => user.token ?? '');
  const refreshToken = useAppSelector(({ user }) => user.refreshToken ?? '');
  const kitLanguage = language === 'nl' && useFormalLanguage ? 'nl-formal' : language;

  return (
    <Content getI18n={getI18n}>
      <CustomerRootProvider
        language={kitLanguage}
        config={{ contentBaseUrl: endpoint }}
        auth={{ tokens: { accessToken, refreshToken, conversationalToken: '' }, mutex: REAUTH_MUTEX }}
        customer={customer}
        skipSnackbarProvider
        viewport="app"
      >
        <ContentWithAuthenticationProvider />
      </CustomerRootProvider>
    </Content>
  );
};
