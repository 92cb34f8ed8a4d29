// What all maps share: everything on them moves and scales as one, under the player's fingers or the mouse's wheel.
import { CGame } from '#core/hub/CGame';
import { ResourceUtils } from '#core/resources/ResourceUtils';
import { LayerDefine } from '#core/scenes/LayerDefine';
import { BaseSpriteLayer } from '#core/scenes/layers';
import { now, type TouchEvent, wheelTurned } from '#engine/index';
import { packages } from '#kit/index';
import { ConstUI } from '#types/ConstUI';
import { e } from '#types/events';
import { mapFiles } from '../data/mapFiles';
import type { MapCamera } from './MapCamera';
import type { MapFingers } from './MapFingers';

/** Change of scale for a turn of the wheel. */
const WHEEL = 0.0015;
const ZOOM_STEP = 1.25;
/** ms; after a pause the map goes on from where it stood instead of making up for it. */
const LONGEST_FRAME = 100;

export abstract class MapView extends BaseSpriteLayer {
  readonly map = new BaseSpriteLayer('mapLayer');
  abstract readonly fingers: MapFingers;
  private lastFrame = 0;

  constructor(
    name: string,
    readonly camera: MapCamera,
  ) {
    super(name);
    this.touchEnabled = true;
    this.map.isLayer = true;
    this.addChild(this.map);
  }

  /** The camera has moved or not: layers look whether there is something to do. */
  protected abstract syncLayers(time: number): void;

  protected loadPackage(name: string): Promise<void> {
    return new Promise((done) => {
      const finish = (): void => {
        if (!packages.has(name)) packages.add(name);
        if (name === ConstUI.SceneRes) CGame.initSceneRes = true;
        done();
      };
      if (packages.has(name)) finish();
      else ResourceUtils.it().loadGroup(name, finish, null, this);
    });
  }

  // ---- touches ---------------------------------------------------------------------------------------------------

  protected takeTouches(): void {
    const { stageMain: stage } = CGame;
    this.on('touchBegin', this.onTouchBegin, this);
    stage.on('touchMove', this.onTouchMove, this);
    stage.on('touchEnd', this.onTouchEnd, this);
    stage.on('touchCancel', this.onTouchCancel, this);
    this.on('enterFrame', this.onEnterFrame, this);
    wheelTurned.add(this.onWheel, this);
    CGame.event.on(e.e11012, this.onWheelEvent, this);
  }

  protected ignoreTouches(): void {
    const { stageMain: stage } = CGame;
    this.off('touchBegin', this.onTouchBegin, this);
    stage.off('touchMove', this.onTouchMove, this);
    stage.off('touchEnd', this.onTouchEnd, this);
    stage.off('touchCancel', this.onTouchCancel, this);
    this.off('enterFrame', this.onEnterFrame, this);
    wheelTurned.remove(this.onWheel, this);
    CGame.event.off(e.e11012, this.onWheelEvent, this);
  }

  /** Windows may cover the map altogether. */
  protected get isHidden(): boolean {
    return !LayerDefine.it().GameMain.visible;
  }

  /** It's seen, but takes no touches. */
  protected get isClosed(): boolean {
    return this.isHidden;
  }

  private onTouchBegin(event: TouchEvent): void {
    // What takes touches on the map has a use of its own.
    if (!this.isClosed && event.target === this) this.fingers.begin(event);
  }

  private onTouchMove(event: TouchEvent): void {
    this.fingers.move(event);
  }

  private onTouchEnd(event: TouchEvent): void {
    this.fingers.end(event, this.contains(event.target));
  }

  private onTouchCancel(event: TouchEvent): void {
    this.fingers.cancel(event);
  }

  private onWheel(deltaY: number, x: number, y: number): void {
    if (this.isClosed || CGame.stageMain.hitTest(x, y) !== this) return;
    this.camera.zoomAt(this.camera.scale * Math.exp(-deltaY * WHEEL), x, y);
  }

  private onWheelEvent({ deltaY }: { deltaY: number }): void {
    this.camera.zoomAt(this.camera.scale * Math.exp(-deltaY * WHEEL));
  }

  // ---- the view --------------------------------------------------------------------------------------------------

  protected fitStage(): void {
    const { stageWidth, stageHeight } = CGame;
    this.width = stageWidth;
    this.height = stageHeight;
    this.camera.setStage(stageWidth, stageHeight);
  }

  protected onEnterFrame(): void {
    if (this.isHidden) return;
    const time = now();
    const elapsed = Math.min(LONGEST_FRAME, time - this.lastFrame);
    this.lastFrame = time;
    const { camera, map } = this;
    if (camera.stageWidth !== CGame.stageWidth || camera.stageHeight !== CGame.stageHeight) this.fitStage();
    this.fingers.follow(elapsed);
    camera.step(elapsed);
    map.scaleX = map.scaleY = camera.scale;
    map.x = camera.stageWidth / 2 - camera.x * camera.scale;
    map.y = camera.stageHeight / 2 - camera.y * camera.scale;
    this.syncLayers(time);
  }

  /** Into the middle of the screen. */
  jumpToTile(x: number, y: number): void {
    const [left, top] = mapFiles.getMapCellPosXY(x, y);
    this.camera.lookAt(left + mapFiles.getTileWidth() / 2, top + mapFiles.getTileHeight() / 2);
  }

  /** Downwards, by pixels of the stage. */
  moveView(down: number): void {
    const { camera } = this;
    camera.easeTowards(camera.x, camera.y + down / camera.scale);
  }

  zoomIn(): void {
    this.camera.easeTo(this.camera.scale * ZOOM_STEP);
  }

  zoomOut(): void {
    this.camera.easeTo(this.camera.scale / ZOOM_STEP);
  }
}
