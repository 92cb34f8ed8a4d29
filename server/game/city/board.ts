// What stands in a player's city, and where there is room.
import { footprintOf } from '#map/data/TMapSpace';
import type { Point } from '#protocol/common';
import { ArmState, type MainCityObj } from '#protocol/records/city';
import { MapObjType } from '#protocol/records/world';
import { type Area, allAreas, openAreas, spotOf, tileAt, tilesOf } from '../../../content/city/areas';
import type { Player } from '../players';
import { building, picture } from './rows';

/**
 * Tiles are compared as text, since a Set would tell two equal points apart.
 */
const keyOf = (x: number, y: number): string => `${x}_${y}`;

const tileKeys = (areas: readonly Area[]): Set<string> =>
  new Set(areas.flatMap((area) => tilesOf(area).map(({ x, y }) => keyOf(x, y))));

const alwaysOpen = tileKeys(openAreas);
const keysOfArea = new Map(allAreas.map((area) => [area.id, tileKeys([area])]));

/**
 * The list itself, not a copy: whoever alters or deletes a unit in it alters the player's city.
 */
export function unitsOf({ user }: Player): Record<string, MainCityObj> {
  user.MainCity.List ??= {};
  return user.MainCity.List;
}

/**
 * What isn't a building takes one tile, and so does a building whose row or picture isn't found.
 */
export const sizeOf = ({ Type, CId }: Pick<MainCityObj, 'Type' | 'CId'>): number =>
  Type === MapObjType.Build ? (picture(building(CId)?.MapResId ?? 0)?.Size ?? 1) : 1;

const cover = ({ X, Y }: Point, size: number): string[] =>
  footprintOf(Y, size).map(([dx, dy]) => keyOf(X + dx, Y + dy));

/** Tells of places whether something of a size fits there. Units that are about to move don't count. */
export function roomIn(
  player: Player,
  without: readonly string[] = [],
): (place: Point, size: number) => boolean {
  // Taken tiles and opened areas are gathered once, here. The function returned doesn't notice
  // what is added or moved later, so ask for a new one after each change.
  const taken = new Set<string>();
  for (const unit of Object.values(unitsOf(player)))
    if (!without.includes(unit.Id)) for (const key of cover(unit.Pos, sizeOf(unit))) taken.add(key);
  const opened = (player.user.MainCity.Unlock ?? []).map((id) => keysOfArea.get(id));
  const isOpen = (key: string): boolean => alwaysOpen.has(key) || opened.some((keys) => keys?.has(key));
  return ({ X, Y }, size) =>
    Number.isInteger(X) &&
    Number.isInteger(Y) &&
    cover({ X, Y }, size).every((key) => isOpen(key) && !taken.has(key));
}

/** The free place of a size that is nearest to another. */
export function placeNear(player: Player, near: Point, size: number): Point | undefined {
  const fits = roomIn(player);
  // Distance is measured between spots as `spotOf` gives them, not between X and Y.
  const from = spotOf({ x: near.X, y: near.Y });
  // Tiles of locked areas are candidates too; `fits` drops them. If no tile is left, the result is
  // undefined.
  const found = allAreas
    .flatMap(tilesOf)
    .map((tile) => ({ place: { X: tile.x, Y: tile.y }, spot: spotOf(tile) }))
    .filter(({ place }) => fits(place, size))
    .map(({ place, spot }) => ({ place, far: Math.hypot(spot.a - from.a, spot.b - from.b) }));
  return found.sort((a, b) => a.far - b.far)[0]?.place;
}

export function addUnit(
  player: Player,
  unit: Pick<MainCityObj, 'Type' | 'CId' | 'Pos'> & Partial<MainCityObj>,
) {
  const units = unitsOf(player);
  // One more than the highest number: after 1, 2 and 5 comes 6, and the 0 makes an empty city
  // begin with 1. Keys have to be numeric, or this gives NaN.
  const Id = String(Math.max(0, ...Object.keys(units).map(Number)) + 1);
  // The order counts: what the caller gives replaces the defaults, but the new Id comes last and
  // replaces any that he gave. Room isn't checked here; callers do that beforehand.
  const added: MainCityObj = { Time: 0, ArmState: ArmState.Standby, State: 0, ...unit, Id };
  units[Id] = added;
  return added;
}

/** Where a ruin lies in an area: in its middle, or at its foot when it's large. */
export function middleOf({ head }: Area, size: number): Point {
  // Up to size 4 the place lies one step before the head on both axes; from 5 on it is the head
  // itself.
  const step = size > 4 ? 0 : 1;
  const { x, y } = tileAt({ a: head.a - step, b: head.b - step });
  return { X: x, Y: y };
}
