// Refines rough stones: the richer the mix, the likelier the good ones.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { EquipMgr } from '#data/equipment/EquipMgr';
import { getTotalAmount } from '#data/items/amounts';
import { e } from '#types/events';
import type { UI_EquipArtifactStonePage } from '#ui/bindings/EquipRes';
import { TabButton } from '#ui/common/controls/TabButton';
import { UIComponent } from '#ui/framework/UIComponent';
import { Smithy } from './Smithy';
import { EquipItemCountObject, EquipRoughStoneIcon, EquipStoneRectangleIcon } from './stoneIcons';

/**
 * Turns a mix of up to four kinds of rough stone into chances for four results, for one of five
 * types of stone. The mix lives in the useCount of the input icons; showChances weighs it into
 * points, chancesOf finds the table tier those points reach, and the percentages and the work
 * button follow from that. Choosing another type, resetting and sending a mix all end in begin,
 * which empties it.
 */
const TYPES = [21492, 21493, 21494, 21495, 21496] as const;
const ABOUT = [21483, 21484, 21485, 21486, 21487] as const;
const MATERIALS = [21497, 21498, 21499, 21500, 21501] as const;

/**
 * begin uses the item and chancesOf the weight; the amount isn't read here.
 */
type Reward = readonly [item: number, amount: number, weight: number];

/** The chances of what a mix gives; none while it's too poor. */
function chancesOf(type: number, points: number): number[] {
  const tiers = csvMgr
    .getDataArr('EquipStone', { Type: type })
    .filter(({ TotalRatio }) => TotalRatio > 0 && TotalRatio <= points);
  // The richest tier reached wins: with tiers at 10, 50 and 100, a mix of 60 points uses the one
  // at 50. If none is reached, Math.max gives -Infinity, find matches no row and the result is an
  // empty list.
  const best = Math.max(...tiers.map(({ TotalRatio }) => TotalRatio));
  const weights = listCell<Reward>(tiers.find(({ TotalRatio }) => TotalRatio === best)?.Reward).map(
    ([, , weight]) => weight,
  );
  // Weights needn't add up to a fixed total: 1 and 3 become 0.25 and 0.75. The test for a positive
  // sum avoids dividing by 0.
  const all = weights.reduce((sum, weight) => sum + weight, 0);
  return all > 0 ? weights.map((weight) => weight / all) : [];
}

export class EquipMainStonePage extends UIComponent<UI_EquipArtifactStonePage> {
  static {
    register('EquipMainStonePage', this);
  }

  /**
   * inputs, supplies, the rough stone list and the ratios share one index, so entry i must mean
   * the same stone in each of them.
   */
  private inputs: readonly EquipRoughStoneIcon[] = [];
  private results: readonly EquipStoneRectangleIcon[] = [];
  private supplies: readonly EquipItemCountObject[] = [];

  override onInit(): void {
    const { view } = this;
    this.own(new Smithy(view, 'equip_bg2_png'));
    const rough = Global.it().getEquipRoughStoneList();
    this.inputs = [view.stItem1, view.stItem2, view.stItem3, view.stItem4].map((icon, i) => {
      const input = this.own(EquipRoughStoneIcon.on(icon));
      input.viewName = `stone_${i + 1}`;
      input.setData(i, rough[i] ?? 0);
      return input;
    });
    this.results = [view.stQuality1, view.stQuality2, view.stQuality3, view.stQuality4].map((icon) =>
      this.own(EquipStoneRectangleIcon.on(icon)),
    );
    this.supplies = [view.stCount1, view.stCount2, view.stCount3, view.stCount4].map((line, i) => {
      const supply = this.own(EquipItemCountObject.on(line));
      supply.setData(rough[i] ?? 0);
      return supply;
    });
    const { btnType0, btnType1, btnType2, btnType3, btnType4 } = view;
    // The order of the tabs has to match TYPES, ABOUT, MATERIALS and the Type column of the table.
    for (const [type, tab] of [btnType0, btnType1, btnType2, btnType3, btnType4].entries())
      this.own(TabButton.on(tab)).setTabName(LMgr.TN(TYPES[type]), false);
    this.captions({
      txtTopTitle: 21482,
      txtMaterTitle: 21488,
      txtCountTitle: 21489,
      btnReset: 21490,
      btnWork: 21491,
    });
    // Has to come last, since begin walks the three lists filled above.
    this.begin();
  }

  protected override regEvent(): void {
    const { StonePage, btnReset, btnWork } = this.view;
    StonePage.onChange(this.begin, this);
    btnReset.onClick(this.begin, this);
    btnWork.onClick(this.refine, this);
    this.listen(e.e37005, this.showChances);
  }

  private get type(): number {
    // Read from the controller each time, so there is no copy to keep in step with the tabs.
    return this.view.StonePage.selectedIndex;
  }

  /** The player's supply may have changed: what he has chosen stays. */
  syncView(): void {
    for (const input of this.inputs) input.syncCount();
    this.showChances();
  }

  private begin(): void {
    const { view, type } = this;
    // The items shown come from a row found by type alone, before there is a mix; their
    // percentages come later from the tier reached.
    const rewards = listCell<Reward>(csvMgr.getDataBy('EquipStone', { Type: type })?.Reward);
    for (const [i, [item]] of rewards.entries()) {
      const result = this.results[i];
      if (result) result.itemCfgID = item;
    }
    // With the counts at 0 the points are 0, so showChances finds no tier, sets the percentages to
    // 0 and leaves the work button off.
    for (const input of this.inputs) input.useCount = 0;
    this.captions({ txtStoneDesc: ABOUT[type], txtMaterDesc: MATERIALS[type] });
    view.btnWork.enabled = false;
    this.showChances();
  }

  private showChances(): void {
    const ratio = Global.it().getEquipStoneRatio(this.type);
    // Counts 2, 0, 1, 0 with ratios 1, 2, 5, 10 give 2 + 5 = 7 points. A stone without a ratio
    // adds nothing.
    const points = this.inputs.reduce((sum, { useCount }, i) => sum + useCount * (ratio[i] ?? 0), 0);
    for (const [i, supply] of this.supplies.entries()) supply.setUseCount(this.inputs[i]?.useCount ?? 0);
    const chances = chancesOf(this.type, points);
    for (const [i, result] of this.results.entries()) result.percent = chances[i] ?? 0;
    this.view.btnWork.enabled = chances.length > 0;
  }

  private refine(): void {
    // Compares with what the player owns at this moment. The first stone that falls short is named
    // and nothing is sent.
    const missing = this.inputs.find(({ itemCfgID, useCount }) => getTotalAmount(itemCfgID) < useCount);
    if (missing) {
      App.U.showItemNotEnoughTip(missing.itemCfgID);
      return;
    }
    EquipMgr.it().sendEquipStoneMake(
      this.type,
      this.inputs.map(({ useCount }) => useCount),
    );
    // The mix is emptied right after sending, without waiting for the answer. That also turns the
    // work button off until a new mix is made.
    this.begin();
  }
}
