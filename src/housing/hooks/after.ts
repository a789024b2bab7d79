interface Requirement {
  currentData?: unknown;
  isError: boolean;
  isFetching: boolean;
  refetch: () => unknown;
}

/** A question that can't be asked, for want of an earlier answer, has failed: trying again begins with that one. */
export const after = <State extends Requirement>(required: Requirement[], query: State): State => {
  const failed = required.filter(({ isError, currentData }) => isError && currentData === undefined);
  if (failed.length === 0) return query;
  return {
    ...query,
    isError: true,
    isFetching: failed.some(({ isFetching }) => isFetching),
    refetch: () => Promise.all(failed.map(({ refetch }) => refetch())),
  };
};
