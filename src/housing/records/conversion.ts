/** A truth value as the services write it. Taken for a boolean as it is, the text "0" would be a yes. */
export type Flag = boolean | 0 | 1 | '0' | '1';

/** A record as it comes over the wire: its dates are still texts, its truth values still flags. */
export type Sent<Value> = Value extends Date
  ? string
  : Value extends boolean
    ? Flag
    : Value extends object
      ? { [Member in keyof Value]: Sent<Value[Member]> }
      : Value;

export const mapBoolean = (value: unknown): boolean =>
  typeof value === 'boolean' ? value : value === '1' || value === 1;

/** Null when neither yes nor no was sent. */
export const booleanOrNull = (value: unknown): boolean | null =>
  /^(true|false|1|0)$/.test(String(value)) ? mapBoolean(value) : null;

/** The record with the named flags as booleans; one that wasn't sent is false. */
export const readFlags = <Value extends object, Name extends keyof Value>(
  record: Value | null | undefined,
  ...names: Name[]
) => {
  const flags = names.map((name) => [name, mapBoolean(record?.[name])]);
  return { ...record, ...Object.fromEntries(flags) } as Omit<Value, Name> & Record<Name, boolean>;
};

/** What stands for a missing date stays as it came. */
export const dateWhenPresent = <Missing extends null | undefined>(date: string | Missing): Date | Missing =>
  date ? new Date(date) : (date as Missing);

export const dateOrNull = (date: string | null | undefined): Date | null => (date ? new Date(date) : null);
