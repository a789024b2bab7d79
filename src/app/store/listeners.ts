import {
  createDynamicMiddleware,
  createListenerMiddleware,
  type Middleware,
  type TypedStartListening,
} from '@reduxjs/toolkit';
import type { AppDispatch, RootState } from './store';

export const listenerMiddleware = createListenerMiddleware();
export const dynamicMiddleware = createDynamicMiddleware();

export const startAppListening = listenerMiddleware.startListening as TypedStartListening<
  RootState,
  AppDispatch
>;

/** Empties a client's request cache. */
type CacheReset = (dispatch: AppDispatch) => void;
const cacheResets = new Set<CacheReset>();

/** Adds an API client's middleware to the running store, with the reset that each logout runs. */
export const addAppMiddleware = (middleware: Middleware, reset: CacheReset) => {
  dynamicMiddleware.addMiddleware(middleware);
  cacheResets.add(reset);
};

export const resetRequestCaches = (dispatch: AppDispatch) => {
  for (const reset of cacheResets) reset(dispatch);
};
