import { VoxIcon, VoxLink } from 'vox-design-system/react';
import './OffersPaperHeader.css';

export const SortPaperHeaderButton = ({ onClick, label }: { onClick: () => void; label: string }) => (
  <VoxLink className="sort-button" onVoxClick={onClick}>
    <span className="sort-button__content">
      <VoxIcon name="sort" size={4} className="vox-color-grey-600" />
      {label}
    </span>
  </VoxLink>
);
