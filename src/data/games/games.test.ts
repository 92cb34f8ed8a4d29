// What games win, and when they can be played.
import { beforeEach, expect, test } from 'vitest';
import '#data/index';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { MessageCenter } from '#core/net/MessageCenter';
import { takeLogin } from '#data/player/newRecord';
import { resetStores } from '#data/stores';
import { forgetTables, useTables } from '#data/testing';
import { useWindows } from '#data/testingWindows';
import { stepFrame } from '#engine/index';
import { sampleUser } from '#protocol/samples/user';
import { MiniGameData } from './MiniGameData';
import { MiniGameMgr } from './MiniGameMgr';

/**
 * Drives the hall's results by direct calls and by dispatched messages, then compares the windows
 * that were opened with the records that are kept. Before each test the stores are reset, the
 * clock is set to NOW and two games are laid in. The mine's test brings its own tables and logs a
 * player in.
 */
const windows = useWindows();

const NOW = 1_700_000_000;
const [CARDS, BALL] = [1, 2];

beforeEach(() => {
  forgetTables();
  resetStores();
  CGame.time.syncServerTime(NOW, NOW - 86_400);
  // Two awards for three card levels, so the last level has none of its own.
  const awards = [[[100, 5]], [[200, 1]]];
  useTables({
    CircusTroupe: [
      { Id: 1, Type: CARDS, Lev: [4, 8, 12], Rewards: awards, Free: 2, Days: 3 },
      { Id: 2, Type: BALL, Lev: [50, 90], Rewards: awards, Free: 0, Days: 1 },
    ],
  });
  MiniGameData.it().updateGameList({
    1: { Id: 1, Free: 1, Play: 0, ScoreT: NOW - 2 * 86_400 },
    2: { Id: 2, Free: 0, Play: 0, ScoreT: NOW },
  });
});

// After the title come id, score, figure, plays and awards. With cards a figure of 4 reaches the
// first level, and 3 plays turn 5 into 15; 12 falls back to the second award. The ball's figure 2
// is the level that asks for 90, while 5 names no level, so even 900 loses.
test.each([
  ['cards: the level that the pairs reach', 1, 0, 4, 3, [[100, 15]]],
  ['cards: no award belongs to the last level', 1, 0, 12, 1, [[200, 1]]],
  ['cards: too few', 1, 0, 3, 1, []],
  ['ball: the score of its level', 2, 90, 2, 1, [[200, 1]]],
  ['ball: too low', 2, 89, 2, 1, []],
  ['ball: a level that is none', 2, 900, 5, 1, []],
])('%s', (_, id, score, figure, plays, awards) => {
  MiniGameData.it().updateMiniGameLogScore(id, 30);
  // The window gets the old record, 30, as its log; 77 replaces it.
  MiniGameData.it().showResultInfo(id, score, figure, 77, plays);
  const window = awards.length > 0 ? 'FightVictoryWnd' : 'FightDefeatWnd';
  expect(windows.opened).toEqual([[window, [29, { gameID: id, score, exData: figure, log: 30, awards }]]]);
  expect(MiniGameData.it().getMiniGameLogScore(id)).toBe(77);
});

test('a game is on for a day; its free plays last for its whole period', () => {
  const store = MiniGameData.it();
  expect([store.getInfoByType(CARDS), store.getInfoByType(BALL)?.Id]).toEqual([null, 2]);
  expect([store.IsShowRedFlag(), store.getMiniGameLevelScore(CARDS, 3)]).toEqual([true, 12]);
  // Now both free plays are used, where one was left before; the ball has none to give.
  store.updateInfo({ Id: 1, Free: 2, Play: 0, ScoreT: NOW - 2 * 86_400 });
  expect(store.IsShowRedFlag()).toBe(false);
});

test('the mine calls when all stones of a recipe are there, not before', () => {
  useTables({
    MergeItem: [
      {
        Id: 1,
        Type: 2,
        Item: [[500, 1]],
        Cost: [
          [101, 2],
          [102, 1],
        ],
      },
    ],
    Item: [101, 102].map((Id) => ({ Id, Type: 1, ItemType: 1 })),
  });
  // Logs in anew for each pair of amounts; the recipe asks for two of 101 and one of 102.
  const isRed = (first: number, second: number) => {
    const stones: [number, number][] = [
      [101, first],
      [102, second],
    ];
    const Bags = Object.fromEntries(stones.map((ProData, i) => [i + 1, { ProData, Bind: 0 as const }]));
    takeLogin(sampleUser({ Bags }));
    return App.P.getMiningData().IsShowMakeRedHotFlag();
  };
  expect([isRed(2, 0), isRed(1, 1), isRed(2, 1)]).toEqual([false, false, true]);
});

test('only the answer that is waited for shows a result; a refusal wins nothing and is no record', () => {
  MiniGameMgr.it().registerMsg();
  const Node = { Id: 2, Free: 1, Play: 0, ScoreT: NOW };
  const end = { Node, Id: 2, Point: 95, Ex: 2, Log: 95, PlayNum: 2 };
  const tell = (Ret: number): void => {
    MessageCenter.it().dispatch('S2C_CircusTroupeEnd', { Ret, ...end });
    stepFrame();
  };
  // The refusal comes first, so the log of 0 in the second window shows that its 95 was not kept.
  // Of the three answers in a round only the middle one opens a window, since it follows the
  // request.
  for (const Ret of [0, 1]) {
    MessageCenter.it().dispatch('S2C_CircusTroupeStart', { Ret: 1, Node });
    // Late answers about the last game.
    tell(1);
    MiniGameMgr.it().sendMiniGameEnd(2, 95, 2);
    tell(Ret);
    tell(1);
  }
  expect(windows.opened).toMatchObject([
    ['FightDefeatWnd', [29, { awards: [] }]],
    ['FightVictoryWnd', [29, { awards: [[200, 2]], log: 0 }]],
  ]);
  expect(MiniGameData.it().getMiniGameLogScore(BALL)).toBe(95);
});
