// Draws pictures and packs them side by side into sheets of limited size.
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import sharp, { type OverlayOptions } from 'sharp';
import type { SheetFile, SheetFrame } from '../../src/engine/resources/formats';
import type { PackageDescription } from '../../src/kit/description';
import type { Picture, Pictures } from '../art/Picture';

/** Pixels per pixel of the game, so that pictures are crisp on fine screens. */
export const DENSITY = 2;
const MAX_SIDE = 2048;
/** Keeps neighbours from shining through at the edges. */
const BORDER = 2;

export const svgFile = ({ w, h, svg }: Picture): Buffer =>
  Buffer.from(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${w}" height="${h}" viewBox="0 0 ${w} ${h}">${svg}</svg>`,
  );

/** Vector pictures are measured at 72 dots per inch. */
export const draw = (picture: Picture, density = DENSITY): Promise<Buffer> =>
  sharp(svgFile(picture), { density: 72 * density })
    .png()
    .toBuffer();

interface Place extends SheetFrame {
  name: string;
}

interface Page {
  width: number;
  height: number;
  places: Place[];
}

/** Highest first, row by row. */
export function placePictures(pictures: Pictures, density = DENSITY): Page[] {
  const pages: Page[] = [];
  let row = { x: 0, y: 0, height: 0 };
  const sorted = Object.entries(pictures).sort(([, a], [, b]) => b.h - a.h || b.w - a.w);
  for (const [name, picture] of sorted) {
    const w = Math.ceil(picture.w * density);
    const h = Math.ceil(picture.h * density);
    let page = pages.at(-1);
    if (page && row.x + w > MAX_SIDE) row = { x: 0, y: row.y + row.height + BORDER, height: 0 };
    if (!page || row.y + h > MAX_SIDE) {
      page = { width: 0, height: 0, places: [] };
      pages.push(page);
      row = { x: 0, y: 0, height: 0 };
    }
    page.places.push({ name, x: row.x, y: row.y, w, h });
    row = { x: row.x + w + BORDER, y: row.y, height: Math.max(row.height, h) };
    page.width = Math.max(page.width, row.x - BORDER);
    page.height = Math.max(page.height, row.y + row.height);
  }
  return pages;
}

/** Writes the sheets `path`0, `path`1 … and tells the frames of each. */
export async function writeAtlas(path: string, pictures: Pictures, density = DENSITY): Promise<string[][]> {
  mkdirSync(dirname(path), { recursive: true });
  const pages = placePictures(pictures, density);
  await Promise.all(
    pages.map(async ({ width, height, places }, i) => {
      const parts = await Promise.all(
        places.map(
          async ({ name, x, y }): Promise<OverlayOptions> => ({
            input: await draw(pictures[name] as Picture, density),
            left: x,
            top: y,
          }),
        ),
      );
      const sheet = sharp({
        create: { width, height, channels: 4, background: { r: 0, g: 0, b: 0, alpha: 0 } },
      });
      await sheet
        .composite(parts)
        .webp({ quality: 92, alphaQuality: 100, effort: 3 })
        .toFile(`${path}${i}.webp`);
      const frames = Object.fromEntries(places.map(({ name, ...frame }) => [name, frame]));
      const file: SheetFile = { file: `${path.split('/').at(-1)}${i}.webp`, density, frames };
      writeFileSync(`${path}${i}.json`, JSON.stringify(file));
    }),
  );
  return pages.map((page) => page.places.map((place) => place.name));
}

/** What a package says of its pictures: the sheet that holds each, and how it stretches. */
export function describePictures(pictures: Pictures): PackageDescription['pictures'] {
  const pages = placePictures(pictures).map((page) => new Set(page.places.map((place) => place.name)));
  const entries = Object.entries(pictures).map(([name, { grid }]) => {
    const atlas = pages.findIndex((names) => names.has(name));
    return [name, { id: name, atlas, ...(grid && { grid }) }] as const;
  });
  return Object.fromEntries(entries);
}
