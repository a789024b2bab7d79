/*
 * Shows the keypad of a locked app and decides whether a typed code or a biometric prompt opens
 * it. Keys go through onPress, which builds the pin and hands a complete one to check; that ends
 * in the parent's activate or in refuse, which counts the failure. The parent holds the pin and
 * the count, so that it can reset both after an unlock, while a stored copy of the count is read
 * on mount and again at each refusal. Prompts start on arrival, by a key of the keypad, or after a
 * refused code. An effect on the count does the logout.
 */
import { type ReactNode, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { getConfig } from '@/app/config/config';
import { LoggingService, LogLevel } from '@/app/logging/loggingService';
import { useExitAppOnBackButton } from '@/app/navigation/hardwareBackButton';
import { historyRef } from '@/app/navigation/historyRef';
import { usePageIsInView } from '@/app/navigation/pageLocation';
import { isNative } from '@/app/platform/shell';
import { BiometricAuthenticationService, BiometricType } from '@/app/session/biometricAuthenticationService';
import { DigitCodeService } from '@/app/session/digitCodeService';
import { userLogout } from '@/app/session/userSlice';
import { useAppDispatch, useAppSelector } from '@/app/store/hooks';
import { toastHideMessage } from '@/app/store/sections/toast';
import { useAppTheme } from '@/app/theme/themeContext';
import { SelectLanguageAppBarButton } from '@/shell/languages/SelectLanguageAppBarButton';
import { MainPage } from '@/shell/pages/MainPage';
import { Icon } from '@/shell/ui/Icon';
import { IconButton } from '@/shell/ui/IconButton';
import { Paper } from '@/shell/ui/Paper';
import { PinCode } from '@/shell/ui/PinCode';
import { applyKey, hasDigitCodeReachedLength } from '../protect/accessCode';
import { NumericKeyboard } from '../protect/NumericKeyboard';
import { useErrorToast } from '../useErrorToast';
import { ActivatePageDrawer } from './ActivatePageDrawer';
import { activatePageExecuteWithDelay } from './activatePageExecuteWithDelay';
import { MAXIMUM_PIN_ATTEMPTS, readFailedAttempts, storeFailedAttempts } from './failedAttempts';
import { useArrival } from './useArrival';
import { useBiometricUnlock } from './useBiometricUnlock';
import './unlock.css';

interface ActivatePageProps {
  /**
   * Both the code and the biometric way wait for this promise, so the keypad ignores keys until it
   * settles after a correct code.
   */
  activate: () => Promise<void>;
  IconAbovePin: ReactNode;
  pin: string;
  setPin: (pin: string) => void;
  /**
   * Failed codes so far, not the tries that are left.
   */
  attempts: number;
  setAttempts: (attempts: number) => void;
}

/**
 * FINGER and BIOMETRIC share a layout. Until the chosen type has been read, the page uses the
 * entry for NONE.
 */
const keypadLayouts = {
  [BiometricType.FINGER]: 'finger',
  [BiometricType.BIOMETRIC]: 'finger',
  [BiometricType.FACE]: 'face',
  [BiometricType.NONE]: '',
} as const;

const debug = (message: string, data?: Record<string, unknown>) =>
  LoggingService.log(LogLevel.DEBUG, message, data);

/** Without a login there is nothing to unlock. */
const useNeedsLogin = () => {
  const isInView = usePageIsInView();
  // While the user is still loading, a missing token says nothing yet and must not lead to the
  // login.
  const isMissing = useAppSelector(({ user }) => !user.loading && !user.token);
  // Before the page is seen.
  useLayoutEffect(() => {
    // Replaces the entry in the history, so that going back from the login does not return to a
    // page with nothing to unlock.
    if (isInView && isMissing) historyRef.current.replace('/login', { direction: 'forward' });
  }, [isInView, isMissing]);
};

/** Opens a locked app with the access code, or a finger or face. */
export const ActivatePage = ({
  activate,
  IconAbovePin,
  pin,
  setPin,
  attempts,
  setAttempts,
}: ActivatePageProps) => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { palette } = useAppTheme();
  const [isMenuOpen, setMenuOpen] = useState(false);
  const [biometricType, setBiometricType] = useState<BiometricType>();
  const showError = useErrorToast(6000);
  const unlock = async () => {
    // It may still tell of earlier attempts.
    dispatch(toastHideMessage());
    await activate();
  };
  // Shares unlock with the typed code. The second callback empties the dots after a biometric
  // failure that is told to the user.
  const unlockByBiometrics = useBiometricUnlock(unlock, () => setPin(''));
  useExitAppOnBackButton();
  useNeedsLogin();

  // Lets the effect below run once on mount and still call the current setAttempts.
  const takeOverAttempts = useEffectEvent((stored: number) => setAttempts(stored));
  useEffect(() => {
    // A stored 3 leaves two tries after a restart. A stored 0 changes nothing, and a failed read
    // is logged while counting goes on from the parent's number.
    readFailedAttempts().then((stored) => stored && takeOverAttempts(stored), console.error);
  }, []);

  // The logout clears the stored count; until then it lets nobody try again.
  const isOut = attempts >= MAXIMUM_PIN_ATTEMPTS;
  // Watches the count itself, so that a full count read from storage at the start ends the login
  // just as a fifth wrong code does.
  useEffect(() => {
    if (isOut) dispatch(userLogout());
  }, [isOut, dispatch]);

  useArrival(async ({ isReturn }) => {
    debug('Check biometric unlock onViewDidEnter');
    // Who has just locked the app would find it open again.
    const userLoggedOut = !isReturn && new URLSearchParams(window.location.search).get('logout') === 'true';
    const type = await BiometricAuthenticationService.getChosenBiometricType();
    // Set before the early return below, so that the keypad gets its layout even when no prompt
    // opens by itself.
    setBiometricType(type);
    debug('Checking biometric type', { biometricType: type, userLoggedOut });
    if (type === BiometricType.NONE || userLoggedOut) return;
    debug('Triggered biometric unlock onViewDidEnter');
    await unlockByBiometrics({ isArrival: true });
  });

  /** Gives whether the user can try again. */
  const refuse = async () => {
    // Other windows of a browser count too, and may have been unlocked since. A phone may fail to store the number.
    const failed = Math.max(isNative() ? attempts : 0, await readFailedAttempts()) + 1;
    // With 3 failures stored, this one makes 4 and leaves 5 - 4 = 1, which gives the final
    // warning. The next makes 5 and leaves 0.
    const remaining = MAXIMUM_PIN_ATTEMPTS - failed;
    // Stored before the delay and the message, so that closing the app in between does not win
    // back a try.
    await storeFailedAttempts(failed);
    setAttempts(failed);
    // The check is still running during this pause, so keys typed now are dropped and not wiped by
    // the reset that follows.
    await new Promise<void>((resolve) => activatePageExecuteWithDelay(resolve));
    setPin('');
    if (remaining > 1) showError('login.digitCode.remainingAttempts', { attempts: remaining });
    else if (remaining === 1) showError('login.digitCode.remainingAttemptsFinal');
    else showError('login.digitCode.tooManyAttempts');
    return remaining > 0;
  };

  /** Gives whether the app stays locked and can still be unlocked. */
  const check = async (code: string) => {
    // A failed read gives undefined, which equals no typed code, so the attempt is refused and
    // counted.
    const stored = await DigitCodeService.getDigitCode().catch(() => undefined);
    if (code !== stored) return refuse();
    await unlock();
    return false;
  };

  const promptAgain = (isTapped: boolean) => {
    debug('Trigger biometric unlock V2');
    // A tap may start a prompt while another seems to be open. The call after a refused code may
    // not, and neither gets past an error already shown.
    return unlockByBiometrics({ isTapped });
  };

  // Refs, not state: the next key press must see the change at once, without waiting for a render.
  const isChecking = useRef(false);
  const isPromptDue = useRef(false);
  const onPress = async (key: string) => {
    const isForPrompt = key === 'finger' || key === 'face';
    // The next code must find this one counted, however fast they are typed. It may also open the app or end the login.
    if (isChecking.current) {
      // Digits typed during a check are lost, but a wish for the prompt is kept until the code has
      // been refused.
      isPromptDue.current ||= isForPrompt;
      return;
    }
    if (isForPrompt) {
      await promptAgain(true);
      return;
    }
    const code = applyKey(pin, key);
    // A key that leaves the code as it was must not start a second check of the same digits.
    if (code === pin || isOut) return;
    setPin(code);
    if (!hasDigitCodeReachedLength(code)) return;
    // Set before the first await, so that no other key press can slip in between the full code and
    // its check.
    isChecking.current = true;
    isPromptDue.current = false;
    // Released also when the check throws; otherwise the keypad would stay dead.
    const isStillLocked = await check(code).finally(() => {
      isChecking.current = false;
    });
    // After a successful unlock or the last failure check gives false, and a remembered wish for
    // the prompt is dropped.
    if (isStillLocked && isPromptDue.current) await promptAgain(false);
  };

  const openMenu = () => {
    // It would lie over the menu's buttons.
    dispatch(toastHideMessage());
    // Also switches the keypad off through isActive while the menu is open.
    setMenuOpen(true);
  };

  const { customerName } = getConfig();
  const action = t('login.digitCode.title');
  return (
    <MainPage
      appbarProps={{
        title: (
          <Icon
            name="logo-header"
            label={`${customerName} ${action}`}
            fallback={
              <>
                <span className="skiptranslate">{customerName}</span> {action}
              </>
            }
          />
        ),
        contentRight: (
          <>
            <SelectLanguageAppBarButton showLanguageLabel={false} />
            <IconButton
              name="more_vert"
              label={t('footerMenu.more')}
              overhang="left"
              color={palette.appBackgroundContrast}
              onVoxClick={openMenu}
            />
          </>
        ),
      }}
    >
      <Paper className="unlock-card">
        <div className="unlock">
          <div className="unlock__logo">{IconAbovePin}</div>
          <PinCode length={DigitCodeService.DIGIT_CODE_LENGTH} pin={pin} />
          <p className="unlock__caption">{t('login.digitCode.message')}</p>
          <NumericKeyboard
            layoutType={keypadLayouts[biometricType ?? BiometricType.NONE]}
            isActive={!isMenuOpen}
            onPress={onPress}
          />
        </div>
      </Paper>
      <ActivatePageDrawer open={isMenuOpen} setOpen={setMenuOpen} />
    </MainPage>
  );
};
