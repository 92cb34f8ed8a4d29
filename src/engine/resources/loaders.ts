// How each kind of file becomes what the game works with.
import { textureOf } from '../display/loadPicture';
import type { Texture } from '../display/Texture';
import { Sound } from '../sound/Sound';
import { hasRenderer, renderer } from '../stage/renderer';
import type { FontFile, ResourceType, SheetFile } from './formats';
import { frameOf } from './frameOf';
import { readFile } from './readFile';

export interface Font extends FontFile {
  textures: Map<string, Texture>;
  dispose(): void;
}

/** The pictures of a sheet by frame name. */
export class Sheet {
  constructor(
    private readonly whole: Texture,
    readonly textures: Map<string, Texture>,
  ) {}

  dispose(): void {
    this.whole.dispose();
  }
}

const readJson = async <T>(url: string): Promise<T> => JSON.parse(await (await readFile(url)).text());

const beside = (url: string, file: string): string => url.replace(/[^/]*$/, '') + file;

async function loadImage(url: string, density = 1): Promise<Texture> {
  const picture = await createImageBitmap(await readFile(url), { premultiplyAlpha: 'premultiply' });
  const texture = textureOf(picture);
  texture.source.source.alphaMode = 'premultiplied-alpha';
  texture.source.source.resolution = density;
  texture.source.source.autoGenerateMipmaps = isShrunk(density);
  texture.source.update();
  sendAhead(texture);
  return texture;
}

/** A small window skips pixels of fine pictures: soldiers and coins are jagged there without smaller versions. */
const isShrunk = (density: number): boolean => density > 1 && hasRenderer() && renderer().resolution < 1;

/** To the graphics card at once: several new pictures would hold up the frame that first shows them. */
function sendAhead({ source }: Texture): void {
  if (hasRenderer()) renderer().texture.initSource(source.source);
}

async function loadSheet(url: string): Promise<Sheet> {
  const { file, frames, density } = await readJson<SheetFile>(url);
  const whole = await loadImage(beside(url, file), density);
  const entries = Object.entries(frames).map(
    ([name, frame]) => [name, frameOf(whole.source.source, frame, density)] as const,
  );
  return new Sheet(whole, new Map(entries));
}

async function loadFont(url: string): Promise<Font> {
  const font = await readJson<FontFile>(url);
  const whole = await loadImage(beside(url, font.file), font.density);
  const entries = Object.entries(font.glyphs).map(
    ([char, { x, y, w, h }]) => [char, frameOf(whole.source.source, { x, y, w, h }, font.density)] as const,
  );
  return { ...font, textures: new Map(entries), dispose: () => whole.dispose() };
}

export const loaders: Record<ResourceType, (url: string) => Promise<unknown>> = {
  image: loadImage,
  sheet: loadSheet,
  font: loadFont,
  json: readJson,
  text: async (url) => (await readFile(url)).text(),
  bin: async (url) => new Uint8Array(await (await readFile(url)).arrayBuffer()),
  sound: async (url) => Sound.decode(await (await readFile(url)).arrayBuffer()),
};
