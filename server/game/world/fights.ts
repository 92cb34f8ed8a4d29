// Battles for places of the world: who holds one, who guards it, and who drives him out.
import type { ItemPair } from '#protocol/common';
import type { PVPBattleInfo } from '#protocol/records/battle';
import type { WorldMapData } from '#protocol/records/world';
import { troopRow } from '../../../content/city/troops';
import { allianceOf, gangOf } from './alliances/allianceBook';
import { noteFight } from './alliances/fightLog';
import { armyOf, guardsOf, unite } from './armies';
import { clash } from './clash';
import { helpersIn, standsAt, turnHome } from './marches';
import { type Force, guarding, helping, reportBattle } from './reports';
import type { March, World } from './World';

/** Guards of cities and towns that belong to nobody who plays. */
export const garrison = (level: number): PVPBattleInfo =>
  armyOf([0, 1, 2].map((type): ItemPair => [troopRow(type, Math.max(1, level)), 4 + 3 * level]));

/** Whose army holds the place, or its own guards. */
export const defending = (target: WorldMapData, guards: PVPBattleInfo, holders: readonly March[]): Force[] =>
  holders.length > 0 ? helping(holders) : [guarding(target, guards)];

/** Who is at home, and allies who guard the city with him. */
export function defendersOf(world: World, city: WorldMapData) {
  const owner = world.ownerOf(city);
  const own = owner ? guardsOf(owner) : garrison(city.MLv ?? 1);
  const helpers = helpersIn(world, city);
  return { owner, own, helpers, all: unite([own, ...helpers.map(({ record }) => record.Info ?? {})]) };
}

/** The battle is shown to all who look there. `foe`: whose guards they are. */
export function fight(
  world: World,
  march: March,
  target: WorldMapData,
  guards: PVPBattleInfo,
  foe = target,
): boolean {
  const { record } = march;
  const wins = clash(record.Info ?? {}, guards);
  noteFight(world, march, foe, wins);
  world.tell('S2C_WMAttackAnim', { Ret: wins ? 1 : 0, Id: [record.Id], Obj: target });
  return wins;
}

/**
 * Drives out who holds the place, all of them as one army, or else its own guards; without either it's free. The beaten
 * go home: tells whether the place is taken.
 */
export function driveOut(
  world: World,
  march: March,
  target: WorldMapData,
  foes: readonly March[],
  ownGuards: PVPBattleInfo | null,
): boolean {
  const guards = foes.length > 0 ? unite(foes.map(({ record }) => record.Info ?? {})) : ownGuards;
  const wins = !guards || fight(world, march, target, guards);
  if (guards) reportBattle(world, march, target, defending(target, guards, foes), wins);
  for (const beaten of wins ? foes : [march]) turnHome(world, beaten);
  return wins;
}

/** They don't fight each other. */
export const isAllied = (one: March, other: March): boolean =>
  one.player === other.player || (one.record.GangId > 0 && one.record.GangId === other.record.GangId);

/** Whose army is there already. */
export const holderOf = (world: World, { Pos }: WorldMapData): March | undefined =>
  [...world.marches.values()].find((march) => standsAt(march, Pos));

/** Its fields as the map shows them: who holds it, and his alliance. */
export function heldBy(world: World, object: WorldMapData, { record }: March): WorldMapData {
  const alliance = allianceOf(world, record.GangId);
  return {
    ...object,
    UId: record.UId,
    Name: record.UName,
    Head: record.UHead,
    Lv: record.ULv,
    FTime: record.UId,
    Flag: record.GangId,
    ...(alliance && { Gang: gangOf(alliance) }),
  };
}

/** Who joins friends leaves the command to the first of them. */
export function takeCommand(world: World, target: WorldMapData, march: March): void {
  const isLed = [...world.marches.values()].some(
    (other) => other.record.UId === target.FTime && isAllied(other, march) && standsAt(other, target.Pos),
  );
  if (!isLed) world.put(heldBy(world, target, march));
}

export function free(object: WorldMapData): WorldMapData {
  const { UId: _1, Name: _2, Head: _3, Lv: _4, FTime: _5, Flag: _6, Gang: _7, ...rest } = object;
  return rest;
}
