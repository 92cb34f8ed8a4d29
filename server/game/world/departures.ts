// Who may send an army where, and what it costs him.
import type { Point } from '#protocol/common';
import type { BattleInfo } from '#protocol/records/battle';
import { MapObjType, type MarchData, MarchType, type WorldMapData } from '#protocol/records/world';
import settings from '../../../content/settings/limits/player.json' with { type: 'json' };
import { PIRATE, RALLY, worldTables } from '../../../content/world/tables';
import type { Push } from '../answers';
import { now, type Player } from '../players';
import { spend } from '../regaining';
import { hasTroops, sendOut } from './armies';
import { kindOf, levelOf } from './land';
import { setOut } from './marches';
import { dropShield } from './shields';
import type { World } from './World';
import { isConfined } from './wars/court';
import { WAR } from './wars/sea';

/** By what stands there; other files add theirs. */
export const MARCHES: Partial<Record<MapObjType, MarchType>> = {
  [MapObjType.Monster]: MarchType.Monster,
  [MapObjType.Resource]: MarchType.Collection,
  [MapObjType.Player]: MarchType.Player,
  [MapObjType.FamousCity]: MarchType.FamousCity,
  [MapObjType.Ruins]: MarchType.Ruins,
  [MapObjType.DarkFortress]: MarchType.DarkFortress,
  [MapObjType.Camp]: MarchType.Camp,
};

export const ownMarches = ({ user }: Player): MarchData[] => Object.values(user.WorldMap.Marches ?? {});
/** How many may be out at once. */
export const mostMarches = ({ user }: Player): number => Math.max(1, user.Attr.MarchQueue ?? 0);
export const hasFreeMarch = (player: Player): boolean => ownMarches(player).length < mostMarches(player);

/** Whoever wants to fight, help, gather or scout. */
export const mayMarch = (world: World, player: Player): boolean =>
  hasFreeMarch(player) && !isConfined(world, player);

/** In a war between servers nobody tires, and everybody may try his strength. */
const isPirate = (target: WorldMapData): boolean =>
  target.Type === MapObjType.Monster && kindOf(target) >= PIRATE;

/** Stamina that an attack takes. */
export function effortOf(target: WorldMapData): number {
  if (target.Type === MapObjType.DarkFortress)
    return worldTables.WorldMapDarkFortress.find(({ Id }) => Id === target.CId)?.Strength ?? 0;
  if (target.Type !== MapObjType.Monster || isPirate(target)) return 0;
  return kindOf(target) === RALLY ? settings.Strength.GroupBattleMonsterCost : settings.Strength.OneCost;
}

function tire(player: Player, target: WorldMapData, push: Push): boolean {
  const effort = effortOf(target);
  return effort === 0 || spend(player, 'Strength', effort, push);
}

/** Where the rules are others; those who fight for it add theirs. */
export const OPEN: Partial<
  Record<MapObjType, (world: World, player: Player, target: WorldMapData) => boolean>
> = {};

/** Friends who live or camp there. At sea everybody fights for himself. */
export const isAllys = (world: World, alliance: number, { Type, UId, Gang }: WorldMapData): boolean =>
  !OPEN[Type] && world.id !== WAR && alliance > 0 && !!UId && Gang?.Id === alliance;

/** Why nobody may march there: it's his own, an ally's, protected, or too strong for him alone yet. */
export function isOpen(world: World, player: Player, target: WorldMapData, purpose?: MarchType): boolean {
  const { user } = player;
  const rule = OPEN[target.Type];
  if (rule) return rule(world, player, target);
  const owner = world.ownerOf(target);
  if (target.UId === user.UserID || isAllys(world, user.GangId, target)) return false;
  if (target.Type === MapObjType.Player) return (owner?.user.CoverTime ?? target.Time ?? 0) <= now();
  const needsNoLevel = target.Type !== MapObjType.Monster || isPirate(target) || purpose === MarchType.Muster;
  return needsNoLevel || levelOf(target) <= user.MonsterLv + 1;
}

/** Nothing if he may not. */
export function depart(
  world: World,
  player: Player,
  place: Point,
  army: BattleInfo,
  push: Push,
  purpose?: MarchType,
  changes?: Partial<MarchData>,
): MarchData | undefined {
  const object = world.at(place);
  const type = object && (purpose ?? MARCHES[object.Type]);
  const may =
    type && mayMarch(world, player) && hasTroops(player, army) && isOpen(world, player, object, purpose);
  if (!may || !tire(player, object, push)) return undefined;
  if (object.Type === MapObjType.Player) dropShield(player, push);
  const target = { type, at: object.Pos, object, army: sendOut(player, army, push) };
  return setOut(world, player, target, changes).record;
}
