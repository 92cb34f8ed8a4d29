// One object of the world: its picture on its ground, and the plate with its level and name, which lies over all objects
// and ways.
import { App } from '#core/hub/App';
import { CArrow } from '#core/movie/CArrow';
import type { CMovie2D } from '#core/movie/CMovie2D';
import { register } from '#core/registry';
import { BaseSpriteLayer } from '#core/scenes/layers';
import { Point, Rectangle } from '#engine/index';
import { MapObjType } from '#protocol/index';
import { ConstUI } from '#types/ConstUI';
import { buildInfoOf, buildingPicture } from '../data/buildPoints';
import { mapFiles } from '../data/mapFiles';
import { citySkinOf, objectTables } from '../data/objectTables';
import type { WorldMapUnitData } from '../data/WorldMapUnitData';
import { footprintBox, isInDiamond } from '../view/footprint';
import { GROUND, MapPicture, MIDDLE } from '../view/MapPicture';
import { hasFigure, monsterFilm } from './monsterFilm';
import { ObjectStates } from './ObjectStates';
import { SceneWorldTileNameMenu } from './SceneWorldTileNameMenu';

/** How far the level's badge lies from the middle of the ground, and the name below its lowest point. */
const BADGE = { x: 0.3, y: 0.1, scale: 0.72 };
const PLATE = 4;

/** How far the middle of a beast's figure lies above the middle of its ground, for each tile of its side. */
const LIFT = 31;
const FRAME_PACE = 3;

const scratch = new Point();

/** What decides how an object looks: a new list brings the same ones again. */
const looksOf = (unit: WorldMapUnitData): string => {
  const { type, cfgID, cityCastle, mainCityLev } = unit;
  return `${type} ${cfgID} ${unit.IsWorldPlayer ? cityCastle : 0} ${mainCityLev} ${buildInfoOf(unit)?.BGood ?? ''}`;
};

function pictureOf(unit: WorldMapUnitData): string {
  if (unit.type === MapObjType.Player) return citySkinOf(unit.cityCastle, unit.mainCityLev);
  return buildInfoOf(unit) ? buildingPicture(unit) : objectTables.getResURL(unit.type, unit.cfgID);
}

/** Half of its frame, where its body is. */
const isOn = ({ x, y, objWidth, objHeight }: CMovie2D, point: Point): boolean =>
  Math.abs(point.x - x) < objWidth / 4 && Math.abs(point.y - y) < objHeight / 3;

export class GMapSubWorldObjectCell extends BaseSpriteLayer {
  static {
    register('GMapSubWorldObjectCell', this);
  }

  readonly plate = new SceneWorldTileNameMenu();
  /** Of its ground, seen from the corner of its lowest tile's box. */
  readonly rect = new Rectangle();
  private readonly picture = new MapPicture(GROUND);
  private readonly badge = new MapPicture(MIDDLE);
  /** Of what moves. */
  private figure: CMovie2D | null = null;
  private states: ObjectStates | null = null;
  private looks = '';
  unitID = '';

  constructor() {
    super('');
    this.touchEnabled = this.touchChildren = false;
    this.picture.pixelHitTest = true;
    this.badge.scaleX = this.badge.scaleY = BADGE.scale;
    this.addChild(this.picture);
    this.plate.addChild(this.badge);
  }

  show(unit: WorldMapUnitData): void {
    const { tileWidth, tileHeight } = mapFiles.land;
    const [x, y] = mapFiles.getMapCellPosXY(unit.xTile, unit.yTile);
    this.x = x;
    this.y = y;
    this.plate.x = x + tileWidth / 2;
    this.plate.y = y + tileHeight + PLATE;
    const isNew = unit.objId !== this.unitID;
    this.unitID = unit.objId;
    this.name = `wObj_${unit.xTile}_${unit.yTile}`;
    this.plate.show(unit);
    const looks = looksOf(unit);
    if (looks !== this.looks) {
      this.looks = looks;
      this.draw(unit, tileWidth, tileHeight);
    }
    if (isNew) for (const part of [this.picture, this.badge]) part.dropOld();
    this.showStates(unit);
  }

  private showStates(unit: WorldMapUnitData): void {
    if (!this.states && !ObjectStates.has(unit)) return;
    if (!this.states) {
      this.states = new ObjectStates();
      this.addChild(this.states);
    }
    this.states.show(unit, this.rect);
  }

  /** Each second: what time changes. */
  count(unit: WorldMapUnitData): void {
    this.plate.count(unit);
    if (this.states && !this.states.isEmpty) this.states.show(unit, this.rect);
  }

  private draw(unit: WorldMapUnitData, tileWidth: number, tileHeight: number): void {
    const { type, cfgID, mainCityLev } = unit;
    const { rect, picture, badge } = this;
    footprintBox(unit.resSize || 1, tileWidth, tileHeight, rect);
    picture.x = tileWidth / 2;
    picture.y = tileHeight;
    const isCity = type === MapObjType.Player;
    const level = isCity ? mainCityLev : objectTables.getResLevel(type, cfgID);
    const badgeOf = isCity ? ConstUI.getCityBuildLevelImageResPath : ConstUI.getLevelImageResPath;
    badge.visible = level > 0;
    badge.show(level > 0 ? badgeOf(level) : '');
    badge.x = rect.x + rect.width * (0.5 - BADGE.x) - tileWidth / 2;
    badge.y = rect.y + rect.height * (0.5 + BADGE.y) - tileHeight - PLATE;
    this.dropFigure();
    const film = type === MapObjType.Monster ? monsterFilm(cfgID) : [];
    const isAlive = type === MapObjType.DragonComing || (type === MapObjType.Monster && hasFigure(cfgID));
    picture.show(film.length > 0 || isAlive ? '' : pictureOf(unit));
    if (film.length > 0) this.showFilm(film);
    else if (isAlive) this.showFigure(cfgID, Math.sqrt(unit.resSize || 1));
  }

  private showFigure(row: number, side: number): void {
    const { animationType, actType } = objectTables.getCfgTypeAnimationOrIconData(
      MapObjType.DragonComing,
      row,
    ).animationData;
    const figure = App.U.getCacheMovie2D();
    figure.setSpeed(FRAME_PACE);
    figure.x = this.rect.x + this.rect.width / 2;
    figure.y = this.rect.y + this.rect.height / 2 - LIFT * side;
    this.addChildAt(figure, 0);
    figure.setData(animationType, row);
    figure.playMovie(actType, CArrow.BOTTOM);
    this.figure = figure;
  }

  private showFilm(film: readonly string[]): void {
    const figure = App.U.getCacheMovie2D();
    figure.setSpeed(FRAME_PACE);
    figure.x = this.rect.x + this.rect.width / 2;
    figure.y = this.rect.y + this.rect.height / 2;
    this.addChildAt(figure, 0);
    figure.playFrameMovie(film, true);
    this.figure = figure;
  }

  private dropFigure(): void {
    App.U.pushCacheMovie2D(this.figure);
    this.figure = null;
  }

  get pictures(): string[] {
    return [this.picture.url];
  }

  /** The middle of its ground, in pixels of the map. */
  get centerX(): number {
    return this.x + this.rect.x + this.rect.width / 2;
  }
  get centerY(): number {
    return this.y + this.rect.y + this.rect.height / 2;
  }

  /** On its ground, or on what the eye sees of it. */
  IsTouch(stageX: number, stageY: number): boolean {
    const point = this.globalToLocal(stageX, stageY, scratch);
    if (isInDiamond(point, this.rect)) return true;
    const { picture, figure } = this;
    if (figure) return isOn(figure, point);
    return picture.covers(point.x - picture.x + picture.anchorX, point.y - picture.y + picture.anchorY);
  }

  /** Its pictures stay: the next object often looks the same. */
  free(): void {
    this.unitID = '';
    this.states?.clear();
  }

  onDestroy(): void {
    this.free();
    this.removeFromParent();
    this.plate.removeFromParent();
    this.looks = '';
    this.dropFigure();
    this.picture.show('');
    this.badge.show('');
  }
}
