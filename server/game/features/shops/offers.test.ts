/*
 * Plays hero draws and battles against the offers and reads from the pushed messages which packs
 * come up. A low level, a failed draw and a won battle must stay silent. At the end two packs are
 * paid for by calling `bringOffer` directly, without a sale.
 */
import { expect, test } from 'vitest';
import { RechType } from '#protocol/supplement/numbers';
import { playWith } from '../../testing';
import * as offers from './offers';

const draw = { Ret: 1, Type: 1, Rewards: [] };

test('packs are offered once a day for what has happened, and bring their goods when they are paid', () => {
  const { did, pushed, push, player, user } = playWith([offers], { MainLv: 1, HeroGiftTime: 0 });
  did('C2S_HeroGet', { Type: 1, Ten: 0 }, draw);
  expect(pushed).toEqual([]);

  user.MainLv = 10;
  did('C2S_HeroGet', { Type: 1, Ten: 0 }, { ...draw, Ret: 0 });
  did('C2S_ChapterBattleRet', {}, { Ret: 1, Win: true });
  expect(pushed).toEqual([]);
  // The second round falls on the same day and must add nothing to the three messages of the
  // first.
  for (let times = 0; times < 2; times++) {
    did('C2S_HeroGet', { Type: 1, Ten: 0 }, draw);
    did('C2S_ChapterBattleRet', {}, { Ret: 1, Win: false });
    did('C2S_HeroGet', { Type: 2, Ten: 1 }, draw);
  }
  expect(pushed.map(([name]) => name)).toEqual(['S2C_TriggerGift', 'S2C_TriggerGift', 'S2C_NHeroGiftTime']);

  offers.bringOffer(player, RechType.HeroTJ, 2, push);
  expect(user.HeroTJ.Tag).toEqual({ 2: 1 });
  offers.bringOffer(player, RechType.TriggerGift, 2, push);
  expect(pushed.at(-1)).toEqual(['S2C_TriggerGift', { Obj: { CId: 2, Time: 0 }, Flag: 1 }]);
});
