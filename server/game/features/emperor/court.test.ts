// The court by its rules: who crowns, what the emperor may give, and what decrees and trouble do to each other.
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { ItemPair } from '#protocol/common';
import { GangPosition } from '#protocol/records/alliance';
import type { EmperorCityData } from '#protocol/records/war';
import { EMPEROR, Matter } from '../../../../content/rules/court';
import { playWith } from '../../testing';
import { postOf } from '../../world/alliances/members';
import { mayMarch } from '../../world/departures';
import { worldOf } from '../../world/World';
import {
  chronicle,
  conquer,
  courtierBy,
  courtierOf,
  courtOf,
  enthrone,
  tendCourt,
} from '../../world/wars/court';
import * as mail from '../mail';
import * as decrees from './decrees';
import * as emperor from './emperor';
import * as offices from './offices';
import * as treasury from './treasury';

const OURS = 20002;
const MEDALS = 16;
const GOLD = 400_001;

let game: ReturnType<typeof playWith>;
/** Rulers whom nobody plays. */
let lord = 0;
/**
 * Filled before each test from the rulers at court: the first becomes lord, the rest go here.
 */
let others: number[] = [];
const world = () => worldOf(game.services, game.player);
/**
 * Asks as a client would, so the tests see the court as it is sent and get its present state at
 * each call.
 */
const court = () => game.ask('C2S_EmperorCityInfo', {}).EmperorCityData as Required<EmperorCityData>;
/**
 * Puts the player on the throne directly, for tests that aren't about winning it.
 */
const reign = () => enthrone(courtOf(world()), courtierOf(game.player));

beforeEach(() => {
  // The clock is faked before the game is set up, so that timers started by the game also follow
  // advanceTimersByTime.
  vi.useFakeTimers();
  // An hour into the peace between two wars.
  vi.setSystemTime(3 * 3_600_000 * 170_000 + 2 * 3_600_000);
  game = playWith([mail, emperor, offices, treasury, decrees], {
    UserID: 100_001,
    Name: 'Mira',
    GangId: OURS,
    GangCode: 'LOT',
  });
  game.user.Tokens[MEDALS] = 5000;
  [lord = 0, ...others] = Object.keys(court().PosList).map(Number);
});
afterEach(() => {
  vi.useRealTimers();
});

test('the leader of those who won the city crowns whom he likes, once', () => {
  const crown = (TUid: number) => game.ask('C2S_EmperorCitySetCur', { Pos: EMPEROR, TUid }).Ret;
  postOf(game.player).position = GangPosition.Owner;
  expect(crown(lord), 'somebody reigns').toBe(0);
  // A conquest leaves the throne open: Set is 0 until the leader of the winning alliance has
  // chosen.
  conquer(world(), courtierOf(game.player));
  expect(court().OwnerCur).toMatchObject({ Set: 0, GId: OURS });
  postOf(game.player).position = GangPosition.Elders;
  expect(crown(lord), 'not the leader').toBe(0);
  postOf(game.player).position = GangPosition.Owner;
  // The next war begins in an hour and lasts another. Two hours and a second therefore lie just
  // behind its end, and the right to choose from the earlier conquest is gone.
  vi.advanceTimersByTime(2 * 3_600_000 + 1000);
  expect(crown(lord), 'the next war has come and gone').toBe(0);
  conquer(world(), courtierOf(game.player));
  // The first choice settles the matter. The second is refused although it comes from the same
  // leader.
  expect([crown(lord), crown(100_001)]).toEqual([1, 0]);
  expect(court()).toMatchObject({ OwnerCur: { Set: 1, UId: lord }, PosList: { [lord]: { Pos: EMPEROR } } });
  expect(court().OwnerLogs).toHaveLength(3);
});

test('whoever won the city reigns if his leader hasn’t chosen anybody after an hour', () => {
  postOf(game.player).position = GangPosition.Owner;
  const ally = game.welcome({ UserID: 100_002, Name: 'Bo', GangId: OURS, GangCode: 'LOT' });
  postOf(ally).position = GangPosition.People;
  // The war has just ended.
  vi.setSystemTime(3 * 3_600_000 * 170_001 + 3_600_000);
  // The answer isn't used. The request lets the court take notice of the new hour before the city
  // is conquered.
  court();
  conquer(world(), courtierOf(ally));
  // 3500 seconds are still within the hour that the leader has, and the 110 added below make 3610.
  // Until then the conqueror is named as owner, but with Set 0.
  vi.advanceTimersByTime(3_500_000);
  expect(court().OwnerCur).toMatchObject({ Set: 0, UId: 100_002 });
  vi.advanceTimersByTime(110_000);
  expect(court()).toMatchObject({
    OwnerCur: { Set: 1, UId: 100_002 },
    PosList: { 100002: { Pos: EMPEROR } },
  });
});

test('an office has one holder, rests after it was given, and is the emperor’s to give', () => {
  const office = (Pos: number, TUid: number, Do: 0 | 1) =>
    game.ask('C2S_EmperorCityPos', { Pos, TUid, Do }).Ret;
  // Nobody may give offices before he reigns, so the same request fails here and works below.
  expect(office(3, lord, 1)).toBe(0);
  reign();
  // The emperor can't take office 3 himself, nor give his own away.
  expect([office(3, 100_001, 1), office(EMPEROR, lord, 1), office(3, lord, 1)]).toEqual([0, 0, 1]);
  // Office 3 was given a moment ago and has to rest, so another ruler can't have it. Its holder
  // can still be moved to office 4, which takes him out of 3.
  expect([office(3, others[0] ?? 0, 1), office(4, lord, 1)], 'the first rests').toEqual([0, 1]);
  expect(court().PosList[lord]?.Pos).toBe(4);
  // The second removal finds nobody in the office and is refused.
  expect([office(4, lord, 0), office(4, lord, 0)]).toEqual([1, 0]);
});

test('gifts and the box are handed out within their limits, and nobody gets a gift twice', () => {
  const give = (Gift: number, TUid: number) => game.ask('C2S_EmperorCityGift', { Gift, TUid }).Ret;
  const handOut = (...Res: ItemPair[]) => game.ask('C2S_EmperorCityDayBox', { Res, TUid: 100_001 }).Ret;
  reign();
  expect(
    others.slice(0, 4).map((one) => give(1, one)),
    'there are three',
  ).toEqual([1, 1, 1, 0]);
  // This ruler already has gift 1, which rules out a gift of the other kind too.
  expect(give(2, others[0] ?? 0)).toBe(0);

  const held = () => court().Box.find(([item]) => item === GOLD)?.[1];
  const before = held() ?? 0;
  // Nothing at all, a negative amount, one more than the box holds, and the same item listed
  // twice. The last is refused although the box holds more than both together.
  for (const wrong of [
    [],
    [[GOLD, -5]],
    [[GOLD, before + 1]],
    [
      [GOLD, 1],
      [GOLD, 1],
    ],
  ] as ItemPair[][])
    expect(handOut(...wrong)).toBe(0);
  expect(handOut([GOLD, 1000])).toBe(1);
  expect([held(), court().BoxUserMap[100_001]]).toEqual([before - 1000, 1000]);
  // What is handed out reaches the player by mail, and the box notes how much he got.
  expect(game.pushed.map(([name]) => name)).toContain('S2C_MailNew');
});

test('the people pay for a policy, whatever is too much fills the treasury; it’s in force until it lapses', () => {
  const issue = (GCZL: number, Do: 0 | 1, TUid = 0) =>
    game.ask('C2S_EmperorCityGCZL', { GCZL, Do, TUid }).Ret;
  const donate = (Money: number, GCZL = 0) => game.ask('C2S_EmperorCityMoney', { Money, GCZL }).Ret;
  reign();
  const treasury = court().Money;
  // The people can't pay for a policy before it has been issued, so the first 200 are refused and
  // cost nothing.
  expect([donate(200, Matter.Harvest), issue(Matter.Harvest, 0), donate(2000, Matter.Harvest)]).toEqual([
    0, 1, 1,
  ]);
  expect(court().GCZLMap[Matter.Harvest]).toMatchObject({ State: 0, Money: 2000, MaxMoney: 3000 });
  expect(donate(2000, Matter.Harvest)).toBe(1);
  // The policy lacked 1000 of its 3000, so half of the second 2000 goes into the treasury. The
  // player has paid 4000 of his 5000 medals.
  expect([court().Money, game.user.Tokens[MEDALS]]).toEqual([treasury + 1000, 1000]);
  // With 1000 medals left 2000 are too many, and neither zero nor a negative gift is taken.
  expect([donate(2000), donate(0), donate(-5)]).toEqual([0, 0, 0]);
  expect(issue(Matter.Roads, 1), 'another one is in force').toBe(0);
  const speed = game.user.Attr.ResSpeed ?? 0;
  tendCourt(world());
  // The bonus reaches the player's attributes when the court is tended. After it has lapsed, the
  // same call takes it away again.
  expect(game.user.Attr.ResSpeed).toBe(speed + 1000);
  vi.setSystemTime(Date.now() + 13 * 3_600_000);
  tendCourt(world());
  expect([game.user.Attr.ResSpeed, court().GCZLMap]).toEqual([speed, {}]);
  // The rank counts all 4000, including the part that went into the treasury.
  expect(game.ask('C2S_EmperorCityMoneyRank', {}).UserRank).toMatchObject([{ N: 'Mira', V: 4000 }]);
});

test('a war for the throne begins and ends with one word to everybody each', () => {
  const HOUR = 3_600_000;
  // The court has to exist before the war begins, or there would be no earlier state for the
  // change to show against.
  courtOf(world());
  vi.advanceTimersByTime(HOUR - 30_000);
  // Clears the news half a minute before the war. The checks then fall 30 seconds into it, 30
  // seconds before its end and 30 seconds after it.
  game.pushed.length = 0;
  const told = () => game.news('S2C_NEmperorCityUpdate').length;
  vi.advanceTimersByTime(60_000);
  expect(told()).toBe(1);
  vi.advanceTimersByTime(HOUR - 60_000);
  expect(told()).toBe(1);
  vi.advanceTimersByTime(60_000);
  expect(told()).toBe(2);
});

test('trouble that many have paid for stops the decrees that it names', () => {
  reign();
  const stir = () => game.ask('C2S_EmperorCityDLPH', { DLPH: 2, Money: 50 }).Ret;
  const arrest = () => game.ask('C2S_EmperorCityGCZL', { GCZL: Matter.HouseArrest, Do: 1, TUid: lord }).Ret;
  // Forty payments of 50 make 2000 and fill the trouble. It takes no more after that, and the
  // arrest is refused while it lasts.
  for (let i = 0; i < 40; i++) expect(stir()).toBe(1);
  expect([stir(), arrest()]).toEqual([0, 0]);
  // Two hours and a second also carry the clock past the war that starts in between, during which
  // the court couldn't decide anything.
  vi.setSystemTime(Date.now() + 2 * 3_600_000 + 1000);
  const treasury = court().Money;
  // The two arrests cost the treasury 1500 together, since the second one is refused and takes
  // nothing.
  expect([arrest(), arrest(), court().Money]).toEqual([1, 0, treasury - 1500]);
  expect(court().GCZLLog.at(-1)).toMatchObject({ UName: 'Mira', TUName: courtierBy(world(), lord)?.UName });
});

test('who is under house arrest sends nobody out until it lapses', () => {
  const now = () => Math.floor(Date.now() / 1000);
  // Decrees count in seconds, while setSystemTime wants milliseconds.
  const KeepTime = now() + 3600;
  expect(mayMarch(world(), game.player)).toBe(true);
  // The decree is written straight into the court's record, so no emperor and no treasury are
  // needed here.
  courtOf(world()).GCZLMap[Matter.HouseArrest] = {
    Id: Matter.HouseArrest,
    State: 1,
    Money: 0,
    MaxMoney: 0,
    TUid: 100_001,
    KeepTime,
    CDTime: KeepTime,
  };
  expect(mayMarch(world(), game.player)).toBe(false);
  // At exactly KeepTime the arrest is already over.
  vi.setSystemTime(KeepTime * 1000);
  expect(mayMarch(world(), game.player)).toBe(true);
});

test('while there is war for the throne the court decides nothing, but takes what it’s given', () => {
  reign();
  // The policy is issued and paid into during peace, so the requests below are refused because of
  // the war and not for want of a policy.
  expect(game.ask('C2S_EmperorCityGCZL', { GCZL: Matter.Harvest, Do: 0, TUid: 0 }).Ret).toBe(1);
  expect(game.ask('C2S_EmperorCityMoney', { Money: 200, GCZL: Matter.Harvest }).Ret).toBe(1);
  // From two hours into the round this leads to the very second at which the next war begins.
  vi.setSystemTime(Date.now() + 3_600_000);
  const answers = [
    game.ask('C2S_EmperorCityGCZL', { GCZL: Matter.Favour, Do: 1, TUid: lord }),
    game.ask('C2S_EmperorCityGCZLSwap', { OldGCZL: Matter.Harvest, NewGCZL: Matter.Roads }),
    game.ask('C2S_EmperorCityGCZLOtherUse', { GCZL: Matter.Harvest, HSJY: 0 }),
    game.ask('C2S_EmperorCityGCZLOtherUse', { GCZL: 0, HSJY: Matter.BlackMarket }),
    game.ask('C2S_EmperorCityDayBox', { Res: [[GOLD, 1]], TUid: lord }),
    game.ask('C2S_EmperorCityResAdd', { Type: 1 }),
    game.ask('C2S_EmperorCityNotice', { Notice: 'To arms!' }),
  ];
  expect(answers.map(({ Ret }) => Ret)).toEqual([0, 0, 0, 0, 0, 0, 0]);
  // Gifts to the treasury are still taken during the war.
  expect(game.ask('C2S_EmperorCityMoney', { Money: 200, GCZL: 0 }).Ret).toBe(1);
});

test('each day brings the same into the box, whatever was given away', () => {
  reign();
  const held = () => court().Box.find(([item]) => item === GOLD)?.[1] ?? 0;
  const first = held();
  // Half is given away first. If the box were merely filled up again each day, it would hold the
  // first amount, not that and the half left over.
  expect(game.ask('C2S_EmperorCityDayBox', { Res: [[GOLD, first / 2]], TUid: lord }).Ret).toBe(1);
  for (const days of [1, 2]) {
    vi.setSystemTime(Date.now() + 24 * 3_600_000);
    tendCourt(world());
    // With 1000 at first, 500 stay after the gift, 1500 are there a day later and 2500 after two
    // days.
    expect(held()).toBe(first / 2 + days * first);
  }
});

test('chronicles keep the latest: everybody hears all of them at each change', () => {
  const entries: number[] = [];
  // Entries are added at the end and the oldest are dropped, so 99 of them leave 50, with 99 as
  // the last.
  for (let i = 1; i <= 99; i++) chronicle(entries, i);
  expect([entries.length, entries.at(-1)]).toEqual([50, 99]);
});
