// Paints the sea of the war between servers, and its reefs.
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import type { Made } from '../build/step';
import { writeAtlas } from '../pack/atlas';
import { draw } from '../pack/draw';
import { rock } from '../scene/props';
import { paintPicture } from '../scene/render/picture';
import { seaChart } from './chart';
import { REEFS, SEA } from './isles';
import { deepSea, seaWaves } from './sea';

const FOLDER = 'war';
const DENSITY = 1.5;

async function writeSea(root: string): Promise<Made[]> {
  const [waves = []] = await writeAtlas(join(root, FOLDER, 'CSMapSeaWave'), seaWaves(), 1);
  const deep = `${FOLDER}/haishui.webp`;
  await draw(deepSea(), 1).webp({ quality: 92 }).toFile(join(root, deep));
  return [
    { name: 'CSMapSeaWave_json', type: 'sheet', url: `${FOLDER}/CSMapSeaWave0.json`, subkeys: waves.join() },
    { name: 'haishui', type: 'image', url: deep },
  ];
}

/** The whole sea on a sheet of old paper. */
async function writeChart(root: string): Promise<Made> {
  const url = `${FOLDER}/chart.webp`;
  await draw(seaChart(), 2).webp({ quality: 88 }).toFile(join(root, url));
  return { name: 'CS_MiniMap_png', type: 'image', url };
}

async function writeReefs(root: string): Promise<Made> {
  const size = { w: SEA.tileWidth + 40, h: SEA.tileHeight + 40 };
  const canvas = { ...size, middle: [size.w / 2, size.h - SEA.tileHeight / 2], density: DENSITY } as const;
  const drawn = await Promise.all(
    REEFS.map(async (id, i) => {
      const stones = [0, 1, 2, 3].flatMap((k) =>
        rock([(k - 1.5) * 21, 0, (((k + i) * 37) % 44) - 22], 9 + ((k * 7 + i * 5) % 13), i * 5 + k),
      );
      return [`floor_${id}`, await paintPicture(stones, canvas)] as const;
    }),
  );
  const [names = []] = await writeAtlas(join(root, FOLDER, 'Reefs'), Object.fromEntries(drawn), DENSITY);
  return { name: 'Reefs0_json', type: 'sheet', url: `${FOLDER}/Reefs0.json`, subkeys: names.join() };
}

export async function build(root: string): Promise<Made[]> {
  mkdirSync(join(root, FOLDER), { recursive: true });
  return [...(await writeSea(root)), await writeReefs(root), await writeChart(root)];
}
