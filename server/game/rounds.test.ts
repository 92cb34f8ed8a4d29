// Whatever comes again pays once each time, and to everybody who has earned it: also to who fights at sea when it ends, and
// to who returns only when the next round has begun.
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { GameRequests } from '#protocol/catalogue';
import type { ItemPair, Result } from '#protocol/common';
import { TokenType } from '#protocol/records/item';
import { TaskState } from '#protocol/records/task';
import type { Feat } from '../../content/activities/form';
import { SCUFFLE } from '../../content/war/tables';
import * as calendar from './features/activities/calendar';
import * as chests from './features/activities/chests';
import * as contests from './features/activities/contests';
import * as divination from './features/activities/divination';
import * as goals from './features/activities/goals';
import * as pass from './features/activities/pass';
import * as scores from './features/activities/scores';
import { partOf } from './features/activities/teamParts';
import * as teamTasks from './features/activities/teamTasks';
import * as wheel from './features/activities/wheel';
import * as hunting from './features/alliance/hunting';
import * as emperor from './features/emperor/emperor';
import * as treasury from './features/emperor/treasury';
import * as famousCities from './features/famousCities';
import * as games from './features/games';
import * as mail from './features/mail';
import * as ruinsTrial from './features/ruinsTrial';
import * as war from './features/war';
import * as worldBoss from './features/worldBoss';
import { now, type Player } from './players';
import { owned } from './purse';
import { playWith } from './testing';
import { homeWorldOf } from './world/World';
import { deedsIn, visitOf } from './world/wars/dragon';
import { grant, NEEDED } from './world/wars/famousCities';
import { trialsOn } from './world/wars/ruinsTrial';

/**
 * Lengths and waits are in seconds, as `now()` counts them, while `MONDAY` and the fake clock go
 * by milliseconds.
 */
const HOUR = 3600;
const DAY = 24 * HOUR;
const WEEK = 7 * DAY;
/** A Monday at midnight by the servers' own clock. Dragons and rounds for the cities begin then, too. */
const MONDAY = Date.UTC(2024, 5, 2, 16);

const FEATURES = [
  ...[calendar, chests, contests, divination, goals, pass, scores, teamTasks, wheel],
  ...[hunting, emperor, treasury, famousCities],
  ...[games, mail, ruinsTrial, war, worldBoss],
];
const ALLIANCE = { GangId: 20_002, GangName: 'Lotus', GangCode: 'LOT' };

/**
 * All four are made anew before each test. The tables below are built earlier, when the module
 * loads, so their functions must read these variables when they are called and not before.
 */
let game: ReturnType<typeof playWith>;
let mira: Player;
let bo: Player;
let ann: Player;

beforeEach(() => {
  // The clock is set before the game is made, so that the game starts on the Monday from which the
  // tests reckon their rounds.
  vi.useFakeTimers({ now: MONDAY });
  game = playWith(FEATURES, { UserID: 100_001, Name: 'Mira', ...ALLIANCE });
  mira = game.player;
  bo = game.welcome({ UserID: 100_002, Name: 'Bo', ...ALLIANCE });
  ann = game.welcome({ UserID: 100_003, Name: 'Ann', ...ALLIANCE });
  // Nobody is ranked for what he has from the start.
  for (const one of [mira, bo, ann]) one.user.Power.Sum = 0;
  home();
  wait(1);
});
afterEach(() => {
  // This also undoes the fixed `Math.random` of the last test below.
  vi.useRealTimers();
  vi.restoreAllMocks();
});

/** What each second brings happens at the end of it. */
function wait(seconds: number): void {
  // Setting the clock runs no timers, it only moves the date. After `wait(104)` the date is 104 s
  // later, but timers have run for just the last second. So weeks pass quickly, and whatever the
  // game does each second must cope with the jump.
  vi.setSystemTime(Date.now() + (seconds - 1) * 1000);
  vi.advanceTimersByTime(1000);
}

const home = () => homeWorldOf(game.services, mira);
/** Any request: only with one does the server know that somebody is there. */
const look = (one: Player): void => game.as(one).did('C2S_MailList', {}, {});

interface Returning {
  /** Seconds from one round to the next, and after which it's over. */
  length: number;
  /**
   * Counted from the beginning of the round and not longer than `length`. Letters are expected 5 s
   * after it.
   */
  ends: number;
  /** The title of what pays. */
  mail: string;
  /** In each round, if there are several. */
  mails?: number;
  /** Everybody gets the same. */
  isShared?: boolean;
  /** The first earns most. */
  earn?(one: Player, place: number, begins: number): void;
  /** What ends it, if time doesn't. */
  end?(): void;
}

/**
 * 6.75 days after Monday's midnight is Sunday at 18:00, which leaves six hours before the next
 * round.
 */
const WEEKLY = { length: WEEK, ends: 6.75 * DAY };

const RETURNING: Record<string, Returning> = {
  'the contests of the week': {
    ...WEEKLY,
    mail: 'activity.mail.ranks',
    mails: 4,
    // Places count from 0. Mira reports 3000 of each feat, Bo 2000 and Ann 1000, and power falls
    // by one from place to place, so that the order is the same in each contest.
    earn(one, place) {
      one.user.Power.Sum = 9e9 - place;
      for (const feat of ['recruit', 'train'] as const)
        calendar.report(one, { feat, count: 3000 - 1000 * place }, game.push);
      look(one);
    },
  },
  'the oracle': {
    ...WEEKLY,
    mail: 'activity.mail.oracle',
    // The points are written straight into the progress: 500, 499 and 498. Were the activity not
    // found, they would go into an object that is thrown away, and the missing letter would fail
    // the test.
    earn(one, place) {
      const oracle = calendar.findActivity(one, 2701);
      const progress = oracle && calendar.progressOf(one, oracle);
      Object.assign(progress?.InNode ?? {}, { InV: [500 - place, 1] });
    },
  },
  'the chest of a team': {
    ...WEEKLY,
    mail: 'activity.mail.team',
    isShared: true,
    // Mira comes first and founds the team that the others join by her id. `TeamID` is a function
    // because the id exists only after her request: it has to be read again for the last one. The
    // task is set to done by hand, so that each can report it at once.
    earn(one, place) {
      const { ask } = game.as(one);
      const SwitchId = '2901';
      const TeamID = () => mira.user.ActivityCommMap[42]?.List?.[SwitchId]?.Str ?? '';
      const invitation = { SwitchId, TeamID: TeamID(), SUId: mira.user.UserID, ChatId: '', Do: 1, Flag: 0 };
      if (place === 0) ask('C2S_ActivityTeamTaskCreate', { SwitchId });
      else ask('C2S_ActivityTeamTaskOneAddDo', invitation as never);
      Object.assign(partOf(one).Task, { Id: 1, Do: TaskState.Done });
      ask('C2S_ActivityTeamTaskOk', { SwitchId, TeamID: TeamID(), TaskId: 1, Do: 1 });
    },
  },
  'the dragon': {
    length: 2 * HOUR,
    ends: 1.75 * HOUR,
    mail: 'dragon.mail',
    // Adds 900, 800 and 700. Without a visit nothing is added, and the count of letters fails
    // later.
    earn(one, place) {
      const visit = visitOf(home());
      if (visit) deedsIn(visit, one).damage += 900 - 100 * place;
    },
  },
  'the ruins': {
    length: DAY,
    ends: DAY,
    mail: 'ruins.mail.ranks',
    // `begins` picks the trials of this round's day. In each of them the three get 90, 80 and 70
    // points.
    earn(one, place, begins) {
      game.as(mira).ask('C2S_RuinsProbeStart', {});
      for (const trial of trialsOn(home(), begins)) trial.points[one.user.UserID] = 90 - 10 * place;
    },
  },
  'the games': {
    length: DAY,
    ends: DAY,
    mail: 'game.mail',
    // Each game moves the clock by 104 s, so the round is over five minutes old when the third
    // player is done. The test therefore reckons its next wait from `now()`.
    earn(one, place) {
      game.as(one).ask('C2S_CircusTroupeStart', { Id: 1, PlayNum: 1, Flag: 0 });
      wait(104);
      game.as(one).ask('C2S_CircusTroupeEnd', { Id: 1, Point: 2000 - 20 * place, Ex: 100 - place });
    },
  },
  'the hunt': {
    length: DAY,
    ends: DAY,
    mail: 'alliance.mail.hunt',
    earn(one, place) {
      game.as(one).ask('C2S_HuntingStart', { CId: 0 });
      game.as(one).ask('C2S_HuntingEnd', { Point: 1500 - 100 * place });
    },
  },
  'gifts for the throne': {
    length: 3 * HOUR,
    ends: 2 * HOUR,
    mail: 'court.donors',
    // The purse is set to 300 and not added to, so both rounds start alike: Mira gives all of it,
    // Bo 200 and Ann 100.
    earn(one, place) {
      one.user.Tokens[TokenType.EmperorCityMoney] = 300;
      game.as(one).ask('C2S_EmperorCityMoney', { Money: 300 - 100 * place, GCZL: 0 });
    },
  },
  'a famous city': {
    length: 2 * HOUR,
    ends: 0.2 * HOUR,
    mail: 'mail.city.taken',
    isShared: true,
    // Nobody earns anything here beforehand: the city falls to Mira once the time has passed, and
    // her whole alliance is expected to get the same letter.
    end: () => grant(home(), mira, 1, NEEDED),
  },
};

/**
 * Whoever has had no letter yet may have no `mails` at all, which counts as none.
 */
const lettersTo = ({ features }: Player) =>
  Object.values((features['mails'] ?? {}) as Record<string, { title: { Title: string }; items: ItemPair[] }>);
/**
 * One entry for each letter of that title, even if it holds nothing, so the length of the list is
 * the number of letters.
 */
const won = (one: Player, mailed: string): ItemPair[][] =>
  lettersTo(one).flatMap(({ title, items }) => (title.Title === mailed ? [items] : []));

// Two rounds are played, and each ruler meets their end in another way: Mira at home, Bo at sea,
// Ann away until the next round has begun.
test.each(Object.entries(RETURNING))('%s', (_, row) => {
  const { length, ends, mails = 1 } = row;
  const prizes = (...rulers: Player[]) => rulers.map((one) => won(one, row.mail));
  for (let round = 0; round < 2; round++) {
    const begins = MONDAY / 1000 + round * length;
    for (const [place, one] of [mira, bo, ann].entries()) {
      look(one);
      row.earn?.(one, place, begins);
    }
    // He leaves only after he has earned his place, and stays at sea until the next round has
    // begun.
    expect(game.as(bo).ask('C2S_CrossWarJoin', { CId: SCUFFLE }).Ret).toBe(1);
    wait(begins + ends + 5 - now());
    row.end?.();
    // Mira looks twice, as a second look must not pay again. Ann is left out on purpose: her next
    // request comes in the following round.
    for (const one of [mira, bo, mira]) look(one);
    for (const list of prizes(mira, bo)) expect(list).toHaveLength(mails * (round + 1));
    // Now the next round is 60 s old. Should these looks pay for the old one again, the exact
    // counts that follow would show it.
    wait(begins + length + 60 - now());
    for (const one of [mira, bo]) look(one);
    game.as(bo).ask('C2S_CrossWarExit', { CId: SCUFFLE });
  }
  look(ann);
  const firsts = prizes(mira, bo, ann).map((list) => {
    const first = list.slice(0, mails);
    // Exactly two rounds' worth of letters, with the same prizes in the same order. With four
    // mails a round that makes eight.
    expect(list).toEqual([...first, ...first]);
    return JSON.stringify(first);
  });
  // Three different prizes show that the places were told apart; a shared reward leaves a single
  // one.
  expect(new Set(firsts).size).toBe(row.isShared ? 1 : 3);
});

// ---- what is claimed ---------------------------------------------------------------------------------------------------

interface Claimed {
  length?: number;
  /** Seconds after which it can be claimed. */
  opens?: number;
  earn(one: Player): void;
  claim: [name: keyof GameRequests, request: object];
  /** In which it comes when the round ends unclaimed. Without one it's the letter with all that activities still owe. */
  mail?: string;
}

/**
 * Gives back a function, so that `game` is read only when a test runs.
 */
const does =
  (feat: Feat, count: number) =>
  (one: Player): void =>
    calendar.report(one, { feat, count }, game.push);

const CLAIMED: Record<string, Claimed> = {
  'a goal': {
    earn: does('train', 50),
    claim: ['C2S_ActivityCommAward', { SwitchId: '2201', AwardID: 220_104 }],
  },
  'a piece of the jigsaw': {
    earn: does('train', 20),
    claim: ['C2S_ActivityHZLHAward', { SwitchId: '2301', AwardID: 230_102 }],
  },
  'points for the queen': {
    earn: does('recruit', 10),
    claim: ['C2S_ActivityCZGAward', { SwitchId: '2401', AwardID: 240_102 }],
  },
  'a day of the best ruler': {
    earn: does('train', 6),
    claim: ['C2S_ActivityBestOwnerAward', { SwitchId: '2801', AwardID: 280_101 }],
  },
  'the box of the wheel': {
    // The money is set afresh in each round, and the ten turns bought here are the ten that the
    // claim names.
    earn(one) {
      one.user.Tokens[TokenType.Cash] = 540;
      game.as(one).ask('C2S_DZPBuy', { SwitchId: '2501', CId: '25011', Num: 10 });
    },
    claim: ['C2S_DZPGet', { SwitchId: '2501', CId: '25011', Times: 10 }],
  },
  'a level of the king’s manual': {
    earn(one) {
      one.user.Tokens[TokenType.Cash] = 1000;
      game.as(one).ask('C2S_ForbesBuy', { Flag: 0, SwitchId: '2601', Num: 1 });
    },
    claim: ['C2S_ForbesAward', { Flag: 0, SwitchId: '2601', AwardLev: 1 }],
  },
  'damage to the dragon': {
    length: 2 * HOUR,
    earn(one) {
      const visit = visitOf(home());
      if (visit) deedsIn(visit, one).damage += 2000;
    },
    claim: ['C2S_DragonComingScoreAward', { AwardID: 1 }],
    mail: 'dragon.mail.boxes',
  },
  'the chest of seven days': {
    // The day's own reward is claimed right away, while the chest has to wait for 6.8 days.
    earn(one) {
      does('train', 10)(one);
      game.as(one).ask('C2S_ActivityCommAward', { SwitchId: '2102', AwardID: 210_201 });
    },
    opens: 6.8 * DAY,
    claim: ['C2S_ActivityTaskNumAward', { SwitchId: '2120', AwardID: 212_001 }],
  },
};

test.each(Object.entries(CLAIMED))('%s is claimed once a round, and not in the next', (_, row) => {
  const claim = (one: Player) => (game.as(one).ask(row.claim[0], row.claim[1] as never) as Result).Ret;
  // Bo stays at sea through both rounds, so he also claims from there.
  game.as(bo).ask('C2S_CrossWarJoin', { CId: SCUFFLE });
  for (let round = 0; round < 2; round++) {
    for (const one of [mira, bo, ann]) {
      // Before anything is earned the claim must fail. In the second round this covers Ann too,
      // who earned in the first and never claimed: her right to it has lapsed.
      expect(claim(one)).toBe(0);
      row.earn(one);
    }
    const { length = WEEK, opens = 1 } = row;
    wait(opens);
    // The first claim pays and the second is refused.
    for (const one of [mira, bo]) expect([claim(one), claim(one)]).toEqual([1, 0]);
    // `opens` and this add up to `length`, so each pass begins at the same moment of its round.
    wait(length - opens);
  }
});

const REST = 'activity.mail.rest';

/** What he has, and what waits in his letters. */
function wealthOf(one: Player, items: readonly number[]): number[] {
  // Goods in letters aren't in the purse yet, so both are added: 5 owned and 3 in a letter make 8.
  const waiting = lettersTo(one).flatMap((letter) => letter.items);
  return items.map((item) =>
    waiting.reduce((sum, [id, amount]) => sum + (id === item ? amount : 0), owned(one, item)),
  );
}

test.each(Object.entries(CLAIMED))(
  '%s that nobody claims comes by mail, once a round',
  (_, { length = WEEK, opens = 1, mail = REST, ...row }) => {
    // Rewards drawn by chance come out alike for everybody; otherwise the wealth compared below
    // could differ.
    vi.spyOn(Math, 'random').mockReturnValue(0.5);
    game.as(bo).ask('C2S_CrossWarJoin', { CId: SCUFFLE });
    for (let round = 1; round <= 2; round++) {
      for (const one of [mira, bo, ann]) {
        look(one);
        row.earn(one);
      }
      wait(opens);
      // Only Ann claims. Mira and Bo let it lapse, and at this point Mira has no more than the
      // letters of earlier rounds.
      const reward = game.as(ann).ask(row.claim[0], row.claim[1] as never) as Result;
      expect([reward.Ret, won(mira, mail).length]).toEqual([1, round - 1]);
      wait(length - opens);
      for (const one of [mira, bo, ann, mira]) look(one);
      expect([mira, bo].map((one) => won(one, mail).length)).toEqual([round, round]);
      // Whoever was fastest at the dragon has more.
      if (mail !== REST) continue;
      // Only goods that came by letter are compared. An id listed twice does no harm, since both
      // sides go through the same list.
      const items = won(mira, mail).flatMap((pairs) => pairs.map(([item]) => item));
      // Who was paid by mail must end up with as much as Ann, who claimed.
      expect(wealthOf(mira, items)).toEqual(wealthOf(ann, items));
      expect(wealthOf(bo, items)).toEqual(wealthOf(ann, items));
    }
  },
);
