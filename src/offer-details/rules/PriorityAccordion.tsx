import { useTranslation } from 'react-i18next';
import { capitalizer } from '@/app/text/capitalizer';
import { HousingIcon } from '@/housing/icons/HousingIcon';
import type { Offer } from '@/housing/records/advertentie';
import { HtmlTranslation } from '@/shell/ui/HtmlTranslation';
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

const getShownCategory = ({ model: { modelCategorie } }: Offer) =>
  modelCategorie?.toonOpWebsite ? modelCategorie : undefined;

const Header = ({ offer, priorityRules, className }: PriorityProps) => {
  const { t } = useTranslation();
  const category = getShownCategory(offer);
  const count = useRuleCount(priorityRules.length, 'priorityRule', 'priorityRules');
  const title = category && t(`ModelCategorieTitle${capitalizer(category.code)}`);
  return (
    <LabelWithField
      className={className}
      label={t('EersteKeusVoor')}
      field={
        <>
          {category && (
            <HousingIcon name={category.icon ?? ''} className="vox-color-primary vox-margin-right-1" />
          )}
          {[title, count].filter(Boolean).join(' + ')}
        </>
      }
    />
  );
};

const Explanation = ({ offer, className = '' }: Omit<PriorityProps, 'priorityRules'>) => {
  const { t } = useTranslation();
  const category = getShownCategory(offer);
  if (!category) return null;
  const code = capitalizer(category.code);
  return (
    <div className={`rule-box ${className}`.trimEnd()}>
      <strong>
        {t(`ModelCategorieTitle${code}`)}:{'\u00a0'}
        {t('offerPage.offerCandidates.howDoesItWork')}
      </strong>
      <HtmlTranslation code={`ModelCategorieExplanation${code}`} />
    </div>
  );
};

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

PriorityAccordion.Header = Header;
PriorityAccordion.Explanation = Explanation;
PriorityAccordion.RuleList = Rules;
