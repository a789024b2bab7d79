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

/** Until the app has drawn its first picture it can't say itself that it misses something. */
const showTrouble = () => {
  const trouble = document.getElementById('trouble');
  if (trouble) trouble.hidden = false;
};

/**
 * The only way to code that the page can't get any more. Once for each version: from an old cache, or past a content
 * blocker, the page would come back as it was.
 */
const restart = () => {
  // What stands in the field would be lost. The code is asked for again before long.
  if ((getFocusedElement() as HTMLInputElement | undefined)?.value) throw new Error('Somebody is typing');
  const mark = `restarted ${getVersion()}`;
  const isFirst = !SessionStorageService.get(mark);
  SessionStorageService.set(mark, 'yes');
  // Where a browser stores nothing, nobody could count.
  if (isFirst && SessionStorageService.get(mark)) window.location.reload();
  else showTrouble();
};

/** Some browsers would not ask for a lost script again on the same page, and without its first ones there is no app. */
const bringStart = async () => {
  if (!(await isReplaced())) {
    const others = [...document.querySelectorAll<HTMLLinkElement>('link[rel="modulepreload"]')];
    await Promise.all([getVersion(), ...others.map(({ href }) => href)].map(fetchScript));
  }
  restart();
};

const lostBefore = new Set<string | undefined>();

/** Whether a part of the app can't come to this page any more. */
const isOutOfReach = async ({ message }: Error) => {
  // Firefox asks for a script once a page: one that got lost stays so, however well it could be had by now.
  const address = /^error loading dynamically imported module: (\S+)/.exec(message)?.[1];
  // What was only loaded ahead is no reason yet.
  const isWanted = lostBefore.has(address);
  lostBefore.add(address);
  if (await isReplaced()) return true;
  if (!address || !isWanted) return false;
  await fetchScript(address);
  return true;
};

/** Files get lost on a weak connection; and a new version takes the old ones off the server while tabs stay open. */
export const restartForLostCode = () => {
  window.addEventListener('vite:preloadError', ({ payload }) => {
    isOutOfReach(payload)
      .then((isOut) => isOut && restart())
      .catch(console.warn);
  });
  window.addEventListener(
    'error',
    ({ target }) => {
      if (!(target instanceof Element)) return;
      if (target.matches(firstScript)) setTimeout(() => untilLoaded(bringStart, showTrouble), PAUSE);
      // Needs no new start, and somebody may be typing already.
      if (target.matches('link[rel="stylesheet"][href^="/assets/"]')) {
        setTimeout(() => target.replaceWith(target.cloneNode()), PAUSE);
      }
    },
    // Such events don't bubble.
    { capture: true },
  );
};
