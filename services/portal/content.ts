import { fromEnglish } from '../data/fromEnglish';
import type { Page, Write } from './elements';
import { createPages } from './pages';

interface Node {
  id: number;
  subs?: Node[] | Record<string, Node>;
}

const languages: Record<string, Write> = {
  nl: (nl) => nl,
  en: (_, en) => en,
  de: (_, __, de) => de,
  fr: (_, en) => fromEnglish(en, 'fr'),
  fi: (_, en) => fromEnglish(en, 'fi'),
};

const withDescendants = (pages: Page[]): Page[] =>
  pages.flatMap((page) => [page, ...withDescendants(page.pages ?? [])]);

const toNode = ({ id, pages }: Page): Node => (pages ? { id, subs: pages.map(toNode) } : { id });

/** The content as the app asks for it: the tree of ids apart from the fields of each page per language. */
export const createContent = (portal: string, outside: string) => {
  const content = Object.fromEntries(
    Object.entries(languages).map(([language, write]) => [
      language,
      Object.fromEntries(
        withDescendants(createPages(write, portal, outside)).map(({ pages, slug, ...fields }) => [
          fields.id,
          fields,
        ]),
      ),
    ]),
  );
  const pages = withDescendants(createPages(languages.nl!, portal, outside));
  const structure = Object.fromEntries(
    pages
      .filter((page) => page.slug)
      // The portal sends the first level of children as a record, deeper ones as a list.
      .map((page) => [
        page.slug,
        { ...toNode(page), ...(page.pages && { subs: { ...page.pages.map(toNode) } }) },
      ]),
  );
  return { content, structure };
};
