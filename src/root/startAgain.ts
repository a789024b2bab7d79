import { untilLoaded } from 'vox-design-system';

/** In ms, so that a file that never comes right does not make the page start over and over. */
const PAUSE = 1000;

const startFiles = 'script[src^="/assets/"], link[href^="/assets/"]';

const fetchFile = async (address: string) => {
  const { ok, status } = await fetch(address);
  if (!ok) throw new Error(`${address} answered with status ${status}`);
};

const fetchStartFiles = () =>
  Promise.all(
    [...document.querySelectorAll(startFiles)].map((element) =>
      fetchFile((element.getAttribute('src') ?? element.getAttribute('href'))!),
    ),
  );

/**
 * Without one of its first files the app stays blank: the page starts again once all of them can be had.
 * Some browsers would not ask for a lost script again on the same page.
 */
export const startAgainWhenLost = () =>
  window.addEventListener(
    'error',
    ({ target }) => {
      if (document.readyState === 'complete' || !(target instanceof Element)) return;
      // A lost preload is no loss yet: the script that needs the file asks again.
      if (!target.matches(startFiles) || target.matches('[rel="modulepreload"]')) return;
      setTimeout(() => untilLoaded(fetchStartFiles).then(() => window.location.reload()), PAUSE);
    },
    // Such events don't bubble.
    { capture: true },
  );
