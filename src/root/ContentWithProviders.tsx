/*
 * Builds the provider tree between the store and the app's content. Configuration, language,
 * tokens and the home seeker's id are read here and passed to the customer and matching providers,
 * which get the same tokens and the same mutex. Tokens that change in the matching provider come
 * back through a dispatch.
 */
import { getQyConfig } from '@/app/config/config';
import { useNetworkStatusAlert } from '@/app/hooks/networkStatus';
import { useFetchErrorInterceptor } from '@/app/request/fetchInterceptor';
import { REAUTH_MUTEX } from '@/app/request/reauthMutex';
import { AuthenticationProvider } from '@/app/session/authenticationProvider';
import { useAppDispatch, useAppSelector } from '@/app/store/hooks';
import { useAppRating } from '@/app/store/useAppRating';
import { useLoginLink } from '@/housing/client/authApiSlice';
import { useFetchErrorHandler } from '@/housing/hooks/useFetchErrorHandler';
import { useLogin } from '@/housing/hooks/useLogin';
import { useZoekendeIdFromToken } from '@/housing/hooks/useZoekendeIdFromToken';
import { switchToZoekende } from '@/housing/switchToZoekende';
import { CustomerRootProvider } from '@/kits/core/CustomerRootProvider';
import { MatchingRootProvider } from '@/kits/matching/MatchingRootProvider';
import { useLoginMutation } from '@/kits/matching/qabApi';
import { Content } from '@/shell/frame/Content';
import { getI18n } from '@/translations/setupI18n';
import { AppContent } from './AppContent';
import { takeOverTokens } from './tokenHandover';

/** After how many things done the user is asked for a review. */
const RATING_THRESHOLDS = [10, 25, 50, 100];

const useAppListeners = () => {
  useAppRating(RATING_THRESHOLDS);
  useNetworkStatusAlert();
  useFetchErrorInterceptor(useFetchErrorHandler());
};

/**
 * Stands apart so that useLoginMutation is called below MatchingRootProvider; in
 * ContentWithProviders it would run above it, outside that provider's context.
 */
const ContentWithAuthenticationProvider = () => {
  const [requestGrant] = useLoginMutation();
  return (
    <AuthenticationProvider login={useLogin(requestGrant)} requestLoginLink={useLoginLink()}>
      <AppContent />
    </AuthenticationProvider>
  );
};

export const ContentWithProviders = () => {
  useAppListeners();
  const dispatch = useAppDispatch();
  const { endpoint, qabEndpoint, customer, useFormalLanguage } = getQyConfig();
  const appLanguage = useAppSelector((state) => state.language.language);
  const accessToken = useAppSelector(({ user }) => user.token ?? '');
  const refreshToken = useAppSelector(({ user }) => user.refreshToken ?? '');
  // Without an id in the token this is null, and so is the zoekendeId below unless there was a
  // switch.
  const ownId = useZoekendeIdFromToken() ?? null;
  // A switched id goes before the own one: with 7 here and 3 as ownId, the matching provider gets
  // 7 and enableSwitchUser is true.
  const [switchedToId] = switchToZoekende();

  // The formal variant is for Dutch alone: 'nl' with the flag gives 'nl-formal', while 'en' with
  // the same flag stays 'en'.
  const language = appLanguage === 'nl' && useFormalLanguage ? 'nl-formal' : appLanguage;
  const tokens = { accessToken, refreshToken };
  return (
    <Content getI18n={getI18n}>
      <CustomerRootProvider
        language={language}
        config={{ contentBaseUrl: endpoint }}
        auth={{ tokens: { ...tokens, conversationalToken: '' }, mutex: REAUTH_MUTEX }}
        customer={customer}
        skipSnackbarProvider
        viewport="app"
      >
        <MatchingRootProvider
          auth={{
            tokens,
            mutex: REAUTH_MUTEX,
            // The tokens passed down are read from the store, so a change has to be reported there
            // to reach both providers.
            onChangeTokens: (changed) => dispatch(takeOverTokens(changed)),
          }}
          config={{
            language,
            zoekendeId: switchedToId ?? ownId,
            qabUrl: qabEndpoint,
            portalUrl: endpoint,
            enableSwitchUser: Boolean(switchedToId),
            customer,
            viewport: 'app',
          }}
        >
          <ContentWithAuthenticationProvider />
        </MatchingRootProvider>
      </CustomerRootProvider>
    </Content>
  );
};
