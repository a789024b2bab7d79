import {
  type Action,
  combineSlices,
  configureStore,
  createAction,
  createDynamicMiddleware,
  createListenerMiddleware,
  type Middleware,
  type Reducer,
  type TypedStartListening,
} from '@reduxjs/toolkit';
import { setupListeners } from '@reduxjs/toolkit/query';
import { createContext } from 'react';
import {
  createDispatchHook,
  createSelectorHook,
  createStoreHook,
  type ReactReduxContextValue,
} from 'react-redux';
import { customerSlice } from './customer';
import { customerAuthSlice } from './customerAuth';
import { customerConfigurationSlice } from './customerConfiguration';

/** Sections that kits add when their code loads; each declares its own member here. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by declaration merging
export interface KitSections {}

const reducer = combineSlices(
  customerSlice,
  customerAuthSlice,
  customerConfigurationSlice,
).withLazyLoadedSlices<KitSections>();

/** Whoever knows a section has loaded the code that adds it. */
export type KitState = ReturnType<typeof reducer> & KitSections;

const listeners = createListenerMiddleware();
const apiMiddleware = createDynamicMiddleware();

/** The account kits keep a store of their own, apart from the app's. Passwords pass through: no dev tools. */
export const kitStore = configureStore({
  reducer: reducer as unknown as Reducer<KitState>,
  devTools: false,
  middleware: (standard) =>
    [
      listeners.middleware,
      apiMiddleware.middleware,
      ...standard({ serializableCheck: false, immutableCheck: false }),
    ] as unknown as ReturnType<typeof standard>,
});

setupListeners(kitStore.dispatch);

export type KitDispatch = typeof kitStore.dispatch;

export const startKitListening = listeners.startListening as TypedStartListening<KitState, KitDispatch>;

export const KitContext = createContext<ReactReduxContextValue<KitState, Action> | null>(null);
export const useKitStore = createStoreHook(KitContext);
export const useKitDispatch = createDispatchHook(KitContext).withTypes<KitDispatch>();
export const useKitSelector = createSelectorHook(KitContext).withTypes<KitState>();

const sectionAdded = createAction<string>('kits/sectionAdded');

interface Section {
  reducerPath: string;
  reducer: Reducer;
}

export const addKitSection = ({ reducerPath, reducer: sectionReducer }: Section) => {
  reducer.inject({ reducerPath, reducer: sectionReducer } as never);
  // A new section has its state after the next action.
  kitStore.dispatch(sectionAdded(reducerPath));
};

/** The user has gone, or another one logs in: nothing that was asked for the former one may be shown. */
export const forgetUser = createAction('kits/forgetUser');

interface KitApi extends Section {
  middleware: Middleware;
  util: { resetApiState: () => Action };
}

/** Adds an API client. What it holds goes with its user, unless everyone gets the same answers. */
export const addKitApi = (api: KitApi, { isPublic = false } = {}) => {
  apiMiddleware.addMiddleware(api.middleware);
  addKitSection(api);
  if (isPublic) return;
  startKitListening({
    actionCreator: forgetUser,
    effect: (_, { dispatch }) => {
      dispatch(api.util.resetApiState());
    },
  });
};
