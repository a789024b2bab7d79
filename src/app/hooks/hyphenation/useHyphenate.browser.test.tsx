/*
 * Checks hyphenation in a real browser, first through the plain function and then through the hook
 * on a rendered heading. The hook waits for a debounce and a lazy import, so its outcome is polled
 * for and not read at once.
 */
import { useRef } from 'react';
import { Provider } from 'react-redux';
import { expect, it } from 'vitest';
import { render } from 'vitest-browser-react';
import { setGoogleTranslateLanguage } from '@/app/store/sections/language';
import { configureAppStore } from '@/app/store/store';
import { hyphenate } from './hyphenate';
import { useHyphenate } from './useHyphenate';

/**
 * Soft hyphens can't be seen, so a failed comparison would show two equal texts.
 */
const visible = (text: string) => text.replaceAll('\u00AD', '-');

// Words under nine letters stay whole, as "voor" and the eight-letter "services" do.
it.each([
  ['Inschrijvingsvoorwaarden voor huur', 'nl', 'In-schrij-vings-voor-waar-den voor huur'],
  ['Neighbourhood & <services>', 'en', 'Neigh-bour-hood & <services>'],
  ['Wohnungsgenossenschaft', 'de', 'Woh-nungs-ge-nos-sen-schaft'],
  ['Inschrijvingsvoorwaarden', 'zh-CN', 'Inschrijvingsvoorwaarden'],
])('breaks %j in %s', async (text, language, expected) => {
  expect(visible(await hyphenate(text, language))).toBe(expected);
});

const Title = ({ text }: { text: string }) => {
  const ref = useRef<HTMLHeadingElement>(null);
  useHyphenate(ref);
  return <h2 ref={ref}>{text}</h2>;
};

it('breaks the title in the language that the page is translated to', async () => {
  const store = configureAppStore();
  store.dispatch(setGoogleTranslateLanguage('es'));
  const screen = await render(
    <Provider store={store}>
      <Title text="Arrendamientos & <b>" />
    </Provider>,
  );
  const title = screen.getByRole('heading').element();
  await expect.poll(() => visible(title.textContent)).toBe('Arren-da-mien-tos & <b>');

  // What page translation does to a text.
  title.innerHTML = '<font><font>Apartamentos</font></font>';
  // The added font element wakes the observer, which hyphenates the innermost one.
  await expect.poll(() => visible(title.textContent)).toBe('Apar-ta-men-tos');
});
