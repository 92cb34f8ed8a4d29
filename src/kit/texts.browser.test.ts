// Texts, inputs, pictures and bars, which need a page to measure and draw.
import { afterEach, beforeAll, expect, test, vi } from 'vitest';
import { type Rectangle, resources, startEngine, type Texture, type TouchEvent } from '#engine/index';
import { textureOf } from '../engine/display/loadPicture';
import { Sheet } from '../engine/resources/loaders';
import { renderer } from '../engine/stage/renderer';
import type { TextDescription } from './description';
import {
  type Button,
  InputText,
  type KitObject,
  type Label,
  Loader,
  type Picture,
  PictureText,
  type ProgressBar,
  packages,
  type RichText,
  type Slider,
  TextView,
} from './index';
import { addPackage, clearStage, finger, part, pass, show, square, tap } from './testing';

// Started once, since all tests share one stage and one renderer.
beforeAll(async () => {
  document.body.style.margin = '0';
  const player = document.body.appendChild(document.createElement('div'));
  player.style.cssText = 'position:relative;width:750px;height:1334px';
  await startEngine(player);
});
// The loader class is set for the whole kit, so a test that swaps it would otherwise change the
// loaders of the tests after it.
afterEach(() => {
  clearStage();
  Loader.useClass(Loader);
});

const LONG = 'The governor of the northern provinces returns with forty carts of grain';

/**
 * Replaces the package TestRes at each call, with a window that holds nothing but this text.
 */
function makeText(text: TextDescription, width = 200, height = 40): TextView {
  addPackage({ Wnd: { children: [{ kind: 'text', text, x: 0, y: 0, width, height }] } });
  return show('Wnd').getChildAt(0) as TextView;
}

test('a text that sizes itself is as wide as one line, in the same call', () => {
  const text = makeText({ autoSize: 'both', size: 20 });
  text.text = 'ab';
  // Read straight after the write, with no frame between: the size has to be right at once, not at
  // the next drawing.
  const { width, height } = text;
  expect([width, text.numLines]).toEqual([text.textWidth, 1]);
  text.text = 'abab';
  // Precision 0 allows a difference of less than half a pixel.
  expect(text.width).toBeCloseTo(width * 2, 0);
  text.size = 40;
  // Twice the letter size gives about twice the height; 1.7 leaves room for rounding.
  expect(text.height).toBeGreaterThan(height * 1.7);
});

test('a text of fixed width wraps and grows in height, and takes its neighbours along', () => {
  const text = makeText({ autoSize: 'height', size: 20 });
  text.text = LONG;
  const { numLines, height } = text;
  // The width stays as laid out, and the height is that of the wrapped lines.
  expect([text.width, numLines > 2, height]).toEqual([200, true, text.textHeight]);
  text.width = 400;
  expect(text.numLines).toBeLessThan(numLines);
  expect(text.height).toBeLessThan(height);
  expect(text.lines[0]?.runs.map((run) => run.text).join('')).toContain('governor');
});

test('long texts wrap, then shrink, then end with dots, and are as large as before when there is room again', () => {
  const text = makeText({ autoSize: 'shrink', size: 30 });
  // Joins the runs of each line and puts "|" between lines, so that one pattern can check both the
  // words and the breaks.
  const shown = (): string => text.lines.map(({ runs }) => runs.map((run) => run.text).join('')).join('|');
  // Hides the imported show within this test. Sets the room first, then the text, and gives back
  // the number of lines and their height; the same text object is used throughout, so each call
  // also shows that nothing is left of the last one.
  const show = (content: string, height: number): unknown[] => {
    text.setSize(200, height);
    text.text = content;
    expect(text.textWidth).toBeLessThanOrEqual(200);
    return [text.numLines, text.textHeight];
  };
  // Two lines of 30 fill the height of 60, so wrapping is enough and the letters keep their size.
  expect(show('The governor of the north', 60)).toEqual([2, 60]);
  // Here there is room for one line, and the words are a little too wide at 30: the letters
  // shrink, but not below 18.
  const [lines, height] = show('The governor of north', 30);
  expect([lines, height]).toEqual([1, expect.toSatisfy((size: number) => size >= 18 && size < 30)]);
  // Even at 18 this is too long for one line, so the end is replaced by dots.
  expect(show('The governor of the far north and of all its islands', 30)).toEqual([1, 18]);
  expect(shown()).toMatch(/^The governor.*…$/);
  // The cut is made in what is shown; the text that code reads back stays whole.
  expect(text.text).toMatch(/islands$/);
  // A single word without spaces has to break inside itself, and to be cut on the second line.
  show('x'.repeat(10_000), 50);
  expect(shown()).toMatch(/^x+\|x+…$/);
  for (const number of ['12,345,678,901,234', '407.4M/1,000,000,000']) {
    show(number, 20);
    expect(shown(), 'numbers are never cut').toBe(number);
  }
  // Short again after all the shrinking: the letters are back at 30.
  expect(show('He', 30)).toEqual([1, 30]);
});

test('a wide button tells the unwrapped width of its new title', () => {
  addPackage({
    Tab: {
      kind: 'button',
      children: [
        {
          kind: 'text',
          name: 'title',
          text: { size: 24 },
          x: 0,
          y: 0,
          width: 100,
          height: 40,
          relations: [{ target: -1, sides: ['width'] }],
        },
      ],
    },
  });
  const tab = show<Button>('Tab');
  // The tab is laid out 100 wide like its title, whose width follows it: both grow by 400, and the
  // title has 500 to stand in.
  tab.width = 500;
  tab.title = 'Alliance events';
  const width = tab.titleField?.textWidth ?? 0;
  // The width told is that of the words, not of the field of 500. Above 140 it is also more than
  // the 100 of the layout, so it can't have been measured wrapped.
  expect([tab.title, tab.titleField?.numLines, width > 140 && width < 300]).toEqual([
    'Alliance events',
    1,
    true,
  ]);
});

test('markup can be switched for each text; a tap on a link only tells it', () => {
  const plain = makeText({ autoSize: 'both' });
  // Without markup all eight characters are shown as they stand; with it only the "x" is left,
  // hence less than half the width.
  plain.text = '[b]x[/b]';
  const { width } = plain;
  plain.markup = true;
  expect(plain.width).toBeLessThan(width / 2);

  addPackage({
    Wnd: { children: [{ kind: 'richText', text: { size: 30 }, x: 0, y: 0, width: 300, height: 40 }] },
  });
  const rich = show('Wnd').getChildAt(0) as RichText;
  rich.text = 'to [url=12,34]the mine[/url] now';
  const tapped = vi.fn();
  rich.onLink(tapped);
  // The first tap falls on "to", before the link, and must tell nothing; the second falls on the
  // link.
  tap(5, 15);
  tap(60, 15);
  expect(tapped.mock.calls).toEqual([['12,34']]);
  expect(rich).toBeInstanceOf(TextView);
});

test('an input tells what is typed, within its limits; code may write beyond them', () => {
  addPackage({
    Wnd: {
      children: [
        {
          kind: 'input',
          name: 'input',
          text: { maxChars: 4, restrict: '0-9' },
          x: 0,
          y: 0,
          width: 200,
          height: 40,
        },
      ],
    },
  });
  const input = show('Wnd').getChild('input') as InputText;
  const heard: string[] = [];
  input.onFocusIn(() => heard.push('in'));
  input.onFocusOut(() => heard.push('out'));
  input.onChange(() => {
    heard.push(input.text);
    // Writes from inside its own listener. This must not count as another change, or "99" would be
    // heard as well.
    if (Number(input.text) > 99) input.text = '99';
  });
  // The tap gives the input its focus and brings up the page's own input element, which the next
  // line looks for.
  tap(20, 20);
  const box = document.querySelector('input') as HTMLInputElement;
  box.value = '12a3456';
  // The letter is dropped first and the rest cut to four characters: "12a3456" becomes "123456",
  // then "1234". The listener hears that, and puts 99 in its place, in the element too.
  box.dispatchEvent(new InputEvent('input'));
  expect([input.text, box.value]).toEqual(['99', '99']);
  box.blur();
  // Neither the limit of four nor the digits bind what code writes, and no change is told: three
  // entries are all that was heard.
  input.text = 'any text at all';
  expect([heard, input.text]).toEqual([['in', '1234', 'out'], 'any text at all']);
  expect(input).toBeInstanceOf(InputText);
});

test('numbers in a font of pictures', () => {
  const glyph = { x: 0, y: 0, w: 20, h: 30, offX: 0, offY: 0, advance: 22 };
  const textures = new Map(['1', '7'].map((char) => [char, picture(20, 30)]));
  resources.put('num_fnt', { file: '', size: 30, lineHeight: 32, glyphs: { 1: glyph, 7: glyph }, textures });
  const text = makeText({ font: 'num_fnt', align: 'right' });
  text.text = 717;
  // Three glyphs that each advance by 22 make 66; the height is the font's line height of 32, not
  // the 30 of the glyphs. The number comes back as a string.
  expect([text.textWidth, text.textHeight, text.text]).toEqual([66, 32, '717']);
  expect(text).toBeInstanceOf(PictureText);
});

// ---- loaders -------------------------------------------------------------------------------------------------------

const picture = (width: number, height: number): Texture => {
  // Drawn on the spot, so tests have a texture of known size without loading a file.
  const canvas = new OffscreenCanvas(width, height);
  canvas.getContext('2d')?.fillRect(0, 0, width, height);
  return textureOf(canvas);
};

test('a loader loads and frees in pairs, with the address at hand both times', () => {
  const calls: string[] = [];
  class Counting extends Loader {
    protected override loadExternal(): void {
      super.loadExternal();
      // Noted through the loader's own address, to show that it is already the new one at loading
      // and still the old one at freeing.
      calls.push(`+${this.url}`);
    }
    protected override freeExternal(texture: Texture | null): void {
      calls.push(`-${this.url}`);
      super.freeExternal(texture);
    }
  }
  Loader.useClass(Counting);
  for (const key of ['a_png', 'b_png']) resources.put(key, picture(40, 20));
  addPackage({ Wnd: { children: [{ kind: 'loader', x: 0, y: 0, width: 80, height: 80 }] } });
  const loader = show('Wnd').getChildAt(0) as Loader;
  loader.url = 'a_png';
  // The same address again: no second load appears in the calls.
  loader.url = 'a_png';
  loader.url = 'b_png';
  expect([loader.pictureWidth, loader.pictureHeight]).toEqual([40, 20]);
  loader.url = '';
  // An address that leads nowhere is freed like the others, so that a subclass can count on pairs.
  loader.url = 'missing_png';
  expect([loader.texture, loader.pictureWidth]).toEqual([null, 0]);
  // A texture given by code isn't loaded by the loader, so it adds no pair of its own to the
  // calls.
  loader.texture = picture(10, 10);
  loader.url = 'a_png';
  loader.dispose();
  // After disposal a new address loads nothing: the calls end with the freeing of "a_png".
  loader.url = 'b_png';
  expect(calls).toEqual([
    '+a_png',
    '-a_png',
    '+b_png',
    '-b_png',
    '+missing_png',
    '-missing_png',
    '+a_png',
    '-a_png',
  ]);
});

test('a late picture of an earlier address is dropped', async () => {
  const canvas = document.createElement('canvas');
  canvas.width = 30;
  addPackage({ Wnd: { children: [{ kind: 'loader', x: 0, y: 0 }] } });
  const loader = show('Wnd').getChildAt(0) as Loader;
  // A data address loads asynchronously, while the next one is answered from the resources and so
  // overtakes it.
  loader.url = canvas.toDataURL();
  resources.put('a_png', picture(40, 20));
  loader.url = 'a_png';
  // Gives the overtaken picture time to arrive; if it were taken, the width would be 30.
  await new Promise((done) => setTimeout(done, 50));
  expect(loader.pictureWidth).toBe(40);
  loader.url = canvas.toDataURL();
  // The same address with nothing after it does arrive, so the check above didn't pass just
  // because such addresses fail.
  await expect.poll(() => loader.pictureWidth).toBe(30);
});

test('pictures of packages are found by name and by ids, in loaders and in layouts', () => {
  const star = picture(24, 24);
  resources.put('PicRes_atlas0', new Sheet(star, new Map([['star', star]])));
  const pictures = { star: { id: 'ab12c', atlas: 0, grid: [8, 8, 8, 8] } };
  // Only put into the resources: the address by name in the first child takes the package in, and
  // the one by ids relies on that. Its first eight characters are the package's id, the remaining
  // "ab12c" the picture's.
  resources.put('PicRes', { id: 'picpacka', name: 'PicRes', components: [], pictures });
  addPackage({
    Wnd: {
      children: [
        { kind: 'picture', picture: { src: 'PicRes/star' }, x: 0, y: 0, width: 90, height: 50 },
        { kind: 'loader', loader: { url: 'ui://PicRes/star' }, x: 0, y: 0 },
        { kind: 'loader', loader: { url: 'ui://picpackaab12c' }, x: 0, y: 0 },
        { kind: 'loader', loader: { url: 'ui://NoRes/star' }, x: 0, y: 0 },
      ],
    },
  });
  const shown = show('Wnd').children as (Picture | Loader)[];
  expect(shown.map(({ texture }) => texture === star)).toEqual([true, true, true, false]);
  expect((shown[0] as Picture).displayObject.scale9Grid?.width).toBe(8);
});

test.each([
  ['none', 40, 20],
  ['scale', 80, 40],
  ['width', 80, 40],
  ['height', 200, 100],
] as const)('fill %s shows a picture of 40 by 20 in 80 by 100 as %i by %i', (fill, width, height) => {
  addPackage({
    Wnd: { children: [{ kind: 'loader', loader: { fill }, x: 0, y: 0, width: 80, height: 100 }] },
  });
  const loader = show('Wnd').getChildAt(0) as Loader;
  loader.texture = picture(40, 20);
  // Measures the picture inside the loader, since the loader itself stays 80 by 100. "scale" takes
  // the smaller of 80/40 and 100/20, so 2; "height" takes 5, and the picture sticks out sideways.
  const shown = loader.displayObject.getChildAt(0);
  expect([shown?.width, shown?.height]).toEqual([width, height]);
});

test('a picture that covers its loader ends at the edge', () => {
  const look = { fill: 'cover', align: 'center', verticalAlign: 'middle' } as const;
  addPackage({ Wnd: { children: [{ kind: 'loader', loader: look, x: 0, y: 0, width: 80, height: 100 }] } });
  const loader = show('Wnd').getChildAt(0) as Loader;
  loader.texture = picture(40, 20);
  const shown = loader.displayObject.getChildAt(0);
  const rim = shown?.mask as Rectangle | null | undefined;
  // Covering takes the larger factor, 100/20 = 5, so the picture is 200 by 100. Centred in 80 it
  // starts at (80 - 200) / 2 = -60, and the mask, counted from the picture's own edge, shows the
  // 80 from 60 on.
  expect([shown?.x, shown?.width, rim?.x, rim?.width]).toEqual([-60, 200, 60, 80]);
  // Now the picture fits exactly, and the mask has to go.
  loader.setSize(200, 100);
  expect(shown?.mask).toBe(null);
});

// ---- bars ----------------------------------------------------------------------------------------------------------

const bar = (fill: 'left' | 'right', kind: 'progressBar' | 'slider' = 'progressBar') => ({
  kind,
  width: 200,
  height: 20,
  bar: { fill, title: 'both' as const },
  children: [
    square({ name: 'bar', width: 200, height: 20, relations: [{ target: -1, sides: ['width'] }] }),
    { kind: 'text' as const, name: 'title', x: 0, y: 0, width: 200, height: 20 },
    square({ name: 'knob', width: 20, height: 20 }),
  ],
});

test('a bar shows its share, and bears senseless limits', () => {
  addPackage({ Bar: bar('right'), Left: bar('left') });
  const view = show<ProgressBar>('Bar');
  const part = view.getChild('bar') as KitObject;
  view.max = 400;
  view.value = 100;
  // A quarter of 200 is 50.
  expect([part.width, view.title]).toEqual([50, '100/400']);
  view.width = 400;
  expect(part.width).toBe(100);
  // 40 of 400 is a tenth, of a bar that is now 400 wide.
  view.value = 40;
  expect([view.value, part.width]).toEqual([40, 40]);
  // With a limit below zero there is no share to show: the bar is hidden instead of getting a
  // negative width.
  view.max = -5;
  expect(part.isShown).toBe(false);
  const left = show<ProgressBar>('Left');
  left.value = 25;
  // 25 of 100 is 50 wide; filling to the left, it keeps its right edge at 200 and so starts at
  // 150.
  expect([left.getChild('bar')?.x, left.getChild('bar')?.width]).toEqual([150, 50]);
});

test('a slider holds whole numbers within its limits and tells only of the player', () => {
  addPackage({ Slider: bar('right', 'slider') });
  const view = show<Slider>('Slider');
  const changed = vi.fn(() => {
    if (view.value > 8) view.value = 8;
  });
  view.onChange(changed);
  view.max = 10;
  // Held to the limit of 10, and not told, since code wrote it.
  view.value = 50;
  expect([view.value, changed.mock.calls.length]).toEqual([10, 0]);
  tap(69, 10);
  // 69 of 200 is 3.45 of 10, rounded to 3. The bar then ends at 60, and the knob, 20 wide, stands
  // with its middle there, so at 50.
  expect([view.value, view.knob?.x, changed.mock.calls.length]).toEqual([3, 50, 1]);
  const released = vi.fn((_: TouchEvent) => {});
  view.knob?.on('releaseOutside', released);
  finger.down(1, 55, 10);
  expect(view.value).toBe(3);
  // Far beyond the end gives 10, which the listener sets back to 8. That counts as one call, as
  // the listener's own write isn't told.
  finger.move(1, 700, 300);
  // The finger began on the knob, so the knob hears the release even out here.
  finger.up(1, 700, 300);
  expect([view.value, released.mock.calls.length]).toEqual([8, 1]);
  // With a limit below zero the value is 0, and a tap neither moves nor tells anything.
  view.max = -1;
  view.value = 5;
  tap(100, 10);
  expect([view.value, changed.mock.calls.length]).toEqual([0, 2]);
});

test('texts of layouts can be keys of the language table', () => {
  // The source is shared by the whole kit, so it is put back at the end. Keys arrive without their
  // "@".
  packages.textSource = (key) => `text ${key}`;
  addPackage({
    Lbl: { kind: 'label', children: [{ kind: 'text', name: 'title', text: { text: '@10102' }, x: 0, y: 0 }] },
    Wnd: { children: [part('Lbl'), part('Lbl', {}, { title: '@7' })] },
  });
  const titles = show('Wnd').children.map((label) => (label as Label).title);
  expect(titles).toEqual(['text 10102', 'text 7']);
  packages.textSource = (key) => key;
});

test('closed windows leave nothing on the graphics card', () => {
  // The star is in PicRes, which the test of package pictures put into the resources; clearing the
  // stage leaves it there.
  addPackage({
    Wnd: {
      overflow: 'hidden',
      children: [
        square(),
        { kind: 'picture', picture: { src: 'PicRes/star' }, x: 0, y: 0, width: 90, height: 50 },
        { kind: 'loader', loader: { url: 'ui://PicRes/star' }, x: 0, y: 0 },
        { kind: 'text', name: 'text', x: 0, y: 0, width: 300, height: 40 },
      ],
    },
  });
  const openAndClose = (i: number): void => {
    const view = show('Wnd');
    // A different text for each window, so that none can reuse what was drawn for the one before.
    (view.getChild('text') as TextView).text = `window ${i}`;
    // One frame draws the window, which brings its things onto the card; the frame after disposal
    // lets the renderer go on without it.
    pass(16);
    view.dispose();
    pass(16);
  };
  // The first few windows fill whatever is made once and then kept, so that the count starts from
  // a steady state.
  for (let i = 0; i < 5; i++) openAndClose(i);
  const kept = countKept();
  for (let i = 0; i < 200; i++) openAndClose(i);
  // Compared by kind: even one thing left per window would show as 200 more.
  expect(countKept()).toEqual(kept);
});

/** What the drawing library keeps on the graphics card, by kind. */
function countKept(): Record<string, number> {
  // These are inner fields of the drawing library, hence the cast; they can change with its
  // version.
  const { gc } = renderer() as unknown as { gc: { _managedResourceHashes: Hash[] } };
  type Hash = { context: { name: string; items: Record<string, unknown> } };
  // Entries that are null hold nothing any more and aren't counted.
  return Object.fromEntries(
    gc._managedResourceHashes.map(({ context: { name, items } }) => [
      name,
      Object.values(items).filter((item) => item !== null).length,
    ]),
  );
}
