// Draws one unit of a city: a building, troops, a box, or the cover of a locked area. Plain pictures, made when they
// are needed: a city has hundreds of units.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { Armature } from '#core/movie/Armature';
import { CArrow } from '#core/movie/CArrow';
import type { CMovie2D } from '#core/movie/CMovie2D';
import { CMath } from '#core/runtime/CMath';
import { BaseSpriteLayer } from '#core/scenes/layers';
import { csvMgr } from '#core/tables/csvMgr';
import type { Row } from '#core/tables/Tables';
import { type Container, Rectangle, Tween } from '#engine/index';
import { BuildType, MapObjType } from '#protocol/index';
import { ARMDef } from '#types/ARMDef';
import { ConstUI } from '#types/ConstUI';
import { GodBeastMovieType } from '#types/cdef/index';
import { CMovieActionType, CMovieUnitType } from '#types/guide';
import type { MapUnitData } from '../data/MapUnitData';
import { mapFiles } from '../data/mapFiles';
import { objectTables } from '../data/objectTables';
import { footprintBox } from '../view/footprint';
import { GROUND, MapPicture, MIDDLE } from '../view/MapPicture';
import { buildingPicture } from './buildingLook';

const LIGHT = 'buildLight_png';
const SIGN_BACK = 'build_bgGray_png';
/** Engine frames for each picture of troops. */
const MOVIE_SPEED = 3;
/** Pixels that a unit nudges and hops. */
const NUDGE = 20;
const HOP_MS = 100;
/** A building that isn't there yet. */
const GHOSTLY = 0.5;
/** Alpha of what isn't just a shadow. */
const SOLID = 200;
/** Pixels from the middle of a building's sign to that of its level. */
const BESIDE_SIGN = 44;
const DEPTH_OF_BREATH = 0.03;
const BREATH_MS = 380;
/** Troops on a march leave their place to their flag. */
const AWAY = 0.35;
/** Pixels that troops rise above their ground. */
const FIGURE = 40;
/** A beast stands lower than troops. */
const BEAST_DOWN = 50;

/** Parts from the ground up. */
const enum Depth {
  Light,
  Shadow,
  Body,
  Badge,
}

export abstract class UnitView extends BaseSpriteLayer {
  protected resType: MapObjType = MapObjType.MapTile;
  protected cfgID = 0;
  protected unitID = '';
  /** What its tiles cover, in the cell's coordinates; always the same object. */
  readonly rectangle = new Rectangle();
  /** What nudges and hops: the building, or the troops with their shadow. */
  private readonly body = new BaseSpriteLayer('body');
  private readonly picture = new MapPicture(GROUND);
  private shadow: MapPicture | null = null;
  private light: MapPicture | null = null;
  private level: MapPicture | null = null;
  private sign: MapPicture | null = null;
  private signBack: MapPicture | null = null;
  private flag: MapPicture | null = null;
  private movie: CMovie2D | null = null;
  /** A box, or the mist over an area. */
  private moving: Armature | null = null;
  protected isGhost = false;
  /** Not all in one time. */
  private readonly rhythm = Math.random() * 6;

  constructor() {
    super('');
    this.touchChildren = false;
    this.picture.pixelHitTest = true;
    this.picture.touchedAlpha = SOLID;
    this.body.addChild(this.picture);
    this.addChild(this.body);
  }

  // ---- what differs between cities and modes ---------------------------------------------------------------------

  protected abstract findUnit(id: string): MapUnitData | null;

  /** The skin that the palace wears, or 0. */
  protected castleId(): number {
    return App.P.getCastle()?.CId ?? 0;
  }

  /** The divine beast to show, and whether it has hatched; null for none. */
  protected beast(): { id: number; hatched: boolean } | null {
    const beasts = App.P.getGodBeastData();
    return beasts ? { id: beasts.viewId, hatched: beasts.getGodBeastUnlockedFlag(beasts.viewId) } : null;
  }

  /** Whether troops breathe, or stand still as a picture. */
  protected abstract playsMovie(): boolean;

  /** The level on the building's badge; 0 for none. */
  protected abstract badgeOf(row: Row<'Build'>): number;

  /** Whether a sign says what the building is. */
  protected isNamed(type: BuildType): boolean {
    return type !== BuildType.House && CGame.IsShowBuildName;
  }

  // ---- drawing ---------------------------------------------------------------------------------------------------

  setData(_x: number, _y: number, type: MapObjType, cfgId: number, unitId: string): void {
    this.resType = type;
    this.cfgID = cfgId;
    this.unitID = unitId;
    this.syncDisplay();
  }

  syncDisplay(): void {
    this.visible = true;
    const unit = this.findUnit(this.unitID);
    if (unit) {
      this.resType = unit.type;
      this.cfgID = unit.cfgID;
    }
    this.dropMoving();
    this.picture.alpha = this.picture.scaleY = this.body.alpha = 1;
    if (this.resType === MapObjType.MapBox) this.showBox();
    else if (objectTables.getResConfig(this.resType, this.cfgID)) this.showUnit(this.cfgID, unit);
    else this.clean();
  }

  private showUnit(cfgId: number, unit: MapUnitData | null): void {
    this.coverTiles(objectTables.getResSize(this.resType, cfgId));
    if (this.resType === MapObjType.Arm) this.showTroops(cfgId, unit);
    else this.showBuilding(cfgId, unit);
  }

  /** Draws another row in the unit's place: what a merge would make of it. */
  setVisualData(cfgId: number): void {
    this.showUnit(cfgId, this.findUnit(this.unitID));
  }

  protected coverTiles(size: number): void {
    footprintBox(size, mapFiles.getTileWidth(), mapFiles.getTileHeight(), this.rectangle);
  }

  private showTroops(cfgId: number, unit: MapUnitData | null): void {
    const row = csvMgr.getDataById('Arms', cfgId);
    const look = objectTables.getResConfig(MapObjType.Arm, cfgId);
    if (!row || !look) return;
    this.showSign('');
    this.showLevel(CGame.IsShowMapLevel ? row.Level : 0, false);
    this.shadow ??= this.addPart(new MapPicture(MIDDLE), Depth.Shadow, this.body);
    this.shadow.show(ConstUI.armyIconShandowImage, true);
    this.place(this.shadow, 0.5, 0.5);
    const { body, picture } = this;
    if (this.playsMovie()) {
      picture.show('');
      const movie = this.takeMovie(0);
      movie.setData(CMovieUnitType.ARMY, look.Id);
      movie.playMovie(CMovieActionType.STAND, CArrow.BOTTOM);
    } else {
      this.dropMovie();
      picture.show(ConstUI.getArmyStaticImage(look.Id));
      this.place(picture, 0.5, 0.75);
    }
    const isAway = unit?.IsSetOut ?? false;
    body.alpha = isAway ? AWAY : 1;
    this.showFlag(isAway ? ConstUI.armyStatueFlag2 : '');
  }

  private showBuilding(cfgId: number, unit: MapUnitData | null): void {
    const row = csvMgr.getDataById('Build', cfgId);
    if (!row) return;
    this.shadow?.show('');
    this.showFlag('');
    const type = row.Type;
    const isNamed = this.isNamed(type);
    this.showLevel(this.badgeOf(row), true);
    this.showSign(isNamed ? ConstUI.getBuildNameResPath(type) : '');
    if (isNamed && this.level) this.level.x += BESIDE_SIGN;
    this.picture.show(buildingPicture(row, unit, this.castleId()), true);
    this.picture.alpha = this.isGhost ? GHOSTLY : 1;
    this.place(this.picture, 0.5, 1);
    if (type === BuildType.BeastAltar) this.showBeast();
    else this.dropMovie();
  }

  private showBeast(): void {
    const beast = this.beast();
    if (!beast || beast.id <= 0) return;
    const movie = this.takeMovie(BEAST_DOWN);
    movie.setData(CMovieUnitType.GOD_BEAST, beast.id);
    movie.playMovie(
      String(beast.id),
      beast.hatched ? GodBeastMovieType.Type_City : GodBeastMovieType.Type_Egg,
    );
  }

  private showBox(): void {
    this.coverTiles(1);
    this.dropMovie();
    this.picture.show('');
    this.shadow?.show('');
    this.showLevel(0, false);
    this.showSign('');
    const { x, width, y, height } = this.rectangle;
    this.moving = Armature.create(
      this.body,
      ARMDef.BAOXIANG,
      ARMDef.BUILD_DAIJI,
      x + width / 2,
      y + height / 2,
    );
    this.moving.setScale(0.8);
  }

  /** The cover of a locked area, or nothing. */
  protected showCover(name: string, size: number): void {
    this.clean();
    this.visible = true;
    this.coverTiles(size);
    this.picture.show(name);
    this.place(this.picture, 0.5, 1);
  }

  /** An animation over the cover. */
  protected stir(name: string, action: string): void {
    this.moving = Armature.create(this.body, name, action, 0, 0);
    this.place(this.moving, 0.5, 0.5);
  }

  playBoxOpenEffect(): void {
    this.moving?.setAction('kai', 1);
  }

  // ---- parts -----------------------------------------------------------------------------------------------------

  private addPart<Part extends MapPicture>(part: Part, depth: Depth, into: Container = this): Part {
    into.addChildAt(part, depth === Depth.Badge ? into.numChildren : 0);
    return part;
  }

  /** At a share of the covered rectangle. */
  private place(part: { x: number; y: number }, across: number, down: number): void {
    const { x, y, width, height } = this.rectangle;
    part.x = x + width * across;
    part.y = y + height * down;
  }

  private showLevel(level: number, isBuilding: boolean): void {
    if (level <= 0) {
      this.level?.show('');
      return;
    }
    this.level ??= this.addPart(new MapPicture(MIDDLE), Depth.Badge);
    this.level.show(ConstUI.getCityBuildLevelImageResPath(level), true);
    this.level.scaleX = this.level.scaleY = isBuilding ? 0.9 : 0.6;
    this.place(this.level, isBuilding ? 0.5 : 0.68, isBuilding ? 0.92 : 0.78);
  }

  private showSign(name: string): void {
    if (!name) {
      this.sign?.show('');
      this.signBack?.show('');
      return;
    }
    this.signBack ??= this.addPart(new MapPicture(MIDDLE), Depth.Badge);
    this.sign ??= this.addPart(new MapPicture(MIDDLE), Depth.Badge);
    this.signBack.show(SIGN_BACK, true);
    this.sign.show(name, true);
    this.place(this.signBack, 0.5, 0.95);
    this.place(this.sign, 0.5, 0.95);
  }

  private showFlag(name: string): void {
    if (name) this.flag ??= this.addPart(new MapPicture(GROUND), Depth.Badge);
    this.flag?.show(name);
    if (this.flag) this.place(this.flag, 0.5, 0.6);
  }

  setLightModel(on: boolean): void {
    if (on) this.light ??= this.addPart(new MapPicture(MIDDLE), Depth.Light);
    if (!this.light) return;
    this.light.show(on ? LIGHT : '', true);
    this.place(this.light, 0.5, 0.5);
    this.light.width = this.rectangle.width;
    this.light.height = this.rectangle.height;
    this.light.anchorX = this.light.width / 2;
    this.light.anchorY = this.light.height / 2;
  }

  private takeMovie(down: number): CMovie2D {
    if (!this.movie) {
      this.movie = App.U.getCacheMovie2D();
      this.movie.setSpeed(MOVIE_SPEED);
      this.movie.name = 'movie2D';
      this.body.addChild(this.movie);
    }
    this.place(this.movie, 0.5, 0.5);
    this.movie.y += down;
    return this.movie;
  }

  private dropMovie(): void {
    App.U.pushCacheMovie2D(this.movie);
    this.movie = null;
  }

  private dropMoving(): void {
    this.moving?.destroy();
    this.moving = null;
  }

  // ---- motions ---------------------------------------------------------------------------------------------------

  /** Nudges again and again towards a point of the map. */
  startLoopMove(x: number, y: number): void {
    this.stopLoopMove();
    const { parent, body } = this;
    if (!parent) return;
    const [toX, toY] = CMath.getPointByDiance(x, y, parent.x, parent.y, NUDGE);
    const away = { x: Math.floor(toX - parent.x), y: Math.floor(toY - parent.y) };
    Tween.get(body, { loop: true }).to(away, this.nudgeMs).to({ x: 0, y: 0 }, this.nudgeMs);
  }

  protected nudgeMs = 300;

  stopLoopMove(): void {
    Tween.removeAll(this.body);
    this.body.x = this.body.y = 0;
  }

  playJumpMovie(): void {
    this.stopLoopMove();
    Tween.get(this.body).to({ y: -NUDGE }, HOP_MS).to({ y: 0 }, HOP_MS);
  }

  /** A short leap of joy after a merge. */
  playPop(): void {
    this.stopPop();
    const { x, y, width, height } = this.rectangle;
    this.anchorX = this.x = x + width / 2;
    this.anchorY = this.y = y + height;
    Tween.get(this).wait(100).to({ scaleX: 1.2, scaleY: 1.2 }, 200).to({ scaleX: 1, scaleY: 1 }, 150);
  }

  stopPop(): void {
    Tween.removeAll(this);
    this.scaleX = this.scaleY = 1;
  }

  /** Soldiers that stand as a picture breathe all the same. Called every frame for those on the screen. */
  breathe(time: number): void {
    this.picture.scaleY = 1 + DEPTH_OF_BREATH * Math.sin(time / BREATH_MS + this.cfgID + this.rhythm);
  }

  // ---- the end ---------------------------------------------------------------------------------------------------

  /** Shows nothing, ready for the next use. */
  clean(): void {
    this.resType = MapObjType.MapTile;
    this.cfgID = 0;
    this.unitID = '';
    this.stopLoopMove();
    this.stopPop();
    for (const part of this.parts) part.show('');
    this.picture.alpha = this.picture.scaleY = this.body.alpha = 1;
    this.dropMovie();
    this.dropMoving();
  }

  get pictures(): string[] {
    return this.parts.map(({ url }) => url).filter((name) => name !== '');
  }

  private get parts(): MapPicture[] {
    const { picture, shadow, light, level, sign, signBack, flag } = this;
    return [picture, shadow, light, level, sign, signBack, flag].filter((part) => part !== null);
  }

  /** The top of its picture; figures that move are as high as a soldier. */
  get ridge(): number {
    return this.picture.texture ? this.picture.ridge : this.rectangle.y - FIGURE;
  }

  /** Whether the eye sees something of the unit at this point of the cell. */
  isSeenAt(x: number, y: number): boolean {
    const { picture, moving } = this;
    if (!this.visible) return false;
    if (this.resType === MapObjType.MapBox && moving)
      return moving.measure().contains((x - moving.x) / moving.scaleX, (y - moving.y) / moving.scaleY);
    if (!picture.texture) return false;
    return picture.covers(x - picture.x + picture.anchorX, y - picture.y + picture.anchorY);
  }
}
