type Plain = Record<string, unknown>;

/** Any part of a record, at every depth. */
export type PartOf<T> = {
  [K in keyof T]?: T[K] extends Plain | undefined ? PartOf<T[K]> : T[K];
};

// A component may be an object too: only plain records without a React type mark are merged.
const isRecord = (value: unknown): value is Plain =>
  typeof value === 'object' &&
  value !== null &&
  Object.getPrototypeOf(value) === Object.prototype &&
  !('$$typeof' in value);

const merged = (base: Plain, overrides: Plain): Plain => {
  const result = { ...base };
  for (const [key, value] of Object.entries(overrides)) {
    const own = Object.hasOwn(base, key) ? base[key] : undefined;
    result[key] = isRecord(value) ? merged(isRecord(own) ? own : {}, value) : value;
  }
  return result;
};

/** A new record: keys of both merge at every depth, and plain values of the overrides win. */
export const merge = <T extends object>(base: T, overrides: object): T =>
  merged(base as Plain, overrides as Plain) as T;
