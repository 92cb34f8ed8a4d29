/*
 * Checks that the number of soldiers a hero adds to a plan depends on whether the plan has a goal
 * on the map, by asking for the same busy hero with and without one.
 */
import { expect, test } from 'vitest';
import { PlanFor } from '#protocol/game/warHall';
import { HeroState } from '#protocol/records/hero';
import { playWith } from '../../testing';
import * as battle from './battle';

test('a hero who is out leads no other march, but counts in a team for later', () => {
  const { ask, user } = playWith([battle]);
  const [hero] = user.Hero.List ?? [];
  if (!hero) throw new Error('He needs a hero.');
  hero.State = HeroState.SetOut;
  const most = (CIds: number[], Pos: { X: number; Y: number }) =>
    ask('C2S_PlanNum', { CIds, GodId: 0, Pos, Flag: PlanFor.Window }).Num ?? 0;
  const [goal, nowhere] = [
    { X: 5, Y: 6 },
    { X: -1, Y: -1 },
  ];
  // Compared with an empty team, so no numbers from the tables are needed.
  expect(most([hero.Id], goal)).toBe(most([], goal));
  expect(most([hero.Id], nowhere)).toBeGreaterThan(most([], nowhere));
});
