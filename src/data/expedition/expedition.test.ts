// The way through the expedition's chapters, and what waits for the player on it.
import { beforeEach, expect, test } from 'vitest';
import '../index';
import '#ui/utils/UIUtils';
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { sampleUser } from '#protocol/samples/user';
import { takeLogin } from '../player/newRecord';
import { resetStores } from '../stores';
import { forgetTables, useTables } from '../testing';
import { ExpeditionData } from './ExpeditionData';

const NOW = 1_700_000_000;

beforeEach(() => {
  forgetTables();
  resetStores();
  CGame.time.syncServerTime(NOW, NOW - 86_400);
  useTables({
    Expedition: [
      { Id: 1, Chapter: 1, Stage: 1, GItem: 7 },
      { Id: 2, Chapter: 1, Stage: 2, MingAward: [[420001, 5]] },
      { Id: 3, Chapter: 2, Stage: 1, MingAward: 'not a list' },
    ],
    dropItem: [
      { Id: 7, Reward: [[1, 2]], DropList: [8] },
      { Id: 8, Reward: [[3, 4]], DropList: [0] },
    ],
  });
  Global.it().setData({
    Expedition: {
      HangTimeMax: 43_200,
      GetAwardDelayTime: 1800,
      JianJunAdd: 10,
      HeroJianJun: [0, 100, 150, 220, 330],
      HeroLvAdd: [20, 10],
      HeroStarAdd: [5, 20],
    },
  });
  takeLogin(sampleUser({}, NOW));
});

test.each([
  [0, [1, 1, false], 0],
  [1, [1, 2, false], 0],
  [2, [2, 1, false], 1],
  [3, [2, 1, true], 2],
])('after checkpoint %i', (reached, [chapter, stage, isMax], awards) => {
  App.P.setExpeditionId(reached as number);
  const store = ExpeditionData.it();
  expect(store.getCurFightData()).toEqual({
    curFightChapterId: chapter,
    curFightCheckPointId: stage,
    isMax,
  });
  expect(store.chapterGetRPData.redNum).toBe(awards);
  expect(store.IsCanGetExpedtionAward()).toBe(false);
});

test('claimed awards, the idle time and the hall of fame follow the record', () => {
  const store = ExpeditionData.it();
  App.P.setExpeditionId(2);
  App.P.setChapterAward(2);
  expect(store.chapterGetRPData.redState).toBe(false);
  App.P.setFastTime(NOW - 1800);
  expect(store.IsCanGetExpedtionAward()).toBe(false);
  App.P.setFastTime(NOW - 43_200);
  expect([store.IsCanGetExpedtionAward(), store.addTimeRP]).toEqual([true, true]);
  expect(store.getMRTListData().map(({ cfg }) => cfg.Id)).toEqual([2]);
  expect(store.getCheckPointData(1)?.cfgData[1]?.sortGItem).toEqual([
    [1, 2],
    [3, 4],
  ]);
});

test('heroes who watch over the camp are worth more with stars, levels and a recommendation', () => {
  const store = ExpeditionData.it();
  expect([store.getJianJunValue(7, 19, 2, false), store.getJianJunValue(10, 45, 4, true)]).toEqual([
    180, 515,
  ]);
});
