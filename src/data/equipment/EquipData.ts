// The equipment of the player's armies and the smiths' research.
import { register } from '#core/registry';
import { type Groups, grouped } from '#core/runtime/grouped';
import { csvMgr } from '#core/tables/csvMgr';
import { fromTable } from '#core/tables/fromTable';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import type {
  EquipCollegeAttr,
  EquipCollegeObj,
  EquipCollegeTree,
  EquipMod,
  EquipSlotData,
} from '#protocol/index';
import { itemInfo } from '../items/itemInfo';
import { fromRecord } from '../player/fromRecord';
import { storeOf } from '../stores';
import { chancesOf } from './yields';

const BLUE = 3;
const ORANGE = 5;

/** Levels of each node, lowest first. */
const nodes = fromTable('EquipCollege', {} as Groups<Row<'EquipCollege'>>, ({ byId }) => {
  // Integer keys of an object are walked in rising order, so the levels come lowest first as long
  // as a node's ids rise with its level, as with 1000 for level 0 and 1001 for level 1.
  return grouped(Object.values(byId), ({ UIType }) => UIType);
});

/**
 * A function and not a constant, so that each caller gets arrays of its own.
 */
const noAttributes = (): Required<EquipCollegeAttr> => ({
  Mould: [0, 0, 0, 0, 0],
  MouldEnergy: [0, 0, 0, 0, 0],
  Artifact: [0, 0, 0, 0, 0],
  ArmMouldOdds: [],
  StoneLock: 0,
});

export class EquipData {
  static {
    register('EquipData', this);
    fromRecord(({ EquipMod }) => EquipData.it().initData(EquipMod));
  }

  /** Talent that the player has gathered, and the points that it gave. */
  curTalentPoint = 0;
  maxSkillPoint = 0;

  private usedPoints = 0;
  private attributes = noAttributes();
  /** By army and slot. */
  private slots: EquipSlotData[][] = [];
  /**
   * Keyed by UIType, the node's place in the tree. A place without an entry has not been learned
   * at all.
   */
  private learned = new Map<number, EquipCollegeObj>();

  static it(): EquipData {
    return storeOf(EquipData);
  }

  /**
   * The total and the spent points arrive in different messages, so the rest is worked out on
   * reading: 5 gained and 3 used leave 2.
   */
  get curSkillPoint(): number {
    return this.maxSkillPoint - this.usedPoints;
  }

  get isUnlockStone(): boolean {
    return this.attributes.StoneLock === 1;
  }

  // ---- changes -----------------------------------------------------------------------------------------------------

  initData(equipment: EquipMod | undefined): void {
    if (!equipment) return;
    // A missing College leaves the research as it was, while the talent below is overwritten in
    // any case.
    this.syncEquipCollegeTree(equipment.College);
    this.updateTalentInfo(equipment.TalentVal, equipment.TalentPoint);
    // The arrays of the message are kept themselves, not copied; writeSlot later changes their
    // slots in place.
    this.slots = equipment.Equips ?? this.slots;
  }

  syncEquipCollegeTree(tree: EquipCollegeTree | undefined): void {
    if (!tree) return;
    // Without Attr the old attributes stay, whereas a missing List empties the learned nodes. A
    // reset of the research relies on this difference.
    this.syncEquipCollegeAttr(tree.Attr);
    this.usedPoints = tree.UsePoint;
    // The keys of List are ignored: each node is filed under its own UIType, and of two with the
    // same one the later wins.
    this.learned = new Map(Object.values(tree.List ?? {}).map((node) => [node.UIType, node]));
  }

  syncEquipCollegeAttr(attributes: EquipCollegeAttr | undefined): void {
    // Fields that the message leaves out fall back to the defaults and not to the values held
    // before. An Attr with nothing but StoneLock therefore sets the Mould bonuses to 0.
    if (attributes) this.attributes = { ...noAttributes(), ...attributes };
  }

  updateCollegeInfo(node: EquipCollegeObj | undefined): void {
    if (node) this.learned.set(node.UIType, node);
  }

  updateUsePoint(points: number): void {
    this.usedPoints = points;
  }

  updateTalentInfo(talent: number, points: number): void {
    this.curTalentPoint = talent;
    this.maxSkillPoint = points;
  }

  updateSlotEquip(army: number, slot: number, bagId: string, power: number): void {
    this.writeSlot(army, slot, { Id: bagId, Power: power });
  }

  updateSlotLevel(army: number, slot: number, level: number, experience: number): void {
    this.writeSlot(army, slot, { Enhance: level, EnhanceExp: experience });
  }

  updateSlotStar(army: number, slot: number, stars: number): void {
    this.writeSlot(army, slot, { Star: stars });
  }

  /**
   * Merges the given fields into a slot and leaves its others alone, so wearing another piece
   * keeps the slot's level and stars. A slot that is not held is skipped without a word; none is
   * created here.
   */
  private writeSlot(army: number, slot: number, changes: Partial<EquipSlotData>): void {
    const held = this.getEquipSlotInfo(army, slot);
    // The slot is changed in place, so whoever got it from getEquipSlotInfo sees the new values
    // too.
    if (held) Object.assign(held, changes);
  }

  // ---- what armies wear ----------------------------------------------------------------------------------------------

  getEquipSlotInfo(army: number, slot: number): EquipSlotData | null {
    return this.slots[army]?.[slot] ?? null;
  }

  checkEquipArtifaceInSlot(army: number, slot: number, bagId: string): boolean {
    return this.getEquipSlotInfo(army, slot)?.Id === bagId;
  }

  // ---- what making gives and costs -----------------------------------------------------------------------------------

  getEPNeedByType(mould: number): number | undefined {
    // Gives undefined for a mould without an entry, where the talent bonus below gives 0; callers
    // have to allow for that.
    return this.attributes.MouldEnergy[mould];
  }

  getTalentAddByMouldType(mould: number): number {
    return this.attributes.Mould[mould] ?? 0;
  }

  /** For a finished piece; only blue, purple and orange ones have an entry of their own. */
  getTalentAddByArtifac(itemId: number): number {
    const quality = itemInfo(itemId)?.quality;
    if (quality === undefined) return 0;
    // Blue 3 becomes index 1, purple 4 becomes 2 and orange 5 becomes 3. Qualities outside that
    // range share index 0, so a piece of quality 6 gets the same bonus as a plain one.
    const index = quality >= BLUE && quality <= ORANGE ? quality - BLUE + 1 : 0;
    return this.attributes.Artifact[index] ?? 0;
  }

  /** The chance for a mould of one army is this … */
  getCurArmyMouldAddos(mould: number, army: number): number {
    // The weight from the furnace's table plus the one from research: 30 and 10 make 40. It means
    // something only against getMaxArmyMouldAddos, as it is no percentage.
    return (chancesOf(mould).byArmy[army] ?? 0) + (this.attributes.ArmMouldOdds[mould]?.[army] ?? 0);
  }

  /** … out of this. */
  getMaxArmyMouldAddos(mould: number): number {
    const added = this.attributes.ArmMouldOdds[mould] ?? [];
    // The sum starts from the weights of all drops, including those that are no moulds. With drops
    // of 30, 50 and 20 and research of 10 it is 110, so the chance above is 40 out of 110.
    return added.reduce((sum, weight) => sum + weight, chancesOf(mould).all);
  }

  // ---- the smiths' research -------------------------------------------------------------------------------------------

  getCollegeByUIType(place: number): EquipCollegeObj | null {
    return this.learned.get(place) ?? null;
  }

  IsLearnCollege(rowId: number): boolean {
    const row = csvMgr.getCsvData('EquipCollege')?.[rowId];
    const node = row && this.learned.get(row.UIType);
    // A row counts as learned once its node has reached that level or a higher one: with Lv 2 the
    // rows of levels 1 and 2 both pass.
    return node ? node.Lv >= row.Level : false;
  }

  getCollegeIsUnlock(place: number): boolean {
    // The limits are read from the row of the node's present level, or from its level 0 row before
    // anything is learned.
    const row = this.getEquipCollegeCurrentCfg(place);
    if (!row) return false;
    const needed = listCell<number>(row.OpenLimit);
    // One learned id of the list is enough, not all of them. An empty list or an id of 0 sets no
    // condition.
    return needed.length === 0 || needed.some((id) => id === 0 || this.IsLearnCollege(id));
  }

  getCollegeMaxLevel(place: number): number {
    // The leading 0 is the answer for an unknown place; Math.max without arguments would give
    // -Infinity.
    return Math.max(0, ...(nodes()[place] ?? []).map(({ Level }) => Level));
  }

  getEquipCollegeCurrentCfg(place: number): Row<'EquipCollege'> | null {
    const node = this.learned.get(place);
    // A learned node goes by the row id that came with it. If the table lacks that row the answer
    // is null, with no return to the level 0 row.
    if (node) return csvMgr.getCsvData('EquipCollege')?.[node.CId] ?? null;
    return nodes()[place]?.find(({ Level }) => Level === 0) ?? null;
  }
}
