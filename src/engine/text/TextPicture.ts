// What is seen of a text: a place on the atlas, or several side by side when the text is very large.
import { Sprite as PixiSprite, Texture as PixiTexture } from 'pixi.js';
import type { DisplayObject } from '../display/DisplayObject';
import { addOwnNode, removeOwnNode } from '../display/ownNodes';
import { BORDER, PAGE_HEIGHT, PAGE_WIDTH, type Place } from './AtlasPage';
import { drawRuns } from './pen';
import { inkOf, type PlacedRun } from './placeRuns';
import { releasePlace, takePlace } from './TextAtlas';
import type { TextLook } from './TextLook';

/**
 * Draws a text onto atlas places and shows them through sprites of the owner. `draw` finds the
 * text's extent in whole pixels, cuts it into tiles that each fit a page, and asks the atlas for a
 * place per tile under a name made from the text's looks. `take` then puts the places onto the
 * sprites and releases those of the drawing before, so the picture holds exactly the places it
 * shows.
 */
const TILE_WIDTH = PAGE_WIDTH - 2 * BORDER;
const TILE_HEIGHT = PAGE_HEIGHT - 2 * BORDER;
/** Texts of many pages are drawn coarser. */
const MAX_PIXELS = 8_000_000;

export interface Drawing {
  runs: readonly PlacedRun[];
  look: TextLook;
  rightToLeft: boolean;
  /** Where the text begins in its field. */
  left: number;
  top: number;
  /** Pixels per unit of the field. */
  density: number;
}

export class TextPicture {
  private places: Place[] = [];
  /**
   * Sprites for the second tile onwards; `first` is there even when nothing is shown.
   */
  private readonly more: PixiSprite[] = [];

  constructor(
    private readonly owner: DisplayObject,
    private readonly first: PixiSprite,
  ) {}

  clear(): void {
    this.take([]);
  }

  draw({ runs, look, rightToLeft, left, top, density: wanted }: Drawing): void {
    const ink = inkOf(runs, look);
    if (!ink) {
      this.clear();
      return;
    }
    const area = (ink.right - ink.left) * (ink.bottom - ink.top);
    // The root turns a limit on area into one on scale: ink of 2000 by 1000 units gets at most
    // √(8,000,000 / 2,000,000) = 2 pixels per unit, even if 4 are wanted. An area of 0 gives
    // Infinity, which leaves the wanted density.
    const density = Math.min(wanted, Math.sqrt(MAX_PIXELS / area));
    // Rounded outwards so that no edge is lost: at density 2, ink from -1.3 to 10.2 spans pixels
    // -3 to 21, a width of 24.
    const [x, y] = [Math.floor(ink.left * density), Math.floor(ink.top * density)];
    const width = Math.ceil(ink.right * density) - x;
    const height = Math.ceil(ink.bottom * density) - y;
    const name = nameOf(runs, look, `${density}${rightToLeft ? '<' : '>'}`);

    const tiles: Tile[] = [];
    for (let down = 0; down < height; down += TILE_HEIGHT) {
      for (let along = 0; along < width; along += TILE_WIDTH) {
        const wanted = {
          key: `${name}${along},${down}`,
          width: Math.min(TILE_WIDTH, width - along) + 2 * BORDER,
          height: Math.min(TILE_HEIGHT, height - down) + 2 * BORDER,
          density,
        };
        const place = takePlace(wanted, (place) => {
          const { page, row, start } = place;
          // Each tile draws the whole text, shifted so that pixel `x + along` of it lands just
          // inside the border of the place.
          page.pen.setTransform(
            density,
            0,
            0,
            density,
            start + BORDER - x - along,
            row.start + BORDER - y - down,
          );
          drawRuns(page.pen, runs, look, rightToLeft);
        });
        tiles.push({
          place,
          // On whole pixels letters are sharp.
          left: (Math.round(left * density) + x + along) / density,
          top: (Math.round(top * density) + y + down) / density,
        });
      }
    }
    this.take(tiles);
  }

  private take(tiles: readonly Tile[]): void {
    const { owner, first, more } = this;
    while (more.length > Math.max(0, tiles.length - 1)) removeOwnNode(owner, more.pop() as PixiSprite);
    while (more.length < tiles.length - 1) more.push(addOwnNode(owner, new PixiSprite()));
    if (tiles.length === 0) first.texture = PixiTexture.EMPTY;
    tiles.forEach(({ place: { texture }, left, top }, i) => {
      const node = i === 0 ? first : (more[i - 1] as PixiSprite);
      node.texture = texture;
      // The anchor moves the picture without touching the sprite's position: a left of 18 with a
      // texture 90 wide gives -0.2, which draws it 18 to the right.
      node.anchor.set(-left / texture.width, -top / texture.height);
    });
    const before = this.places;
    this.places = tiles.map(({ place }) => place);
    // Released last, when no sprite shows the former places any more.
    before.forEach(releasePlace);
  }
}

/**
 * A place with its corner in units of the field, not in pixels.
 */
interface Tile {
  place: Place;
  left: number;
  top: number;
}

/** Equal names look equal. */
function nameOf(runs: readonly PlacedRun[], look: TextLook, start: string): string {
  let name = `${start}${look.size},${look.bold},${look.color},${look.stroke},${look.strokeColor},${look.font}`;
  for (const { text, style, left, top, bottom } of runs) {
    const own = `${style.size},${style.bold},${style.color},${style.stroke},${style.strokeColor}`;
    // The length before the text keeps a text that itself contains `|` or commas from reading like
    // the start of another run.
    name += `|${left},${top + bottom},${own},${text.length}:${text}`;
  }
  return name;
}
