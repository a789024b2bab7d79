import { asMarkup } from '@/app/text/asMarkup';
import type { Texts } from '@/app/text/findText';
import type { Beleidsregel } from '@/housing/records/advertentie';
import { hasText } from '@/translations/hasText';

/** A line of the conditions or priorities; both are markup. */
export interface CandidateRule {
  text: string;
  info?: string;
}

/** "a, b, of c" */
const joinValues = (values: string[], or: string) =>
  values.length > 1 ? `${values.slice(0, -1).join(', ')}, ${or} ${values.at(-1)}` : (values[0] ?? '');

const toParams = ({ parametersAsText }: Beleidsregel, { t }: Texts) =>
  Object.fromEntries(
    Object.entries(parametersAsText).map(([name, values]) => {
      const key = name.toLowerCase();
      const texts =
        key === 'geslacht'
          ? values.map((value) => value.replace('Man', t('mannen')).replace('Vrouw', t('vrouwen')))
          : values;
      return [key, joinValues(texts, t('or'))];
    }),
  );

/** The names in a text's placeholders. */
const extractParams = (text: string) =>
  [...text.matchAll(/\{\{(.*?)\}\}/g)].map(([, name = '']) => name.trim());

/** The portal's texts of a rule. What they ask for and the back end does not tell reads "-". */
export const mapPolicyRule = (rule: Beleidsregel, texts: Texts): CandidateRule => {
  const title = `${rule.code}_title`;
  const content = `${rule.code}_content`;
  const wanted = extractParams(texts.t(title, { skipInterpolation: true }));
  const params = {
    ...Object.fromEntries(wanted.map((name) => [name, '-'])),
    ...toParams(rule, texts),
    ...asMarkup,
  };
  return {
    text: texts.t(title, params),
    info: hasText(texts, content, params) ? texts.t(content, params) : '',
  };
};

/** Rules that the portal has no text for stay away. */
export const mapPolicyRules = (rules: Beleidsregel[], texts: Texts) =>
  rules.filter(({ code }) => hasText(texts, `${code}_title`)).map((rule) => mapPolicyRule(rule, texts));
