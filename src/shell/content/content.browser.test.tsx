/*
 * Exercises content pages in a browser, from single elements such as films and buttons up to whole
 * pages, tabs and pull to refresh. Most tests mount a component inside PortalTestApp with a new
 * store; show() does so for a bare list of elements. The history and the registry of
 * functionalities are shared by the tests, so a test sets the address or registration it depends
 * on, and navigation is read back from that same history.
 */
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { SunshineConversationsService } from '@/app/chat/sunshineConversationsService';
import type { ContentElement, ContentItem } from '@/app/content/contentItem';
import { historyRef } from '@/app/navigation/historyRef';
import { PageIsHiddenContext } from '@/app/navigation/pageLocation';
import { simulateShell } from '@/app/platform/shell';
import { useRegisterRefetch } from '@/app/refetch/refetchRegistry';
import type { RouteMatch } from '@/shell/routing/routeTable';
import { ErrorPage } from '../frame/ErrorPage';
import { createPortalStore, outside, PortalTestApp, servePortal } from '../testing/PortalTestApp';
import { portal } from '../testing/TestApp';
import { DynamicContent } from './DynamicContent';
import { Video } from './elements/Video';
import { ChatFn } from './functionalities/ChatFn';
import { Functionality, registerFunctionalities } from './functionalities/functionalityRegistry';
import { ContentPage } from './pages/ContentPage';
import { SubpageTabs } from './pages/SubpageTabs';
import { hasNestedRefreshWrapperChild, RefreshWrapper } from './refresh/RefreshWrapper';

const history = historyRef.current;

/**
 * The id goes in as a string, since route parameters come out of an address.
 */
const matchOf = (id: number): RouteMatch => ({
  path: '/content/:id',
  url: `/content/${id}`,
  isExact: true,
  params: { id: String(id) },
});

/**
 * Fills in the least an item needs; what the caller gives wins. The id 7 comes back in the texts
 * of the placeholders.
 */
const show = (item: Partial<ContentItem>) =>
  render(
    <PortalTestApp store={createPortalStore()}>
      <DynamicContent contentItem={{ id: 7, title: 'Pagina', items: [], ...item }} />
    </PortalTestApp>,
  );

// The registry lives outside the React tree, so a new render alone would not reset what an earlier
// test registered.
beforeEach(() => {
  servePortal();
  registerFunctionalities({});
});

test('a page shows its picture, texts, pictures and links as the portal has them', async () => {
  const { container, getByText } = await render(
    <PortalTestApp store={createPortalStore()}>
      <ContentPage match={matchOf(61)} />
    </PortalTestApp>,
  );
  await expect.element(getByText('Goed voorbereid verhuizen')).toBeVisible();
  // The style holds the address inside url(...), hence a partial match.
  expect(container.querySelector<HTMLElement>('.app-paper__media')?.style.backgroundImage).toContain(
    `${portal}/portal/uploads/gevel-verhuizen.jpg`,
  );
  const pictures = [...container.querySelectorAll('img')];
  expect(pictures.map(({ alt }) => alt)).toEqual(['Woonkamer', 'Keuken', 'Plattegrond']);
  // A browser resolves src against the current page, so a path left relative would not start with
  // the portal's address. The width is dropped to let the picture follow its place.
  for (const picture of pictures) {
    expect(picture.src.startsWith(`${portal}/portal/uploads/`)).toBe(true);
    expect(picture.hasAttribute('width')).toBe(false);
  }
  // The selector returns nodes in document order. A picture has no text, so its tag name stands in
  // for it.
  const order = [...container.querySelectorAll('h2, img, p')].map((node) => node.textContent || node.tagName);
  expect(order.slice(0, 4)).toEqual(['Goed voorbereid verhuizen', 'Uw nieuwe woning', 'IMG', 'IMG']);
});

test('the back button ends the full screen of a film', async () => {
  // The test never really enters full screen: the exit is a stub and the getter below pretends the
  // iframe fills the screen.
  const exit = vi.spyOn(document, 'exitFullscreen').mockResolvedValue();
  const { container } = await render(<Video />);
  vi.spyOn(document, 'fullscreenElement', 'get').mockReturnValue(container.querySelector('iframe'));
  // Makes the film read the pretended full screen element and take over the back button.
  document.dispatchEvent(new Event('fullscreenchange'));
  // Stands in for the platform's back button queue and calls the handler at once, whatever its
  // priority.
  const register = (_: number, close: () => void) => close();
  // The handler is attached some time after the state changes, so the back button is pressed again
  // at each poll until one press lands.
  await expect
    .poll(() => {
      document.dispatchEvent(new CustomEvent('ionBackButton', { detail: { register } }));
      return exit;
    })
    .toHaveBeenCalled();
});

test('a film leaves the document, but not its place, while another page is in front of its own', async () => {
  const show = (isHidden: boolean) => (
    <PageIsHiddenContext value={isHidden}>
      <Video />
    </PageIsHiddenContext>
  );
  const { container, rerender } = await render(show(false));
  // The height shows whether the place is kept; hidden, a div with the same class replaces the
  // iframe.
  const look = () => [container.querySelectorAll('iframe').length, container.offsetHeight];
  const [, height] = look();
  await rerender(show(true));
  expect(look()).toEqual([0, height]);
  await rerender(show(false));
  expect(look()).toEqual([1, height]);
});

test('the page of a footer item is a root, any other has a way back', async () => {
  // The path of the one footer item matches page 61 and not page 62, which makes the first a root
  // and gives the second its back button.
  const navItems = [
    { title: 'Verhuizen', path: '/content/61', icon: { type: 'svg', name: 'home' }, showBadge: false },
  ] as const;
  const { container, rerender } = await render(
    <PortalTestApp store={createPortalStore()}>
      <ContentPage match={matchOf(61)} navItems={[...navItems]} />
    </PortalTestApp>,
  );
  const backButton = () => container.querySelector('header vox-button');
  expect(backButton()).toBeNull();
  await rerender(
    <PortalTestApp store={createPortalStore()}>
      <ContentPage match={matchOf(62)} navItems={[...navItems]} />
    </PortalTestApp>,
  );
  expect(backButton()).not.toBeNull();
});

test('what the app does not have is named, what can not be drawn is left out, and the rest stays', async () => {
  // Elements that throw while drawing are reported on the console, which is expected here.
  vi.spyOn(console, 'error').mockReturnValue();
  // Two of these throw: the null itself, and the text whose html is null, since a default value
  // replaces undefined but not null. The key "constructor" exists on any plain object, so it
  // checks that a lookup doesn't take inherited members for functionalities.
  const elements = [
    null,
    { type: 'html', contentType: 'text', html: null },
    { type: 'functionality', data: { key: 'constructor' } },
    { type: 'functionality', data: {} },
    { type: 'plugin', contentType: 'weather' },
    { type: 'plugin', contentType: 'list' },
    { type: 'other', html: '<p>De rest</p>' },
    { type: 'html', contentType: 'unknown', html: '' },
  ] as unknown as ContentElement[];
  const { container } = await show({ elements });
  // Eight elements leave five child nodes: two are dropped after an error and the "list" plugin
  // adds no child element. The last one is the empty box of an unknown content type without html.
  expect([...container.querySelectorAll('.portal-content > *')].map((node) => node.textContent)).toEqual([
    'Hier komt de functionaliteit "constructor"',
    'Er is geen functionality geselecteerd voor content ID 7',
    'Hier komt de plugin "weather"',
    'De rest',
    '',
  ]);
  // This message is not among the child elements above, so it is sought in the whole text.
  expect(container.textContent).toContain('Er is geen plugin geselecteerd voor content ID 7');
});

test("the app's own functionality replaces the standard one of the same key", async () => {
  const content = { id: 7, title: '', items: [] };
  const element = { type: 'functionality' } as ContentElement;
  // "chat" is also a standard key, so the text below proves which of the two wins.
  registerFunctionalities({ chat: () => 'Eigen chat' });
  const { container } = await render(
    <PortalTestApp store={createPortalStore()}>
      <Functionality functionality={{ key: 'chat' }} content={content} element={element} />
    </PortalTestApp>,
  );
  expect(container.textContent).toBe('Eigen chat');
});

test('buttons lead into the app, or out of it, but never to a script', async () => {
  // Keeps the test from opening a real window and records the calls.
  const open = vi.spyOn(window, 'open').mockReturnValue(null);
  vi.spyOn(console, 'error').mockImplementation(() => {});
  // The empty variant and color count as not given, so the button must fall back to contained and
  // primary.
  const button = (text: string, type: string, link: unknown) => ({
    type: 'functionality',
    data: { key: 'button', options: { text, type, link, variant: '', color: '' } },
  });
  const elements = [
    button('Pagina', 'internal', 12),
    button('Aanbod', 'app', '/offers'),
    button('Kwaad', 'app', '//evil.example'),
    button('Buiten', 'external', outside),
    button('Film', 'video', 'x'),
  ] as ContentElement[];
  const { getByText } = await show({ elements });
  // Gives the path after the click, which for a refused link is the path of the press before.
  const press = async (text: string) => {
    await getByText(text).click();
    return history.location.pathname;
  };
  expect(getByText('Pagina').element().closest('vox-button')).toMatchObject({
    variant: 'contained',
    preset: 'primary',
  });
  expect(await press('Pagina')).toBe('/content/12');
  expect(await press('Aanbod')).toBe('/offers');
  // The refused address leaves the path at /offers, where the previous press led. The order of the
  // presses matters for this.
  expect(await press('Kwaad')).toBe('/offers');
  await press('Buiten');
  // Exactly one call also shows that the refused link opened no window.
  expect(open).toHaveBeenCalledExactlyOnceWith(outside, '_blank', 'noopener');
  // ButtonFn has no "video" type and leaves an empty box without the text.
  expect(getByText('Film').query()).toBeNull();
});

// The first name is that of the button on the error page, the second that of ChatFn. On the web
// they are equal, so the test takes the first and the last match.
test.each([
  ['android', 'the chat', ['Chat met ons', 'Open chat']],
  ['web', 'the portal', ['Neem contact met ons op', 'Neem contact met ons op']],
] as const)('on %s who needs help is led to %s', async (platform, _, buttons) => {
  simulateShell({ platform });
  // Runs after a failure too, so the simulated platform does not reach later tests.
  onTestFinished(() => simulateShell());
  // The chat is ready on both platforms, which leaves the platform as the one difference.
  vi.spyOn(SunshineConversationsService, 'isInitialized', 'get').mockReturnValue(true);
  const ways = {
    android: vi.spyOn(SunshineConversationsService, 'show').mockResolvedValue(),
    web: vi.spyOn(window, 'open').mockReturnValue(null),
  };
  const { getByRole } = await render(
    <PortalTestApp store={createPortalStore()}>
      <ErrorPage />
      <ChatFn />
    </PortalTestApp>,
  );
  await getByRole('button', { name: buttons[0] }).first().click();
  await getByRole('button', { name: buttons[1] }).last().click();
  expect(ways[platform]).toHaveBeenCalledTimes(2);
});

// The parameter carries the page id, 30, and counts tabs from zero: 1 is Vragen, 2 is Chat. The
// first tab is written as no parameter at all. A slug goes before the number and leaves the
// address with it on the next choice; 9 is out of range and opens the first tab.
test.each([
  ['', 'Gegevens', 'Vragen', '?tabs30=1'],
  ['?tabs30=2&prefered-slug=veelgestelde-vragen', 'Vragen', 'Gegevens', ''],
  ['?tabs30=2', 'Chat', 'Vragen', '?tabs30=1'],
  ['?tabs30=9', 'Gegevens', 'Chat', '?tabs30=2'],
])('with "%s" in the address the tab %s is open; %s gives "%s"', async (search, open, other, next) => {
  history.push(`/app/contact${search}`);
  const { container, getByText } = await render(
    <PortalTestApp store={createPortalStore()}>
      <div style={{ height: 600 }}>
        <SubpageTabs id={30} />
      </div>
    </PortalTestApp>,
  );
  // The active state is read as a property of the custom element, which a selector on attributes
  // might miss.
  const tabs = () => [...container.querySelectorAll<HTMLElement & { active: boolean }>('vox-tab')];
  expect(tabs().find(({ active }) => active)?.textContent).toBe(open);
  await getByText(other, { exact: true }).first().click();
  await expect.poll(() => history.location.search).toBe(next);
});

const refetch = vi.fn();
const Data = () => {
  useRegisterRefetch(refetch);
  return 'Gegevens';
};

test('the innermost content that can be refreshed answers a pull', async () => {
  // The wrapper is found below a div and beside plain text, so the search goes deeper than direct
  // children.
  expect(
    hasNestedRefreshWrapperChild(
      <div>
        tekst
        <RefreshWrapper />
      </div>,
    ),
  ).toBe(true);
  // A list of children is accepted as well, and a component that is no RefreshWrapper doesn't
  // count.
  expect(hasNestedRefreshWrapperChild([<Data key="data" />, 'tekst'])).toBe(false);

  const { container } = await render(
    <RefreshWrapper>
      <div>
        <RefreshWrapper>
          <Data />
        </RefreshWrapper>
      </div>
    </RefreshWrapper>,
  );
  // Of two nested wrappers just the inner one makes a pull area; the outermost element has no
  // class.
  expect(container.querySelectorAll('.pull-to-refresh')).toHaveLength(1);
  expect(container.firstElementChild?.className).toBe('');
});
