// Heroes of allies are hired for the expedition as often as the day allows.
import { expect, test } from 'vitest';
import type { GangRentHeroObj } from '#protocol/records/alliance';
import { TokenType } from '#protocol/records/item';
import { sampleTokens, sampleUser } from '#protocol/samples/user';
import { now, type Player } from '../../players';
import { playWith } from '../../testing';
import * as expedition from '../expedition/expedition';
import * as lentHeroes from './lentHeroes';

/** An alliance with rulers near its land. */
const CRANE_BANNER = 20001;

// Follows one player through a day of hiring: two free hires, then one bought. Nobody else plays
// here, so the heroes on offer are those of the alliance's rulers.
test('free hires go first, then bought ones; a hero adds to the army that hired him', () => {
  const { user, ask } = playWith([expedition, lentHeroes], {
    GangId: CRANE_BANNER,
    Tokens: sampleTokens({ [TokenType.Cash]: 150 }),
  });
  user.Expedition.ArmNum = 1000;
  const lent = (): GangRentHeroObj[] => ask('C2S_GangRHQuery', { Flag: '' }).List;
  const [hero] = lent();
  const Info = { GodId: 0, Hero: [{ CId: 1001 }], Plan: [{ CId: 1001, Num: 10 }] };
  const begin = (RentHeroId: string) => ask('C2S_ExpeditionBattleEx', { Info, RentHeroId });
  // Fights a whole battle. The end is told twice on purpose: the counts expected below hold only
  // if the second report spends no further hire.
  const battle = (RentHeroId: string) => {
    const begun = begin(RentHeroId);
    const report = { BattleToken: begun.BattleToken, Win: false, Loss: 0 };
    // He loses his line, and tells the end again.
    for (let times = 0; begun.Ret === 1 && times < 2; times++) ask('C2S_ExpeditionBattleRet', report);
    return begun;
  };
  const alone = battle('').AttInfo as { Attr: { AAtt?: number } };
  const helped = battle(hero?.Id ?? '').AttInfo as typeof alone;
  expect(helped.Attr.AAtt).toBeGreaterThan(alone.Attr.AAtt ?? 0);
  // Begun but never ended, so the one free hire spent so far stays the only one.
  begin(hero?.Id ?? '');
  expect(user.GangInfo.RentHeroFree, 'a battle that never ended costs nothing').toBe(1);
  // The hero of the abandoned battle mustn't be charged to this one, which is fought without help.
  battle('');
  expect(user.GangInfo.RentHeroFree, 'the next one is fought alone').toBe(1);

  // The first takes the second free hire, the next finds none left, and an unknown id is refused
  // in the same way.
  expect([battle(hero?.Id ?? '').Ret, battle(hero?.Id ?? '').Ret, battle('nobody').Ret]).toEqual([1, 2, 2]);
  expect([ask('C2S_GangRHBuyNum', {}).Ret, ask('C2S_GangRHBuyNum', {}).Ret]).toEqual([1, 0]);
  expect([battle(hero?.Id ?? '').Ret, battle(hero?.Id ?? '').Ret]).toEqual([1, 2]);
  // Two free hires and one bought make 3; refused attempts and the abandoned battle aren't
  // counted.
  expect(lent()[0]?.Num).toBe(3);
  expect(user.GangInfo).toMatchObject({ RentHeroFree: 2, RentHeroBuy: 1, RentHeroUse: 1 });
});

test('who lends a hero is thanked as often as a day allows, and then can’t send another', () => {
  const game = playWith([expedition, lentHeroes], { UserID: 7, GangId: CRANE_BANNER });
  const { ask, askAs, others, news } = game;
  game.user.Expedition.ArmNum = 1000;
  const user = sampleUser({ UserID: 8, Name: 'Ben', GangId: CRANE_BANNER }, now());
  user.Hero.List = [1001, 1002].map((Id) => ({ Id, Lv: 9, Exp: 0, Star: 1, Power: 0, Appoint: 0 }));
  // A second player in the same world, whose record shows what lending brings him.
  const lender: Player = { world: 1, user, features: {}, lastSeen: now() };
  others.push(lender);
  // The 0 is an empty place in the selection and must be ignored.
  const lend = () => askAs(lender, 'C2S_GangRHRent', { Ids: [1001, 0] }).Ret;
  expect(lend()).toBe(1);
  const Info = { GodId: 0, Hero: [{ CId: 1001 }], Plan: [{ CId: 1001, Num: 10 }] };
  const battle = () => {
    // The id joins the lender's UserID and the hero's Id.
    const { Ret, BattleToken } = ask('C2S_ExpeditionBattleEx', { Info, RentHeroId: '8_1001' });
    ask('C2S_ExpeditionBattleRet', { BattleToken, Win: false, Loss: 0 });
    return Ret;
  };
  const letters = () => news('S2C_MailEvent').length;
  // The array is evaluated from left to right, so the battle is over before the thanks and the
  // letters are counted.
  expect([battle(), user.GangInfo.RentHeroNum, letters()]).toEqual([1, 1, 1]);
  // Pretends that he has already been thanked four times today. The hero can still be hired, but
  // there is no further letter, and newDay takes over the 4 instead of starting at 0.
  Object.assign(lender.features.lenderThanks as object, { count: 4 });
  lentHeroes.newDay(lender);
  expect([battle(), user.GangInfo.RentHeroNum, letters(), lend()]).toEqual([1, 4, 1, 0]);
});
