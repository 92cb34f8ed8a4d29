// Research: what can go on, what runs, and the parts of the armies.
import { beforeEach, expect, test, vi } from 'vitest';
import '#data/index';
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { takeLogin } from '#data/player/newRecord';
import { resetStores } from '#data/stores';
import { forgetTables, useTables } from '#data/testing';
import { ArmType, BuildType, Item_Type, TokenType } from '#protocol/index';
import { sampleBag, sampleTokens, sampleUser } from '#protocol/samples/user';

const NOW = 1_700_000_000;
const GOLD = 400001;

beforeEach(() => {
  forgetTables();
  resetStores();
  CGame.time.syncServerTime(NOW);
  // Only the infantry camp stands. That makes the Arena a missing building below, and leaves
  // infantry as the one army whose parts can raise a red point.
  vi.spyOn(App, 'M', 'get').mockReturnValue({
    getBuildUnitByType: (type: BuildType) => (type === BuildType.InfantryCamp ? {} : null),
  } as never);
});

// Each refusal changes one thing against the first case, so a failing row points to a single
// condition.
test.each([
  ['all is there', {}, 100, true],
  ['gold is missing', {}, 99, false],
  ['the city is too small', { MainLv: 9 }, 100, false],
  ['nothing follows', { NextId: 0 }, 100, false],
  ['a building is missing', { OpenBuildType: BuildType.Arena }, 100, false],
  ['another research is missing', { OpenLimit: 21 }, 100, false],
])(
  'research goes on when %s',
  (_, { MainLv = 1, NextId = 12, ...next }: Record<string, number>, gold, can) => {
    // MainLv goes to row 11, the level held, and is checked against the city's 5. Row 12 asks for
    // 99 even in the case that succeeds, which shows that red points leave out the city level of
    // the next step.
    useTables({
      Item: [{ Id: GOLD, Type: Item_Type.Token, ItemType: TokenType.Gold }],
      College: [
        { Id: 11, Type: 1, Level: 1, NextId, MainLv, LvCost: [[GOLD, 100]] },
        { Id: 12, Type: 1, Level: 2, NextId: 0, MainLv: 99, ...next },
        { Id: 21, Type: 2, Level: 1, NextId: 0 },
      ],
    });
    const Tokens = sampleTokens({ [TokenType.Gold]: 0 });
    takeLogin(
      sampleUser({ MainLv: 5, Tokens, College: { MaxNum: 1, List: { 1: { Type: 1, CId: 11, Time: 0 } } } }),
    );
    // Asked once without gold, so that a result has been counted before the tokens change. The
    // check after setToken then shows that it is counted anew.
    expect(App.C.checkRedFlag()).toBe(false);
    App.P.getTokenData().setToken(TokenType.Gold, gold);
    expect(App.C.IsHasCollectUpgrade()).toBe(can);
  },
);

test('what runs ends by itself', () => {
  // Types 3, 2 and 101 end at NOW, NOW + 1 and NOW + 2. The first has no time left and doesn't
  // run, so two fill the two queues, in the order of their types.
  const List = Object.fromEntries([3, 2, 101].map((Type, i) => [Type, { Type, CId: 1, Time: NOW + i }]));
  takeLogin(sampleUser({ College: { MaxNum: 2, List } }));
  const { C } = App;
  expect([
    C.IsFullWork(),
    C.getUserTeamCount(),
    C.getArmyCollegeLastTime(1),
    C.getArmyCollegeLastTime(2),
  ]).toEqual([true, 2, NOW + 1, NOW + 2]);
  // Type 2 ends as well; 101 is now the only one and has moved to the first queue, so the second
  // gives 0.
  CGame.time.syncServerTime(NOW + 1);
  expect([C.IsFullWork(), C.getUserTeamCount(), C.getArmyCollegeLastTime(2)]).toEqual([false, 1, 0]);
});

test('a part fits into an army once, and a better one calls', () => {
  useTables({
    Item: [
      { Id: 1, Type: Item_Type.ArmPart, ItemType: 5, SkillType: 1, UseGain: 12 },
      { Id: 2, Type: Item_Type.ArmPart, ItemType: 5, SkillType: 2, UseGain: 30 },
    ],
  });
  Global.it().setData({ College: { ArmPart: [[1, 1, 9]] } });
  // Kept in a variable because the last check reads this very array, to see that the store writes
  // into the record.
  const ArmPart = [[1, 0, 0], [0], []];
  takeLogin(sampleUser({ MainLv: 5, Bags: sampleBag({ 1: 1 }), College: { MaxNum: 1, ArmPart } }));
  const { C } = App;
  // The bag's only part is of kind 5. Infantry has that kind in slot 0 and can't fit it again in
  // slot 1, while cavalry has none yet.
  expect([C.IsCanInstartPart(ArmType.Infantry, 1), C.IsCanInstartPart(ArmType.Cavalry, 0)]).toEqual([
    false,
    true,
  ]);
  // Cavalry could fit the part, but its camp is missing.
  expect(C.IsHasArmyPartExchange()).toBe(false);
  // Item 2 is of the same kind with skillType 2 against 1, so it calls. The power stays 12, as
  // only fitted parts count.
  App.B.itemUpdate({ 9: { ProData: [2, 1] } });
  expect([C.IsHasArmyPartExchange(), C.countArmPartAllPower({ 0: true })]).toEqual([true, 12]);
  C.updatePart(ArmType.Infantry, 0, 2);
  // This army has no slots, so the call must change nothing and its list stays empty.
  C.updatePart(ArmType.Long, 0, 2);
  expect([C.IsHasArmyPartExchange(), ArmPart]).toEqual([false, [[2, 0, 0], [0], []]]);
});
