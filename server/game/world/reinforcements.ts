// Armies that guard an ally's city: they stay until they're called home, sent home, or beaten.
import type { Point } from '#protocol/common';
import type { WarHallRecord } from '#protocol/game/warHall';
import type { BattleInfo } from '#protocol/records/battle';
import { BuildType } from '#protocol/records/city';
import { MapObjType, MarchType, type WorldMapData } from '#protocol/records/world';
import { LEVELS, rowOf } from '../../../content/city/buildings';
import type { Push } from '../answers';
import { highest } from '../city/levels';
import { building } from '../city/rows';
import { kept, now, type Player } from '../players';
import { hasTroops, sendOut, sizeOf } from './armies';
import { ENDS, PURPOSES } from './arrivals';
import { mayMarch } from './departures';
import { boundFor, setOut, soldiersIn, stay, turnHome } from './marches';
import { turnBack } from './turnBack';
import type { March, World } from './World';

const LOGGED = 30;

/** Soldiers that the war hall of a city has room for. Whose hall still lies in ruins lodges as many as the first one. */
export function roomAt(world: World, place: Point): number {
  const city = world.at(place);
  const host = city && world.ownerOf(city);
  const level = host ? highest(host, BuildType.WarHall) : (city?.MLv ?? 1);
  return building(rowOf(BuildType.WarHall, Math.min(LEVELS, Math.max(1, level))))?.Value ?? 0;
}

/** Those who have come, the last one first. */
export const helpersLog = (host: Player): WarHallRecord[] => kept(host, 'helpers', () => []);

/** Also those on their way. */
export const helpersFor = (world: World, place: Point): March[] =>
  boundFor(world, place).filter(({ record }) => record.Type === MarchType.Help);

export const soldiersAt = (world: World, place: Point): number => soldiersIn(helpersFor(world, place));

function tellHost(world: World, city: WorldMapData): void {
  const host = world.ownerOf(city);
  if (host) world.push(host)('S2C_WarHallGoUp', {});
}

/** Each ally sends one army at a time. */
export function reinforce(world: World, player: Player, place: Point, army: BattleInfo, push: Push): boolean {
  const { UserID, GangId } = player.user;
  const city = world.at(place);
  const isAllys = GangId > 0 && city?.Gang?.Id === GangId && city.UId !== UserID;
  const isFirst = !helpersFor(world, place).some((march) => march.player === player);
  if (city?.Type !== MapObjType.Player || !isAllys || !isFirst) return false;
  const fits = soldiersAt(world, place) + sizeOf(army) <= roomAt(world, place);
  if (!fits || !mayMarch(world, player) || !hasTroops(player, army)) return false;
  setOut(world, player, { type: MarchType.Help, at: place, object: city, army: sendOut(player, army, push) });
  tellHost(world, city);
  return true;
}

export function dismiss(world: World, helper: March): void {
  const city = world.at(helper.record.End);
  turnHome(world, helper);
  if (city) tellHost(world, city);
}

PURPOSES[MarchType.Help] = (world, march, city) => {
  const { UName: Name, UHead: Head, Info, GangId } = march.record;
  // He may have left the alliance.
  if (city.Gang?.Id !== GangId) {
    turnBack(world, march, 'left');
    return;
  }
  stay(world, march, 0);
  const host = world.ownerOf(city);
  if (host) {
    const log = helpersLog(host);
    log.unshift({ Head, Name, Num: Info?.MArm ?? 0, Time: now() });
    log.length = Math.min(log.length, LOGGED);
  }
  tellHost(world, city);
};
ENDS[MapObjType.Player] = (world, march) => dismiss(world, march);
