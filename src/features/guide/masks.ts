// What covers the stage but for a hole around the place that is meant: strips that nobody sees and that take the touches,
// and a dark picture from which the hole is erased.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LoadAsync } from '#core/resources/LoadAsync';
import { BaseSpriteLayer } from '#core/scenes/layers';
import { type Bitmap, Container, Rectangle, RenderTexture, type Texture } from '#engine/index';

const GROUND = 'guide_bg';
/** Its edges stay as they are when it's stretched. */
const GRID = new Rectangle(1, 1, 8, 8);
const HOLES = { circle: 'guide_circle', box: 'guide_recBox' } as const;
const CIRCLE_SCALE = 0.65;

function bitmapOf(picture: string, owner: object, onCome?: () => void): Bitmap {
  const bitmap = App.U.getCacheBitmapData();
  const show = (texture: Texture | null): void => {
    bitmap.texture = texture;
    onCome?.();
  };
  LoadAsync.it().load(picture, show, owner, true);
  return bitmap;
}

function giveBack(bitmap: Bitmap, picture: string): void {
  LoadAsync.it().delResReference(picture);
  App.U.pushCacheBitmap(bitmap);
}

/** Four strips around a square or a rectangle. */
export class GuideBgMask extends BaseSpriteLayer {
  static readonly SIZE = 40;

  private readonly strips = ['bmpTop', 'bmpLeft', 'bmpRight', 'bmpBottom'].map((name) => {
    const strip = bitmapOf(GROUND, this);
    strip.scale9Grid = GRID;
    strip.name = name;
    strip.touchEnabled = true;
    this.addChild(strip);
    return strip;
  });

  constructor() {
    super('bgMask');
  }

  /** A place above and beside the stage leaves no hole. */
  showCircleMask(x: number, y: number): void {
    const { SIZE } = GuideBgMask;
    if (x < 0 && y < 0) this.showRectangleMask(0, CGame.stageHeight, 0, 0);
    else this.showRectangleMask(x - SIZE, y - SIZE, 2 * SIZE, 2 * SIZE);
  }

  showRectangleMask(x: number, y: number, width: number, height: number): void {
    const { stageWidth: right, stageHeight: bottom } = CGame;
    const places = [
      [0, 0, right, y],
      [0, y, x, height],
      [x + width, y, right - x - width, height],
      [0, y + height, right, bottom - y - height],
    ] as const;
    for (const [i, [left, top, w, h]] of places.entries()) {
      const strip = this.strips[i];
      if (!strip) continue;
      strip.visible = w > 0 && h > 0;
      Object.assign(strip, { x: left, y: top, width: Math.max(0, w), height: Math.max(0, h) });
    }
  }

  onDestroy(): void {
    for (const strip of this.strips) giveBack(strip, GROUND);
    this.removeFromParent();
  }
}

/** Touches pass where it's transparent. */
export class GuideBgMaskEx extends BaseSpriteLayer {
  private readonly ground = this.pictureOf(GROUND);
  private readonly holes = { circle: this.pictureOf(HOLES.circle), box: this.pictureOf(HOLES.box) };
  private readonly shown = App.U.getCacheBitmapData();
  private readonly group = new Container();
  private texture: RenderTexture | null = null;
  /** What it shows, so that it's drawn on changes only. */
  private drawn = '';
  /** Cuts the hole that was asked for last. */
  private cutHole: (() => void) | null = null;

  constructor() {
    super('topMask');
    this.ground.scale9Grid = GRID;
    for (const hole of Object.values(this.holes)) hole.blendMode = 'erase';
    this.shown.touchEnabled = this.shown.pixelHitTest = true;
    this.addChild(this.shown);
  }

  /** The first words of a visit may be there before the pictures. */
  private pictureOf(picture: string): Bitmap {
    return bitmapOf(picture, this, () => this.cutHole?.());
  }

  showCircleMask(x: number, y: number): void {
    this.cutHole = () => {
      const size = (this.holes.circle.texture?.width ?? 0) * CIRCLE_SCALE;
      this.cut('circle', x - size / 2, y - size / 2, size, size);
    };
    this.cutHole();
  }

  showRectangleMask(x: number, y: number, width: number, height: number): void {
    this.cutHole = () => this.cut('box', x, y, width, height);
    this.cutHole();
  }

  private cut(kind: keyof typeof HOLES, x: number, y: number, width: number, height: number): void {
    const { stageWidth, stageHeight } = CGame;
    const hole = this.holes[kind];
    const isReady = this.ground.texture !== null && hole.texture !== null;
    const key = [kind, x, y, width, height, stageWidth, stageHeight].join();
    if (!isReady || key === this.drawn) return;
    this.drawn = key;
    Object.assign(this.ground, { width: stageWidth, height: stageHeight });
    Object.assign(hole, { x, y, width, height });
    this.group.removeChildren();
    this.group.addChild(this.ground);
    this.group.addChild(hole);
    if (this.texture?.width !== stageWidth || this.texture.height !== stageHeight) {
      const old = this.texture;
      this.texture = new RenderTexture(stageWidth, stageHeight);
      App.U.setBitmapTexture(this.shown, this.texture);
      old?.dispose();
    }
    this.texture.draw(this.group);
  }

  onDestroy(): void {
    giveBack(this.ground, GROUND);
    for (const kind of ['circle', 'box'] as const) giveBack(this.holes[kind], HOLES[kind]);
    App.U.pushCacheBitmap(this.shown);
    this.texture?.dispose();
    this.removeFromParent();
  }
}
