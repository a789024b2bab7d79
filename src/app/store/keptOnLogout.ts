const kept = new Set<string>();

/** Has a logout leave this section of the store as it is. All others begin anew. */
export const keepOnLogout = ({ reducerPath }: { reducerPath: string }) => {
  kept.add(reducerPath);
};

export const isKeptOnLogout = (reducerPath: string) => kept.has(reducerPath);
