import { memo, type Ref } from 'react';
import { VoxDivider } from 'vox-design-system/react';
import { useClock } from '@/app/hooks/useClock';
import { historyRef } from '@/app/navigation/historyRef';
import { AdvertentieActielabels } from '@/housing/advert/ActionLabels';
import { DwellingCard } from '@/housing/dwelling-card/DwellingCard';
import {
  type Advertentie,
  isProjectAanbod,
  isVerzamelAdvertentie,
  type ProjectOffer,
} from '@/housing/records/advertentie';
import type { Reactie } from '@/housing/records/reactie';
import { ProjectOfferDwellingCard } from './ProjectOfferDwellingCard';
import { VerzamelAdvertentieDwellingCard } from './VerzamelAdvertentieDwellingCard';

export type ListedOffer = Advertentie | ProjectOffer;

interface OfferItemProps {
  offer: ListedOffer;
  /** The home seeker's own, to this advert. */
  reactie?: Reactie;
  hasVerticalCards?: boolean;
  ref?: Ref<HTMLLIElement>;
}

/** An advert in a list; it opens until it closes. */
export const OfferItem = memo(({ offer, reactie, hasVerticalCards = false, ref }: OfferItemProps) => {
  const isClosed = useClock((now) => !!offer.closingDate && offer.closingDate.getTime() < now);
  const card = { disabled: isClosed, horizontal: !hasVerticalCards };

  const renderCard = () => {
    if (isVerzamelAdvertentie(offer)) {
      return (
        <VerzamelAdvertentieDwellingCard
          {...card}
          verzamelAdvertentie={offer}
          link={`/verzameladvertentie/${offer.id}`}
        />
      );
    }
    if (isProjectAanbod(offer)) {
      return <ProjectOfferDwellingCard {...card} projectOffer={offer} link={`/project/${offer.id}`} />;
    }
    return (
      <DwellingCard
        {...card}
        offer={offer}
        reactie={reactie}
        onClick={() => historyRef.current.push(`/offers/${offer.id}`)}
      />
    );
  };

  return (
    <li ref={ref}>
      <div>
        <VoxDivider className="vox-margin-0" />
        {renderCard()}
        <AdvertentieActielabels advertentie={offer} reactie={reactie} />
      </div>
    </li>
  );
});
