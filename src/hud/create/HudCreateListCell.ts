// A building that can be put up: what it costs, or what it still needs. A tap begins to place it.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LV_SHORT } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import type { Row } from '#core/tables/Tables';
import { FunOpen } from '#data/progress/FunOpen';
import { tell, toast } from '#data/tell';
import { CMapData } from '#map/data/CMapData';
import { BuildType, WXShareType } from '#protocol/index';
import { CollegeType } from '#types/CollegeType';
import { ConstUI } from '#types/ConstUI';
import { e } from '#types/events';
import { FunOpenType } from '#types/features';
import type { UI_CreateListCell } from '#ui/bindings/HudRes';
import { Tappable } from '#ui/common/controls/Tappable';
import { costs } from '#ui/utils/costs';
import { isPayable, payableCount, pricesOf, showPrice } from './prices';

const READY = 21366;
const NO_PLACE = 20309;
const UPGRADE = 20559;
const SEVERAL = 21060;
const PRISONS = 21370;
const MORE_PRISONS_AT = 21365;
const ALL_PRISONS = 21371;
const ALTAR_OPENS = 21024;

/** The research that makes each of them better. */
const RESEARCH: Partial<Record<BuildType, CollegeType>> = {
  [BuildType.InfantryCamp]: CollegeType.TYPE_10,
  [BuildType.CavalryCamp]: CollegeType.TYPE_11,
  [BuildType.ArcherCamp]: CollegeType.TYPE_12,
  [BuildType.House]: CollegeType.TYPE_9,
};

export class HudCreateListCell extends Tappable<UI_CreateListCell> {
  static {
    register('HudCreateListCell', this);
  }

  /**
   * Null until `setData`; the taps check for it or fall back to id 0.
   */
  private row: Row<'Build'> | null = null;
  /** Why it can't be built now; empty when it can. */
  private lack = '';

  override onInit(): void {
    // These captions are the same for every building, so they are set once and not in `setData`.
    const { btnOneKey, btnUpgrade } = this.view.comBaseInfo;
    btnOneKey.title = LMgr.TN(SEVERAL);
    btnUpgrade.title = LMgr.TN(UPGRADE);
  }

  protected override regEvent(): void {
    const { btnTip, btnOneKey, btnUpgrade } = this.view.comBaseInfo;
    // The cell isn't meant when a button in it is.
    for (const button of [btnTip, btnOneKey, btnUpgrade]) button.keepClicks = true;
    this.view.onClick(this.build, this);
    // The row is read when the tap comes, so a cell that was given another building since then
    // opens the right one.
    btnTip.onClick(() => CGame.ui.showPanel('BuildInfoPanel', this.row?.Id ?? 0), this);
    btnUpgrade.onClick(this.research, this);
    btnOneKey.onClick(this.buildSeveral, this);
  }

  /**
   * Type 0 as long as the cell has no row.
   */
  get buildType(): BuildType {
    return this.row?.Type ?? 0;
  }

  /**
   * The order matters: `buildType` reads the row, and both methods at the end read `lack`. Filled
   * later, they would draw the building that the cell showed before.
   */
  setData(row: Row<'Build'>): void {
    this.row = row;
    // The name follows the type and not the position, so type 7 is `createCell_7` wherever it is
    // sorted.
    this.viewName = `createCell_${row.Type}`;
    this.view.ShowRedDot.isOn = CMapData.it().checkNewBuildCreateFlag(row.Id);
    this.lack = lackOf(row);
    this.showBuilding(row);
    this.showTerms(row);
  }

  private showBuilding(row: Row<'Build'>): void {
    const { imgLoader, txtName, txtLevel, txtExInfo } = this.view.comBaseInfo;
    imgLoader.url = ConstUI.getBuildResPath(row.MapResId);
    // Grey means that something other than the price is in the way. A building that is merely too
    // expensive keeps its colours and shows its prices.
    imgLoader.grayed = this.lack !== '';
    txtName.text = LMgr.TC(row.Name);
    txtLevel.text = this.buildType === BuildType.House ? LMgr.Targs(LV_SHORT, row.Level) : '';
    const map = CMapData.it();
    // For prisons this tells how many stand and how many are allowed. Other buildings must clear
    // it, as the cell may have shown a prison before.
    txtExInfo.text =
      this.buildType === BuildType.Prison
        ? LMgr.Targs(PRISONS, map.getBuildAmountByID(row.Id), map.getCaptureMaxCount())
        : '';
  }

  /** Prices, or a word where everything is there. Houses are built again and again: they always tell their price. */
  private showTerms(row: Row<'Build'>): void {
    const view = this.view.comBaseInfo;
    const isHouse = this.buildType === BuildType.House;
    const prices = pricesOf(row);
    // Something lacking hides the prices altogether. Otherwise houses show them in any case, and
    // other buildings only while the player can't pay.
    const showsPrices = this.lack === '' && (isHouse || !isPayable(row));
    // Being able to pay for a single house is enough here; how many it can be is worked out on the
    // tap.
    const inOneGo = isHouse && FunOpen.it().IsFunOpen(FunOpenType.TYPE_1035) && isPayable(row);
    // Page 0 is the word, 1 to 4 are that many prices, and 4 more are added when several can be
    // built at once. A house with two prices gives page 2, or 6 with that button.
    view.CostCount.selectedIndex = showsPrices ? prices.length + (inOneGo ? 4 : 0) : 0;
    view.CreateModel.isOn = this.lack === '';
    view.txtDesc.text = this.lack || LMgr.TN(READY);
    // Filled whichever page is chosen. Places beyond the number of prices are skipped, and the
    // page is what tells how many count.
    for (const [place, icon] of [view.icon1, view.icon2, view.icon3, view.icon4].entries()) {
      const price = prices[place];
      if (!price) continue;
      costs.setCommonCostInfo(icon.costIcon, price[0]);
      showPrice(icon.txtCost, price);
    }
    const research = RESEARCH[this.buildType];
    // Only the three camps and the house have a research in the table; for all others this is off
    // without asking.
    view.ShowUpgrade.isOn = research !== undefined && App.C.checkCanUpgradeByType(research);
  }

  // ---- taps --------------------------------------------------------------------------------------------------------

  private build(): void {
    // What is lacking comes before the price: the reason is told first, and missing goods are
    // offered only when nothing else is in the way. With both settled, e20004 takes the building's
    // id on to placing it.
    const { row } = this;
    if (!row) return;
    if (this.lack) toast(this.lack);
    else if (isPayable(row)) CGame.dispatchEvent(e.e20004, row.Id);
    else offerMissing(row);
  }

  private research(): void {
    const type = RESEARCH[this.buildType];
    // Without a research for this type, or without data for it, the tap does nothing.
    const research = type === undefined ? null : App.C.getData(type);
    if (research) CGame.ui.showPanel('CollegeUpgradeWnd', research.CId);
  }

  private buildSeveral(): void {
    if (!this.row) return;
    // The map's points have small letters, the protocol's `Point` has capitals, and the panel
    // sends them on as they are.
    const places = CMapData.it()
      .getCreatePointList()
      .map(({ x, y }) => ({ X: x, Y: y }));
    // With no free place the player is told so. Otherwise the list is cut to what can be paid:
    // eight places and goods for five houses pass the first five.
    if (places.length === 0) tell(NO_PLACE);
    else CGame.ui.showPanel('CreateBuildOneKeyPanel', this.row.Id, places.slice(0, payableCount(this.row)));
  }
}

function offerMissing(row: Row<'Build'>): void {
  // Keeps the order of the price list. With 100 of one item and 50 of another asked for, and only
  // the second short, the list holds just the second.
  const missing = pricesOf(row)
    .filter(([item, amount]) => App.U.getTotalAmount(item) < amount)
    .map(([item]) => item);
  // The tip on sharing is tried first with all missing items. Only if it answers no does the
  // player get the tip for a single item, the first that is short.
  if (missing[0] && !App.U.isShowShareResTip(missing, WXShareType._8)) App.U.showItemNotEnoughTip(missing[0]);
}

/**
 * Gives the first reason that applies, in a fixed order: the general condition of the building
 * type, then the altar's opening, then the limit on prisons. An empty text means that only the
 * price is left to check.
 */
function lackOf(row: Row<'Build'>): string {
  const type: BuildType = row.Type;
  const map = CMapData.it();
  const lack = map.getFunOpenData(type)?.lack;
  if (lack) return lack;
  if (type === BuildType.BeastAltar && !App.P.getGodBeastData().IsUnLocked)
    return LMgr.Targs(ALTAR_OPENS, Global.it().getGodBeastOpenDay());
  // Everything but a prison ends here with no lack, and so does a prison below its limit: 2
  // standing out of 3 is fine, while 3 out of 3 goes on to the texts below.
  if (type !== BuildType.Prison || map.getBuildAmountByID(row.Id) < map.getCaptureMaxCount()) return '';
  const next = map.getCaptureNextLev();
  // A next level above 0 is named as the point where more are allowed; otherwise the text says
  // that all of them stand.
  return next > 0 ? LMgr.Targs(MORE_PRISONS_AT, next) : LMgr.TN(ALL_PRISONS);
}
