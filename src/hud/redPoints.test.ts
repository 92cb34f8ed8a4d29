// Every point on the main screen: something makes it red, and who does what it asks is rid of it.
import { expect, test } from 'vitest';
import { App } from '#core/hub/App';
import { csvMgr } from '#core/tables/csvMgr';
import type { TableName } from '#core/tables/Tables';
import { ReferrerData } from '#data/activities/ReferrerData';
import { UnionTaskData } from '#data/alliance/UnionTaskData';
import { ExpeditionData } from '#data/expedition/ExpeditionData';
import { FriendData } from '#data/friends/FriendData';
import { HeroTJData } from '#data/heroes/HeroTJData';
import { AppointData } from '#data/posts/AppointData';
import { FunOpen } from '#data/progress/FunOpen';
import { VipMgr } from '#data/recharge/VipMgr';
import { WelfareMgr } from '#data/recharge/WelfareMgr';
import { SuperShopData } from '#data/shops/SuperShopData';
import { useWindows } from '#data/testingWindows';
import { DragonComingData } from '#data/worldBoss/DragonComingData';
import { finishedTasks } from '#hud/bottom/storyLine';
import { friendsOf } from '../../server/game/features/friends/friends';
import { joined } from '../../tools/joined';

useWindows();
await import('#login/LoginMgr');
const game = await joined();
let account = 200;
const { play, wait, until, sleep } = game;
const each = (table: TableName, act: (id: number) => unknown): void => {
  for (const { Id } of csvMgr.getCsvDataArray(table) ?? []) act(Number(Id));
};

/** What it's for, whether it's red, what the player does, and what brings it where it isn't there from the start. */
const POINTS: [string, () => boolean, () => unknown, (() => unknown)?][] = [
  [
    'heroes: posts',
    () => Object.values(AppointData.it().getRPData()).some(({ redState }) => redState),
    () => play('C2S_AppointFast', {}),
  ],
  [
    'heroes: the catalogue',
    () => HeroTJData.it().heroTJMainRP,
    () => each('HeroTJ', (CId) => ([0, 1] as const).map((Type) => play('C2S_HeroTJGetOne', { CId, Type }))),
  ],
  [
    'features that have opened',
    () => FunOpen.it().HasFunOpenAward(),
    () => each('FunOpen', (FunOpenId) => play('C2S_FunOpenAward', { FunOpenId })),
  ],
  [
    'tasks',
    () => finishedTasks() > 0,
    () => {
      for (const kind of ['M', 'D'] as const)
        for (let i = 0; i < 6; i++)
          for (const { Id, Do } of [...game.me.user[`${kind}TaskDatas`]])
            if (Do === 1) play(`C2S_${kind}TaskOk`, { [`${kind}TaskId`]: Id } as never);
      each('TaskBox', (DTaskBoxId) => play('C2S_DTaskBox', { DTaskBoxId }));
    },
  ],
  [
    'VIP',
    () => VipMgr.it().vipDayGiftRP || VipMgr.it().vipDayExpRP,
    () => [play('C2S_VipDayAward', {}), play('C2S_LoginCountAward', {})],
    sleep,
  ],
  [
    'welfare: cards',
    () => WelfareMgr.it().WeekCardGetRP || WelfareMgr.it().MonthCardGetRP || WelfareMgr.it().LifeCardGetRP,
    () => each('Privileges', (RechargeType) => play('C2S_PriDay', { RechargeType })),
    sleep,
  ],
  [
    'packs with heroes',
    () => SuperShopData.it().IsShowRedHot(),
    () =>
      SuperShopData.it()
        .getAllShopList()
        .map(({ CId }) => [1, 2].map((Type) => play('C2S_SHeroGiftGet', { CId, Type }))),
  ],
  [
    'the expedition',
    () => ExpeditionData.it().IsHasRedFlag(),
    () => {
      each(
        'Expedition',
        (CId) => ExpeditionData.it().chapterGetRPData.redState && play('C2S_ExpeditionChapterGet', { CId }),
      );
      for (const CId of Object.keys(ExpeditionData.it().getSeverMRTData()))
        play('C2S_ExpeditionMingGet', { CId: Number(CId) });
      play('C2S_ExpeditionFast', { ShareId: 0 });
      play('C2S_ExpeditionFastGet', {});
    },
    sleep,
  ],
  [
    'the alliance: newcomers’ gifts',
    () => App.F.getGuidePTGiftNum() > 0,
    () => [
      play('C2S_GangGiftSelf', { Ids: App.F.getGuidePTGiftData().map(({ curCfg }) => curCfg.Id) }),
      play('C2S_GangGiftList', {}),
    ],
  ],
  [
    'the alliance: tasks',
    () => UnionTaskData.it().IsCanGetMTaskReward(),
    () => {
      for (let i = 0; i < 9; i++)
        for (const { Id } of UnionTaskData.it()
          .getMTaskList()
          .filter((task) => task.IsFinish()))
          play('C2S_GangMTaskOk', { GangMTaskId: Id });
    },
  ],
  [
    'the alliance: share of the towns',
    () => App.F.IsShowVaultResourceRedFlag(),
    () => play('C2S_GangResSupply', {}),
    () => {
      play('C2S_GangResSupply', {});
      wait(3700, 60);
    },
  ],
  [
    'friends: points',
    () => FriendData.it().IsFriendRedFlag(),
    () => play('C2S_FriendPointAll', {}),
    () => {
      friendsOf(game.me).push(50_001);
      play('C2S_ShowFriendList', {});
      play('C2S_FriendPointAll', {});
      sleep();
    },
  ],
  [
    'friends who were invited',
    () => ReferrerData.it().tabRP_0,
    () =>
      each('Referrer', (AwardId) =>
        play('C2S_ReferrerAward', { AwardId, Flag: 1, Flag1User: game.me.user.AccID }),
      ),
    () => {
      const host = ++account;
      game.login(host, 1);
      game.login(++account, 1);
      play('C2S_ReferrerBind', { Referrer: host });
      game.login(host, 1);
    },
  ],
  [
    'the dragon’s visit',
    () => DragonComingData.it().IsRuning(),
    () => until(7200, 7140, 60),
    () => until(7200, 120, 60),
  ],
  [
    'the day’s auctions',
    () => App.F.worldAuction.isRunning,
    () => until(86_400, 46_800, 600),
    () => {
      until(86_400, 46_800, 600);
      game.login(account, 3);
      sleep();
    },
  ],
  [
    'the trial at the ruins',
    () => App.P.getRuinsData().isShowRedHot,
    () => {
      App.P.getRuinsData().isShowRedHot = false;
    },
    () => {
      until(86400, 84600, 600);
      game.login(account, 3);
      sleep();
    },
  ],
];

test.each(POINTS)('%s', (_, isRed, act, make) => {
  game.login(++account, 3);
  make?.();
  expect(isRed(), 'is told').toBe(true);
  act();
  expect(isRed(), 'is gone').toBe(false);
});
