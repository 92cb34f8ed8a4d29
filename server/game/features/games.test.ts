// A game of the hall is paid once, and only for what could have been done in its time.
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { owned } from '../purse';
import { playWith } from '../testing';
import * as games from './games';

const [CARDS, BALL] = [1, 2];
const [COIN, LANTERN] = [400008, 400009];

// A fixed start makes days and passed seconds repeatable; 86,400 seconds later it's the same hour
// of the next day.
beforeEach(() => void vi.useFakeTimers({ now: new Date('2030-05-01T10:00:00+08:00') }));
afterEach(() => void vi.useRealTimers());

const wait = (seconds: number): void => void vi.advanceTimersByTime(seconds * 1000);

/**
 * With no coins, only free plays can be begun.
 */
function beginWith(coins: number) {
  const game = playWith([games]);
  game.user.Bags = { 1: { ProData: [COIN, coins], Bind: 0 } };
  const start = (Id: number, PlayNum: number) => game.ask('C2S_CircusTroupeStart', { Id, PlayNum, Flag: 0 });
  const end = (Id: number, Point: number, Ex: number) => game.ask('C2S_CircusTroupeEnd', { Id, Point, Ex });
  return { ...game, start, end };
}

// Two plays are free here and each further one costs a coin. Eight would need six coins, and there
// are three; four need two, which leaves one.
test('plays cost coins when none is free, and each of them wins; a day brings new ones', () => {
  const { player, start, end } = beginWith(3);
  expect(start(CARDS, 8)).toMatchObject({ Ret: 0, Node: { Free: 0, Play: 0 } });
  expect(start(CARDS, 4)).toMatchObject({ Ret: 1, Node: { Free: 2, Play: 2 } });
  expect(owned(player, COIN)).toBe(1);
  const before = owned(player, LANTERN);
  wait(104);
  const reply = { Ret: 1, PlayNum: 4, Log: 220 };
  expect(end(CARDS, 220, 11)).toMatchObject(reply);
  // The answer was lost, so the same is told again.
  expect(end(CARDS, 220, 11)).toMatchObject(reply);
  // The game ended with its payment, and these figures differ from the paid ones, so it's not
  // taken for a repeated question.
  expect(end(CARDS, 300, 15).Ret).toBe(0);
  expect(owned(player, LANTERN) - before).toBe(4 * 20);
  // The free plays are used up, and one coin doesn't pay for two.
  expect(start(CARDS, 2).Ret).toBe(0);
  wait(86_400);
  expect(start(CARDS, 2)).toMatchObject({ Ret: 1, Node: { Free: 2, Play: 0 } });
});

// A pair is worth 20 points and two can be turned in a second. After 3 seconds, with 2 of
// leniency, 10 pairs are possible but not 11; and 10 pairs make 200 points, not 400.
test.each([
  ['more pairs than the time allows', CARDS, 3, 220, 11],
  ['points without pairs', CARDS, 103, 400, 10],
  ['more pairs than anybody can turn', CARDS, 103, 20 * 201, 201],
  ['odd points', BALL, 63, 901, 2],
  ['another game', BALL, 63, 400, 1],
])('what can’t be is refused: %s', (_, game, seconds, points, figure) => {
  const { user, start, end } = beginWith(0);
  // The last case begins the cards but ends the other game.
  start(points === 400 && game === BALL ? CARDS : game, 1);
  wait(seconds);
  expect(end(game, points, figure).Ret).toBe(0);
  expect(user.CircusTroupeLog).toEqual({});
});

test('at midnight the best of the day are paid by mail, once', () => {
  const { user, news, start, end, ask } = beginWith(0);
  const ranks = () => ask('C2S_CircusTroupeRank', { Id: CARDS })['Arrs'];
  const mails = () => news('S2C_MailEvent').length;
  expect(ranks().some(({ U }) => U === user.UserID)).toBe(false);
  start(CARDS, 1);
  wait(104);
  end(CARDS, 2000, 100);
  // 100 pairs make 2000 points. Luck gives the rulers whom nobody plays at most 19 pairs, or 380
  // points, so he must be first.
  expect([ranks()[0], mails()]).toMatchObject([{ U: user.UserID, V: 2000 }, 0]);
  wait(86_400);
  expect(mails()).toBe(1);
  expect(ranks().some(({ U }) => U === user.UserID)).toBe(false);
  // He hasn't played on the second day, so its end brings no further mail.
  wait(86_400);
  expect(mails()).toBe(1);
});
