// Whom a plan may take: who waits in the city, who comes with the heroes, and those whom a line-up has had before.
import { App } from '#core/hub/App';
import { csvMgr } from '#core/tables/csvMgr';
import { CMapData } from '#map/data/CMapData';
import { ArmType, type BattleInfo, type PVPBattleInfo } from '#protocol/index';
import { FightNewArmyInfo } from './FightNewArmyInfo';

export type Pool = readonly FightNewArmyInfo[];

/** Soldiers whom everybody can train. */
const COMMON = 1;

export const atHome = (): Pool =>
  Object.entries(CMapData.it().getStandArms()).map(([id, count]) => new FightNewArmyInfo(Number(id), count));

/** The best soldiers of each kind that the player's research knows. */
export function bestTroops(count: number): Pool {
  const rows = csvMgr.getCsvDataArray('Arms') ?? [];
  return [ArmType.Infantry, ArmType.Cavalry, ArmType.Long].flatMap((kind) => {
    const research = App.C.getArmyMaxGroupLev(kind);
    const level = research > 0 ? csvMgr.getDataById('College', research)?.Level : undefined;
    const row = rows.find((arms) => arms.Type === kind && arms.SType === COMMON && arms.Level === level);
    return row ? [new FightNewArmyInfo(row.Id, count)] : [];
  });
}

/** Beside them those of a line-up, who may be out, or no longer in use; `join` says how its soldiers count. */
function withThose(
  troops: Pool,
  lineUp: BattleInfo | null,
  join: (info: FightNewArmyInfo, count: number) => void,
): Pool {
  const all = [...troops];
  for (const { CId, Num } of lineUp?.Plan ?? []) {
    const info = troops.find(({ armyCfgID }) => armyCfgID === CId) ?? new FightNewArmyInfo(CId, 0);
    if (!all.includes(info)) all.push(info);
    join(info, Num);
  }
  return all;
}

/** What fights on its own wants its soldiers, though they may be out now. */
export const withWanted = (lineUp: BattleInfo | null): Pool =>
  withThose(atHome(), lineUp, (info, count) => {
    info.armySetNum = count;
  });

/** Those of a line-up who are out count, too, as far as they still live: soldiers are merged, or fall. */
function withAbsent(troops: Pool, lineUp: BattleInfo | null): Pool {
  const { dicArms } = CMapData.it().getArmysCountInfo();
  const all = withThose(troops, lineUp, (info, count) => {
    const left = Math.min(count, dicArms[info.armyCfgID]?.total ?? 0);
    info.armyOut = Math.max(0, left - info.armyCount);
  });
  return all.filter(({ most }) => most > 0);
}

/** A team for later waits for those who are out. */
export const withTeam = (team: BattleInfo | null): Pool => withAbsent(atHome(), team);

/** Who has been here since the plan began still counts when he sets out. */
export const withEarlier = (troops: Pool, earlier: Pool): Pool =>
  withAbsent(troops, {
    GodId: 0,
    Plan: earlier.map(({ armyCfgID, available }) => ({ CId: armyCfgID, Num: available, Hp: 0 })),
  });

/** Who guards a prisoner can be chosen again beside those in the city. */
export const withGuards = (guards: BattleInfo | null): Pool =>
  withThose(atHome(), guards, (info, count) => {
    info.armyCount += count;
  });

/** A contest's defence keeps its troops, though research knows better ones by now. */
export const withDefence = (defence: BattleInfo | null, most: number): Pool =>
  withThose(bestTroops(most), defence, (info) => {
    info.armyCount = most;
  });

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
