/*
 * Keeps the step that the two-factor flow has reached, the method being set up and the proof of
 * access, and registers them as a section of the kit store. User actions move forward and back
 * through a history; login, set-up and deletion results move on through matchers, which leave that
 * history alone until the flow ends. A login result counts when its audience is 'mfa'. Setting up
 * runs from confirmAccess to confirmEnroll and back to configure, deleting from confirmAccess to
 * delete, with challenge in between when a second factor is asked for.
 */
import { createSlice, type PayloadAction, type WithSlice } from '@reduxjs/toolkit';
import { addKitSection, forgetUser, type KitState, startKitListening } from '../core/kitStore';
import { isMfaRequiredError } from '../matching/loginGrant';
import { qabApi } from '../matching/qabApi';
import { mfaEndpoints, mfaUtil } from './mfaApi';
import type { MfaMethod, MfaStep } from './model';

export interface MfaState {
  currentStep: MfaStep;
  /** The steps to go back to, the last one on top. */
  history: MfaStep[];
  /** Stands for a proof that is under way, or that was given. */
  mfaToken: string | null;
  /** The method being set up. */
  associatingAuthenticator: MfaMethod | null;
}

const initialState: MfaState = {
  currentStep: 'configure',
  history: [],
  mfaToken: null,
  associatingAuthenticator: null,
};

const goTo = (state: MfaState, step: MfaStep) => {
  state.history.push(state.currentStep);
  state.currentStep = step;
};

const finish = (state: MfaState) => {
  state.history = [];
  state.currentStep = 'configure';
};

interface LoginMeta {
  meta: { arg: { originalArgs: { audience?: string } } };
}

/** Only grants for this purpose move the steps; the app's own logins don't. */
const isForMfa = ({ meta }: LoginMeta) => meta.arg.originalArgs.audience === 'mfa';

/** The way through switching two-factor authentication on, changing it and switching it off. */
const mfaSlice = createSlice({
  name: 'mfa',
  initialState,
  reducers: {
    startAssociation: (state) => {
      // Outside configure this does nothing, so a repeated click can't push a second entry onto
      // the history.
      if (state.currentStep === 'configure') goTo(state, 'associate');
    },
    associate: (state, { payload }: PayloadAction<MfaMethod>) => {
      state.associatingAuthenticator = payload;
      goTo(state, 'confirmAccess');
    },
    startDeletion: (state) => {
      if (state.currentStep === 'configure') goTo(state, 'confirmAccess');
    },
    cancelStep: (state) => {
      state.currentStep = state.history.pop() ?? 'configure';
      // The method survives a return to the list only. Kept on the way to configure, it would send
      // a later deletion to confirmEnroll, as the login matcher decides by it.
      if (state.currentStep !== 'associate') state.associatingAuthenticator = null;
    },
  },
  extraReducers: (builder) => {
    builder
      .addCase(forgetUser, () => initialState)
      .addMatcher(qabApi.endpoints.login.matchFulfilled, (state, action) => {
        if (!isForMfa(action)) return;
        if (state.currentStep === 'confirmAccess' || state.currentStep === 'challenge') {
          state.mfaToken = action.payload.accessToken;
          // Assigned without a push, so a confirmed step can't be returned to: with a history of
          // configure, associate, cancelling from confirmEnroll lands on associate.
          state.currentStep = state.associatingAuthenticator ? 'confirmEnroll' : 'delete';
        } else if (state.currentStep === 'confirmEnroll') {
          state.associatingAuthenticator = null;
          finish(state);
        }
      })
      .addMatcher(qabApi.endpoints.login.matchRejected, (state, action) => {
        const data = action.payload?.data;
        // Other refusals, such as a wrong password, leave step and token as they are; a demand for
        // a second factor brings the token for the challenge.
        if (!isForMfa(action) || state.currentStep !== 'confirmAccess' || !isMfaRequiredError(data)) return;
        state.mfaToken = data.mfa_token;
        state.currentStep = 'challenge';
      })
      .addMatcher(mfaEndpoints.associateMfa.matchFulfilled, (state) => {
        state.currentStep = 'confirmEnroll';
      })
      .addMatcher(mfaEndpoints.deleteAuthenticator.matchFulfilled, finish);
  },
  selectors: {
    selectStep: ({ currentStep }) => currentStep,
    selectMfaToken: ({ mfaToken }) => mfaToken,
    selectAssociatingAuthenticator: ({ associatingAuthenticator }) => associatingAuthenticator,
  },
});

declare module '../core/kitStore' {
  interface KitSections extends WithSlice<typeof mfaSlice> {}
}
addKitSection(mfaSlice);

export const { startAssociation, associate, startDeletion, cancelStep } = mfaSlice.actions;
export const { selectStep, selectMfaToken, selectAssociatingAuthenticator } = mfaSlice.selectors;

// A finished or abandoned set-up may have changed which method is in use.
startKitListening({
  // The section may be absent from the earlier state, hence the optional access.
  predicate: (_, now: KitState, before: KitState) =>
    before.mfa?.currentStep === 'confirmEnroll' && now.mfa.currentStep === 'configure',
  effect: (_, { dispatch }) => {
    dispatch(mfaUtil.invalidateTags(['Authenticator']));
  },
});
