// Writes the skeletal animations with their pictures.
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Part } from '../../build/part';
import { writeSheet } from '../../pack/sheet';
import { skeletons } from '.';

/**
 * Turns the registered skeletons into build parts, one per name: each lists its three files, and
 * its make step builds the skeleton and writes them.
 */
export const parts = (): Part[] =>
  Object.entries(skeletons).map(([name, build]) => ({
    made: [
      { name: `${name}_ske_json`, type: 'json', url: `movies/${name}.json` },
      { name: `${name}_tex_json`, type: 'json', url: `movies/${name}0.json` },
      { name: `${name}_tex_png`, type: 'image', url: `movies/${name}0.webp` },
    ],
    async make(root) {
      // Pictures and density go to the sheet, so that only what is left lands in the JSON.
      const { pictures, density, ...file } = await build();
      const path = join(root, 'movies', name);
      await writeSheet(path, pictures, density);
      writeFileSync(`${path}.json`, JSON.stringify(file));
    },
  }));
