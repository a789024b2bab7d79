import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { writeFile } from 'node:fs/promises';
import { createServer } from 'node:net';
import { hasWebKit } from '../scripts/webkit';
import { test as base, expect } from './app';
import type { Screen } from './signIn';

const IPHONE =
  'Mozilla/5.0 (iPhone; CPU iPhone OS 18_5 like Mac OS X) AppleWebKit/605.1.15 (KHTML, like Gecko) Version/18.5 Mobile/15E148 Safari/604.1';

const ROLES = { button: 'button', heading: 'h1, h2, h3' };
const KEYS = { Enter: '\uE007', Escape: '\uE00C' };

interface Step {
  /** Without one the text itself is meant. */
  selector?: string;
  name: string;
  exact?: boolean;
  /** Without one the element only has to be there. */
  action?: 'tap' | { type: string };
}

/**
 * Runs in the page, and tells whether it could do the step with the last visible element of that name, which may stand
 * in a shadow tree. At one go: a real tap misses what a busy machine moves meanwhile.
 */
const doStep = ({ selector, name, exact, action }: Step) => {
  const below = (root: ParentNode): HTMLElement[] =>
    [...root.querySelectorAll<HTMLElement>('*')].flatMap((element) => [
      element,
      ...(element.shadowRoot ? below(element.shadowRoot) : []),
    ]);
  const hostOf = (element: Element) => (element.getRootNode() as Partial<ShadowRoot>).host;
  const plain = (text?: string | null) => (text ?? '').replaceAll('\u00ad', '').replace(/\s+/g, ' ').trim();
  /** Not what is around it, which can be there before: a tap on that does nothing yet. */
  const ownText = ({ childNodes }: Element) =>
    [...childNodes].map((node) => (node instanceof Text ? node.data : '')).join('');
  const isNamed = (element: HTMLElement) => {
    const [label] = (element as HTMLInputElement).labels ?? [];
    // What is written on a control in a shadow tree stands in the element around it.
    const names = [element.ariaLabel, label?.textContent, element.textContent, hostOf(element)?.textContent];
    const text = selector ? names.map(plain).find(Boolean) : plain(ownText(element));
    return exact ? text === name : text?.includes(name);
  };
  const element = below(document.body).findLast(
    (candidate) =>
      candidate.matches(selector ?? '*') &&
      isNamed(candidate) &&
      candidate.checkVisibility({ visibilityProperty: true }),
  );
  if (!element || !action) return !!element;

  if (action !== 'tap') {
    element.focus();
    return document.execCommand('insertText', false, action.type);
  }
  element.scrollIntoView({ block: 'center', behavior: 'instant' });
  const { x, y, width, height } = element.getBoundingClientRect();
  let outermost: Element = element;
  for (let host = hostOf(element); host; host = hostOf(host)) outermost = host;
  const isFree = outermost.contains(document.elementFromPoint(x + width / 2, y + height / 2));
  if (isFree) element.click();
  return isFree;
};

const freePort = async () => {
  const server = createServer().listen(0, '127.0.0.1');
  await once(server, 'listening');
  const { port } = server.address() as { port: number };
  server.close();
  return port;
};

/** A window in a screen that exists in memory only. */
const startBrowser = async (programs: ChildProcess[]) => {
  const screen = spawn('Xvfb', ['-displayfd', '1', '-screen', '0', '390x844x24'], {
    stdio: ['ignore', 'pipe', 'ignore'],
  });
  programs.push(screen);
  const [display] = await once(screen.stdout, 'data');
  const port = await freePort();
  const env = { ...process.env, DISPLAY: `:${String(display).trim()}`, LIBGL_ALWAYS_SOFTWARE: '1' };
  programs.push(spawn('WebKitWebDriver', [`--port=${port}`], { env, stdio: 'ignore' }));

  const ask = async <Answer>(method: string, path: string, body?: object) => {
    const answer = await fetch(`http://127.0.0.1:${port}${path}`, {
      method,
      body: JSON.stringify(body),
      // Sooner than the test gives up: the programs would stay behind.
      signal: AbortSignal.timeout(60_000),
    });
    const { value } = (await answer.json()) as { value: Answer & { error?: string; message?: string } };
    if (!answer.ok) throw new Error(`${value.error}: ${value.message}`);
    return value as Answer;
  };
  await expect(() => ask('GET', '/status')).toPass();
  const args = ['--automation', '--full-screen', '--time-zone=Europe/Amsterdam', `--user-agent=${IPHONE}`];
  const capabilities = { alwaysMatch: { 'webkitgtk:browserOptions': { args } } };
  const { sessionId } = await ask<{ sessionId: string }>('POST', '/session', { capabilities });
  const askPage = <Answer = void>(method: string, path: string, body?: object) =>
    ask<Answer>(method, `/session/${sessionId}${path}`, body);
  await askPage('POST', '/window/rect', { x: 0, y: 0, width: 390, height: 844 });
  return askPage;
};

/** A page in WebKit, the engine of every iPhone, with as much of Playwright's own pages as a journey needs. */
const createPage = (ask: Awaited<ReturnType<typeof startBrowser>>, baseURL: string) => {
  const evaluate = <Answer, Argument = undefined>(run: (argument: Argument) => Answer, argument?: Argument) =>
    ask<Answer>('POST', '/execute/sync', { script: `return (${run})(arguments[0])`, args: [argument] });

  const locate = (wanted: Omit<Step, 'action'>) => {
    const untilDone = (action?: Step['action']) =>
      expect
        .poll(() => evaluate(doStep, { ...wanted, action }), {
          message: wanted.name,
          intervals: [100],
          timeout: 0,
        })
        .toBe(true);
    return {
      waitFor: () => untilDone(),
      click: () => untilDone('tap'),
      fill: (text: string) => untilDone({ type: text }),
    };
  };

  return {
    goto: (path: string) => ask('POST', '/url', { url: baseURL + path }),
    waitForURL: (isRight) =>
      expect.poll(async () => isRight(new URL(await ask('GET', '/url'))), { timeout: 0 }).toBe(true),
    evaluate,
    getByRole: (role, { name, exact }) => locate({ selector: ROLES[role], name, exact }),
    getByLabel: (name, { exact } = {}) => locate({ selector: 'input', name, exact }),
    getByText: (name) => locate({ name }),
    keyboard: {
      press: async (key) => {
        const actions = ['keyDown', 'keyUp'].map((type) => ({ type, value: KEYS[key] }));
        await ask('POST', '/actions', { actions: [{ type: 'key', id: 'keyboard', actions }] });
      },
    },
    screenshot: async () => Buffer.from(await ask<string>('GET', '/screenshot'), 'base64'),
  } satisfies Screen & Record<string, unknown>;
};

export const test = base.extend<{ webkit: ReturnType<typeof createPage> }>({
  webkit: async ({ baseURL }, use, testInfo) => {
    testInfo.skip(!hasWebKit(), 'It needs WebKitWebDriver and Xvfb');
    const programs: ChildProcess[] = [];
    try {
      const page = createPage(await startBrowser(programs), baseURL!);
      await use(page);
      if (testInfo.status !== testInfo.expectedStatus) {
        await writeFile(testInfo.outputPath('webkit.png'), await page.screenshot());
      }
    } finally {
      for (const program of programs) program.kill();
    }
  },
  // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the fixtures it needs from the pattern
  consoleErrors: async ({}, use) => use([]),
});
