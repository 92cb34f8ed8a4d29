// The one way behind every "go to" button: a row of table NewJump says where it leads.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { service } from '#core/hub/services';
import { NOT_IN_WAR, SOLD_OUT } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { type Goods, isBehindExpedition, leftOf, priceOf } from '#data/shops/goods';
import { e } from '#types/events';
import { JumpKind } from '#types/jumps';
import type { EasyBuyData } from '#types/records';
import { getTotalAmount } from '../items/amounts';
import { getItemName } from '../items/names';
import { FunOpen } from '../progress/FunOpen';
import { tell } from '../tell';
import { type Jump, openWindow } from './jump';
import { findMonster, findObject, findResource, goToBuilding, goToWorld } from './places';
import { openActivity, openNamed, openTab } from './windows';

/** Stand for a window in rows whose kind needs none. */
const PLACEHOLDERS = ['goWorldMap', 'goCity', 'CostStep', 'showBuildList', 'guide'];

const VIP_NEEDED = 51511;
const CANT_PAY = 10209;

/**
 * A kind without an entry here does nothing, since `commonJumpUI` calls the way only if there is
 * one.
 */
const WAYS: { readonly [Kind in JumpKind]?: (jump: Jump) => void } = {
  [JumpKind.Window]: openNamed,
  [JumpKind.WindowWithArgument]: openNamed,
  [JumpKind.Activity]: openActivity,
  [JumpKind.WorldSearch]: goToWorld,
  [JumpKind.Building]: goToBuilding,
  [JumpKind.FindMonster]: findMonster,
  [JumpKind.FindResource]: findResource,
  [JumpKind.BuyWithCash]: buyWithCash,
  [JumpKind.FindObject]: findObject,
  [JumpKind.BuildList]: () => {
    if (App.M?.IsInCityMap) CGame.dispatchEvent(e.e10035);
  },
  // The row lists kind, type and target, but the guide takes the kind last; numbers that the row
  // lacks count as 0.
  [JumpKind.TaskGuide]: ({ needData: [kind = 0, type = 0, target = 0] }) => {
    CGame.ui.hideAllPanel();
    CGame.guild?.setTmpTaskGuideInfo(type, target, 1, kind);
  },
  [JumpKind.Tab]: openTab,
};

export class NewJumpData {
  /** The way to buy what is missing with cash, with its offer as extra data. */
  static readonly TS_ID_70001 = 70001;
  /**
   * `buyWithCash` acts only on extra data marked with this type.
   */
  static readonly TS_Type_ComResLine = 1;

  /** Nothing where the table has no such way, and none to the shop where payment is hidden. */
  static getJumpDataByID(id: number | string, otherData?: unknown): Jump | null {
    const cfg = csvMgr.getDataById('NewJump', id);
    // A row whose `UI` names nothing gives no way at all, so kinds that open no window still need
    // a placeholder there.
    const [name, title] = cfg ? LMgr.list(cfg.UI) : [];
    if (!cfg || !name || (name === 'GiftShopWnd' && ChannelMgr.it().hidesPayment())) return null;
    return { ui: [name, title], cfg, needData: listCell(cfg.NeedData), otherData };
  }

  /**
   * Keeps the order of the ids but skips missing ways, so a result's index may not match that of
   * its id.
   */
  static getJumpData(ids: readonly (number | string)[], otherData?: unknown): Jump[] {
    return ids.flatMap((id) => NewJumpData.getJumpDataByID(id, otherData) ?? []);
  }

  static jumpByID(id: number | string, otherData?: unknown): void {
    const jump = NewJumpData.getJumpDataByID(id, otherData);
    if (jump) NewJumpData.commonJumpUI(jump);
  }

  /**
   * The first check that fails ends the jump: the war between servers stops every kind, then the
   * window must be known or a placeholder, then the function must be open. An `LvId` that is 0 or
   * absent needs no opening, which is why the comparison is negated.
   */
  static commonJumpUI(jump: Jump): void {
    const { cfg, ui } = jump;
    const [name] = ui;
    if (App.CS?.InCSMap) tell(NOT_IN_WAR);
    else if (!PLACEHOLDERS.includes(name) && !CGame.ui.getUINameClass(name))
      console.warn(`Way ${cfg.Id}: there is no window ${name}`);
    else if (!(cfg.LvId > 0) || FunOpen.it().IsFunOpen(cfg.LvId, true))
      WAYS[cfg.HandleType as JumpKind]?.(jump);
  }

  /** Opens the panel that buys goods, or tells why they can't be bought. */
  static gotoShopBuyAc(goods: Goods | null): void {
    // Goods without a price above 0 end here silently, which also keeps the division below from
    // dividing by 0.
    const price = goods && priceOf(goods);
    if (!goods || !price || price.amount <= 0) return;
    const { cfg } = goods;
    const left = leftOf(goods);
    // Only the first reason that applies is told, so a lack of VIP level hides that the goods are
    // sold out.
    if (cfg.Vip > App.P.getVip()) tell(VIP_NEEDED, cfg.Vip);
    else if (left <= 0) tell(SOLD_OUT);
    else if (isBehindExpedition(goods)) console.log(`Goods ${cfg.Id} need stage ${cfg.Extend}`);
    else {
      // With 250 owned, a price of 100 and 5 left, 2 are affordable and the panel gets 2 as its
      // limit. With 99 owned it is 0, and the player is told which item he lacks.
      const affordable = Math.floor(getTotalAmount(price.itemId) / price.amount);
      const most = Math.min(affordable, left);
      if (most > 0) openWindow('CommonBuyPanel', [cfg.Id, most]);
      else tell(CANT_PAY, getItemName(price.itemId));
    }
  }
}

/**
 * The offer lies one level down, in the `otherData` of the extra data. It is used only if the
 * row's first number is 1 and the type fits; otherwise nothing happens. Cash equal to the price is
 * enough, and with less the player is led to the shop and no purchase is sent.
 */
function buyWithCash({ needData: [isOffer], otherData }: Jump): void {
  const { type, otherData: offer } = (otherData ?? {}) as { type?: number; otherData?: EasyBuyData };
  if (Number(isOffer) !== 1 || type !== NewJumpData.TS_Type_ComResLine || !offer) return;
  if (offer.eMoney > App.P.getEMoney()) App.U.gotoShopUI();
  else service('MapMgr')?.sendEasyBuyMsg(offer.type, offer.cfgID, offer.index, offer.num);
}
