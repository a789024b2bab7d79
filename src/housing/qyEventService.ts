/*
 * Sends what home seekers do to Firebase Analytics as events of one shape: a name, a category, an
 * action, a label and a value. Most entries are functions made beforehand from their four fixed
 * texts, which then take just the id of what was acted on. Sorting has no id, so it logs the
 * chosen sort fields as the label instead.
 */
import { FirebaseAnalyticsService } from '@/app/analytics/firebaseAnalyticsService';

/**
 * Ids go out as they come, as a number or a text.
 */
type Id = number | string;

/**
 * Each entry ends up here. For example reactieVerwijderd(12) logs "ReactieVerwijderd" with
 * category "reacties", action "reactie", label "verwijderd" and value 12.
 */
const logEvent = (name: string, category: string, action: string, label: string, value: Id = '') =>
  FirebaseAnalyticsService.logEvent(name, { value, event: 'generic event', category, action, label });

/** Logs what was done with the advert, reaction or offer made of an id. */
const event = (name: string, category: string, action: string, label: string) => (id: Id) =>
  logEvent(name, category, action, label, id);

/** What home seekers do with the offer. */
export const QyEventService = {
  // Calls logEvent directly, as its label varies from call to call and the value keeps its
  // default.
  aanbodSorteren: (properties: string) => logEvent('AanbodSorteren', 'filter', 'sort', properties),
  reactieToegevoegdBijAdvertentie: event(
    'ReactieToegevoegdBijAdvertentie',
    'woningdetails',
    'reactie',
    'toegevoegd',
  ),
  reactieVerwijderdBijAdvertentie: event(
    'ReactieVerwijderdBijAdvertentie',
    'woningdetails',
    'reactie',
    'verwijderd',
  ),
  reactieVerwijderd: event('ReactieVerwijderd', 'reacties', 'reactie', 'verwijderd'),
  interessepeilingInteresse: event(
    'InteressepeilingInteresse',
    'aanbiedingen',
    'interessepeiling',
    'interesse',
  ),
  interessepeilingDesinteresse: event(
    'InteressepeilingDesinteresse',
    'aanbiedingen',
    'interessepeiling',
    'desinteresse',
  ),
  groepsaanbiedingInteresse: event(
    'GroepsaanbiedingInteresse',
    'aanbiedingen',
    'groepsaanbieding',
    'interesse',
  ),
  groepsaanbiedingDesInteresse: event(
    'GroepsaanbiedingDesInteresse',
    'aanbiedingen',
    'groepsaanbieding',
    'desinteresse',
  ),
  groepsaanbiedingAanwezigheid: event(
    'GroepsaanbiedingAanwezigheid',
    'aanbiedingen',
    'groepsaanbieding',
    'presentie bezichtiging',
  ),
  aanbiedingInteresse: event('AanbiedingInteresse', 'aanbiedingen', 'aanbieding', 'interesse'),
  aanbiedingDesinteresse: event('AanbiedingDesinteresse', 'aanbiedingen', 'aanbieding', 'desinteresse'),
  aanbiedingGeaccepteerd: event('AanbiedingGeaccepteerd', 'aanbiedingen', 'aanbieding', 'geaccepteerd'),
  aanbiedingGeweigerd: event('AanbiedingGeweigerd', 'aanbiedingen', 'aanbieding', 'geweigerd'),
};
