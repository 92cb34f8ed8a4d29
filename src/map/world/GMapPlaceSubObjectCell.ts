// What the player carries over the world to its place: his city, or a building of his alliance. Its ground shows whether
// it fits there, and around buildings that claim land lies the border that they would bring.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { register } from '#core/registry';
import { BaseSpriteLayer } from '#core/scenes/layers';
import { csvMgr } from '#core/tables/csvMgr';
import { Point, Rectangle, TextField } from '#engine/index';
import { MapObjType } from '#protocol/index';
import { ConstUI } from '#types/ConstUI';
import { UnionBuildType } from '#types/cdef/social';
import { WPlaceType } from '#types/cdef/world';
import { e } from '#types/events';
import type { WPlaceData } from '#types/records';
import { mapFiles } from '../data/mapFiles';
import { citySkinOf, objectTables } from '../data/objectTables';
import { type Tile, TMapSpace, tileAt, tileLeft } from '../data/TMapSpace';
import { CGangRecData } from '../data/territory';
import { footprintBox, isInDiamond } from '../view/footprint';
import { GroundMark } from '../view/GroundMark';
import { CORNER, GROUND, MapPicture } from '../view/MapPicture';
import { fitsAt, reachOf } from './placing';

const CITY_SIZE = 4;
const GHOSTLY = 0.7;
/** Pieces of a border where it may stand, and where not. */
const FREE = 100;
/**
 * Added to a piece's number: piece 3 is picture 103 where it fits and 203 where it doesn't.
 */
const BLOCKED = 200;

/**
 * Copied onto the text field as it is. Size and width also place the label in show.
 */
const LABEL = { size: 24, bold: true, color: 0xfff3dc, stroke: 4, strokeColor: 0x2b1d14, width: 200 };

/**
 * Shared by tileBelow and IsTouch, so its values hold only until the next call of either and
 * mustn't be kept.
 */
const scratch = new Point();

export class GMapPlaceSubObjectCell extends BaseSpriteLayer {
  static {
    register('GMapPlaceSubObjectCell', this);
  }

  /** Of its ground, seen from the corner of its lowest tile's box. */
  readonly rect = new Rectangle();
  private readonly border = new BaseSpriteLayer('border');
  private readonly ground = new GroundMark();
  private readonly picture = new MapPicture(GROUND);
  private readonly label = new TextField();
  /**
   * Each piece with its number without the hundreds, so a change between free and blocked needs
   * new pictures only and no new border.
   */
  private readonly pieces = new Map<MapPicture, number>();
  private record: WPlaceData | null = null;
  private tile: Tile = [0, 0];
  private isFree = false;

  constructor() {
    super('placeObjMenuCell');
    // The layer takes no touches itself. Whoever handles them asks IsTouch.
    this.touchEnabled = this.touchChildren = false;
    this.visible = false;
    this.picture.alpha = GHOSTLY;
    Object.assign(this.label, LABEL, { align: 'center', wordWrap: false });
    // Drawn in this order: the border lowest, then the picture, the mark on the ground and the
    // label on top.
    for (const part of [this.border, this.picture, this.ground, this.label]) this.addChild(part);
  }

  get ridge(): number {
    return this.y + this.picture.ridge;
  }

  /**
   * Null until show is called and again after clean.
   */
  get placed(): WPlaceData | null {
    return this.record;
  }

  /**
   * The order matters: putOn at the end checks the place and paints ground and border, so the
   * record, the rectangle and the border's pieces must be there before it.
   */
  show(record: WPlaceData): void {
    const { tileWidth, tileHeight } = mapFiles.land;
    const { rect, picture, label } = this;
    const isCity = record.type === WPlaceType.MoveCity;
    const look = csvMgr.getCsvData('GangBuild')?.[record.cfgId]?.FResId ?? 0;
    // A size of 0 counts as one tile, as a footprint without a side would have no ground.
    const size = isCity ? CITY_SIZE : objectTables.getResSize(MapObjType.GangIron, record.cfgId) || 1;
    this.record = record;
    // A city of 4 tiles has a side of 2. With tiles of 200 by 100 its box starts at -100, -100 and
    // measures 400 by 200.
    footprintBox(size, tileWidth, tileHeight, rect);
    picture.x = tileWidth / 2;
    picture.y = tileHeight;
    picture.show(isCity ? ownSkin() : ConstUI.getWorldResourceResPath(look));
    // Centred over the lowest tile, just above the box. In the same example it lies at 0, -124,
    // and its middle at 100.
    label.x = (tileWidth - LABEL.width) / 2;
    label.y = rect.y - LABEL.size;
    this.visible = true;
    this.drawBorder(size, reachOf(record));
    this.putOn(record.xTile, record.yTile);
  }

  /** Onto a tile at once. */
  putOn(x: number, y: number): void {
    [this.x, this.y] = mapFiles.getMapCellPosXY(x, y);
    this.setTilePos(x, y);
  }

  /** It lies over that tile now, wherever the finger holds it exactly. */
  setTilePos(x: number, y: number): void {
    this.tile = [x, y];
    this.label.text = `(${x},${y})`;
    this.syncPlaceFlag();
  }

  /**
   * Judges the current tile anew. It can also be called without a move, when something around it
   * has changed, and does nothing while no record is shown.
   */
  syncPlaceFlag(): void {
    const { record, tile } = this;
    if (!record) return;
    this.isFree = fitsAt(record, ...tile);
    this.ground.show(this.rect, this.isFree);
    for (const [piece, number] of this.pieces)
      piece.show(ConstUI.getGangRecTileURL((this.isFree ? FREE : BLOCKED) + number), true);
    // Sent on each check, even if the verdict is the same as before.
    CGame.dispatchEvent(e.e20067, record.cfgId, ...tile, this.isFree);
  }

  private drawBorder(size: number, reach: number): void {
    // Comes before the test for reach, so that a building without land also loses the border of
    // the one shown before it.
    this.clearBorder();
    if (reach === 0) return;
    const { tileWidth, tileHeight } = mapFiles.land;
    const claim = new CGangRecData(0, UnionBuildType.GangLand);
    // Worked out around tile 0, 0 because the pieces are children of this layer and move along
    // with it.
    claim.addTiles(TMapSpace.getBuildRecFullArray(0, 0, size, reach));
    for (const { x, y, arrow } of claim.fullTiles.values()) {
      // A remainder of 0 means no piece of border on that tile.
      if (arrow % FREE === 0) continue;
      const piece = new MapPicture(CORNER);
      piece.x = tileLeft(x, y, tileWidth);
      // Rows lie half a tile's height apart.
      piece.y = (y * tileHeight) / 2;
      this.pieces.set(piece, arrow % FREE);
      this.border.addChild(piece);
    }
  }

  private clearBorder(): void {
    for (const piece of this.pieces.keys()) {
      piece.show('');
      piece.removeFromParent();
    }
    this.pieces.clear();
  }

  // ---- questions -------------------------------------------------------------------------------------------------

  get fits(): boolean {
    return this.isFree;
  }

  get tilePos(): Tile {
    return this.tile;
  }

  /** The tile whose middle its lowest tile lies nearest to. */
  get tileBelow(): Tile {
    const { tileWidth, tileHeight } = mapFiles.land;
    // Looks up the middle of the lowest tile's box and not its corner, where the smallest move
    // could lead to another tile.
    const { x, y } = tileAt(this.x + tileWidth / 2, this.y + tileHeight / 2, tileWidth, tileHeight, scratch);
    return [x, y];
  }

  /**
   * Middle of the whole footprint, not of the lowest tile. For a city on tiles 200 wide it is x -
   * 100 + 200.
   */
  get centerX(): number {
    return this.x + this.rect.x + this.rect.width / 2;
  }
  get centerY(): number {
    return this.y + this.rect.y + this.rect.height / 2;
  }

  /** On its ground, or on what the eye sees of it. */
  IsTouch(stageX: number, stageY: number): boolean {
    if (!this.visible) return false;
    // Turns the point on the stage into this layer's own coordinates, in which the rectangle is
    // given too.
    const point = this.globalToLocal(stageX, stageY, scratch);
    if (isInDiamond(point, this.rect)) return true;
    const { picture } = this;
    // The point is moved by the picture's position and anchor, so that it counts from the
    // picture's own corner.
    return picture.covers(point.x - picture.x + picture.anchorX, point.y - picture.y + picture.anchorY);
  }

  clean(): void {
    this.visible = false;
    // Without a record a late syncPlaceFlag does nothing. The last tile and verdict stay readable
    // until the next show.
    this.record = null;
    this.picture.show('');
    this.ground.hide();
    this.clearBorder();
  }
}

/**
 * Without a castle the skin is looked up with 0, along with the main city's level.
 */
const ownSkin = (): string => citySkinOf(App.P.getCastle()?.CId ?? 0, App.P.getMainCityLev());
