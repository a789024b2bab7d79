import { configureStore, type Reducer, type ThunkAction, type UnknownAction } from '@reduxjs/toolkit';
import { setupListeners } from '@reduxjs/toolkit/query';
import { dynamicMiddleware, listenerMiddleware } from './listeners';
import { clearStore, rootReducer } from './rootReducer';

export type RootState = ReturnType<typeof rootReducer>;
export type AppStore = ReturnType<typeof configureAppStore>;
export type AppDispatch = AppStore['dispatch'];
export type AppThunk<Result = void> = ThunkAction<Result, RootState, undefined, UnknownAction>;

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** What a logout leaves in place. */
const keptOnClear = ['session', 'content', 'footerMenu', 'language', 'toast'];

const reducer: Reducer<RootState, UnknownAction> = (state, action) => {
  if (!state || !clearStore.match(action)) return rootReducer(state, action);
  const kept = Object.fromEntries(Object.entries(state).filter(([section]) => keptOnClear.includes(section)));
  return rootReducer(kept as unknown as RootState, action);
};

/** What survives a restart. Anything else in local storage was not put there by the app. */
const savedSections = ['offers', 'reactions'];

const isListOfTexts = (value: unknown) =>
  Array.isArray(value) && value.every((entry) => typeof entry === 'string');

/** Whether a saved field is of the kind its section expects, as far as the initial state tells. */
const isSound = (value: unknown, initial: unknown) => {
  if (initial === undefined || initial === null) return true;
  return Array.isArray(initial) ? isListOfTexts(value) : isRecord(initial) === isRecord(value);
};

/**
 * A saved section may lack fields that later versions added: it is laid over the section's initial state.
 * A damaged field would break its screen at each start.
 */
const withInitialState = (saved: Record<string, unknown>) => {
  const initial = rootReducer(undefined, { type: '@@initial' }) as unknown as Record<string, unknown>;
  return Object.fromEntries(
    savedSections.flatMap((section) => {
      const state = saved[section];
      const start = initial[section];
      if (!isRecord(state) || !isRecord(start)) return [];
      const sound = Object.entries(state).filter(([field, value]) => isSound(value, start[field]));
      return [[section, { ...start, ...Object.fromEntries(sound) }]];
    }),
  );
};

export const configureAppStore = (saved?: object) => {
  const store = configureStore({
    reducer,
    devTools: false,
    preloadedState: (saved ? withInitialState({ ...saved }) : undefined) as unknown as RootState,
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
