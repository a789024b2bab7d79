/*
 * Adds to a clicked link what opening it needs from the session, the theme and the store, and
 * hands all of it to onExternalLinkClick, so that a component passes just the link.
 */
import { useCallback } from 'react';
import { useAuthentication } from '@/app/session/authenticationProvider';
import { useAppDispatch, useAppSelector } from '@/app/store/hooks';
import { useAppTheme } from '@/app/theme/themeContext';
import { getMessageHandlers } from './messageHandlers';
import { type ExternalLink, onExternalLinkClick } from './onExternalLinkClick';

/** Opens links that leave the app's screens. */
export const useOnExternalLinkClick = () => {
  const { requestLoginLink } = useAuthentication();
  const theme = useAppTheme();
  const dispatch = useAppDispatch();
  const language = useAppSelector((state) => state.language.language);
  const googleTranslateLanguage = useAppSelector((state) => state.language.googleTranslateLanguage);

  // The function stays the same between renders until a listed value changes. The message handlers
  // are fetched anew for each click.
  return useCallback(
    (link: ExternalLink) =>
      onExternalLinkClick({
        ...link,
        requestLoginLink,
        theme,
        dispatch,
        language,
        googleTranslateLanguage,
        inAppBrowserMessageEventListeners: getMessageHandlers(),
      }),
    [requestLoginLink, theme, dispatch, language, googleTranslateLanguage],
  );
};
