import { type AanbodResponse, keyOfAdvert } from '../records/advertentie';

/** The pages of a search as one list. What a later page repeats keeps its place, as it is by now. */
export const joinPages = <Item extends Parameters<typeof keyOfAdvert>[0]>(
  pages: AanbodResponse<Item>[],
): AanbodResponse<Item> => ({
  data: [...new Map(pages.flatMap(({ data }) => data.map((item) => [keyOfAdvert(item), item]))).values()],
  _metadata: pages.at(-1)!._metadata,
});
