/*
 * Checks the helpers, largely as tables of input and expected outcome. Those that depend on
 * layout, slots or mutations work on a mounted element, because the browser has to compute styles,
 * assign slots or deliver records first. Retrying is tested on a fake clock, which lets the pauses
 * be measured to the millisecond without waiting for them.
 */
import { expect, test, vi } from 'vitest';
import { mount } from '../../test/mount';
import { activateOnClickOrKey } from './activateOnClickOrKey';
import { getBorderRadiusFromProperties, getRoundingInsets } from './borderRadius';
import { createMutationObserver } from './createMutationObserver';
import { getElementIndexPath, hasNextContentSibling, hasPreviousContentSibling } from './dom';
import { generateCssClasses } from './generateCssClasses';
import { generateUniqueId } from './generateUniqueId';
import { parseAriaObject } from './parseAriaObject';
import { safeLink } from './safeLink';
import { sizeStringToCss } from './sizeStringToCss';
import { getSlottedNodes, hasSlot, isInSlot } from './slotted';
import { parseFalseLikeProp, parseSpecialBooleanProp } from './specialBooleanProp';
import { untilLoaded } from './untilLoaded';

// The last two columns tell whether the callback runs and whether the default is prevented. Each
// event is made cancelable, as preventDefault has no effect on others.
test.each([
  [new MouseEvent('click', { cancelable: true }), {}, true, true],
  [new KeyboardEvent('keydown', { key: 'Enter', cancelable: true }), {}, true, true],
  [new KeyboardEvent('keydown', { key: ' ', cancelable: true }), { preventDefault: false }, true, false],
  [new KeyboardEvent('keyup', { key: 'Enter', cancelable: true }), {}, false, false],
  [new KeyboardEvent('keydown', { key: 'a', cancelable: true }), {}, false, false],
])('activation by %s with %o', (event, options, activates, prevented) => {
  const callback = vi.fn();
  activateOnClickOrKey(event, callback, options);
  expect(callback).toHaveBeenCalledTimes(activates ? 1 : 0);
  expect(event.defaultPrevented).toBe(prevented);
});

// Single-quoted text is accepted besides real JSON, yet the apostrophe in "Mark's list" has to
// survive.
test.each([
  [
    { label: 'Close', hasPopup: true },
    { 'aria-label': 'Close', 'aria-has-popup': true },
  ],
  ["{'label': 'Close'}", { 'aria-label': 'Close' }],
  [`{"label": "Mark's list"}`, { 'aria-label': "Mark's list" }],
  [undefined, {}],
])('aria attributes of %o', (value, attributes) => {
  expect(parseAriaObject(value, 'vox-button')).toEqual(attributes);
});

test('unreadable aria text gives no attributes and one message', () => {
  const report = vi.spyOn(console, 'error').mockImplementation(() => {});
  expect(parseAriaObject('{label', 'vox-button')).toEqual({});
  expect(report).toHaveBeenCalledExactlyOnceWith(
    "vox-button: could not parse 'input-aria' property value '{label'",
    expect.any(SyntaxError),
  );
});

test('class names and ids', () => {
  // Any truthy value sets a flag: 'yes' gives a class, 0 gives none.
  expect(generateCssClasses('vox-badge__badge', { primary: true, empty: 0, overlayingIcon: 'yes' })).toBe(
    'vox-badge__badge vox-badge__badge--primary vox-badge__badge--overlaying-icon',
  );
  // The 4 is fixed because only the digits 0, 1 and 8 of the pattern are replaced. The 8 is
  // combined with a number from 0 to 3, which leaves 8, 9, a or b.
  expect(generateUniqueId('vox-modal')).toMatch(
    /^vox-modal-[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/,
  );
  expect(generateUniqueId()).not.toBe(generateUniqueId());
});

test.each([
  ['12', '12px'],
  ['1.5', '1.5px'],
  ['12px', '12px'],
  ['auto', 'auto'],
])('size %s is %s', (size, css) => {
  expect(sizeStringToCss(size)).toBe(css);
});

// An attribute without a value arrives as an empty string and means "on". The two parsers differ
// there: one turns it into true, the other hands the text back and answers false only for "false"
// or nothing.
test.each([
  ['', true, ''],
  ['true', true, 'true'],
  ['false', false, false],
  [undefined, false, false],
  ['sm-down', 'sm-down', 'sm-down'],
])('switch %o', (value, special, falseLike) => {
  expect(parseSpecialBooleanProp(value)).toBe(special);
  expect(parseFalseLikeProp(value)).toBe(falseLike);
});

// Schemes of apps pass, so this is no list of web schemes alone. Browsers ignore case, leading
// blanks and line breaks in a scheme, so the disguised script address must be refused too.
test.each([
  ['https://example.org', true],
  ['/aanbod', true],
  ['tel:0101234567', true],
  ['mailto:info@example.org', true],
  ['woonapp://offer/1', true],
  ['javascript:alert(1)', false],
  [' JAVA\nscript:alert(1)', false],
  ['data:text/html,<script>', false],
  ['vbscript:x', false],
  ['', false],
])('link to %s: %s', (address, isSafe) => {
  expect(safeLink(address)).toBe(isSafe ? address : undefined);
});

test('positions in the document', async () => {
  // The text and the comment are there to be skipped in the index paths, which count elements: the
  // last paragraph is 002, and the bold element, first in the second paragraph, is 001 followed by
  // 000.
  const root = await mount('<div><p></p><p><b></b></p>text<!-- --> <p></p></div>');
  expect(getElementIndexPath(root, root.children[2]!)).toBe('002');
  expect(getElementIndexPath(root, root.querySelector('b')!)).toBe('001000');
  expect(hasPreviousContentSibling(root.children[0]!)).toBe(false);
  // Going back from the last paragraph, the blank and the comment don't count, but "text" does.
  expect(hasPreviousContentSibling(root.children[2]!)).toBe(true);
  expect(hasNextContentSibling(root.children[2]!)).toBe(false);
});

test('slots, also when handed on through an outer element', async () => {
  const outer = await mount('<section><i slot="icon"></i></section>');
  const shadow = outer.attachShadow({ mode: 'open' });
  // The icon travels through two slots: the outer "icon" slot is itself a child in the inner
  // "header" slot. The "none" slot receives nothing, so the footer has to count as empty although
  // a slot element sits in it.
  shadow.innerHTML =
    '<div><slot name="icon" slot="header"></slot><slot name="none" slot="footer"></slot>\n</div>';
  const inner = shadow.querySelector('div')!;
  const innerShadow = inner.attachShadow({ mode: 'open' });
  innerShadow.innerHTML = '<slot name="header"></slot>';

  expect(hasSlot(inner, 'header')).toBe(true);
  expect(hasSlot(inner, 'footer')).toBe(false);
  expect(hasSlot(outer, 'header')).toBe(false);
  const icon = outer.querySelector('i')!;
  // The answer is the icon itself, not the slot element that passes it on.
  expect(getSlottedNodes(innerShadow.querySelector('slot')!)).toEqual([icon]);
  expect(isInSlot(icon, inner, 'header')).toBe(true);
});

// A line break with a tab is mere layout of the markup, while a single blank or a comment counts
// as content.
test.each([
  ['\n\t', false],
  [' ', true],
  ['<!-- -->', true],
])('content %o counts: %s', async (content, counts) => {
  expect(hasSlot(await mount(`<div>${content}</div>`))).toBe(counts);
});

test('an observer overlooks the attributes of its own element, and nothing else', async () => {
  const element = await mount('<div></div>');
  const callback = vi.fn();
  const observer = createMutationObserver(element, callback);
  element.title = 'own';
  // Mutation records are delivered in a microtask; without this pause the check would pass before
  // anything could be reported.
  await Promise.resolve();
  expect(callback).not.toHaveBeenCalled();

  element.title = 'own again';
  element.append(document.createElement('b'));
  await expect.poll(() => callback).toHaveBeenCalledOnce();
  // Both changes come in one batch, from which only the attribute record is dropped.
  expect(callback.mock.calls[0]![0]).toMatchObject([{ type: 'childList' }]);
  observer.disconnect();
});

// The box limits each radius to half its shorter side: min(100, 32) / 2 = 16. Only one or four
// shared values are understood, so two give 0 everywhere. A corner's own token wins, even when it
// is 0.
test.each([
  ['--x-border-radius: 1000px', [16, 16, 16, 16]],
  ['--x-border-radius: 8px 4px', [0, 0, 0, 0]],
  ['--x-border-radius: 1px 2px 3px 4px', [1, 2, 3, 4]],
  ['--x-border-radius: 8px; --x-border-top-right-radius: 0', [8, 0, 8, 8]],
])('corners with %s', async (style, [topLeft, topRight, bottomRight, bottomLeft]) => {
  const box = await mount(`<div style="width: 100px; height: 32px; ${style}"></div>`);
  expect(getBorderRadiusFromProperties(box, '--x')).toEqual({ topLeft, topRight, bottomRight, bottomLeft });
});

test('text moves inwards beside strongly rounded corners', () => {
  // Each side follows its roundest corner: 0.5 × (24 - 12) = 6 on the left, while 8 on the right
  // is below 12 and gives 0.
  expect(getRoundingInsets({ topLeft: 24, topRight: 8, bottomRight: 8, bottomLeft: 24 })).toEqual({
    left: 6,
    right: 0,
  });
});

test('a lost file is asked for again after ever longer pauses, at once when the network returns, until it comes', async () => {
  vi.useFakeTimers();
  // The running call is already counted, so four attempts fail and the fifth succeeds.
  const load = vi.fn(async () => {
    if (load.mock.calls.length < 5) throw new Error('lost');
    return 'file';
  });
  const onFailure = vi.fn();
  const file = untilLoaded(load, onFailure);
  const callsAfter = async (time: number) => {
    await vi.advanceTimersByTimeAsync(time);
    return load.mock.calls.length;
  };
  // The first retry comes after 500 ms and the next 1000 ms later; stopping one millisecond short
  // of each proves that neither comes early.
  expect(await callsAfter(499)).toBe(1);
  expect(await callsAfter(1)).toBe(2);
  expect(await callsAfter(999)).toBe(2);
  expect(await callsAfter(1)).toBe(3);
  window.dispatchEvent(new Event('online'));
  // Advancing by zero moves no timer forward but lets pending promises settle, so the fourth call
  // can only come from the network's return.
  expect(await callsAfter(0)).toBe(4);
  await vi.runAllTimersAsync();
  expect(await file).toBe('file');
  expect(onFailure).toHaveBeenCalledTimes(4);
  vi.useRealTimers();
});

test('whoever needs a lost file no longer can give it up', async () => {
  const load = vi.fn(() => Promise.reject(new Error('lost')));
  // Throwing from the failure callback is how a caller stops the retries: the promise rejects with
  // that error after a single attempt.
  const giveUp = (error: unknown) => {
    throw error;
  };
  await expect(untilLoaded(load, giveUp)).rejects.toThrow('lost');
  expect(load).toHaveBeenCalledTimes(1);
});
