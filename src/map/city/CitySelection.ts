// The unit that the player has picked up: a copy of it follows his finger and shows what a drop would do. Its own cell
// waits unseen in its place.
import { CGame } from '#core/hub/CGame';
import { HIGHEST } from '#core/language/commonTexts';
import { tell } from '#data/tell';
import { now, Tween } from '#engine/index';
import { BuildType } from '#protocol/index';
import { e } from '#types/events';
import { cityBuildings } from '../data/cityBuildings';
import { cityUnits } from '../data/cityUnits';
import { type Drop, decideDrop, previewMerge } from '../data/dropRules';
import type { MapUnitData } from '../data/MapUnitData';
import { MapViewCellData } from '../data/MapViewCellData';
import { mapFiles } from '../data/mapFiles';
import type { Tile } from '../data/TMapSpace';
import { GMapSubMenuCell } from '../layers/GMapSubMenuCell';
import { GMapSubObjectCell } from '../layers/GMapSubObjectCell';
import { MapMgr } from '../messages/MapMgr';
import { Carrier } from '../view/Carrier';
import type { CityScene } from './CityScene';

/**
 * How long the copy flies, and as long as isFlying keeps new touches waiting for it.
 */
const FLY_MS = 100;
const NO_ACADEMY = 20447;

/**
 * One record serves the whole module. Each draw fills it anew, so it describes the unit drawn
 * last.
 */
const record = new MapViewCellData();

export class CitySelection {
  readonly cell = new GMapSubObjectCell('cellSelectTile', false);
  readonly menu = new GMapSubMenuCell('cellSelectMenu');
  private readonly carrier: Carrier;
  /**
   * The tile dealt with last, as "3,7". carry works out a drop just when the tile below differs
   * from it, not at every move of the finger within one tile.
   */
  private tile = '';
  /** Who shows what the merge would make, and who would join. */
  private preview: { target: string; group: readonly string[] } | null = null;
  /**
   * True from the first carry of a drag until endDrag. refresh tells by it whether the unit is
   * under the finger or lies in its place.
   */
  private isLit = false;
  /** Until then the copy flies. */
  private busyUntil = 0;

  constructor(private readonly scene: CityScene) {
    this.carrier = new Carrier(scene.camera);
    scene.hand.addChild(this.cell);
    scene.signs.addChild(this.menu);
  }

  /**
   * Looked up by its id at each call, so nothing here holds on to a unit object when the model
   * replaces it.
   */
  get unit(): MapUnitData | null {
    return cityUnits.selectUnitID ? cityUnits.getCityUnitByID(cityUnits.selectUnitID) : null;
  }

  get isFlying(): boolean {
    return now() < this.busyUntil;
  }

  // ---- picking up ------------------------------------------------------------------------------------------------

  pick(unit: MapUnitData): void {
    // Must come before the new id is written: putBack reads the old one to bring that unit's own
    // cell and menu back.
    this.putBack();
    cityUnits.selectUnitID = unit.objId;
    const { board, menus, hand, signs } = this.scene;
    const own = board.cellOf(unit.objId);
    if (own) own.isAway = true;
    menus.awayId = unit.objId;
    this.show(unit);
    this.cell.playJumpMovie();
    // Both were added by the constructor already. Adding them again puts them over what has joined
    // these layers since, such as a story's troops in the hand layer.
    hand.addChild(this.cell);
    signs.addChild(this.menu);
  }

  /** As the model has it now, in its place. */
  private show(unit: MapUnitData): void {
    const { cell, menu } = this;
    this.draw(unit);
    this.putOn([unit.xTile, unit.yTile]);
    cell.showGround(true);
    // A house gets its menu even if IsHasMenu is false. For the rest the menu is cleaned, or that
    // of the unit shown before would stay.
    if (unit.IsHasMenu || unit.buildType === BuildType.House) menu.show(unit);
    else menu.clean();
  }

  private draw(unit: MapUnitData): void {
    record.showUnit(unit);
    this.cell.setData(record);
    this.cell.setSelected(true);
  }

  /**
   * Sets the key along with the place, so a carry that is still over the same tile skips hover and
   * leaves the ground as it was shown.
   */
  private putOn([x, y]: Tile): void {
    const [left, top] = mapFiles.getMapCellPosXY(x, y);
    this.tile = `${x},${y}`;
    this.cell.x = this.menu.x = left;
    this.cell.y = this.menu.y = top;
  }

  /** Its state has changed while it was picked up. */
  refresh(): void {
    const { unit } = this;
    if (!unit) this.putBack();
    else if (this.isLit) this.redrawHeld(unit);
    else this.show(unit);
  }

  /** Under the finger: with its next move he's told anew who his likes are, and what a drop would do. */
  private redrawHeld(unit: MapUnitData): void {
    this.endDrag();
    this.draw(unit);
    // endDrag has just taken the preview away. With the old key, carry would return early and show
    // none until the finger reached another tile.
    this.tile = '';
  }

  /** Nothing is picked up any longer. */
  deselect(): void {
    // The event goes out only if something was selected. pick calls putBack directly, so changing
    // from one unit to another doesn't send it.
    if (!cityUnits.selectUnitID) return;
    this.putBack();
    CGame.dispatchEvent(e.e21011);
  }

  putBack(): void {
    // Kept because the id is cleared below, while the unit's own cell and menu still have to be
    // found by it.
    const id = cityUnits.selectUnitID;
    this.endDrag();
    cityUnits.selectUnitID = '';
    this.busyUntil = 0;
    Tween.removeAll(this.menu);
    this.cell.clean();
    this.menu.clean();
    if (!id) return;
    const { board, menus } = this.scene;
    // Cleared before refreshUnit, so that the menus no longer count the unit as away when they
    // refresh it.
    menus.awayId = '';
    const own = board.cellOf(id);
    if (own) own.isAway = false;
    menus.refreshUnit(id);
  }

  // ---- under the finger ------------------------------------------------------------------------------------------

  hold(x: number, y: number): void {
    this.carrier.hold(this.cell, x, y);
  }

  carry(x: number, y: number, elapsed: number): void {
    const { unit, cell, menu } = this;
    if (!unit) return;
    // Lighting waits for the first carry: a touch that just picks a unit up lights nothing.
    if (!this.isLit) this.light(unit);
    this.carrier.carry(cell, x, y, elapsed);
    menu.x = cell.x;
    menu.y = cell.y;
    const tile = cell.tileBelow;
    const key = `${tile[0]},${tile[1]}`;
    if (key === this.tile) return;
    this.tile = key;
    this.hover(unit, tile);
  }

  /** Its likes are lit. */
  private light({ type, cfgID, objId }: MapUnitData): void {
    // Set even if no like is found, so the board is searched once for each drag and not at each
    // move.
    this.isLit = true;
    for (const { cellData, unitView } of this.scene.board.units)
      if (cellData.resType === type && cellData.cfgID === cfgID && cellData.unitID !== objId)
        unitView?.setLightModel(true);
  }

  private hover(unit: MapUnitData, tile: Tile): void {
    const outcome = decideDrop(unit, tile).kind;
    const isHome = tile[0] === unit.xTile && tile[1] === unit.yTile;
    const merge = outcome === 'merge' ? previewMerge(unit, tile) : null;
    // A merge counts as good only if previewMerge can show it. Of the other outcomes a swap or a
    // move is good, while 'back' is not, except over the unit's own tile, where isHome keeps the
    // ground shown.
    const isGood = outcome === 'merge' ? merge !== null : !NO_GOOD.has(outcome);
    this.cell.showGround(isHome || isGood);
    // Over the same target the running preview goes on. Ending and showing it again would restart
    // its movements.
    if (merge && merge.target.objId === this.preview?.target) return;
    this.endPreview();
    if (merge) this.showMerge(merge);
  }

  private showMerge({ target, becomes, group }: NonNullable<ReturnType<typeof previewMerge>>): void {
    const { board, menus } = this.scene;
    // Noted before anything changes on the board, since endPreview learns from it what to undo.
    this.preview = { target: target.objId, group };
    const onto = board.cellOf(target.objId);
    if (!onto) return;
    onto.setVisualData(becomes);
    this.cell.playHiddenMovie(target.xTile, target.yTile);
    this.menu.visible = false;
    for (const id of group) {
      menus.setShown(id, false);
      // The others of the group move towards the target in a loop; the target stays where it is
      // and shows the result.
      if (id !== target.objId) board.cellOf(id)?.startLoopMove(onto.x, onto.y);
    }
  }

  private endPreview(): void {
    const { preview } = this;
    if (!preview) return;
    this.preview = null;
    const { board, menus } = this.scene;
    for (const id of preview.group) {
      board.cellOf(id)?.stopLoopMove();
      menus.setShown(id, true);
    }
    board.cellOf(preview.target)?.resetDisplay();
    this.cell.stopHiddenMovie();
    // The menu returns only if it holds a unit. One that was cleaned stays hidden.
    this.menu.visible = this.menu.unitId !== '';
  }

  private endDrag(): void {
    this.endPreview();
    // Goes over all units of the board, not just the likes, so a unit whose type or level changed
    // during the drag goes dark as well.
    if (this.isLit) for (const { unitView } of this.scene.board.units) unitView?.setLightModel(false);
    this.isLit = false;
  }

  // ---- letting go ------------------------------------------------------------------------------------------------

  /** Whether the server was asked for something. */
  drop(): boolean {
    const { unit } = this;
    if (!unit) return false;
    // Decided anew rather than taken from the last hover, so a change of the model since then
    // counts.
    const drop = decideDrop(unit, this.cell.tileBelow);
    this.endDrag();
    return this.carryOut(unit, drop);
  }

  private carryOut(unit: MapUnitData, drop: Drop): boolean {
    const messages = MapMgr.it();
    switch (drop.kind) {
      case 'merge': {
        const [onto] = drop.kept;
        if (onto) this.flyTo([onto.X, onto.Y]);
        messages.sendUpgrade(drop.units, drop.kept, drop.freed);
        return true;
      }
      case 'swap': {
        const other = cityUnits.getCityUnitByID(drop.other);
        if (other) this.flyTo([other.xTile, other.yTile]);
        messages.sendSwap(unit.objId, drop.other);
        return true;
      }
      case 'move':
        this.flyTo(drop.to);
        messages.sendMovePos(unit.objId, ...drop.to);
        return true;
      default:
        // All other kinds send the copy home first, then may do more. 'heal' is the one among them
        // that asks the server, hence the result below; 'back' does nothing further.
        this.flyBack();
    }
    if (drop.kind === 'heal') messages.sendHospitalHurt(unit.objId);
    else if (drop.kind === 'hospital') CGame.ui.showPanel('HospitalPanel');
    else if (drop.kind === 'highest') tell(HIGHEST);
    else if (drop.kind === 'research') offerResearch(unit);
    return drop.kind === 'heal';
  }

  /** To where the model has it. */
  flyBack(): void {
    const { unit } = this;
    this.endDrag();
    if (unit) this.flyTo([unit.xTile, unit.yTile]);
  }

  flyTo([x, y]: Tile): void {
    const [left, top] = mapFiles.getMapCellPosXY(x, y);
    const { cell, menu } = this;
    this.tile = `${x},${y}`;
    cell.showGround(true);
    // Already there: no flight starts and busyUntil stays as it is, so the next touch needn't
    // wait.
    if (cell.x === left && cell.y === top) return;
    // Begun at 5000, the flight makes isFlying true up to 5099 and false from 5100 on.
    this.busyUntil = now() + FLY_MS;
    // Cell and menu get equal flights and so stay together; the override lets a new flight replace
    // one still under way.
    for (const part of [cell, menu]) Tween.get(part, { override: true }).to({ x: left, y: top }, FLY_MS);
  }
}

/** Drops that come to nothing. */
const NO_GOOD = new Set<Drop['kind']>(['back', 'highest', 'research']);

/**
 * Without a research building a text is told instead. With one, a unit that has no upgrade info
 * opens nothing.
 */
function offerResearch({ type, cfgID }: MapUnitData): void {
  if (cityBuildings.isHasBuildBuilding(BuildType.Research))
    cityBuildings.getTileUpgradeInfo(type, cfgID)?.ShowCollegeUpgradePanel();
  else tell(NO_ACADEMY);
}
