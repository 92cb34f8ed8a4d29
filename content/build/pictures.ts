// Draws all pictures: a sheet for each UI package, and files of their own for backgrounds.
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import sharp from 'sharp';
import { packagePictures } from '../art';
import { scenes } from '../art/scenes';
import { svgFile, writeAtlas } from '../pack/atlas';
import type { Made } from './step';

export async function buildPictures(root: string): Promise<Made[]> {
  const [sheets, files] = await Promise.all([buildSheets(root), buildScenes(root), blankStrip(root)]);
  return [...sheets.flat(), ...files];
}

function buildSheets(root: string): Promise<Made[][]> {
  return Promise.all(
    Object.entries(packagePictures).map(async ([name, pictures]) => {
      const sheets = await writeAtlas(join(root, 'ui', `${name}_atlas`), pictures);
      return sheets.map(
        (_, i): Made => ({ name: `${name}_atlas${i}`, type: 'sheet', url: `ui/${name}_atlas${i}.json` }),
      );
    }),
  );
}

async function buildScenes(root: string): Promise<Made[]> {
  const folder = join(root, 'image');
  mkdirSync(folder, { recursive: true });
  return Promise.all(
    Object.entries(scenes).map(async ([name, draw]): Promise<Made> => {
      const isPhoto = name.endsWith('_jpg');
      const file = `${name.replace(/_(jpg|png)$/, '')}.${isPhoto ? 'jpg' : 'webp'}`;
      const picture = sharp(svgFile(draw()));
      await (isPhoto ? picture.jpeg({ quality: 84 }) : picture.webp({ quality: 90 })).toFile(
        join(folder, file),
      );
      return { name, type: 'image', url: `image/${file}` };
    }),
  );
}

/** The strip above the UI on phones whose camera sits in the screen. */
async function blankStrip(root: string): Promise<void> {
  const folder = join(root, 'assets/image/common');
  mkdirSync(folder, { recursive: true });
  const strip = sharp({ create: { width: 8, height: 8, channels: 3, background: '#0f1822' } });
  await strip.png().toFile(join(folder, 'bg_top_blank.png'));
}
