// Packs pictures side by side into sheets of limited size.
import { writeFileSync } from 'node:fs';
import { basename } from 'node:path';
import sharp from 'sharp';
import type { SheetFile, SheetFrame } from '../../src/engine/resources/formats';
import type { Picture, Pictures } from '../art/Picture';
import { draw, sourceOf } from './draw';
import { made, once } from './once';

/** Pixels per pixel of the game, so that pictures are crisp on fine screens. */
export const DENSITY = 2;
const MAX_SIDE = 2048;
/** Keeps neighbours from shining through at the edges. */
const BORDER = 2;

interface Place extends SheetFrame {
  name: string;
  picture: Picture;
}

export interface Page {
  width: number;
  height: number;
  places: Place[];
}

/** Highest first, row by row. Names that share a picture share its place. */
export function placePictures(pictures: Pictures, density = DENSITY): Page[] {
  const pages: Page[] = [];
  const placed = new Map<Picture, { place: Place; page: Page }>();
  let row = { x: 0, y: 0, height: 0 };
  const sorted = Object.entries(pictures).sort(([, a], [, b]) => b.h - a.h || b.w - a.w);
  for (const [name, picture] of sorted) {
    const known = placed.get(picture);
    if (known) {
      known.page.places.push({ ...known.place, name });
      continue;
    }
    const w = Math.ceil(picture.w * density);
    const h = Math.ceil(picture.h * density);
    let page = pages.at(-1);
    if (page && row.x + w > MAX_SIDE) row = { x: 0, y: row.y + row.height + BORDER, height: 0 };
    if (!page || row.y + h > MAX_SIDE) {
      page = { width: 0, height: 0, places: [] };
      pages.push(page);
      row = { x: 0, y: 0, height: 0 };
    }
    const place = { name, picture, x: row.x, y: row.y, w, h };
    page.places.push(place);
    placed.set(picture, { place, page });
    row = { x: row.x + w + BORDER, y: row.y, height: Math.max(row.height, h) };
    page.width = Math.max(page.width, row.x - BORDER);
    page.height = Math.max(page.height, row.y + row.height);
  }
  return pages;
}

/** Players wait for these on thin lines: as small as they can be without a visible loss. */
const FORMAT = { quality: 82, alphaQuality: 85, effort: 4, smartSubsample: true };

/** Vectors take long to draw: each is kept. */
async function pixelsOf(picture: Picture, density: number): Promise<Buffer> {
  if (picture.painted?.density === density) return picture.painted.png;
  const drawn = () => draw(picture, density).png({ compressionLevel: 1 }).toBuffer();
  return picture.svg.startsWith('<image') ? drawn() : made(`${density}:${sourceOf(picture)}`, drawn);
}

/** The picture of a page, drawn anew only when one of its parts has changed. */
export async function writePage(
  path: string,
  { width, height, places }: Page,
  density = DENSITY,
): Promise<void> {
  const parts = [...new Map(places.map((place) => [place.picture, place])).values()];
  const source = [
    JSON.stringify(FORMAT),
    ...parts.map(({ x, y, picture }) => `${x},${y}:${sourceOf(picture)}`),
  ].join('\n');
  await once(path, source, async () => {
    const drawn = await Promise.all(
      parts.map(async ({ picture, x, y }) => ({
        input: await pixelsOf(picture, density),
        left: x,
        top: y,
      })),
    );
    const empty = { width, height, channels: 4, background: { r: 0, g: 0, b: 0, alpha: 0 } } as const;
    return sharp({ create: empty }).composite(drawn).webp(FORMAT).toBuffer();
  });
}

function frameOf({ x, y, w, h, picture: { whole } }: Place, density: number): SheetFrame {
  if (!whole) return { x, y, w, h };
  const [offX, offY, sourceW, sourceH] = [whole.x, whole.y, whole.w, whole.h].map((side) => side * density);
  return { x, y, w, h, offX, offY, sourceW, sourceH };
}

/** Writes a page, and where its pictures lie. */
export async function writeSheetPage(path: string, page: Page, density = DENSITY): Promise<void> {
  await writePage(`${path}.webp`, page, density);
  const frames = Object.fromEntries(page.places.map((place) => [place.name, frameOf(place, density)]));
  const file: SheetFile = { file: `${basename(path)}.webp`, density, frames };
  writeFileSync(`${path}.json`, JSON.stringify(file));
}
