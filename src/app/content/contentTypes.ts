/** The values by which the portal names the kinds of its content. */
export const ElementType = { FUNCTIONALITY: 'functionality', PLUGIN: 'plugin', HTML: 'html' } as const;
export type ElementType = (typeof ElementType)[keyof typeof ElementType];

export const ContentItemType = {
  PAGE: 'page',
  INTERNAL_LINK: 'internalLink',
  SATELLITE_LINK: 'satelliteLink',
  EXTERNAL_LINK: 'externalLink',
} as const;
export type ContentItemType = (typeof ContentItemType)[keyof typeof ContentItemType];

export const ImageOrient = { Center: 0, Right: 1, Left: 2 } as const;
export type ImageOrient = (typeof ImageOrient)[keyof typeof ImageOrient];
