/*
 * Builds the four tabs for the page of a reaction or an offer made, as a list of views with a
 * name, a title and content. The overview comes ready from the caller; the explanation and the
 * contact details come from the toewijzing, and progress needs the offer. Whether a tab is enabled
 * is decided apart from its content, so a tab can be enabled while its content still waits for the
 * advert.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import type { Aanbieding } from '@/housing/records/aanbieding';
import type { Offer } from '@/housing/records/advertentie';
import type { Reactie } from '@/housing/records/reactie';
import type { SwitchableView } from '@/shell/views/switchableView';
import { ContactTabContent } from './ContactTabContent';
import { ExplanationTabContent } from './ExplanationTabContent';
import { TrackAndTraceTab } from './TrackAndTraceTab';

export type ProcessTab = 'overview' | 'trackAndTrace' | 'explanation' | 'contact';

interface Process {
  overview: ReactNode;
  /**
   * Either kind of toewijzing will do, since just the dwelling, the explanation and the contact
   * details are read from it.
   */
  toewijzing?: Reactie['toewijzing'] | Aanbieding['toewijzing'];
  reactie?: Reactie;
  offer?: Offer;
  /** Stands in for what can't be shown yet without the advert. */
  offerIsAwaited?: ReactNode;
  /**
   * Decided by the caller, unlike the explanation and contact tabs, which are enabled by the data
   * they show.
   */
  showsProgress: boolean;
  /** Whether the contact tab also leads to the advert. */
  contactLeadsToAdvert?: boolean;
}

/** The tabs on the page of a reaction or of an offer made: its overview, and all about the letting. */
export const useProcessViews = ({
  overview,
  toewijzing,
  reactie,
  offer,
  offerIsAwaited,
  showsProgress,
  contactLeadsToAdvert = false,
}: Process): SwitchableView<ProcessTab>[] => {
  const { t } = useTranslation();
  // The empty object lets this destructuring work before there is a toewijzing. All three are then
  // undefined, which disables the explanation and contact tabs.
  const { woning, procesUitleg, contactgegevens } = toewijzing ?? {};
  return [
    { name: 'overview', buttonTitle: t('toewijzingen-list-tab-overzicht'), content: overview },
    {
      name: 'trackAndTrace',
      buttonTitle: t('Voortgang'),
      isEnabled: showsProgress,
      content: offer ? <TrackAndTraceTab reactie={reactie} offer={offer} /> : offerIsAwaited,
    },
    {
      name: 'explanation',
      buttonTitle: t('toewijzingen-list-tab-uitleg'),
      isEnabled: !!procesUitleg,
      content: procesUitleg && <ExplanationTabContent procesUitleg={procesUitleg} reactie={reactie} />,
    },
    {
      name: 'contact',
      buttonTitle: t('toewijzingen-list-tab-contact'),
      isEnabled: !!contactgegevens,
      content:
        contactgegevens && woning && offer ? (
          <ContactTabContent
            categorie={woning.type.categorie}
            contactgegevens={contactgegevens}
            verhuurder={offer.corporation.name}
            logo={offer.corporation.logo}
            reactie={reactie}
            offer={contactLeadsToAdvert ? offer : undefined}
          />
        ) : (
          offerIsAwaited
        ),
    },
  ];
};
