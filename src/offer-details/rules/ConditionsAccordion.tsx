/*
 * Shows an advert's numeric conditions as a section, with their number in the header. The ranges
 * become lines of text first, and those same lines supply the count, so header and list agree.
 */
import { useTranslation } from 'react-i18next';
import { HtmlTranslation } from '@/shell/ui/HtmlTranslation';
import { LabelWithField } from '../sections/fields';
import { Section } from '../sections/Section';
import { OfferConditionsRuleList } from './RuleList';
import { type ConditionRanges, getRangeTexts } from './ranges';

/** "2 voorwaarden" */
export const useRuleCount = (count: number, one: string, more: string) => {
  // Nothing to count gives an empty string, which callers can filter out by truthiness.
  const { t } = useTranslation();
  // The portal has a heading under the same key.
  return count > 0 ? `${count} ${t(count === 1 ? one : more, { ns: 'default' })}` : '';
};

/** The conditions of an advert that has no policy rules. */
export const ConditionsAccordion = ({ ranges }: { ranges: ConditionRanges }) => {
  const { t } = useTranslation();
  const rules = getRangeTexts(ranges, t).map((text) => ({ text }));
  const count = useRuleCount(rules.length, 'condition', 'conditions');
  // Comes after useRuleCount, as hooks have to run on every render.
  if (rules.length === 0) return null;
  return (
    <Section sectionName="offer-conditions" header={<LabelWithField label={t('Conditions')} field={count} />}>
      <HtmlTranslation code="VoorwaardenDescription" />
      <OfferConditionsRuleList conditionRules={rules} />
    </Section>
  );
};
