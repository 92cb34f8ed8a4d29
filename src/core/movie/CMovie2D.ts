// Plays the frames of a unit on the maps: an army that marches, a monster, a beast, an effect. Taken from the pool by
// `App.U.getCacheMovie2D` and given back by `pushCacheMovie2D`. Frames are numbered from 1.
import { Bitmap, type ColorMatrix, GREY, Point, resources, type Texture } from '#engine/index';
import { CMovieUnitType } from '#types/guide';
import { CGame } from '../hub/CGame';
import { register } from '../registry';
import { LoadAsync } from '../resources/LoadAsync';
import { Handler } from '../runtime/Handler';
import { BaseSpriteLayer } from '../scenes/layers';
import { effectMovie, looksLeft, type Movie, unitMovie } from './frames';

type Callback = (...args: never[]) => unknown;

/** How far out of the stage movies are still drawn, as a share of its size. */
const MARGIN = 0.2;
const GREY_FILTERS: readonly ColorMatrix[] = [GREY];
const STOPPED = -1;

const origin = new Point();

export class CMovie2D extends BaseSpriteLayer {
  static {
    register('CMovie2D', this);
  }

  /** Unit kind and id. */
  movieType = '';
  movieID = 0;
  private action: string | number = '';
  private direction = 0;
  private frames: readonly string[] = [];
  /** Number of the next frame. */
  private next = STOPPED;
  private isLoop = false;
  private clearsAtEnd = false;
  private isFlipped = false;
  private isPaused = false;
  /** Engine frames for each frame, and how many have passed. */
  private speed = 1;
  private waited = 0;
  private frameScale = 1;
  /** Share of the frame that is above the movie's place. */
  private ground = 0.5;
  private readonly picture = new Bitmap();
  private onComplete: Handler | null = null;
  /** By action and frame. */
  private readonly events = new Map<string, Handler>();
  /** Sheets and pictures that this movie keeps loaded. */
  private readonly held = new Set<string>();
  /** Counts what was started, so that a load that ends late isn't taken for the current one. */
  private starts = 0;

  constructor() {
    super('');
  }

  /** As new. */
  initObject(): void {
    this.onDestroy();
    this.x = this.y = this.rotation = 0;
    this.scaleX = this.scaleY = this.alpha = 1;
    this.visible = true;
    this.resetSize();
    this.speed = this.frameScale = 1;
    this.ground = 0.5;
    this.grayed = false;
    this.enabledTouch = false;
    this.addChild(this.picture);
    this.on('enterFrame', this.advance, this);
  }

  onDestroy(): void {
    this.off('enterFrame', this.advance, this);
    this.clearMovie();
    this.clearCompleteFunc();
    this.movieType = '';
    this.movieID = 0;
    this.isLoop = this.clearsAtEnd = this.isFlipped = this.isPaused = false;
    this.removeChildren();
    this.removeFromParent();
  }

  setData(kind: string, id: number): void {
    if (kind === this.movieType && id === this.movieID) return;
    this.movieType = kind;
    this.movieID = id;
    this.clearRes();
  }

  // ---- playing ---------------------------------------------------------------------------------------------------

  /** `action` is the resource number of a monster, and the id of a divine beast. */
  playMovie(action: string | number, direction: number, loop = true, clearAtEnd = true): void {
    const movie = unitMovie(this.movieType, this.movieID, action, direction);
    this.isFlipped = false;
    this.playUnit(action, direction, movie, loop, clearAtEnd);
  }

  /** The same with chosen frames. */
  playMovieByImageList(
    action: string | number,
    direction: number,
    frames: readonly string[],
    loop = true,
    clearAtEnd = true,
  ): void {
    const { sheet } = unitMovie(this.movieType, this.movieID, action, direction);
    this.playUnit(action, direction, { sheet, frames }, loop, clearAtEnd);
  }

  playEffect(effect: number | string, loop = true, clearAtEnd = true, upsideDown = false): void {
    this.clearRes();
    this.isFlipped = upsideDown;
    this.play(effectMovie(effect), loop, clearAtEnd);
  }

  /** Pictures that are files of their own. */
  playFrameMovie(pictures: readonly string[], loop: boolean): void {
    if (pictures.length === 0) return;
    for (const key of pictures) this.hold(key);
    this.begin([...pictures], loop, this.clearsAtEnd);
    this.showFirst();
  }

  private playUnit(
    action: string | number,
    direction: number,
    movie: Movie,
    loop: boolean,
    clearAtEnd: boolean,
  ): void {
    this.action = action;
    this.direction = direction;
    this.play(movie, loop, clearAtEnd);
  }

  /** The old picture stays until the new sheet is there. */
  private play({ sheet, frames, ground = 0.5 }: Movie, loop: boolean, clearAtEnd: boolean): void {
    const start = this.begin(frames, loop, clearAtEnd);
    this.ground = ground;
    if (frames.length === 0) {
      this.tellComplete();
      return;
    }
    this.hold(sheet);
    LoadAsync.it().load(
      sheet,
      () => {
        if (start === this.starts) this.showFirst();
      },
      this,
    );
  }

  private begin(frames: readonly string[], loop: boolean, clearAtEnd: boolean): number {
    this.frames = frames;
    this.isLoop = loop;
    this.clearsAtEnd = clearAtEnd;
    this.next = STOPPED;
    this.waited = 0;
    return ++this.starts;
  }

  private showFirst(): void {
    this.next = 2;
    this.waited = 0;
    this.show(1);
  }

  stop(): void {
    this.starts++;
    this.next = STOPPED;
  }

  pause(): void {
    this.isPaused = true;
  }

  continuePlay(): void {
    this.isPaused = false;
  }

  /** Engine frames for each frame at 30 frames a second. */
  setSpeed(frames: number): void {
    this.speed = Math.max(1, Math.ceil(Math.abs(frames))) * (CGame.IsFastModel() ? 2 : 1);
  }

  /** From the next frame on. */
  setScale(scale: number): void {
    this.frameScale = scale;
  }

  /** Stops, and lets go of all pictures and callbacks of frames. */
  clearMovie(): void {
    this.stop();
    this.clearRes();
    this.clearAllEvent();
    this.picture.texture = null;
    this.frames = [];
  }

  // ---- frames ----------------------------------------------------------------------------------------------------

  private advance(): void {
    if (this.next === STOPPED || this.isPaused || !this.visible || ++this.waited < this.speed) return;
    this.waited = 0;
    if (this.next <= this.frames.length) this.show(this.next++);
    else this.endPass();
  }

  private endPass(): void {
    if (this.isLoop) {
      this.next = 2;
      this.show(1);
    } else {
      this.next = STOPPED;
      if (this.clearsAtEnd) this.picture.texture = null;
    }
    this.tellComplete();
  }

  /** Far outside the stage frames only count. */
  private show(frame: number): void {
    if (!this.isNearStage()) return;
    const key = this.frames[frame - 1];
    if (key === undefined) return;
    const texture = resources.get<Texture>(key);
    if (texture) this.place(texture);
    else this.loadPicture(key);
    if (this.events.size > 0) this.events.get(`${this.action}:${frame}`)?.runWith(this);
  }

  private loadPicture(key: string): void {
    const start = this.starts;
    LoadAsync.it().load<Texture>(
      key,
      (texture) => {
        if (texture && start === this.starts) this.place(texture);
      },
      this,
    );
  }

  private isNearStage(): boolean {
    const { stageWidth, stageHeight } = CGame;
    const { x, y } = this.localToGlobal(0, 0, origin);
    return (
      x >= -MARGIN * stageWidth &&
      x <= (1 + MARGIN) * stageWidth &&
      y >= -MARGIN * stageHeight &&
      y <= (1 + MARGIN) * stageHeight
    );
  }

  private place(texture: Texture): void {
    const { picture, frameScale: scale } = this;
    picture.texture = texture;
    picture.anchorX = texture.width / 2;
    picture.anchorY = texture.height * this.ground;
    if (this.movieType === CMovieUnitType.GOD_BEAST) return;
    const isMirrored = this.movieType !== CMovieUnitType.SKIN && looksLeft(this.direction);
    picture.scaleX = isMirrored ? -scale : scale;
    picture.scaleY = this.isFlipped && !isMirrored ? -scale : scale;
  }

  // ---- callbacks -------------------------------------------------------------------------------------------------

  /** After each pass; the movie follows the arguments. */
  setCompleteFunc(fn: Callback, owner: object, args: readonly unknown[] | null = null): void {
    this.onComplete = new Handler(owner, fn, args);
  }

  clearCompleteFunc(): void {
    this.onComplete = null;
  }

  private tellComplete(): void {
    this.onComplete?.runWith(this);
  }

  /** Whenever an action comes to a frame; the callback gets the movie. */
  setEvent(action: string | number, frame: number, fn: Callback, owner: object): void {
    this.events.set(`${action}:${frame}`, new Handler(owner, fn));
  }

  clearEvent(action: string | number, frame: number): void {
    this.events.delete(`${action}:${frame}`);
  }

  clearAllEvent(): void {
    this.events.clear();
  }

  // ---- resources -------------------------------------------------------------------------------------------------

  private hold(key: string): void {
    if (this.held.has(key)) return;
    this.held.add(key);
    LoadAsync.it().addResReference(key);
  }

  private clearRes(): void {
    for (const key of this.held) LoadAsync.it().delResReference(key);
    this.held.clear();
    this.action = '';
    this.direction = 0;
  }

  // ---- looks -----------------------------------------------------------------------------------------------------

  get objWidth(): number {
    return this.picture.width;
  }

  get objHeight(): number {
    return this.picture.height;
  }

  set enabledTouch(enabled: boolean) {
    this.picture.touchEnabled = this.touchChildren = enabled;
  }

  set grayed(grey: boolean) {
    this.picture.filters = grey ? GREY_FILTERS : [];
  }
}
