// Plays the numbered pictures of a sheet where a small effect is wanted, then goes by itself.
import { Bitmap, type BlendMode, type Container, now, resources, type Texture } from '#engine/index';
import { register } from '../registry';
import { LoadAsync } from '../resources/LoadAsync';
import { DelayOptManager } from '../runtime/DelayOptManager';
import { Handler } from '../runtime/Handler';
import { ObjectPool } from '../runtime/ObjectPool';

type Callback = (...args: never[]) => unknown;

type Place = [
  parent: Container,
  /** Frames are named so, with "_1", "_2" … behind. */
  frames: string,
  sheets: readonly string[],
  x: number,
  y: number,
  loop?: boolean,
  blendMode?: BlendMode,
];

/** ms */
const FRAME_TIME = 80;

export class Effect extends Bitmap {
  static {
    register('Effect', this);
  }

  private isInUse = false;
  private frames = '';
  private isLoop = false;
  /** Number of the frame shown; 0 before the first. */
  private frame = 0;
  private frameTime = FRAME_TIME;
  private lastTime = 0;
  private anchorShareX = 0.5;
  private anchorShareY = 0.5;
  private onPlayed: Handler | null = null;
  private onGone: Handler | null = null;
  /** Counts what was loaded, so that a load that ends late isn't taken for the next user's. */
  private starts = 0;

  static create(...[parent, frames, sheets, x, y, loop = true, blendMode = 'normal']: Place): Effect {
    const effect = ObjectPool.it().pop(Effect);
    effect.init(frames, sheets, x, y, loop);
    effect.blendMode = blendMode;
    parent.addChild(effect);
    return effect;
  }

  /** In one of the next frames, when many are wanted at once. */
  static createDelay(...place: Place): void {
    DelayOptManager.it().addDelayOptFunction(Effect, Effect.createEft, place);
  }

  static createEft(...place: Place): void {
    Effect.create(...place);
  }

  init(frames: string, sheets: readonly string[], x: number, y: number, loop: boolean): void {
    this.reset();
    this.isInUse = true;
    this.frames = frames;
    this.isLoop = loop;
    this.frame = this.lastTime = 0;
    this.frameTime = FRAME_TIME;
    this.setAnchorOffsetXY(0.5, 0.5);
    this.setPosition(x, y);
    this.on('removedFromStage', this.destroy, this);
    const start = ++this.starts;
    const onLoaded = (): void => {
      if (start === this.starts) this.on('enterFrame', this.advance, this);
    };
    LoadAsync.it().loadList(sheets, onLoaded, this);
  }

  private advance(): void {
    if (this.lastTime > 0 && now() - this.lastTime <= this.frameTime) return;
    const texture = this.frameAt(this.frame + 1) ?? (this.isLoop ? this.frameAt(1) : null);
    if (texture) this.show(texture);
    else if (!this.isLoop) this.finish();
  }

  /** Who is told may end the effect himself, and the pool may give it to the next user at once. */
  private finish(): void {
    const start = this.starts;
    this.onPlayed?.run();
    if (start === this.starts) this.destroy();
  }

  /** Goes on to the frame, if there is one. */
  private frameAt(frame: number): Texture | null {
    const texture = resources.get<Texture>(`${this.frames}_${frame}`);
    if (texture) this.frame = frame;
    return texture;
  }

  private show(texture: Texture): void {
    this.texture = texture;
    this.anchorX = texture.width * this.anchorShareX;
    this.anchorY = texture.height * this.anchorShareY;
    this.lastTime = now();
  }

  setResName(frames: string): void {
    this.frames = frames;
  }

  setLoop(loop: boolean): void {
    this.isLoop = loop;
  }

  setScale(scale: number): void {
    this.scaleX = this.scaleY = scale;
  }

  setPosition(x: number, y: number): void {
    this.x = x;
    this.y = y;
  }

  setTouchEnable(enabled: boolean): void {
    this.touchEnabled = enabled;
  }

  setVisible(visible: boolean): void {
    this.visible = visible;
  }

  setRotation(degrees: number): void {
    this.rotation = degrees;
  }

  setCueTextureIdx(frame: number): void {
    this.frame = frame;
  }

  /** ms */
  setFrameTime(time: number): void {
    this.frameTime = time;
  }

  /** The point of the picture that lies on the place, as shares of its size. */
  setAnchorOffsetXY(x: number, y: number): void {
    this.anchorShareX = x;
    this.anchorShareY = y;
  }

  /** After the last frame of an effect that plays once. */
  setFrameCompleteCB(fn: Callback, owner: object): void {
    this.onPlayed = new Handler(owner, fn);
  }

  /** When the effect goes. */
  setCompleteCB(fn: Callback, owner: object): void {
    this.onGone = new Handler(owner, fn);
  }

  destroy(): void {
    if (!this.isInUse) return;
    this.isInUse = false;
    this.starts++;
    const { onGone } = this;
    this.onPlayed = this.onGone = null;
    this.off('enterFrame', this.advance, this);
    this.off('removedFromStage', this.destroy, this);
    this.reset();
    ObjectPool.it().push(this);
    onGone?.run();
  }
}
