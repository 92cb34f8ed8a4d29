// How each kind of file becomes what the game works with.
import type { TextureSource } from 'pixi.js';
import { utf8Decode } from '../codec/index';
import { textureOf } from '../display/loadPicture';
import type { Texture } from '../display/Texture';
import { Sound } from '../sound/Sound';
import { hasRenderer, renderer } from '../stage/renderer';
import type { FontFile, ResourceType, SheetFile } from './formats';
import { frameOf } from './frameOf';
import { readPacked, unpack } from './packedFiles';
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

const readText = async (url: string): Promise<string> => utf8Decode(await readFile(url));

const readJson = async <T>(url: string): Promise<T> => JSON.parse(await readText(url));

/** The file beside a picture says what is where in it. */
const readPlaces = <T extends { file: string }>(url: string): Promise<T> =>
  unpack(url, async (file) => {
    const places = JSON.parse(utf8Decode(file));
    if (!places.file) throw new Error(`no sheet: ${url}`);
    return places;
  });

const beside = (url: string, file: string): string => url.replace(/[^/]*$/, '') + file;

async function loadImage(url: string, density = 1): Promise<Texture> {
  const [pixels, packed] = await unpack(url, (bytes) => {
    const file = new Blob([bytes]);
    return Promise.all([createImageBitmap(file, { premultiplyAlpha: 'premultiply' }), packedPicture(file)]);
  });
  const texture = textureOf(pixels);
  const { source } = texture.source;
  source.alphaMode = 'premultiplied-alpha';
  source.resolution = density;
  source.autoGenerateMipmaps = isShrunk(density);
  texture.source.update();
  if (hasRenderer()) sendAhead(source, packed);
  return texture;
}

/** Pixels of a picture that one of the screen may stand for. */
const MOST_SKIPPED = 2.25;

/**
 * A small window skips pixels of fine pictures: soldiers and coins are jagged there without smaller versions. They take
 * a third more memory, and phones do without them.
 */
const isShrunk = (density: number): boolean =>
  density > 1 && hasRenderer() && density > MOST_SKIPPED * renderer().resolution;

/** It takes little memory, as browsers unpack it only when its pixels are asked for. */
async function packedPicture(file: Blob): Promise<HTMLImageElement> {
  const image = new Image();
  const address = URL.createObjectURL(file);
  await new Promise((done, fail) => Object.assign(image, { onload: done, onerror: fail, src: address }));
  URL.revokeObjectURL(address);
  return image;
}

/**
 * To the graphics card at once: several new pictures would hold up the frame that first shows them. The pixels stay
 * only there, until the picture is released. Should the card lose them, it gets them from the packed picture.
 */
function sendAhead(source: TextureSource, packed: HTMLImageElement): void {
  renderer().texture.initSource(source);
  source.autoGarbageCollect = false;
  source.resource.close();
  source.resource = packed;
  source.alphaMode = 'premultiply-alpha-on-upload';
}

async function loadSheet(url: string): Promise<Sheet> {
  const { file, frames, density } = await readPlaces<SheetFile>(url);
  const whole = await loadImage(beside(url, file), density);
  const entries = Object.entries(frames).map(
    ([name, frame]) => [name, frameOf(whole.source.source, frame, density)] as const,
  );
  return new Sheet(whole, new Map(entries));
}

async function loadFont(url: string): Promise<Font> {
  const font = await readPlaces<FontFile>(url);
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
  text: readText,
  bin: readFile,
  sound: async (url) => Sound.decode((await readFile(url)).buffer),
};

/** Brings a picture's files, and leaves them packed until somebody asks for it. */
export async function bringAhead(type: ResourceType, url: string): Promise<void> {
  await readPacked(type === 'image' ? url : beside(url, (await readPlaces(url)).file));
}
