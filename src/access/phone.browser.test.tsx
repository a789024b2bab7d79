/*
 * Tests how the access code and the finger protect the app, in a real browser with a simulated
 * phone around it. The module variables are the controls of that phone: its storage, the key it
 * refuses, the answer to its prompt and whether the app is in front. beforeEach resets them and
 * builds the shell and the portal store anew; the simulated plugins read them at the moment of the
 * call, so a test can change them halfway. Tests mount content through `show`, and most input
 * arrives as real keystrokes.
 */
import { DefaultIonLifeCycleContext, IonLifeCycleContext } from '@ionic/react';
import { type ReactNode, useState } from 'react';
import { afterEach, beforeEach, describe, expect, it, onTestFinished, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { historyRef } from '@/app/navigation/historyRef';
import { simulateShell } from '@/app/platform/shell';
import { simulatedSecureStore } from '@/app/platform/simulatedSecureStore';
import { DigitCodeService } from '@/app/session/digitCodeService';
import { userSetTokens } from '@/app/session/userSlice';
import { ZoekendeProvider } from '@/housing/hooks/useZoekende';
import { createPortalStore, PortalTestApp, servePortal } from '@/shell/testing/PortalTestApp';
import { Icon } from '@/shell/ui/Icon';
import { ChangeLoginMethodFn } from './change/ChangeLoginMethodFn';
import { ProtectStepGroup } from './protect/ProtectStepGroup';
import { ActivatePage } from './unlock/ActivatePage';
import { storeFailedAttempts } from './unlock/failedAttempts';

type Failure = { code: number; message: string };

let store: ReturnType<typeof createPortalStore>;
/**
 * The live contents of the simulated secure store: tests read it to see what was saved, and write
 * to it to start with something saved.
 */
let stored: Record<string, string>;
/** A key that the phone refuses to store. */
let refusedKey: string | undefined;
/** How the user answers the phone's prompt: with a finger, or not. */
let failure: Failure | undefined;
const prompt = vi.fn();
let isActive: boolean;
let reportActive: (state: { isActive: boolean }) => void;

/** Leaves the app for another one, or comes back. The phone says so in its own time. */
const setFront = (isFront: boolean) => {
  // Changes first, so that a getState call made in answer to the events below already gets the new
  // value.
  isActive = isFront;
  vi.spyOn(document, 'hidden', 'get').mockReturnValue(!isFront);
  document.dispatchEvent(new Event('visibilitychange'));
  // Works only after the shown content has added its App listener, since that call is what fills
  // reportActive.
  reportActive({ isActive });
};

const show = async (content: ReactNode) => {
  const events = new DefaultIonLifeCycleContext();
  await render(
    <PortalTestApp store={store}>
      <IonLifeCycleContext.Provider value={events}>
        <ZoekendeProvider>
          <div style={{ position: 'fixed', inset: 0 }}>{content}</div>
        </ZoekendeProvider>
      </IonLifeCycleContext.Provider>
    </PortalTestApp>,
  );
  // No Ionic outlet surrounds the content here, so nothing else fires these events. They come
  // after the render, when the content has had the chance to register for them.
  events.ionViewWillEnter();
  events.ionViewDidEnter();
};

/** With a keyboard: a click for each digit takes many times as long. */
const type = async (code: string, caption: string) => {
  await expect.element(page.getByText(caption)).toBeVisible();
  // Waits for an empty field. After a full code the next digits would be dropped, because a code
  // of five digits takes no more.
  await expect.element(page.getByRole('status')).toHaveTextContent('0 van 5');
  await userEvent.keyboard(code);
};

beforeEach(() => {
  servePortal();
  vi.spyOn(console, 'error').mockImplementation(() => {});
  vi.spyOn(console, 'debug').mockImplementation(() => {});
  refusedKey = undefined;
  failure = undefined;
  isActive = true;
  // mockReset also clears the call counts of the test before. `failure` is looked up at each
  // prompt, so one test can let the first prompt fail and the next succeed.
  prompt
    .mockReset()
    .mockImplementation((_, onSuccess, onFailure) => (failure ? onFailure(failure) : onSuccess()));
  vi.stubGlobal('Fingerprint', {
    isAvailable: (onAnswer: (kind: string) => void) => onAnswer('finger'),
    show: prompt,
  });
  const { plugin, values } = simulatedSecureStore();
  stored = values;
  // Fails for the one refused key and passes the others on, so a test can break a single step of a
  // longer save.
  const set: typeof plugin.set = async (entry) => {
    if (entry.key === refusedKey) throw new Error('The key store is full');
    return plugin.set(entry);
  };
  simulateShell({
    platform: 'android',
    plugins: {
      SecureStoragePlugin: { ...plugin, set },
      Device: { getInfo: async () => ({ model: 'Phone' }) },
      App: {
        getState: async () => ({ isActive }),
        // Keeps the listener added last, whatever event it was added for; reportActive reaches
        // that one alone.
        addListener: async (_: string, listener: typeof reportActive) => {
          reportActive = listener;
          return { remove: async () => {} };
        },
      },
      Keyboard: { addListener: async () => ({ remove: async () => {} }) },
    },
  });
  store = createPortalStore();
  // These two values are what the first test later expects to find in the phone's storage.
  store.dispatch(userSetTokens('access', 'refresh'));
});

afterEach(() => {
  vi.restoreAllMocks();
  simulateShell();
  // restoreAllMocks does not undo stubbed globals, so Fingerprint has to be removed separately.
  vi.unstubAllGlobals();
});

it.each(['digitCode', 'AUTH_TOKEN'])('goes on only when the phone has stored the %s', async (key) => {
  const nextStep = vi.fn();
  await show(<ProtectStepGroup nextStep={nextStep} />);
  await page.getByRole('button', { name: 'Ga verder' }).click();
  await type('13579', 'Kies je persoonlijke toegangscode');
  // Set after the first entry and before the second, since saving starts with the last digit of
  // the confirmation.
  refusedKey = key;
  await type('13579', 'Bevestig je persoonlijke toegangscode');
  await expect.poll(() => store.getState().toast.type).toBe('error');

  refusedKey = undefined;
  // Only the confirmation is typed again: a failed save empties that field but keeps the chosen
  // code.
  await type('13579', 'Bevestig je persoonlijke toegangscode');
  const finger = page.getByRole('button', { name: 'Vingerafdruk activeren' });
  refusedKey = 'biometricType';
  await finger.click();
  // The toast was already an error earlier in this test, so it can't prove that this second
  // failure happened. The log can.
  await expect
    .poll(() => console.error)
    .toHaveBeenCalledWith(expect.stringContaining('biometric'), expect.anything());
  expect(nextStep).not.toHaveBeenCalled();
  refusedKey = undefined;
  await finger.click();
  await expect.poll(() => nextStep.mock.calls.length).toBe(1);
  // The store holds URI-encoded JSON: %22 is a double quote, so '%2213579%22' is the string
  // "13579".
  expect(stored).toMatchObject({
    digitCode: '%2213579%22',
    AUTH_TOKEN: '%22access%22',
    REFRESH_TOKEN: '%22refresh%22',
    biometricType: '%22finger%22',
  });
});

it('asks for the access code again with the keypad where it was', async () => {
  await show(<ProtectStepGroup />);
  await page.getByRole('button', { name: 'Ga verder' }).click();
  // Takes the element itself, not a locator. A locator would find a new keypad just as well,
  // whereas this element would be detached, and so not visible, if the keypad were mounted again.
  const key = await page.getByRole('button', { name: '1', exact: true }).findElement();
  await type('13579', 'Kies je persoonlijke toegangscode');
  await expect.element(page.getByText('Bevestig je persoonlijke toegangscode')).toBeVisible();
  expect(key.checkVisibility()).toBe(true);
});

it('tells whether the choice of the finger was stored', async () => {
  await show(<ChangeLoginMethodFn />);
  const finger = page.getByRole('checkbox', { name: 'Vingerafdruk' });
  refusedKey = 'biometricType';
  await finger.click();
  await expect.poll(() => store.getState().toast.type).toBe('error');
  // A choice that was not stored must not look as if it were on.
  await expect.element(finger).not.toBeChecked();

  refusedKey = undefined;
  await finger.click();
  await expect.poll(() => store.getState().toast.type).toBe('success');
  await expect.element(finger).toBeChecked();
  expect(stored.biometricType).toBe('%22finger%22');
});

/**
 * Holds the pin and the number of attempts, which ActivatePage expects its owner to keep.
 */
const LockedPage = ({ activate, icon }: { activate: () => Promise<void>; icon?: ReactNode }) => {
  const [pin, setPin] = useState('');
  const [attempts, setAttempts] = useState(0);
  return <ActivatePage IconAbovePin={icon} {...{ activate, pin, setPin, attempts, setAttempts }} />;
};

describe('with large text on a small phone', () => {
  beforeEach(async () => {
    // Doubles the root font size, so that lengths in rem double as well.
    document.documentElement.style.fontSize = '200%';
    await page.viewport(320, 568);
  });

  // The document and the viewport outlive a test, so both are put back for the tests that follow.
  afterEach(async () => {
    document.documentElement.style.removeProperty('font-size');
    await page.viewport(390, 844);
  });

  // The zero stands in the bottom row of the keypad and would be among the first keys to drop out
  // of view.
  const zero = page.getByRole('button', { name: '0', exact: true });

  it('shows every key where the access code is chosen', async () => {
    await show(<ProtectStepGroup />);
    await page.getByRole('button', { name: 'Ga verder' }).click();
    await expect.element(zero).toBeInViewport({ ratio: 0.99 });
  });

  it.each([
    ['set in the browser', ''],
    [
      'set in the phone, where letters alone grow',
      '* { font-size: 32px } html { font-size: 16px !important }',
    ],
  ])('shows every key where the access code opens the app: %s', async (_, styles) => {
    // The empty sheet leaves the doubled root size at work. The other one sets all text to 32px
    // but holds the root at 16px, where !important beats the inline 200%: letters grow while
    // lengths in rem do not.
    const sheet = document.head.appendChild(document.createElement('style'));
    sheet.textContent = styles;
    onTestFinished(() => sheet.remove());
    await show(<LockedPage activate={vi.fn()} icon={<Icon name="customer-logo" />} />);
    await expect.element(zero).toBeInViewport({ ratio: 0.99 });
  });
});

// The counts include the one press on the finger key that each case makes. A prompt at opening
// plus that press gives 2; after ?logout=true only the press prompts, which gives 1. After code
// -102 the press brings no second prompt, so it stays at 1, with an error toast.
it.each<[string, string, Failure | undefined, { prompts: number; unlocks: number; toast?: string }]>([
  ['opens by finger at once', '', undefined, { prompts: 2, unlocks: 2 }],
  ['waits for a user who locked the app', '?logout=true', undefined, { prompts: 1, unlocks: 1 }],
  ['keeps quiet about a cancel', '', { code: -108, message: '' }, { prompts: 2, unlocks: 0 }],
  [
    'keeps quiet about a cancel that the phone calls unknown',
    '',
    { code: -100, message: 'Authentication canceled.' },
    { prompts: 2, unlocks: 0 },
  ],
  [
    'asks for the code after a failure',
    '',
    { code: -102, message: 'Failed' },
    { prompts: 1, unlocks: 0, toast: 'error' },
  ],
])('a locked app %s', async (_, search, outcome, expected) => {
  // Has to be in storage before the page mounts, because the finger is offered only to a user who
  // chose it.
  stored.biometricType = '%22finger%22';
  failure = outcome;
  historyRef.current.replace(`/activate${search}`);
  const activate = vi.fn(async () => {});
  await show(<LockedPage activate={activate} />);
  const key = page.getByRole('button', { name: 'Vingerafdruk activeren' });
  await expect.element(key).toBeVisible();
  await expect.poll(() => store.getState().toast.type).toBe(expected.toast);
  await key.click();
  await expect.poll(() => prompt.mock.calls.length).toBe(expected.prompts);
  await expect.poll(() => activate.mock.calls.length).toBe(expected.unlocks);
});

it('wrong codes count in all windows of a browser together, up to a right one', async () => {
  // This test is about a browser, so the phone from beforeEach has to go before the code is
  // stored.
  simulateShell();
  await DigitCodeService.setDigitCode('13579');
  historyRef.current.replace('/activate');
  await show(<LockedPage activate={vi.fn()} />);
  await expect.element(page.getByRole('status')).toHaveTextContent('0 van 5');
  // Stores a count as another window would, then types a wrong code, which has to add to that
  // stored count.
  const tryAfter = async (attempts: number, message: string) => {
    await storeFailedAttempts(attempts);
    await userEvent.keyboard('24680');
    await expect.poll(() => store.getState().toast.message).toContain(message);
  };
  // Three stored failures and this one make 4 of 5, which leaves 1. With 0 stored, as after a
  // right code elsewhere, the next failure is the first and leaves 4, whatever this page had
  // counted before.
  await tryAfter(3, 'nog 1 poging');
  await tryAfter(0, 'nog 4 pogingen');
  // Four and one more make five: the limit is reached, and the access code itself is removed.
  await storeFailedAttempts(4);
  await userEvent.keyboard('24680');
  await expect.poll(() => DigitCodeService.hasDigitCode()).toBe(false);
  // What a logout still has to clear would be the next test's.
  await expect.poll(() => store.getState().user.isLoggingOut).toBe(false);
});

it('checks one code at a time, however fast they are typed', async () => {
  let answer = (_code: string) => {};
  // The read stays pending until the test calls `answer`, which keeps the first check open while
  // more keys arrive. The Promise constructor runs its callback at once, so `answer` is the real
  // resolver from here on.
  const read = vi.spyOn(DigitCodeService, 'getDigitCode').mockReturnValue(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );
  const activate = vi.fn(async () => {});
  await show(<LockedPage activate={activate} />);
  // If keys counted during the check, this would complete three codes: 24680, 24681 and 24682. A
  // single read shows that just one was checked.
  await type('24680{Backspace}1{Backspace}2', 'Toets je toegangscode in');
  expect(read).toHaveBeenCalledOnce();
  answer('13579');
  // Four left means that the burst of keys cost one attempt, not three.
  await expect.poll(() => store.getState().toast.message).toContain('nog 4 pogingen');
  await type('13579', 'Toets je toegangscode in');
  await expect.poll(() => activate.mock.calls.length).toBe(1);
});

it('a locked app asks for the finger only while it is in front, and anew on each return', async () => {
  stored.biometricType = '%22finger%22';
  failure = { code: -102, message: 'Failed' };
  historyRef.current.replace('/activate?logout=true');
  const activate = vi.fn(async () => {});
  // The app starts in the background, both for the App plugin and for the document, before
  // anything mounts.
  isActive = false;
  vi.spyOn(document, 'hidden', 'get').mockReturnValue(true);
  await show(<LockedPage activate={activate} />);
  // The keypad waits for the user too.
  const key = page.getByRole('button', { name: 'Vingerafdruk activeren' });
  expect(key.query()).toBeNull();
  expect(prompt).not.toHaveBeenCalled();

  setFront(true);
  await expect.poll(() => store.getState().toast.type).toBe('error');
  expect(prompt).toHaveBeenCalledOnce();
  // Some phones report the end of their own prompt like a return.
  reportActive({ isActive: true });
  // After the failed prompt the key must not bring up another one, and the extra report above must
  // not have done so either.
  await key.click();
  expect(prompt).toHaveBeenCalledOnce();

  failure = undefined;
  // Leaving and coming back is what allows a new prompt. This one succeeds, which makes two
  // prompts in all and one unlock.
  setFront(false);
  setFront(true);
  await expect.poll(() => activate.mock.calls.length).toBe(1);
  expect(prompt).toHaveBeenCalledTimes(2);
});
