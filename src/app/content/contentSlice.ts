/*
 * Keeps the portal's content in the store and loads it. loadContent fetches texts and structure
 * together and dispatches setContent, from which the reducer builds the tree by language and slug.
 * The loading flag admits one load at a time, and initialized decides what a failure means: an
 * error on an empty store, a mere log entry when there is content.
 */
import { createReducer } from '@reduxjs/toolkit';
import { getConfig } from '@/app/config/config';
import { userLoadAvatarDetails } from '@/app/session/userSlice';
import { keepOnLogout } from '@/app/store/keptOnLogout';
import { setError } from '@/app/store/sections/error';
import type { AppThunk } from '@/app/store/store';
import type { ContentTree, PortalContent, Structure } from './contentItem';
import { getAppContent } from './contentTree';
import { DataService } from './dataService';

export const CONTENT_ADD = 'CONTENT_ADD';
export const CONTENT_LOADING = 'CONTENT_LOADING';
export const CONTENT_NOT_LOADING = 'CONTENT_NOT_LOADING';
export const ENVIRONMENT_NOT_AVAILABLE = 'ENVIRONMENT_NOT_AVAILABLE';
export const SERVICE_NOT_AVAILABLE = 'SERVICE_NOT_AVAILABLE';

export interface ContentState {
  /** Whether there is content to show. */
  initialized: boolean;
  loading: boolean;
  /** False after a failed load from a test or acceptance portal. */
  isEnvironmentAvailable: boolean;
  /** False after a failed load from any other portal. */
  isServiceAvailable: boolean;
  /**
   * As sent, with its ids perhaps as texts, and added to by each load.
   */
  structure: Structure;
  /**
   * Built from the latest answer alone, so a slug that is no longer sent disappears here while
   * structure keeps it.
   */
  content: ContentTree;
}

const initialState: ContentState = {
  initialized: false,
  loading: false,
  isEnvironmentAvailable: true,
  isServiceAvailable: true,
  structure: {},
  content: {},
};

export const setContent = (content: PortalContent, structure: Structure) =>
  ({ type: CONTENT_ADD, data: { content, structure } }) as const;
export const contentLoading = () => ({ type: CONTENT_LOADING }) as const;
export const contentNotLoading = () => ({ type: CONTENT_NOT_LOADING }) as const;
export const environmentNotAvailable = () => ({ type: ENVIRONMENT_NOT_AVAILABLE }) as const;
export const serviceNotAvailable = () => ({ type: SERVICE_NOT_AVAILABLE }) as const;

export const contentReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(CONTENT_ADD, (state, { data }: ReturnType<typeof setContent>) => ({
      ...state,
      initialized: true,
      structure: { ...state.structure, ...data.structure },
      content: getAppContent(data.structure, data.content),
    }))
    .addCase(CONTENT_LOADING, (state) => {
      state.loading = true;
    })
    .addCase(CONTENT_NOT_LOADING, (state) => {
      state.loading = false;
    })
    .addCase(ENVIRONMENT_NOT_AVAILABLE, (state) => {
      state.isEnvironmentAvailable = false;
    })
    .addCase(SERVICE_NOT_AVAILABLE, (state) => {
      state.isServiceAvailable = false;
    });
});

keepOnLogout({ reducerPath: 'content' });

/** Loads the portal's content; content that is there stays until the new one has come. */
export const loadContent =
  (version: string, namespace = 'app', path?: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // Nothing is awaited between this check and the dispatch, so two calls cannot both pass. It
    // stands before the try, as the finally would otherwise end the loading of the other call.
    if (getState().content.loading) return;
    dispatch(contentLoading());
    try {
      const query = { version, namespace, path };
      // Both or nothing: if either request fails, no tree is built from a half answer.
      const [{ content }, { structure }] = await Promise.all([
        DataService.getContent(query),
        DataService.getStructure(query),
      ]);
      if (content && structure) dispatch(setContent(content, structure));
      else if (!getState().content.initialized) throw new Error('The portal answered without its content');
    } catch (error) {
      if (getState().content.initialized) {
        console.error('The content could not be loaded anew', error);
        return;
      }
      // Matches a host such as portal-test.example.org, but not portal.example.org or
      // test.example.org, as the hyphen is needed.
      const isTrial = /-(acc|test)\./.test(getConfig().endpoint);
      dispatch(isTrial ? environmentNotAvailable() : serviceNotAvailable());
      dispatch(setError(error instanceof Error ? error : new Error(String(error))));
    } finally {
      // Runs also after the return above. If loading stayed true, each later load would end at the
      // first check.
      dispatch(contentNotLoading());
    }
  };

/** What the app shows of the portal and of the user, at the start and after each logout. */
export const initializeContent = (): AppThunk<Promise<void>> => async (dispatch) => {
  // loadContent catches its own failures, so a failed request for content does not reject this.
  await Promise.all([dispatch(loadContent(getConfig().version)), dispatch(userLoadAvatarDetails())]);
};
