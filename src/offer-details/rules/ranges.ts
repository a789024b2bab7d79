/*
 * Turns an advert's numeric bounds into translated lines. Each range goes through describe, which
 * picks the wording for two bounds or one and leaves the unit to a write function. A range without
 * bounds becomes undefined, passes withLabel unchanged and is filtered out at the end.
 */
import { lowerCase } from '@/app/text/lowerCase';

type Bound = number | null | undefined;

interface Range {
  min?: Bound;
  max?: Bound;
}

/** Whom an advert is for, in numbers. 0 stands for no bound. */
export interface ConditionRanges {
  income: Range;
  age: Range;
  householdSize: Range;
  children: Range;
}

type Translate = (key: string) => string;

const describe = (
  { min, max }: Range,
  t: Translate,
  write: (numbers: string, last: number) => string,
  format: (bound: number) => string = String,
): string | undefined => {
  // Infinity is never 1, so two bounds take the plural: 1 and 3 give "1 - 3" with the word for
  // more.
  if (min && max) return write(`${format(min)} - ${format(max)}`, Number.POSITIVE_INFINITY);
  if (min) return `${t('Minimal')} ${write(format(min), min)}`;
  return max ? `${t('Maximal')} ${write(format(max), max)}` : undefined;
};

/**
 * A single bound of 1 picks the singular.
 */
const counted = (t: Translate, one: string, more: string) => (numbers: string, last: number) =>
  `${numbers} ${t(last === 1 ? one : more)}`;

const withLabel = (label: string, text: string | undefined) => text && `${label}: ${text}`;

/** A line for each bound that is set: "Leeftijd: Minimaal 18 jaar". */
export const getRangeTexts = ({ income, age, householdSize, children }: ConditionRanges, t: Translate) => {
  const years = (numbers: string) => `${numbers} ${lowerCase(t('Year'))}`;
  // Children are the exception to 0 as no bound: a maximum of exactly 0 without a minimum means
  // that none are allowed.
  const childrenText =
    !children.min && children.max === 0
      ? t('InwonendeKinderenVerboden')
      : describe(children, t, counted(t, 'residentChild', 'residentChildren'));
  return [
    withLabel(
      t('Income'),
      describe(income, t, String, (amount) => `€${amount}`),
    ),
    withLabel(t('Age'), describe(age, t, years)),
    withLabel(t('Householdsize'), describe(householdSize, t, counted(t, 'Person', 'Persons'))),
    withLabel(t('ResidentChildrenRestriction'), childrenText),
  ].filter((text) => text !== undefined);
};
