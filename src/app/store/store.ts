/*
 * Builds the Redux store. Its reducer passes actions straight to the root reducer, except the
 * clearing one, for which it first strips the state down to the sections kept on logout.
 */
import { configureStore, type Reducer, type ThunkAction, type UnknownAction } from '@reduxjs/toolkit';
import { setupListeners } from '@reduxjs/toolkit/query';
import { isKeptOnLogout } from './keptOnLogout';
import { dynamicMiddleware, listenerMiddleware } from './listeners';
import { clearStore, rootReducer } from './rootReducer';

export type RootState = ReturnType<typeof rootReducer>;
export type AppStore = ReturnType<typeof configureAppStore>;
export type AppDispatch = AppStore['dispatch'];
export type AppThunk<Result = void> = ThunkAction<Result, RootState, undefined, UnknownAction>;

const reducer: Reducer<RootState, UnknownAction> = (state, action) => {
  if (!state || !clearStore.match(action)) return rootReducer(state, action);
  const kept = Object.fromEntries(Object.entries(state).filter(([section]) => isKeptOnLogout(section)));
  // The cast hides that the stripped sections are absent from this object.
  return rootReducer(kept as unknown as RootState, action);
};

export const configureAppStore = () => {
  const store = configureStore({
    reducer,
    devTools: false,
    // These two stand before the standard middleware, so they meet an action, or a thunk that is
    // still a function, first.
    middleware: (standard) =>
      [
        listenerMiddleware.middleware,
        dynamicMiddleware.middleware,
        ...standard({ serializableCheck: false, immutableCheck: false }),
      ] as unknown as ReturnType<typeof standard>,
  });
  setupListeners(store.dispatch);
  return store;
};
