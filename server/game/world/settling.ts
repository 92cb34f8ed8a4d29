// Where rulers settle: in the home that waits for them, or in the nearest free one if somebody else stands there. In a full
// world any ground nearby will do.
import type { Point } from '#protocol/common';
import { homes } from '../../../content/world/places';
import type { Player } from '../players';
import { awaited } from './absence';
import { coverOf, sizeAt } from './footprints';
import { cityOf } from './land';
import type { World } from './World';
import { distance } from './ways';

/** Whether he had to move. */
export function settle(world: World, player: Player): boolean {
  const { Obj } = player.user.WorldMap;
  if (!Obj) return false;
  const rulers = world.players.filter((other) => other !== player).map(cityOf);
  const taken = new Set([...world.land.all(), ...rulers, ...awaited(world.citizens)].flatMap(coverOf));
  const isFree = (Pos: Point): boolean => coverOf({ ...Obj, Pos }).every((tile) => !taken.has(tile));
  if (isFree(Obj.Pos)) return false;
  const [nearest] = homes
    .map(({ x, y }) => ({ X: x, Y: y }))
    .filter(isFree)
    .sort((a, b) => distance(a, Obj.Pos) - distance(b, Obj.Pos));
  const place = nearest ?? world.roomNear(Obj.Pos, sizeAt(Obj));
  if (place) Obj.Pos = place;
  return place !== undefined;
}
