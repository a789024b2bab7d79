/** Whether the server has another version of the app by now. Not so when it can't be asked. */
const isReplaced = async () => {
  const entry = document.querySelector('script[type="module"][src]')?.getAttribute('src');
  const hostPage = await fetch('/', { cache: 'no-store' });
  return !!entry && hostPage.ok && !(await hostPage.text()).includes(entry);
};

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
  const { ok, headers } = await fetch(address);
  return ok && !!headers.get('content-type')?.includes('javascript');
};

/**
 * Starts the app anew where code that it misses can't come any more. A tab may stay open for days: what it has not
 * loaded before a new version came is gone from the server.
 */
export const reloadForCode = () =>
  window.addEventListener('vite:preloadError', ({ payload }) => {
    Promise.all([isReplaced(), isKeptAsLost(payload)]).then(
      (reasons) => reasons.includes(true) && window.location.reload(),
      console.warn,
    );
  });
