import { existsSync, readdirSync, writeFileSync } from 'node:fs';
import type { Look } from './lookForm';
import { stylesheetOf } from './stylesheet';

/** Writes the token stylesheet of the customers named, or of every customer with a look of its own. */
const themes = new URL('..', import.meta.url);
const named = process.argv.slice(2);
const customers = named.length
  ? named
  : readdirSync(themes).filter((key) => existsSync(new URL(`${key}/look.ts`, themes)));

for (const customer of customers) {
  const { look } = (await import(new URL(`${customer}/look.ts`, themes).href)) as { look: Look };
  writeFileSync(new URL(`${customer}/customerTheme.css`, themes), stylesheetOf(look));
  console.log(`Wrote the tokens of ${customer}`);
}
