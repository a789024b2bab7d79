/*
 * Shows the condition rules of an offer, along with a note when the offer uses the income table.
 * The header sums up the same two facts that decide what the body shows.
 */
import { useTranslation } from 'react-i18next';
import { capitalizer } from '@/app/text/capitalizer';
import type { Offer } from '@/housing/records/advertentie';
import { HtmlTranslation } from '@/shell/ui/HtmlTranslation';
import { LabelWithField } from '../sections/fields';
import { SectionAccordion } from '../sections/Section';
import { useRuleCount } from './ConditionsAccordion';
import type { CandidateRule } from './policyRules';
import { OfferConditionsRuleList } from './RuleList';

interface OfferConditionsAccordionProps {
  offer: Offer;
  conditionRules: CandidateRule[];
}

/**
 * The section is there even without rules or an income table; its summary is then empty and the
 * list renders nothing.
 */
export const OfferConditionsAccordion = ({ offer, conditionRules }: OfferConditionsAccordionProps) => {
  const { t } = useTranslation();
  const usesIncomeTable = offer.huurinkomenstabelGebruiken;
  const count = useRuleCount(conditionRules.length, 'condition', 'conditions');
  // Filtering drops false and the empty string, so no loose plus sign remains: two rules without
  // the table give just the count.
  const summary = [usesIncomeTable && capitalizer(t('assignAppropriately')), count]
    .filter(Boolean)
    .join(' + ');
  return (
    <SectionAccordion
      sectionName="offer-conditions"
      header={<LabelWithField label={t('Conditions')} field={summary} />}
    >
      {usesIncomeTable && <HtmlTranslation code="huurinkomenstabelIsActief" />}
      {conditionRules.length > 0 && <HtmlTranslation code="VoorwaardenDescription" />}
      <OfferConditionsRuleList conditionRules={conditionRules} />
    </SectionAccordion>
  );
};
