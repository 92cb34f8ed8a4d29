// What the servers' messages change here, for `../messages.test.ts`.
import { App } from '#core/hub/App';
import { e } from '#types/events';
import type { Change, Names } from '../testingMessages';
import { GrandLoginData } from './GrandLoginData';
import { MakeWeekData } from './MakeWeekData';

/**
 * An entry gives the message, its content, a way to read the state afterwards, the value expected
 * there and the events expected. `S2C_VipAward` appears twice to show that a `Ret` other than 1
 * neither adds the id nor raises an event. The weekly card has an end far ahead and no claim yet,
 * so its red point must show.
 */
export const changes: readonly Change[] = [
  [
    'S2C_NWeekSTime',
    { WeekSTime: 9e9, WeekSAward: [[1, 1]], WeekSDayAward: 0 },
    () => MakeWeekData.it().getRPState(),
    true,
    [e.e51000, e.e10020],
  ],
  [
    'S2C_SendDayRecharge',
    { Award: { DaRecList: { 5: { DaySumCash: 60, ReSetFlag: 0, OpenTime: 0 } } } },
    () => App.P.getlimitRechargeData().getDayRech()?.DaRecList?.[5]?.DaySumCash,
    60,
    [e.e50000],
  ],
  [
    'S2C_SendGrandLog',
    { GrandLogs: { LastDay: 7 }, Day: 8 },
    () => GrandLoginData.it().IsCanShowServerGiftWnd(),
    false,
    [e.e10032],
  ],
  ['S2C_VipAward', { Ret: 1, Id: 4 }, () => App.P.getVipAward(), [4], [e.e62000]],
  ['S2C_VipAward', { Ret: 4, Id: 4 }, () => App.P.getVipAward(), [], []],
  ['S2C_VipDayAward', { Ret: 1, VipDay: 77 }, () => App.P.getVipDay(), 77, [e.e62000]],
  ['S2C_LoginCountAward', { Ret: 1, LCATime: 77 }, () => App.P.getLCATime(), 77, [e.e62002, e.e62003]],
];

/** Their rewards are shown. */
export const rewards: Names = ['S2C_GrandLog', 'S2C_DayRecharge', 'S2C_RechargeGift', 'S2C_Recharge2Get'];
