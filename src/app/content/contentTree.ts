import { number } from '@/app/request/conversion';
import type { ContentItem, ContentTree, PortalContent, Structure, StructureNode } from './contentItem';
import { withoutGaps } from './withoutGaps';

/** The first slug under which the structure lists the id. Either may be as sent: a text. */
export const getSlug = (structure: Structure, id: number): string | undefined =>
  Object.keys(structure).find((slug) => Number(structure[slug]?.id) === Number(id));

const mapRecord = <From, To>(record: Record<string, From | null>, map: (value: From) => To) =>
  Object.fromEntries(
    Object.entries(record).flatMap(([key, value]) => (value ? [[key, map(value)] as const] : [])),
  );

/**
 * Puts the portal's structure and the texts of its items together, for each language. Whatever odd form a part of them
 * has is mended here, or the part left out: nobody behind this has to ask.
 */
export const getAppContent = (structure: Structure, content: PortalContent): ContentTree => {
  const nodes = mapRecord(structure, withoutGaps);
  // Reversed: of several slugs for one id the first one holds.
  const slugs = new Map(
    Object.entries(nodes)
      .map(([slug, { id }]) => [number(id), slug] as const)
      .reverse(),
  );

  return mapRecord(content, (sent) => {
    const texts = mapRecord(sent, withoutGaps);
    const toItem = ({ subs, ...node }: StructureNode): ContentItem => {
      const id = number(node.id);
      const { elements, shortcut, ...fields } = { ...node, ...texts[id] };
      return {
        title: '',
        ...fields,
        id,
        shortcut: number(shortcut),
        elements: elements ? Object.values(elements) : undefined,
        items: Object.values(subs ?? [])
          .map(toItem)
          // A page may be missing in this language alone.
          .filter(({ title, elements, items }) => title || elements || items.length),
        slug: slugs.get(id),
      } as ContentItem;
    };
    return mapRecord(nodes, toItem);
  });
};
