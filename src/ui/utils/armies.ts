// Troops as windows show them: which kind beats which, how strong a line-up is, and how many soldiers are in it.

import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { skillLevelRow } from '#data/heroes/levelRows';
import { itemInfo } from '#data/items/itemInfo';
import { researchTime } from '#data/research/researchTime';
import {
  ArmType,
  type BattleInfo,
  type ItemPair,
  type PVPBattleInfo,
  type PVPMailReportArm,
} from '#protocol/index';
import type { TextKey } from '#ui/bindings/texts';

/** Whom each kind beats, and the text that says so. */
const BEATS: { [Type in ArmType]?: readonly [loser: ArmType, text: TextKey] } = {
  [ArmType.Infantry]: [ArmType.Long, 51907],
  [ArmType.Cavalry]: [ArmType.Infantry, 51909],
  [ArmType.Long]: [ArmType.Cavalry, 51905],
};

/** By whom each kind is beaten. */
const LOSES: { [Type in ArmType]?: readonly [winner: ArmType, text: TextKey] } = {
  [ArmType.Infantry]: [ArmType.Cavalry, 51906],
  [ArmType.Cavalry]: [ArmType.Long, 51908],
  [ArmType.Long]: [ArmType.Infantry, 51910],
};

export interface Counter {
  /** The first has the advantage. */
  keZhiState: boolean;
  desStr: string;
  aArmyIcon: string;
  bArmyIcon: string;
}

const icon = (type: ArmType | undefined): string => (type !== undefined && type in BEATS ? String(type) : '');
const text = (id: TextKey | undefined): string => LMgr.TN(id);
const sum = (numbers: readonly number[]): number => numbers.reduce((total, n) => total + n, 0);

type Troops = readonly Readonly<ItemPair>[];

/** Adds a number for each soldier of the troops that the table knows. */
const sumTroops = (troops: Troops, of: (powerOfOne: number) => number): number =>
  sum(
    troops.map(([id, amount]) => {
      const row = amount > 0 ? csvMgr.getDataById('Arms', id) : null;
      return row ? amount * of(row.Power) : 0;
    }),
  );

const monsterTroops = (id: number): Troops =>
  listCell<ItemPair>(csvMgr.getDataById('WorldMapMonster', id)?.Arms);

/** One line of a report for each fate that some of the troops met. */
const FATES = ['Alive', 'Hurt', 'Loss'] as const;

export const armies = {
  armyKeZhiData(a: ArmType, b: ArmType): Counter {
    const [loser, won] = BEATS[a] ?? [];
    const [winner, lost] = LOSES[a] ?? [];
    const keZhiState = loser === b;
    const desStr = text(keZhiState ? won : winner === b ? lost : undefined);
    return { keZhiState, desStr, aArmyIcon: icon(a), bArmyIcon: icon(b) };
  },

  /** The kind with whom it beats, or with who beats it. */
  armyKeZhiData_2(type: ArmType, asAttacker = true): Counter {
    const [loser, won] = BEATS[type] ?? [];
    const [a, b] = asAttacker ? [type, loser] : [LOSES[type]?.[0], type];
    return { keZhiState: true, desStr: text(won), aArmyIcon: icon(a), bArmyIcon: icon(b) };
  },

  // ---- power ---------------------------------------------------------------------------------------------------------

  getWorldMonsterForce: (id: number): number => sumTroops(monsterTroops(id), (power) => power),

  /** Of research, by its rows. */
  getArmAddPower: (lists: readonly (readonly number[])[]): number =>
    sum(lists.flat().map((id) => (id > 0 ? (csvMgr.getDataById('College', id)?.Power ?? 0) : 0))),

  /** Of army parts, by their items. */
  getArmPartPower: (lists: readonly (readonly number[])[]): number =>
    sum(lists.flat().map((id) => itemInfo(id)?.row.UseGain ?? 0)),

  getGodBeastPower: (beastId: number, level: number): number =>
    csvMgr.getCsvData('GodBeastLevel')?.[beastId * 1000 + level]?.Power ?? 0,

  /** The power that the table gives a hero, with as many stars. */
  getHeroConfigForce(heroId: number, star = 1, factor = 1): number {
    const row = csvMgr.getDataById('Hero', heroId);
    const gains = listCell<readonly number[]>(row?.StarAttr)[star];
    const base = listCell<number>(row?.BaseAttr);
    return gains ? sum([0, 1, 2].map((i) => (base[i] ?? 0) + (gains[i] ?? 0) * factor)) : 0;
  },

  /** His skills at their first level. */
  getHeroConfigSkillForce(heroId: number): number {
    const skills = listCell<number>(csvMgr.getDataById('Hero', heroId)?.SkillId);
    return sum(skills.map((id) => skillLevelRow(id, 1)?.Power ?? 0));
  },

  getArmyBaseHp: (armsId: number): number =>
    csvMgr.getDataById('ArmAttr', csvMgr.getDataById('Arms', armsId)?.ArmAttrId ?? 0)?.Hp ?? 0,

  // ---- soldiers ------------------------------------------------------------------------------------------------------

  getMonstListAmount: (troops: Troops): number => sumTroops(troops, () => 1),

  getWorldMonsterTotalArms: (id: number): number => armies.getMonstListAmount(monsterTroops(id)),

  getBattleInfoArmCount: (battle: BattleInfo | null | undefined): number =>
    sum((battle?.Plan ?? []).map(({ Num }) => Math.max(0, Num))),

  getReportArmInfo: (CId: number, Num = 0, Alive = 0, Hurt = 0, Loss = 0): PVPMailReportArm => ({
    CId,
    Num,
    Alive,
    Hurt,
    Loss,
    Kill: 0,
  }),

  /** The living first, then the wounded, then the dead. */
  getPVPBattleInfoArms(battle: PVPBattleInfo | null | undefined, aliveOnly = false): PVPMailReportArm[] {
    const fates = aliveOnly ? FATES.slice(0, 1) : FATES;
    const troops = (battle?.Plan ?? []).flatMap(({ Arm }) => Arm ?? []);
    return fates.flatMap((fate) =>
      troops
        .filter((arm) => (arm[fate] ?? 0) > 0)
        .map((arm) => ({ ...armies.getReportArmInfo(arm.CId), [fate]: arm[fate] })),
    );
  },

  sortArms(a: PVPMailReportArm, b: PVPMailReportArm): number {
    for (const fate of FATES) {
      const difference = Number(b[fate] > 0) - Number(a[fate] > 0);
      if (difference !== 0) return difference;
    }
    return 0;
  },

  // ---- heroes and research -------------------------------------------------------------------------------------------

  /** Not strict: defending counts as free. */
  checkHeroFree: (heroId: number, strict = true): boolean =>
    App.P.getHeroData().getDataByID(heroId)?.IsFree(strict) ?? false,

  getSortAttrTime: researchTime,
};
