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

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const isListOfTexts = (value: unknown) =>
  Array.isArray(value) && value.every((entry) => typeof entry === 'string');

/** Whether a saved field is of the kind its section expects, as far as the initial state tells. */
const isSound = (value: unknown, initial: unknown) => {
  if (initial === undefined || initial === null) return true;
  return Array.isArray(initial) ? isListOfTexts(value) : isRecord(initial) === isRecord(value);
};

/**
 * The initial state of a section that survives a restart. What it has saved may lack fields that later versions
 * added, and is laid over the given state. A damaged field would break its screen at each start.
 */
export const savedOver =
  <State extends object>(section: keyof SavedState, initial: State) =>
  (): State => {
    const saved: unknown = fixSavedCompatibility()?.[section];
    const fields = isRecord(saved) ? Object.entries(saved) : [];
    const sound = fields.filter(([field, value]) =>
      isSound(value, (initial as Record<string, unknown>)[field]),
    );
    return { ...initial, ...Object.fromEntries(sound) };
  };
