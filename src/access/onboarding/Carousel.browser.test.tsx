/*
 * Checks in a browser that the last dot scrolls to its slide and becomes the current one, in both
 * reading directions.
 */
import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { Carousel } from './Carousel';

test.each(['ltr', 'rtl'])('a dot brings its slide into view on a page that reads %s', async (dir) => {
  const { getByRole, getByText } = await render(
    <div dir={dir}>
      <Carousel
        sliderContent={[<p key="1">Zoeken</p>, <p key="2">Reageren</p>, <p key="3">Verhuizen</p>]}
        steps={3}
        interval={6500}
        containerHeight="300px"
      />
    </div>,
  );
  // Dots are named from 1, so this is the one with index 2.
  const dot = getByRole('button', { name: '3 / 3' });
  await dot.click();
  // A slide in full view may measure a hair less than 1.
  await expect.element(getByText('Verhuizen')).toBeInViewport({ ratio: 0.99 });
  // The mark follows the scroll position, so the check retries until the scrolling has got there.
  await expect.element(dot).toHaveAttribute('aria-current', 'step');
});
