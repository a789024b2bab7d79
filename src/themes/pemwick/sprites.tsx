/*
 * Fills the sprite map from the shared pictures, then spreads the name logos last, so theirs win
 * on an equal key.
 */
import { customerPictures, nameLogos } from '../base/customerPictures';
import type { SpriteMap } from '../base/themeRecord';

const ink = { line: '#6a3d7c', paper: '#ffffff', accent: '#d99a2b' };

export const sprites: SpriteMap = {
  ...customerPictures(ink, '#f0e6f4', '#3f2350'),
  ...nameLogos('Pemwick', '#6a3d7c'),
};
