/*
 * These tests run the menu hooks against a small portal tree in a fresh store. Before each test
 * the texts and the structure go into the store together, the history's push becomes a spy and a
 * new life cycle context stands for the page. The tests render a hook inside Surroundings, then
 * read the fields of its entries or call their onClick. Surroundings reads store and page when it
 * renders, so both must be set before that.
 */
import { DefaultIonLifeCycleContext, IonLifeCycleContext } from '@ionic/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { beforeEach, expect, it, onTestFinished, vi } from 'vitest';
import { renderHook } from 'vitest-browser-react';
import { type EnvironmentConfig, setEnvironmentConfig } from '@/app/config/config';
import { historyRef } from '@/app/navigation/historyRef';
import { simulateShell } from '@/app/platform/shell';
import { AuthenticationProvider } from '@/app/session/authenticationProvider';
import { BiometricAuthenticationService, BiometricType } from '@/app/session/biometricAuthenticationService';
import { Command, CommandService } from '@/app/session/commandService';
import { type AppStore, configureAppStore } from '@/app/store/store';
import type { AppTheme } from '@/app/theme/createAppTheme';
import { AppThemeProvider } from '@/app/theme/themeContext';
import { setContent } from './contentSlice';
import type { MenuItem } from './menu';
import { SlugRouteProvider } from './slugRoutes';
import { type NavItem, useFooterMenuNavItems } from './useFooterMenuNavItems';
import { useMenuById, useMenuByIdQY } from './useMenu';

/**
 * The ids join these texts to the structure below. The null among the elements of 11 has to be
 * gone before a menu is built, as the check for push messages reads data from the elements it
 * visits. Entry 8 has no type and so no action of its own.
 */
const texts = {
  1: { title: 'Menu' },
  2: { title: 'Contact', type: 'page', params: { iconName: 'mail', iconLibrary: 'fa-solid' } },
  3: { title: 'Naar contact', type: 'internalLink', shortcut: 2 },
  4: { title: 'Nieuws', type: 'externalLink', url: '/nieuws' },
  5: { title: 'Inloggen', type: 'page' },
  6: { title: 'Uitloggen', type: 'page' },
  7: { title: 'Vergrendelen', type: 'page' },
  8: { title: 'Meer' },
  10: { title: 'Meldingen', type: 'page' },
  11: {
    title: 'Berichten',
    type: 'page',
    elements: [null, { data: { key: 'push-notification-preferences' } }],
  },
  12: { title: 'Naar meer', type: 'internalLink', shortcut: 8 },
};

/**
 * Under menu the ids nest; the other names tie a slug to an id, so that 6 becomes logout. Entry 10
 * is known by its slug, while 11 has none here and can only be told by its element, which covers
 * both ways to recognise push messages.
 */
const structure = {
  menu: {
    id: 1,
    subs: [
      { id: 2 },
      { id: 3 },
      { id: 4 },
      { id: 10 },
      { id: 11 },
      { id: 8, subs: [{ id: 5 }, { id: 6 }, { id: 7 }] },
    ],
  },
  contact: { id: 2 },
  'change-login-method': { id: 5 },
  logout: { id: 6 },
  'notification-settings': { id: 10 },
  'deactivate-session': { id: 7 },
};

/**
 * Only contact has a path of its own; entries without one must fall back to /content/ and an id.
 */
const routes = { contact: { path: '/app/contact' } };
const theme = { palette: { primary: { main: '#000', contrastText: '#fff' } } } as AppTheme;

let store: AppStore;
/**
 * Kept outside the tests so that one of them can call ionViewWillEnter, as if the page came into
 * view again.
 */
let page: InstanceType<typeof DefaultIonLifeCycleContext>;

const Surroundings = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>
    <AppThemeProvider value={theme}>
      <AuthenticationProvider login={vi.fn()} requestLoginLink={vi.fn()}>
        <SlugRouteProvider list={routes}>
          <IonLifeCycleContext.Provider value={page}>{children}</IonLifeCycleContext.Provider>
        </SlugRouteProvider>
      </AuthenticationProvider>
    </AppThemeProvider>
  </Provider>
);

/**
 * Goes depth first, as Inloggen, Uitloggen and Vergrendelen stand one level down, under Meer.
 */
const find = (items: MenuItem[], title: string): MenuItem | undefined => {
  for (const item of items) {
    const found = item.title === title ? item : find(item.items, title);
    if (found) return found;
  }
  return undefined;
};

beforeEach(() => {
  setEnvironmentConfig({ endpoint: 'https://portal.example.org' } as EnvironmentConfig);
  // A new store keeps an opened logout drawer or an added footer from reaching the next test.
  store = configureAppStore();
  store.dispatch(setContent({ nl: texts }, structure));
  page = new DefaultIonLifeCycleContext();
  vi.spyOn(historyRef.current, 'push').mockImplementation(() => {});
  vi.spyOn(BiometricAuthenticationService, 'getChosenBiometricType').mockResolvedValue(BiometricType.FACE);
});

it('gives each entry of the portal its icon and what a tap does', async () => {
  const { result } = await renderHook(() => useMenuById(1), { wrapper: Surroundings });
  // Looks the entry up again at each tap. A missing entry or action does nothing here, so the
  // expectations after the tap have to notice it.
  const tap = (title: string) => find(result.current.items, title)?.onClick?.();
  const { push } = historyRef.current;

  expect(find(result.current.items, 'Contact')).toMatchObject({
    leftIcon: { type: 'vox', name: 'mail', library: 'fa-solid' },
    rightIconName: 'arrowToRight',
  });
  tap('Contact');
  expect(push).toHaveBeenLastCalledWith('/content/2', { direction: 'forward' });
  tap('Naar contact');
  expect(push).toHaveBeenLastCalledWith('/content/2', { direction: 'forward' });

  // Returning null keeps the test from opening a real window.
  const open = vi.spyOn(window, 'open').mockReturnValue(null);
  expect(find(result.current.items, 'Nieuws')?.rightIconName).toBe('externalLink');
  tap('Nieuws');
  expect(open).toHaveBeenCalledWith('https://portal.example.org/nieuws', '_blank', 'noopener');

  expect(find(result.current.items, 'Uitloggen')?.leftIcon).toEqual({ type: 'svg', name: 'logout' });
  tap('Uitloggen');
  expect(store.getState().logoutDrawer.open).toBeDefined();
  const lock = vi.fn();
  CommandService.on(Command.CLEAR_SESSION, lock);
  tap('Vergrendelen');
  expect(lock).toHaveBeenCalled();
  // Contact and Naar contact push the same path, so only the count shows that the second tap
  // worked too. It also shows that logout and locking, though of type page, open no page.
  expect(push).toHaveBeenCalledTimes(2);
});

it('offers the choice of a login method only where the phone has one', async () => {
  // Without an answer of its own this spy still calls the real method, so the entry is absent
  // until the mocked answer below and a new entry into view.
  const available = vi.spyOn(BiometricAuthenticationService, 'isBiometricAuthenticationAvailable');
  const { result, act } = await renderHook(() => useMenuById(1), { wrapper: Surroundings });
  expect(find(result.current.items, 'Inloggen')).toBeUndefined();
  available.mockResolvedValue(true);
  await act(async () => page.ionViewWillEnter());
  expect(find(result.current.items, 'Inloggen')?.subtitle).toBe('login.types.face');
});

it.each([
  ['android', true],
  ['web', false],
] as const)('on %s push messages have their entries: %s', async (platform, isOffered) => {
  simulateShell({ platform });
  // Registered before the rendering, so the shell is put back even when the test fails.
  onTestFinished(() => simulateShell());
  const { result } = await renderHook(() => useMenuById(1), { wrapper: Surroundings });
  for (const title of ['Meldingen', 'Berichten']) {
    expect(Boolean(find(result.current.items, title))).toBe(isOffered);
  }
});

it("sends entries to the app's own path of their page", async () => {
  const { result } = await renderHook(() => useMenuByIdQY(1), { wrapper: Surroundings });
  for (const title of ['Contact', 'Naar contact']) find(result.current.items, title)?.onClick?.();
  // Naar contact has no route under its own slug; it gets this path through its shortcut to 2. The
  // plain path without a direction shows that the route's action replaced the one for /content/2.
  expect(vi.mocked(historyRef.current.push).mock.calls).toEqual([['/app/contact'], ['/app/contact']]);
});

it("takes the footer from the portal, else the app's own", async () => {
  const defaults: NavItem[] = [
    { title: 'Aanbod', icon: { type: 'svg', name: 'home' }, path: '/offers', showBadge: false },
  ];
  const { result, act } = await renderHook(() => useFooterMenuNavItems(defaults, routes), {
    wrapper: Surroundings,
  });
  // The very same array comes back, not a copy.
  expect(result.current).toBe(defaults);
  await act(async () => {
    const footer = { id: 9, subs: [{ id: 2 }, { id: 8 }, { id: 12 }] };
    store.dispatch(setContent({ nl: texts }, { ...structure, 'footer-menu': footer }));
  });
  // Contact goes by its route, Meer by its own id, and Naar meer by its shortcut 8 rather than its
  // id 12.
  expect(result.current.map(({ title, path }) => [title, path])).toEqual([
    ['Contact', '/app/contact'],
    ['Meer', '/content/8'],
    ['Naar meer', '/content/8'],
  ]);
});
