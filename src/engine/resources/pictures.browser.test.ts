/*
 * Loads pictures through `resources` in a real browser, with `fetch` replaced by answers made
 * here, and judges them by size and by drawn pixels. A painted canvas serves as sheet, as font
 * picture and as plain image. The first test starts the engine, and the second draws with that
 * same renderer, so their order matters.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { Bitmap } from '../display/Bitmap';
import { RenderTexture } from '../display/RenderTexture';
import type { Texture } from '../display/Texture';
import { startEngine, stepFrame } from '../stage/index';
import { renderer } from '../stage/renderer';
import { stage } from '../stage/Stage';
import type { Font } from './loaders';
import { resources } from './resources';

/** Left half red, right half a thin blue, twice as fine as the game's pixels, and empty at the bottom. */
async function paint(): Promise<Blob> {
  const canvas = new OffscreenCanvas(80, 40);
  const pen = canvas.getContext('2d') as OffscreenCanvasRenderingContext2D;
  for (const [x, color] of [
    [0, '#f00'],
    [40, '#00f8'],
  ] as const) {
    // Rows 30 to 39 stay transparent, which the hit test below relies on.
    pen.fillStyle = color;
    pen.fillRect(x, 0, 40, 30);
  }
  return canvas.convertToBlob();
}

/**
 * Draws the bitmap into a small target and reads its top left pixel as red, green, blue and alpha.
 */
function colorOf(bitmap: Bitmap): number[] {
  const picture = new RenderTexture(4, 4);
  picture.draw(bitmap);
  const { pixels } = renderer().extract.pixels({ target: picture.source });
  picture.dispose();
  return [...pixels.slice(0, 4)];
}

afterEach(() => vi.unstubAllGlobals());

test('frames of a sheet are pictures of their own, found by name, and survive a release while shown', async () => {
  const sheet = {
    file: 'sheet.png',
    density: 2,
    frames: { red: { x: 0, y: 0, w: 40, h: 40 }, blue: { x: 40, y: 0, w: 40, h: 40, offX: 20, sourceW: 60 } },
  };
  const picture = await paint();
  // The picture's address is the folder of the sheet's file plus `file`, so `art/sheet.json` leads
  // to `art/sheet.png`. Other addresses get the JSON.
  vi.stubGlobal(
    'fetch',
    async (url: string) => new Response(url === 'art/sheet.png' ? picture : JSON.stringify(sheet)),
  );
  resources.addIndex(
    { groups: [], resources: [{ name: 'S', type: 'sheet', url: 'sheet.json', subkeys: 'red,blue' }] },
    'art/',
  );
  await startEngine(document.body.appendChild(document.createElement('div')));
  const red = await new Promise<Texture | null>((resolve) => resources.load('red', resolve));
  const blue = resources.get<Texture>('S.blue');
  // Sizes are divided by the density: red is 40 / 2 = 20 wide, while blue counts its cut border,
  // 60 / 2 = 30.
  expect([red?.width, red?.height, blue?.width, blue?.height]).toEqual([20, 20, 30, 20]);

  const shown = [red, blue].map((texture) => stage.addChild(new Bitmap(texture)));
  const colors = shown.map(colorOf);
  expect(colors[0]).toEqual([255, 0, 0, 255]);
  resources.release('S');
  expect(resources.get('red')).toBeNull();
  // A frame passes between the release and the second look, so that a picture lost in between
  // would change the colours.
  stepFrame();
  expect(shown.map(colorOf)).toEqual(colors);

  const [first] = shown as [Bitmap];
  first.touchEnabled = first.pixelHitTest = true;
  // At density 2 the point 5, 18 falls on row 36 of the picture, below the paint, so the touch
  // goes through to the stage.
  expect([stage.hitTest(5, 5), stage.hitTest(5, 18)]).toEqual([first, stage]);
});

test('signs of a font are as large as the text says, however fine their picture is', async () => {
  const font = {
    file: 'digits.png',
    density: 2,
    size: 20,
    lineHeight: 20,
    glyphs: { 1: { x: 40, y: 0, w: 40, h: 40, offX: -2, offY: 0, advance: 16 } },
  };
  const picture = await paint();
  vi.stubGlobal(
    'fetch',
    async (url: string) => new Response(url === 'art/digits.png' ? picture : JSON.stringify(font)),
  );
  resources.addIndex({ groups: [], resources: [{ name: 'F', type: 'font', url: 'digits.json' }] }, 'art/');
  const loaded = await new Promise<Font | null>((resolve) => resources.load('F', resolve));
  const one = loaded?.textures.get('1') ?? null;
  expect([one?.width, one?.height]).toEqual([20, 20]);
  // The glyph is cut from the blue half. Its `offX` isn't part of the texture, so the first pixel
  // is already painted.
  expect(colorOf(new Bitmap(one))[2]).toBeGreaterThan(100);
});

test('a picture that comes back soon, or was brought ahead, is fetched once; a damaged one anew', async () => {
  // The damaged file is handed out once; the last answer stays and serves every later request.
  const answers = [new Blob(['damaged']), await paint()];
  const fetch = vi.fn(
    async (_url: string) => new Response(answers.length > 1 ? answers.shift() : answers[0]),
  );
  vi.stubGlobal('fetch', fetch);
  resources.addIndex(
    { groups: [], resources: ['P', 'Q'].map((name) => ({ name, type: 'image', url: `${name}.png` })) },
    'art/',
  );
  const sizeOf = async (name: string): Promise<unknown> => {
    const picture = await new Promise<Texture | null>((resolve) => resources.load(name, resolve));
    // Released at once, so that the next load has to go back to the packed file.
    resources.release(name);
    return [picture?.width, picture?.height];
  };
  expect([await sizeOf('P'), await sizeOf('P')]).toEqual([
    [80, 40],
    [80, 40],
  ]);
  // One fetch for the damaged file and one for the retry; the second load of `P` adds none.
  expect(fetch).toHaveBeenCalledTimes(2);
  resources.bringAhead('Q');
  await vi.waitFor(() => expect(fetch).toHaveBeenCalledTimes(3), 5000);
  // Brought ahead, `Q` is only kept as packed bytes, so `get` has nothing yet. Loading it then
  // unpacks those bytes without a fourth fetch.
  expect([resources.get('Q'), await sizeOf('Q')]).toEqual([null, [80, 40]]);
  expect(fetch).toHaveBeenCalledTimes(3);
});
