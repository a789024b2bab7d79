/*
 * Merges shared pictures with logos made from the name; on an equal key the logo wins, being
 * spread last.
 */
import { customerPictures, nameLogos } from '../base/customerPictures';
import type { SpriteMap } from '../base/themeRecord';

const ink = { line: '#a63c1f', paper: '#ffffff', accent: '#e8a13a' };

export const sprites: SpriteMap = {
  ...customerPictures(ink, '#fbe9e2', '#2b3a42'),
  ...nameLogos('Cindral', '#a63c1f'),
};
