/** A record as it comes over the wire: its dates are still texts. */
export type Sent<Value> = Value extends Date
  ? string
  : Value extends object
    ? { [Member in keyof Value]: Sent<Value[Member]> }
    : Value;

/** A truth value that the services write in any of these ways; read it with `mapBoolean`: the text "0" is true. */
export type Flag = boolean | 0 | 1 | '0' | '1' | null;

export const mapBoolean = (value: unknown): boolean =>
  typeof value === 'boolean' ? value : value === '1' || value === 1;

/** What stands for a missing date stays as it came. */
export const dateWhenPresent = <Missing extends null | undefined>(date: string | Missing): Date | Missing =>
  date ? new Date(date) : (date as Missing);

export const dateOrNull = (date: string | null | undefined): Date | null => (date ? new Date(date) : null);
