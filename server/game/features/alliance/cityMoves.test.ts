// Moving the city to the alliance: for free once, or where an officer invites to.
import { expect, test } from 'vitest';
import { sampleUser } from '#protocol/samples/user';
import { now, type Player } from '../../players';
import { playWith } from '../../testing';
import { allianceSeats } from '../../world/alliances/alliances';
import { distance } from '../../world/ways';
import * as world from '../world/world';
import * as cityMoves from './cityMoves';

/**
 * The fallback only satisfies the type when the list is empty; the test needs a real first
 * alliance with a seat.
 */
const [{ gang, seat } = { gang: { Id: 0 }, seat: { X: 0, Y: 0 } }] = allianceSeats;

test('a new member moves next to his alliance once, and can be invited by its officers', () => {
  const game = playWith([world, cityMoves], { UserID: 100_001, Name: 'Mira', GangId: gang.Id });
  const home = () => game.user.WorldMap.Obj?.Pos ?? { X: 0, Y: 0 };
  const before = home();
  expect(game.ask('C2S_GangMoveCityOne', {}).Ret).toBe(1);
  // The server picks the tile itself, so the test checks only that it is near the seat, not which
  // one it is.
  expect(distance(home(), seat)).toBeLessThan(15);
  const after = home();
  // The second request is refused because `MoveCityOne` is set by now, and the city stays where
  // the first one put it.
  expect([game.ask('C2S_GangMoveCityOne', {}).Ret, home()]).toEqual([0, after]);

  const user = sampleUser({ UserID: 100_002, GangId: gang.Id }, now());
  const member: Player = { world: 1, user, features: {}, lastSeen: now() };
  world.begin(member);
  game.others.push(member);
  const invite = (Pos: typeof before) => game.ask('C2S_WMMoveCityReq', { UId: 100_002, Pos }).Ret;
  // `after` is taken by the player's own city, while `before` became free when he moved away. So
  // this has to come after the free move.
  expect([invite(after), invite(before)], 'only to where there is room').toEqual([0, 1]);
  expect(user.GangInfo.MoveCity).toMatchObject({ Name: 'Mira', Pos: before });
  game.askAs(member, 'C2S_WMMoveCityNo', {});
  expect(user.GangInfo.MoveCity).toBeNull();
  // Without the alliance's id he is no longer found among the allies.
  user.GangId = 0;
  expect(invite(before), 'strangers aren’t invited').toBe(0);
});
