// The player's troops: on the board, on the drill grounds, and what the camps have ready.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { csvMgr } from '#core/tables/csvMgr';
import { SYArmyInfo } from '#data/records/SYArmyInfo';
import { tell } from '#data/tell';
import type { ArmVal, ArmValObj, BuildType, ById, Received, SquareObj } from '#protocol/index';
import type { MArmyCountInfo, MArmyInfo } from '#types/records';
import { cityUnits } from './cityUnits';
import type { MapUnitData } from './MapUnitData';

const ANY = -1;
const NO_TROOPS = 'map.noTroops';

let ground: ById<SquareObj> = {};
let supplies: ById<ArmValObj> = {};

const typeOf = (cfgId: number): number => csvMgr.getDataById('Arms', cfgId)?.Type ?? ANY;

function* troops(): Generator<MapUnitData> {
  for (const unit of cityUnits.getAllUnit().values()) if (unit.IsArmyUnit) yield unit;
}

/** Sums a field of the troops on the drill ground. */
function sumGround(armyType: number, field: 'Num' | 'Standby' | 'Hurt' | 'SetOut'): number {
  let sum = 0;
  for (const kind of Object.values(ground)) if (typeOf(kind.CId) === armyType) sum += kind[field] ?? 0;
  return sum;
}

const noTroops = (armyID: number): MArmyInfo => ({ armyID, total: 0, work: 0, hospital: 0, free: 0 });

/** The wounded first, then those who wait for the hospital, those in it, the ready and those on their way. */
function rank(unit: MapUnitData): number {
  if (unit.IsHurt) return 0;
  if (unit.IsNeedHospital) return 1;
  if (unit.IsInHospital) return 2;
  return unit.IsComplete ? 3 : unit.IsSetOut ? 4 : 5;
}

export const cityArmies = {
  cleanArmies(): void {
    ground = {};
    supplies = {};
  },

  // ---- drill grounds ---------------------------------------------------------------------------------------------

  initSchoolYard(kinds: ById<SquareObj> = {}): void {
    ground = { ...kinds };
  },

  updateSchoolYard(kinds: readonly SquareObj[]): void {
    for (const kind of kinds) ground[kind.CId] = kind;
  },

  deleteSchoolYard(cfgIds: readonly number[]): void {
    for (const id of cfgIds) delete ground[id];
  },

  getSchoolYardAllAmount: (armyType: number): number => sumGround(armyType, 'Num'),
  getSchoolYardFreeArmyAmount: (armyType: number): number => sumGround(armyType, 'Standby'),
  getSchoolYardHurtAmount: (armyType: number): number => sumGround(armyType, 'Hurt'),
  getSchoolYardSetOutAmount: (armyType: number): number => sumGround(armyType, 'SetOut'),

  /** How many a drill ground holds. */
  getBuildArmyTotalAmount(armyType: number): number {
    const key = (['BSquare', 'QSquare', 'YSquare'] as const)[armyType];
    return key ? App.P.getAttrib().getAttr(key) : 0;
  },

  /** Those ready on the drill grounds, the highest level first. */
  getSchoolYardFreeArms: (armyType = ANY): SYArmyInfo[] =>
    Object.values(ground)
      .filter(({ CId, Standby }) => Standby > 0 && (armyType === ANY || typeOf(CId) === armyType))
      .map(({ CId, Standby }) => new SYArmyInfo(CId, Standby))
      .sort((a, b) => b.level - a.level),

  // ---- camps -----------------------------------------------------------------------------------------------------

  initArmyBuildInfo({ List = {} }: Received<ArmVal> = {}): void {
    supplies = { ...supplies, ...List };
  },

  /** As it is now: camps gather supplies from when the server last told of them. */
  getArmyBuildInfoByType(camp: BuildType): ArmValObj | null {
    const told = supplies[camp];
    if (!told) return null;
    const { Cur, Max, Time, Second } = told;
    const since = Math.floor((CGame.time.serverTime - Time) / Second);
    const gathered = Math.max(0, Math.min(since, Max - Cur));
    return { ...told, Cur: Cur + gathered, Time: Time + gathered * Second };
  },

  // ---- all of them -----------------------------------------------------------------------------------------------

  /** Ids of units: boxes first, when the drill ground is asked for. */
  getAllArmys(armyType = ANY, inSchoolYard = false): string[] {
    const units = [...cityUnits.getAllUnit().values()].filter(
      (unit) =>
        (armyType === ANY || unit.armyType === armyType) &&
        (!inSchoolYard || unit.IsInSchoolYard) &&
        (unit.IsArmyUnit || (inSchoolYard && unit.IsMapBox)),
    );
    const armies = units.filter((unit) => unit.IsArmyUnit);
    armies.sort((a, b) => rank(a) - rank(b) || b.level - a.level);
    return [...units.filter((unit) => unit.IsMapBox), ...armies].map(({ objId }) => objId);
  },

  getArmysCountInfo(): MArmyCountInfo {
    const counts: MArmyCountInfo = {
      total: noTroops(0),
      armyType: [noTroops(0), noTroops(1), noTroops(2)],
      dicArms: {},
    };
    const add = (cfgId: number, change: Partial<MArmyInfo>): void => {
      const ofType = counts.armyType[typeOf(cfgId)];
      if (!ofType) return;
      counts.dicArms[cfgId] ??= noTroops(cfgId);
      for (const sum of [counts.total, ofType, counts.dicArms[cfgId]])
        for (const [key, more] of Object.entries(change) as [keyof MArmyInfo, number][]) sum[key] += more;
    };
    for (const unit of troops()) {
      const state = unit.IsHurt || unit.IsInHospital ? 'hospital' : unit.IsSetOut ? 'work' : 'free';
      add(unit.cfgID, { total: 1, [state]: 1 });
    }
    for (const { CId, Num, Hurt, SetOut, Standby } of Object.values(ground))
      add(CId, { total: Num ?? 0, hospital: Hurt ?? 0, work: SetOut ?? 0, free: Standby ?? 0 });
    return counts;
  },

  /** Who can march, by row. */
  getStandArms(): ById<number> {
    const ready: ById<number> = {};
    for (const { cfgID, IsComplete } of troops()) if (IsComplete) ready[cfgID] = (ready[cfgID] ?? 0) + 1;
    for (const { CId, Standby } of Object.values(ground))
      if (Standby > 0) ready[CId] = (ready[CId] ?? 0) + Standby;
    return ready;
  },

  getTotalArmsNum: (): number => cityArmies.getArmysCountInfo().total.total,
  getArmyFreeAmount: (cfgId: number): number => cityArmies.getStandArms()[cfgId] ?? 0,
  IsHasFreeArms: (): boolean => Object.keys(cityArmies.getStandArms()).length > 0,

  /** Tells the player when there is nobody to send; the caller then stops. */
  checkArmyFree(): boolean {
    if (cityArmies.IsHasFreeArms()) return false;
    tell(NO_TROOPS);
    return true;
  },

  // ---- merging ---------------------------------------------------------------------------------------------------

  /** The level that research lets troops of a type reach. */
  getArmyLevelByType(armyType: number): number {
    const research = App.C.getArmyMaxGroupLev(armyType);
    return research > 0 ? (csvMgr.getDataById('College', research)?.Value ?? 0) : 0;
  },

  getArmyLevel: (cfgId: number): number => cityArmies.getArmyLevelByType(typeOf(cfgId)),

  /** The highest kind of which two can be merged; a number below 10 is a type, any other a row. Or 0. */
  getGroupArmyByType(typeOrRow: number): number {
    const type = typeOrRow < 10 ? typeOrRow : typeOf(typeOrRow);
    const limit = type < 0 ? 0 : cityArmies.getArmyLevelByType(type);
    const kinds = new Map<number, { count: number; level: number }>();
    for (const unit of troops()) {
      if (!unit.IsComplete || unit.armyType !== type || unit.level >= limit) continue;
      const kind = kinds.get(unit.cfgID) ?? { count: 0, level: unit.level };
      kind.count++;
      kinds.set(unit.cfgID, kind);
    }
    const [best] = [...kinds]
      .filter(([, { count }]) => count >= 2)
      .sort(([a, one], [b, other]) => other.level - one.level || a - b);
    return best?.[0] ?? 0;
  },
};
