// Dark fortresses: whoever holds one earns its stages, one after the other. What was earned there is gone, also for the
// next one who comes.
import { summed } from '#data/items/summed';
import type { ItemPair } from '#protocol/common';
import type { PVPBattleInfo } from '#protocol/records/battle';
import { MapObjType, type WorldMapData } from '#protocol/records/world';
import { worldTables } from '../../../../content/world/tables';
import { anyOf } from '../../chance';
import { report } from '../../features/activities/calendar';
import { kept, now } from '../../players';
import { pairsOf } from '../../purse';
import { armyOf } from '../armies';
import { ARRIVALS, ENDS, leave, spoilsOf } from '../arrivals';
import { defending, fight, free, heldBy, holderOf, isAllied } from '../fights';
import { stay, turnHome } from '../marches';
import { reportBattle, reportGathering } from '../reports';
import { turnBack } from '../turnBack';
import type { World } from '../World';

const MINUTE = 60;
/** Seconds until an emptied one is full again. */
const REST = 1200;

const rowOf = ({ CId }: WorldMapData) => worldTables.WorldMapDarkFortress.find(({ Id }) => Id === CId);

/** Each ends at a second of its own. */
const stagesOf = (fortress: WorldMapData): readonly (readonly number[])[] => rowOf(fortress)?.Reward ?? [];
const lastEnd = (fortress: WorldMapData): number => stagesOf(fortress).at(-1)?.[0] ?? 0;

export const fortressGuards = (fortress: WorldMapData): PVPBattleInfo => ({
  ...armyOf(pairsOf(rowOf(fortress)?.Arms)),
  Hero: (rowOf(fortress)?.Hero ?? []).map(([Id = 0, , rank = 0]) => ({ Id, Lv: rank, Star: rank })),
});

/** By fortress: seconds for which armies that have left again held it. */
const heldBefore = (world: World): Record<string, number> => kept(world, 'fortresses', () => ({}));

/** Since its first stage began, and how many stages are left. */
export function progressOf(world: World, fortress: WorldMapData): { held: number; left: number } {
  const holder = holderOf(world, fortress);
  const held = (heldBefore(world)[fortress.Id] ?? 0) + (holder ? now() - holder.record.STime : 0);
  return { held, left: stagesOf(fortress).filter(([end = 0]) => end > held).length };
}

/** Of the stages that ended meanwhile: what is sure, one of the things that are possible, and with the last one the rest. */
function earned(fortress: WorldMapData, from: number, until: number): ItemPair[] {
  const ended = stagesOf(fortress).filter(([end = 0]) => end > from && end <= until);
  const isEmpty = until >= lastEnd(fortress);
  return summed([
    ...ended.flatMap(([, sure = 0, possible = 0]) => [
      ...spoilsOf(sure),
      ...[anyOf(spoilsOf(possible))].flatMap((item) => (item ? [item] : [])),
    ]),
    ...(isEmpty ? pairsOf(rowOf(fortress)?.SpecialReward) : []),
  ]);
}

ARRIVALS[MapObjType.DarkFortress] = (world, march, target) => {
  const holder = holderOf(world, target);
  if (holder && isAllied(holder, march)) {
    turnBack(world, march, 'held');
    return;
  }
  const guards = holder?.record.Info ?? fortressGuards(target);
  const wins = fight(world, march, target, guards);
  reportBattle(world, march, target, defending(target, guards, holder ? [holder] : []), wins);
  if (!wins) {
    turnHome(world, march);
    return;
  }
  if (holder) leave(world, holder);
  // It may have ended just now.
  if (!world.land.objects.has(target.Id)) {
    turnHome(world, march);
    return;
  }
  stay(world, march, now() + lastEnd(target) - progressOf(world, target).held);
  world.put(heldBy(world, target, march));
  if (march.player) report(march.player, { feat: 'seize', count: 1 }, world.push(march.player));
};

ENDS[MapObjType.DarkFortress] = (world, march, target) => {
  const memory = heldBefore(world);
  const before = memory[target.Id] ?? 0;
  const seconds = now() - march.record.STime;
  const items = earned(target, before, before + seconds);
  if (before + seconds >= lastEnd(target)) {
    delete memory[target.Id];
    world.remove(free(target), REST);
  } else {
    memory[target.Id] = before + seconds;
    world.put(free(target));
  }
  reportGathering(world, march, target, items);
  const minutes = Math.floor(seconds / MINUTE);
  if (march.player && minutes > 0)
    report(march.player, { feat: 'hold', count: minutes }, world.push(march.player));
  turnHome(world, march, items);
};
