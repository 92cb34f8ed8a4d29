// Which troops a plan can choose from, and the line-ups that it can begin with.
import { App } from '#core/hub/App';
import { csvMgr } from '#core/tables/csvMgr';
import { CMapData } from '#map/data/CMapData';
import { ArmType, type BattleInfo, type PVPBattleInfo } from '#protocol/index';
import { FightNewArmyInfo } from './FightNewArmyInfo';

export const enum Source {
  /** Who waits in the city. */
  City = 0,
  /** In contests everybody fights with the same numbers. */
  Contest = 1,
  /** The expedition has recruits of its own. */
  Expedition = 2,
}

/** Soldiers whom everybody can train. */
const COMMON = 1;

/** The best soldiers of each kind that the player's research knows. */
function bestTroops(count: number): FightNewArmyInfo[] {
  const rows = csvMgr.getCsvDataArray('Arms') ?? [];
  return [ArmType.Infantry, ArmType.Cavalry, ArmType.Long].flatMap((kind) => {
    const research = App.C.getArmyMaxGroupLev(kind);
    const level = research > 0 ? csvMgr.getDataById('College', research)?.Level : undefined;
    const row = rows.find((arms) => arms.Type === kind && arms.SType === COMMON && arms.Level === level);
    return row ? [new FightNewArmyInfo(row.Id, count)] : [];
  });
}

export function offeredTroops(source: Source, capacity: number): FightNewArmyInfo[] {
  if (source === Source.Contest) return bestTroops(capacity);
  if (source === Source.Expedition) return bestTroops(Math.min(capacity, App.P.getExpedition()?.ArmNum ?? 0));
  const waiting = Object.entries(CMapData.it().getStandArms());
  return waiting.map(([id, count]) => new FightNewArmyInfo(Number(id), count));
}

/**
 * Outside the city only the best of each kind are offered: they stand in for others of their kind whom a team wants. Where
 * there is less room, the team stays mixed as it is.
 */
export function standIns(
  offered: readonly FightNewArmyInfo[],
  wanted: ReadonlyMap<number, number>,
  room: number,
): Map<number, number> {
  const counts = new Map<number, number>();
  const size = [...wanted.values()].reduce((sum, count) => sum + count, 0);
  for (const [id, count] of wanted) {
    const kind = csvMgr.getDataById('Arms', id)?.Type;
    const troops =
      offered.find(({ armyCfgID }) => armyCfgID === id) ?? offered.find(({ armyType }) => armyType === kind);
    if (!troops) continue;
    const fitting = Math.floor(count * Math.min(1, room / size));
    counts.set(troops.armyCfgID, (counts.get(troops.armyCfgID) ?? 0) + fitting);
  }
  return counts;
}

/** What is left of a team that was saved long ago: soldiers are merged, or fall. */
export function leftOf(team: BattleInfo | null): BattleInfo {
  const { dicArms } = CMapData.it().getArmysCountInfo();
  const Plan = (team?.Plan ?? []).map(({ CId, Num }) => ({
    CId,
    Num: Math.min(Num, dicArms[CId]?.total ?? 0),
  }));
  return { GodId: 0, Plan: Plan.filter(({ Num }) => Num > 0) };
}

/** Troops that a kept plan wants are offered, too, though they may be out now. */
export function withKept(troops: readonly FightNewArmyInfo[], kept: BattleInfo | null): FightNewArmyInfo[] {
  const all = [...troops];
  for (const { CId, Num } of kept?.Plan ?? []) {
    const known = troops.find(({ armyCfgID }) => armyCfgID === CId);
    if (known) known.armySetNum = Num;
    else all.push(new FightNewArmyInfo(CId, 0, Num));
  }
  return all;
}

/** Troops that guard a prisoner can be chosen again beside those in the city. */
export function withGuards(
  troops: readonly FightNewArmyInfo[],
  guards: BattleInfo | null,
): FightNewArmyInfo[] {
  const all = [...troops];
  for (const { CId, Num } of guards?.Plan ?? []) {
    const known = troops.find(({ armyCfgID }) => armyCfgID === CId);
    if (known) known.armyCount += Num;
    else all.push(new FightNewArmyInfo(CId, Num));
  }
  return all;
}

/** A contest's defence keeps its troops, though research knows better ones by now. */
export function withDefence(
  troops: readonly FightNewArmyInfo[],
  defence: BattleInfo | null,
  count: number,
): FightNewArmyInfo[] {
  const known = new Set(troops.map(({ armyCfgID }) => armyCfgID));
  const former = (defence?.Plan ?? []).filter(({ CId }) => !known.has(CId));
  return [...troops, ...former.map(({ CId }) => new FightNewArmyInfo(CId, count))];
}

/** Defences and guards tell their troops in more detail than plans need; of guards those count who are `Alive`. */
export const planOf = (
  { Hero = [], Plan = [], God }: PVPBattleInfo,
  count: 'Num' | 'Alive' = 'Num',
): BattleInfo => ({
  Hero: Hero.map(({ Id }) => ({ CId: Id })),
  Plan: Plan.map(({ Arm }) => ({ CId: Arm?.CId ?? 0, Num: Arm?.[count] ?? 0 })).filter(
    ({ CId, Num }) => CId > 0 && Num > 0,
  ),
  GodId: God?.CId ?? 0,
});
