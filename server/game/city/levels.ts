// How far a player's buildings have grown.
import { BuildType } from '#protocol/records/city';
import { MapObjType } from '#protocol/records/world';
import { cityTables } from '../../../content/city/tables';
import type { Player } from '../players';

const buildings = new Map<number, (typeof cityTables.Build)[number]>(
  cityTables.Build.map((row) => [row.Id, row]),
);

/** Levels of the player's buildings of a type. Troops have rows of their own, with the same numbers. */
export function levelsOf({ user }: Player, type: BuildType): number[] {
  const rows = Object.values(user.MainCity.List ?? {}).flatMap(
    ({ Type, CId }) => (Type === MapObjType.Build ? buildings.get(CId) : undefined) ?? [],
  );
  return rows.filter((row) => row.Type === type).map((row) => row.Level);
}

export const highest = (player: Player, type: BuildType): number =>
  type === BuildType.MainCity ? player.user.MainLv : Math.max(0, ...levelsOf(player, type));
