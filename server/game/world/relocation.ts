// A ruler's city moves to another place of the world.
import type { Point } from '#protocol/common';
import { MapObjType, type WorldMapData } from '#protocol/records/world';
import type { Push } from '../answers';
import { now, type Player } from '../players';
import { followCaptive } from './captives';
import { sizeAt } from './footprints';
import { callTo, dismissAll, meetHolder } from './marches';
import type { World } from './World';

/** How far from home those who are driven away find themselves, in tiles. */
const FAR = 60;

/**
 * Not while armies are out: they would come home to an empty place. Nor while a scroll holds the city, or to where it stands
 * already: who asks once more after a lost answer would pay twice.
 */
export function canMove(world: World, { user: { UserID, WorldMap } }: Player, Pos: Point): boolean {
  const { Obj, Marches = {} } = WorldMap;
  const isHome = Object.keys(Marches).length === 0;
  const isThere = Obj?.Pos.X === Pos.X && Obj.Pos.Y === Pos.Y;
  const isHeld = (Obj?.Fixed ?? 0) > now();
  const city = { Type: MapObjType.Player, CId: 0, Pos };
  return isHome && !isThere && !isHeld && world.hasRoom(city, ({ UId }) => UId === UserID);
}

export function moveCity(world: World, player: Player, { X, Y }: Point, push: Push): void {
  const { UserID, WorldMap } = player.user;
  if (!WorldMap.Obj) return;
  const old = world.at(WorldMap.Obj.Pos);
  if (old) dismissAll(world, old);
  WorldMap.Obj.Pos = { X, Y };
  if (old) meetHolder(world, { ...old, UId: 0 });
  callTo(world, player, { X, Y });
  push('S2C_WorldMap', { WorldMap });
  const city = world.at({ X, Y });
  if (city) world.tell('S2C_WMObjUp', { List: [city] });
  followCaptive(world, UserID, { X, Y });
}

/** The city of a ruler whom nobody plays. */
export function moveRuler(world: World, from: Point, { X, Y }: Point): void {
  const city = world.at(from);
  if (city?.Type !== MapObjType.Player) return;
  dismissAll(world, city);
  world.put({ ...city, Pos: { X, Y } });
  if (city.UId) followCaptive(world, city.UId, { X, Y });
}

/** Sends the city far away. Tells where it stands then; nothing if it can't be moved now. */
export function banish(world: World, city: WorldMapData): Point | undefined {
  const { X, Y } = city.Pos;
  const owner = world.ownerOf(city);
  const place = [FAR, -FAR]
    .map((way) => world.roomNear({ X: X + way, Y }, sizeAt(city)))
    .find((found) => found !== undefined);
  if (!place || (owner && !canMove(world, owner, place))) return undefined;
  if (owner) moveCity(world, owner, place, world.push(owner));
  else moveRuler(world, city.Pos, place);
  return place;
}
