import { startOfDay } from 'date-fns';
import { useMemo, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxButton } from 'vox-design-system/react';
import { BackButtonPriority, useHardwareBackButton } from '@/app/navigation/hardwareBackButton';
import { leavePages } from '@/app/navigation/leavePages';
import { useAppLocation } from '@/app/navigation/pageLocation';
import { createSearchParams } from '@/app/navigation/useQuery';
import { useFormatDate } from '@/app/text/useFormatDate';
import { Drawer } from '@/shell/ui/Drawer';
import { HtmlTranslation } from '@/shell/ui/HtmlTranslation';
import { OfferList } from '../list/OfferList';
import { OfferListTitle } from '../list/OfferListTitle';
import { useTipberichtOffers } from '../offerQueries';
import { OffersSortingUpdatedBy } from '../offersSlice';
import { SpecialListPage } from './SpecialListPage';

interface ConfirmGoBackDrawerProps {
  open: boolean;
  setOpen: (open: boolean) => void;
  onConfirm: () => void;
}

const ConfirmGoBackDrawer = ({ open, setOpen, onConfirm }: ConfirmGoBackDrawerProps) => {
  const { t } = useTranslation();
  const close = () => setOpen(false);
  return (
    <Drawer open={open} onClose={close} aria-label={t('confirmGoBackDrawer.title')}>
      <h2 className="vox-headline-md">{t('confirmGoBackDrawer.title')}</h2>
      <HtmlTranslation code="confirmGoBackDrawer.content" />
      <div className="drawer-buttons">
        <VoxButton preset="neutral" variant="outlined" onVoxClick={close}>
          {t('confirmGoBackDrawer.cancel')}
        </VoxButton>
        <VoxButton preset="danger" onVoxClick={onConfirm}>
          {t('confirmGoBackDrawer.confirm')}
        </VoxButton>
      </div>
    </Drawer>
  );
};

/**
 * The day of the message, or the present one when the link does not name a day. It stays until the page is asked for
 * again: past midnight the user still reads the same list.
 */
const useDay = () => {
  const { search, key } = useAppLocation();
  // biome-ignore lint/correctness/useExhaustiveDependencies: each opening has a key of its own
  return useMemo(() => {
    const named = Date.parse(createSearchParams(search).get('datum') ?? '');
    return Number.isNaN(named) ? startOfDay(Date.now()) : new Date(named);
  }, [search, key]);
};

/** The adverts that a tip message tells of. Those for later in the day can be seen nowhere else yet. */
export const TipberichtOffersPage = () => {
  const { t } = useTranslation();
  const formatDate = useFormatDate();
  const day = useDay();
  const [isLeaving, setLeaving] = useState(false);
  const search = useTipberichtOffers(day);
  const askToLeave = () => setLeaving(true);
  useHardwareBackButton(BackButtonPriority.PAGE, askToLeave);
  return (
    <>
      <SpecialListPage
        title={t('offerList.button.tipberichtOffers.title', { date: formatDate(day) })}
        offersSortingUpdater={OffersSortingUpdatedBy.SUITABLE}
        search={search}
        onGoBack={askToLeave}
      >
        {(offers) => (
          <>
            {/* Not the number of the search, which knows of projects too. */}
            <OfferListTitle type="tipbericht-offers" amount={offers.data.length} />
            <OfferList offers={offers} search={search} listType="tipbericht" />
          </>
        )}
      </SpecialListPage>
      <ConfirmGoBackDrawer
        open={isLeaving}
        setOpen={setLeaving}
        onConfirm={() => leavePages('/offers/tipbericht-offers', '/offers')}
      />
    </>
  );
};
