// The alliance's hunt: a few times a day, each hero once; points become food, and the best of a day get more of it.
import { starsOf } from '#data/heroes/stars';
import type { Time } from '#protocol/common';
import { TokenType } from '#protocol/records/item';
import { heroTables } from '../../../../content/heroes/heroes';
import { allianceTables } from '../../../../content/rules/alliance';
import settings from '../../../../content/settings/limits/alliance.json' with { type: 'json' };
import { huntingRate } from '../../../../src/data/heroes/huntingRate';
import type { Answers } from '../../answers';
import { giveAgain } from '../../battle/fights';
import { dayOf, hourOf } from '../../day';
import type { Done } from '../../deeds';
import { heroOf } from '../../heroes/rank';
import { kept, now, type Player } from '../../players';
import { earn, itemOf, pairsOf, pay } from '../../purse';
import { beginsAgain, noteReturn, type Startable } from '../../startAgain';
import { bookOf } from '../../world/alliances/memberBook';
import { alliesOf, membersOf } from '../../world/alliances/members';
import { homeWorldOf, type World } from '../../world/World';
import type { Services } from '../index';
import { reward } from '../mail';
import { stir } from './zeal';

const { DayMaxNum, PointToFood, Food, RoundTime, BaseArrowNum } = settings.Family.Hunting;
const { UnionHuntingMonster, UnionHuntingRankAward } = allianceTables;
const WHOLE_DAY = 24;
/** Seconds for the countdown and a slow line. */
const GRACE = 60;
/** No arrow brings more than three of the best. */
const BEST = 3 * Math.max(...UnionHuntingMonster.map(({ Score }) => Score));
/**
 * The base arrows plus, for each monster row, its Arrows times its Limit. Together with BEST it
 * sets the largest Point that C2S_HuntingEnd accepts, BEST * ARROWS.
 */
const ARROWS = BaseArrowNum + UnionHuntingMonster.reduce((sum, { Arrows, Limit }) => sum + Arrows * Limit, 0);

/** What a player has shot, by ids; of one day. */
interface Scores {
  /**
   * The day the points belong to. While it differs from today, closeDay still has that day to pay
   * out.
   */
  day: number;
  /**
   * By player id. Whoever has no entry counts as 0 and so stays out of the ranking.
   */
  points: Record<number, number>;
}

/**
 * One record per alliance, kept in the world under the alliance's id. A new one starts with
 * today's date, so closeDay has nothing to pay for it.
 */
const scoresOf = (world: World, id: number): Scores =>
  kept(world, `hunt${id}`, (): Scores => ({ day: dayOf(now()), points: {} }));

/** Rulers whom nobody plays hunt a little every hour. */
const byRuler = (id: number, hours: number): number => hours * (5 + (id % 11) * 2);

/**
 * Players are ranked by their stored points, the other members by byRuler, which needs no storage.
 * A ruler with id 15 makes 5 + (15 % 11) * 2 = 13 an hour, so 130 after ten hours and 312 for a
 * whole day. With 0 hours such rulers have 0 and are filtered out like players who haven't scored.
 */
function ranking(world: World, id: number, hours = hourOf(now())) {
  const { points } = scoresOf(world, id);
  const players = alliesOf(world, id).map(({ user }) => user.UserID);
  return membersOf(world, id)
    .map((member) => ({
      MemberId: member.Id,
      Name: member.Name,
      Head: member.Head,
      Position: member.Position,
      RankV: players.includes(member.Id) ? (points[member.Id] ?? 0) : byRuler(member.Id, hours),
    }))
    .filter(({ RankV }) => RankV > 0)
    .sort((a, b) => b.RankV - a.RankV);
}

/** At midnight the best are paid, and all begin anew. */
function closeDay(world: World, id: number): void {
  const scores = scoresOf(world, id);
  // This runs every second, so on the same day it must end here.
  if (scores.day === dayOf(now())) return;
  // The clock already shows the new day, so the hours are given as a whole day; the default would
  // rate the rulers by the first hour of the new one.
  for (const [i, { MemberId }] of ranking(world, id, WHOLE_DAY).entries()) {
    // Ranks count from 1 and both bounds belong to the row: index 0 is rank 1. A rank that no row
    // covers brings nothing.
    const row = UnionHuntingRankAward.find(({ MinNum, MaxNum }) => MinNum <= i + 1 && i + 1 <= MaxNum);
    // A ruler whom nobody plays keeps his rank but gets no mail, and the players behind him don't
    // move up.
    const player = alliesOf(world, id).find(({ user }) => user.UserID === MemberId);
    if (player && row) reward(player, 'alliance.mail.hunt', pairsOf(row.Award), world.push(player));
  }
  // Only after paying, since ranking reads these points. The new date is what keeps the next
  // second from paying again.
  Object.assign(scores, { day: dayOf(now()), points: {} });
}

interface Hunt extends Startable {
  /**
   * 0 stands for a hunt without a hero: it tires nobody and can be repeated up to the day's limit.
   */
  hero: number;
  /** Its end is heard so long; 0 once it has ended. */
  until: Time;
  /**
   * The last result and the Point it was given for, so that a repeated report can be answered
   * without paying twice.
   */
  ended?: { Point: number; answer: { Ret: number; Hero: number; ResultPoint: number } };
}

const huntOf = (player: Player) => kept(player, 'hunt', (): Hunt => ({ hero: 0, until: 0 }));

/** One that has ended begins no more. */
export function follow(player: Player, done: Done): void {
  const hunt = huntOf(player);
  noteReturn(hunt.until > 0 ? hunt : null, done);
}

/**
 * What the points are multiplied by. If heroOf finds no such hero the rate is 1, and a hero
 * missing from the table counts with quality 0.
 */
function rateOf(player: Player, id: number): number {
  const hero = heroOf(player, id);
  const quality = heroTables.Hero.find(({ Id }) => Id === id)?.Quality ?? 0;
  return hero ? huntingRate(hero.Lv, starsOf(hero.Star), quality) : 1;
}

export function everySecond(world: World): void {
  // The Set closes each alliance once, however many of its members play. Ids of 0 or less mean no
  // alliance.
  for (const id of new Set(world.citizens.map(({ user }) => user.GangId))) if (id > 0) closeDay(world, id);
}

export function answers(services: Services): Answers {
  return {
    C2S_HuntingStart(player, { CId }) {
      const { user } = player;
      const hunt = huntOf(player);
      const until = now() + RoundTime + GRACE;
      // The same hunt begun again after a lost line: only the deadline moves, and the day's count
      // stays as it is. It must come before the limits below, because a hunt that was the last of
      // the day would otherwise be refused.
      if (user.GangId > 0 && hunt.until > 0 && hunt.hero === CId && beginsAgain(hunt)) {
        hunt.until = until;
        return { Ret: 1, CId, HuntingNum: user.HuntingNum };
      }
      // A hero is tired once he has finished a hunt, or if the player doesn't have him. CId 0
      // passes both tests.
      const isTired = user.HuntingLs.includes(CId) || (CId > 0 && !heroOf(player, CId));
      if (user.GangId <= 0 || user.HuntingNum >= DayMaxNum || isTired)
        return { Ret: 0, CId, HuntingNum: user.HuntingNum };
      // The hunt is counted at its start, but the hero is marked as used only at its end. A hunt
      // that is never finished costs one of the day's hunts and leaves the hero free.
      user.HuntingNum++;
      Object.assign(hunt, { hero: CId, until, isMissed: undefined });
      return { Ret: 1, CId, HuntingNum: user.HuntingNum };
    },

    /** Each hunt ends once. Who lost the answer with his line gets the same one. */
    C2S_HuntingEnd(player, { Point }, push) {
      const { user } = player;
      const hunt = huntOf(player);
      // This has to stand before the checks below: an ended hunt has until 0, which they would
      // take for one that is too late.
      if (hunt.until === 0 && hunt.ended?.Point === Point) return giveAgain(hunt.ended.answer);
      // The points come from the client, so only whole numbers from 0 to the computed maximum are
      // taken.
      const isReal = Number.isInteger(Point) && Point >= 0 && Point <= BEST * ARROWS;
      if (user.GangId <= 0 || hunt.until < now() || !isReal) return { Ret: 0, Hero: 0, ResultPoint: 0 };
      const { hero: Hero } = hunt;
      // Closes the hunt before anything is paid. A second report then gets the stored answer if
      // its Point is the same, and a refusal if it isn't.
      hunt.until = 0;
      // Fractions are dropped: 75 points at a rate of 1.15 are 86.25 and count as 86.
      const ResultPoint = Math.floor(Point * rateOf(player, Hero));
      if (Hero > 0) user.HuntingLs.push(Hero);
      // The result goes to three places: the member's total in the book, tokens that C2S_HuntingEx
      // can spend, and the alliance's ranking. Spending tokens lowers neither of the other two.
      bookOf(player).HuntingDayPoint += ResultPoint;
      earn(player, [[itemOf(TokenType.Hunting), ResultPoint]], push);
      const world = homeWorldOf(services, player);
      const { points } = scoresOf(world, user.GangId);
      points[user.UserID] = (points[user.UserID] ?? 0) + ResultPoint;
      stir(world, user.GangId, 2);
      hunt.ended = { Point, answer: { Ret: 1, Hero, ResultPoint } };
      return hunt.ended.answer;
    },

    C2S_HuntingRank(player) {
      const { GangId } = player.user;
      return {
        Ret: GangId > 0 ? 1 : 0,
        List: GangId > 0 ? ranking(homeWorldOf(services, player), GangId) : [],
      };
    },

    /** All portions that the points are worth. */
    C2S_HuntingEx(player, _, push) {
      const book = bookOf(player);
      const { HuntingDayPoint } = book;
      // Only full portions are exchanged. If PointToFood were 100, then 250 points would make 2
      // portions, cost 200 and leave 50.
      const portions = Math.floor((player.user.Tokens[TokenType.Hunting] ?? 0) / PointToFood);
      // With no full portion pay isn't called at all, and the answer below reports the unchanged
      // totals.
      const isPaid = portions > 0 && pay(player, [[itemOf(TokenType.Hunting), portions * PointToFood]], push);
      if (!isPaid) return { Ret: 0, HuntingDayPoint, HuntingDayFood: book.HuntingDayFood, Award: [] };
      // Counts portions, not the amount of food they contain.
      book.HuntingDayFood += portions;
      const Award = pairsOf(Food, portions);
      earn(player, Award, push);
      return { Ret: 1, HuntingDayPoint, HuntingDayFood: book.HuntingDayFood, Award };
    },
  };
}
