/** Verbs lose their ending before "je". */
const verbsBefore: Record<string, string> = {
  bent: 'ben',
  betaalt: 'betaal',
  doet: 'doe',
  gaat: 'ga',
  hebt: 'heb',
  heeft: 'heb',
  houdt: 'houd',
  kiest: 'kies',
  komt: 'kom',
  krijgt: 'krijg',
  kunt: 'kun',
  ontvangt: 'ontvang',
  staat: 'sta',
  vindt: 'vind',
  voorkomt: 'voorkom',
  wilt: 'wil',
  wordt: 'word',
  ziet: 'zie',
};

const like = (example: string, text: string) =>
  /^[A-Z]/.test(example) ? text[0]!.toUpperCase() + text.slice(1) : text;

/** Says "je" where a Dutch text says "u"; the element of that name stays. */
export const toInformal = (text: string) =>
  text
    .replace(/\b([a-z]+) u\b/gi, (words, verb: string) => {
      const stem = verbsBefore[verb.toLowerCase()];
      return stem ? `${like(verb, stem)} je` : words;
    })
    .replace(/\b(u) heeft\b/gi, (_, u: string) => `${like(u, 'je')} hebt`)
    .replace(/(?<![</&])\buw?\b(?!;)/gi, (u) => like(u, 'je'))
    .replace(/\b(je(?: \w+)?) zich\b/gi, '$1 je')
    .replace(/\b((?:als|dat|of|omdat) je(?: \w+)?) heeft\b/gi, '$1 hebt');

export const isInformal = process.env.APP_FORMAL === 'false';

/** The demo customer speaks to people as the app does. */
export const address = isInformal ? toInformal : (text: string) => text;
