import { memo } from 'react';
import { VoxDivider, VoxDwellingCard, VoxSkeletonRectangle, VoxSkeletonText } from 'vox-design-system/react';
import './offerList.css';

const lines = [200, 150, 180, 120, 160];
const cards = [0, 1, 2, 3, 4, 5];

/** Takes the room of a card that is still to come. */
export const OfferCardSkeleton = () => (
  <>
    <VoxDivider className="vox-margin-0" />
    <div className="offer-skeleton" aria-hidden="true">
      <VoxSkeletonRectangle width="100px" height="130px" />
      <div className="offer-skeleton__lines">
        {lines.map((width) => (
          <VoxSkeletonText key={width} style={{ width, maxWidth: '100%' }} />
        ))}
      </div>
    </div>
  </>
);

export const OfferCardSkeletons = memo(() => (
  <div className="offer-skeletons">
    {cards.map((card) => (
      <OfferCardSkeleton key={card} />
    ))}
  </div>
));

/** Takes the room of a list with its title. */
export const OfferListSkeleton = () => (
  <>
    <div className="offer-list-title offer-list-title--skeleton" aria-hidden="true">
      <div className="offer-list-title__row vox-headline-sm">
        <VoxSkeletonText style={{ width: 160 }} />
      </div>
      <div className="offer-list-title__row">
        <VoxSkeletonText style={{ width: 240 }} />
      </div>
    </div>
    <OfferCardSkeletons />
    {/* Has the element at hand when the first adverts come. */}
    <VoxDwellingCard style={{ display: 'none' }} />
  </>
);
