// Heroes of allies are hired for the expedition as often as the day allows.
import { expect, test } from 'vitest';
import type { GangRentHeroObj } from '#protocol/records/alliance';
import { TokenType } from '#protocol/records/item';
import { sampleTokens } from '#protocol/samples/user';
import { playWith } from '../../testing';
import * as expedition from '../expedition/expedition';
import * as lentHeroes from './lentHeroes';

/** An alliance with rulers near its land. */
const CRANE_BANNER = 20001;

test('free hires go first, then bought ones; a hero adds to the army that hired him', () => {
  const { user, ask } = playWith([expedition, lentHeroes], {
    GangId: CRANE_BANNER,
    Tokens: sampleTokens({ [TokenType.Cash]: 150 }),
  });
  user.Expedition.ArmNum = 1000;
  const lent = (): GangRentHeroObj[] => ask('C2S_GangRHQuery', { Flag: '' }).List as GangRentHeroObj[];
  const [hero] = lent();
  const Info = { GodId: 0, Hero: [{ CId: 1001 }], Plan: [{ CId: 1001, Num: 10 }] };
  const battle = (RentHeroId: string) => ask('C2S_ExpeditionBattleEx', { Info, RentHeroId });
  const alone = battle('').AttInfo as { Attr: { AAtt?: number } };
  const helped = battle(hero?.Id ?? '').AttInfo as typeof alone;
  expect(helped.Attr.AAtt).toBeGreaterThan(alone.Attr.AAtt ?? 0);

  expect([battle(hero?.Id ?? '').Ret, battle(hero?.Id ?? '').Ret, battle('nobody').Ret]).toEqual([1, 2, 2]);
  expect([ask('C2S_GangRHBuyNum', {}).Ret, ask('C2S_GangRHBuyNum', {}).Ret]).toEqual([1, 0]);
  expect([battle(hero?.Id ?? '').Ret, battle(hero?.Id ?? '').Ret]).toEqual([1, 2]);
  expect(lent()[0]?.Num).toBe(3);
  expect(user.GangInfo).toMatchObject({ RentHeroFree: 2, RentHeroBuy: 1, RentHeroUse: 1 });
});
