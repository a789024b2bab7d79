/*
 * Draws a row that links to one of two lists of left-out offers and shows how many offers that
 * list holds. Scrolling the row into view sets a flag, the flag lets the count queries start, and
 * their answer replaces the skeleton text. A click opens the list's page and takes the current
 * query string along.
 */
import { memo, useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxIcon, VoxItem, VoxSkeletonText } from 'vox-design-system/react';
import { useIsInView } from '@/app/hooks/useIsInView';
import { historyRef } from '@/app/navigation/historyRef';
import { useRegisterRefetch } from '@/app/refetch/refetchRegistry';
import type { DwellingTypeCategorie } from '@/housing/records/advertentie';
import { Icon } from '@/shell/ui/Icon';
import { useFilteredOutOffers, useUnsuitableOffersMetaData } from '../offerQueries';
import { OFFERS_TAB_QUERY_PARAM } from '../pages/offersTabs';
import './offerList.css';

/**
 * The keys do more than pick a text and a colour: they are also the icon name and the last part of
 * the path, so 'unsuitable-offers' leads to /offers/unsuitable-offers. Renaming one changes all of
 * these.
 */
const titleTypeOptions = {
  'filtered-out-offers': { key: 'offerList.button.filteredOutOffers', color: '--vox-color-warning' },
  'unsuitable-offers': { key: 'offerList.button.unsuitableOffers', color: '--vox-color-danger' },
};

interface OfferListButtonProps {
  selectedWoningTypeCategorie?: DwellingTypeCategorie;
  type: keyof typeof titleTypeOptions;
  className?: string;
}

/** Leads to the offers that the main list leaves out. Counts them once it has been in view. */
export const OfferListButton = memo(
  ({ selectedWoningTypeCategorie, type, className }: OfferListButtonProps) => {
    const { t } = useTranslation();
    const element = useRef<HTMLDivElement>(null);
    const isInView = useIsInView(element);
    // Once true this stays true, so scrolling the row out of view again doesn't hold back the
    // queries a second time.
    const [wasSeen, setSeen] = useState(false);
    useEffect(() => {
      if (isInView) setSeen(true);
    }, [isInView]);

    // Both hooks run whatever the type, as React needs the same hooks in each render. The type
    // only decides below whose answer is shown.
    const filteredOut = useFilteredOutOffers(selectedWoningTypeCategorie, 0, !wasSeen);
    const unsuitable = useUnsuitableOffersMetaData(selectedWoningTypeCategorie, !wasSeen);
    useRegisterRefetch(filteredOut.refetch, filteredOut.isUninitialized);
    useRegisterRefetch(unsuitable.refetch, unsuitable.isUninitialized);

    const { key, color } = titleTypeOptions[type];
    const { data, isError, isFetching } = type === 'unsuitable-offers' ? unsuitable : filteredOut;
    // A count of 0 is an answer and gets its text; only undefined brings the skeleton. If the
    // query fails without any data, neither is drawn and the second line stays empty.
    const amount = data?._metadata.total_search_count;
    return (
      <div
        ref={element}
        className={className}
        style={{ '--type-color': `var(${color})`, '--type-color-subtle': `var(${color}-subtle)` }}
      >
        <VoxItem
          activatedState
          className="offer-list-button"
          onVoxClick={() => {
            const { push, location } = historyRef.current;
            // Starts from the present address, so that its other parameters survive. Without a
            // category, a tab already in there is kept as it is.
            const query = new URLSearchParams(location.search);
            // The address may name a tab that is still to come.
            if (selectedWoningTypeCategorie) query.set(OFFERS_TAB_QUERY_PARAM, selectedWoningTypeCategorie);
            push(`/offers/${type}?${query}`);
          }}
        >
          <span slot="content-start" className="offer-list-button__icon">
            <Icon name={type} />
          </span>
          <span slot="primary-text" className="vox-headline-xs">
            {t(`${key}.title`)}
          </span>
          <span slot="secondary-text">
            {amount !== undefined && t(`${key}.subtitle`, { amount, count: amount })}
            {amount === undefined && (isFetching || !isError) && (
              <>
                <VoxSkeletonText />
                <VoxSkeletonText style={{ width: '70%' }} />
              </>
            )}
          </span>
          <VoxIcon slot="content-end" name="arrow_forward_ios" size={4} />
        </VoxItem>
      </div>
    );
  },
);
