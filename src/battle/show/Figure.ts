// What one sees of a soldier.
import { Bitmap } from '#engine/index';
import type { Action } from '../field/Consts';
import type { Facing } from '../field/facing';
import { Fall, type View } from '../field/View';
import { type FrameSheets, type Frames, NO_FRAMES } from './frames';

const SCALE = 0.75;
const LEADER_SCALE = 1.05;
const FRAME_TIME = 100;
/** How high a thrown man flies. */
const THROW_HEIGHT = 46;
/** The fallen fade, ms. */
const FADE_TIME = 900;
/** Pictures exist for five directions; the others are their mirror images. */
const ROWS: Readonly<Record<Facing, number>> = {
  Down: 1,
  RightDown: 2,
  Right: 3,
  RightUp: 4,
  Up: 5,
  LeftDown: -2,
  Left: -3,
  LeftUp: -4,
};

export class Figure extends Bitmap {
  private action: Action | null = null;
  /** Of `action` in the direction of `row`; empty until they are there. */
  private frames: Frames = NO_FRAMES;
  private row = 0;
  private frame = 0;
  private sinceFrame = 0;
  private fading = 0;
  private readonly size: number;

  constructor(
    readonly soldier: View,
    private readonly looks: string,
    private readonly sheets: FrameSheets,
    luck: number,
  ) {
    super();
    // Nobody breathes in step.
    this.sinceFrame = luck * FRAME_TIME;
    this.frame = Math.floor(luck * 6);
    this.size = soldier.isHero ? LEADER_SCALE : SCALE;
    this.scaleY = this.size;
    this.place();
  }

  show(ms: number): void {
    this.place();
    const { action } = this.soldier;
    this.sinceFrame += ms;
    const isSame = action === this.action;
    if (isSame && this.sinceFrame < FRAME_TIME) return;
    if (isSame || this.action === null) this.frame++;
    else this.frame = 0;
    this.sinceFrame %= FRAME_TIME;
    this.action = action;
    this.draw(isSame);
  }

  private place(): void {
    const { soldier } = this;
    if (this.x !== soldier.x) this.x = soldier.x;
    if (this.y !== soldier.y) this.y = soldier.y;
    if (soldier.fall === Fall.None) return;
    this.alpha = soldier.alpha;
    if (soldier.fall === Fall.Thrown) this.y -= Math.sin(soldier.fallen * Math.PI) * THROW_HEIGHT;
  }

  private draw(isSameAction: boolean): void {
    const { soldier } = this;
    const row = ROWS[soldier.facing];
    if (!isSameAction || row !== this.row || this.frames.length === 0)
      this.frames = this.sheets.get(`${this.looks}_${soldier.action}`, Math.abs(row));
    this.row = row;
    const { frames } = this;
    const last = frames.length - 1;
    if (last < 0) return;
    const index = soldier.fall === Fall.Dying ? Math.ceil(soldier.fallen * last) : this.frame % frames.length;
    const texture = frames[index]!;
    if (texture === this.texture) return;
    this.texture = texture;
    this.anchorX = texture.width / 2;
    this.anchorY = texture.height / 2;
    this.scaleX = row < 0 ? -this.size : this.size;
  }

  /** After he has left the battle; false when nothing is seen of him any more. */
  fade(ms: number): boolean {
    this.fading += ms;
    this.alpha = Math.min(this.alpha, 1 - this.fading / FADE_TIME);
    return this.fading < FADE_TIME;
  }
}
