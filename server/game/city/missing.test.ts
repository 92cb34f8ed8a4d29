// Premium currency pays for what is missing.
import { expect, test } from 'vitest';
import { TokenType } from '#protocol/records/item';
import { sampleTokens } from '#protocol/samples/user';
import { cityTables } from '../../../content/city/tables';
import * as shortfall from '../features/city/shortfall';
import { playWith } from '../testing';
import { payAnyhow } from './missing';

const IRON = 470_001;

test('what is missing costs its share of the price; without a price it can’t be had', () => {
  const { player, push } = playWith([], {
    Tokens: sampleTokens({ [TokenType.Iron]: 5, [TokenType.Cash]: 9 }),
  });
  // Half of the 10 iron is there, so the player lacks 5 and owes half of the price.
  const pay = (price: number) => payAnyhow(player, { LvCost: [[IRON, 10]], FinishCost: [price] }, push);
  const left = () => [player.user.Tokens[TokenType.Iron], player.user.Tokens[TokenType.Cash]];
  // A price of 0 means not for sale: the refusal leaves iron and cash untouched. The array is
  // filled from left to right, so left() reads the purse after the payment.
  expect([pay(0), ...left()]).toEqual([false, 5, 9]);
  // Half of 3 is charged as 2, which takes the cash from 9 to 7.
  expect([pay(3), ...left()]).toEqual([true, 0, 7]);
});

test('no more is sold than is missing', () => {
  const cfg = cityTables.Build.find(({ LvCost, FinishCost }) => LvCost[2]?.[0] === IRON && FinishCost[2]);
  const needed = cfg?.LvCost[2]?.[1] ?? 0;
  const { ask } = playWith([shortfall], {
    Tokens: sampleTokens({ [TokenType.Iron]: needed - 3, [TokenType.Cash]: 1e6 }),
  });
  const buy = (Num: number) => ask('C2S_EasyBuy', { Type: 1, CId: cfg?.Id ?? 0, Idx: 2, Num })?.Ret;
  // Order matters: 4 exceeds the 3 missing, 3 fills the gap, and after that even 1 is too many.
  expect([buy(4), buy(3), buy(1)]).toEqual([0, 1, 0]);
});
