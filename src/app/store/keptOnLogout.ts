const kept = new Set<string>();

/** Has a logout leave this section of the store as it is. All others begin anew. */
export const keepOnLogout = <const Section extends { reducerPath: string }>(section: Section) => {
  kept.add(section.reducerPath);
  return section;
};

export const isKeptOnLogout = (reducerPath: string) => kept.has(reducerPath);
