// A building that isn't there yet: the player carries it to its place and confirms.
import { CGame } from '#core/hub/CGame';
import { csvMgr } from '#core/tables/csvMgr';
import { FunOpen } from '#data/progress/FunOpen';
import { tell } from '#data/tell';
import { Point, Tween } from '#engine/index';
import { createView } from '#kit/index';
import { MapObjType } from '#protocol/index';
import { e } from '#types/events';
import { FunOpenType } from '#types/features';
import { UI_CreateOption } from '#ui/bindings/SceneRes';
import type { TextKey } from '#ui/bindings/texts';
import { boardLocks } from '../data/boardLocks';
import { freePlaces } from '../data/freePlaces';
import type { MapUnitData } from '../data/MapUnitData';
import { MapViewCellData } from '../data/MapViewCellData';
import { mapFiles } from '../data/mapFiles';
import { objectTables } from '../data/objectTables';
import { type Tile, tileAt } from '../data/TMapSpace';
import { tutorial } from '../data/tutorial';
import { GMapSubObjectCell } from '../layers/GMapSubObjectCell';
import { MapMgr } from '../messages/MapMgr';
import { Carrier } from '../view/Carrier';
import type { CityScene } from './CityScene';
import { MapViewCreateOption } from './MapViewCreateOption';

const GLIDE_MS = 200;
const NO_ROOM = 20309;
const CANCELLED = 20110;
/** Share of the screen beyond which it's pushed off. */
const OFF = { left: -0.3, right: 1.1, top: -0.2, bottom: 1.1 };

/**
 * One record, filled anew by each show; nothing else should hold on to it.
 */
const record = new MapViewCellData();

/**
 * Decides two things: whether another choice is heard while a building is already being placed,
 * and whether placing goes on after one is built.
 */
const keepsOn = (): boolean => FunOpen.it().IsFunOpen(FunOpenType.TYPE_1043);

/** The city has one of them at most. */
function isSingle({ IsBuildUnit, cfgID }: MapUnitData): boolean {
  // A kind is single if its table row has LvType 1, or if it's at level 1 with no next level.
  // Level 1 with a NextId of 205 isn't single by the second rule, and neither is a unit without a
  // row.
  const row = IsBuildUnit ? csvMgr.getDataById('Build', cfgID) : null;
  return row !== null && (row.LvType === 1 || (row.Level === 1 && row.NextId === 0));
}

/**
 * choose shows a ghost at a free tile, hold, carry and drop move it, build asks the server, and
 * onBuilt or giveUp ends it. The ghost stays in place between the request and the answer.
 */
export class CityPlacement {
  readonly ghost = new GMapSubObjectCell('celNewTile', true);
  private readonly carrier: Carrier;
  private option: MapViewCreateOption | null = null;
  /**
   * The tile it last settled on. It doesn't change while the ghost is carried, only when it's put
   * or dropped, and build and a change of building go by it.
   */
  private tile: Tile = [0, 0];

  constructor(private readonly scene: CityScene) {
    this.carrier = new Carrier(scene.camera);
    scene.hand.addChild(this.ghost);
  }

  get isOn(): boolean {
    // There is no flag besides the ghost itself: whatever shows or hides the ghost starts or ends
    // the placing.
    return this.ghost.visible;
  }

  get cfgId(): number {
    return this.ghost.cellData.cfgID;
  }

  // ---- choosing --------------------------------------------------------------------------------------------------

  choose(cfgId: number): void {
    if (this.isOn) {
      if (!keepsOn()) return;
      // Choosing the same building again confirms it; choosing another one swaps it on the same
      // tile.
      if (cfgId === this.cfgId) this.build();
      else this.show(cfgId, this.tile);
      return;
    }
    const size = objectTables.getResSize(MapObjType.Build, cfgId);
    // A building without a size in the tables can't be placed, so the choice is dropped silently.
    if (size <= 0) return;
    const place = this.placeInSight(size);
    if (!place) {
      this.giveUp(NO_ROOM);
      return;
    }
    this.show(cfgId, place);
    this.centre();
  }

  /** In the middle of the screen, or as near to it as there's room. */
  private placeInSight(size: number): Tile | null {
    const { x, y } = this.scene.camera;
    const middle = tileAt(x, y, mapFiles.getTileWidth(), mapFiles.getTileHeight(), new Point());
    // The first call takes a tile and tests just that one; the second takes map pixels and
    // searches from there. Null means that no room was found at all.
    return freePlaces.checkIsCanUse(middle.x, middle.y, size) ?? freePlaces.findPoint(x, y, size);
  }

  private show(cfgId: number, tile: Tile): void {
    const { ghost, scene } = this;
    record.setData(...tile, MapObjType.Build, cfgId);
    ghost.setData(record);
    ghost.setSelected(true);
    // Comes after setData, because whether the tile fits depends on which building the ghost now
    // stands for.
    this.putOn(tile);
    scene.hand.addChild(ghost);
    this.option ??= this.makeOption();
    this.option?.showAt(ghost);
  }

  private makeOption(): MapViewCreateOption | null {
    const view = createView(UI_CreateOption);
    const option = view && MapViewCreateOption.on(view);
    option?.putInto(this.scene.hand, this.scene.camera, 'mapTileOption');
    return option;
  }

  /**
   * Sets the tile, the position and the look together, so that the three can't disagree.
   */
  private putOn(tile: Tile): void {
    const [left, top] = mapFiles.getMapCellPosXY(...tile);
    this.tile = tile;
    this.ghost.x = left;
    this.ghost.y = top;
    this.ghost.updateState(...tile);
  }

  private centre(): void {
    this.scene.camera.easeTowards(this.ghost.centerX, this.ghost.centerY);
  }

  // ---- carrying --------------------------------------------------------------------------------------------------

  hold(x: number, y: number): void {
    // Stops the glide of an earlier drop, which would otherwise go on pulling the ghost away from
    // the finger.
    Tween.removeAll(this.ghost);
    this.carrier.hold(this.ghost, x, y);
  }

  carry(x: number, y: number, elapsed: number): void {
    const { ghost } = this;
    this.carrier.carry(ghost, x, y, elapsed);
    const tile = ghost.tileBelow;
    // The check for room is repeated only when another tile is reached, not for each movement.
    if (tile[0] !== ghost.xTile || tile[1] !== ghost.yTile) ghost.updateState(...tile);
  }

  /** Into the tile below it. */
  drop(): void {
    const { ghost, scene } = this;
    const { camera } = scene;
    // Turns the distance from the camera's centre into a share of the screen, where 0.5 is the
    // middle. At scale 1 on a stage 1000 wide, a ghost 900 to the right gives 1.4, which is beyond
    // 1.1, and the placing is cancelled.
    const across = ((ghost.x - camera.x) * camera.scale) / camera.stageWidth + 0.5;
    const down = ((ghost.y - camera.y) * camera.scale) / camera.stageHeight + 0.5;
    if (across < OFF.left || across > OFF.right || down < OFF.top || down > OFF.bottom) {
      this.giveUp(CANCELLED);
      return;
    }
    // Set before the glide ends, so that confirming during it already builds on the new tile.
    this.tile = ghost.tileBelow;
    ghost.updateState(...this.tile);
    const [x, y] = mapFiles.getMapCellPosXY(...this.tile);
    Tween.get(ghost, { override: true }).to({ x, y }, GLIDE_MS);
  }

  // ---- the end ---------------------------------------------------------------------------------------------------

  /** Where it doesn't fit it waits for a better place. */
  build(): void {
    const row = csvMgr.getDataById('Build', this.cfgId);
    // A request for this tile is still unanswered; a second tap must not send another.
    const isAsked = boardLocks.hasBuildMessage(...this.tile);
    // updateState both redraws the ghost and tells whether it fits here.
    if (!this.isOn || !row || isAsked || !this.ghost.updateState(...this.tile)) return;
    MapMgr.it().sendCreateBuild(row.Type, ...this.tile);
  }

  /**
   * Serves for each end, wanted or not; the text is told only if given. The event goes out even
   * when nothing was on, so callers check isOn where that matters.
   */
  giveUp(text?: TextKey): void {
    this.clear();
    if (text) tell(text);
    CGame.dispatchEvent(e.e10009);
  }

  /** Something was built; a new player goes on with the next one. */
  onBuilt(unit: MapUnitData): void {
    if (!this.isOn) return;
    const { ghost } = this;
    // All three must hold: the feature is open, the tutorial leaves the player free, and the city
    // may have more than one of the kind.
    const goesOn = keepsOn() && tutorial.isSoft && !isSingle(unit);
    const next = goesOn ? freePlaces.findPoint(ghost.x, ghost.y, ghost.viewSize) : null;
    if (next) {
      this.putOn(next);
      // No room is reported only if placing was meant to go on. After a single building it ends
      // without a word.
      this.centre();
    } else this.giveUp(goesOn ? NO_ROOM : undefined);
  }

  /** The next level of the kind has become known meanwhile. */
  retake(cfgId: number): void {
    if (this.isOn && cfgId !== this.cfgId) this.show(cfgId, this.tile);
  }

  follow(): void {
    this.option?.follow();
  }

  getButtonPos(name: string) {
    return this.option?.getButtonPos(name) ?? null;
  }

  /**
   * Keeps the option's buttons for the next placing and sends no event, which is why onDestroy
   * uses it instead of giveUp.
   */
  clear(): void {
    this.option?.showAt(null);
    this.ghost.clean();
  }

  onDestroy(): void {
    this.clear();
    this.option?.onDestroy();
    // The next show finds null and makes new buttons, so the same object serves another stay.
    this.option = null;
  }
}
