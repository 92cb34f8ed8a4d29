// Gifts and contests that run for a time: what can be claimed, and when the next one comes.
import { beforeEach, expect, test } from 'vitest';
import '../index';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { sampleUser } from '#protocol/samples/user';
import { takeLogin } from '../player/newRecord';
import { resetStores } from '../stores';
import { forgetTables, useTables } from '../testing';
import { OnlineSecsAwardData } from './OnlineSecsAwardData';
import { QZBLData } from './QZBLData';
import { ReferrerData } from './ReferrerData';
import { ReferrerMgr } from './ReferrerMgr';
import { ZQWZData } from './ZQWZData';

// Feeds small tables, a login record and server messages to the stores of timed activities, then
// compares what they offer with results worked out by hand. Tables, stores and clock are put back
// before a test starts, so no test depends on another. Inside a test the order matters: tables
// come first, then the login if there is one, then the messages, and later expectations build on
// the state left by earlier ones. Server time starts at 1000, and the start and end times below
// are chosen around it.
beforeEach(() => {
  forgetTables();
  resetStores();
  CGame.time.syncServerTime(1000);
});

test('gifts for being online come one after the other', () => {
  useTables({ OnlineSecsAward: [60, 300, 600].map((Value, i) => ({ Id: i + 1, Value })) });
  takeLogin(sampleUser({ OnlineSecs: 100, OnlineStart: 700 }));
  const gifts = OnlineSecsAwardData.it();
  gifts.countGetAwardAc();
  // The record has 100 seconds, and 300 more have passed between 700 and 1000, which makes 400.
  // The goals of 60 and 300 are reached, so `redNum` is 2, and `time` is 60 - 400 = -340 for the
  // first of them.
  expect(gifts.curOnlineData).toEqual({ getState: 1, time: -340, redNum: 2, cfgId: 1, cfgTime: 60 });
  App.P.setOnlineLs({ 1: 1, 2: 1 });
  // With two gifts taken the third is current: 600 - 400 leaves 200 seconds, so it is due at 1000
  // + 200 = 1200.
  expect([gifts.getRedHotCount(), gifts.curOnlineData.cfgId, gifts.getLastTime()]).toEqual([0, 3, 1200]);
  App.P.setOnlineLs({ 1: 1, 2: 1, 3: 1 });
  // Once no gift is left, `cfgId` becomes -1 and the icon goes away.
  expect([gifts.IsCanShowIcon(), gifts.curOnlineData.cfgId]).toEqual([false, -1]);
});

test('fortresses: each kind of goal has its own count', () => {
  useTables({
    QZBL: [
      { Id: 1, SwitchId: 5, Type: 1, Ok: 500, Order: 2 },
      { Id: 2, SwitchId: 5, Type: 1, Ok: 100, Order: 1 },
      { Id: 3, SwitchId: 5, Type: 2, Ok: 3, Order: 1 },
    ],
  });
  const contest = QZBLData.it();
  // `InV` has one count per `Type`: 500 for type 1 and 2 for type 2. `FlagMap` marks goal 2 as
  // already claimed.
  contest.countRPAc({ Id: '5', ActivityId: '50' } as never, {
    Id: '5',
    FlagMap: { 2: 1 },
    InNode: { InV: [500, 2] },
  });
  const { redState, redNum, itemData } = contest.RPData[50] ?? {};
  const states = Object.values(itemData ?? {}).flatMap((kind) =>
    Object.values(kind).map((goal) => goal.getState),
  );
  // Goal 1 has 500 of 500 and can be claimed (1), goal 2 is claimed (2), and goal 3 has only 2 of
  // 3 (0). One claimable goal gives `redNum` 1.
  expect([redState, redNum, states]).toEqual([true, 1, [1, 2, 0]]);
});

test('the ruins stay seen until the next day, also after a lost line, and lost ranks are kept', () => {
  takeLogin(sampleUser({ UserID: 7 }));
  const ruins = App.P.getRuinsData();
  const info = { StartTime: 900, EndTime: 2000, Flag: 1, NextTime: 1100 } as const;
  ruins.syncInfo(info);
  expect([ruins.isShowRedHot, ruins.IsGangActivityOpen()]).toEqual([true, true]);
  ruins.isShowRedHot = false;
  // The same `StartTime` arrives again, which must not bring back the red point that was just
  // cleared.
  ruins.syncInfo(info);
  ruins.syncRankInfo({ UserRank: [{ U: 3 }, { U: 7 }] as never });
  ruins.syncRankInfo({ UserRank: [] });
  // Player 7 is second in the first list, hence rank 2. The empty list that follows doesn't wipe
  // this, and the alliance rank stays 0 as none was ever sent.
  expect([ruins.isShowRedHot, ruins.getPlayerRank(), ruins.getGangRank()]).toEqual([false, 2, 0]);
  // A second login stands for the lost line: what was seen has to outlive the new record.
  takeLogin(sampleUser({ UserID: 7 }));
  const again = App.P.getRuinsData();
  again.syncInfo(info);
  expect(again.isShowRedHot).toBe(false);
  // Only `StartTime` differs, by one second, and that is enough to count as a new run.
  again.syncInfo({ ...info, StartTime: 901 });
  expect(again.isShowRedHot).toBe(true);
});

test('invited friends: a goal that was rewarded often enough gives way to the next', () => {
  useTables({
    Referrer: [
      { Id: 1, Type: 0, Ok: 1 },
      { Id: 2, Type: 1, Ok: 5, Order: 1, Num1: 1 },
      { Id: 3, Type: 1, Ok: 10, Order: 2, Num1: 9 },
    ],
  });
  takeLogin(sampleUser({ AccID: 7, IdentityLv: 9, Referrer: 0 }));
  const invitations = ReferrerData.it();
  const points = () => [
    invitations.tabRP_0,
    invitations.invationHeadRP,
    invitations.tabRP_1,
    invitations.bindingRP,
  ];
  expect(points()).toEqual([false, false, false, false]);
  const friend = {
    AccID: 3,
    Name: '',
    Head: '',
    Level: 12,
    Power: 0,
    SumMoney: 0,
    LoginDays: 0,
    DTaskOkMax: 0,
  };
  invitations.setInvitationListData({ ReferrerList: { 3: friend } });
  expect(points()).toEqual([true, true, false, false]);
  // Goal 2 may be rewarded once (`Num1`), so after friend 3 has used it goal 3 takes its place.
  // The friend's level 12 also meets its 10, which is why the second point stays on.
  App.P.setReferrerAwardPrevious({ AwardId: 1, Flag1User: 7 });
  App.P.setReferrerAwardPrevious({ AwardId: 2, Flag1User: 3 });
  App.P.setReferrer(99);
  expect(points()).toEqual([false, true, true, true]);
  // Goal 3 allows nine rewards, but this friend has now been used for it and there is no other.
  App.P.setReferrerAwardPrevious({ AwardId: 3, Flag1User: 3 });
  expect(points()[1]).toBe(false);
  // The player's own step through the same goals: at level 9 he met the 5 of goal 2, but not the
  // 10 of goal 3, until his level is raised below.
  App.P.setReferrerAwardNext({ AwardId: 2, Flag1User: 7 });
  expect(points()[2]).toBe(false);
  App.P.setRoleLev(10);
  expect(points()[2]).toBe(true);
});

test('invitation codes name an account', () => {
  const { getInvationCode16, getSortAccId } = ReferrerMgr.it();
  // 123 times 10000 is 1230000, or 12C4B0 in hexadecimal. Reading it back divides by 10000, in
  // either letter case; 12C4B1 is 1230001, and with `true` the remainder 1 is returned. Both
  // functions were taken off their object above, so they must work without `this`.
  expect([getInvationCode16(123), getSortAccId('12c4b0'), getSortAccId('12C4B1', true)]).toEqual([
    '12C4B0',
    123,
    1,
  ]);
});

test('the best ruler: rows of one stage are one, with what scores in each', () => {
  useTables({
    BestOwner: [
      {
        Id: 1,
        SwitchId: 5,
        Stage: 2,
        Day: 3,
        EndDay: 4,
        Des_2: ['{0}: {1}'],
        Score: [
          ['Build', 5],
          ['Train', 2],
        ],
      },
      {
        Id: 2,
        SwitchId: 5,
        Stage: 2,
        Day: 5,
        EndDay: 6,
        Des_2: ['Plain'],
        Score: [
          ['Build', 5],
          ['Train', 2],
        ],
      },
    ],
  });
  const stage = ZQWZData.it().getZQWZBestOwnerJieDuanData(5, 2);
  // The two rows span days 3 to 6. A text with placeholders is filled once for each entry of
  // `Score`, giving two lines, while a text without them appears just once.
  expect([stage?.StartDay, stage?.OverDay, stage?.Des_3]).toEqual([
    3,
    6,
    [['Build: 5', 'Train: 2'], ['Plain']],
  ]);
  expect(ZQWZData.it().getZQWZBestOwnerMaxDayCfg(5)).toBeNull();
});
