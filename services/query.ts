/** What a filter compares with: one path and one operator, or a list of filters joined. */
export type Filter = { [path: string]: unknown };

const NUMERIC = /^[+-]?\d+(\.\d+)?$/;
const ISO_DATE = /^\d{4}-\d{2}-\d{2}T/;

/** The values under a dotted path; a list on the way counts with each of its elements. */
const valuesAt = (value: unknown, names: string[]): unknown[] => {
  const [name, ...rest] = names;
  if (name === undefined) return [value];
  if (Array.isArray(value)) {
    return name === 'length' ? [value.length] : value.flatMap((element) => valuesAt(element, names));
  }
  return typeof value === 'object' && value !== null
    ? valuesAt((value as Record<string, unknown>)[name], rest)
    : [undefined];
};

const asNumber = (value: unknown) => {
  if (typeof value === 'number') return value;
  return typeof value === 'string' && NUMERIC.test(value) ? Number(value) : undefined;
};

/** A number, or a date as a moment: what has an order. */
const asOrdered = (value: unknown) =>
  asNumber(value) ?? (typeof value === 'string' && ISO_DATE.test(value) ? Date.parse(value) : undefined);

const isMissing = (value: unknown) => value === undefined || value === null;

/** Numbers equal numeric texts ("0.00" is 0); other values compare as texts. */
const equals = (value: unknown, wanted: unknown) => {
  if (isMissing(value)) return false;
  const [number, wantedNumber] = [asNumber(value), asNumber(wanted)];
  return number !== undefined && wantedNumber !== undefined
    ? number === wantedNumber
    : String(value) === String(wanted);
};

const ordered = (value: unknown, wanted: unknown, holds: (value: number, wanted: number) => boolean) => {
  const [left, right] = [asOrdered(value), asOrdered(wanted)];
  return left !== undefined && right !== undefined && holds(left, right);
};

const compares = (values: unknown[], operator: string, wanted: unknown): boolean => {
  switch (operator) {
    case '$eq':
      return values.some((value) => equals(value, wanted));
    case '$ne':
      return !values.some((value) => equals(value, wanted));
    case '$in':
      return Array.isArray(wanted) && wanted.some((one) => values.some((value) => equals(value, one)));
    case '$gte':
      return values.some((value) => ordered(value, wanted, (left, right) => left >= right));
    case '$lte':
      return values.some((value) => ordered(value, wanted, (left, right) => left <= right));
    default:
      throw new Error(`Unknown operator ${operator}`);
  }
};

export const matches = (record: unknown, filter: Filter | null | undefined): boolean =>
  Object.entries(filter ?? {}).every(([path, condition]) => {
    if (path === '$and') return (condition as Filter[]).every((part) => matches(record, part));
    if (path === '$or') return (condition as Filter[]).some((part) => matches(record, part));
    const values = valuesAt(record, path.split('.'));
    return Object.entries(condition as object).every(([operator, wanted]) =>
      compares(values, operator, wanted),
    );
  });

const collator = new Intl.Collator('nl', { numeric: true });

const compareValues = (left: unknown, right: unknown) => {
  const [first, second] = [asOrdered(left), asOrdered(right)];
  return first !== undefined && second !== undefined
    ? first - second
    : collator.compare(String(left), String(right));
};

/** A sorted copy. Records without a value come last in both directions; ties go by id. */
export const sortBy = <T extends { id: number }>(
  records: T[],
  path: string,
  direction: 'asc' | 'desc',
): T[] => {
  const names = path.split('.');
  const sign = direction === 'desc' ? -1 : 1;
  return records
    .map((record) => ({ record, value: valuesAt(record, names)[0] }))
    .sort((left, right) => {
      const [leftMissing, rightMissing] = [isMissing(left.value), isMissing(right.value)];
      if (leftMissing || rightMissing) {
        return Number(leftMissing) - Number(rightMissing) || left.record.id - right.record.id;
      }
      return sign * compareValues(left.value, right.value) || left.record.id - right.record.id;
    })
    .map(({ record }) => record);
};

/** A slice of a list, and the number of pages it has. */
export const paginate = <T>(records: T[], page: number, limit: number) => ({
  data: records.slice(page * limit, (page + 1) * limit),
  pageCount: limit > 0 ? Math.ceil(records.length / limit) : 0,
});
