import type { ContentElement, ContentItem, ContentTree } from './contentItem';

const placeholder = (id: number, key: number | string): ContentItem => ({
  id,
  title: `Pagina ${key} niet geconfigureerd`,
  items: [],
});

const findById = (items: ContentItem[], id: number): ContentItem | undefined => {
  for (const item of items) {
    const found = findById(item.items, id) ?? (item.id === id ? item : undefined);
    if (found) return found;
  }
  return undefined;
};

const itemsOf = (content: ContentTree, language: string) => Object.values(content[language] ?? {});

/** An item may be there for the sake of those below it, without a text of its own in this language. */
const withTitle = (item: ContentItem | undefined, missing: ContentItem): ContentItem =>
  item?.title || item?.elements?.length ? item : { ...missing, ...item, title: missing.title };

/** The item with that id, however deep; a placeholder that names the id when there is none. */
export const getContentItemById = (content: ContentTree, language: string, id: number) =>
  withTitle(findById(itemsOf(content, language), id), placeholder(id, id));

/** The item that the portal lists under that slug, or a placeholder. */
export const getContentItemBySlug = (content: ContentTree, language: string, slug: string) =>
  withTitle(
    itemsOf(content, language).find((item) => item.slug === slug),
    placeholder(-1, slug),
  );

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

/** Whether the candidate has every field of the pattern, records compared field by field. */
export const isEqualToNestedObject = (candidate: unknown, pattern: unknown): boolean =>
  isRecord(candidate) &&
  isRecord(pattern) &&
  Object.entries(pattern).every(([field, wanted]) =>
    isRecord(wanted) ? isEqualToNestedObject(candidate[field], wanted) : candidate[field] === wanted,
  );

export interface FoundElement {
  /** The child on the way to the element; the searched item when that holds the element itself. */
  parent: ContentItem;
  /** The item that holds the element. */
  itemParent: ContentItem;
  item: ContentElement;
}

/** The first element that matches, in the item itself or below it. */
export const findContentItem = (item: ContentItem, pattern: object): FoundElement | undefined => {
  const element = item.elements?.find((candidate) => isEqualToNestedObject(candidate, pattern));
  if (element && item.id) return { parent: item, itemParent: item, item: element };
  for (const child of item.items) {
    const found = findContentItem(child, pattern);
    if (found) return { ...found, parent: child };
  }
  return undefined;
};

export const findInContent = (content: ContentTree, language: string, pattern: object) => {
  for (const item of itemsOf(content, language)) {
    const found = findContentItem(item, pattern);
    if (found) return found;
  }
  return undefined;
};
