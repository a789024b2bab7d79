import { expect, test } from './app';
import { front } from './pages';
import { signIn } from './signIn';

/** Has the page read all that the back ends answer with one kind of value missing. */
const spoil = (kind: 'lists' | 'dates' | 'reasons') => {
  const readOdd = (name: string, value: unknown) => {
    if (kind === 'reasons') return name === 'reden' ? null : value;
    // What is itself a list of records tells nothing without it, and its page says so.
    if (Array.isArray(value)) return kind === 'lists' && name && name !== 'data' ? null : value;
    return kind === 'dates' && /^\d{4}-\d\d-\d\d/.test(String(value)) ? '0000-00-00' : value;
  };
  const { text: read } = Response.prototype;
  Response.prototype.text = async function () {
    const text = await read.call(this);
    return text && this.url.includes('/api/v1/') ? JSON.stringify(JSON.parse(text, readOdd)) : text;
  };
};

/** Each with a text that tells what it is about. */
const pages = [
  ['/offers?offersTab=woning&offersView=list', 'Havenkwartier'],
  ['/offers/104', 'Reageer'],
  ['/verzameladvertentie/301', 'Wiekenplein'],
  ['/project/401', 'Molenhof'],
  ['/track-reactions', 'Oosterhage'],
  ['/reactions/5011?tab=trackAndTrace', 'Reactie geplaatst'],
  ['/aanbiedingen/801', 'Mijn positie'],
  ['/profile', 'Uw inschrijfnummer'],
] as const;

for (const kind of ['lists', 'dates', 'reasons'] as const) {
  test(`the pages of a home seeker show without ${kind}`, async ({ page }) => {
    // It starts the app for each page.
    test.slow();
    await signIn(page);
    await page.addInitScript(spoil, kind);
    for (const [path, text] of pages) {
      await page.goto(path);
      await expect(front(page), path).toContainText(text);
    }
  });
}
