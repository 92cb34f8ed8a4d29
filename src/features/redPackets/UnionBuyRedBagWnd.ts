// The red packets that a member can send to his alliance.

import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { BUY, USE } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { CMath } from '#core/runtime/CMath';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import { getItemName } from '#data/items/names';
import { UnionBuyRedBagMgr } from '#data/redPackets/UnionBuyRedBagMgr';
import { tell } from '#data/tell';
import type { ItemPair } from '#protocol/index';
import { e } from '#types/events';
import { type UI_UnionBuyRedBagCell, UI_UnionBuyRedBagWnd } from '#ui/bindings/UnionRedBagRes';
import { CommonTip, TipType } from '#ui/common/CommonTip';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';
import { hasEnoughMembers } from './packetParts';

const RULE = 10015;
const JOIN_FIRST = 54111;
const FEW_BUY = 52707;
const FEW_SEND = 52921;
const DAY_IS_OVER = 52708;
const ASK = 52709;
const HELD = 52705;

const heldOf = ({ ItemId }: Row<'GangRed'>): number => App.U.getTotalAmount(ItemId);
const costOf = ({ Cost }: Row<'GangRed'>): Readonly<ItemPair> => listCell<ItemPair>(Cost)[0] ?? [0, 0];

export class UnionBuyRedBagWnd extends UIWindow<UI_UnionBuyRedBagWnd> {
  static {
    this.register(UI_UnionBuyRedBagWnd, { closedBy: ['bgMask', 'closeBtn'], layer: 'TweenLayer' });
  }

  private showOffers!: ShowRows<Row<'GangRed'>>;

  override onInit(): void {
    const { view } = this;
    this.captions({ desStr: 52706 });
    this.showOffers = this.rowsOf(view.list, UnionBuyRedBagCell, (cell, row) =>
      cell.show(row, () => choose(row)),
    );
    this.refresh();
  }

  protected override regEvent(): void {
    const { ruleBtn } = this.view;
    this.listen(e.e65000, this.refresh);
    this.listenToGoods(this.refresh);
    // The shop would lie beneath.
    this.listen(e.e21001, (window) => window === 'GiftShopWnd' && this.hiddenSelf());
    ruleBtn.onClick(() => CGame.ui.showPanel('ComRuleWnd', RULE), this);
  }

  /** What he has comes first. */
  private refresh(): void {
    const rows = csvMgr.getCsvDataArray('GangRed') ?? [];
    this.showOffers([...rows.filter((row) => heldOf(row) > 0), ...rows.filter((row) => heldOf(row) === 0)]);
  }
}

function choose(row: Row<'GangRed'>): void {
  const shares = Global.it().getGangRedBagNum();
  if (!App.F.getHasFamily()) tell(JOIN_FIRST);
  else if (heldOf(row) > 0) {
    if (hasEnoughMembers(shares)) CGame.ui.showPanel('UnionSendRedBagWnd', row);
    else tell(FEW_SEND);
  } else if (!hasEnoughMembers(shares)) tell(FEW_BUY);
  else if (isBeyondLimit(row)) tell(DAY_IS_OVER);
  else askToBuy(row, shares);
}

/** What a player gives away in a day is a share of what he has bought in all. */
function isBeyondLimit({ Num }: Row<'GangRed'>): boolean {
  const most = Math.floor((App.P.getSumCash() * Global.it().getGangRedBagLimit()) / 100);
  return (App.P.getUserData()?.GangRedCash ?? 0) + Num > most;
}

function askToBuy(row: Row<'GangRed'>, shares: number): void {
  const [item, amount] = costOf(row);
  const canPay = App.U.getTotalAmount(item) >= amount;
  CommonTip.showTip({
    text: LMgr.Targs(ASK, `${amount} ${getItemName(item)}`, LMgr.TC(row.Des)),
    type: TipType.TIP_TYPE_2,
    onOk: () =>
      canPay
        ? UnionBuyRedBagMgr.it().C2SGBuyRedBag(row.Id, shares, LMgr.TC(row.SendDes))
        : App.U.gotoShopUI(),
  });
}

class UnionBuyRedBagCell extends UIComponent<UI_UnionBuyRedBagCell> {
  private onChoose = (): void => {};

  override onInit(): void {
    this.captions({ desStr: 52704, useBtn: USE, costBtn: BUY });
  }

  protected override regEvent(): void {
    for (const button of [this.view.useBtn, this.view.costBtn]) button.onClick(() => this.onChoose(), this);
  }

  show(row: Row<'GangRed'>, onChoose: () => void): void {
    const { view } = this;
    this.onChoose = onChoose;
    this.viewName = `packet_${row.Id}`;
    const [item, amount] = costOf(row);
    view.loadIcon.url = row.Icon;
    view.nameStr.text = LMgr.TC(row.Des);
    view.getValueStr.text = row.Num;
    view.hasNumStr.text = LMgr.Targs(HELD, heldOf(row));
    view.hasNum.selectedIndex = heldOf(row) > 0 ? 0 : 1;
    App.U.setCommonCostInfo(view.costBtn.costCom, item);
    view.costBtn.txtCost.text = CMath.numToString(amount);
  }
}
