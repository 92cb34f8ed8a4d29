import { expect, test } from 'vitest';
import { sampleUser } from '#protocol/samples/user';
import * as world from '../features/world/world';
import { now, type Player } from '../players';
import { playWith } from '../testing';
import { homeOf } from './absence';
import { settle } from './settling';
import { worldOf } from './World';

test('whose home is taken settles nearby, but not where somebody at war will come home', () => {
  const { player, others, services } = playWith([world], { UserID: 100_001, Name: 'Mira' });
  const newcomer = (UserID: number): Player => {
    const user = sampleUser({ UserID, Name: `Ruler ${UserID}` }, now());
    const other: Player = { world: 1, user, features: {}, lastSeen: now() };
    world.begin(other);
    Object.assign(user.WorldMap.Obj ?? {}, { Pos: player.user.WorldMap.Obj?.Pos });
    others.push(other);
    return other;
  };
  const land = worldOf(services, player);
  const place = ({ user }: Player) => user.WorldMap.Obj?.Pos;
  expect(settle(land, player)).toBe(false);
  const second = newcomer(100_002);
  expect(settle(land, second)).toBe(true);
  expect(place(second)).not.toEqual(place(player));

  homeOf(second);
  second.abroad = 99;
  const third = newcomer(100_003);
  expect(settle(land, third)).toBe(true);
  expect([place(player), place(second)]).not.toContainEqual(place(third));
});
