// Shops, payment orders, VIP, cards and gifts for money.
import type { Flag, ItemPair, NoFields, Result, Time } from '../common';
import type { DayRechargeState } from '../records/activity';
import type {
  NewShop,
  Recharge2,
  SHeroGift,
  SHeroGiftObj,
  ShopUpdate,
  Supply,
  VideoShop,
} from '../records/item';
import type { RechType } from '../supplement/numbers';

declare module '../catalogue' {
  interface GameRequests {
    /** `ConfId`: row of table NewShop; `Idx`: the slot of the time-limited shop. */
    C2S_NewShop: { ConfId: number; Num: number; Idx: number; Event: number };
    C2S_ShopList: NoFields;
    C2S_ShopUpdate: NoFields;
    C2S_SupplyGet: NoFields;
    C2S_VideoShopBuy: { Idx: number };
    C2S_VideoShopUpdate: NoFields;

    C2S_SDKTicket: { Type: number; ConfID: number; SType: number };
    /** `ConfId`: row of table RechargeShop; `Ext`: data for the channel; `NeedItem`: rewards picked. */
    /** `Ext`: what the channel wants to know; empty on most. */
    C2S_Order: { ConfId: number; Ext: Record<string, string>; NeedItem: ItemPair[] };
    C2S_MonthSumMoney: NoFields;

    C2S_VipAward: { Id: number };
    C2S_VipDayAward: NoFields;
    C2S_LoginCountAward: NoFields;

    C2S_PriDay: { RechargeType: RechType };
    C2S_WeekSAwardDay: NoFields;
    C2S_GrowFund: { GrowFund: number };
    C2S_DayRecharge: { ActivitySwitchId: string; AwardID: number };
    /** A gift code. */
    C2S_Activation: { Check: string };

    C2S_RechargeGift: NoFields;
    C2S_Recharge2Get: { Idx: number };
    /** `Type` 1 a reward that is ready, 2 one whose time has come. */
    C2S_SHeroGiftGet: { CId: number; Type: number };
  }

  interface GameReplies {
    /** `Ret` 2: bought, without a notice. */
    S2C_NewShop: { Ret: number; ConfId: number; NewShop: NewShop };
    S2C_ShopList: Result;
    S2C_ShopUpdate: Result;
    S2C_ShopUpdateObj: { ShopUpdate: ShopUpdate };
    S2C_Supply: { Supply: Supply };
    S2C_SupplyGet: { Ret: number; Items: ItemPair[] };
    S2C_VideoShop: { VideoShop: VideoShop };
    S2C_VideoShopBuy: Result;
    S2C_VideoShopUpdate: Result;

    /** Handed on to the channel as it is. */
    S2C_SDKTicket: { Ticket: string };
    S2C_Order: { Ret: number; OrderId: string };
    S2C_OrderNum: { ConfId: number; Num: number };
    S2C_OrderRet: { Money: number; ConfId: number };
    /** Paid this month, and seconds played today. */
    S2C_MonthSumMoney: { Money: number; DaySecond: number };
    S2C_RechargeExp: { Vip: number; VipExp: number; SumCash: number };
    S2C_RechargeInfo: { SumMoney: number; SumBaseMoney: number };

    S2C_VipAward: { Ret: number; Id: number };
    S2C_VipDayAward: { Ret: number; VipDay: Time };
    S2C_LoginCountAward: {
      Ret: number;
      LCATime: Time;
      Today: ItemPair[];
      Tomorrow: ItemPair[];
      LoginCount: number;
    };

    /** Cards: end, and whether today's reward waits. */
    S2C_WeekTime: { WeekTime: Time; WeekDayAward: Flag };
    S2C_NMonthTime: { MonthTime: Time; MonthDayAward: Flag };
    S2C_NLifeTime: { LifeTime: Time; LifeDayAward: Flag };
    /** `WeekSDayAward`: the last claim. */
    S2C_NWeekSTime: { WeekSTime: Time; WeekSAward: ItemPair[]; WeekSDayAward: Time };
    S2C_PriDay: { Ret: number; RechargeType: RechType };
    S2C_WeekSAwardDay: Result;
    S2C_GrowFundTime: { GrowFundTime: Time; GrowFundAward: number[] };
    S2C_GrowFund: { Ret: number; GrowId: number };
    S2C_SendDayRecharge: { Award: DayRechargeState };
    S2C_DayRecharge: { Ret: number; Reward: ItemPair[] };
    S2C_Activation: { Ret: number; Award: ItemPair[] };

    /** `RechargeGift`: the next gift. */
    S2C_RechargeGift: { Ret: number; RechargeGift: number; Award: ItemPair[] };
    S2C_Recharge2Up: { Recharge2: Recharge2 };
    S2C_Recharge2Get: { Ret: number; Idx: number; Items: ItemPair[] };
    S2C_NRechDayLogin: { DayLoginId: number; DayLoginBuyTime: Time; DayLoginEndTime: Time };
    S2C_SHeroGiftUp: { SHeroGift: SHeroGift };
    S2C_SHeroGiftObj: { Obj: SHeroGiftObj };
    S2C_SHeroGiftGet: { Ret: number; Items: ItemPair[] };
  }
}
