/*
 * Spreads the shared pictures in the customer's ink first and the name logos after them, so a logo
 * wins where both have the same key.
 */
import { customerPictures, nameLogos } from '../base/customerPictures';
import type { SpriteMap } from '../base/themeRecord';

const ink = { line: '#8a2f55', paper: '#ffffff', accent: '#d9a32b' };

export const sprites: SpriteMap = {
  ...customerPictures(ink, '#f7e5ed', '#4b1f36'),
  ...nameLogos('Jessamor', '#8a2f55'),
};
