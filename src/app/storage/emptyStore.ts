interface NamedStore {
  keys(): Promise<string[]>;
  remove(name: string): Promise<unknown>;
  clear(): Promise<unknown>;
}

/** Empties a store, or takes out only the names that begin with the prefix. */
export const emptyStore = async (store: NamedStore, prefix?: string) => {
  if (prefix === undefined) {
    try {
      await store.clear();
      return;
    } catch (error) {
      console.error('The store could not be cleared at once', error);
    }
  }
  const names = (await store.keys()).filter((name) => name.startsWith(prefix ?? ''));
  // One name that stays must not keep the others.
  const outcomes = await Promise.allSettled(names.map((name) => store.remove(name)));
  const failure = outcomes.find(({ status }) => status === 'rejected');
  if (failure) throw (failure as PromiseRejectedResult).reason;
};
