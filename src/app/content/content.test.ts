/*
 * Checks the content section of a real store from two sides: setContent with ready-made answers,
 * and loadContent with a replaced fetch. The first shows how structure and texts become a tree per
 * language, how it is searched and how odd parts of an answer are mended or dropped. The second
 * follows the flags for loading, availability and errors. Each test gets a fresh store, so none
 * sees the content of another.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { type EnvironmentConfig, setEnvironmentConfig } from '@/app/config/config';
import { clearError } from '@/app/store/sections/error';
import { type AppStore, configureAppStore } from '@/app/store/store';
import type { ContentItem, PortalContent, Structure } from './contentItem';
import { loadContent, setContent } from './contentSlice';
import { getSlug } from './contentTree';
import { findContentItem, findInContent, getContentItemById, getContentItemBySlug } from './findContent';

/**
 * The options are there for the partial search: a pattern may leave them out, but must agree where
 * it names them.
 */
const element = (key: string) => ({ type: 'functionality', data: { key, options: { wide: true } } });

/**
 * Id 2 occurs three times, below meer and under two slugs, while 3, 4 and 5 form a chain without
 * slugs. The subs are a record with b before a, so sorting by key would show.
 */
const structure: Structure = {
  meer: {
    id: 1,
    hidden: false,
    subs: { b: { id: 3, subs: [{ id: 4, subs: [{ id: 5 }] }] }, a: { id: 2 } },
  },
  contact: { id: 2 },
  help: { id: 2 },
};

const content: PortalContent = {
  nl: {
    1: { title: 'Meer', type: 'page' },
    2: { title: 'Contact', elements: [element('chat')] },
    3: { title: 'Instellingen' },
    4: { title: 'Privacy' },
    5: { title: 'Gegevens', elements: [element('image'), element('analytics-data-message')] },
  },
  en: { 2: { title: 'Contact us' } },
};

let store: AppStore;
const section = () => store.getState().content;

beforeEach(() => {
  store = configureAppStore();
});

describe('the content tree', () => {
  beforeEach(() => {
    store.dispatch(setContent(content, structure));
  });

  // Item 3 has no slug, as only the top level of the structure gives one. Id 2 is listed under
  // contact and help, and the first holds.
  it('holds an item per slug in each language, with its children in the order of the portal', () => {
    const { nl, en } = section().content;
    expect(nl?.meer).toMatchObject({ id: 1, title: 'Meer', hidden: false, slug: 'meer' });
    expect(nl?.meer?.items.map(({ id, slug }) => [id, slug])).toEqual([
      [3, undefined],
      [2, 'contact'],
    ]);
    expect(nl?.meer).not.toHaveProperty('subs');
    expect(nl?.contact?.items).toEqual([]);
    expect(en?.contact?.title).toBe('Contact us');
    expect(getSlug(structure, 2)).toBe('contact');
  });

  // The structure is merged by slug, but the tree is built from the new answer alone. So four
  // slugs are known, while Dutch has just nieuw and English is gone.
  it('is replaced by new content, while the known structure grows', () => {
    store.dispatch(setContent({ nl: {} }, { nieuw: { id: 9 } }));
    expect(Object.keys(section().structure)).toEqual(['meer', 'contact', 'help', 'nieuw']);
    // Without a text nieuw is still there: empty items are dropped below another item, not at the
    // top.
    expect(Object.keys(section().content.nl ?? {})).toEqual(['nieuw']);
    expect(section().content.en).toBeUndefined();
  });

  // Item 5 lies three levels below meer. Id 7 is nowhere and Finnish has no content at all; both
  // give an item with a fallback title that keeps the id asked for.
  it.each([
    [5, 'nl', 'Gegevens'],
    [7, 'nl', 'Pagina 7 niet geconfigureerd'],
    [1, 'fi', 'Pagina 1 niet geconfigureerd'],
  ])('is searched for the item %i in %s', (id, language, title) => {
    expect(getContentItemById(section().content, language, id)).toMatchObject({ id, title });
  });

  it('is searched by slug at the top only', () => {
    expect(getContentItemBySlug(section().content, 'nl', 'contact').title).toBe('Contact');
    expect(getContentItemBySlug(section().content, 'nl', 'footer-menu')).toEqual({
      id: -1,
      title: 'Pagina footer-menu niet geconfigureerd',
      items: [],
    });
  });

  it('is searched for an element by some of its fields', () => {
    const pattern = { type: 'functionality', data: { key: 'analytics-data-message' } };
    const meer = section().content.nl?.meer as ContentItem;
    // The element sits in item 5, the itemParent. The parent is 3, the entry right below meer, and
    // not 4, which holds 5.
    expect(findContentItem(meer, pattern)).toMatchObject({
      parent: { id: 3 },
      itemParent: { id: 5 },
      item: element('analytics-data-message'),
    });
    expect(findInContent(section().content, 'nl', { data: { key: 'chat' } })?.itemParent.id).toBe(2);
    expect(
      findInContent(section().content, 'nl', { data: { key: 'chat', options: { wide: false } } }),
    ).toBeUndefined();
    expect(findInContent(section().content, 'fi', pattern)).toBeUndefined();
  });
});

describe('what is odd in an answer of the portal', () => {
  const [image, chat] = [element('image'), element('chat')];
  const menu = { type: 'html', fields: { pi_flexform: { menuItems: [{ text: 'Links' }] } } };
  const sound = {
    nl: {
      1: { title: 'Meer', elements: [image, chat, menu] },
      2: { title: 'Contact' },
      3: { title: 'Vragen' },
    },
  };
  const tree = { meer: { id: 1, subs: [{ id: 2 }, { id: 3 }] } };
  const withFirst = (page: object) => ({ nl: { ...sound.nl, 1: { ...sound.nl[1], ...page } } });
  const whole = { title: 'Meer', elements: [image, chat, menu], items: ['Contact', 'Vragen'] };

  // Each row holds a name, the texts, the structure and the fields in which the result differs
  // from whole. An empty object means that the odd part leaves no trace in meer.
  it.each<[string, unknown, unknown, object]>([
    ['a language that is null', { ...sound, en: null }, tree, {}],
    ['a slug that is null', sound, { ...tree, oud: null }, {}],
    ['a page that is null below another', sound, { meer: { id: 1, subs: [null, ...tree.meer.subs] } }, {}],
    ['elements as a record', withFirst({ elements: { 1: chat, 2: menu } }), tree, { elements: [chat, menu] }],
    ['an element that is null', withFirst({ elements: [null, chat] }), tree, { elements: [chat] }],
    ['no elements', withFirst({ elements: null }), tree, { elements: undefined }],
    ['a text for elements', withFirst({ elements: '' }), tree, { elements: undefined }],
    ['elements without a title', withFirst({ title: null }), tree, { title: '' }],
    [
      'options that are null',
      withFirst({ elements: [{ ...image, data: { key: 'image', options: null } }] }),
      tree,
      { elements: [{ ...image, data: { key: 'image' } }] },
    ],
    [
      'entries that are null in a menu',
      withFirst({
        elements: [{ ...menu, fields: { pi_flexform: { menuItems: { 0: null, 1: { text: 'Links' } } } } }],
      }),
      tree,
      { elements: [menu] },
    ],
    ['a page without a text', { nl: { ...sound.nl, 2: null } }, tree, { items: ['Vragen'] }],
    [
      'a section without a text',
      { nl: { 1: null, 3: { title: 'Vragen' } } },
      tree,
      { title: 'Pagina meer niet geconfigureerd', elements: undefined, items: ['Vragen'] },
    ],
  ])('leaves the rest as it is: %s', (_, sent, sentStructure, expected) => {
    store.dispatch(setContent(sent as PortalContent, sentStructure as Structure));
    const { title, elements, items } = getContentItemBySlug(section().content, 'nl', 'meer');
    expect({ title, elements, items: items.map((item) => item.title) }).toEqual({ ...whole, ...expected });
    // English is null or absent in these rows, and a search there must find nothing rather than
    // throw.
    expect(findInContent(section().content, 'en', element('chat'))).toBeUndefined();
  });

  // A text '0' is truthy, so an unconverted switch would read as on.
  it('is read as a number or a switch where it came as a text', () => {
    const link = {
      id: '2',
      title: 'Contact',
      isSatelliteLink: '0',
      loginRequired: '1',
      params: { showPaper: '0' },
    };
    // The same node serves below meer and as contact, so its text id must be matched as a number
    // to get the slug.
    const node = { id: '2', shortcut: '3' };
    const sentStructure = { meer: { id: '1', subs: [node] }, contact: node };
    store.dispatch(setContent({ nl: { 2: link } }, sentStructure as unknown as Structure));
    const { content: read, structure: sent } = section();
    expect(getContentItemById(read, 'nl', 2)).toMatchObject({
      id: 2,
      slug: 'contact',
      shortcut: 3,
      isSatelliteLink: false,
      loginRequired: true,
      params: { showPaper: false },
    });
    // The store keeps the structure as it was sent, id '2' included, so getSlug has to compare as
    // numbers.
    expect(getSlug(sent, 2)).toBe('contact');
  });
});

describe('loading', () => {
  // Read at each request, so a test can set another answer after fetch has been replaced.
  let answer: (url: URL) => Response;
  // Being async, it turns a throw in answer into a rejected promise, as fetch does when the
  // network fails.
  const ask = vi.fn(async (url: string) => answer(new URL(url)));

  const configure = (endpoint: string) =>
    setEnvironmentConfig({ endpoint, version: '2.1.0' } as EnvironmentConfig);

  beforeEach(() => {
    configure('https://portal.example.org');
    vi.stubGlobal('fetch', ask.mockClear());
    vi.spyOn(console, 'error').mockImplementation(() => {});
    answer = ({ pathname }) =>
      new Response(JSON.stringify(pathname.includes('getcontent') ? { content } : { structure }));
  });
  afterEach(() => vi.unstubAllGlobals());

  it('asks the portal once, however often it is called', async () => {
    // Not awaited: loading is set before the first request goes out, which the next line sees and
    // which makes the second call return at once.
    const first = store.dispatch(loadContent('2.1.0'));
    expect(section()).toMatchObject({ loading: true, initialized: false });
    await Promise.all([first, store.dispatch(loadContent('2.1.0'))]);
    expect(section()).toMatchObject({ loading: false, initialized: true });
    expect(ask.mock.calls.map(([url]) => url)).toEqual([
      'https://portal.example.org/portal/core/frontend/getcontent/format/json?version=2.1.0&namespace=app',
      'https://portal.example.org/portal/core/frontend/getstructure/format/json?version=2.1.0&namespace=app',
    ]);
  });

  it.each([
    ['https://portal-test.example.org', { isEnvironmentAvailable: false, isServiceAvailable: true }],
    ['https://portal.example.org', { isEnvironmentAvailable: true, isServiceAvailable: false }],
  ])('says what is out of order when %s fails', async (endpoint, flags) => {
    configure(endpoint);
    answer = () => new Response('', { status: 503 });
    await store.dispatch(loadContent('2.1.0'));
    expect(section()).toMatchObject({ ...flags, loading: false, initialized: false });
    expect(store.getState().error.hasError).toBe(true);
  });

  // Once there is content, a failed load changes neither the availability flags nor the error
  // section.
  it('keeps the content that is there when the portal cannot be reached', async () => {
    store.dispatch(setContent(content, structure));
    answer = () => {
      throw new TypeError('Failed to fetch');
    };
    await store.dispatch(loadContent('2.1.0'));
    expect(section()).toMatchObject({
      loading: false,
      isEnvironmentAvailable: true,
      isServiceAvailable: true,
    });
    expect(section().content.nl?.meer?.title).toBe('Meer');
    expect(store.getState().error.hasError).toBe(false);
  });

  // The answer '{}' has neither content nor structure. With an empty store this is an error, later
  // the content simply stays.
  it('counts an answer without its part as a failure until there is content to keep', async () => {
    answer = () => new Response('{}');
    await store.dispatch(loadContent('2.1.0'));
    expect(section()).toMatchObject({ loading: false, initialized: false, isServiceAvailable: false });
    expect(store.getState().error.hasError).toBe(true);

    // Without this the error of the first load would still be set at the end.
    store.dispatch(clearError());
    store.dispatch(setContent(content, structure));
    await store.dispatch(loadContent('2.1.0'));
    expect(section().content.nl?.meer?.title).toBe('Meer');
    expect(store.getState().error.hasError).toBe(false);
  });
});
