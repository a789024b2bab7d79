/*
 * Joins the store's sections into one reducer and defines the action that clears them. A slice
 * stands in the state under its own name, the content and user reducers under the keys given here.
 */
import { combineSlices, createAction } from '@reduxjs/toolkit';
import { contentReducer } from '@/app/content/contentSlice';
import { userReducer } from '@/app/session/userSlice';
import { backdropSlice } from './sections/backdrop';
import { dialogSlice } from './sections/dialog';
import { errorSlice } from './sections/error';
import { fetchInterceptorErrorSlice } from './sections/fetchInterceptorError';
import { footerMenuSlice } from './sections/footerMenu';
import { languageSlice } from './sections/language';
import { logoutDrawerSlice } from './sections/logoutDrawer';
import { pushNotificationsSlice } from './sections/pushNotifications';
import { ratingSlice } from './sections/rating';
import { sessionSlice } from './sections/session';
import { toastSlice } from './sections/toast';

/** Sections that features add when their code loads; each declares its own member here. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by declaration merging
export interface LazyLoadedSlices {}

/**
 * The last call adds types and no reducers: a lazy section counts as possibly undefined until its
 * slice is injected.
 */
export const rootReducer = combineSlices(
  dialogSlice,
  errorSlice,
  footerMenuSlice,
  languageSlice,
  backdropSlice,
  pushNotificationsSlice,
  logoutDrawerSlice,
  sessionSlice,
  fetchInterceptorErrorSlice,
  toastSlice,
  { content: contentReducer },
  ratingSlice,
  { user: userReducer },
).withLazyLoadedSlices<LazyLoadedSlices>();

/**
 * Dispatched by `clearMemory`. Sections registered with `keepOnLogout` stay as they are.
 */
export const clearStore = createAction('CLEAR_STORE');
