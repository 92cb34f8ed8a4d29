// The player's research and the parts fitted to his armies: what is reached, what runs, what can go on.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import { changed, counted, type Source } from '#data/counted';
import { getTotalAmount } from '#data/items/amounts';
import { itemInfo } from '#data/items/itemInfo';
import { FunOpen } from '#data/progress/FunOpen';
import {
  type ArmType,
  BuildType,
  type ById,
  type College,
  type CollegeObj,
  type ItemPair,
  type Time,
} from '#protocol/index';
import { CollegeType } from '#types/CollegeType';
import { FunOpenType } from '#types/features';

const ARMIES = [0, 1, 2] as const;
/**
 * Indexed by army, so the order must follow ArmType: CAMPS[0] is the camp of army 0.
 * getCollegeArmyType also takes the keys of this array as the armies that exist.
 */
const CAMPS = [BuildType.InfantryCamp, BuildType.CavalryCamp, BuildType.ArcherCamp] as const;
const PART_SLOTS = [0, 1, 2, 3, 4] as const;
/** Lines of research that each kind of troops has, beginning above this type. */
const ARMY_LINES = 4;
const ARMY_TYPES = 100;

/** Research that limits how far buildings can be merged. */
const BUILDING_LIMITS: { readonly [Type in BuildType]?: CollegeType } = {
  [BuildType.InfantryCamp]: CollegeType.TYPE_6,
  [BuildType.CavalryCamp]: CollegeType.TYPE_7,
  [BuildType.ArcherCamp]: CollegeType.TYPE_8,
  [BuildType.House]: CollegeType.TYPE_5,
};

/** What research is paid and unlocked by. */
const SOURCES: readonly Source[] = ['research', 'tokens', 'player', 'city', 'items'];

type Armies = Readonly<Record<number, boolean | undefined>>;

const rowOf = (id: number | string): Row<'College'> | undefined => csvMgr.getCsvData('College')?.[id];

/**
 * A line of research holds just its type, the id of its row in table College and its end time.
 * Level, cost and successor are looked up in that row, and whether it runs is worked out from the
 * server clock, so neither is stored here and neither can go stale.
 */
export class CollegeData {
  static readonly MaxArmyTypeIndex = ARMY_LINES;

  private readonly list: ById<CollegeObj>;
  private readonly parts: number[][];

  /** `research` is the player record's own and is written in place. */
  constructor(private readonly research?: College) {
    // Missing parts are created on the record itself, not beside it, so later writes through
    // `list` and `parts` land in the record. Without a record an object of this instance's own
    // takes the writes.
    const held = research ?? { MaxNum: 0 };
    held.List ??= {};
    held.ArmPart ??= [];
    this.list = held.List;
    this.parts = held.ArmPart;
  }

  /** `index` counts from 1. */
  static getCollegeArmyType(index: number, army: ArmType): number {
    // `in` tests the index, so an army outside 0 to 2 gives 0. The second line of army 1 is 100 +
    // 4 * 1 + 2 = 106; the three armies together fill 101 to 112.
    return army in CAMPS ? ARMY_TYPES + ARMY_LINES * army + index : 0;
  }

  // ---- changes -----------------------------------------------------------------------------------------------------

  setData(line: CollegeObj): void {
    // There is one entry for a type, so a new level overwrites the one before. The mark below is
    // what the counted checks depend on; a write that skips it would leave red points as they
    // were.
    this.list[line.Type] = line;
    changed('research');
  }

  updateMaxNum(queues: number): void {
    // None of the counted checks reads MaxNum, so no source is marked as changed.
    if (this.research) this.research.MaxNum = queues;
  }

  updatePart(army: ArmType, slot: number, itemId: number): void {
    const slots = this.parts[army];
    // Writes only to slots the record already has. An army with an empty list or a slot beyond its
    // end is ignored, and no change is marked.
    if (slots?.[slot] === undefined) return;
    slots[slot] = itemId;
    changed('research');
  }

  // ---- what is reached -----------------------------------------------------------------------------------------------

  /** Null for a line that hasn't been started. */
  getData(type: number): CollegeObj | null {
    return this.list[type] ?? null;
  }

  getConfigByType(type: number): Row<'College'> | null {
    const line = this.getData(type);
    return line ? (rowOf(line.CId) ?? null) : null;
  }

  getCollegeTypeByID(id: number): number | undefined {
    const row = rowOf(id);
    return row?.Type;
  }

  checkCollegeIsSuccess(id: number): boolean {
    const row = CGame.initConfigRes ? rowOf(id) : undefined;
    // A higher level of the same type counts as success too. Until CGame.initConfigRes is set the
    // answer is false, whatever the player has reached.
    return row !== undefined && (this.getConfigByType(row.Type)?.Level ?? 0) >= row.Level;
  }

  /** The row of table College that sets the highest level of a kind of troops, or 0. */
  getArmyMaxGroupLev(type: ArmType): number {
    return this.getData(CollegeType.TYPE_2 + type)?.CId ?? 0;
  }

  /** The same for buildings. */
  getBuildMaxGroupLev(type: BuildType): number {
    // A building without a limiting research looks up type 0, for which the result is 0 unless the
    // record has such a line.
    return this.getData(BUILDING_LIMITS[type] ?? 0)?.CId ?? 0;
  }

  // ---- what runs -----------------------------------------------------------------------------------------------------

  getCurrentUpgraceCollege(): CollegeObj[] {
    // Compared with the clock at each call, so research drops out when its time is over without
    // any message. Object.values gives whole-number keys in ascending order, so the result is
    // sorted by type and not by start or end: 2 comes before 101.
    return Object.values(this.list).filter(({ Time }) => CGame.time.getLastSec(Time) > 0);
  }

  getCurrentArmyCollegeByID(id: number): CollegeObj | null {
    return this.getCurrentUpgraceCollege().find(({ CId }) => CId === id) ?? null;
  }

  /** End of the first or the second research that runs, or 0. */
  getArmyCollegeLastTime(queue: number): Time {
    // `queue` counts from 1 and is a place in the list of what runs now. When the first research
    // ends, the second moves up to queue 1.
    return queue > 2 ? 0 : (this.getCurrentUpgraceCollege()[queue - 1]?.Time ?? 0);
  }

  IsFullWork(): boolean {
    const most = this.research?.MaxNum ?? 0;
    // With MaxNum 0 or missing the queues are never called full, even while something runs.
    return most > 0 && this.getCurrentUpgraceCollege().length >= most;
  }

  getArmyCollegeTeamCount(): number {
    // Only a missing MaxNum becomes 1; a 0 in the record is returned as 0.
    return this.research?.MaxNum ?? 1;
  }

  getUserTeamCount(): number {
    return Math.min(2, this.getCurrentUpgraceCollege().length);
  }

  // ---- what can go on --------------------------------------------------------------------------------------------------

  /** Whether a level can be reached at all. */
  checkIsUnLocked(id: number, checkCity = true): boolean {
    const row = rowOf(id);
    // `checkCity` false drops the city level alone. Building and earlier research are still
    // required.
    if (!row || (checkCity && !isCityFit(row))) return false;
    const building = row.OpenBuildType;
    // A type of 0 asks for no building. While App.M isn't there, a required building counts as
    // missing.
    if (building > 0 && !App.M?.getBuildUnitByType(building)) return false;
    const before = row.OpenLimit;
    if (!before) return true;
    // OpenLimit names a row, and that row gives both the line and the least level in it. With
    // OpenLimit 21, a row of type 2 and level 1, any started line of type 2 at level 1 or more
    // will do. An id that the table lacks keeps the research locked.
    const needed = rowOf(before);
    const reached = needed && this.getConfigByType(needed.Type);
    return !!reached && reached.Level >= needed.Level;
  }

  /** Whether the step from this level to the next can be paid. */
  checkCanUpgrade(id: number): boolean {
    const row = rowOf(id);
    if (!row || !isCityFit(row)) return false;
    // Being short of one item is enough to fail, and an empty cost list passes. The negated
    // comparison lets an amount that isn't a number pass, which `>=` would not.
    return listCell<ItemPair>(row.LvCost).every(([item, amount]) => !(getTotalAmount(item) < amount));
  }

  checkIsCanUpgradeByType(type: number): boolean {
    return (this.getConfigByType(type)?.NextId ?? 0) > 0;
  }

  checkCanUpgradeByType(type: number, checkCity = true): boolean {
    const row = this.getConfigByType(type);
    const next = row?.NextId ?? 0;
    // Two rows are involved: the next one says what unlocks it, while the current one holds the
    // price of leaving it. To go from row 11 to 12, the conditions are read from 12 and LvCost
    // from 11.
    return next > 0 && this.checkIsUnLocked(next, checkCity) && this.checkCanUpgrade(row?.Id ?? 0);
  }

  // ---- red points ------------------------------------------------------------------------------------------------------

  checkRedFlag(): boolean {
    return this.IsHasCollectUpgrade() || this.IsHasArmyCollctUpgrade() || this.IsHasArmyPartExchange();
  }

  /**
   * SOURCES has to name everything that checkCanUpgradeByType reads. A new condition there needs
   * its source in the list, or the red point won't follow it.
   */
  readonly IsHasCollectUpgrade = counted(SOURCES, () =>
    this.hasUpgrade(CollegeType.TYPE_1, CollegeType.TYPE_16),
  );

  private readonly hasArmyUpgrade = counted(SOURCES, () =>
    this.hasUpgrade(CollegeType.TYPE_101, CollegeType.TYPE_112),
  );

  private hasUpgrade(first: number, last: number): boolean {
    // The city level of the next row is left out here, so a step can be called although the city
    // is too small for it. The current row's own MainLv still counts, through checkCanUpgrade.
    for (let type = first; type <= last; type++) if (this.checkCanUpgradeByType(type, false)) return true;
    return false;
  }

  /** Only while nothing runs. */
  IsHasArmyCollctUpgrade(): boolean {
    const isOpen = FunOpen.it().IsFunOpen(FunOpenType.TYPE_1017);
    // What runs is asked outside the counted part, because the clock ends research without marking
    // any source as changed.
    return isOpen && this.hasArmyUpgrade() && this.getCurrentUpgraceCollege().length === 0;
  }

  /** Buildings have red points of their own. */
  IsHasBuildUpgrade(): boolean {
    return false;
  }

  IsHasArmyPartExchange(): boolean {
    return FunOpen.it().IsFunOpen(FunOpenType.TYPE_1016) && this.hasBetterPart();
  }

  private readonly hasBetterPart = counted(['research', 'player', 'city', 'items'], () => {
    const level = App.P.getMainCityLev();
    // Armies whose camp doesn't stand are passed over, even if a part in the bag would fit them.
    return ARMIES.filter((army) => App.M?.getBuildUnitByType(CAMPS[army])).some((army) =>
      PART_SLOTS.some(
        (slot) =>
          Global.it().getCollegePartUnlockLevel(army, slot) <= level &&
          (this.IsCanInstartPart(army, slot) || this.IsCanUpgradePart(army, slot)),
      ),
    );
  });

  // ---- army parts ------------------------------------------------------------------------------------------------------

  getAllArmyPartData(): readonly (readonly number[])[] {
    return this.parts;
  }

  getArmyPartItem(army: ArmType, slot: number): number {
    return this.parts[army]?.[slot] ?? 0;
  }

  /** Kinds of the parts in the other slots: none fits twice. */
  getArmyPartTypes(army: ArmType, slot: number): number[] {
    const others = (this.parts[army] ?? []).filter((_, other) => other !== slot);
    // Empty slots and ids without item data give an empty array, which flatMap drops, so the
    // result can be shorter than the number of slots.
    return others.flatMap((id) => itemInfo(id)?.itemType ?? []);
  }

  IsCanInstartPart(army: ArmType, slot: number): boolean {
    // A slot that holds something can't be filled, only upgraded, so for one slot this and
    // IsCanUpgradePart don't both hold.
    if (!FunOpen.it().IsFunOpen(FunOpenType.TYPE_1016) || this.getArmyPartItem(army, slot) > 0) return false;
    return App.B.getCollegePartList(this.getArmyPartTypes(army, slot)).length > 0;
  }

  IsCanUpgradePart(army: ArmType, slot: number): boolean {
    const part = itemInfo(this.getArmyPartItem(army, slot));
    if (!part || !FunOpen.it().IsFunOpen(FunOpenType.TYPE_1016)) return false;
    // Only a part of the same kind with a strictly higher skillType counts; an equal one is no
    // upgrade.
    return App.B.getPartListByType(part.itemType).some(({ skillType }) => skillType > part.skillType);
  }

  // ---- power -----------------------------------------------------------------------------------------------------------

  countArmSkillAllPower(armies: Armies = {}): number {
    let power = 0;
    for (const army of ARMIES) {
      // An army that isn't asked for ends the inner loop before its first round. Lines not yet
      // started add 0.
      for (let index = 1; armies[army] && index <= ARMY_LINES; index++)
        power += this.getConfigByType(CollegeData.getCollegeArmyType(index, army))?.Power ?? 0;
    }
    return power;
  }

  countArmPartAllPower(armies: Armies = {}): number {
    // The filter goes by the position of each list, which is the army, before the ids are put into
    // one row.
    const fitted = this.parts.filter((_, army) => armies[army]).flat();
    return fitted.reduce((power, id) => power + (itemInfo(id)?.row.UseGain ?? 0), 0);
  }
}

/**
 * Stands below the class that uses it, which works because it is called from methods, after the
 * module has loaded. A static initializer of the class could not call it.
 */
const isCityFit = ({ MainLv }: Row<'College'>): boolean => App.P.getMainCityLev() >= MainLv;
