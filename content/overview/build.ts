// The whole world as a painted map: its ground, woods, mountains and water, and two sheets to lay over it: the cities,
// and how rich the fields are.
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import sharp, { type OverlayOptions, type Sharp } from 'sharp';
import { icon } from '../art/icon';
import { fileOf } from '../build/fileOf';
import type { Part } from '../build/part';
import { noise, random } from '../scene/render/noise';
import { bastions, capital, fieldLevel, type Place, towns, wilds } from '../world/places';
import { SCENERY, type Scenery, sceneryAt, WORLD } from '../world/terrain';

/** Around the world; the client reckons with it. */
const MARGIN = 60;
const WIDTH = 2600;
const INNER = { w: WIDTH - 2 * MARGIN, h: (WIDTH - 2 * MARGIN) / 2 };
const HEIGHT = INNER.h + 2 * MARGIN;
const [ACROSS, DOWN] = [INNER.w / WORLD.width, INNER.h / WORLD.height];

const spotOf = (x: number, y: number): [x: number, y: number] => [
  Math.round(MARGIN + (x + 0.5) * ACROSS),
  Math.round(MARGIN + (y + 0.5) * DOWN),
];

// ---- the ground ----------------------------------------------------------------------------------------------------

const DRY = [196, 178, 112];
const LUSH = [126, 146, 84];
/** Pixels of the ground are this much larger: it's soft anyway. */
const COARSE = 4;

async function ground(): Promise<Buffer> {
  const [w, h] = [Math.ceil(WIDTH / COARSE), Math.ceil(HEIGHT / COARSE)];
  const pixels = Buffer.alloc(w * h * 3);
  for (let y = 0; y < h; y++)
    for (let x = 0; x < w; x++) {
      const wet = 0.75 * noise(x / 60 + 3, y / 60 + 8) + 0.25 * noise(x / 9, y / 9);
      for (const [i, dry] of DRY.entries())
        pixels[(y * w + x) * 3 + i] = dry + ((LUSH[i] ?? dry) - dry) * Math.min(1, wet * 1.25);
    }
  return sharp(pixels, { raw: { width: w, height: h, channels: 3 } })
    .resize(WIDTH, HEIGHT, { kernel: 'cubic', fit: 'fill' })
    .png()
    .toBuffer();
}

// ---- what grows on it ----------------------------------------------------------------------------------------------

const TREES = { pines: '#3f6243', leaves: '#64803f', blossoms: '#bb8d8a', rocks: '#8f8578' } as const;

const tree = (color: string) => (x: number, y: number) => {
  const [left, top] = [x + 6 * random(x, y) - 3, y + 4 * random(y, x) - 2];
  return `<ellipse cx="${left + 2}" cy="${top + 2}" rx="6" ry="2.4" fill="#2b1d14" fill-opacity=".25"/>
   <circle cx="${left}" cy="${top - 3}" r="5.4" fill="${color}"/><circle cx="${left - 1.6}" cy="${top - 4.8}" r="2.4" fill="#fff" fill-opacity=".16"/>`;
};

const peak = (x: number, y: number) =>
  `<path d="M${x - 24} ${y + 4}L${x - 4} ${y - 36}L${x + 26} ${y + 4}Z" fill="#a79c95"/>
   <path d="M${x - 4} ${y - 36}L${x + 26} ${y + 4}L${x + 4} ${y + 4}Z" fill="#7d7176"/>
   <path d="M${x - 4} ${y - 36}l-6 12l6 -3l5 5l4 -6z" fill="#f5efe2"/>`;

const pool = (color: string, more: number) => (x: number, y: number) =>
  `<ellipse cx="${x}" cy="${y - 10}" rx="${29 + more}" ry="${14 + more}" fill="${color}"/>`;

const wave = (x: number, y: number) =>
  random(x, y) < 0.4
    ? `<path d="M${x - 12} ${y - 12}q6 -3 12 0t12 0" fill="none" stroke="#fff" stroke-width="1.6" stroke-opacity=".45"/>`
    : '';

/** In this order: neighbouring pools run into each other. */
const WATER = [pool('#e6d5a8', 5), pool('#6d8fb4', 0), wave];
const STANDING: Partial<Record<Scenery, (x: number, y: number) => string>> = {
  pines: tree(TREES.pines),
  leaves: tree(TREES.leaves),
  blossoms: tree(TREES.blossoms),
  rocks: tree(TREES.rocks),
  peak,
};

const kinds = new Map(
  (Object.keys(SCENERY) as Scenery[]).flatMap((kind) => SCENERY[kind].ids.map((id) => [id as number, kind])),
);

function growth(): string {
  const grown: [kind: Scenery, ...spot: [x: number, y: number]][] = [];
  for (let y = 0; y < WORLD.height; y++)
    for (let x = 0; x < WORLD.width; x++) {
      const kind = kinds.get(sceneryAt(x, y));
      if (kind) grown.push([kind, ...spotOf(x, y)]);
    }
  const ponds = grown.filter(([kind]) => kind === 'pond');
  const water = WATER.flatMap((draw) => ponds.map(([, x, y]) => draw(x, y)));
  return [...water, ...grown.map(([kind, x, y]) => STANDING[kind]?.(x, y) ?? '')].join('');
}

/** Paper around the land, with a line of bronze. */
const frame = `
  <path fill-rule="evenodd" d="M0 0H${WIDTH}V${HEIGHT}H0ZM${MARGIN} ${MARGIN}V${HEIGHT - MARGIN}H${WIDTH - MARGIN}V${MARGIN}Z" fill="#ead6a8"/>
  <rect x="${MARGIN}" y="${MARGIN}" width="${INNER.w}" height="${INNER.h}" fill="none" stroke="#5b3a22" stroke-width="7"/>
  <rect x="${MARGIN - 12}" y="${MARGIN - 12}" width="${INNER.w + 24}" height="${INNER.h + 24}" fill="none" stroke="#a5763f" stroke-width="4"/>`;

const svg = (...parts: string[]): Buffer =>
  Buffer.from(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${HEIGHT}">${parts.join('')}</svg>`,
  );

// ---- the sheets ----------------------------------------------------------------------------------------------------

interface Spot {
  x: number;
  y: number;
}

/** The same sign at many places: it's drawn once. */
async function signs(name: string, size: number, places: readonly Spot[]): Promise<OverlayOptions[]> {
  const shape = icon(name, 'gold', { x: 2, y: 2, size: size - 4 });
  const input = await sharp(
    Buffer.from(`<svg xmlns="http://www.w3.org/2000/svg" width="${size}" height="${size}">${shape}</svg>`),
  )
    .png()
    .toBuffer();
  return places.map(({ x, y }) => {
    const [left, top] = spotOf(x, y);
    return { input, left: left - Math.round(size / 2), top: top - Math.round(size * 0.8) };
  });
}

const cities = async (): Promise<OverlayOptions[]> => [
  ...(await signs('hill-fort', 52, towns)),
  ...(await signs('watchtower', 34, bastions)),
  ...(await signs('pagoda', 92, [capital])),
];

/** Regions whose fields are much alike, and the colour of each level. */
const REGION = { columns: 20, rows: 40 };
const RICHES = ['#8a9a5b', '#a7b355', '#c9bd4c', '#e0b23f', '#e39a36', '#dc7a30', '#d0582b', '#bf3a28'];

function riches(): string {
  const regions = new Map<string, Place[]>();
  for (const place of wilds) {
    const key = `${Math.floor(place.x / REGION.columns)},${Math.floor(place.y / REGION.rows)}`;
    regions.set(key, [...(regions.get(key) ?? []), place]);
  }
  return [...regions]
    .map(([key, places]) => {
      const [column = 0, row = 0] = key.split(',').map(Number);
      const level = Math.round(places.reduce((sum, place) => sum + fieldLevel(place), 0) / places.length);
      const [x, y] = [MARGIN + column * REGION.columns * ACROSS, MARGIN + row * REGION.rows * DOWN];
      const [w, h] = [REGION.columns * ACROSS, REGION.rows * DOWN];
      return `<rect x="${x + 3}" y="${y + 3}" width="${w - 6}" height="${h - 6}" rx="16" fill="${RICHES[level - 1] ?? RICHES[0]}" fill-opacity=".62"/>
        <text x="${x + w / 2}" y="${y + h / 2 + 20}" font-family="sans-serif" font-weight="bold" font-size="56" text-anchor="middle" fill="#fff3dc" stroke="#2b1d14" stroke-width="8" paint-order="stroke">${level}</text>`;
    })
    .join('');
}

const FOLDER = 'overview';

const pictures: Record<string, () => Promise<Sharp>> = {
  newWorldMap_jpg: async () =>
    sharp(await ground())
      .composite([{ input: svg(growth(), frame) }])
      .webp({ quality: 82, effort: 4 }),
  newWorldRes_png: async () => sharp(svg(riches())).webp({ quality: 80, effort: 4 }),
  newWorldCity_png: async () =>
    sharp(svg())
      .composite(await cities())
      .webp({ quality: 84, effort: 4 }),
};

export const parts = (): Part[] =>
  Object.entries(pictures).map(([name, draw]) => {
    const url = `${FOLDER}/${fileOf(name)}.webp`;
    return {
      made: [{ name, type: 'image', url }],
      async make(root) {
        mkdirSync(join(root, FOLDER), { recursive: true });
        await (await draw()).toFile(join(root, url));
      },
    };
  });
