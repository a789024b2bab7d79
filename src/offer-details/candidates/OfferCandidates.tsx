/*
 * Builds the part of an offer page that holds up to three accordions: the conditions, the priority
 * rules and the chance. Two rule hooks each give a show flag with the rules to pass on, and a
 * local hook decides from the portal configuration, the offer and the clock whether the chance may
 * be shown. What remains is drawn under one title with a divider above each accordion; if nothing
 * remains, the title stays away too.
 */
import { Fragment } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxDivider } from 'vox-design-system/react';
import { useClock } from '@/app/hooks/useClock';
import { capitalizer } from '@/app/text/capitalizer';
import { usePortalConfiguration } from '@/housing/hooks/usePortalConfiguration';
import type { Offer } from '@/housing/records/advertentie';
import type { Reactie } from '@/housing/records/reactie';
import { VariableHeightDivider } from '@/shell/ui/VariableHeightDivider';
import { OfferConditionsAccordion } from '../rules/OfferConditionsAccordion';
import { PriorityAccordion } from '../rules/PriorityAccordion';
import { useOfferConditions, useOfferPriority } from '../rules/useOfferRules';
import { SlaagkansAccordion } from '../slaagkans/SlaagkansAccordion';
import './candidates.css';

/** Whether there is a chance to speak of: not once the advert has closed. */
const useOfferSlaagkans = ({ model, closingDate }: Offer) => {
  const { slaagkansActief } = usePortalConfiguration();
  // The clock hook gets a test on the time, not a date. Without a closingDate the advert counts as
  // closed; at the very millisecond of closing it still counts as open.
  const isOpen = useClock((now) => !!closingDate && closingDate.getTime() >= now);
  return !!slaagkansActief && model.slaagkansTonen && isOpen;
};

/** Who may react to an offer, who comes first, and how good the home seeker's chance is. */
export const OfferCandidates = ({ offer, reactie }: { offer: Offer; reactie?: Reactie }) => {
  const { t } = useTranslation();
  const conditions = useOfferConditions(offer);
  const priority = useOfferPriority(offer);
  const showsChance = useOfferSlaagkans(offer);
  // The order here is the order on the screen. A flag that is false leaves false in the array, and
  // the filter takes it out so that the length tells how many accordions there are.
  const accordions = [
    conditions.show && (
      <OfferConditionsAccordion key="conditions" offer={offer} conditionRules={conditions.rules} />
    ),
    priority.show && <PriorityAccordion key="priority" offer={offer} priorityRules={priority.rules} />,
    showsChance && <SlaagkansAccordion key="chance" offer={offer} reactie={reactie} />,
  ].filter((accordion) => accordion !== false);
  // This return has to stay below the hooks, which must run in the same order at each render.
  if (accordions.length === 0) return null;
  return (
    <div>
      <VariableHeightDivider dividerHeight={2} />
      <h2 className="candidates__title">{capitalizer(t('offerPage.offerCandidates.candidateList'))}</h2>
      {accordions.map((accordion) => (
        <Fragment key={accordion.key}>
          <VoxDivider className="vox-margin-0" />
          {accordion}
        </Fragment>
      ))}
    </div>
  );
};
