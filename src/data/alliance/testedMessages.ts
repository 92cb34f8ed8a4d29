// What the servers' messages change here, for `../messages.test.ts`.
import { App } from '#core/hub/App';
import { GangPosition, GHelp } from '#protocol/index';
import { e } from '#types/events';
import type { Change, Names } from '../testingMessages';
import { UnionTaskData } from './UnionTaskData';

const help = { HId: 'a', UId: 9, Name: '', Head: '', Type: GHelp.Hospital, Status: 0, Secs: 60 };

export const changes: readonly Change[] = [
  [
    'S2C_GangMemInfo',
    {
      Ret: 1,
      MemberInfo: {
        MemberId: 7,
        Position: GangPosition.Tanger,
        HuntingDayPoint: 0,
        HuntingDayFood: 0,
        MemberGiftBox: 0,
      },
    },
    () => App.F.IsUnionManageUser(),
    false,
    [e.e33016],
  ],
  [
    'S2C_NGangWTaskOkReset',
    { GangWTaskOk: [7001] },
    () => UnionTaskData.it().checkWTaskCompleteById(7001),
    true,
    [e.e33045, e.e33046],
  ],
  ['S2C_NGangBox', { Box: [[400001, 8]] }, () => App.F.getGangVaultResAmount(400001), 8, [e.e33009]],
  ['S2C_NGangContribution', { Contribution: 70 }, () => App.P.getGangContr(), 70, [e.e11000]],
  ['S2C_NGangHelpInfo', { Help: help }, () => App.F.checkHelpRp(), true, [e.e33025, e.e10019]],
  [
    'S2C_NGangProbe',
    { Do: 1, ProbePos: { X: 3, Y: 5 }, ProbeOver: 9e9 },
    () => App.F.HasGangProbeEvent(),
    true,
    [e.e33041],
  ],
  [
    'S2C_NMusterObj',
    { State: 0, MusterId: 'r', GangId: 5, LUid: 9, LUName: 'Lin', MType: 4, MCId: 0, MName: 'Wei' },
    () => App.F.showFightRedFlag,
    true,
    [e.e10019],
  ],
  [
    'S2C_GangPagodaObj',
    { Obj: { Id: 't', CId: 41, Pos: { X: 1, Y: 1 }, Time: 0 } },
    () => App.F.getGangPagodaCount(),
    1,
    [e.e33011],
  ],
  ['S2C_GangGiftOpen', { Ret: 1, GiftNum: 3 }, () => App.P.getGangGiftNum(), 3, [e.e33038]],
  [
    'S2C_HuntingEnd',
    { Ret: 1, Hero: 1, ResultPoint: 50 },
    () => App.F.getSelfTodayHuntingScore(),
    80,
    [e.e33002],
  ],
  [
    'S2C_GangForbesAward',
    { Ret: 1, GangForbesCAwards: 30 },
    () => UnionTaskData.it().getForbesNormalAwardLevel(),
    30,
    [e.e33042],
  ],
];

/** Their rewards are shown. */
export const rewards: Names = [
  'S2C_GangMTaskOk',
  'S2C_GangDTaskOk',
  'S2C_GangWTaskOk',
  'S2C_GangForbesAward',
  'S2C_GDShopBuy',
  'S2C_GangProbeEnd',
  'S2C_GGod',
];

/** Their requests cover the screen. */
export const covers: Names = [
  'S2C_GDShopBuy',
  'S2C_GangAuctionItemDo',
  'S2C_GlobalAuctionItemDo',
  'S2C_GangMoveCityOne',
];

export function prepare(): void {
  App.F.isHuntAwaited = true;
  App.F.setMyFamilyMemberInfo({
    MemberId: 7,
    Position: GangPosition.Owner,
    HuntingDayPoint: 30,
    HuntingDayFood: 0,
    MemberGiftBox: 0,
  });
}
