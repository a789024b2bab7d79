/**
 * Renders a small page from a title and an address, both escaped first. Replacement takes a single
 * pass, so the ampersands it writes are not escaped again.
 */
const escapeMarkup = (text: string) => text.replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);

/** A plain web page that tells where the visitor has come. */
export const createPage = (title: string, address: string) => `<!doctype html>
<html lang="nl">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>${escapeMarkup(title)}</title>
<style>
  body { font: 1rem/1.5 sans-serif; color: #33415c; margin: 3rem auto; max-width: 34rem; padding: 0 1rem }
  code { overflow-wrap: anywhere }
</style>
<h1>${escapeMarkup(title)}</h1>
<p>U bent op <code>${escapeMarkup(address)}</code></p>
</html>`;
