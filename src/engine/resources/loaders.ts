// How each kind of file becomes what the game works with.
import { Rectangle as PixiRectangle, Texture as PixiTexture, type TextureSource } from 'pixi.js';
import { textureOf } from '../display/loadPicture';
import { Texture } from '../display/Texture';
import { Sound } from '../sound/Sound';
import type { FontFile, ResourceType, SheetFile, SheetFrame } from './formats';

export interface Font extends FontFile {
  textures: Map<string, Texture>;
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

async function fetchFile(url: string): Promise<Response> {
  const response = await fetch(url);
  if (!response.ok) throw new Error(`${response.status} ${url}`);
  return response;
}

const fetchJson = async <T>(url: string): Promise<T> => (await fetchFile(url)).json() as Promise<T>;

const beside = (url: string, file: string): string => url.replace(/[^/]*$/, '') + file;

async function loadImage(url: string, density = 1): Promise<Texture> {
  const blob = await (await fetchFile(url)).blob();
  const texture = textureOf(await createImageBitmap(blob, { premultiplyAlpha: 'premultiply' }));
  texture.source.source.alphaMode = 'premultiplied-alpha';
  texture.source.source.resolution = density;
  texture.source.update();
  return texture;
}

function frameOf(source: TextureSource, frame: SheetFrame, density = 1): Texture {
  const { x, y, w, h, offX = 0, offY = 0, sourceW = w, sourceH = h } = frame;
  const cut = w !== sourceW || h !== sourceH;
  return new Texture(
    new PixiTexture({
      source,
      frame: new PixiRectangle(x / density, y / density, w / density, h / density),
      orig: new PixiRectangle(0, 0, sourceW / density, sourceH / density),
      trim: cut ? new PixiRectangle(offX / density, offY / density, w / density, h / density) : undefined,
    }),
  );
}

async function loadSheet(url: string): Promise<Sheet> {
  const { file, frames, density } = await fetchJson<SheetFile>(url);
  const whole = await loadImage(beside(url, file), density);
  const entries = Object.entries(frames).map(
    ([name, frame]) => [name, frameOf(whole.source.source, frame, density)] as const,
  );
  return new Sheet(whole, new Map(entries));
}

async function loadFont(url: string): Promise<Font> {
  const font = await fetchJson<FontFile>(url);
  const { source } = (await loadImage(beside(url, font.file))).source;
  const entries = Object.entries(font.glyphs).map(([char, glyph]) => [char, frameOf(source, glyph)] as const);
  return { ...font, textures: new Map(entries) };
}

export const loaders: Record<ResourceType, (url: string) => Promise<unknown>> = {
  image: loadImage,
  sheet: loadSheet,
  font: loadFont,
  json: fetchJson,
  text: async (url) => (await fetchFile(url)).text(),
  bin: async (url) => new Uint8Array(await (await fetchFile(url)).arrayBuffer()),
  sound: async (url) => Sound.decode(await (await fetchFile(url)).arrayBuffer()),
};
