/*
 * Shows a badge and a link to the filters, with a sentence in between that depends on whether any
 * filter is chosen.
 */
import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxBadge, VoxLink } from 'vox-design-system/react';
import { historyRef } from '@/app/navigation/historyRef';
import { useHasSelectedFilters } from './useHasSelectedFilters';
import './offerList.css';

export const OfferListTip = memo(() => {
  const { t } = useTranslation();
  // Reads the filters from the store, so the sentence changes with them even though memo finds no
  // changed props.
  const hasFilters = useHasSelectedFilters();
  return (
    <div className="offer-list-tip">
      <VoxBadge color="accent-01" className="vox-headline-md">
        {t('offerList.tip.badge')}
      </VoxBadge>
      <span className="vox-semibold">
        {t(hasFilters ? 'offerList.tip.filtersApplied' : 'offerList.tip.filtersNotApplied')}
      </span>
      <VoxLink onVoxClick={() => historyRef.current.push('/offers/filters')}>
        {t('offerList.tip.link')}
      </VoxLink>
    </div>
  );
});
