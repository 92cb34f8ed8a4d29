// Hatches a divine beast; what is missing, and the time that it takes, can be paid for.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { Utils } from '#core/runtime/Utils';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { GodBeastMgr } from '#data/heroes/GodBeastMgr';
import type { GodBeastRow } from '#data/heroes/tables';
import { getEMoneyCfgID } from '#data/items/amounts';
import { getItemName } from '#data/items/names';
import type { ItemPair } from '#protocol/index';
import { e } from '#types/events';
import { UI_GodBeastUnlockPanel } from '#ui/bindings/GodBeastRes';
import { CommonTip } from '#ui/common/CommonTip';
import { CommonWindow } from '#ui/common/CommonWindow';
import { UIWindow } from '#ui/framework/UIWindow';

const TITLE = 20983;
const [NEEDS, HATCH, AT_ONCE] = [54766, 54757, 20108];
const [ITEM, OTHER_BEAST] = [20987, 20988];
const [ASK_HATCH, ASK_AT_ONCE] = [20989, 20990];
const MINUTE = 60;

/** Pages of `ViewType`. */
const enum Page {
  Short = 0,
  Ready = 1,
  Hatching = 2,
  Free = 3,
}

/** The price of what is missing: of the items a part of their whole price, of another beast each level. */
export function hatchPrice({ HatchCost, HatchCostCash, HatchLimit, HatchLimitCash }: GodBeastRow): number {
  const [[item, needed] = []] = listCell<ItemPair>(HatchCost);
  const [whole = 0] = listCell<number>(HatchCostCash);
  const missing = item && needed ? Math.max(0, needed - App.U.getTotalAmount(item)) : 0;
  const [other = 0, level = 0] = listCell<number>(HatchLimit);
  const below = other > 0 ? Math.max(0, level - (App.P.getGodBeastData().getData(other)?.Lv ?? 0)) : 0;
  return Math.ceil((missing * whole) / (needed || 1)) + below * Number(HatchLimitCash);
}

export class GodBeastUnlockPanel extends UIWindow<UI_GodBeastUnlockPanel> {
  static {
    register('GodBeastUnlockPanel', this);
  }

  private row!: GodBeastRow;
  private price = 0;

  constructor() {
    super(UI_GodBeastUnlockPanel);
  }

  override onInit(row: GodBeastRow): void {
    this.row = row;
    const { comPanel, btnUnlock, btnFast, desStr_0 } = this.view;
    this.own(CommonWindow.on(comPanel, LMgr.TN(TITLE), this));
    btnUnlock.title = LMgr.TN(HATCH);
    btnFast.title = LMgr.TN(AT_ONCE);
    desStr_0.text = LMgr.TC(row.Name);
  }

  protected override regEvent(): void {
    const { btnUnlock, btnFast, bgMask } = this.view;
    const id = Number(this.row.Id);
    btnUnlock.onClick(() => this.pay(ASK_HATCH, () => GodBeastMgr.it().sendGodBeastHatch(id)), this);
    btnFast.onClick(() => this.pay(ASK_AT_ONCE, () => GodBeastMgr.it().sendGodBeastHatchFast(id)), this);
    bgMask.onClick(this.hiddenSelf, this);
    this.listen(e.e29004, this.refresh);
    this.listen(e.e99999, () => this.view.ViewType.selectedIndex === Page.Hatching && this.refresh());
  }

  protected override onShowDone(): void {
    super.onShowDone();
    this.refresh();
  }

  private refresh(): void {
    const { view, row } = this;
    const beast = App.P.getGodBeastData().getData(Number(row.Id));
    if (!beast) {
      this.price = hatchPrice(row);
      this.tellNeeds();
      view.ViewType.selectedIndex = this.price > 0 ? Page.Short : Page.Ready;
    } else {
      const left = CGame.time.getLastSec(beast.Time);
      if (left === 0) {
        this.hiddenSelf();
        CGame.dispatchEvent(e.e29001);
        return;
      }
      this.price = Math.ceil(left / MINUTE) * Number(row.HatchTimeCash);
      view.txtUnlockDesc1.text = view.txtUnlockDesc2.text = '';
      view.ViewType.selectedIndex = Page.Hatching;
      view.timeBar.max = MINUTE * Number(row.HatchTime);
      view.timeBar.value = view.timeBar.max - left;
      view.timeBar.titleStr.text = Utils.formatSec(left);
    }
    view.txtCost.text = `${getItemName(getEMoneyCfgID())} ${this.price}`;
  }

  private tellNeeds(): void {
    const { txtUnlockDesc1, txtUnlockDesc2 } = this.view;
    const [[item = 0, needed = 0] = []] = listCell<ItemPair>(this.row.HatchCost);
    const [other = 0, level = 0] = listCell<number>(this.row.HatchLimit);
    const before = other > 0 ? csvMgr.getDataById('GodBeast', other) : null;
    const has = App.P.getGodBeastData().getData(other)?.Lv ?? 0;
    const items = `${App.U.getTotalAmount(item)}/${needed}`;
    txtUnlockDesc1.text = item
      ? `${LMgr.TN(NEEDS)}: ${LMgr.Targs(ITEM, getItemName(item, true), items)}`
      : '';
    txtUnlockDesc2.text = before
      ? LMgr.Targs(OTHER_BEAST, LMgr.TC(before.Name), level, `${has}/${level}`)
      : '';
  }

  private pay(question: number, send: () => void): void {
    const cash = getEMoneyCfgID();
    if (App.U.getTotalAmount(cash) < this.price) App.U.gotoShopUI();
    else if (this.price > 0) CommonTip.showItemTip(LMgr.TN(question), cash, this.price, undefined, send);
    else send();
  }
}
