// What the cards of a line win, whatever their order, and which wins count only once.
import { beforeEach, expect, test } from 'vitest';
import { HeroLookData } from '#data/heroes/HeroLookData';
import { forgetTables, useTables } from '#data/testing';
import { boardOf, repeatsWin, wonLines } from './cardLines';

/**
 * The three numbers say how many cards of kinds 1, 2 and 3 the line needs: [2, 1, 0] is the mix
 * 112. Reward is text, as in a cell of the table.
 */
const prize = (Id: number, AwardType: number, [ANum, BNum, CNum]: number[], amount: number) => ({
  Id,
  SwitchId: 1,
  AwardType,
  ANum,
  BNum,
  CNum,
  Des: '',
  Reward: JSON.stringify([[420_001, amount]]),
});

beforeEach(() => {
  forgetTables();
  useTables({
    Item: [{ Id: 420_001, Quality: 1, Type: 1 }],
    ActivityHeroLineLookAward: [
      prize(10, 0, [3, 0, 0], 500),
      prize(11, 1, [2, 1, 0], 30),
      prize(12, 2, [1, 1, 1], 5),
    ],
  });
});

const tiers = () => HeroLookData.it().getAcIdHeroLookCardData(1);

test('lines win by their mix of cards; the higher row comes first, what wins nothing is left out', () => {
  // 1 2 1 / 1 3 2 / 3 3 1
  const cards = [1, 2, 1, 1, 3, 2, 3, 3, 1];
  // Places 2, 0, 1 are sorted into key 012 and hold 1, 2, 1, the mix 112 of row 11. Places 3, 4, 5
  // hold 123, row 12. Places 6, 7, 8 hold 133, which no row pays.
  const lines = wonLines(
    [
      [2, 0, 1],
      [6, 7, 8],
      [3, 4, 5],
    ],
    cards,
    tiers(),
  );
  expect(lines.map(({ key, prize: id, awards }) => [key, id, awards])).toEqual([
    ['345', 12, [[420_001, 5]]],
    ['012', 11, [[420_001, 30]]],
  ]);
});

test('a line whose mix has been paid is recognised in any order, once all its cards lie open', () => {
  const board = (first: number) =>
    boardOf({ Id: '1', FlagMap: { 11: 1 }, InNode: { InF: [[], [first, 1, 1], [0, 1, 2]] } });
  // Row 11 is paid, so 112 counts: a first card of 2 completes it, 0 still lies face down, and 1
  // makes 111.
  expect([2, 0, 1].map((first) => repeatsWin(0, board(first), tiers()))).toEqual([true, false, false]);
  expect(repeatsWin(4, board(2), tiers())).toBe(false);
  expect(board(2).hidden).toEqual([3, 4, 5, 6, 7, 8]);
});
