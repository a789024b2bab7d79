/*
 * Draws the error pages, windows, toasts and update page in a real browser, inside TestApp with a
 * test store. A test sets things off by dispatching, by throwing while drawing or by clicking, and
 * reads the outcome from the page, the store or the history's path. Effects and transitions finish
 * later, so many checks poll or wait for an element. Buttons are found by their Dutch names.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { VoxButton, VoxModal, VoxTextarea } from 'vox-design-system/react';
import { FirebaseAnalyticsService } from '@/app/analytics/firebaseAnalyticsService';
import { getConfig, setEnvironmentConfig } from '@/app/config/config';
import { setContent } from '@/app/content/contentSlice';
import { DataService } from '@/app/content/dataService';
import { SlugRouteProvider } from '@/app/content/slugRoutes';
import { historyRef } from '@/app/navigation/historyRef';
import { simulateShell } from '@/app/platform/shell';
import { dialogSetMessage } from '@/app/store/sections/dialog';
import { setError } from '@/app/store/sections/error';
import { ToastType, toastSetMessage } from '@/app/store/sections/toast';
import { getI18n } from '@/translations/setupI18n';
import { createTestStore, TestApp } from '../testing/TestApp';
import { GoBackButton } from '../ui/GoBackButton';
import { Content } from './Content';
import { ErrorBoundary } from './ErrorBoundary';
import { ErrorModal } from './ErrorModal';
import { ErrorPageContent } from './ErrorPageContent';
import { NewVersionPage } from './NewVersionPage';
import { PushNotificationDialog } from './PushNotificationDialog';
import { ToastHost } from './ToastHost';

let store: ReturnType<typeof createTestStore>;

beforeEach(() => {
  store = createTestStore();
  // The history is shared by all tests here, unlike the store, so each one begins by setting a
  // known path.
  historyRef.current.replace('/start');
});
afterEach(() => {
  // Spies on console.error or DataService must not outlive their test.
  vi.restoreAllMocks();
  simulateShell();
});

/**
 * Read while Screen is drawn: 0 makes it throw, 3 lets it succeed. Nothing resets it between
 * tests, so a test that changes it has to put it back.
 */
let rooms = 3;
const Screen = () => {
  if (!rooms) throw new Error('Too few rooms');
  return 'All is well';
};

/**
 * Sends the back event again at each poll, because the window may not have registered its handler
 * at the first one. It passes once no dialog is left.
 */
const pressBackUntilClosed = () => {
  // Stands in for Ionic's register function: it ignores the priority and runs each handler at
  // once, so this says nothing about which handler would win.
  const register = (_: number, goBack: () => void) => goBack();
  return expect
    .poll(() => {
      document.dispatchEvent(new CustomEvent('ionBackButton', { detail: { register } }));
      return page.getByRole('dialog').elements();
    })
    .toEqual([]);
};

const path = () => historyRef.current.location.pathname;

test('a toast that follows another stays when the first has gone', async () => {
  await render(
    <TestApp store={store}>
      <ToastHost />
    </TestApp>,
  );
  // ToastHost needs both a text and a type, so this message shows no toast.
  store.dispatch(toastSetMessage({ message: 'Nothing without a type' }));
  // A minute outlasts the test, so a toast that goes has been replaced or closed, not timed out.
  store.dispatch(toastSetMessage({ message: 'First', type: ToastType.INFO, duration: 60_000 }));
  await expect.element(page.getByRole('alert')).toHaveTextContent('First');
  store.dispatch(
    toastSetMessage({ message: 'Second', type: ToastType.ERROR, includeClose: true, duration: 60_000 }),
  );
  await expect.element(page.getByText('Second')).toBeVisible();
  await expect.element(page.getByText('First')).not.toBeInTheDocument();
  // Checked only after the first toast has left the page. Its exit reports an older key than the
  // one ToastHost remembers, so the second message must still be in the store.
  expect(store.getState().toast.message).toBe('Second');

  // Now the key that leaves is the remembered one, and its exit empties the section.
  await page.getByRole('button', { name: 'Sluiten' }).click();
  await expect.poll(() => store.getState().toast.message).toBeUndefined();
});

// Runs once with buttons only and once with a text field in the window as well.
test.each([
  ['', false],
  [', nor the text one writes there', true],
])('a message covers neither the way out of a window nor its button%s', async (_, isForWriting) => {
  const press = vi.fn();
  await render(
    <TestApp store={store}>
      <ToastHost />
      <VoxModal open fullscreen>
        <span slot="header-start">
          <GoBackButton iconName="close" onVoxClick={press} />
        </span>
        {isForWriting && <VoxTextarea slot="body" label="Why" />}
        <VoxButton slot="footer" className="vox-width-full" onVoxClick={press}>
          Send
        </VoxButton>
      </VoxModal>
    </TestApp>,
  );
  // Ten characters nine times over make 90, a far taller toast on a narrow screen than a single
  // word would give.
  const message = 'Not sent. '.repeat(9);
  store.dispatch(toastSetMessage({ message, type: ToastType.ERROR, duration: 60_000 }));
  await expect.element(page.getByRole('alert')).toBeVisible();
  // A click near the top left corner puts the field in use before the buttons are tried.
  if (isForWriting) await page.getByRole('textbox').click({ position: { x: 9, y: 9 } });
  for (const name of ['Sluiten', 'Send']) await page.getByRole('button', { name }).click();
  // Both buttons share one spy, so two calls mean that both clicks arrived.
  expect(press).toHaveBeenCalledTimes(2);
});

/**
 * Fails for as long as the path is '/fragile'. If the error were cleared before the path changed,
 * it would throw once more.
 */
const FragileScreen = () => {
  if (path() === '/fragile') throw new Error('Broken');
  return 'All is well';
};

test('the error page leads back to the page before the one that failed', async () => {
  // React reports caught errors on the console too; this keeps them out of the test's output.
  vi.spyOn(console, 'error').mockReturnValue();
  // Lies on top of '/start' from beforeEach, which is where Back has to lead.
  historyRef.current.push('/fragile');
  await render(
    <TestApp store={store}>
      <ErrorBoundary>
        <FragileScreen />
      </ErrorBoundary>
    </TestApp>,
  );
  // Going back changes the path, ErrorDisplay's listener then clears the error, and the children
  // are mounted anew.
  await page.getByRole('button', { name: 'Terug' }).click();
  await expect.element(page.getByText('All is well')).toBeVisible();
  expect(path()).toBe('/start');
});

test('an error while drawing becomes a page that leads to the start', async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  rooms = 0;
  await render(
    <TestApp store={store}>
      <ErrorBoundary>
        <Screen />
      </ErrorBoundary>
    </TestApp>,
  );
  const title = page.getByRole('heading', { level: 1 });
  await expect.element(title).toBeVisible();

  // Four taps are one short of the five that ErrorPageContent asks for; the click after the check
  // is the fifth.
  for (let tap = 1; tap <= 4; tap += 1) await title.click();
  expect(page.getByText('Too few rooms').query()).toBeNull();
  await title.click();
  await expect.element(page.getByText('Too few rooms')).toBeVisible();

  // Has to come before the click, which draws Screen again; it also restores the value for later
  // tests.
  rooms = 3;
  await page.getByRole('button', { name: 'Probeer opnieuw' }).click();
  await expect.element(page.getByText('All is well')).toBeVisible();
  // The button is the home button under another text: it replaced '/start' with '/' and did not
  // reload the page.
  expect(path()).toBe('/');
});

test('an error from before the screen was there is dropped', async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  // Set before anything is mounted, so ErrorDisplay finds it in its first effect, clears it and
  // pushes '/'.
  store.dispatch(setError(new Error('Old')));
  await render(
    <TestApp store={store}>
      <ErrorBoundary>All is well</ErrorBoundary>
    </TestApp>,
  );
  await expect.element(page.getByText('All is well')).toBeVisible();
  expect(path()).toBe('/');
});

test('the error page leaves out what it is not given', async () => {
  const { container } = await render(
    <TestApp store={store}>
      <section>
        <ErrorPageContent error="" titleText="Nothing" />
      </section>
      <ErrorPageContent error="x" titleText="Title" buttonText="" buttonClick={() => {}} disableGoBack />
    </TestApp>,
  );
  // An empty string counts as no error, so the component returns null and the section stays empty.
  expect(container.querySelector('section')!.childNodes).toHaveLength(0);
  // The second page has a click handler with an empty text, no home button and no way back, so no
  // button may appear.
  expect(container.querySelectorAll('vox-button, button')).toHaveLength(0);
});

// The first two rows go through the slug list, with or without a slash at the end; the third
// matches no slug and stays as it is. The last three name another host, as browsers read two
// slashes, or a slash and a backslash, at the start of a path that way. They must end at '/'.
test.each([
  ['/contact', '/app/contact'],
  ['/contact/', '/app/contact'],
  ['/offers/12', '/offers/12'],
  ['//other.example/offers', '/'],
  ['/\\other.example/offers', '/'],
  ['https://other.example/offers', '/'],
])('the button of a push message with the path %s opens %s', async (messagePath, expected) => {
  await render(
    <TestApp store={store}>
      <SlugRouteProvider list={{ contact: { path: '/app/contact' } }}>
        <PushNotificationDialog />
      </SlugRouteProvider>
    </TestApp>,
  );
  store.dispatch(
    dialogSetMessage({ title: 'News', content: '<b>Home</b>', buttonText: 'Look', path: messagePath }),
  );
  // The click only hides the window, with 'ok' as its action; the hide handler then closes the
  // dialog in the store and opens the path.
  await page.getByRole('button', { name: 'Look' }).click();
  // The window closes first.
  await expect.poll(path).toBe(expected);
  await expect.element(page.getByRole('dialog', { name: 'News' })).not.toBeInTheDocument();
});

test('a push message without a button text can only be closed', async () => {
  await render(
    <TestApp store={store}>
      <SlugRouteProvider list={{}}>
        <PushNotificationDialog />
      </SlugRouteProvider>
    </TestApp>,
  );
  // Without a text the 'ok' button is left out, so the single button counted below is the one that
  // closes.
  store.dispatch(dialogSetMessage({ title: 'News', buttonText: undefined }));
  await expect.element(page.getByRole('dialog', { name: 'News' })).toBeVisible();
  await expect.poll(() => page.getByRole('button').elements()).toHaveLength(1);
  await pressBackUntilClosed();
});

test('the back button closes the message that a service is away, and not the page behind it', async () => {
  await render(
    <TestApp store={store}>
      <ErrorModal errorType="service" />
    </TestApp>,
  );
  await expect.element(page.getByRole('dialog')).toBeVisible();
  await pressBackUntilClosed();
});

test('screens wait for the content and the session; links out of the app are counted', async () => {
  // These promises never settle, so content can only come from the setContent further down.
  vi.spyOn(DataService, 'getContent').mockReturnValue(new Promise(() => {}));
  vi.spyOn(DataService, 'getStructure').mockReturnValue(new Promise(() => {}));
  const logEvent = vi.spyOn(FirebaseAnalyticsService, 'logEvent').mockReturnValue();
  await render(
    <TestApp store={store}>
      <Content getI18n={getI18n} outerChildren={<p>Outer</p>}>
        <a href="tel:0881234567">
          Call <strong>us</strong>
        </a>
      </Content>
    </TestApp>,
  );
  await expect.element(page.getByText('Outer')).toBeVisible();
  // Once the session has been checked, the missing link can only be due to the content.
  await expect.poll(() => store.getState().session.checked).toBe(true);
  expect(page.getByRole('link').query()).toBeNull();

  store.dispatch(setContent({}, {}));
  const link = page.getByRole('link');
  await expect.element(link).toBeVisible();
  // Keeps the browser from following the tel: link during the test.
  link.element().addEventListener('click', (event) => event.preventDefault());
  // Forgets what was logged while the page was drawn, so that the count below holds clicks alone.
  logEvent.mockClear();
  // This click has the strong element as its target, not the link, and no event is expected for
  // it.
  await userEvent.click(page.getByText('us'));
  expect(logEvent).not.toHaveBeenCalled();
  // Near the left edge the click lands on the link itself, which is counted, with the number
  // stripped of its 'tel:'.
  await userEvent.click(link, { position: { x: 2, y: 5 } });
  await expect
    .poll(() => logEvent)
    .toHaveBeenCalledExactlyOnceWith('PhoneNumberClicked', { phoneNumber: '0881234567' });
});

test('a browser has no newer version to get', async () => {
  await render(
    <TestApp store={store}>
      <NewVersionPage />
    </TestApp>,
  );
  // No shell is simulated here, so isNative is false when the page is mounted.
  await expect.element(page.getByRole('button', { name: 'Nu bijwerken' })).toBeDisabled();
});

test('a new version is got from the store, or the app is left', async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  // Rejects on purpose: one click then shows both that the store was asked for and that a failure
  // becomes a toast.
  const openAppStore = vi.fn().mockRejectedValue(new Error('No store'));
  const exitApp = vi.fn(async () => {});
  simulateShell({ platform: 'ios', plugins: { AppUpdate: { openAppStore }, App: { exitApp } } });
  // The other settings are kept; only the id that must arrive at the plugin as appId is set.
  setEnvironmentConfig({ ...getConfig(), appStoreId: '123456789' });
  await render(
    <TestApp store={store}>
      <NewVersionPage />
    </TestApp>,
  );
  await page.getByRole('button', { name: 'Nu bijwerken' }).click();
  await expect.element(page.getByText('Ai, er gaat iets mis')).toBeVisible();
  expect(openAppStore).toHaveBeenCalledExactlyOnceWith({ appId: '123456789' });

  // Sent once and not through pressBackUntilClosed, since repeated events could call exitApp more
  // than the one time expected.
  const register = (_: number, goBack: () => void) => goBack();
  document.dispatchEvent(new CustomEvent('ionBackButton', { detail: { register } }));
  await expect.poll(() => exitApp).toHaveBeenCalledOnce();
});
