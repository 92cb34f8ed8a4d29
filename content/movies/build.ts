// Draws the frame movies of armies, and the skeletal animations with their pictures.
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Pictures } from '../art/Picture';
import type { Made } from '../build/step';
import { writeAtlas } from '../pack/atlas';
import { type Army, armies } from './armies';
import { render } from './figures/render';
import { type Skeleton, skeletons } from './skeletons';

/**
 * Degrees that a figure is turned, by the number of its direction in the file names: from looking at us to looking
 * away. The game mirrors these for the other side.
 */
const DIRECTIONS = [
  [1, 0],
  [2, 45],
  [3, 90],
  [4, 135],
  [5, 180],
] as const;

/** The game looks for all frames of a movie in one sheet. */
async function writeSheet(path: string, pictures: Pictures, density?: number): Promise<void> {
  const pages = await writeAtlas(path, pictures, density);
  if (pages.length > 1) throw new Error(`Too many or too big pictures for one sheet: ${path}`);
}

export function buildArmies(root: string): Promise<Made[]> {
  return Promise.all(
    Object.entries(armies).flatMap(([id, army]) =>
      Object.entries(army.actions).map(async ([action, movie]): Promise<Made> => {
        const name = `Army_${id}_${action}`;
        const pictures = await drawFrames(name, army, movie);
        await writeSheet(join(root, 'movies', name), pictures);
        const subkeys = Object.keys(pictures).join();
        return { name: `${name}_json`, type: 'sheet', url: `movies/${name}0.json`, subkeys };
      }),
    ),
  );
}

async function drawFrames(
  name: string,
  { view }: Army,
  { frames, pose }: Army['actions']['run'],
): Promise<Pictures> {
  const drawn = Array.from({ length: frames }, (_, i) => {
    const solids = pose(i / frames);
    const number = String(i + 1).padStart(2, '0');
    return DIRECTIONS.map(
      async ([direction, turn]) =>
        [`${name}_${direction}${number}`, await render(solids, { ...view, turn })] as const,
    );
  });
  return Object.fromEntries(await Promise.all(drawn.flat()));
}

export async function buildSkeletons(root: string): Promise<Made[]> {
  const made = Object.entries(skeletons).map(async ([name, make]) =>
    writeSkeleton(join(root, 'movies', name), name, await make()),
  );
  return (await Promise.all(made)).flat();
}

async function writeSkeleton(
  path: string,
  name: string,
  { pictures, density, ...file }: Skeleton,
): Promise<Made[]> {
  await writeSheet(path, pictures, density);
  writeFileSync(`${path}.json`, JSON.stringify(file));
  return [
    { name: `${name}_ske_json`, type: 'json', url: `movies/${name}.json` },
    { name: `${name}_tex_json`, type: 'json', url: `movies/${name}0.json` },
    { name: `${name}_tex_png`, type: 'image', url: `movies/${name}0.webp` },
  ];
}
