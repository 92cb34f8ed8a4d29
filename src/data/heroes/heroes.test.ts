// Heroes: recruiting, who is listed first, what they add to attributes and at posts, and the catalogue.
import { beforeEach, expect, test, vi } from 'vitest';
import '../index';
import '#ui/utils/UIUtils';
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { Net } from '#core/net/Net';
import { AppointData } from '#data/posts/AppointData';
import { getCurHeroAppointAllAttrData } from '#data/posts/postBonus';
import { HeroState, HeroTJ_FunType, HeroTJ_TagType, Item_Type } from '#protocol/index';
import { sampleBag, sampleHero, sampleHeroes, sampleTokens, sampleUser } from '#protocol/samples/user';
import { ConstFightOpenType } from '#types/ConstFightOpenType';
import { MergeEventType } from '#types/cdef/items';
import type { AttributeData } from '../attributes/AttributeData';
import { takeLogin } from '../player/newRecord';
import { resetStores } from '../stores';
import { forgetTables, useTables } from '../testing';
import { useWindows } from '../testingWindows';
import { getCurHeroSkillAttrData, getHeroSkillDesc } from './bonus';
import { HeroLookData } from './HeroLookData';
import { HeroTJData } from './HeroTJData';

/**
 * In seconds, like the times in the records: the cases below set `LowTime` just before it or
 * exactly on it.
 */
const NOW = 1_700_000_000;
const SCROLL = 110019;
const CASH = 420001;

const windows = useWindows();

// Tables, stores, clock and settings start afresh. Spying again on a method that is already spied
// on gives back the same mock with its old calls, so without `mockClear` a test would also count
// the messages of those before it.
beforeEach(() => {
  forgetTables();
  resetStores();
  CGame.time.syncServerTime(NOW);
  vi.spyOn(Net, 'sendMsg').mockImplementation(() => {});
  vi.mocked(Net.sendMsg).mockClear();
  // One scroll a draw and ten for ten, five free draws, and at most 999 draws a day; the cases of
  // recruiting sit right at these limits.
  Global.it().setData({
    Hero: { LowOne: [[SCROLL, 1]], LowTen: [[SCROLL, 10]], LowNum: 5, LowMax: 999, BaseAttrOdds: 600 },
  });
});

/**
 * Logs in a player with so many scrolls and so much cash. The scroll's `BuyId` leads to the row
 * that sells it at 100 cash, and token 2 is that cash because its item has `ItemType` 2.
 */
function recruits(scrolls: number, draws: object, cash = 0): void {
  useTables({
    Item: [
      { Id: SCROLL, Type: Item_Type.Mate, BuyId: 7, Name: 'scroll' },
      { Id: CASH, Type: Item_Type.Token, ItemType: 2, Name: 'cash' },
    ],
    MergeItem: [{ Id: 7, Cost: [[CASH, 100]] }],
  });
  // `LowNum` 5 uses up the free draws, so a test gets a free one only by lowering it; `draws`
  // comes last and overrides these defaults.
  const HeroGet = { LowNum: 5, LowTime: 0, LowMax: 0, HighMax: 0, ...draws };
  takeLogin(
    sampleUser({
      Bags: sampleBag({ [SCROLL]: scrolls }),
      Tokens: sampleTokens({ 2: cash }),
      Hero: { ...sampleHeroes([]), HeroGet },
    }),
  );
}

const ONCE = MergeEventType.HERO_NORMAL_ONCE;
const TEN = MergeEventType.HERO_NORMAL_TEN;
const DRAWN = ['C2S_HeroGet', { Type: 1, Ten: 0 }];
/**
 * Ten scrolls are needed and the tests that buy own two, so eight are bought. `Event` carries the
 * kind of draw through the purchase.
 */
const BOUGHT = ['C2S_MergeItem', { ConfId: 7, Num: 8, Event: TEN }];

// An outcome in words is what the player is told, a list is the message sent. With `LowTime` equal
// to now the draw isn't free yet, and as there is no scroll but 100 cash, the player is asked to
// buy one. 998 of 999 still allows a single draw; 995 leaves four, too few for ten.
test.each([
  ['a free draw is due', 0, { LowNum: 4, LowTime: NOW - 1 }, ONCE, DRAWN],
  ['a free draw comes due this second', 0, { LowNum: 4, LowTime: NOW }, ONCE, 'ask'],
  ['there is a scroll', 1, {}, ONCE, DRAWN],
  ['nothing was drawn yet', 0, { LowNum: 0 }, ONCE, DRAWN],
  ['one is left today', 1, { LowMax: 998 }, ONCE, DRAWN],
  ['the day is over', 20, { LowMax: 999 }, ONCE, '20548'],
  ['fewer than ten are left today', 20, { LowMax: 995 }, TEN, '20550'],
])('recruiting when %s', (_, scrolls, draws, kind, outcome) => {
  recruits(scrolls, draws, 100);
  App.P.getHeroData().sendHeroPubMessage(kind);
  // Both lists are compared, so a refusal that still sent a message would fail.
  if (typeof outcome === 'string')
    expect([windows.told, vi.mocked(Net.sendMsg).mock.calls]).toEqual([[outcome], []]);
  else expect(vi.mocked(Net.sendMsg).mock.calls).toEqual([outcome]);
});

// Eight scrolls are missing at 100 each, so 799 is one short of the price. The second call runs
// with payment hidden and names the scroll instead of the cash. Nobody is asked in either case.
test('who can’t pay for what a draw lacks is led to the money, or to the scrolls where none is sold', () => {
  recruits(2, {}, 799);
  const lacks = vi.spyOn(App.U, 'showItemNotEnoughTip').mockImplementation(() => {});
  App.P.getHeroData().sendHeroPubMessage(TEN);
  vi.spyOn(ChannelMgr.it(), 'hidesPayment').mockReturnValueOnce(true);
  App.P.getHeroData().sendHeroPubMessage(TEN);
  expect([lacks.mock.calls, windows.told]).toEqual([[[CASH], [SCROLL]], []]);
  // The setup before each test doesn't undo this spy, so it has to be restored here for the later
  // tests to get the real tip.
  lacks.mockRestore();
});

// `sendMsg` is mocked, so no scrolls ever arrive and the two in the bag stay two. That is how the
// late reply is played: the call with `true` finds too few and must not buy again.
test('what a draw lacks is bought once: after the purchase it is drawn or told, never bought again', () => {
  recruits(2, {}, 1000);
  const heroes = App.P.getHeroData();
  heroes.sendHeroPubMessage(TEN);
  windows.sayYes(true);
  expect(vi.mocked(Net.sendMsg).mock.calls).toEqual([BOUGHT]);
  // The scrolls are late.
  heroes.sendHeroPubMessage(TEN, true);
  expect(vi.mocked(Net.sendMsg)).toHaveBeenCalledTimes(1);
  // Without `true` it is a new wish, so it may buy again, and the ticked box lets it do so without
  // a question.
  heroes.sendHeroPubMessage(TEN);
  expect(vi.mocked(Net.sendMsg).mock.calls, 'the box was ticked').toEqual([BOUGHT, BOUGHT]);
});

// With ten pieces of item 500, heroes 3 and 4 can be made (9 and 10 needed), 5 can't (11), and 6
// can gain a star for exactly 10. Nobody has pieces of 501, so 1 and 2 can't be improved.
test('heroes who can be made come first, then who can be improved, then the best', () => {
  useTables({
    Item: [
      // A kind that doesn't belong to heroes counts as well.
      { Id: 500, Type: Item_Type.Mate },
      { Id: 501, Type: Item_Type.HeroMate },
    ],
    Hero: [
      { Id: 1, Type: 1, Quality: 2, Fragment: 501, Merge: 9, StarCost: [5] },
      { Id: 2, Type: 1, Quality: 4, Fragment: 501, Merge: 9, StarCost: [5] },
      { Id: 3, Type: 2, Quality: 3, Fragment: 500, Merge: 9, StarCost: [5] },
      { Id: 4, Type: 1, Quality: 4, Fragment: 500, Merge: 10, StarCost: [5] },
      { Id: 5, Type: 1, Quality: 4, Fragment: 500, Merge: 11, StarCost: [5] },
      { Id: 6, Type: 1, Quality: 1, Fragment: 500, Merge: 11, StarCost: [10] },
    ],
  });
  const List = [
    sampleHero(1, { Star: 0, Attr: [90, 0, 0] }),
    sampleHero(2, { Star: 1, Attr: [50, 0, 0], State: HeroState.SetOut }),
    sampleHero(6, { Star: 0, Attr: [50, 0, 0], State: HeroState.Defend }),
  ];
  takeLogin(sampleUser({ Hero: sampleHeroes(List), Bags: sampleBag({ 500: 10 }) }));
  const heroes = App.P.getHeroData();
  // In the first list 4 precedes 3 by quality, and 6 precedes 2 despite the lowest quality because
  // he can be improved. With `false` the owned heroes come first and 4, who could be made, goes
  // last; 3 is of another type.
  expect([heroes.getHerosByType(), heroes.getHerosByType(1, false), heroes.getNotGetHeros()]).toEqual([
    [4, 3, 6, 2, 1],
    [6, 2, 1, 4],
    [5],
  ]);
  // Hero 2 has set out and is left out here, while 6, who defends, stays. The arena takes 2 as
  // well, and the list leaves out 1; 2 and 6 have equal war attributes, so quality decides.
  expect(heroes.getAllPlanHeros(0, null, false)).toEqual([1, 6]);
  expect(heroes.getAllPlanHeros(ConstFightOpenType.TYPE_24_Arena, [1])).toEqual([2, 6]);
  expect([heroes.getHeroCompFlag(), heroes.getHeroUpgradeStarFlag()]).toEqual([true, true]);
  // This removes the stack of ten pieces, and both flags must follow without a new login.
  App.B.itemDel(['1']);
  expect([heroes.getHeroCompFlag(), heroes.getHeroUpgradeStarFlag()]).toEqual([false, false]);
});

const SKILL = 190001;

/** A hero with one skill; `cells` are the skill's. */
function withSkill(cells: object): void {
  // The row's `Id` plays no part in finding a skill's level; `SkillId` and `Level` do. The hero's
  // war attribute is 1200, which doubles what grows with it.
  useTables({
    Item: [
      { Id: SKILL, Type: Item_Type.Skill, SkillDesc: 'adds {BAtt}, {BAtt_addValue} for {skillBaseAdd}' },
    ],
    Hero: [{ Id: 1, BaseAttr: [600, 0, 0], AppAttrId: 12 }],
    HeroSkillLevel: [{ Id: SKILL * 100 + 1, SkillId: SKILL, Level: 1, AttrType: 1, ...cells }],
    Attribute: [
      { Id: 10, BAtt: 50 },
      { Id: 11, QAtt: 70 },
      { Id: 12, BAtt: 100, Gold: 300 },
    ],
  });
  const hero = sampleHero(1, { Attr: [1200, 0, 0], Skills: [{ Id: SKILL, Lv: 1, Exp: 0 }], Appoint: 0 });
  takeLogin(sampleUser({ Hero: sampleHeroes([hero]) }));
}

// The 50 of row 10 becomes 100 when it grows with the hero and stays 50 under `CalcType` 1. In the
// last case 5000 ten-thousandths are a half: `QAtt` gets 2 beside a `BAtt` of 4.
test.each([
  ['grows with the hero', { AttrId: 10 }, { BAtt: 100, QAtt: 0 }],
  ['is the same for all', { AttrId: 10, CalcType: 1 }, { BAtt: 50, QAtt: 0 }],
  ['shares its value', { CalcType: 1, Type: 2, TypeExt: ['BAtt', 'QAtt', 5000, 2] }, { BAtt: 4, QAtt: 2 }],
])('a skill that %s', (_, cells, values) => {
  withSkill(cells);
  const [bonus] = getCurHeroSkillAttrData(App.P.getHeroData().getDataByID(1) as never);
  // Without a bonus both values are undefined, so the case fails at the comparison instead of
  // throwing here.
  const { BAtt, QAtt } = bonus?.sortAttrData ?? {};
  expect({ BAtt: BAtt?.aSortValue, QAtt: QAtt?.aSortValue }).toEqual(values);
});

// Values are ten-thousandths: 50 reads 0.5%, and doubled by this hero 1%. The pattern wraps each
// number, and a level without a row gives an empty text.
test('the text of a skill tells its numbers for this hero', () => {
  withSkill({ AttrId: 10 });
  expect(getHeroSkillDesc(1, SKILL, 1, '<{0}>')).toBe('adds <+1%>, <0.5%> for <600>');
  expect(getHeroSkillDesc(1, SKILL, 9)).toBe('');
});

// `Gold` stands in the hero's own row but isn't among the attributes that count, so it is 0.
// `QAtt` isn't listed either, yet building 9 is named by the skill, so its 70 arrives doubled as
// 140; at building 8 it is 0.
test('at a post only its attributes count, and all that a skill adds at this building', () => {
  withSkill({ AppAttrId: 10, AppAttrIdBuild: [9, 11] });
  const hero = App.P.getHeroData().getDataByID(1) as never;
  const at = (post: number): AttributeData => getCurHeroAppointAllAttrData(hero, 2, post, ['BAtt']);
  expect([at(9), at(8)].map((set) => ['BAtt', 'Gold', 'QAtt'].map((key) => set.getData(key)))).toEqual([
    [300, 0, 140],
    [300, 0, 0],
  ]);
});

// Slots open at levels 1, 3 and 9, so a building of level 4 has two. The count is of empty open
// slots, not of free heroes: one free hero still gives 2.
test.each([
  ['a list', [1, 3, 9]],
  ['an object', '{"0":1,"1":3,"2":9}'],
])('a post calls for a hero while an open slot is empty and somebody is free; levels in %s', (_, Level) => {
  withSkill({});
  useTables({ Appoint: [{ Id: 9, WRType: 1, Level }], FunOpen: [{ Id: 1012, PLevel: 5 }] });
  App.P.setAppoints({ 9: { 0: 0, 1: 0, 2: 0 } });
  vi.spyOn(App, 'M', 'get').mockReturnValue({ getAllBuildTypeMaxLv: () => ({ 9: 4 }) } as never);
  const calls = () => AppointData.it().getRPData()[9]?.redNum ?? 0;
  expect(calls()).toBe(2);
  // Only the slot changes; the hero's own record still says he is free, so one empty slot keeps
  // calling.
  App.P.setAppoints({ 9: { 0: 0, 1: 1, 2: 0 } });
  expect(calls()).toBe(1);
  App.P.getHeroData().updateHeroInfo(sampleHero(1, { Appoint: 9 }));
  expect(calls()).toBe(0);
  // He is freed again first, so that the 0 can only come from the player's level 4, below the 5
  // that the feature needs.
  App.P.getHeroData().updateHeroInfo(sampleHero(1, { Appoint: 0 }));
  App.P.setRoleLev(4);
  expect(calls()).toBe(0);
});

// Five steps make a second star and four don't, so the two heroes have 2 + 1 = 3 stars. The goal
// of two heroes is reached, the one of four stars isn't.
test('the catalogue gives each award once, the special ones to who has bought them', () => {
  useTables({
    Hero: [
      { Id: 1, Quality: 4 },
      { Id: 2, Quality: 4 },
      { Id: 3, Quality: 1 },
    ],
    HeroTJ: [
      {
        Id: 1,
        TagType: 1,
        FunType: HeroTJ_FunType._1,
        Num: 2,
        LowAward: [[SCROLL, 1]],
        HighAward: [[CASH, 1]],
      },
      { Id: 2, TagType: 1, FunType: HeroTJ_FunType._2, Num: 4, LowAward: [[SCROLL, 1]] },
    ],
  });
  const List = [sampleHero(1, { Star: 5 }), sampleHero(2, { Star: 4 })];
  takeLogin(sampleUser({ Hero: sampleHeroes(List) }));
  const catalogue = HeroTJData.it();
  expect(catalogue.heroTJNumData[HeroTJ_TagType._1]).toEqual({
    maxHeroNum: 2,
    maxStarNum: 10,
    getHeroNum: 2,
    getStarNum: 3,
  });
  // Read after each change: the plain award waits, then it is taken and the special one is locked,
  // then the page is bought and the special one waits.
  const seen = [catalogue.heroTJMainRP];
  App.P.setHeroTJObj([{ CId: 1, Get: [1, 0] }]);
  seen.push(catalogue.heroTJMainRP);
  App.P.setHeroTJTag({ [HeroTJ_TagType._1]: 1 });
  seen.push(catalogue.heroTJMainRP);
  expect(seen).toEqual([true, false, true]);
});

// Two cards of the first kind and one of the second give the key 112, in ascending order. A row
// without cards keeps an empty place in `boxData` but gets no key.
test('a line of cards is known by its kinds', () => {
  useTables({
    Item: [{ Id: CASH, Type: 4 }],
    ActivityHeroLineLookAward: [
      { Id: 1, SwitchId: 8, AwardType: 1, ANum: 2, BNum: 1, CNum: 0, Reward: [[CASH, 5]] },
      { Id: 2, SwitchId: 8, AwardType: 1, ANum: 0, BNum: 0, CNum: 0, Reward: [[CASH, 9]] },
    ],
  });
  const tier = HeroLookData.it().getAcHeroLookCardData(8, 1);
  expect([Object.keys(tier?.boxStr ?? {}), tier?.boxData]).toEqual([['112'], [[1, 1, 2], []]]);
  expect([
    HeroLookData.it().getAcHeroLookCardData(8, 0),
    HeroLookData.it().getAcIdHeroLookCardData(9),
  ]).toEqual([null, []]);
});
