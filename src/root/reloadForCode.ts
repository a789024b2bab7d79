import { getFocusedElement } from '@/shell/ui/focusedElement';
import { fetchFile, isReplaced } from './ownFiles';

const lostBefore = new Set<string>();

/** Firefox asks for a script once a page: one that got lost stays so, however well it could be had by now. */
const isKeptAsLost = async ({ message }: Error) => {
  const [, address] = /^error loading dynamically imported module: (\S+)/.exec(message) ?? [];
  if (!address) return false;
  // What was only loaded ahead is no reason yet.
  if (!lostBefore.has(address)) {
    lostBefore.add(address);
    return false;
  }
  return fetchFile(address).then(
    () => true,
    () => false,
  );
};

/** What stands in the field would be lost. The code is asked for again before long. */
const isTyping = () => !!(getFocusedElement() as HTMLInputElement | undefined)?.value;

/**
 * Starts the app anew where code that it misses can't come any more. A tab may stay open for days: what it has not
 * loaded before a new version came is gone from the server.
 */
export const reloadForCode = () =>
  window.addEventListener('vite:preloadError', ({ payload }) => {
    Promise.all([isReplaced(), isKeptAsLost(payload)]).then(
      (reasons) => reasons.includes(true) && !isTyping() && window.location.reload(),
      console.warn,
    );
  });
