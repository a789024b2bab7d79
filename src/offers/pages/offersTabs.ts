import { useAppLocation } from '@/app/navigation/pageLocation';
import { DwellingTypeCategorie } from '@/housing/records/advertentie';
import type { SortingType } from '../offersSlice';

export enum OfferTabs {
  WONING = 'woning',
  VOOR_VOERTUIG = 'voorVoertuig',
  BEDRIJFSRUIMTE = 'bedrijfsruimte',
  WONINGRUIL = 'woningruil',
  PROJECT_AANBOD = 'project',
}

export const OFFERS_TAB_QUERY_PARAM = 'offersTab';
export const OFFERS_VIEW_QUERY_PARAM = 'offersView';

/** What the searches of a tab look for. */
export const getTabCategory = (tab: string | null | undefined) => {
  switch (tab) {
    case OfferTabs.BEDRIJFSRUIMTE:
      return DwellingTypeCategorie.BEDRIJFSRUIMTE;
    case OfferTabs.PROJECT_AANBOD:
      return DwellingTypeCategorie.PROJECT_AANBOD;
    case OfferTabs.VOOR_VOERTUIG:
      return DwellingTypeCategorie.VOOR_VOERTUIG;
    default:
      return DwellingTypeCategorie.WONING;
  }
};

const useTabParam = () => new URLSearchParams(useAppLocation().search).get(OFFERS_TAB_QUERY_PARAM);

/** Projects are sorted by options of their own. */
export const useSelectedTabParam = (): SortingType =>
  useTabParam() === OfferTabs.PROJECT_AANBOD ? 'project' : 'object';

/** The category that a list beside the main one shows: that of the tab it was opened from. */
export const useSpecialListCategory = () => getTabCategory(useTabParam());
