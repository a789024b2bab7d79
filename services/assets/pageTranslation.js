/* Stands in for the page translator: wraps every text in elements of its own, which is what upsets an app. */
(() => {
  // Each outer element with the text node it took the place of. Keeping the nodes themselves lets
  // restore put back the very ones the app made.
  const wrapped = new Map();

  const translate = (language, root) => {
    const walker = document.createTreeWalker(root, NodeFilter.SHOW_TEXT);
    const texts = [];
    // Collects the texts before changing any: replacing the node that the walker stands on would
    // cut the walk short.
    while (walker.nextNode()) texts.push(walker.currentNode);
    for (const text of texts) {
      const parent = text.parentElement;
      if (!text.data.trim() || !parent) continue;
      // The last selector passes over texts that are wrapped already. The observer reports the new
      // wrappers as well, so without it they would be wrapped again without end.
      if (parent.closest('.skiptranslate, .notranslate, select, script, style, font[data-translated]'))
        continue;
      const outer = document.createElement('font');
      const inner = document.createElement('font');
      outer.dataset.translated = language;
      inner.textContent = `[${language}] ${text.data}`;
      outer.append(inner);
      text.replaceWith(outer);
      wrapped.set(outer, text);
    }
  };

  class TranslateElement {
    constructor(options, containerId) {
      this.observer = new MutationObserver((changes) => {
        for (const node of changes.flatMap((change) => [...change.addedNodes])) {
          // A node can be gone again by the time it is reported. The walk starts at its parent
          // because a walker does not return its own root, so an added text node would be missed.
          if (node.isConnected) translate(this.language, node.parentNode ?? node);
        }
      });
      // The app looks for the part that can restore the page.
      this.page = { restore: () => this.restore() };

      // Takes the language after the bar: "#googtrans(nl|en)" asks for en. The cookie
      // "googtrans=/nl/en" says the same, but the hash goes first.
      const asked = /#googtrans\([^|]*\|([^)]+)\)/.exec(decodeURIComponent(location.hash))?.[1];
      const remembered = /googtrans=\/[^/]*\/([^;]+)/.exec(decodeURIComponent(document.cookie))?.[1];
      const container = document.getElementById(containerId);
      if (container) {
        const select = document.createElement('select');
        select.className = 'goog-te-combo';
        // The set keeps a language from the hash from appearing twice. Choosing the empty option
        // only restores the page.
        for (const code of new Set(['', 'ar', 'en', 'es', 'fr', 'pl', 'tr', 'uk', asked ?? ''])) {
          select.add(new Option(code, code));
        }
        select.addEventListener('change', () => this.start(options.pageLanguage, select.value));
        container.replaceChildren(select);
      }
      if (asked || remembered) this.start(options.pageLanguage, asked || remembered);
    }

    start(from, language) {
      // Going back first lets a second language start from the app's own texts, and stops the
      // observer until the page has been wrapped.
      this.restore();
      if (!language) return;
      this.language = language;
      // biome-ignore lint/suspicious/noDocumentCookie: the app removes this cookie the same way.
      document.cookie = `googtrans=/${from}/${language}; path=/`;
      translate(language, document.body);
      this.observer.observe(document.body, { childList: true, subtree: true });
    }

    restore() {
      // The observer stops before the texts return; otherwise it would see them as new and
      // translate them again.
      this.observer.disconnect();
      for (const [element, text] of wrapped) element.replaceWith(text);
      wrapped.clear();
    }
  }

  window.google = { ...window.google, translate: { TranslateElement } };
})();
