/*
 * Draws the sorting link with an icon and the active sorting's label. The visually hidden title
 * tells screen reader users what the label is about, which the icon does for others.
 */
import { useTranslation } from 'react-i18next';
import { VoxIcon, VoxLink } from 'vox-design-system/react';
import './OffersPaperHeader.css';
import '@/shell/ui/visuallyHidden.css';

export const SortPaperHeaderButton = ({ onClick, label }: { onClick: () => void; label: string }) => {
  const { t } = useTranslation();
  return (
    <VoxLink className="sort-button" onVoxClick={onClick}>
      <span className="sort-button__content">
        <VoxIcon name="sort" size={4} className="vox-color-grey-600" />
        <span className="visually-hidden">{t('offerList.sorting.titel')}:</span> {label}
      </span>
    </VoxLink>
  );
};
