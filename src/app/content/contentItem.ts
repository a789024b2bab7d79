import type { ContentItemType, ElementType, ImageOrient } from './contentTypes';

/** One element of a page, as the portal sends it. Its renderer knows which of the fields it has. */
export interface ContentElement {
  type: ElementType;
  /** Of a functionality its key and options, of a plugin its settings. */
  data?: Record<string, unknown>;
  /** Picks the renderer. */
  contentType?: string;
  listType?: string;
  /** The element as the portal rendered it. */
  html?: string;
  fields?: {
    header?: string;
    subheader?: string;
    bodytext?: string;
    imageorient?: ImageOrient;
    bkg_class?: string;
    tx_youtubevideo_url?: string;
    pi_flexform?: Record<string, unknown>;
    [field: string]: unknown;
  };
  params?: { showPaper?: boolean };
}

/** A page, menu entry or link of the portal, in one language. */
export interface ContentItem {
  id: number;
  title: string;
  type?: ContentItemType;
  /** Under which the portal's structure lists the item, if it does. */
  slug?: string;
  items: ContentItem[];
  elements?: ContentElement[];
  params?: { iconName?: string; iconLibrary?: string; showPaper?: boolean };
  /** Of an internal link: the id of the item it leads to. */
  shortcut?: number;
  url?: string;
  isSatelliteLink?: boolean;
  loginRequired?: boolean;
  /** Addresses of pictures; the first one heads the page. */
  media?: string[];
}

export interface StructureNode {
  id: number;
  subs?: Record<string, StructureNode> | StructureNode[];
  [field: string]: unknown;
}

/** The portal's tree of ids, by slug. */
export type Structure = Record<string, StructureNode>;

/** What the portal sends of its items: language, then id, then fields. */
export type PortalContent = Record<string, Record<string, Record<string, unknown>>>;

/** Language, then slug. */
export type ContentTree = Record<string, Record<string, ContentItem>>;
