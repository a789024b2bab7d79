import { createSlice, isAnyOf, type PayloadAction, type WithSlice } from '@reduxjs/toolkit';
import { isRefusal } from '@/app/request/isAnswer';
import { addKitSection, forgetUser, type KitState, startKitListening } from '../core/kitStore';
import { isMfaRequiredError } from '../matching/loginGrant';
import { qabApi } from '../matching/qabApi';
import { mfaApi } from './mfaApi';
import { findActive, type MfaMethod, type MfaStep } from './model';

export interface MfaState {
  currentStep: MfaStep;
  /** The steps to go back to. */
  history: MfaStep[];
  /** Allows the challenge, the set-up and the deletion. */
  mfaToken: string | null;
  /** The method being set up. */
  associatingAuthenticator: MfaMethod | null;
  /** The step's own request was refused: it is not sent again by itself. */
  hasFailed: boolean;
  /** The answer to the step's last request was lost: the list of methods will tell what became of it. */
  isUnanswered: boolean;
  /** The method in use, as the list last said. */
  activeAuthenticator: MfaMethod | null;
}

const initialState: MfaState = {
  currentStep: 'configure',
  history: [],
  mfaToken: null,
  associatingAuthenticator: null,
  hasFailed: false,
  isUnanswered: false,
  activeAuthenticator: null,
};

const goTo = (state: MfaState, step: MfaStep) => {
  state.currentStep = step;
  state.hasFailed = false;
  state.isUnanswered = false;
};

const advance = (state: MfaState, step: MfaStep) => {
  state.history.push(state.currentStep);
  goTo(state, step);
};

const finish = (state: MfaState) => {
  state.history = [];
  goTo(state, 'configure');
};

const { login } = qabApi.endpoints;
const { associateMfa, deleteAuthenticator, getAuthenticators } = mfaApi.endpoints;

/** A login of the app itself passes by here, too. */
const isAskedHere = (action: { meta: { arg: { originalArgs: { audience?: string } } } }) =>
  action.meta.arg.originalArgs.audience === 'mfa';

const mfaSlice = createSlice({
  name: 'mfa',
  initialState,
  reducers: {
    startAssociation: (state) => {
      if (state.currentStep === 'configure') advance(state, 'associate');
    },
    associate: (state, { payload }: PayloadAction<{ associatingAuthenticator: MfaMethod }>) => {
      state.associatingAuthenticator = payload.associatingAuthenticator;
      advance(state, 'confirmAccess');
    },
    startDeletion: (state) => {
      if (state.currentStep === 'configure') advance(state, 'confirmAccess');
    },
    cancelStep: (state) => {
      const step = state.history.pop() ?? 'configure';
      goTo(state, step);
      if (step !== 'associate') state.associatingAuthenticator = null;
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(forgetUser, () => initialState)
      .addMatcher(login.matchFulfilled, (state, action) => {
        if (!isAskedHere(action)) return;
        if (state.currentStep === 'confirmEnroll') {
          state.associatingAuthenticator = null;
          finish(state);
        } else if (state.currentStep === 'confirmAccess' || state.currentStep === 'challenge') {
          state.mfaToken = action.payload.accessToken;
          goTo(state, state.associatingAuthenticator ? 'confirmEnroll' : 'delete');
        }
      })
      .addMatcher(login.matchRejected, (state, action) => {
        const refusal = action.payload?.data;
        if (!isAskedHere(action)) return;
        if (state.currentStep === 'confirmEnroll') state.isUnanswered = !isRefusal(action.payload);
        if (state.currentStep !== 'confirmAccess') return;
        if (!isMfaRequiredError(refusal)) return;
        state.mfaToken = refusal.mfa_token;
        goTo(state, 'challenge');
      })
      .addMatcher(associateMfa.matchFulfilled, (state) => goTo(state, 'confirmEnroll'))
      .addMatcher(deleteAuthenticator.matchFulfilled, finish)
      .addMatcher(isAnyOf(associateMfa.matchRejected, deleteAuthenticator.matchRejected), (state, action) => {
        state.hasFailed = true;
        state.isUnanswered = state.currentStep === 'delete' && !isRefusal(action.payload);
      })
      .addMatcher(getAuthenticators.matchFulfilled, (state, { payload }) => {
        const active = findActive(payload)?.authenticatorId ?? null;
        // Another authenticator app may be wanted in place of the one in use: the list can't tell them apart.
        const isChanged = active !== state.activeAuthenticator;
        state.activeAuthenticator = active;
        if (!state.isUnanswered || !isChanged) return;
        const wanted = state.currentStep === 'delete' ? null : state.associatingAuthenticator;
        if (active !== wanted) return;
        state.associatingAuthenticator = null;
        finish(state);
      }),
  selectors: {
    selectStep: ({ currentStep }) => currentStep,
    selectMfaToken: ({ mfaToken }) => mfaToken,
    selectAssociatingAuthenticator: ({ associatingAuthenticator }) => associatingAuthenticator,
    selectHasFailed: ({ hasFailed }) => hasFailed,
    selectIsUnanswered: ({ isUnanswered }) => isUnanswered,
  },
});

declare module '../core/kitStore' {
  interface KitSections extends WithSlice<typeof mfaSlice> {}
}
addKitSection(mfaSlice);

export const { startAssociation, associate, startDeletion, cancelStep } = mfaSlice.actions;
export const { selectStep, selectMfaToken, selectAssociatingAuthenticator, selectHasFailed } =
  mfaSlice.selectors;
const { selectIsUnanswered } = mfaSlice.selectors;

// An enrolment that has ended, either way, may have changed the list; so may one whose answer was lost.
startKitListening({
  predicate: (action, now: KitState, before: KitState) =>
    selectStep(before) === 'confirmEnroll' &&
    (selectStep(now) === 'configure' || (login.matchRejected(action) && selectIsUnanswered(now))),
  effect: (_, { dispatch }) => {
    dispatch(mfaApi.util.invalidateTags(['Authenticator']));
  },
});
