import type { ContentItem, ContentTree, PortalContent, Structure, StructureNode } from './contentItem';

/** The first slug under which the structure lists the id. */
export const getSlug = (structure: Structure, id: number): string | undefined =>
  Object.keys(structure).find((slug) => structure[slug]?.id === id);

/** Puts the portal's structure and the texts of its items together, for each language. */
export const getAppContent = (structure: Structure, content: PortalContent): ContentTree => {
  // Reversed: of several slugs for one id the first one holds.
  const slugs = new Map(
    Object.entries(structure)
      .map(([slug, { id }]) => [id, slug] as const)
      .reverse(),
  );

  const mapRecord = <From, To>(record: Record<string, From>, map: (value: From) => To) =>
    Object.fromEntries(Object.entries(record).map(([key, value]) => [key, map(value)]));

  return mapRecord(content, (texts) => {
    const toItem = ({ subs, ...node }: StructureNode): ContentItem =>
      ({
        ...node,
        ...texts[node.id],
        items: Object.values(subs ?? []).map(toItem),
        slug: slugs.get(node.id),
      }) as ContentItem;
    return mapRecord(structure, toItem);
  });
};
