/*
 * Combines the shared pictures, drawn in the customer's ink, with logos made from the name. The
 * logos come last and so win on equal keys.
 */
import { customerPictures, nameLogos } from '../base/customerPictures';
import type { SpriteMap } from '../base/themeRecord';

const ink = { line: '#3d5a80', paper: '#ffffff', accent: '#d9572f' };

export const sprites: SpriteMap = {
  ...customerPictures(ink, '#e3ebf5', '#293241'),
  ...nameLogos('Kestrin', '#3d5a80'),
};
