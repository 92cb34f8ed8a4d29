// Draws all pictures: sheets of the UI packages, sheets of icons, number fonts, and full-screen backgrounds.
import { basename, join } from 'node:path';
import sharp from 'sharp';
import { fonts } from '../art/fonts';
import type { Picture, Pictures } from '../art/Picture';
import { scenes } from '../art/scenes';
import { languageSheets, sheets } from '../art/sheets';
import { writeAtlas } from '../pack/atlas';
import { draw, sourceOf } from '../pack/draw';
import { writeFont } from '../pack/font';
import { once } from '../pack/once';
import type { Made } from './step';

/**
 * Starts every drawing at once and waits for all of them. `Promise.all` keeps the order of its
 * list, so the rows come out in the order of the art tables, whichever picture is done first. One
 * failure fails the whole call.
 */
export async function buildPictures(root: string): Promise<Made[]> {
  const folder = join(root, 'image');
  // Only starts the work and hands back the promises, so that they can be spread into a
  // `Promise.all`.
  const each = <T>(things: Record<string, T>, make: (name: string, thing: T) => Promise<Made[]>) =>
    Object.entries(things).map(([name, thing]) => make(name, thing));
  const made = await Promise.all([
    ...each(sheets, (name, pictures) => sheet(folder, name, pictures)),
    ...each(languageSheets, async (language, ofLanguage) =>
      (
        await Promise.all(each(ofLanguage, (name, pictures) => sheet(folder, name, pictures, language)))
      ).flat(),
    ),
    ...each(fonts, (name, signs) => font(folder, name, signs)),
    ...each(scenes, async (name, picture) => scene(folder, name, await picture())),
    blankStrip(root),
  ]);
  return made.flat();
}

/**
 * Takes off the last ending alone: "loginBg_big_jpg" becomes "loginBg_big". A name without such an
 * ending stays as it is.
 */
const fileOf = (resource: string): string => resource.replace(/_[a-z\d]+$/, '');

/** A sheet whose pictures are asked for by their own names. */
async function sheet(folder: string, name: string, pictures: Pictures, language = ''): Promise<Made[]> {
  // For "Logo_json" in "en" this gives "Logo_en", and below the address `image/Logo_en0.json`;
  // without a language nothing is added.
  const file = fileOf(name) + (language && `_${language}`);
  const [frames = [], ...more] = await writeAtlas(join(folder, file), pictures);
  // The row below has room for one address, so frames on a second picture could not be found
  // through it.
  if (more.length > 0) throw new Error(`${name} doesn't fit into one picture: move some to another sheet.`);
  // `language` is set only where there is one: `writeIndexes` puts rows without it into the
  // indexes for everybody.
  const row: Made = { name, type: 'sheet', url: `image/${file}0.json`, subkeys: frames.join() };
  return [language ? { ...row, language } : row];
}

async function font(folder: string, name: string, signs: Pictures): Promise<Made[]> {
  await writeFont(join(folder, fileOf(name)), signs);
  return [{ name, type: 'font', url: `image/${fileOf(name)}.json` }];
}

/** Backgrounds are soft: they bear more. */
const SCENE = { quality: 74, effort: 6, smartSubsample: true };

async function scene(folder: string, name: string, picture: Picture): Promise<Made[]> {
  const file = `${fileOf(name)}.webp`;
  const path = join(folder, file);
  // The settings belong to the source too, so that another quality counts as a change just as
  // another drawing does.
  const source = JSON.stringify(SCENE) + sourceOf(picture);
  await once(path, source, () => draw(picture).webp(SCENE).toBuffer());
  return [{ name, type: 'image', url: `image/${basename(file)}` }];
}

/** The strip above the UI on phones whose camera sits in the screen, asked for by address. */
async function blankStrip(root: string): Promise<Made[]> {
  const path = join(root, 'assets/image/common/bg_top_blank.png');
  const strip = sharp({ create: { width: 8, height: 8, channels: 3, background: '#0f1822' } });
  await once(path, 'strip', () => strip.png().toBuffer());
  return [];
}
