// The trial at the ruins: waves come for each member; who withstands them earns points, who loses twice is out.
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ArmType } from '#protocol/records/battle';
import { MarchType } from '#protocol/records/world';
import { troopRow } from '../../../../content/city/troops';
import * as mail from '../../features/mail';
import * as ruinsTrial from '../../features/ruinsTrial';
import * as marches from '../../features/world/marches';
import * as world from '../../features/world/world';
import { giveTroops, playWith } from '../../testing';
import { allianceSeats } from '../alliances/alliances';

/** A Tuesday morning by the servers' own clock. */
const MORNING = Date.UTC(2024, 5, 4, 4);
/**
 * In milliseconds, as the fake timers count; the trial itself reckons in seconds, so its rest of
 * 60 is one MINUTE here and its pause of 180 is three.
 */
const MINUTE = 60_000;

let game: ReturnType<typeof playWith>;

// The clock is faked and set before the world is made, so that each test begins at the same second
// of the same day.
beforeEach(() => {
  vi.useFakeTimers();
  vi.setSystemTime(MORNING);
  const { Id: GangId = 0, Name: GangName, Code: GangCode } = allianceSeats[0]?.gang ?? {};
  game = playWith([world, marches, mail, ruinsTrial], { UserID: 100_001, GangId, GangName, GangCode });
  game.user.MainCity.List = {};
});
afterEach(() => {
  vi.useRealTimers();
});

const defend = (soldiers: number): void => giveTroops(game.player, troopRow(ArmType.Infantry, 6), soldiers);
const begin = () => game.ask('C2S_RuinsProbeStart', {}).Ret;
const state = () => game.ask('C2S_RuinsProbeInfo', {});
const score = () => game.ask('C2S_RuinsProbeScore', {});

test('it begins once a day; a strong city earns the points of each wave, and its rank', () => {
  defend(20);
  // The array is filled from left to right: the state is asked before anything has begun, the
  // first start succeeds, and the second finds the alliance's trial of the same day and is
  // refused.
  expect([state().Flag, begin(), begin()]).toEqual([0, 1, 0]);
  expect(state()).toMatchObject({ Flag: 1, StepEd: 0, NextTime: MORNING / 1000 + 60 });
  vi.advanceTimersByTime(MINUTE);
  expect(game.news('S2C_FlashScreenAdd').at(-1)).toMatchObject({
    March: { Type: MarchType.RuinsProbe, ULv: 1 },
  });
  // This makes 3.9 minutes since the start. The second wave sets out at 1 + 3 = 4 minutes, so only
  // the first has fought: 10 points times wave number 1 is 10, for him and for his alliance alike.
  vi.advanceTimersByTime(2.9 * MINUTE);
  expect(state()).toMatchObject({ StepEd: 1, Dead: 0 });
  expect(score()).toMatchObject({ ScoreSelf: 10, ScoreGang: 10 });
  const { UserRank, GangRank } = game.ask('C2S_RuinsProbeRank', {});
  expect([UserRank, GangRank]).toMatchObject([[{ U: 100_001, V: 10 }], [{ SumPower: 10 }]]);

  // A day later the opening time is another one, so yesterday's trial no longer stands in the way
  // of a new one.
  vi.advanceTimersByTime(24 * 60 * MINUTE);
  expect([state().Flag, begin()]).toEqual([0, 1]);
});

const mails = () => game.news('S2C_MailEvent').map(({ TitleD }) => TitleD.Title);
const isReport = (title: string): boolean => title.startsWith('ruins.wave.');

test('an empty city falls twice, and reads so; then nobody is left, and the trial is over', () => {
  begin();
  // Waves are due after 1, 4 and 7 minutes. Both of the first two win, and the second defeat puts
  // him out before the third is due, so there are two reports and no third.
  vi.advanceTimersByTime(9 * MINUTE);
  expect(mails()).toEqual(['ruins.wave.lost|#1', 'ruins.wave.lost|#2']);
  expect(state()).toMatchObject({ Dead: 2, NextTime: 0, EndFlagGang: 1 });
  expect(score()).toMatchObject({ ScoreSelf: 0 });
});

test('what is earned comes by mail, once, also to who has left and stays away', () => {
  const rewards = () => mails().filter((title) => !isReport(title));
  defend(60);
  begin();
  vi.advanceTimersByTime(8 * MINUTE);
  // The first two waves give 10 + 20 = 30. The third sets out at minute 7 and may still be on its
  // way, hence a lower bound and no exact sum.
  expect(score().ScoreSelf).toBeGreaterThanOrEqual(30);
  expect(rewards()).toEqual([]);
  // Points are kept by player and paid to all citizens, so leaving the alliance doesn't cost him
  // what he has earned. The ranks follow second, because a day counts as ended only when its
  // trials are paid.
  game.user.GangId = 0;
  vi.advanceTimersByTime(24 * 60 * MINUTE);
  expect(rewards()).toEqual(['ruins.mail', 'ruins.mail.ranks']);

  Object.assign(game.user, { GangId: allianceSeats[0]?.gang.Id });
  expect(begin()).toBe(1);
  // Enough for another round of payments: a trial that is marked as paid and a day that is
  // forgotten must not send their letters again.
  vi.advanceTimersByTime(MINUTE);
  expect(rewards()).toHaveLength(2);
});
