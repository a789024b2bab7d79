/*
 * Draws the full error page that ErrorPage and ErrorDisplay fill with their texts, and nothing
 * while error is empty. The tap count is its only state: the error to be cleared lives in the
 * store, and leaving goes through the shared history, to which ErrorDisplay listens.
 */
import { type ReactNode, useState } from 'react';
import { BackButtonPriority, useHardwareBackButton } from '@/app/navigation/hardwareBackButton';
import { goBack, historyRef } from '@/app/navigation/historyRef';
import { useAppDispatch } from '@/app/store/hooks';
import { clearError } from '@/app/store/sections/error';
import { useAppTheme } from '@/app/theme/themeContext';
import { GoBackButton } from '@/shell/ui/GoBackButton';
import { Icon } from '@/shell/ui/Icon';
import { Paper } from '@/shell/ui/Paper';
import { PlainButton } from '@/shell/ui/PlainButton';
import './errorPages.css';

export interface ErrorPageContentProps {
  /** Without an error there is nothing to show. */
  error?: string | object;
  titleText?: ReactNode;
  secondaryText?: ReactNode;
  actionText?: ReactNode;
  buttonText?: string;
  /**
   * Needs buttonText beside it, otherwise no button is drawn.
   */
  buttonClick?: () => void;
  homeButtonText?: string;
  /**
   * Needs homeButtonText beside it in the same way.
   */
  homeLocation?: string;
  disableGoBack?: boolean;
}

/** How often the title is tapped before the error itself shows: support asks users to read it out. */
const TAPS_FOR_DETAILS = 5;

export const ErrorPageContent = ({
  error,
  titleText,
  secondaryText,
  actionText,
  buttonText,
  buttonClick,
  homeButtonText,
  homeLocation,
  disableGoBack,
}: ErrorPageContentProps) => {
  const dispatch = useAppDispatch();
  const { palette } = useAppTheme();
  // Not set back while the page is mounted: the fifth tap makes 5 >= 5, and the error then stays
  // in view.
  const [taps, setTaps] = useState(0);

  // Must stand above the early return, since hooks may not be skipped between draws. The condition
  // keeps Back free for others when nothing is drawn or going back is disabled.
  useHardwareBackButton(BackButtonPriority.GO_BACK, goBack, !!error && !disableGoBack);
  if (!error) return null;

  const goHome = (location: string) => () => {
    // The path changes before the error is cleared; the other way round, the failed page could be
    // drawn again at its old path. Replacing also keeps Back from returning to that entry.
    historyRef.current.replace(location);
    dispatch(clearError());
  };

  return (
    <div className="error-page">
      <header className="error-page__header" style={{ color: palette.appBackgroundContrast }}>
        {!disableGoBack && <GoBackButton className="error-page__back" />}
        {/* biome-ignore lint/a11y/useKeyWithClickEvents: for support only, no way of using the page */}
        <h1 className="vox-headline-md error-page__title" onClick={() => setTaps(taps + 1)}>
          {titleText}
        </h1>
        {secondaryText && <p>{secondaryText}</p>}
        {taps >= TAPS_FOR_DETAILS && <p className="error-page__details">{String(error)}</p>}
      </header>
      <main className="error-page__content">
        <Paper className="error-page__paper">
          <div className="error-page__action">
            <p>{actionText}</p>
            {buttonClick && buttonText && <PlainButton onClick={buttonClick}>{buttonText}</PlainButton>}
            <Icon name="errorPageImage" color={palette.primary.main} className="error-page__image" />
          </div>
          {homeLocation && homeButtonText && (
            <PlainButton onClick={goHome(homeLocation)}>{homeButtonText}</PlainButton>
          )}
        </Paper>
      </main>
    </div>
  );
};
