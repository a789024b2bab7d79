type Comparator = '$eq' | '$ne' | '$gte' | '$lte';

/** A condition of the offer search: one comparison on a field, or conditions joined. */
export type FilterParam =
  | { $and: FilterParam[] }
  | { $or: FilterParam[] }
  | { [field: string]: { [Operator in Comparator]?: number | string } };
