/*
 * Draws the app's own pictures as line art and finds the picture that belongs to a name. A path
 * goes through the icon and drawing helpers into a sprite component, which is kept in the app's
 * map under its key. A lookup asks the customer's map first, so a customer replaces a picture by
 * using the same key.
 */
import type { ReactNode } from 'react';
import { sprite } from '@/themes/base/sprite';
import type { SpriteComponent, SpriteMap } from '@/themes/base/themeRecord';

/** A line drawing in the colour of the text around it. */
const drawing = (size: number, width: number, lines: ReactNode) =>
  sprite(
    size,
    size,
    <g fill="none" stroke="currentColor" strokeWidth={width} strokeLinecap="round" strokeLinejoin="round">
      {lines}
    </g>,
  );

/**
 * The paths use coordinates up to 24, matching the size passed on. The width changes the line
 * alone: 2.6 makes the bold link, 1.6 the finer fingerprint.
 */
const icon = (path: string, width = 1.8) => drawing(24, width, <path d={path} />);

/**
 * Shared by the normal and the bold link icon, so a change here alters both.
 */
const externalLink = 'M13 4h7v7M20 4l-9 9M17 14v4a2 2 0 0 1-2 2H6a2 2 0 0 1-2-2V9a2 2 0 0 1 2-2h4';

/** The app's own pictures, the same for every customer. */
const appImages: SpriteMap = {
  home: icon('M3 11.5 12 4l9 7.5M5.5 9.5V20h13V9.5M10 20v-5.5h4V20'),
  reactions: icon(
    'M9 4.5H6.5a2 2 0 0 0-2 2V19a2 2 0 0 0 2 2h11a2 2 0 0 0 2-2V6.5a2 2 0 0 0-2-2H15M9 3h6v3.5H9zM8.5 13.5l2.5 2.5 4.5-5',
  ),
  contact: icon(
    'M5 4.5h14a2 2 0 0 1 2 2V15a2 2 0 0 1-2 2h-7l-5 4v-4H5a2 2 0 0 1-2-2V6.5a2 2 0 0 1 2-2zM7.5 9h9M7.5 12.5h6',
  ),
  profile: icon('M12 12a4 4 0 1 0 0-8 4 4 0 0 0 0 8zM4.5 20.5c.4-3.5 3.3-5.5 7.5-5.5s7.1 2 7.5 5.5'),
  more: icon('M4 7h16M4 12h16M4 17h16'),
  arrowToRight: icon('M9 5l7 7-7 7'),
  externalLink: icon(externalLink),
  externalLinkBold: icon(externalLink, 2.6),
  fingerprint: icon(
    'M6 6.2A8.5 8.5 0 0 1 20.5 12v2.5M3.8 9.5A8.5 8.5 0 0 0 3.5 12v2M6.5 17.5c.4-1.5.5-3.5.5-5.5a5 5 0 0 1 10 0c0 2.5-.2 4.5-.7 6.5M12 12c0 3.5-.5 6.5-1.7 9M14.5 16.5c-.2 1.5-.5 3-1 4.5',
    1.6,
  ),
  face: icon(
    'M3.5 8V5.5a2 2 0 0 1 2-2H8M16 3.5h2.5a2 2 0 0 1 2 2V8M20.5 16v2.5a2 2 0 0 1-2 2H16M8 20.5H5.5a2 2 0 0 1-2-2V16M8.5 9v1.5M15.5 9v1.5M12 9v4h-1M8.5 15.5c2 1.7 5 1.7 7 0',
  ),
  inlogvoorkeur: icon(
    'M5 10.5h14a1.5 1.5 0 0 1 1.5 1.5v7.5A1.5 1.5 0 0 1 19 21H5a1.5 1.5 0 0 1-1.5-1.5V12A1.5 1.5 0 0 1 5 10.5zM7.5 10.5V7.5a4.5 4.5 0 0 1 9 0v3M8 15.8v.1M12 15.8v.1M16 15.8v.1',
  ),
  myoffers: icon('M3.5 11 12 4l8.5 7M6 9.5V20h12V9.5M9 14.5l2.2 2.2 4-4.4'),
  filteredoutoffers: icon('M4 5h16l-6.2 7.2V19l-3.6-2v-4.8zM17 15l4 4M21 15l-4 4'),
  unsuitableoffers: icon('M3.5 11 12 4l8.5 7M6 9.5V20h12V9.5M9.8 12.3l4.4 4.4M14.2 12.3l-4.4 4.4'),
  errorPageImage: drawing(
    96,
    4,
    <path d="M10 48 48 14l38 34M20 40v42h56V40M38 54v.1M58 54v.1M37 71c5.5-6.5 16.5-6.5 22 0" />,
  ),
  // The dial of the vault stands where its pointer is laid over it.
  onboardingvault: drawing(
    120,
    4,
    <>
      <path d="M4 44 54 8l50 36M13 38v68a5 5 0 0 0 5 5h72a5 5 0 0 0 5-5V38M95 58h6v10h-6M95 84h6v10h-6" />
      <circle cx="54" cy="69" r="25" />
      <path d="M54 48v3M54 87v3M33 69h3M72 69h3" strokeWidth="3" />
    </>,
  ),
  onboardingvaultpointer: drawing(30, 3, <path d="M15 15V5M15 19a4 4 0 1 0 0-8 4 4 0 0 0 0 8z" />),
};

/** The picture of a name such as "logo-header": the customer's, else the app's own. */
export const findImage = (name: string, sprites: SpriteMap): SpriteComponent | undefined => {
  // Keys hold no hyphens: "logo-header" is looked up as "logoheader". Letter case is kept, so
  // "errorPageImage" has to be written exactly so.
  const key = name.replaceAll('-', '');
  // Own keys alone count, so a name such as "constructor" gives undefined and not an inherited
  // function.
  return [sprites, appImages].find((images) => Object.hasOwn(images, key))?.[key];
};
