/** What a change makes certain is written into the request cache: it shows at once, and also if no newer answer comes. */
import type { AppThunk } from '@/app/store/store';
import type { Aanbieding } from '../records/aanbieding';
import { type Reactie, ReactionType } from '../records/reactie';
import { type AanbiedingAnswer, aanbiedingAnswers } from './aanbiedingAnswers';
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

/**
 * An offer made doesn't ask for an answer twice, and the reaction behind it tells the same. Refused, both have left
 * their lists.
 */
export const writeAnswer =
  ({ id: aanbiedingId, toewijzing }: Aanbieding, answer: AanbiedingAnswer): AppThunk =>
  (dispatch) => {
    const { status, write } = aanbiedingAnswers[answer];
    const writeOffered = (aanbieding: Aanbieding) => {
      if (aanbieding.id !== aanbiedingId) return;
      write(aanbieding);
      if (status) aanbieding.toewijzing.status.code = status;
    };
    const writeReactie = (reactie: Reactie) => {
      if (status && reactie.toewijzing.id === toewijzing.id) reactie.toewijzing.status = status;
    };
    dispatch(changeAnswers(getAanbieding, writeOffered));
    dispatch(
      changeAnswers(getAanbiedingen, (list) => {
        list.data.forEach(writeOffered);
        if (answer === 'refused') list.data = list.data.filter(({ id }) => id !== aanbiedingId);
      }),
    );
    dispatch(changeAnswers(getReactie, writeReactie));
    dispatch(changeAnswers(getReacties, ({ data }) => data.forEach(writeReactie)));
    if (answer === 'refused') dispatch(leaveLists((reactie) => reactie.toewijzing.id === toewijzing.id));
  };

/** Whether the home seeker is registered for a project now. */
export const writeRegistration = (projectId: number, isRegistered: boolean): AppThunk =>
  changeAnswers(getProjectOfferRegistrations, (registrations) => {
    const index = registrations.findIndex((one) => one.projectId === projectId);
    if (isRegistered && index < 0) registrations.push({ projectId });
    if (!isRegistered && index >= 0) registrations.splice(index, 1);
  });
