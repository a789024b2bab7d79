import { expect, it } from 'vitest';
import { getPlatform } from './shell';

it('takes no element or frame of the page for the shell', () => {
  const page = document.createElement('div');
  // A frame of another site fails on every question.
  page.innerHTML = '<p id="androidBridge"></p><iframe name="webkit" sandbox srcdoc=""></iframe>';
  document.body.append(page);
  expect(window).toHaveProperty('androidBridge');
  expect(getPlatform()).toBe('web');
  page.remove();
});
