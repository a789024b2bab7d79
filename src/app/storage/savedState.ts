import { LocalStorageService } from './localStorageService';

const STORAGE_KEY = 'state';

type Sorting = object;

/** The interface state that survives a restart. */
export interface SavedState {
  offers?: {
    /** The chosen sorting per type of list. */
    activeSorting?: Record<string, Sorting | null | undefined>;
    offersView?: unknown;
  };
  reactions?: {
    actueelSorting?: unknown;
    historischSorting?: unknown;
    earlierSearches?: string[];
  };
}

/** The saved record; nothing when there is none or it can't be read. */
export const loadState = (): SavedState | undefined => {
  try {
    const saved: unknown = JSON.parse(LocalStorageService.get(STORAGE_KEY) ?? 'null');
    return typeof saved === 'object' && saved !== null && !Array.isArray(saved) ? saved : undefined;
  } catch {
    return undefined;
  }
};

/** Lays the given fields over the saved record. Losing one is not worth an error. */
export const saveState = (partial: SavedState) => {
  try {
    LocalStorageService.set(STORAGE_KEY, JSON.stringify({ ...loadState(), ...partial }));
  } catch {}
};

export const StateStorageService = { loadState, saveState };

/** The saved record to start with. Older versions saved one sorting of the offers instead of one per type. */
export const fixSavedCompatibility = (): SavedState | undefined => {
  const saved = StateStorageService.loadState();
  const activeSorting = saved?.offers?.activeSorting;
  if (!activeSorting?.label) return saved;
  return { ...saved, offers: { ...saved?.offers, activeSorting: { object: activeSorting } } };
};
