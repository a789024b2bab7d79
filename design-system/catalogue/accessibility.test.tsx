import axe from 'axe-core';
import { createRoot, type Root } from 'react-dom/client';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { settled } from '../test/mount';
import './catalogue.css';
import { ElementStories } from './ElementStories';
import { storiesByElement } from './stories';
import { applyTheme } from './themes';

let root: Root;

beforeEach(() => {
  document.body.className = 'sb-show-main vox-body';
  root = createRoot(document.body.appendChild(document.createElement('main')));
});

afterEach(() => {
  root.unmount();
  document.body.className = '';
});

test.each(
  [...storiesByElement].flatMap(([tag, stories]) =>
    ['default', 'highcontrast'].map((theme) => ({ tag, theme, stories })),
  ),
)('$tag is accessible in the $theme theme', async ({ tag, theme, stories }) => {
  await applyTheme(theme);
  root.render(<ElementStories tag={tag} stories={stories} />);
  await expect.poll(() => document.querySelector('.stage')).toBeTruthy();
  await settled();

  // Not judged: the outline of a page that is none, and a tab that holds the button to delete it.
  const offPage = ['heading-order', 'page-has-heading-one', 'region'];
  const { violations } = await axe.run(
    { exclude: ['vox-tab[deletable]'] },
    { rules: Object.fromEntries(offPage.map((rule) => [rule, { enabled: false }])) },
  );
  const faults = violations.flatMap(({ id, nodes }) =>
    nodes.map(({ target, failureSummary }) => `${id}: ${target.flat().join(' ')}\n${failureSummary}`),
  );
  expect(faults).toEqual([]);
});
