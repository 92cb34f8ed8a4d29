// Soldiers of an alliance in a place that it fights for and holds: a famous city, the throne or one of its towers.
import type { BattleInfo } from '#protocol/records/battle';
import { sizeOf } from './armies';
import { soldiersIn } from './marches';
import type { March } from './World';

export const MOST_SOLDIERS = 20_000;

/** Those on their way count, too. */
export const countOf = (garrison: readonly March[]) => ({
  Num: soldiersIn(garrison),
  MNum: MOST_SOLDIERS,
});

export const hasRoom = (garrison: readonly March[], army: BattleInfo): boolean =>
  soldiersIn(garrison) + sizeOf(army) <= MOST_SOLDIERS;
