// Turns vector pictures into pixels.
import sharp, { type Sharp } from 'sharp';
import type { Picture } from '../art/Picture';

const svgFile = ({ w, h, svg }: Picture): Buffer =>
  Buffer.from(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${w}" height="${h}" viewBox="0 0 ${w} ${h}">${svg}</svg>`,
  );

/** `density`: pixels per pixel of the game. */
export const draw = (picture: Picture, density = 1): Sharp =>
  sharp(svgFile(picture), { density: 72 * density });

/** What a picture looks like, without the running numbers of its parts. */
export const sourceOf = ({ w, h, svg }: Picture): string => `${w}x${h}${svg.replace(/\bi\d+\b/g, 'i')}`;
