import { untilLoaded } from 'vox-design-system';
import { fetchCode } from '@/app/request/fetchCode';
import { SessionStorageService } from '@/app/storage/sessionStorageService';
import { getFocusedElement } from '@/shell/ui/focusedElement';

/** In ms: most lost files can be had when they are asked for again. */
const PAUSE = 1000;

const firstScript = 'script[src^="/assets/"]';

/** Its name changes with each version. */
const getVersion = () => document.querySelector(firstScript)!.getAttribute('src')!;

/** Whether the server has another version by now. Fails when it can't be asked. */
const isReplaced = async () => {
  const hostPage = await fetch('/', { cache: 'no-store' });
  return hostPage.ok && !(await hostPage.text()).includes(getVersion());
};

/** All that the page has asked for so far: what a script imports is named nowhere else. */
const scripts = new Set<string>();

const noteScripts = (list: PerformanceObserverEntryList) => {
  for (const { name } of list.getEntries()) if (/\/assets\/[^/]+\.js$/.test(name)) scripts.add(name);
};

/** Can be seen for as long as the app shows nothing itself. */
const showTrouble = () => {
  document.getElementById('trouble')!.hidden = false;
};

/**
 * The only way to code that the page can't get any more. A version does so once for each thing it wants: from an old
 * cache, or past a content blocker, the page would come back as it was.
 */
const restart = (wanted: string) => {
  // What stands in the field would be lost. The code is asked for again before long.
  if ((getFocusedElement() as HTMLInputElement | undefined)?.value) throw new Error('Somebody is typing');
  const mark = `restarted ${getVersion()} for ${wanted}`;
  const isFirst = !SessionStorageService.get(mark);
  SessionStorageService.set(mark, 'yes');
  // Where a browser stores nothing, nobody could count.
  if (isFirst && SessionStorageService.get(mark)) window.location.reload();
  else showTrouble();
};

/** Some browsers would not ask for a lost script again on the same page, and without its first ones there is no app. */
const bringStart = async () => {
  if (await isReplaced()) return restart('its successor');
  const others = [...document.querySelectorAll<HTMLLinkElement>('link[rel="modulepreload"]')];
  await Promise.all([getVersion(), ...others.map(({ href }) => href)].map(fetchCode));
  restart('its first scripts');
};

const lostBefore = new Set<string>();

/** Whoever needs the code asks for it again; here it comes where that can't help. */
const bringCode = async ({ message }: Error) => {
  // One loss is no trouble yet: the file may come at the second try, or was only loaded ahead.
  const isWanted = lostBefore.has(message);
  lostBefore.add(message);
  if (isWanted) showTrouble();
  if (await isReplaced()) return restart('its successor');
  if (!isWanted) return;
  await Promise.all([...scripts].map(fetchCode));
  // Firefox asks for a script once a page: one that got lost stays so, however well it could be had by now.
  if (message.startsWith('error loading dynamically imported module')) restart(message);
};

const isStylesheet = (element: Element): element is HTMLLinkElement =>
  element.matches('link[rel="stylesheet"][href^="/assets/"]');

const onFile = ({ type, target }: Event) => {
  if (!(target instanceof Element)) return;
  if (type === 'error' && target.matches(firstScript)) {
    setTimeout(() => untilLoaded(bringStart, showTrouble), PAUSE);
  }
  // Chromium takes a host page in its place for a stylesheet without rules. No new start: somebody may be typing already.
  if (isStylesheet(target) && (type === 'error' || !target.sheet?.cssRules.length)) {
    const bringStylesheet = async () => {
      await fetchCode(target.href);
      target.replaceWith(target.cloneNode());
    };
    setTimeout(() => untilLoaded(bringStylesheet, showTrouble), PAUSE);
  }
};

/** Files get lost on a weak connection; and a new version takes the old ones off the server while tabs stay open. */
export const restartForLostCode = () => {
  new PerformanceObserver(noteScripts).observe({ type: 'resource', buffered: true });
  window.addEventListener('vite:preloadError', ({ payload }) => {
    bringCode(payload).catch(console.warn);
  });
  // Such events don't bubble, and those of what has loaded never reach the window.
  for (const type of ['error', 'load']) document.addEventListener(type, onFile, { capture: true });
};
