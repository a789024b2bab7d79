import sharp from 'sharp';
import { findPicture } from './pictures';

const developed = new Map<string, Promise<Buffer>>();

const develop = (name: string, svg: string) => {
  const photo = developed.get(name) ?? sharp(Buffer.from(svg)).jpeg({ quality: 90 }).toBuffer();
  developed.set(name, photo);
  return photo;
};

/** A picture as a portal serves it: a browser takes far longer over a drawing than over a photo. */
export const takePhoto = async (file: string) => {
  const { name, svg, width, height } = findPicture(file);
  const photo = sharp(await develop(name, svg)).resize(width, height);
  return new Uint8Array(await photo.jpeg({ quality: 80 }).toBuffer());
};
