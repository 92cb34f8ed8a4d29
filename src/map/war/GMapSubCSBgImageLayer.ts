// The waves of the sea: the same tile side by side as far as the eye reaches, all of them moving in step.
import { BaseSpriteLayer } from '#core/scenes/layers';
import { Bitmap, resources, type Texture } from '#engine/index';
import type { Ground } from '../world/Ground';
import type { Sight } from '../world/Sight';

/** The sheet with all frames. */
export const SEA_WAVES = 'CSMapSeaWave_json';
/**
 * Highest number that is tried, not the number of frames there are.
 */
const MOST_FRAMES = 99;
/** ms that a frame is shown. */
const FRAME = 130;

/**
 * Tries shui_001 to shui_099 and keeps the names that the resources know, in rising order. A gap
 * in the numbers is skipped and doesn't end the search.
 */
const frameNames = (): string[] =>
  Array.from({ length: MOST_FRAMES }, (_, i) => `shui_${String(i + 1).padStart(3, '0')}`).filter((name) =>
    resources.has(name),
  );

export class GMapSubCSBgImageLayer extends BaseSpriteLayer implements Ground {
  /**
   * Grows to the most tiles that a view has needed and is used again from the front on each look.
   */
  private readonly tiles: Bitmap[] = [];
  private frames: Texture[] = [];
  private frame = 0;

  constructor() {
    super('bgLayer');
    this.touchEnabled = this.touchChildren = false;
  }

  get isBare(): boolean {
    return this.frames.length === 0;
  }

  look({ left, top, right, bottom }: Sight): void {
    // The sheet may arrive after the layer is made, so the frames are fetched here, and again on
    // each look until there are some.
    if (this.isBare) this.frames = frameNames().flatMap((name) => resources.get<Texture>(name) ?? []);
    const [first] = this.frames;
    if (!first) return;
    const { width, height } = first;
    let count = 0;
    // Starting at a multiple of the tile's size ties the pattern to the map instead of the view.
    // With tiles 256 wide, a left edge of 300 starts at 256, and one of -10 at -256.
    for (let y = Math.floor(top / height) * height; y < bottom; y += height)
      for (let x = Math.floor(left / width) * width; x < right; x += width) this.put(count++, x, y);
    // Tiles beyond those needed now are hidden and kept for a larger view.
    for (let i = count; i < this.tiles.length; i++) (this.tiles[i] as Bitmap).visible = false;
  }

  private put(index: number, x: number, y: number): void {
    let tile = this.tiles[index];
    if (!tile) {
      tile = new Bitmap();
      // A new tile starts with the frame that the others show, since play sets textures only when
      // the frame changes.
      tile.texture = this.frames[this.frame] ?? null;
      this.tiles.push(tile);
      this.addChild(tile);
    }
    tile.visible = true;
    tile.x = x;
    tile.y = y;
  }

  play(time: number): void {
    if (this.isBare) return;
    // With 10 frames, 1500 ms give step 11 and so frame 1.
    const frame = Math.floor(time / FRAME) % this.frames.length;
    if (frame === this.frame) return;
    this.frame = frame;
    // Hidden tiles change too, so they are in step when put shows them again.
    for (const tile of this.tiles) tile.texture = this.frames[frame] ?? null;
  }

  clear(): void {
    for (const tile of this.tiles.splice(0)) tile.removeFromParent();
    // Makes the layer bare again, so the next look fetches the frames anew.
    this.frames = [];
  }
}
