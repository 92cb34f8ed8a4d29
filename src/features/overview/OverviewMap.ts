// The painted map of the whole world: it's dragged and scaled like the others, and a tap on it means a tile.
import { BaseSpriteLayer } from '#core/scenes/layers';
import { type DisplayObject, now, Sprite } from '#engine/index';
import { CMapResCache } from '#map/data/CMapResCache';
import { mapFiles } from '#map/data/mapFiles';
import { MapCamera } from '#map/view/MapCamera';
import { MapFingers } from '#map/view/MapFingers';
import { CORNER, MapPicture } from '#map/view/MapPicture';
import { MapView } from '#map/view/MapView';
import { whenLoaded } from '#map/view/whenLoaded';

/** Pixels of the picture around the world. */
const MARGIN = 60;
/** The picture is higher than the screen. */
const HEIGHT = 1.2;
const LARGEST = 2;
/** ms that signs wait for the picture at most. */
const PATIENCE = 300_000;

/** Of the map under the land of alliances. */
const DARKNESS = 0.6;

const MAP = 'newWorldMap_jpg';
const RICHES = 'newWorldRes_png';
const CITIES = 'newWorldCity_png';

export class OverviewMap extends MapView {
  readonly fingers: MapFingers;
  private readonly picture = new MapPicture(CORNER);
  private readonly riches = new MapPicture(CORNER);
  private readonly cities = new MapPicture(CORNER);
  /** Land of alliances lies under the signs. */
  readonly land = new BaseSpriteLayer('land');
  private readonly shade = new Sprite();
  private readonly signs = new BaseSpriteLayer('signs');
  private pictureScale = 1;
  private shownScale = 0;
  isReady = false;

  constructor(
    onTap: (stageX: number, stageY: number) => void,
    private readonly onMove: () => void,
  ) {
    super('worldOverview', new MapCamera(1, LARGEST));
    const nothing = (): void => undefined;
    this.fingers = new MapFingers(this.camera, {
      press: () => false,
      carry: nothing,
      release: nothing,
      panBegins: onMove,
      tap: onTap,
    });
    this.riches.visible = this.land.visible = false;
    for (const layer of [this.picture, this.riches, this.cities, this.land, this.signs])
      this.map.addChild(layer);
    this.land.addChild(this.shade);
    this.signs.touchEnabled = this.land.touchChildren = false;
  }

  /** It has covered the map of the game, which doesn't matter here. */
  protected override get isHidden(): boolean {
    return false;
  }

  async open(): Promise<void> {
    this.takeTouches();
    this.picture.show(MAP);
    this.cities.show(CITIES);
    await whenLoaded([MAP], now() + PATIENCE);
    const { texture } = this.picture;
    if (!texture || !this.parent) return;
    this.fitStage();
    this.pictureScale = (HEIGHT * this.camera.stageHeight) / texture.height;
    for (const sheet of [this.picture, this.riches, this.cities])
      sheet.scaleX = sheet.scaleY = this.pictureScale;
    const [width, height] = [texture.width * this.pictureScale, texture.height * this.pictureScale];
    this.camera.setMap(width, height);
    this.shade.graphics.fill(0, DARKNESS).rect(0, 0, width, height);
    this.isReady = true;
  }

  protected override syncLayers(): void {
    const { scale } = this.camera;
    if (scale === this.shownScale) return;
    if (this.shownScale > 0) this.onMove();
    this.shownScale = scale;
    for (const sign of this.signs.children) sign.scaleX = sign.scaleY = 1 / scale;
  }

  // ---- places ----------------------------------------------------------------------------------------------------

  /** Pixels of the map for a column and for a row. */
  get spacing(): readonly [across: number, down: number] {
    const { mapRow, mapCol } = mapFiles.land;
    const { width = 0, height = 0 } = this.picture.texture ?? {};
    return [
      ((width - 2 * MARGIN) / mapRow) * this.pictureScale,
      ((height - 2 * MARGIN) / mapCol) * this.pictureScale,
    ];
  }

  placeOf(x: number, y: number): [x: number, y: number] {
    const [across, down] = this.spacing;
    const margin = MARGIN * this.pictureScale;
    return [Math.floor(margin + x * across), Math.floor(margin + y * down)];
  }

  /** Null beside the world. */
  tileAt(stageX: number, stageY: number): [x: number, y: number] | null {
    const [across, down] = this.spacing;
    const margin = MARGIN * this.pictureScale;
    const x = Math.floor((this.camera.toMapX(stageX) - margin) / across);
    const y = Math.floor((this.camera.toMapY(stageY) - margin) / down);
    const { mapRow, mapCol } = mapFiles.land;
    return x >= 0 && y >= 0 && x < mapRow && y < mapCol ? [x, y] : null;
  }

  /** Signs keep their size, however near the map is. */
  putSign(sign: DisplayObject, width: number, height: number, x: number, y: number): void {
    [sign.x, sign.y] = this.placeOf(x, y);
    sign.anchorX = width / 2;
    sign.anchorY = height / 2;
    sign.scaleX = sign.scaleY = 1 / this.camera.scale;
    this.signs.addChild(sign);
  }

  lookAtTile(x: number, y: number): void {
    this.camera.lookAt(...this.placeOf(x, y));
  }

  // ---- sheets ----------------------------------------------------------------------------------------------------

  switchRiches(): void {
    this.riches.show(RICHES);
    this.riches.visible = !this.riches.visible;
  }

  close(): void {
    this.ignoreTouches();
    this.fingers.clear();
    for (const sheet of [this.picture, this.riches, this.cities]) {
      // As much as a whole map holds: it doesn't stay for as long as that.
      CMapResCache.it().clearRes(sheet.url, true);
      sheet.show('');
    }
    this.removeFromParent();
  }
}
