/** What a change makes certain is written into the request cache: it shows at once, and also if no newer answer comes. */
import type { AppThunk } from '@/app/store/store';
import { type Aanbieding, MogelijkeActieAanbieding } from '../records/aanbieding';
import { type Reactie, ReactionType } from '../records/reactie';
import { ToewijzingStatusCode } from '../records/toewijzingStatus';
import { aanbiedingEndpoints } from './aanbiedingEndpoints';
import { changeAnswers } from './cachedAnswers';
import { reactieEndpoints } from './reactieEndpoints';
import { woningEndpoints } from './woningEndpoints';

const { getReactie, getReacties } = reactieEndpoints.endpoints;
const { getAanbieding, getAanbiedingen } = aanbiedingEndpoints.endpoints;
const { getProjectOfferRegistrations } = woningEndpoints.endpoints;

/** A reaction that was placed leads the lists that it belongs in, until they tell its own place. */
export const writePlaced =
  (reactie: Reactie): AppThunk =>
  (dispatch, getState) => {
    const query = { reactieId: reactie.id, language: getState().language.language };
    dispatch(
      reactieEndpoints.util.upsertQueryEntries([{ endpointName: 'getReactie', arg: query, value: reactie }]),
    );
    dispatch(
      changeAnswers(getReacties, ({ data, _metadata }, { params = {} }) => {
        const { types = [], page = 0, search } = params;
        const isOfType = types.length === 0 || types.includes(ReactionType.ACTIVE);
        if (!isOfType || page > 0 || search || data.some(({ id }) => id === reactie.id)) return;
        data.unshift(reactie);
        _metadata.page.totalCount++;
      }),
    );
  };

const leaveLists = (hasEnded: (reactie: Reactie) => boolean) =>
  changeAnswers(getReacties, (list) => {
    const data = list.data.filter((reactie) => !hasEnded(reactie));
    list._metadata.page.totalCount -= list.data.length - data.length;
    list.data = data;
  });

/** One that was withdrawn has left the lists; a page about it may still be open. */
export const writeWithdrawn =
  (reactieId: number): AppThunk =>
  (dispatch) => {
    dispatch(
      changeAnswers(getReactie, (reactie) => {
        if (reactie.id === reactieId) reactie.isWithdrawn = true;
      }),
    );
    dispatch(leaveLists(({ id }) => id === reactieId));
  };

/** How the home seeker answered an offer made. */
export type AanbiedingAnswer = 'interested' | 'accepted' | 'refused' | 'present' | 'absent';

const applyAnswer = (aanbieding: Aanbieding, answer: AanbiedingAnswer) => {
  switch (answer) {
    case 'interested':
      aanbieding.reactie = 1;
      aanbieding.acties = aanbieding.acties.filter(
        (actie) => actie !== MogelijkeActieAanbieding.INTERESSE_TONEN,
      );
      break;
    case 'accepted':
      aanbieding.toewijzing.status.code = ToewijzingStatusCode.GEACCEPTEERD;
      aanbieding.acties = [];
      break;
    case 'refused':
      aanbieding.acties = [];
      break;
    default:
      if (aanbieding.bezichtiging) aanbieding.bezichtiging.aanwezigheid = answer === 'present';
  }
};

/** An offer made doesn't ask for an answer twice; refused, it has left the list, and so has the reaction behind it. */
export const writeAnswer =
  ({ id: aanbiedingId, toewijzing }: Aanbieding, answer: AanbiedingAnswer): AppThunk =>
  (dispatch) => {
    const apply = (aanbieding: Aanbieding) => {
      if (aanbieding.id === aanbiedingId) applyAnswer(aanbieding, answer);
    };
    dispatch(changeAnswers(getAanbieding, apply));
    dispatch(
      changeAnswers(getAanbiedingen, (list) => {
        if (answer === 'refused') list.data = list.data.filter(({ id }) => id !== aanbiedingId);
        list.data.forEach(apply);
      }),
    );
    if (answer === 'refused') dispatch(leaveLists((reactie) => reactie.toewijzing.id === toewijzing.id));
  };

/** Whether the home seeker is registered for a project now. */
export const writeRegistration = (projectId: number, isRegistered: boolean): AppThunk =>
  changeAnswers(getProjectOfferRegistrations, (registrations) => {
    const index = registrations.findIndex((one) => one.projectId === projectId);
    if (isRegistered && index < 0) registrations.push({ projectId });
    if (!isRegistered && index >= 0) registrations.splice(index, 1);
  });
