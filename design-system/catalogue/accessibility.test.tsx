import axe from 'axe-core';
import { createRoot, type Root } from 'react-dom/client';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { finishAnimations, settled } from '../test/mount';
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
  finishAnimations();

  // A list of stories is no page: its headings have no outline, and the same landmark stands there several times.
  const pageRules = ['region', 'heading-order', 'page-has-heading-one', 'landmark-unique'];
  const { violations } = await axe.run(
    // A tab that can be deleted holds the button for it, which no tab should.
    { exclude: ['vox-tab[deletable]'] },
    { rules: Object.fromEntries(pageRules.map((rule) => [rule, { enabled: false }])) },
  );
  const faults = violations.flatMap(({ id, nodes }) =>
    nodes.map(({ target, failureSummary }) => `${id}: ${target.flat().join(' ')}\n${failureSummary}`),
  );
  expect(faults).toEqual([]);
});
