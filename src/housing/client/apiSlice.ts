import { startAppListening } from '@/app/store/listeners';
import { languageMapping } from '@/app/text/serviceLocales';
import { api } from './api';
import { registrationEnded } from './housingQuery';

/** What a change makes stale. A tag without id stands for all of its type. */
const tagTypes = [
  'Zoekende',
  'ZoekendeReactieRestricties',
  'Inkomen',
  'Reactie',
  'ReactieTimeline',
  'ToevoegenReactieValidatie',
  'Offer',
  'Locatie',
  'Aanbieding',
  'VerzamelAdvertentie',
  'Advertentie',
  'Voorrang',
  'Zoekprofiel',
  'ToewijzingOvereenkomendeWachttijd',
  'ZoekprofielOptions',
  'Woonlasten',
  'HaastrijGegevens',
  'ProjectOffer',
  'ProjectOfferRegistration',
] as const;

export interface ApiCacheTag {
  type: (typeof tagTypes)[number];
  id?: number | string;
}

export const REACTIE_LIST_CACHE_TAG = { type: 'Reactie', id: 'LIST' } satisfies ApiCacheTag;
export const OFFER_LIST_CACHE_TAG = { type: 'Offer', id: 'LIST' } satisfies ApiCacheTag;
export const AANBIEDING_LIST_CACHE_TAG = { type: 'Aanbieding', id: 'LIST' } satisfies ApiCacheTag;

/** Each topic adds its endpoints in a file of its own, which exports their hooks. */
export const apiSlice = api.enhanceEndpoints({ addTagTypes: tagTypes });

// What is known of the home seeker still says that all is well, and would lead back from the page about it.
startAppListening({
  actionCreator: registrationEnded,
  effect: (_, { dispatch }) => {
    dispatch(apiSlice.util.invalidateTags(['Zoekende']));
  },
});

/** For queries whose answer holds texts. */
export const acceptLanguage = (language: string) => ({ 'Accept-Language': languageMapping[language] });

/** For queries whose answer is a list: none at all is an error. */
export const isList = { requires: [] };
