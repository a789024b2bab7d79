import { type RefObject, useEffect } from 'react';
import { untilLoaded } from 'vox-design-system';
import { useAppSelector } from '@/app/store/hooks';
import { useDebouncer } from '../useDebouncer';

const hyphenateElement = async (element: Element | null | undefined, language: string) => {
  if (!element?.textContent) return;
  const { hyphenate } = await untilLoaded(() => import('./hyphenate'));
  const text = element.textContent;
  const hyphenated = await hyphenate(text, language);
  // The element may show another title by now.
  if (element.textContent === text) element.textContent = hyphenated;
};

/** Lets long words in the element's text break in the language that the user reads. */
export const useHyphenate = (ref: RefObject<Element | null>) => {
  const language = useAppSelector(
    (state) => state.language.googleTranslateLanguage || state.language.language,
  );
  const debounce = useDebouncer();

  useEffect(() => {
    debounce(() => hyphenateElement(ref.current, language), 50);
  }, [ref, language, debounce]);

  // Page translation wraps the texts that it replaces in elements of its own.
  useEffect(() => {
    const element = ref.current;
    if (!element) return;
    const observer = new MutationObserver((changes) => {
      debounce(() => {
        if (!changes.some(({ addedNodes }) => addedNodes.length > 0)) return;
        hyphenateElement([...element.querySelectorAll('*')].at(-1), language);
      }, 100);
    });
    observer.observe(element, { childList: true });
    return () => observer.disconnect();
  }, [ref, language, debounce]);
};
