/*
 * Gathers what stops or limits a home seeker in reacting, and lists it above the offers. Each
 * reason comes from a query or hook of its own, and these run on every render whichever tab is
 * open; the tab only decides whether the two reasons about dwellings are shown. An answer that is
 * not there yet counts as no reason, so the section can appear and grow while answers come in.
 */
import { useTranslation } from 'react-i18next';
import { useRegisterRefetch } from '@/app/refetch/refetchRegistry';
import { useGetAdvertentiesInfiniteQuery } from '@/housing/client/offerEndpoints';
import { useGetZoekendeKanReagenRestrictiesQuery } from '@/housing/client/zoekendeEndpoints';
import { after } from '@/housing/hooks/after';
import { keepFresh } from '@/housing/hooks/keepFresh';
import { useInkomens } from '@/housing/hooks/useInkomens';
import { usePortalConfiguration } from '@/housing/hooks/usePortalConfiguration';
import { useReacties } from '@/housing/hooks/useReacties';
import { useZoekende } from '@/housing/hooks/useZoekende';
import { useZoekendeArguments } from '@/housing/hooks/useZoekendeArguments';
import { type Advertentie, isGewoneAdvertentie } from '@/housing/records/advertentie';
import { ReactionType } from '@/housing/records/reactie';
import { HtmlTranslation } from '@/shell/ui/HtmlTranslation';
import { Paper } from '@/shell/ui/Paper';
import { OfferTabs } from '../pages/offersTabs';
import { BlokkadeInfo, useBlokkadeText } from './blokkade';
import { type OffersNotification, OffersPageNotification } from './OffersPageNotification';
import { useHaastrijNotifications } from './useHaastrijNotifications';

/**
 * Stands outside the hook so that `useReacties` gets the same array on every render.
 */
const active = [ReactionType.ACTIVE];

/** What keeps the home seeker from reacting to any advert. */
const useZoekendeKanReageren = () => {
  // What remains after taking out the two flags is the query's argument, and so decides which
  // cached answer is read.
  const { skip, required, ...context } = useZoekendeArguments();
  return after(required, useGetZoekendeKanReagenRestrictiesQuery(context, { skip, ...keepFresh }));
};

const asksForIncomeStatement = (advertentie: Advertentie) =>
  isGewoneAdvertentie(advertentie) &&
  advertentie.relatieHuurInkomenRegels.some((rule) => rule.inkomenformVerplicht);

/** Whether some adverts can only be had by those who prove their income, which this household has not done. */
const useMissesIncomeStatement = () => {
  const { data: zoekende, isFetching } = useZoekende();
  const { data: inkomens } = useInkomens();
  const isProven = !!zoekende?.profiel.heeftElkHuishoudLidOnderbouwdInkomen;
  // Needs the home seeker, and is pointless once the income is proven, so both cases skip the
  // search.
  const { currentData } = useGetAdvertentiesInfiniteQuery(
    { zoekende, inkomens, passend: true },
    { skip: !zoekende || isProven, ...keepFresh },
  );
  // Only the first page is looked at. While the home seeker is fetched again the answer stays
  // false, because `isProven` may still come from the older profile. `currentData` is empty while
  // new arguments load, so adverts found for earlier ones do not count.
  return !isProven && !isFetching && !!currentData?.pages[0]?.data.some(asksForIncomeStatement);
};

const useNotifications = (tab: OfferTabs | null): OffersNotification[] => {
  const { t } = useTranslation();
  const restrictions = useZoekendeKanReageren();
  // The second argument tells that the query has not started; RTK Query throws when such a query
  // is refetched.
  useRegisterRefetch(restrictions.refetch, restrictions.isUninitialized);
  const { heeftUitstaandeBetaling, voorWoning } = restrictions.currentData ?? {};
  const blokkade = useZoekende().data?.blokkade;
  const blokkadeText = useBlokkadeText();
  const { maxAantalReacties } = usePortalConfiguration();
  const reacties = useReacties(active);
  const missesIncomeStatement = useMissesIncomeStatement();
  const haastrij = useHaastrijNotifications();
  const isDwellingTab = tab === OfferTabs.WONING || tab === OfferTabs.WONINGRUIL;

  // A condition that fails leaves a falsy value in its place, which is filtered out at the end, so
  // the order on the page is that of this list. The limit on reactions also waits for
  // `reacties.data`, since its text mentions their number.
  const notifications: (OffersNotification | false | undefined | null)[] = [
    heeftUitstaandeBetaling && {
      type: 'error',
      message: t('offersPage.alerts.outstandingPayment'),
      drawerContent: <HtmlTranslation code="error_winkel-reactie-openstaandebetaling" />,
    },
    blokkade && {
      type: blokkade.corporaties.length ? 'warning' : 'error',
      message: blokkadeText,
      drawerContent: <BlokkadeInfo blokkade={blokkade} />,
    },
    voorWoning?.heeftAndereAanbieding && {
      type: 'info',
      message: t('offersPage.alerts.offerReceived'),
      drawerContent: <HtmlTranslation code="error_inschrijving-andereaanbieding" />,
    },
    isDwellingTab &&
      voorWoning?.heeftMaximaalAantalReacties &&
      reacties.data && {
        type: 'info',
        message: t('offersPage.alerts.maxAantalReacties', {
          aantalReacties: reacties.data._metadata.page.totalCount,
          maxAantalReacties,
        }),
        drawerContent: (
          <HtmlTranslation code="error_winkel-reactie-teveel" options={{ max: maxAantalReacties }} />
        ),
      },
    isDwellingTab &&
      missesIncomeStatement && {
        type: 'info',
        message: t('offersPage.alerts.incomeStatement'),
        drawerContent: <HtmlTranslation code="AanbodStatusInkomenBannerDocumentenNietCompleetTitel" />,
      },
    ...haastrij,
  ];
  // From the `!!` TypeScript infers that only notifications remain, so no cast is needed.
  return notifications.filter((notification) => !!notification);
};

/** Above the offers: why reacting may be impossible or limited. */
export const OffersPageNotificationsSection = ({ tab }: { tab: OfferTabs | null }) => {
  const notifications = useNotifications(tab);
  // Without this an empty section would still be drawn.
  if (notifications.length === 0) return null;
  return (
    <Paper.Section>
      {notifications.map((notification) => (
        <OffersPageNotification key={notification.message} {...notification} />
      ))}
    </Paper.Section>
  );
};
