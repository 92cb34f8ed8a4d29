// A week of activities: they open, count what players do, pay once, and begin anew.
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { TokenType } from '#protocol/records/item';
import type { UserData } from '#protocol/records/player';
import { playWith } from '../../testing';
import * as calendar from './calendar';
import * as chests from './chests';
import * as goals from './goals';
import * as packs from './packs';
import * as scores from './scores';

/**
 * Plays whole weeks against a faked clock and checks what activities count, pay and push. Each
 * test gets a fresh game from play, which begins the week's progress before the first request.
 * Time then moves in one of two ways: the system clock jumps, or setCalendar shifts this player's
 * calendar alone. Progress reacts to the next request, so tests usually enter again after a jump.
 */
const LOGINS = { id: 2001, family: 2 };
const DAY = 86_400_000;
/** A Monday by the servers' own clock. */
const MONDAY = Date.UTC(2024, 5, 3, 4);

beforeEach(() => void vi.setSystemTime(MONDAY));
// Gives the real clock back, so that a jump in one test doesn't reach the next.
afterEach(() => void vi.useRealTimers());

function play(changes: Partial<UserData> = {}) {
  const game = playWith([calendar, goals, chests, packs, scores], { ActivityCommMap: {}, ...changes });
  // Without this there would be no progress yet for stateOf to read.
  calendar.renew(game.player);
  return {
    ...game,
    jade: () => game.user.Tokens[TokenType.Cash] ?? 0,
    enter: () => game.did('C2S_JoinGame', {}, {}),
    // Goals are numbered within their activity: goal 2 of 2001 is 200102.
    stateOf: ({ id, family }: { id: number; family: number }, goal: number) =>
      game.user.ActivityCommMap[family]?.List?.[id]?.Datas?.[id * 100 + goal],
    // Ret is 1 when the reward is paid and 0 when it's refused.
    claim: (goal: number) =>
      game.ask('C2S_ActivityCommAward', { AwardID: LOGINS.id * 100 + goal, SwitchId: `${LOGINS.id}` })?.Ret,
  };
}

test('days on which somebody plays count once, and pay once', () => {
  const { enter, stateOf, claim, pushed } = play();
  enter();
  enter();
  expect(stateOf(LOGINS, 2)).toMatchObject({ Value: 1, AwardStatu: 0 });
  expect([claim(1), claim(1), claim(2)]).toEqual([1, 0, 0]);
  vi.setSystemTime(MONDAY + 2 * DAY);
  // Emptied in place, because the game goes on pushing into this same array.
  pushed.length = 0;
  enter();
  // Progress messages become the number of their family and others keep their name, so one list
  // shows both the order and how often a family was told.
  const told = pushed.map(([name, message]) => ('TypeStr' in message ? Number(message.TypeStr) : name));
  expect([told[0], told.filter((family) => family === LOGINS.family).length]).toEqual([
    'S2C_ActivitySwitch',
    1,
  ]);
  // Two days later it's still only the second day he plays: the day between doesn't count, and
  // goal 3 stays out of reach.
  expect([claim(2), claim(3)]).toEqual([1, 0]);
});

test('an activity opens, closes, gives what is due, and begins anew in the next week', () => {
  const { player, enter, stateOf, claim, pushed } = play();
  const activity = calendar.findActivity(player, LOGINS.id);
  if (!activity) throw new Error('The logins run from Monday on.');
  // Late on the seventh day the activity takes claims but no longer runs. Value stays 1 although
  // he enters, since progress hears of such deeds only while running.
  calendar.setCalendar(player, 6.8);
  enter();
  expect([calendar.phaseOf(player, activity), claim(1), stateOf(LOGINS, 2)?.Value]).toEqual([
    ...['claiming', 1],
    1,
  ]);
  // The round ends at day 7.0, which is 0.2 days after 6.8.
  expect(calendar.runningFor(player)[LOGINS.id]).toMatchObject({
    RewardTime: Date.now() / 1000 + 0.2 * 86_400,
  });

  pushed.length = 0;
  // Days count from the Monday of the current week, so 7.5 is noon on the next Monday. The new
  // round has progress of its own, and goal 1 pays again.
  calendar.setCalendar(player, 7.5);
  enter();
  expect(pushed[0]?.[0]).toBe('S2C_ActivitySwitch');
  expect([calendar.phaseOf(player, activity), claim(1), claim(1)]).toEqual(['running', 1, 0]);
});

test('the chest of the seven days fills with each reward, and opens once when they are over', () => {
  const { player, ask, enter, jade } = play();
  const firstDay = { SwitchId: '2101', AwardID: 210_101 };
  const chest = { SwitchId: '2120', AwardID: 212_001 };
  enter();
  // On Monday the first day's reward pays, while the chest and 2103 still refuse.
  expect([
    ask('C2S_ActivityCommAward', firstDay)?.Ret,
    ask('C2S_ActivityTaskNumAward', chest)?.Ret,
    ask('C2S_ActivityCommAward', { SwitchId: '2103', AwardID: 210_301 })?.Ret,
  ]).toEqual([1, 0, 0]);
  calendar.setCalendar(player, 6.8);
  const before = jade();
  // Elements are evaluated in order, so jade() is read after both attempts: a gain of 10 shows
  // that the second one paid nothing.
  expect([
    ask('C2S_ActivityTaskNumAward', chest),
    ask('C2S_ActivityTaskNumAward', chest)?.Ret,
    jade() - before,
  ]).toEqual([
    {
      Ret: 1,
      Reward: [
        [120_011, 1],
        [420_001, 10],
      ],
    },
    0,
    10,
  ]);
});

test('packs are exchanged as often as they say, from a VIP level on, and only for the full price', () => {
  const { user, ask } = play({ Vip: 0, Bags: { 1: { ProData: [110_301, 54], Bind: 0 } } });
  const exchange = (AwardID: number) => ask('C2S_ActivityVipAward', { SwitchId: '2121', AwardID })?.Ret;
  // For 5 lanterns ten times; for 15 from VIP 1 on.
  expect([exchange(212_104), ...Array.from({ length: 11 }, () => exchange(212_101))]).toEqual([
    0,
    ...Array(10).fill(1),
    0,
  ]);
  expect(user.Bags[1]?.ProData).toEqual([110_301, 4]);
});

test('deeds bring points, points bring rewards, and the rank among all others brings a mail in the end', () => {
  const { did, ask, user, player, news, enter } = play();
  const claim = (goal: number) =>
    ask('C2S_ActivityCZGAward', { SwitchId: '2401', AwardID: 240_100 + goal })?.Ret;
  expect(claim(1)).toBe(0);
  did('C2S_HeroGet', { Ten: 1 }, { Ret: 1 });
  expect([user.ActivityCommMap[48]?.List?.[2401]?.InNode?.InV, claim(2), claim(2), claim(3)]).toEqual([
    [200],
    1,
    0,
    0,
  ]);

  const ranking = () => ask('C2S_ActivitySwitchDInfo', { SwitchId: '2401' });
  // With the one above that makes 50 deeds of 200 points, hence the 10,000 below.
  for (let i = 1; i < 50; i++) did('C2S_HeroGet', { Ten: 1 }, { Ret: 1 });
  const first = { SelfRank: [0], Arrs: [expect.arrayContaining([expect.objectContaining({ V: 10_000 })])] };
  expect(ranking()).toMatchObject(first);
  calendar.setCalendar(player, 6.8);
  enter();
  // The week is noted as closed on the first entry, so the second brings no other mail.
  enter();
  expect(news('S2C_MailNew')).toHaveLength(1);
  // A deed after closing adds no points, so the ranking stays at 10,000.
  did('C2S_HeroGet', { Ten: 1 }, { Ret: 1 });
  expect(ranking()).toMatchObject(first);
});
