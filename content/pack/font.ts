// Writes a font of pictures.
import { writeFileSync } from 'node:fs';
import { basename } from 'node:path';
import type { FontFile } from '../../src/engine/resources/formats';
import { EDGE, LINE_HEIGHT } from '../art/fonts';
import type { Pictures } from '../art/Picture';
import { DENSITY, placePictures, writePage } from './atlas';

/**
 * The JSON names the picture without its folder, as both files are written side by side.
 */
export async function writeFont(path: string, signs: Pictures): Promise<void> {
  const [page, ...more] = placePictures(signs);
  // Thrown before either file is written, so a font that fails leaves earlier ones untouched.
  if (!page || more.length > 0) throw new Error(`The font ${path} doesn't fit into one picture.`);
  await writePage(`${path}.webp`, page);
  const glyphs = page.places.map(({ name, picture, x, y, w, h }) => {
    // The margin on both sides doesn't count: with an EDGE of 2, a picture 30 wide advances by 26
    // and starts 2 further left.
    const advance = picture.w - 2 * EDGE;
    return [name, { x, y, w, h, offX: -EDGE, offY: 0, advance }] as const;
  });
  const font: FontFile = {
    file: `${basename(path)}.webp`,
    density: DENSITY,
    size: LINE_HEIGHT,
    lineHeight: LINE_HEIGHT,
    glyphs: Object.fromEntries(glyphs),
  };
  writeFileSync(`${path}.json`, JSON.stringify(font));
}
