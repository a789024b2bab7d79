import { untilLoaded } from 'vox-design-system';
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

/** Brings a script into the browser's cache; fails when it can't be had whole. */
const fetchScript = async (address: string) => {
  const answer = await fetch(address);
  // Some servers answer with the host page where a file is missing.
  const isScript = answer.ok && answer.headers.get('content-type')?.includes('javascript');
  if (!isScript) throw new Error(`${address} is missing: status ${answer.status}`);
  await answer.arrayBuffer();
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
  await Promise.all([getVersion(), ...others.map(({ href }) => href)].map(fetchScript));
  restart('its first scripts');
};

const lostBefore = new Set<string>();

/** One loss is no trouble yet: the file may come at the second try, or was only loaded ahead. */
const isLostAgain = (file: string) => {
  const isAgain = lostBefore.has(file);
  lostBefore.add(file);
  if (isAgain) showTrouble();
  return isAgain;
};

/** Whoever needs the code asks for it again; here it comes where that can't help. */
const bringCode = async ({ message }: Error) => {
  const isWanted = isLostAgain(message);
  if (await isReplaced()) return restart('its successor');
  // Firefox asks for a script once a page: one that got lost stays so, however well it could be had by now.
  const address = /^error loading dynamically imported module: (\S+)/.exec(message)?.[1];
  if (!address || !isWanted) return;
  await fetchScript(address);
  restart(address);
};

/** Files get lost on a weak connection; and a new version takes the old ones off the server while tabs stay open. */
export const restartForLostCode = () => {
  window.addEventListener('vite:preloadError', ({ payload }) => {
    bringCode(payload).catch(console.warn);
  });
  window.addEventListener(
    'error',
    ({ target }) => {
      if (!(target instanceof Element)) return;
      if (target.matches(firstScript)) setTimeout(() => untilLoaded(bringStart, showTrouble), PAUSE);
      // Needs no new start, and somebody may be typing already.
      if (target.matches('link[rel="stylesheet"][href^="/assets/"]')) {
        isLostAgain(target.outerHTML);
        setTimeout(() => target.replaceWith(target.cloneNode()), PAUSE);
      }
    },
    // Such events don't bubble.
    { capture: true },
  );
};
