/** The query language of the offer search: a field compared with a value, or several of these joined. */
export type FilterParam =
  | { $and: FilterParam[] }
  | { $or: FilterParam[] }
  | { [field: string]: { [operator in '$eq' | '$ne' | '$gte' | '$lte']?: number | string } };
