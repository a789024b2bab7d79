const range = (first: number, last: number) =>
  Array.from({ length: Math.max(last - first + 1, 0) }, (_, index) => first + index);

/** What a row of at most seven entries shows: page numbers, and a gap where pages are left out. */
export const getPageEntries = (page: number, pages: number): (number | 'gap')[] => {
  if (pages <= 5) return range(1, pages);
  if (page <= 3) return [...range(1, 4), 'gap', pages];
  if (page >= pages - 2) return [1, 'gap', ...range(pages - 3, pages)];
  return [1, 'gap', page - 1, page, page + 1, 'gap', pages];
};
