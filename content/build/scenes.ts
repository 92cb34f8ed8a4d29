// Draws the pictures that fill the screen.
import { mkdirSync } from 'node:fs';
import { dirname, join } from 'node:path';
import sharp from 'sharp';
import type { Picture } from '../art/Picture';
import { scenes } from '../art/scenes';
import { draw, sourceOf } from '../pack/draw';
import { once } from '../pack/once';
import { fileOf } from './fileOf';
import { type Part, together } from './part';

/** Backgrounds are soft: they bear more. */
const FORMAT = { quality: 74, effort: 4, smartSubsample: true };

/** The field of battles, painted once for both sizes. */
const FIELD = ['fight_jpg', 'fight_small_jpg'];

export function parts(): Part[] {
  const all = Object.entries(scenes).map(([name, picture]) => scene(name, picture));
  const isField = ({ made }: Part): boolean => made.some(({ name }) => FIELD.includes(name));
  return [blankStrip, together(all.filter(isField)), ...all.filter((part) => !isField(part))];
}

function scene(name: string, picture: () => Picture | Promise<Picture>): Part {
  const url = `image/${fileOf(name)}.webp`;
  return {
    made: [{ name, type: 'image', url }],
    async make(root) {
      const drawn = await picture();
      const source = JSON.stringify(FORMAT) + sourceOf(drawn);
      await once(join(root, url), source, () => draw(drawn).webp(FORMAT).toBuffer());
    },
  };
}

const STRIP = 'assets/image/common/bg_top_blank.png';

/** Above the UI on phones whose camera sits in the screen, asked for by address. */
const blankStrip: Part = {
  made: [{ name: 'bg_top_blank_png', type: 'image', url: STRIP }],
  async make(root) {
    mkdirSync(dirname(join(root, STRIP)), { recursive: true });
    await sharp({ create: { width: 8, height: 8, channels: 3, background: '#0f1822' } }).toFile(
      join(root, STRIP),
    );
  },
};
