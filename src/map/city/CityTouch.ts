// What fingers do to the units of the city: a touch picks up troops and houses at once, a tap selects or uses, and a
// finger that rests on a unit offers to remove it.
import { CGame } from '#core/hub/CGame';
import { now } from '#engine/index';
import { createView } from '#kit/index';
import { BuildType } from '#protocol/index';
import { e } from '#types/events';
import { UI_DeleteOption } from '#ui/bindings/SceneRes';
import { CMapData } from '../data/CMapData';
import type { MapUnitData } from '../data/MapUnitData';
import { tutorial } from '../data/tutorial';
import { MapMgr } from '../messages/MapMgr';
import type { Grip } from '../view/MapFingers';
import type { CityHint } from './CityHint';
import type { CityPlacement } from './CityPlacement';
import type { CityScene } from './CityScene';
import type { CitySelection } from './CitySelection';
import { MapViewDeleteOption } from './MapViewDeleteOption';

/** ms that a request keeps the board for itself, unless its answer comes sooner. */
const REST = 500;

/**
 * Nothing has to stay first: its value 0 is what lets carry fall back to Later with a plain `||`.
 */
const enum Held {
  Nothing,
  Unit,
  Ghost,
  /** The board rests, or waits for an answer about the unit: it's taken as soon as that is over. */
  Later,
  /** The tutorial lets the player tap but move nothing. */
  Still,
}

export class CityTouch implements Grip {
  private held = Held.Nothing;
  /** Where the finger went down. */
  private startX = 0;
  private startY = 0;
  /** It was picked up by this very touch. */
  private isFresh = false;
  private isMoving = false;
  private lockedUntil = 0;
  private option: MapViewDeleteOption | null = null;

  constructor(
    private readonly scene: CityScene,
    private readonly selection: CitySelection,
    private readonly placement: CityPlacement,
    private readonly hint: CityHint,
  ) {}

  /**
   * Either a request is recent or the copy still flies. A lock at 2000 holds up to 2499 and is
   * over at 2500.
   */
  private get isLocked(): boolean {
    return now() < this.lockedUntil || this.selection.isFlying;
  }

  get isCarrying(): boolean {
    return this.held === Held.Unit && this.isMoving;
  }

  lock(): void {
    this.lockedUntil = now() + REST;
  }

  /**
   * Ends the wait for an answer early, but not a flight: isLocked still asks the selection.
   */
  unlock(): void {
    this.lockedUntil = 0;
  }

  // ---- a finger goes down ----------------------------------------------------------------------------------------

  press(x: number, y: number): boolean {
    this.startX = x;
    this.startY = y;
    this.held = this.take(x, y);
    // Where dragging is forbidden even empty ground is claimed, so that release can make a tap of
    // it.
    if (this.held === Held.Nothing && !tutorial.allowsDrag) this.held = Held.Still;
    return this.held !== Held.Nothing;
  }

  private take(x: number, y: number): Held {
    const { placement } = this;
    // While something is being placed only its ghost can be held. A touch beside it lifts no unit
    // and sends no event.
    if (placement.isOn) {
      if (!placement.ghost.IsTouch(x, y)) return Held.Nothing;
      placement.hold(x, y);
      return Held.Ghost;
    }
    CGame.dispatchEvent(e.e10009);
    return this.lift(x, y);
  }

  private lift(x: number, y: number): Held {
    const { selection } = this;
    // A touch on the copy goes on with the unit already picked up, wherever the copy is now. Any
    // other touch looks for a unit anew.
    this.isFresh = !(selection.unit && selection.cell.IsTouch(x, y));
    const unit = this.isFresh ? this.liftableAt(x, y) : selection.unit;
    if (!unit) return Held.Nothing;
    // Returned before anything is picked up, so the old selection stays as it is until the board
    // is free.
    if (this.isLocked || CMapData.it().checkIsActLocked(unit.objId)) return Held.Later;
    if (this.isFresh) {
      // Comes before pick, because closing refreshes the selection and that must still be the old
      // one.
      this.closeOption();
      selection.pick(unit);
    }
    selection.hold(x, y);
    return Held.Unit;
  }

  private liftableAt(x: number, y: number): MapUnitData | null {
    // A unit that the hint reports at this point goes before the one on the board.
    const unit = this.hint.unitAt(x, y) ?? this.scene.board.unitAt(x, y);
    return unit && canLift(unit) ? unit : null;
  }

  // ---- it moves or rests -----------------------------------------------------------------------------------------

  carry(x: number, y: number, hasMoved: boolean, elapsed: number): void {
    this.isMoving = hasMoved;
    // Tried again at each call, from where the finger went down and not from where it is now. If
    // there's no unit to lift any more, the finger still stays claimed as Later.
    if (this.held === Held.Later) this.held = this.lift(this.startX, this.startY) || Held.Later;
    // Asked after the line above, so a unit lifted just now can begin to rest in the same call.
    if (this.held === Held.Unit && !hasMoved) this.rest(elapsed);
    else if (hasMoved && tutorial.allowsDrag) {
      if (this.held === Held.Unit) {
        this.closeOption();
        this.selection.carry(x, y, elapsed);
      } else if (this.held === Held.Ghost) this.placement.carry(x, y, elapsed);
    }
  }

  private rest(elapsed: number): void {
    const { unit, cell } = this.selection;
    if (!unit?.IsCanDelete || tutorial.locksDelete || CMapData.it().checkIsActLocked(unit.objId)) return;
    // Made at the first rest and kept until onDestroy. If no view could be made, the next rest
    // tries again.
    this.option ??= this.makeOption();
    // Started once; the calls that follow only add to the elapsed time through rest.
    if (!this.option?.isChecking) this.option?.startCheck(cell);
    this.option?.rest(elapsed);
  }

  private makeOption(): MapViewDeleteOption | null {
    const view = createView(UI_DeleteOption);
    const option = view && MapViewDeleteOption.on(view);
    option?.putInto(this.scene.hand, this.scene.camera, 'mapDeleteOption');
    return option;
  }

  closeOption(): void {
    if (!this.option?.isChecking) return;
    this.option.stopCheck();
    // Draws the unit again as the model has it, after the check has stopped.
    this.selection.refresh();
  }

  // ---- it lets go ------------------------------------------------------------------------------------------------

  release(x: number, y: number, isDrop: boolean, hasMoved: boolean): void {
    const { held, selection } = this;
    // Cleared before anything else, so each early return below leaves the finger free.
    this.held = Held.Nothing;
    // A finger that could lift nothing still counts as a tap if it didn't move. tap asks isLocked
    // itself, so it does nothing while the board rests.
    if ((held === Held.Later || held === Held.Still) && isDrop && !hasMoved) this.tap(x, y);
    if (held === Held.Ghost) this.placement.drop();
    if (held !== Held.Unit) return;
    // The menu for removing is open: the unit stays where it is while the player chooses.
    if (this.option?.IsShowMenu) return;
    this.option?.stopCheck();
    // A cancelled touch flies home. One that has just picked the unit up and never moved drops
    // nothing; a second touch on the copy does, even unmoved. The board is locked only if the drop
    // asked the server.
    if (!isDrop) selection.flyBack();
    else if ((hasMoved || !this.isFresh) && selection.drop()) this.lock();
  }

  panBegins(): void {
    this.closeOption();
    this.selection.deselect();
  }

  tap(x: number, y: number): void {
    if (this.isLocked || this.placement.isOn) return;
    this.closeOption();
    const unit = this.scene.board.unitAt(x, y);
    if (unit) this.use(unit);
    else this.selection.deselect();
  }

  /**
   * The first case that fits wins: the hurt are healed, those in hospital open its panel, a box is
   * opened. Without a hospital the hurt are simply picked up like the rest.
   */
  private use(unit: MapUnitData): void {
    const city = CMapData.it();
    if (city.checkIsActLocked(unit.objId)) return;
    if (unit.IsHurt && city.isHasBuildBuilding(BuildType.Hospital)) {
      MapMgr.it().sendHospitalHurt(unit.objId);
      this.lock();
    } else if (unit.IsInHospital && city.isHasBuildBuilding(BuildType.Hospital))
      CGame.ui.showPanel('HospitalPanel');
    else if (unit.IsMapBox) MapMgr.it().sendOpenMapBox(unit.objId);
    else this.selection.pick(unit);
  }

  /** Once a frame. */
  follow(): void {
    this.option?.follow();
  }

  getButtonPos(name: string) {
    return this.option?.getButtonPos(name) ?? null;
  }

  onDestroy(): void {
    this.held = Held.Nothing;
    this.lockedUntil = 0;
    this.option?.onDestroy();
    // Forgotten, so that the next rest makes a new one instead of using the destroyed one.
    this.option = null;
  }
}

/** Troops and houses move at a touch; other buildings are tapped first. */
function canLift(unit: MapUnitData): boolean {
  const city = CMapData.it();
  const isLaidUp = unit.IsHurt || unit.IsInHospital;
  // Boxes and buildings wait for a tap; a house is the one building that passes.
  if (unit.IsMapBox || (unit.IsBuildUnit && unit.buildType !== BuildType.House)) return false;
  // With a hospital a touch must not lift them, so that the tap can heal them or open the panel.
  // Without one they move like healthy troops.
  if (isLaidUp && city.isHasBuildBuilding(BuildType.Hospital)) return false;
  return city.isFastDragModel && !unit.IsNeedRepair;
}
