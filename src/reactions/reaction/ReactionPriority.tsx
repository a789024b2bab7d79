/*
 * Explains a candidate's place in an accordion that holds the priority rules of the offer and, if
 * the position is known, a sentence on what determined it. ReactionPriority gets the rules, and
 * whether to show anything, from one hook. Position words its sentence from the reaction, the
 * model category and the number of rules.
 */
import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxDivider } from 'vox-design-system/react';
import { useModelCategorie } from '@/housing/advert/useModelCategorie';
import type { Offer } from '@/housing/records/advertentie';
import type { Reactie } from '@/housing/records/reactie';
import { PriorityAccordion } from '@/offer-details/rules/PriorityAccordion';
import { useOfferPriority } from '@/offer-details/rules/useOfferRules';
import { SectionAccordion } from '@/offer-details/sections/Section';
import { VariableHeightDivider } from '@/shell/ui/VariableHeightDivider';

interface ReactionPriorityProps {
  reaction: Reactie;
  offer: Offer;
}

const KEY = 'reactionPage.reactionPriority';

const Position = ({ reaction, offer, numOfRules }: ReactionPriorityProps & { numOfRules: number }) => {
  const { t } = useTranslation();
  const category = useModelCategorie(offer);
  const model = category && `${t(`${KEY}.theModel`)} '${category.title}'`;
  // False without rules, so a count of 0 does not reach the sentence. One rule takes the singular
  // key, two or more the plural.
  const rules = numOfRules > 0 && `${numOfRules} ${t(numOfRules > 1 ? 'priorityRules' : 'priorityRule')}`;
  // With a category and 2 rules both parts are joined by the suppliedWith text; with just one of
  // them that part stands alone, and with neither the result is empty.
  const both = model && rules ? `${model}, ${t(`${KEY}.suppliedWith`)} ${rules}` : model || rules || '';
  // Position 3 with a total of 40 shows both numbers; a total that is 0 or absent leaves just the
  // 3.
  const { aantalReacties } = reaction.toewijzing;
  return (
    <div>
      <strong>
        {t(`${KEY}.yourPosition`)}:{'\u00a0'}
        {reaction.positie}
        {!!aantalReacties && ` ${t('of')} ${aantalReacties}`}
      </strong>
      <div>
        {t(`${KEY}.determinedBy`)}
        {'\u00a0'}
        {both}:
      </div>
    </div>
  );
};

/** How the place in the list of candidates came about. */
export const ReactionPriority = memo(({ reaction, offer }: ReactionPriorityProps) => {
  const { t } = useTranslation();
  // A position of 0 or none leaves out only the Position block; the explanation and the rules
  // remain.
  const { rules, show } = useOfferPriority(offer);
  if (!show) return null;
  return (
    <div>
      <VariableHeightDivider dividerHeight={2} />
      <h2 className="vox-headline-sm reaction-row vox-margin-0">{t(`${KEY}.header`)}</h2>
      <VoxDivider className="vox-margin-0" />
      <SectionAccordion
        sectionName="reaction-position"
        header={<PriorityAccordion.Header offer={offer} priorityRules={rules} />}
      >
        {!!reaction.positie && <Position reaction={reaction} offer={offer} numOfRules={rules.length} />}
        <PriorityAccordion.Explanation offer={offer} />
        <PriorityAccordion.RuleList priorityRules={rules} />
      </SectionAccordion>
    </div>
  );
});
