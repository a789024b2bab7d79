/** Reads a value as it came over the wire, in whatever form that was. */
export type Reader<Value> = (sent: unknown) => Value;

/** True for texts, records of nothing else, and what the app only passes on. */
type StaysAsSent<Value> = unknown extends Value
  ? true
  : NonNullable<Value> extends string
    ? true
    : NonNullable<Value> extends boolean | number | Date | readonly unknown[]
      ? false
      : {
          [Member in keyof NonNullable<Value>]-?: StaysAsSent<NonNullable<Value>[Member]>;
        }[keyof NonNullable<Value>];

/** One for each other member, as none may be forgotten; the rest can have one. */
type Readers<Value> = {
  [Member in keyof Value as StaysAsSent<Value[Member]> extends true ? never : Member]-?: Reader<
    Value[Member]
  >;
} & { [Member in keyof NoInfer<Value>]?: Reader<NoInfer<Value>[Member]> };

/** The record has all members that were sent. Where there was none, those with a reader are as it reads nothing. */
export const record = <Value extends object>(readers: Readers<Value>): Reader<Value> => {
  const named = Object.entries<Reader<unknown>>(readers);
  return (sent) => {
    const members = { ...(sent as Record<string, unknown>) };
    for (const [name, read] of named) members[name] = read(members[name]);
    return members as Value;
  };
};

/**
 * A list that lost an item comes as a record with numbers for names; what is no list at all is an empty one. Items that
 * are null, or read as null, are left out.
 */
export const list =
  <Item>(read: Reader<Item | null> = (item) => item as Item): Reader<Item[]> =>
  (sent) =>
    Object.entries(typeof sent === 'object' && sent ? sent : {})
      .map(([name, item]) => (item === null || !/^\d+$/.test(name) ? null : read(item)))
      .filter((item) => item !== null);

/** What stands for a missing value stays as it came. */
export const whenPresent =
  <Value>(read: Reader<Value>): Reader<Value | null | undefined> =>
  (sent) =>
    sent ? read(sent) : (sent as null | undefined);

/** Null when there is none that can be read. Browsers find a day in almost any text, such as "0" or "-0001-11-30". */
export const date: Reader<Date | null> = (sent) => {
  const moment = new Date(/^\d{4}-/.test(String(sent)) ? String(sent) : Number.NaN);
  return Number.isNaN(moment.getTime()) ? null : moment;
};

/** It may come as a text. Where there is none it stays absent: the record's type tells which are always there. */
export const number: Reader<number> = (sent) => {
  const value = typeof sent === 'string' ? Number(sent.trim() || Number.NaN) : sent;
  return (Number.isNaN(value) ? null : value) as number;
};

/** Taken for a boolean as it is, the text "0" would be a yes. */
export const mapBoolean: Reader<boolean> = (sent) =>
  typeof sent === 'boolean' ? sent : sent === '1' || sent === 1;

/** A switch of the portal, which is on unless something says no. */
export const isOn: Reader<boolean> = (sent) => Boolean(sent) && sent !== '0' && sent !== 'false';

/** Null when neither yes nor no was sent. */
export const booleanOrNull: Reader<boolean | null> = (sent) =>
  /^(true|false|1|0)$/.test(String(sent)) ? mapBoolean(sent) : null;
