// Amounts, names and reward lists as windows show them.
import { beforeEach, expect, test } from 'vitest';
import '../index';
import { Item_Type, TokenType } from '#protocol/index';
import { sampleBag, sampleTokens, sampleUser } from '#protocol/samples/user';
import { takeLogin } from '../player/newRecord';
import { forgetTables, useTables } from '../testing';
import { getCostCfgID, getTotalAmount } from './amounts';
import { dropAwardAndDrop, getHeroAndAwardData, getSortAwardList } from './awards';
import { getItemName, getQualityString, getSortItemName } from './names';

/**
 * Checks amounts, names and reward lists against a small item table and one logged-in player. Both
 * are made anew before each test, so a test can put its own tables or login over them without
 * touching the next. Item 404 is in no table and stands for whatever the client doesn't know.
 */
const token = (Id: number, ItemType: TokenType) => ({
  Id,
  Type: Item_Type.Token,
  ItemType,
  Name: `token ${Id}`,
});

// The rows are picked for their edge cases: two of them stand for cash with the higher id first,
// token 9 has a type without a balance, and 10 and 11 share a quality so that only their ids can
// order them.
beforeEach(() => {
  forgetTables();
  useTables({
    Item: [
      token(1, TokenType.Gold),
      token(2, TokenType.BindGold),
      token(5, TokenType.Cash),
      token(3, TokenType.Cash),
      token(9, 25 as TokenType),
      { Id: 10, Type: Item_Type.Mate, Quality: 2, Name: 'tea' },
      { Id: 11, Type: Item_Type.Mate, Quality: 2 },
      { Id: 12, Type: Item_Type.Hero, Quality: 5 },
    ],
  });
  const Tokens = sampleTokens({ [TokenType.Gold]: 100, [TokenType.BindGold]: 20, [TokenType.Cash]: 7 });
  takeLogin(sampleUser({ Tokens, Bags: sampleBag({ 10: 4 }) }));
});

test('either form of a resource counts both balances; unknown currencies and items count nothing', () => {
  // Items 1 and 2 both give 100 + 20 = 120, while cash has no second form and stays 7. Item 10 is
  // no currency, so its 4 come from the bag.
  expect([1, 2, 3, 9, 10, 404].map(getTotalAmount)).toEqual([120, 120, 7, 0, 4, 0]);
  // Cash has rows 5 and 3, and the lower id wins; no row stands for iron, hence 0.
  expect([getCostCfgID(TokenType.Cash), getCostCfgID(TokenType.Iron)]).toEqual([3, 0]);
});

test('every resource has two balances of its own', () => {
  const kinds = [
    ...[TokenType.Gold, TokenType.BindGold, TokenType.Food, TokenType.BindFood],
    ...[TokenType.Wood, TokenType.BindWood, TokenType.Iron, TokenType.BindIron],
  ];
  useTables({ Item: kinds.map((kind, i) => token(i + 1, kind)) });
  // Balances are powers of two, so each sum shows which two were added: 1 + 2 = 3, 4 + 8 = 12, 16
  // + 32 = 48, 64 + 128 = 192.
  takeLogin(sampleUser({ Tokens: sampleTokens(Object.fromEntries(kinds.map((kind, i) => [kind, 2 ** i]))) }));
  expect(kinds.map((_, i) => getTotalAmount(i + 1))).toEqual([3, 3, 12, 12, 48, 48, 192, 192]);
});

test('names carry the colour of their quality', () => {
  expect([getItemName(10), getItemName(404)]).toEqual(['tea', '']);
  expect(getQualityString('tea', 2)).toBe('[color=#00ff48]tea[/color]');
  expect(getQualityString('tea', 5, false)).toBe('[color=#ffae00][b]tea[/b][/color]');
  // The list of colours ends at quality 5, so 6 leaves the text bare.
  expect(getQualityString('tea', 6)).toBe('tea');
  // For a currency the shared text key wins over the row's own name; here the key itself comes
  // back as text.
  expect(getSortItemName({ Type: 4, ItemType: 1, Name: 'token 2' } as never)).toBe('20611');
});

test('rewards come with the best first', () => {
  // Quality 5 leads, then the higher id of the two with quality 2; 404 drops out.
  expect(
    getSortAwardList([
      [10, 1],
      [404, 1],
      [12, 1],
      [11, 1],
    ]),
  ).toEqual([
    [12, 1],
    [11, 1],
    [10, 1],
  ]);
  expect(getSortAwardList([[404, 1]])).toEqual([[404, 1]]);
  expect(
    getHeroAndAwardData([
      [10, 1],
      [12, 1],
      [404, 1],
    ]),
  ).toEqual({
    heroData: [[12, 1]],
    ptAwardData: [
      [10, 1],
      [404, 1],
    ],
  });
});

test('drops in drops are followed, also when they hold each other', () => {
  useTables({
    dropItem: [
      {
        Id: 1,
        Reward: [
          [10, 1],
          [0, 5],
        ],
        DropList: [2],
      },
      { Id: 2, Reward: [[11, 2]], DropList: [0] },
      { Id: 3, Reward: [[10, 1]], DropList: [3] },
    ],
  });
  // Only rewards found in drops are filtered by id: the `[0, 1]` passed in stays, the `[0, 5]` of
  // drop 1 goes.
  expect(dropAwardAndDrop('[1]', [[0, 1]])).toEqual([
    [0, 1],
    [10, 1],
    [11, 2],
  ]);
  expect(dropAwardAndDrop('[0]')).toEqual([]);
  // Drop 3 holds itself and adds one reward on each of the 10 levels.
  expect(dropAwardAndDrop('[3]')).toHaveLength(10);
});
