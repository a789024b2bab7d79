/*
 * Draws the shared customer pictures in the customer's own colours and makes its logos from its
 * name.
 */
import { customerPictures, nameLogos } from '../base/customerPictures';
import type { SpriteMap } from '../base/themeRecord';

/**
 * Line and accent repeat primary and accent-01 from look.ts.
 */
const ink = { line: '#2f6b3c', paper: '#ffffff', accent: '#d9a441' };

export const sprites: SpriteMap = {
  ...customerPictures(ink, '#e4f0e4', '#21452b'),
  ...nameLogos('Glenvar', '#2f6b3c'),
};
