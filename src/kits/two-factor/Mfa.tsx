/*
 * Shows one step of the two-factor settings at a time, chosen by the step in the kit store. The
 * switch looks up the component for that step, but puts a failure panel in its place when the
 * authenticator list lacks what the step needs. A frame around the step looks after focus and
 * scrolling when steps change or the content changes size. Username and plugin settings reach the
 * steps through a context, and nothing renders until the texts are registered.
 */
import { useEffect, useMemo, useRef } from 'react';
import { useKitDispatch, useKitSelector } from '../core/kitStore';
import { PortalTranslationsLoader } from '../matching/portalTexts';
import { RequestFailedPanel } from './challenge/RetryPanel';
import { useAuthenticators } from './mfaHooks';
import { cancelStep, selectStep } from './mfaSection';
import { findActive, type MfaStep } from './model';
import { AssociateStep } from './steps/AssociateStep';
import { ChallengeStep } from './steps/ChallengeStep';
import { ConfigureStep } from './steps/ConfigureStep';
import { ConfirmAccessStep } from './steps/ConfirmAccessStep';
import { ConfirmEnrollStep } from './steps/ConfirmEnrollStep';
import { DeleteStep } from './steps/DeleteStep';
import { MfaContext, type MfaPluginSettings } from './steps/mfaContext';
import { useRegisterAuthTexts } from './texts/useTwoFactorTranslation';
import './components/twoFactor.css';

/**
 * The Record type makes the compiler ask for an entry here whenever MfaStep gains a step.
 */
const steps: Record<MfaStep, () => React.ReactNode> = {
  configure: ConfigureStep,
  associate: AssociateStep,
  confirmAccess: ConfirmAccessStep,
  challenge: ChallengeStep,
  confirmEnroll: ConfirmEnrollStep,
  delete: DeleteStep,
};

/**
 * These steps need a loaded list, even one without an active method.
 */
const needsMethods: MfaStep[] = ['associate', 'confirmEnroll'];
/**
 * These steps work on the active method, so a loaded list without one counts as stuck too.
 */
const needsActiveMethod: MfaStep[] = ['challenge', 'delete'];

/** The page gets shorter while one step makes way for the next, which would then begin below the screen. */
const useStepInView = (step: MfaStep) => {
  const frame = useRef<HTMLDivElement>(null);
  const lastStep = useRef(step);
  // True while the user's last press was inside the frame, or since a step change; only then may a
  // change of size scroll the page.
  const isInUse = useRef(false);
  useEffect(() => {
    const element = frame.current!;
    const watchUse = ({ target }: Event) => {
      isInUse.current = element.contains(target as Node);
    };
    /** The browser takes the finger over: the user chooses what to see. */
    const watchScroll = () => {
      isInUse.current = false;
    };
    // The observer also reports once right after it starts; isInUse is still false then, so
    // opening the page does not scroll.
    const observer = new ResizeObserver(() => {
      if (isInUse.current) element.scrollIntoView({ block: 'nearest' });
    });
    observer.observe(element);
    // Listening in the capture phase notices a press even if a component inside stops the event
    // from bubbling.
    document.addEventListener('pointerdown', watchUse, true);
    document.addEventListener('pointercancel', watchScroll, true);
    return () => {
      observer.disconnect();
      document.removeEventListener('pointerdown', watchUse, true);
      document.removeEventListener('pointercancel', watchScroll, true);
    };
  }, []);
  useEffect(() => {
    // On the first run both values are equal, so showing the page neither moves the focus nor
    // scrolls.
    if (lastStep.current === step) return;
    lastStep.current = step;
    // The new step may still grow as its data arrives, and the observer should then keep it in
    // view.
    isInUse.current = true;
    // The button that led here has gone with the step before.
    if (!frame.current?.contains(document.activeElement)) frame.current?.focus({ preventScroll: true });
    frame.current?.scrollIntoView();
  }, [step]);
  return frame;
};

const MfaStepSwitch = () => {
  const dispatch = useKitDispatch();
  const step = useKitSelector(selectStep);
  const frame = useStepInView(step);
  const { data, isFetching, isUninitialized, refetch } = useAuthenticators();
  // The list may have gone since the step began, or another device may have changed it.
  const isStuck =
    (needsMethods.includes(step) && !data) || (needsActiveMethod.includes(step) && !findActive(data));
  const Step = steps[step];
  return (
    <div ref={frame} tabIndex={-1} className="two-factor__step">
      {isStuck ? (
        <RequestFailedPanel
          loading={isFetching || isUninitialized}
          onRetry={() => void refetch()}
          onCancel={() => dispatch(cancelStep())}
        />
      ) : (
        <Step />
      )}
    </div>
  );
};

/**
 * One shared object, because a fresh default on each render would defeat the useMemo below and
 * render all readers of the context again.
 */
const noSettings: MfaPluginSettings = {};

/** Where a user switches the second factor on, changes it or switches it off. */
export const Mfa = ({ username, plugin = noSettings }: { username: string; plugin?: MfaPluginSettings }) => {
  const context = useMemo(() => ({ username, plugin }), [username, plugin]);
  if (!useRegisterAuthTexts()) return null;
  return (
    <MfaContext value={context}>
      <PortalTranslationsLoader />
      <MfaStepSwitch />
    </MfaContext>
  );
};
