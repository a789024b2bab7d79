import { useMemo } from 'react';
import { useAppSelector } from '@/app/store/hooks';
import { findInContent, getContentItemById, getContentItemBySlug } from './findContent';

const useContent = () => ({
  content: useAppSelector((state) => state.content.content),
  language: useAppSelector((state) => state.language.language),
});

/** The item with that id in the current language, or a placeholder. */
export const useContentItemById = (id: number) => {
  const { content, language } = useContent();
  return useMemo(() => getContentItemById(content, language, id), [content, language, id]);
};

export const useContentItemBySlug = (slug: string) => {
  const { content, language } = useContent();
  return useMemo(() => getContentItemBySlug(content, language, slug), [content, language, slug]);
};

/** The first element of the current language's pages that has the pattern's fields, and where it stands. */
export const useContentItemForSearch = (pattern: object) => {
  const { content, language } = useContent();
  // Callers write the pattern in place: a new object each time, with the same fields.
  const fields = JSON.stringify(pattern);
  return useMemo(() => findInContent(content, language, JSON.parse(fields)), [content, language, fields]);
};

export const useFindContentItem = (pattern: object) => useContentItemForSearch(pattern)?.item;
