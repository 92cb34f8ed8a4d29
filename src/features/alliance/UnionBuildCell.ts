// A kind of building that alliances have: how many stand, what the chosen one costs, and each one's state.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { CMath } from '#core/runtime/CMath';
import { listCell } from '#core/tables/listCell';
import type { Controller, TextView } from '#kit/index';
import { buildPoints } from '#map/data/buildPoints';
import type { GangBuildInfo, ItemPair } from '#protocol/index';
import { ColorDef } from '#types/ColorDef';
import { ConstUI } from '#types/ConstUI';
import { UnionBuildType } from '#types/cdef/social';
import { e } from '#types/events';
import type { UI_ComCostIcon } from '#ui/bindings/CommonRes';
import type { TextKey } from '#ui/bindings/texts';
import type { UI_UnionBuildCell, UI_UnionBuildUnitCell } from '#ui/bindings/UnionRes';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import {
  actOn,
  infoOf,
  lockOf,
  type Near,
  placeOf,
  type Slot,
  SlotState,
  slotsOf,
  stateOf,
} from './buildingSlots';

/** By kind: its name, and what it's for. */
const KINDS: { readonly [Kind in UnionBuildType]?: readonly [name: TextKey, about: TextKey] } = {
  [UnionBuildType.GangLand]: ['alliance.lands', 21163],
  [UnionBuildType.GangWarehouse]: ['alliance.warehouses', 21166],
  [UnionBuildType.GangResours]: ['alliance.mines', 21164],
  [UnionBuildType.GangFlag]: ['alliance.towers', 21165],
};
/** Pages of badges before those of the kinds. */
const BADGE = 7;
/** The rule of the first kind follows it. */
const RULES = 10055;

/**
 * Missing and Elsewhere share a text, so the line doesn't tell them apart.
 */
const STATES: { readonly [State in SlotState]?: TextKey } = {
  [SlotState.Free]: 'alliance.canBuild',
  [SlotState.Begun]: 21184,
  [SlotState.Done]: 23075,
  [SlotState.Missing]: 'alliance.notBuilt',
  [SlotState.Leaving]: 23078,
  [SlotState.Unplaced]: 'alliance.place',
  [SlotState.Elsewhere]: 'alliance.notBuilt',
};

const FOLDED = 64;
/** Above the buildings of a section, with a price and without one, and below them. */
const [PRICED, UNPRICED, BELOW] = [172, 132, 16];

/**
 * One section for a kind of building. show can be called again at any time: it settles which row
 * is priced, draws the rows and the price, and only then fits the height, which depends on both.
 */
export class UnionBuildCell extends UIComponent<UI_UnionBuildCell> {
  private kind = UnionBuildType.GangLand;
  /**
   * The tile that actOn gets. The pair of -1 is also what the window passes when the world map
   * isn't open.
   */
  private near: Near = [-1, -1];
  /** The row whose price is shown. */
  private chosen = 0;
  private showSlots!: ShowRows<Slot>;

  override onInit(): void {
    const { lstUnit, nextBtn, btnRule, IsOpen } = this.view;
    // A slot with a towerId is never marked, even if its row has the chosen Id.
    this.showSlots = this.rowsOf(lstUnit, UnionBuildUnitCell, (cell, slot) =>
      cell.show(slot, slot.row.Id === this.chosen && !slot.towerId),
    );
    // The slots are worked out again at the tap and picked by index, so slotsOf has to give the
    // order in which the rows were drawn. An index without a slot gives undefined, which tap
    // ignores.
    lstUnit.onRowClick((_, index) => this.tap(slotsOf(this.kind)[index]), this);
    // Flips between page 0 and page 1; the size follows through the change handler on IsOpen.
    nextBtn.onClick(() => (IsOpen.selectedIndex ^= 1), this);
    btnRule.onClick(() => CGame.ui.showPanel('ComRuleWnd', RULES + this.kind), this);
    IsOpen.onChange(this.fit, this);
  }

  show(kind: UnionBuildType, near: Near): void {
    const { view } = this;
    const [name, about] = KINDS[kind] ?? [];
    const slots = slotsOf(kind);
    // A choice is a row of one kind, so it is dropped when the cell gets another. The comparison
    // needs the old kind and has to come before the assignment.
    if (kind !== this.kind) this.chosen = 0;
    this.kind = kind;
    this.near = near;
    // The alliance's master sees the price of the first row without a tap. For others chosen stays
    // 0 until they tap, and an empty list leaves it at 0 too.
    if (App.F.IsUnionMaster() && this.chosen === 0) this.chosen = slots[0]?.row.Id ?? 0;
    view.jobNameIR.Type.selectedIndex = BADGE + kind;
    view.txtTitle.text = LMgr.TN(name);
    view.txtDesc.text = LMgr.TN(about);
    view.numStr.text = `${App.F.getGangBuildCurrentCount(kind)}/${App.F.getGangBuildMaxCount(kind)}`;
    this.showSlots(slots);
    this.showCost(slots);
    this.fit();
  }

  /** The first tap on something that can be built shows its price, the next one builds it. */
  private tap(slot: Slot | undefined): void {
    if (!slot) return;
    // Towers and slots in any other state skip the step with the price and go straight to actOn.
    const isNew = stateOf(slot) === SlotState.Free && this.kind !== UnionBuildType.GangFlag;
    // With row 11 chosen, a tap on row 12 only makes 12 the chosen one and redraws; the next tap
    // on 12 finds them equal and acts.
    if (isNew && this.chosen !== slot.row.Id) {
      this.chosen = slot.row.Id;
      this.show(this.kind, this.near);
    } else actOn(slot, this.near);
  }

  /** Of what doesn't stand yet. */
  private showCost(slots: readonly Slot[]): void {
    const slot = slots.find(({ row }) => row.Id === this.chosen);
    const cost = slot && !infoOf(slot) ? slot.row.Cost : '';
    // Measured against the alliance's vault, not the player's own goods. Having exactly the amount
    // is enough for green.
    showCosts(this.view, listCell<ItemPair>(cost), ([item, amount]) =>
      App.F.getGangVaultResAmount(item) >= amount ? ColorDef.green : ColorDef.red,
    );
  }

  private fit(): void {
    const { view } = this;
    const { lstUnit, IsOpen, nextBtn } = view;
    nextBtn.Arrow.isOn = IsOpen.isOn;
    // showCost has set ResCount by now, so a price on show moves the list down by 40.
    lstUnit.y = view.ResCount.selectedIndex > 0 ? PRICED : UNPRICED;
    lstUnit.setSize(lstUnit.width, lstUnit.rowsHeight);
    // Open, the section grows with its rows: with a price and rows 300 high it is 172 + 300 + 16 =
    // 488. Folded, it is 64 whatever it holds.
    view.setSize(view.width, IsOpen.isOn ? lstUnit.y + lstUnit.rowsHeight + BELOW : FOLDED);
  }
}

/**
 * Names just the parts that showCosts touches, so any view that has them can be passed.
 */
interface Costs {
  ResCount: Controller;
  resIcon1: UI_ComCostIcon;
  resIcon2: UI_ComCostIcon;
  resIcon3: UI_ComCostIcon;
  resIcon4: UI_ComCostIcon;
  txtRes1: TextView;
  txtRes2: TextView;
  txtRes3: TextView;
  txtRes4: TextView;
}

/** Up to four items. */
export function showCosts(
  view: Costs,
  pairs: readonly ItemPair[],
  colour: ((pair: ItemPair) => number) | null = null,
): void {
  const icons = [view.resIcon1, view.resIcon2, view.resIcon3, view.resIcon4];
  const amounts = [view.txtRes1, view.txtRes2, view.txtRes3, view.txtRes4];
  // The page number is the number of costs, at most 4: six pairs give page 4 and the last two are
  // dropped. Page 0 means no price, which fit relies on.
  view.ResCount.selectedIndex = Math.min(pairs.length, icons.length);
  for (const [i, icon] of icons.entries()) {
    const [pair, amount] = [pairs[i], amounts[i]];
    // A place without a pair keeps its old icon and text, so it is for the page of ResCount to
    // hide it.
    if (!pair || !amount) continue;
    App.U.setCommonCostInfo(icon, pair[0]);
    amount.text = CMath.numToString(pair[1]);
    if (colour) amount.color = colour(pair);
  }
}

class UnionBuildUnitCell extends UIComponent<UI_UnionBuildUnitCell> {
  private info: GangBuildInfo | null = null;

  protected override regEvent(): void {
    this.listen(e.e99999, this.tick);
  }

  show(slot: Slot, isChosen: boolean): void {
    const { view } = this;
    const state = stateOf(slot);
    const place = placeOf(slot);
    this.info = infoOf(slot);
    // A tower goes by its own id; with a towerId of 0 the row's Id is used, so row 12 becomes
    // slot_12.
    this.viewName = `slot_${slot.towerId || slot.row.Id}`;
    view.ActModel.selectedIndex = state;
    // The section may still hold the Id of a row that has been started since, so the mark also
    // needs the slot to be free.
    view.IsSelected.isOn = isChosen && state === SlotState.Free;
    view.imgLoader.url = ConstUI.getWorldResourceResPath(slot.row.FResId);
    view.txtName.text = LMgr.TC(slot.row.Name);
    view.txtDesc.text = LMgr.TN(STATES[state]);
    view.txtUnlockInfo.text = lockOf(slot);
    view.txtPos.text = place && place.X > 0 ? `(${place.X}, ${place.Y})` : '';
    // Draws points and time right away instead of leaving them until the next e99999.
    this.tick();
  }

  /** It goes up or comes down by itself. */
  private tick(): void {
    const { hpBar, txtHPBar, txtTime } = this.view;
    if (!this.info) return;
    const { now, most } = buildPoints(this.info);
    hpBar.max = most;
    hpBar.value = now;
    // Rounded up, so 1 point of 300 already shows 1%, and 299 of 300 show 100%. The check on most
    // avoids a division by zero.
    txtHPBar.text = `${most > 0 ? Math.ceil((100 * now) / most) : 0}%`;
    if (this.info.Check > 0) txtTime.text = CGame.time.formatSec(CGame.time.getLastSec(this.info.Check));
  }
}
