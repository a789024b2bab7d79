/** Whether the server has another version of the app by now. Fails when it can't be asked. */
export const isReplaced = async () => {
  const entry = document.querySelector('script[type="module"][src]')?.getAttribute('src');
  const hostPage = await fetch('/', { cache: 'no-store' });
  return !!entry && hostPage.ok && !(await hostPage.text()).includes(entry);
};

/** Brings one of the app's scripts or stylesheets into the browser's cache; fails when it can't be had whole. */
export const fetchFile = async (address: string) => {
  const answer = await fetch(address);
  // Some servers answer with the host page where a file is missing.
  const isFile = answer.ok && /javascript|css/.test(answer.headers.get('content-type') ?? '');
  if (!isFile) throw new Error(`${address} is missing: status ${answer.status}`);
  await answer.arrayBuffer();
};
