/** A query that others wait for. */
export interface Requirement {
  currentData?: unknown;
  isError: boolean;
  isFetching: boolean;
  error?: unknown;
  refetch: () => unknown;
}

/** A question that can't be asked, for want of an earlier answer, has failed: trying again begins with that one. */
export const after = <State extends Requirement & { isUninitialized: boolean }>(
  required: Requirement[],
  query: State,
): State => {
  if (!query.isUninitialized) return query;
  const failed = required.filter(({ isError, currentData }) => isError && currentData === undefined);
  if (failed.length === 0) return query;
  return {
    ...query,
    isUninitialized: false,
    isError: true,
    error: failed[0]?.error,
    isFetching: failed.some(({ isFetching }) => isFetching),
    refetch: () => Promise.all(failed.map(({ refetch }) => refetch())),
  };
};
