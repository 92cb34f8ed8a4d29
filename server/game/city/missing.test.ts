// Premium currency pays for what is missing.
import { expect, test } from 'vitest';
import { TokenType } from '#protocol/records/item';
import { sampleTokens } from '#protocol/samples/user';
import { playWith } from '../testing';
import { payAnyhow } from './missing';

const IRON = 470_001;

test('what is missing costs its share of the price; without a price it can’t be had', () => {
  const { player, push } = playWith([], {
    Tokens: sampleTokens({ [TokenType.Iron]: 5, [TokenType.Cash]: 9 }),
  });
  const pay = (price: number) => payAnyhow(player, { LvCost: [[IRON, 10]], FinishCost: [price] }, push);
  const left = () => [player.user.Tokens[TokenType.Iron], player.user.Tokens[TokenType.Cash]];
  expect([pay(0), ...left()]).toEqual([false, 5, 9]);
  expect([pay(3), ...left()]).toEqual([true, 0, 7]);
});
