/*
 * Mounts icons in a browser with fetch replaced, and checks which addresses are requested, what
 * ends up in the shadow tree and how the icon presents itself. Fetched icons are remembered per
 * address for as long as the module lives, across tests too. A test that counts requests or plans
 * a special answer therefore needs an icon name that no earlier test has loaded.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { inside, mount, settled } from '../../../test/mount';

const svg = '<svg viewBox="0 0 24 24"><path d="M0 0h24v24H0z"/></svg>';
const answer = (body: string, status = 200) => new Response(body, { status });

beforeEach(() => {
  // Makes a new Response for each call, because a body can be read only once.
  vi.spyOn(window, 'fetch').mockImplementation(async () => answer(svg));
});

const requested = () => vi.mocked(fetch).mock.calls.map(([address]) => String(address));

test('many icons of one name cost one request', async () => {
  await mount(`<div>${'<vox-icon library="fa-solid" name="check"></vox-icon>'.repeat(40)}</div>`);
  expect(requested()).toEqual(['/@norvo-design-system-assets/15.25.17/global-icons/fa-solid/check.svg']);
  const icons = [...document.querySelectorAll('vox-icon')];
  // The elements wait for the same promise, so each must get its drawing from that one request.
  await expect.poll(() => icons.every((icon) => icon.shadowRoot?.querySelector('svg'))).toBe(true);
});

test('icons of a theme, and names that need escaping', async () => {
  await mount('<vox-icon library="theme-halvern" name="../a b"></vox-icon>');
  // The slash becomes %2F and the space %20, so the name stays one segment of the path and cannot
  // climb to another folder.
  expect(requested()).toEqual(['/@norvo-design-system-assets/15.25.17/theme-icons/halvern/..%2Fa%20b.svg']);
});

test('shows another icon when its name changes', async () => {
  const icon = await mount<HTMLVoxIconElement>('<vox-icon name="first"></vox-icon>');
  // The circle tells the second drawing from the first, which has only a path.
  vi.mocked(fetch).mockResolvedValueOnce(answer('<svg><circle r="2"/></svg>'));
  icon.name = 'second';
  await expect.poll(() => inside(icon, 'circle')).toBeTruthy();
});

test('goes back to the usual library when the page no longer names one', async () => {
  const icon = await mount<{ library?: string } & Element>(
    '<vox-icon library="fa-solid" name="plus"></vox-icon>',
  );
  // Undefined falls back to mui when the address is built.
  icon.library = undefined;
  await expect.poll(() => requested().at(-1)).toContain('/global-icons/mui/plus.svg');
});

test('asks for one icon when its name and library change together', async () => {
  const icon = await mount<HTMLVoxIconElement>('<vox-icon name="together"></vox-icon>');
  // Forgets the request for the first icon but keeps the replaced answer, so counting starts at
  // zero.
  vi.mocked(fetch).mockClear();
  // Each change starts its own update, but both wait a moment before reading the props. They then
  // find the same final address and share one request; "other" from mui is never asked for.
  icon.name = 'other';
  icon.library = 'fa-solid';
  await expect.poll(requested).toHaveLength(1);
  expect(requested()[0]).toContain('/fa-solid/other.svg');
});

test('runs nothing that an icon brings along', async () => {
  vi.mocked(fetch).mockResolvedValueOnce(
    answer('<svg onload="alert(1)"><script>alert(1)</script><path d="M0 0"/></svg>'),
  );
  const icon = await mount('<vox-icon name="unsafe"></vox-icon>');
  await expect.poll(() => inside(icon, 'path')).toBeTruthy();
  expect(icon.shadowRoot?.querySelector('script')).toBeNull();
  expect(inside(icon, 'svg').hasAttribute('onload')).toBe(false);
});

test('a missing icon stays empty in silence; without a connection it is reported', async () => {
  const report = vi.spyOn(console, 'error').mockImplementation(() => {});
  // A 404 counts as an empty icon and not as a failure, so nothing is logged.
  vi.mocked(fetch).mockResolvedValueOnce(answer('not found', 404));
  const missing = await mount('<vox-icon name="missing"></vox-icon>');
  expect(missing.shadowRoot?.textContent).not.toContain('not found');
  expect(report).not.toHaveBeenCalled();

  // A rejected fetch does count as a failure and calls the reporter.
  vi.mocked(fetch).mockRejectedValueOnce(new TypeError('offline'));
  await mount('<vox-icon name="offline"></vox-icon>');
  expect(report).toHaveBeenCalledWith("icon 'offline' was not resolved");
});

test.each([
  ['lost on the way', () => Promise.reject(new TypeError('offline'))],
  ['refused by a busy server', async () => answer('busy', 503)],
])('an icon that was %s comes when the network is back', async (reason, lose) => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  vi.mocked(fetch).mockImplementationOnce(lose);
  const icon = await mount(`<vox-icon name="${reason}"></vox-icon>`);
  // Only the first request is lost; the online event sets off another try, which gets the ordinary
  // drawing. A 503 is treated like a lost connection because statuses from 500 up throw.
  window.dispatchEvent(new Event('online'));
  await expect.poll(() => icon.shadowRoot?.querySelector('svg')).toBeTruthy();
});

test('takes its size from steps of 4 px or from the text, and its name from alt', async () => {
  const icon = await mount<HTMLVoxIconElement>('<vox-icon name="size" size="5"></vox-icon>');
  // 5 steps of 4 px.
  expect(icon.getBoundingClientRect().width).toBe(20);
  expect(icon.getAttribute('aria-hidden')).toBe('true');

  icon.size = 'inherit';
  icon.alt = 'Gereed';
  await settled();
  // "inherit" is not a number, so the icon writes no font-size rule and takes the 16 px of the
  // text around it.
  expect(icon.getBoundingClientRect().width).toBe(16);
  expect(icon.getAttribute('role')).toBe('img');
  expect(icon.getAttribute('aria-label')).toBe('Gereed');
});

// The matrix with -1 mirrors the drawing from left to right. A direction counts only as a whole
// word between dashes, underscores or the ends of the name: "forward" in arrow_forward_ios does,
// "right" in bright does not.
test.each([
  ['chevron-left', 'ltr', 'none'],
  ['chevron-left', 'rtl', 'matrix(-1, 0, 0, 1, 0, 0)'],
  ['arrow_forward_ios', 'rtl', 'matrix(-1, 0, 0, 1, 0, 0)'],
  ['bright', 'rtl', 'none'],
])('%s points the right way (%s)', async (name, direction, transform) => {
  const page = await mount(`<p dir="${direction}"><vox-icon name="${name}"></vox-icon></p>`);
  const icon = page.querySelector('vox-icon')!;
  // The transform sits on the svg, so it can be read only after the drawing has arrived.
  await expect.poll(() => icon.shadowRoot?.querySelector('svg')).toBeTruthy();
  expect(getComputedStyle(inside(icon, 'svg')).transform).toBe(transform);
});
