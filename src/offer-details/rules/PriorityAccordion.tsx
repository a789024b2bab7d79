/*
 * Shows what decides the order of an offer's candidates: the category of its model, then the
 * priority rules. PriorityAccordion combines a header, an explanation and the rules, and also
 * exposes these parts for use on their own. Header and Explanation each look up the category from
 * the same offer, so they agree without passing it along.
 */
import { useTranslation } from 'react-i18next';
import { useModelCategorie } from '@/housing/advert/useModelCategorie';
import { HousingIcon } from '@/housing/icons/HousingIcon';
import type { Offer } from '@/housing/records/advertentie';
import { SafeHtml } from '@/shell/ui/SafeHtml';
import { LabelWithField } from '../sections/fields';
import { SectionAccordion } from '../sections/Section';
import { useRuleCount } from './ConditionsAccordion';
import type { CandidateRule } from './policyRules';
import { RuleList } from './RuleList';

interface PriorityProps {
  offer: Offer;
  priorityRules: CandidateRule[];
  className?: string;
}

/**
 * Title and count share one line with a plus sign between them. If the category is unknown, its
 * icon, its title and the plus sign all drop out and the count stands alone.
 */
const Header = ({ offer, priorityRules, className }: PriorityProps) => {
  const { t } = useTranslation();
  const category = useModelCategorie(offer);
  const count = useRuleCount(priorityRules.length, 'priorityRule', 'priorityRules');
  return (
    <LabelWithField
      className={className}
      label={t('EersteKeusVoor')}
      field={
        <>
          {category && <HousingIcon name={category.icon} className="vox-color-primary vox-margin-right-1" />}
          {[category?.title, count].filter(Boolean).join(' + ')}
        </>
      }
    />
  );
};

/**
 * Renders nothing without a category. The no-break space after the colon replaces the white space
 * that JSX drops at the line break, and trimEnd removes the space that an empty className leaves
 * behind.
 */
const Explanation = ({ offer, className = '' }: Omit<PriorityProps, 'priorityRules'>) => {
  const { t } = useTranslation();
  const category = useModelCategorie(offer);
  if (!category) return null;
  return (
    <div className={`rule-box ${className}`.trimEnd()}>
      <strong>
        {category.title}:{'\u00a0'}
        {t('offerPage.offerCandidates.howDoesItWork')}
      </strong>
      <SafeHtml html={category.explanation} />
    </div>
  );
};

/**
 * The heading and description are children of RuleList, so they disappear together with the last
 * rule.
 */
const Rules = ({ priorityRules, className }: Omit<PriorityProps, 'offer'>) => {
  const { t } = useTranslation();
  return (
    <RuleList
      rules={priorityRules}
      icon="keyboard_double_arrow_up"
      iconClass="vox-color-danger"
      className={className}
    >
      <strong>{t('Priority')}</strong>
      <div>{t('offerPage.offerCandidates.priorityRulesDescription')}</div>
    </RuleList>
  );
};

/** In which order the candidates stand. */
export const PriorityAccordion = ({ offer, priorityRules }: PriorityProps) => (
  <SectionAccordion
    sectionName="offer-priority"
    header={<Header offer={offer} priorityRules={priorityRules} />}
  >
    <Explanation offer={offer} />
    <Rules priorityRules={priorityRules} />
  </SectionAccordion>
);

// Lets a caller lay out the parts outside the accordion, each with its own className. Rules is
// exposed under another name, RuleList, but is not the general component of that name.
PriorityAccordion.Header = Header;
PriorityAccordion.Explanation = Explanation;
PriorityAccordion.RuleList = Rules;
