// Heroes cost what they should, and their numbers follow from their tables.
import { expect, test, vi } from 'vitest';
import type { ItemPair } from '#protocol/common';
import { ArmState, BuildType, type MainCityObj } from '#protocol/records/city';
import type { HeroObj } from '#protocol/records/hero';
import { MapObjType } from '#protocol/records/world';
import { sampleBag, sampleHeroes } from '#protocol/samples/user';
import { rowOf } from '../../../../content/city/buildings';
import { playWith } from '../../testing';
import * as beasts from '../beasts';
import * as posts from '../posts';
import * as catalogue from './catalogue';
import * as heroes from './heroes';
import * as recruiting from './recruiting';

const LU = 1001;
const [WINE, FRAGMENT, COMMON, BOOK, SUMMONS, EXPERIENCE] = [110021, 151001, 110031, 190008, 110019, 110028];

/**
 * His own skill is in the first slot; id 0 marks the second as empty.
 */
const lu = (changes: Partial<HeroObj> = {}): HeroObj => ({
  Id: LU,
  Lv: 1,
  Exp: 0,
  Star: 0,
  Power: 0,
  Appoint: 0,
  Skills: [
    { Id: 190003, Lv: 1, Exp: 0 },
    { Id: 0, Lv: 0, Exp: 0 },
  ],
  ...changes,
});

/**
 * `hero` looks into the player's list at each call, so it shows the hero as he is after the last
 * request.
 */
const playWithBag = (items: readonly ItemPair[], ...list: HeroObj[]) => {
  const game = playWith([heroes, recruiting, catalogue, beasts], {
    Bags: sampleBag(Object.fromEntries(items)),
    Hero: sampleHeroes(list),
  });
  // Reads the first stack of an item, and 0 when there is none.
  const owned = (item: number): number =>
    Object.values(game.user.Bags).find(({ ProData }) => ProData[0] === item)?.ProData[1] ?? 0;
  return { ...game, owned, hero: () => game.user.Hero.List?.[0] as HeroObj };
};

test('experience is paid for, and the hero comes before the reply', () => {
  const { ask, hero, owned, pushed } = playWithBag([[WINE, 3]], lu());
  const power = hero().Power;
  // More than he has, a negative number, a fraction, zero and nothing at all are refused, and the
  // three bottles left afterwards show that no refusal took any.
  for (const Nums of [[4], [-1], [0.5], [0], []])
    expect(ask('C2S_HeroLevel', { CId: LU, Nums })?.Ret).toBe(0);
  expect(owned(WINE)).toBe(3);
  expect(ask('C2S_HeroLevel', { CId: LU, Nums: [3, 0, 0, 0, 0] })?.Ret).toBe(1);
  expect([hero().Lv > 1, hero().Power > power, owned(WINE)]).toEqual([true, true, 0]);
  // The hero is the last thing pushed, after whatever paying has told.
  expect(pushed.at(-1)?.[0]).toBe('S2C_Hero');
});

test('the first heroes of long ago, who had one skill for all, know their own again', () => {
  const first = { Id: 190003, Lv: 3, Exp: 5 };
  const learned = { Id: 190011, Lv: 9, Exp: 0 };
  // One hero has his own skill already, one has just the shared one, and one has learned his own
  // in the second slot.
  const list = [lu(), lu({ Id: 1002, Skills: [{ ...first }] }), lu({ Id: 1003, Skills: [first, learned] })];
  const { player, user } = playWithBag([], ...list);
  heroes.newDay(player);
  // The second run must change nothing: a swap that was repeated would put the shared skill in
  // front again.
  heroes.newDay(player);
  expect(user.Hero.List?.map(({ Skills }) => Skills?.map((skill) => skill?.Id))).toEqual([
    [190003, 0],
    [190006],
    [190011, 190003],
  ]);
  // Level and experience survive. Where his own skill wasn't learned, the shared one gets its id;
  // where it was, both move as they are.
  expect([user.Hero.List?.[1]?.Skills?.[0], user.Hero.List?.[2]?.Skills]).toEqual([
    { ...first, Id: 190006 },
    [learned, first],
  ]);
});

test('stars take his own fragments, which common ones become', () => {
  const { ask, hero, owned } = playWithBag([[COMMON, 8]], lu());
  // He has common fragments but none of his own yet, so the star is refused.
  expect(ask('C2S_HeroStar', { CId: LU })).toMatchObject({ Ret: 0, OStar: 0 });
  expect(ask('C2S_HeroMateMerge', { CId: LU, Num: 9 })?.Ret).toBe(0);
  expect(ask('C2S_HeroMateMerge', { CId: LU, Num: 8 })?.Ret).toBe(1);
  expect(ask('C2S_HeroStar', { CId: LU })).toMatchObject({ Ret: 1, OStar: 0, NStar: 1 });
  // Eight common fragments became eight of his own, and the first star took five.
  expect([hero().Star, owned(FRAGMENT)]).toEqual([1, 3]);
});

test('a book fills an open slot once; who forgets it gets half of its pages back, and twice makes a book', () => {
  const { ask, hero, owned } = playWithBag([[BOOK, 2]], lu({ Lv: 10 }));
  const learn = (Idx: number) => ask('C2S_SkillLearn', { CId: LU, Idx, ItemId: BOOK })?.Ret;
  // At level 10 the second slot is still locked. The first is refused at any level, as it holds
  // the hero's own skill.
  expect([learn(1), learn(0)]).toEqual([0, 0]);
  hero().Lv = 20;
  // The second attempt finds the slot filled, so just one of the two books is gone.
  expect([learn(1), learn(1), owned(BOOK)]).toEqual([1, 0, 1]);
  expect(ask('C2S_SkillDel', { CId: LU, Idx: 0 })?.Ret).toBe(0);
  expect(ask('C2S_SkillDel', { CId: LU, Idx: 1 })?.Ret).toBe(1);
  // Forgetting gives 5 pages, whose id is that of the book plus 1000.
  expect([hero().Skills?.[1]?.Id, owned(BOOK + 1000)]).toEqual([0, 5]);
  expect([learn(1), owned(BOOK)]).toEqual([1, 0]);
  expect(ask('C2S_SkillDel', { CId: LU, Idx: 1 })?.Ret).toBe(1);
  // The second 5 pages make 10, which are bound into a book at once, so no pages are left.
  expect([owned(BOOK + 1000), owned(BOOK)]).toEqual([0, 1]);
  expect(ask('C2S_SkillSplit', { Type: 0, All: 1 })?.Ret).toBe(1);
  // `Type` 0 takes books of every kind and `All` the rare ones, too. The single book gives three
  // items of experience.
  expect([owned(BOOK), owned(EXPERIENCE)]).toEqual([0, 3]);
});

test('the first draw is free, the next costs a summons, and who is known brings fragments', () => {
  // With chance fixed at 0 both draws bring the same hero, which is what the test of a known one
  // needs.
  const dice = vi.spyOn(Math, 'random').mockReturnValue(0);
  const { ask, user, owned, news } = playWithBag([[SUMMONS, 1]]);
  const draw = () => ask('C2S_HeroGet', { Type: 1, Ten: 0 })?.Ret;
  expect([draw(), owned(SUMMONS), user.Hero.List?.length]).toEqual([1, 1, 1]);
  // The summons is spent, but the list doesn't grow: he is known, and comes as 10 fragments.
  expect([draw(), owned(SUMMONS), user.Hero.List?.length]).toEqual([1, 0, 1]);
  expect(draw()).toBe(0);
  expect(news('S2C_HeroAdd')).toEqual([
    { Type: 1, CId: LU },
    { Type: 0, CId: LU },
  ]);
  expect(owned(FRAGMENT)).toBe(10);
  // Without this, later tests in the file would draw with the fixed number.
  dice.mockRestore();
});

const standing = (type: BuildType): MainCityObj => ({
  Id: `${type}`,
  Type: MapObjType.Build,
  CId: rowOf(type, 4),
  Pos: { X: 0, Y: 0 },
  Time: 0,
  State: 0,
  ArmState: ArmState.Standby,
});

test('a hero adds to the player what counts at his post, as long as he holds it', () => {
  const city = standing(BuildType.MainCity);
  const { ask, user, pushed } = playWith([heroes, posts], {
    Hero: sampleHeroes([lu({ Id: 1002, Lv: 30, Star: 4 })]),
    MainCity: { List: { city } },
  });
  const appoint = (hero: number, old: number) =>
    ask('C2S_Appoint', { Id: BuildType.MainCity, Slot: 0, NewHero: hero, OldHero: old })?.Ret;
  const before = user.Attr.Gold ?? 0;
  expect(appoint(1002, 0)).toBe(1);
  const gained = (user.Attr.Gold ?? 0) - before;
  // The post in the main city raises gold but leaves the speed of the college alone, and the new
  // attributes are the last thing pushed.
  expect([gained > 0, pushed.at(-1)?.[0], user.Attr.CollegeSpeed ?? 0]).toEqual([true, 'S2C_Attr', 0]);
  // Leaving the post takes away exactly what it gave.
  expect([appoint(0, 1002), user.Attr.Gold]).toEqual([1, before]);
});

test('filled at once, posts get those who suit them, and a warrior drills infantry', () => {
  const { ask, user } = playWith([heroes, posts], {
    Hero: sampleHeroes([lu({ Lv: 30 })]),
    MainCity: { List: { 1: standing(BuildType.MainCity), 2: standing(BuildType.InfantryCamp) } },
  });
  expect(ask('C2S_AppointFast', {})?.Ret).toBe(1);
  const taken = [BuildType.MainCity, BuildType.InfantryCamp].map((post) => user.Appoints[post]?.[0]);
  // The one hero isn't used up on the main city, though it's listed first: that post stays empty
  // and the camp gets him.
  expect(taken).toEqual([0, LU]);
});

test('a hatched beast lends its skill, and then rests', () => {
  const beast = { CId: 1, Type: 1, Lv: 1, Exp: 0, Time: 0, FreeNum: 0, HighNum: 0, CritNum: 0 };
  const { ask, user } = playWith([beasts], {
    GodBeast: { State: 1, Lock: 1, ViewId: 1, List: { 1: beast } },
    PlayerBuff: {},
  });
  const use = (CId: number, SkillId: number) => ask('C2S_GodBeastSkillUse', { CId, SkillId })?.Ret;
  // A skill that can't be used at this point, a beast he doesn't have, then a use that works, and
  // the same again at once, which is refused.
  expect([use(1, 11), use(2, 20), use(1, 10), use(1, 10)]).toEqual([0, 0, 1, 0]);
  expect(Object.keys(user.PlayerBuff.List ?? {})).toEqual(['1']);
});
