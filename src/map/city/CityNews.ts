// Keeps the city's cells and menus as the model has them: what came, went, moved, merged or looks different now.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { Tween } from '#engine/index';
import { BuildType, type GameReplies, type Received } from '#protocol/index';
import { e } from '#types/events';
import { cityBuildings } from '../data/cityBuildings';
import { cityUnits } from '../data/cityUnits';
import type { MapUnitData } from '../data/MapUnitData';
import { mapFiles } from '../data/mapFiles';
import type { CityPlacement } from './CityPlacement';
import type { CityScene } from './CityScene';
import type { CitySelection } from './CitySelection';
import type { CityTouch } from './CityTouch';
import { playMerge } from './mergeMovie';
import { muster, remove, train } from './troopOrders';

/**
 * Glide of a unit that moved without being in the player's hand.
 */
const MOVE_MS = 100;

/**
 * Events carry little more than ids, so the handlers look the unit up in cityUnits and draw from
 * that. A picked unit is the special case throughout: its cell is the selection's, not the
 * board's, and it has to be moved, redrawn or put back through the selection.
 */
export class CityNews {
  /** At the altar. */
  private hasEgg = false;

  constructor(
    private readonly scene: CityScene,
    private readonly selection: CitySelection,
    private readonly placement: CityPlacement,
    private readonly touch: CityTouch,
  ) {}

  /**
   * Handlers are registered under four owners: this object, the touch, the menus and the
   * placement. ignore has to clear the same four.
   */
  listen(): void {
    const { event } = CGame;
    event.on(e.e20010, this.onAdded, this);
    event.on(e.e20019, this.onAdded, this);
    event.on(e.e20023, this.showUnit, this);
    event.on(e.e20011, this.onRemoved, this);
    event.on(e.e20012, this.onMoved, this);
    event.on(e.e20013, this.onSwapped, this);
    event.on(e.e20014, this.onMerged, this);
    event.on(e.e20015, this.onRefused, this);
    event.on(e.e20020, this.onChanged, this);
    event.on(e.e20016, this.onUpgraded, this);
    // These four answers have a second listener besides the handler above: touch.unlock, the
    // counterpart of the touch.lock called in onRemove and onMuster.
    for (const answer of [e.e20012, e.e20013, e.e20014, e.e20015] as const)
      event.on(answer, this.touch.unlock, this.touch);
    for (const many of [e.e20075, e.e20053, e.e20054] as const) event.on(many, this.onManyChanged, this);
    for (const troops of [e.e20052, e.e20060] as const) event.on(troops, this.syncTroops, this);
    for (const menu of [e.e20030, e.e20032, e.e20046, e.e16002, e.e15009] as const)
      event.on(menu, this.scene.menus.refresh, this.scene.menus);
    for (const look of [e.e15006, e.e15007, e.e15008, e.e20021] as const) event.on(look, this.redraw, this);
    for (const beast of [e.e29001, e.e29003, e.e29004] as const) event.on(beast, this.onBeast, this);
    for (const captive of [e.e20076, e.e20077, e.e20084] as const) event.on(captive, this.onCaptive, this);
    event.on(e.e25001, this.onResearched, this);
    event.on(e.e20004, this.onChosen, this);
    // The placement is passed as the owner so that build runs with its own `this`.
    event.on(e.e20001, this.placement.build, this.placement);
    event.on(e.e20002, this.onGivenUp, this);
    event.on(e.e20003, this.onRemove, this);
    event.on(e.e20006, this.onRemove, this);
    event.on(e.e20007, this.onMuster, this);
    event.on(e.e20024, this.onOffered, this);
    event.on(e.e20005, train, this);
  }

  /**
   * Clearing goes by owner, not by event. A new listener for another object needs its own line
   * here, and anything else registered under these owners goes as well.
   */
  ignore(): void {
    CGame.event.clear(this);
    CGame.event.clear(this.scene.menus);
    CGame.event.clear(this.placement);
    CGame.event.clear(this.touch);
  }

  // ---- one unit --------------------------------------------------------------------------------------------------

  private showUnit(id: string): MapUnitData | null {
    // The model may have lost the unit by the time the event is handled. Null tells the caller to
    // stop. The menus pass over units that aren't buildings by themselves.
    const unit = cityUnits.getCityUnitByID(id);
    if (!unit) return null;
    this.scene.board.showUnit(unit);
    this.scene.menus.showUnit(unit);
    return unit;
  }

  private onAdded(id: string): void {
    const unit = this.showUnit(id);
    if (!unit) return;
    if (unit.IsArmyUnit) this.scene.board.cellOf(id)?.playGroupEffect(-1);
    // Returns at once unless a building is being placed, in which case it either offers the next
    // place or ends the placing.
    this.placement.onBuilt(unit);
  }

  private onRemoved(id: string): void {
    // Done before the cell is removed, so that the hand doesn't keep hold of a unit the board no
    // longer has.
    if (cityUnits.selectUnitID === id) this.selection.putBack();
    this.scene.board.removeUnit(id);
    this.scene.menus.removeUnit(id);
  }

  private onMoved(id: string): void {
    const unit = cityUnits.getCityUnitByID(id);
    const cell = this.scene.board.cellOf(id);
    if (!unit || !cell) return;
    // Kept before showUnit draws the unit at its new tile. Without them the glide would have no
    // starting point and the unit would jump.
    const { x, y } = cell;
    this.scene.board.showUnit(unit);
    this.scene.menus.refreshUnit(id);
    // The picked unit isn't tweened here, because the selection moves its own cell.
    if (cityUnits.selectUnitID === id) this.selection.flyTo([unit.xTile, unit.yTile]);
    else {
      const [toX, toY] = mapFiles.getMapCellPosXY(unit.xTile, unit.yTile);
      cell.x = x;
      cell.y = y;
      // override drops a glide that is still running, so two quick moves don't pull the cell in
      // two directions.
      Tween.get(cell, { override: true }).to({ x: toX, y: toY }, MOVE_MS);
    }
  }

  /**
   * A swap is two moves, so whichever of the two is picked flies and the other glides.
   */
  private onSwapped(id: string, other: string): void {
    this.onMoved(other);
    this.onMoved(id);
  }

  /** Whoever else is in the player's hand stays there. */
  private onMerged(reply: Received<GameReplies['S2C_MCMerge']>): void {
    // Units that result and units that vanish both count, and a missing list counts as empty. With
    // Objs holding a and Dels holding b, a picked a or b is put back before the movie starts.
    const merged = [...(reply.Objs ?? []).map(({ Id }) => Id), ...(reply.Dels ?? [])];
    if (merged.includes(cityUnits.selectUnitID)) this.selection.putBack();
    playMerge(this.scene, reply);
  }

  /** What was dropped goes back to where the model has it. */
  private onRefused(units: readonly string[]): void {
    // An empty list names nobody: the picked unit then flies back unless the player is carrying
    // something at that moment. With names given, it flies back only if it is among them.
    const isOwn = units.length > 0 ? units.includes(cityUnits.selectUnitID) : !this.touch.isCarrying;
    if (isOwn) this.selection.flyBack();
  }

  /**
   * The second flag isn't used, but it keeps the two after it in the positions in which the event
   * passes them.
   */
  private onChanged(id?: string | null, _isAddExp = false, isHealed = false, isMerged = false): void {
    const unit = id ? cityUnits.getCityUnitByID(id) : null;
    if (!id || !unit) return;
    const isPicked = cityUnits.selectUnitID === id;
    this.showUnit(id);
    if (isPicked) this.selection.refresh();
    // Effects have to play on the cell the player sees, which for a picked unit is the
    // selection's.
    const cell = isPicked ? this.selection.cell : this.scene.board.cellOf(id);
    if (isHealed) cell?.playSafeMovie();
    if (isMerged) cell?.playGroupEffect(-1);
  }

  private onUpgraded({ Type }: { Type: number }): void {
    // The event names just a kind, so the building with the highest level of that kind is taken as
    // the one upgraded.
    const unit = cityBuildings.getMaxLevelBuildUnitByType(Type);
    if (!unit) return;
    this.showUnit(unit.objId);
    const isPicked = cityUnits.selectUnitID === unit.objId;
    (isPicked ? this.selection.cell : this.scene.board.cellOf(unit.objId))?.playGroupEffect();
  }

  // ---- several ---------------------------------------------------------------------------------------------------

  private onManyChanged(): void {
    // An id is still selected but its unit is gone from the model. It is let go before the board
    // catches up.
    if (cityUnits.selectUnitID && !this.selection.unit) this.selection.putBack();
    this.scene.board.catchUp();
    // look takes away menus of units that are gone or out of sight and queues missing ones, which
    // then appear two a frame. It doesn't redraw those that stay.
    this.scene.menus.look();
  }

  /** Wounds and healing. */
  private syncTroops(): void {
    // Cells that aren't drawn are skipped to save work.
    for (const cell of this.scene.board.units) if (cell.isDrawn) cell.syncArmyStatue(cell.cellData.unitID);
    this.scene.menus.refresh();
  }

  private redraw(): void {
    for (const cell of this.scene.board.units) if (cell.parent) cell.resetDisplay();
    this.selection.refresh();
  }

  /**
   * Goes through onChanged so that a picked building is handled too. If the city has none of the
   * kind, nothing happens.
   */
  private ofType(type: BuildType): void {
    const unit = cityBuildings.getBuildUnitByType(type);
    if (unit) this.onChanged(unit.objId);
  }

  private onBeast(): void {
    this.ofType(BuildType.BeastAltar);
  }

  /** An egg breaks in its own time, and no message tells of it. */
  watchEgg(): void {
    const beasts = App.P.getGodBeastData();
    const isEgg = beasts.viewId > 0 && !beasts.getGodBeastUnlockedFlag(beasts.viewId);
    // Only the change from egg to no egg counts. One tick finds a locked beast in view and sets
    // hasEgg; the next finds it unlocked and redraws the altar; the one after finds both false and
    // does nothing.
    if (this.hasEgg && !isEgg) this.onBeast();
    this.hasEgg = isEgg;
  }

  private onCaptive(): void {
    for (const cell of this.scene.board.units) {
      // A cell may outlast its unit for a moment; the type is then undefined and the cell is
      // passed over.
      const type = cityUnits.getCityUnitByID(cell.cellData.unitID)?.buildType;
      if (cell.isDrawn && (type === BuildType.Prison || type === BuildType.MainCity)) cell.playStatueMovie();
    }
    this.scene.menus.refresh();
  }

  // ---- what the player asks for ----------------------------------------------------------------------------------

  private onChosen(cfgId: number): void {
    this.selection.deselect();
    this.placement.choose(cfgId);
  }

  private onGivenUp(): void {
    // Called without arguments on purpose: giveUp takes a text to show, and registering it
    // directly would let an argument of the event become that text.
    this.placement.giveUp();
  }

  private onResearched(): void {
    if (this.placement.isOn) {
      const type = cityBuildings.getBuildTypeByID(this.placement.cfgId);
      const now = cityBuildings.getBuildID(type);
      // With 0 or less there is no building to change to, and the one being carried stays as it
      // is. Otherwise retake keeps its tile.
      if (now > 0) this.placement.retake(now);
    }
    this.scene.menus.refresh();
  }

  private onRemove(): void {
    // Taken before deselect, since remove needs the unit after the selection has let go of it.
    const { unit } = this.selection;
    if (!unit) return;
    this.touch.closeOption();
    this.selection.deselect();
    // The lock is left to a callback, so remove decides when, and whether, it is set.
    remove(unit, () => this.touch.lock());
  }

  /** Two menus at once would hide the unit. */
  private onOffered(): void {
    this.selection.menu.clean();
  }

  private onMuster(): void {
    const { unit } = this.selection;
    this.touch.closeOption();
    // Locks only if muster says that it went ahead; otherwise no answer would come to unlock it.
    if (unit && muster(unit)) this.touch.lock();
  }

  /** Answers that never came: their units are free again. */
  onLost(units: readonly string[]): void {
    // Called every second, mostly with an empty list, which changes nothing.
    if (units.includes(cityUnits.selectUnitID)) this.selection.flyBack();
    if (units.length > 0) this.scene.board.catchUp();
  }
}
