import { VoxDivider, VoxSkeletonRectangle, VoxSkeletonText } from 'vox-design-system/react';

const lines = [200, 150, 180, 120, 160];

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
