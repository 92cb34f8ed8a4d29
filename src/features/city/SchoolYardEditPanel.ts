// Chooses troops of a drill ground, to send them out into the city or home.
import { NOTICE } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import type { SYArmyInfo } from '#data/records/SYArmyInfo';
import { tell } from '#data/tell';
import { now } from '#engine/index';
import { CMapData } from '#map/data/CMapData';
import { TMapSpace } from '#map/data/TMapSpace';
import { MapMgr } from '#map/messages/MapMgr';
import { e } from '#types/events';
import { UI_SchoolYardEditPanel } from '#ui/bindings/SceneRes';
import { CommonTip, TipType } from '#ui/common/CommonTip';
import type { ShowRows } from '#ui/framework/Owner';
import { UIWindow } from '#ui/framework/UIWindow';
import { DrillGround } from './DrillGround';
import { SchoolYardPlanArmyCell } from './SchoolYardPlanArmyCell';
import { planTakeOut, type TakeOut } from './takeOut';

/**
 * Lets the player pick amounts of each kind of troops in a drill ground and send them out or
 * dismiss them. `chosen` holds the pick across drawings; cells and the select-all button change it
 * through `choose`, and `draw` trims it to the troops still present. Events pass through
 * `refresh`, which puts off drawings that come too soon to a later tick. After either request the
 * pick is emptied and the list drawn again.
 */
const OUT = 23247;
const HOME = 23248;
const ALL = 23250;
const CHOSEN = 21670;
const NO_PLACE = 20309;
const FEW_PLACES = 20927;
const SEND_HOME = 20929;

/** ms between two drawings. */
const PAUSE = 300;

const sum = (numbers: Iterable<number>): number => [...numbers].reduce((total, n) => total + n, 0);

const ask = (text: string, onOk: () => void) =>
  CommonTip.showTip({ text, title: LMgr.TN(NOTICE), type: TipType.TIP_TYPE_2, onOk });

export class SchoolYardEditPanel extends UIWindow<UI_SchoolYardEditPanel> {
  static {
    this.register(UI_SchoolYardEditPanel);
  }

  private ground!: DrillGround;
  private kinds: readonly SYArmyInfo[] = [];
  private showKinds!: ShowRows<SYArmyInfo>;
  /** How many of each kind. */
  private readonly chosen = new Map<number, number>();
  /**
   * Minus infinity, so that no pause applies before the first drawing.
   */
  private drawnAt = Number.NEGATIVE_INFINITY;
  private needsDrawing = false;

  override onInit(unitId: string): void {
    const { view } = this;
    this.ground = new DrillGround(unitId);
    this.frame.setTitle(this.ground.name);
    this.captions({ btnReturn: OUT, btnDelete: HOME, btnSelectAll: ALL });
    view.armyList.setVirtual();
    this.showKinds = this.rowsOf(view.armyList, SchoolYardPlanArmyCell, this.drawKind);
    this.draw();
  }

  protected override regEvent(): void {
    const { view } = this;
    view.btnSelectAll.onClick(this.selectAll, this);
    view.btnReturn.onClick(this.takeOut, this);
    view.btnDelete.onClick(this.sendHome, this);
    for (const event of [e.e20053, e.e20054, e.e20056, e.e20020, e.e20075, e.e20060] as const)
      this.listen(event, this.refresh);
    this.listen(e.e99999, () => {
      // Checks the time again, as the data may still be locked at this tick; the flag then stays
      // up for the next one.
      if (this.needsDrawing && !this.isTooEarly) this.draw();
    });
  }

  /** Much may change at once: what comes too early waits for the next second. */
  private refresh(): void {
    this.needsDrawing = this.isTooEarly;
    if (!this.needsDrawing) this.draw();
  }

  private get isTooEarly(): boolean {
    // Two reasons to wait: the city data is locked, or the last drawing is less than 300 ms old.
    return CMapData.it().getRefreshLockedFlag() || now() - this.drawnAt < PAUSE;
  }

  private draw(): void {
    this.drawnAt = now();
    this.needsDrawing = false;
    this.kinds = this.ground.ready;
    // Comes between fetching the kinds and showing them: it needs the new amounts, and the cells
    // read `chosen` when they are drawn.
    this.keepChoice();
    this.showKinds(this.kinds);
    this.showChosen();
  }

  /** Of troops that are still there. */
  private keepChoice(): void {
    const amounts = new Map(this.kinds.map(({ armyID, amount }) => [armyID, amount]));
    // With 50 chosen and 30 left the choice drops to 30; a kind that is gone gets 0 and is
    // removed. A `Map` allows changing or deleting the current entry while it is iterated.
    for (const [armyId, chosen] of this.chosen)
      this.choose(armyId, Math.min(chosen, amounts.get(armyId) ?? 0));
  }

  private choose(armyId: number, amount: number): void {
    // Zero is removed and not stored, so an empty map means that nothing is chosen. `takeOut`
    // relies on that.
    if (amount > 0) this.chosen.set(armyId, amount);
    else this.chosen.delete(armyId);
  }

  private drawKind(cell: SchoolYardPlanArmyCell, kind: SYArmyInfo): void {
    cell.setCallBack((armyId, amount) => {
      this.choose(armyId, amount);
      // Redraws the totals and buttons but not the list, since the cell that reports the change
      // already shows it.
      this.showChosen();
    }, this);
    cell.setArmyInfo(kind.armyID, kind.amount, this.chosen.get(kind.armyID) ?? 0);
  }

  private showChosen(): void {
    const { txtTotalCount, btnReturn, btnDelete, btnSelectAll } = this.view;
    const total = sum(this.kinds.map(({ amount }) => amount));
    const chosen = sum(this.chosen.values());
    txtTotalCount.text = LMgr.Targs(CHOSEN, chosen, total);
    btnReturn.enabled = btnDelete.enabled = chosen > 0;
    // The button follows the choice, also when the last kind is filled by hand. The check on
    // `total` keeps it off for an empty ground, where 0 of 0 would match.
    btnSelectAll.selected = total > 0 && chosen === total;
  }

  private selectAll(): void {
    // The button's state after the click decides: selected takes the full amount of each kind,
    // otherwise each goes to 0.
    const { selected } = this.view.btnSelectAll;
    for (const { armyID, amount } of this.kinds) this.choose(armyID, selected ? amount : 0);
    this.draw();
  }

  // ---- out into the city, or home --------------------------------------------------------------------------------------

  private takeOut(): void {
    const { unit } = this.ground;
    if (!unit || this.chosen.size === 0) return;
    const { xTile, yTile } = unit;
    // The tiles under the drill ground itself, handed to the search for free tiles around it.
    const covered = TMapSpace.getTileSpacArray(xTile, yTile, unit.resSize);
    const plan = planTakeOut(this.chosen, CMapData.it().getAllFreeTiles(xTile, yTile, covered));
    // Three outcomes: no place gives a notice, room for everybody sends at once, and too little
    // room asks first. With 8 places and 3 left over, the question names both numbers, and consent
    // sends the 8.
    if (plan.places.length === 0) tell(NO_PLACE);
    else if (plan.left === 0) this.sendOut(plan);
    else ask(LMgr.Targs(FEW_PLACES, plan.places.length, plan.left), () => this.sendOut(plan));
  }

  private sendOut({ counts, places }: TakeOut): void {
    // Read when sending, not when planning, because the question may have stood open in between.
    const { buildType } = this.ground;
    if (buildType) MapMgr.it().sendSchoolYardSquareOut(buildType, counts, places);
    this.chosen.clear();
    this.draw();
  }

  private sendHome(): void {
    // A copy made before the question, so consent covers the troops counted in the text even if
    // the choice changes meanwhile.
    const counts = Object.fromEntries(this.chosen);
    const total = sum(this.chosen.values());
    if (total === 0) return;
    ask(LMgr.Targs(SEND_HOME, total), () => {
      // This request names the kinds and amounts but no building, unlike the one in `sendOut`.
      MapMgr.it().sendSchoolYardDelete(counts);
      this.chosen.clear();
      this.draw();
    });
  }
}
