// Writes the skeletal animations with their pictures.
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Made } from '../../build/step';
import { writeSheet } from '../movie';
import { type Skeleton, skeletons } from '.';

export async function build(root: string): Promise<Made[]> {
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
