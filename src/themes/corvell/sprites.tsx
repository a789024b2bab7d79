/*
 * Combines pictures in this customer's colours with name logos, which are spread last and so take
 * precedence.
 */
import { customerPictures, nameLogos } from '../base/customerPictures';
import type { SpriteMap } from '../base/themeRecord';

const ink = { line: '#0f6e6e', paper: '#ffffff', accent: '#d9722f' };

export const sprites: SpriteMap = {
  ...customerPictures(ink, '#dff0ef', '#123c45'),
  ...nameLogos('Corvell', '#0f6e6e'),
};
