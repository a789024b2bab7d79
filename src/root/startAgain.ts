import { untilLoaded } from 'vox-design-system';
import { fetchFile, isReplaced } from './ownFiles';

/** In ms, so that a file that never comes right does not make the page start over and over. */
const PAUSE = 1000;

const startFiles = 'script[src^="/assets/"], link[href^="/assets/"]';

const bring = async (lost: Element) => {
  if (!(await isReplaced())) {
    const isStylesheet = lost.matches('link');
    const needed = isStylesheet ? [lost] : [...document.querySelectorAll(startFiles)];
    await Promise.all(
      needed.map((element) => fetchFile((element.getAttribute('src') ?? element.getAttribute('href'))!)),
    );
    // Somebody may be typing already.
    if (isStylesheet) return lost.replaceWith(lost.cloneNode());
  }
  // Some browsers would not ask for a lost script again on the same page.
  window.location.reload();
};

/** Without one of its first files the app stays blank, or bare: they are asked for until all of them are there. */
export const startAgainWhenLost = () =>
  window.addEventListener(
    'error',
    ({ target }) => {
      // A lost preload is no loss yet: the script that needs the file asks again.
      const isLost =
        target instanceof Element && target.matches(startFiles) && !target.matches('[rel="modulepreload"]');
      if (isLost) setTimeout(() => untilLoaded(() => bring(target)), PAUSE);
    },
    // Such events don't bubble.
    { capture: true },
  );
