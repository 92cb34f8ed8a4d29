// The place where the player's alliance has heard something stir: a cloud until somebody has been there, then what it is.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { CArrow } from '#core/movie/CArrow';
import type { CMovie2D } from '#core/movie/CMovie2D';
import { register } from '#core/registry';
import { BaseSpriteLayer } from '#core/scenes/layers';
import { csvMgr } from '#core/tables/csvMgr';
import { Point, Rectangle } from '#engine/index';
import { CMovieUnitType } from '#types/guide';
import { mapFiles } from '../data/mapFiles';
import { wars } from '../data/wars';
import { footprintBox, isInDiamond } from '../view/footprint';
import { MapPicture, MIDDLE } from '../view/MapPicture';

/**
 * Marks one tile of the map with a cloud or, once the event's table row names an NPC, with that
 * NPC's moving figure. check reads the player's data, decides whether the mark is seen at all, and
 * leaves the picture to draw. The NPC number that draw remembers also decides which panel open
 * shows. Touches count on the tile's diamond and on that of the cloud.
 */
const CLOUD = 'yun_png';
const FRAME_PACE = 3;
/** The cloud hangs over its tile. */
const UP = 20;

/**
 * Shared by all cells: read the result before the next conversion overwrites it.
 */
const scratch = new Point();

export class GMapSubWorldExtendMenuCell extends BaseSpriteLayer {
  static {
    register('GMapSubWorldExtendMenuCell', this);
  }

  private readonly cloud = new MapPicture(MIDDLE);
  private readonly ground = new Rectangle();
  private figure: CMovie2D | null = null;
  /**
   * The NPC whose figure stands there; 0 as long as it is the cloud.
   */
  private shown = 0;

  constructor() {
    super('probe');
    this.touchEnabled = this.touchChildren = false;
    this.visible = false;
    this.addChild(this.cloud);
  }

  /** After each change of what the alliance knows, and with the view: he may have lost his alliance. */
  check(): void {
    const { gangProbePos: tile, gangProbeEventID } = App.F;
    const isKnown = !wars.InCSMap && App.P.getGangId() > 0 && tile !== null && tile.X > 0 && tile.Y > 0;
    this.visible = isKnown;
    // Leaves figure and number as they are, so the same NPC is seen again without a new film.
    if (!isKnown) return;
    const { tileWidth, tileHeight } = mapFiles.land;
    const [x, y] = mapFiles.getMapCellPosXY(tile.X, tile.Y);
    this.x = x;
    this.y = y;
    footprintBox(1, tileWidth, tileHeight, this.ground);
    // An event without a row in the table counts as 0 and gets the cloud.
    this.draw(csvMgr.getDataById('GangProbe', gangProbeEventID)?.NpcID ?? 0);
  }

  private draw(npc: number): void {
    this.cloud.show(npc > 0 ? '' : CLOUD);
    // Set even when the cloud's picture is empty, since the figure takes its place from here.
    this.cloud.x = this.ground.x + this.ground.width / 2;
    this.cloud.y = this.ground.y + this.ground.height / 2 - UP;
    // check may run often; the same NPC keeps its figure and its film doesn't start anew.
    if (npc === this.shown) return;
    this.shown = npc;
    this.dropFigure();
    if (npc === 0) return;
    this.figure = App.U.getCacheMovie2D();
    this.figure.setSpeed(FRAME_PACE);
    this.figure.x = this.cloud.x;
    this.figure.y = this.cloud.y;
    this.addChild(this.figure);
    this.figure.setData(CMovieUnitType.MONSTER, npc);
    this.figure.playMovie(String(npc), CArrow.BOTTOM);
  }

  private dropFigure(): void {
    App.U.pushCacheMovie2D(this.figure);
    this.figure = null;
  }

  /** The cloud reaches beyond its tile. */
  IsTouch(stageX: number, stageY: number): boolean {
    if (!this.visible) return false;
    const { cloud, ground } = this;
    const { width, height } = cloud;
    const point = this.globalToLocal(stageX, stageY, scratch);
    // The cloud's x and y are its middle: at 50, 10 with a size of 80 by 40 the box runs from 10
    // to 90 and from -10 to 30.
    const veil = new Rectangle(cloud.x - width / 2, cloud.y - height / 2, width, height);
    return isInDiamond(point, ground) || (width > 0 && isInDiamond(point, veil));
  }

  isAt(x: number, y: number): boolean {
    const tile = App.F.gangProbePos;
    // Without a tile both sides become NaN, which equals nothing.
    return this.visible && Number(tile?.X) === x && Number(tile?.Y) === y;
  }

  /** Its story once somebody has been there; until then the way to find out. */
  open(): void {
    if (this.shown > 0) {
      CGame.ui.showPanel('GuideTaskInfoPanel');
      return;
    }
    const { x, y } = this.localToGlobal(this.cloud.x, this.cloud.y, scratch);
    CGame.ui.showPanel('WorldRandomEventInfoPanel', x, y);
  }

  clear(): void {
    this.visible = false;
    // Has to go back to 0 along with the figure: otherwise draw would take the same NPC as already
    // shown and leave the place empty.
    this.shown = 0;
    this.dropFigure();
    this.cloud.show('');
  }
}
