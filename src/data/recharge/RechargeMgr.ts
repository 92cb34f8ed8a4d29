// Purchases for real money: asks the game server for an order, has the channel take the money, and shows what came.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { registerManager } from '#core/net/managers';
import { Net } from '#core/net/Net';
import { beforeRecord } from '#core/start/beforeRecord';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import { ActivityData } from '#data/activities/ActivityData';
import { type GameReplies, type ItemPair, type Received, RechType } from '#protocol/index';
import { ActivityGroup, ActivityPage } from '#types/activities';
import { e } from '#types/events';
import type { TextKey } from '#ui/bindings/texts';
import { inform, showAwards, tell, toast } from '../tell';
import { overSpendingLimit } from './minors';

/** Seconds until the next order. */
const PAUSE = 1;
const TOO_FAST = 50201;
const NO_PAYMENT = 50202;
const THANKS = 21305;

const OK = 1;
/** Why there is no order. */
const REFUSALS: Record<number, TextKey> = { 2: 15101, 3: 15303, 4: 15104, 5: 15105, 6: 15106, 8: 75000 };
const BOUGHT = 9;
const BOUGHT_TEXT = '已购买过,请等待重置！';

export class RechargeMgr {
  static {
    registerManager('RechargeMgr', this);
    beforeRecord(() => RechargeMgr.it().forget());
  }

  private static readonly instance = new RechargeMgr();
  /** Spent this month. */
  monthBuyMoney = 0;
  /** Goods whose order was asked for: the reply doesn't name them. */
  private ordered: Row<'RechargeShop'> | null = null;
  /** An order before it was never answered: the next reply may belong to either. */
  private isDoubtful = false;
  /** Server time of the last order. */
  private clickTime = 0;

  static it(): RechargeMgr {
    return RechargeMgr.instance;
  }

  /** A lost line takes the replies with it; another player has spent something else, another server has its own time. */
  private forget(): void {
    this.ordered = null;
    this.isDoubtful = false;
    this.clickTime = this.monthBuyMoney = 0;
  }

  registerMsg(): void {
    const { msg } = CGame;
    msg.on('S2C_OrderNum', this.S2COrderNum, this);
    msg.on('S2C_Order', this.S2COrder, this);
    msg.on('S2C_SDKTicket', this.S2CSDKTicket, this);
    msg.on('S2C_RechargeExp', this.S2CRechargeExp, this);
    msg.on('S2C_OrderRet', this.S2COrderRet, this);
    msg.on('S2C_MonthSumMoney', this.S2CMonthSumMoney, this);
  }

  /** What is sold, by type and, when given, place within it. */
  getRechargeCfg(type: RechType, index?: number): Row<'RechargeShop'>[] {
    const Operate = ChannelMgr.it().isMirtashen() ? 2 : 1;
    const ofType = csvMgr.getDataArr('RechargeShop', { Type: type, Operate });
    return index === undefined ? ofType : ofType.filter((row) => row.ActivityIndex === index);
  }

  /** What a row of an activity sells. */
  goodsOf(offer: { RechType: number; RechIndex: number }): Row<'RechargeShop'> | null {
    return this.getRechargeCfg(offer.RechType, offer.RechIndex)[0] ?? null;
  }

  /** `picked`: the rewards that the player chose for a pack. */
  requireRechangeAc(goods: Row<'RechargeShop'> | null, picked: ItemPair[] = []): void {
    const channel = ChannelMgr.it();
    if (channel.refusesPayment()) return;
    if (channel.hidesPayment()) {
      tell(NO_PAYMENT);
      return;
    }
    if (!goods) return;
    const refusal = overSpendingLimit(Number(goods.UIMoney), this.monthBuyMoney);
    if (refusal) toast(refusal);
    else this.createOrder(goods, picked);
  }

  createOrder(goods: Row<'RechargeShop'>, picked: ItemPair[]): void {
    const time = CGame.time.serverTime;
    const Ext = ChannelMgr.it().getOrderExtension(goods);
    const order = { ConfId: goods.Id, Ext, NeedItem: picked };
    if (time - this.clickTime <= PAUSE || !Net.askAlone('C2S_Order', order)) {
      tell(TOO_FAST);
      return;
    }
    this.clickTime = time;
    this.isDoubtful = this.ordered !== null;
    this.ordered = goods;
  }

  private S2COrder({ Ret = 0, OrderId = '' }: Received<GameReplies['S2C_Order']>): void {
    const text = REFUSALS[Ret];
    const { ordered: goods, isDoubtful } = this;
    this.ordered = null;
    this.isDoubtful = false;
    if (isDoubtful) tell(TOO_FAST);
    else if (Ret === OK && goods) ChannelMgr.it().pay(goods, String(OrderId));
    else if (Ret === BOUGHT) tell(BOUGHT_TEXT);
    else if (text) tell(text);
  }

  /** The channel has been paid, and the goods are there. */
  private S2COrderRet({ ConfId = 0, Money = 0 }: Received<GameReplies['S2C_OrderRet']>): void {
    this.monthBuyMoney += Money;
    if (ChannelMgr.it().hidesPayment()) return;
    inform(THANKS);
    const goods = csvMgr.getDataById('RechargeShop', ConfId);
    if (!goods) return;
    const isStar = goods.Type === RechType.Star;
    const award = isStar ? starAward(goods) : listCell<ItemPair>(goods.Award);
    showAwards(award);
    if (isStar || award.length > 0) CGame.dispatchEvent(e.e32015);
  }

  private S2CRechargeExp(reply: Received<GameReplies['S2C_RechargeExp']>): void {
    const { Vip = 0, VipExp = 0, SumCash = 0 } = reply;
    const rose = Vip > App.P.getVip();
    App.P.setVip(Vip);
    App.P.setVipExp(VipExp);
    App.P.setSumCash(SumCash);
    CGame.dispatchEvent(e.e62001);
    CGame.dispatchEvent(e.e62000);
    if (!rose) return;
    Global.it().setAddQueueData();
    CGame.dispatchEvent(e.e10000);
    CGame.dispatchEvent(e.e10001);
    ChannelMgr.it().RoleVipUp();
  }

  private S2COrderNum({ ConfId = 0, Num = 0 }: Received<GameReplies['S2C_OrderNum']>): void {
    App.P.setRechargeNum(ConfId, Num);
    CGame.dispatchEvent(e.e10019);
    CGame.dispatchEvent(e.e16002);
  }

  C2SMonthSumMoney(): void {
    Net.ask('C2S_MonthSumMoney', {});
  }

  private S2CMonthSumMoney(reply: Received<GameReplies['S2C_MonthSumMoney']>): void {
    this.monthBuyMoney = reply.Money ?? 0;
    CGame.dispatchEvent(e.e10006, reply.DaySecond ?? 0);
  }

  private S2CSDKTicket({ Ticket = '' }: Received<GameReplies['S2C_SDKTicket']>): void {
    ChannelMgr.it().setTicket(Ticket);
  }
}

/** What stars bring depends on the divination that runs. */
function starAward({ ActivityIndex }: Row<'RechargeShop'>): readonly ItemPair[] {
  const data = ActivityData.it();
  for (const activity in data.getUITypeDatas(ActivityGroup.Hub, ActivityPage.Divination)) {
    const first = data.getUITypeThreeData(ActivityGroup.Hub, ActivityPage.Divination, activity, 0);
    const SwitchId = first?.acData.cfg.Id;
    if (!SwitchId) continue;
    for (const { Award } of csvMgr.getDataArr('ActivityStarRechargeAward', { SwitchId, ActivityIndex })) {
      const award = listCell<ItemPair>(Award);
      if (award.length > 0) return award;
    }
  }
  return [];
}
