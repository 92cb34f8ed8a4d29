// What the player carries. Currencies are balances of the tokens, not items of the bag.
import { Global } from '#core/config/Global';
import { CGame } from '#core/hub/CGame';
import { QDictionary } from '#core/runtime/QDictionary';
import { csvMgr } from '#core/tables/csvMgr';
import { type ById, type Item, Item_Type, type ItemPair } from '#protocol/index';
import { e } from '#types/events';
import { FunOpenType } from '#types/features';
import { changed } from '../counted';
import { EquipData } from '../equipment/EquipData';
import { AwardData } from '../items/AwardData';
import { allItems, itemInfo } from '../items/itemInfo';
import { FunOpen } from '../progress/FunOpen';
import { BagItemData } from './BagItemData';
import { BagSortData } from './BagSortData';
import { type EquipSelectInfo, isEquipment, isMould, passesFilter, passesFlags } from './equipFilter';
import { type MergeItemData, mergeRecipe } from './MergeItemData';

const ARMY_PARTS = new BagSortData(Item_Type.ArmPart);

export class BagData {
  private readonly items = new QDictionary<BagItemData>();
  /** Of each kind of item, over all its stacks. */
  private readonly amounts = new Map<number, number>();
  /** What the player is buying to use it at once; 0 is nothing. */
  speedBuyItem = 0;
  /** What he has bought so and not used yet: items may come later than the news that they're bought. */
  readonly toUse: number[] = [];
  /** Of what an action lacks, and how many it takes: he's buying the rest. */
  lacked: Readonly<ItemPair> = [0, 0];
  /** Goes on with that action once they are there. */
  goOn: (() => void) | null = null;

  /** `bags` is the player record's own map and is written in place. */
  constructor(private readonly bags: ById<Item> = {}) {
    for (const [id, record] of Object.entries(bags)) this.updateItemData(id, record, false);
  }

  /** An item that isn't in the bag, such as a reward that can still be refused. */
  static createBagItemData(id: string, record: Item | null | undefined): BagItemData | null {
    if (!record) return null;
    const item = new BagItemData(id);
    item.update(record);
    return item;
  }

  // ---- changes ---------------------------------------------------------------------------------------------------

  itemUpdate(records: ById<Item>): void {
    const ids = Object.keys(records);
    for (const id of ids) {
      const record = records[id] as Item;
      this.bags[id] = record;
      this.updateItemData(id, record);
    }
    CGame.dispatchEvent(e.e23001, ids);
  }

  itemDel(ids: readonly (string | number)[]): void {
    const held = ids.map(String).filter((id) => this.remove(id));
    CGame.dispatchEvent(e.e23002, held);
  }

  updateItemData(id: string, record: Item, markNew = true): void {
    const item = this.items.get(id) ?? new BagItemData(id);
    const wasArmyPart = item.bigType === Item_Type.ArmPart;
    const before = item.itemAmount;
    this.count(item.itemCfgID, -before);
    item.update(record);
    this.count(item.itemCfgID, item.itemAmount);
    if (markNew && item.itemAmount > before) item.isNewItem = true;
    // Only the first of an army part is news.
    if (wasArmyPart) item.isNewItem = false;
    if (!this.items.contentsKey(id)) this.items.set(id, item);
  }

  private remove(id: string): boolean {
    const item = this.items.get(id);
    if (!item) return false;
    this.count(item.itemCfgID, -item.itemAmount);
    delete this.bags[id];
    return this.items.remove(id);
  }

  private count(cfgId: number, change: number): void {
    this.amounts.set(cfgId, (this.amounts.get(cfgId) ?? 0) + change);
    changed('items');
  }

  /** Without an id all items are seen. */
  clearNewFlag(id = ''): void {
    for (const item of this.items.values) if (!id || item.id === id) item.isNewItem = false;
  }

  // ---- questions -------------------------------------------------------------------------------------------------

  getItems(): ById<Item> {
    return this.bags;
  }

  getDataByID(id: string): BagItemData | null {
    return this.items.get(id);
  }

  /** How many of a kind the player has. */
  getItemNum(cfgId: number): number {
    return this.amounts.get(cfgId) ?? 0;
  }

  getBagItemDataByItemID(cfgId: number): BagItemData | null {
    return this.items.values.find((item) => item.itemCfgID === cfgId) ?? null;
  }

  hasNewItems(filters: readonly BagSortData[] | null = null): boolean {
    if (!FunOpen.it().IsFunOpen(FunOpenType.TYPE_1022)) return false;
    return this.items.values.some(
      (item) => item.isNewItem && (!filters || filters.some((filter) => filter.contentsKey(item))),
    );
  }

  /** An item comes once for every filter that accepts it. */
  getItemsByType(filters: readonly BagSortData[]): BagItemData[] {
    return this.items.values.flatMap((item) =>
      filters.filter((filter) => filter.contentsKey(item)).map(() => item),
    );
  }

  /** The most that one use, merge or sale may take. */
  getBagMaxActionCount(id: string): number {
    const item = this.items.get(id);
    if (!item) return 0;
    switch (itemInfo(item.itemCfgID)?.type) {
      case undefined:
        return item.itemAmount;
      case Item_Type.Function:
      case Item_Type.Build:
        return 1;
      case Item_Type.Box:
      case Item_Type.Arm:
        return Global.it().getBagMaxUseCount();
      default:
        return Global.it().getBagMaxSellCount();
    }
  }

  // ---- army parts ------------------------------------------------------------------------------------------------

  getMergeConfig(id: number): MergeItemData | null {
    return mergeRecipe(id);
  }

  /** Whether enough of the part is there to merge it. */
  getArmPartIsMerget({ bigType, itemCfgID }: BagItemData): boolean {
    if (bigType !== Item_Type.ArmPart) return false;
    const recipe = mergeRecipe(itemInfo(itemCfgID)?.row.MergeId ?? 0);
    return !!recipe && recipe.getMeterialAmount(itemCfgID) <= this.getItemNum(itemCfgID);
  }

  getBagArmPartIsMerget(): boolean {
    return this.items.values.some((item) => this.getArmPartIsMerget(item));
  }

  getCollegePartList(refusedKinds: readonly number[] = [], refusedCfgId = -1): BagItemData[] {
    return this.getItemsByType([ARMY_PARTS]).filter(
      ({ smallType, itemCfgID }) => !refusedKinds.includes(smallType) && itemCfgID !== refusedCfgId,
    );
  }

  getPartListByType(smallType: number): BagItemData[] {
    return this.getItemsByType([ARMY_PARTS]).filter((item) => item.smallType === smallType);
  }

  // ---- skill books -----------------------------------------------------------------------------------------------

  /** Books that the player has; kind 0 is every kind. */
  getHaveSkills(kind: number): number[] {
    return this.skillIds(Item_Type.Skill, kind).filter((id) => this.getItemNum(id) > 0);
  }

  /** Books that can be made from fragments, had or not. */
  getNotHaveSkills(kind: number): number[] {
    return this.skillIds(Item_Type.SkillMate, kind);
  }

  private skillIds(type: Item_Type, kind: number): number[] {
    const items = [...allItems().values()];
    return items
      .filter((item) => item.type === type && (kind === 0 || item.itemType === kind))
      .map(({ id }) => id);
  }

  // ---- equipment -------------------------------------------------------------------------------------------------

  getEquipMouldList(qualities: readonly boolean[], armies: readonly boolean[]): BagItemData[] {
    return this.items.values.filter((item) => isMould(item) && passesFlags(item, qualities, armies));
  }

  getEquipStoneList(lowestQuality: number): AwardData[] {
    return this.items.values
      .filter((item) => item.bigType === Item_Type.EquipStone && item.quality >= lowestQuality)
      .map(({ itemCfgID, itemAmount, id }) => new AwardData(itemCfgID, itemAmount, id));
  }

  getAllSplitEquipArtifaceList(): BagItemData[] {
    return this.items.values.filter((item) => isEquipment(item) && item.equpInfo && !item.equpInfo.Lock);
  }

  getEquipArtifaceBySlot(army: number, slot: number, refusedIds: readonly string[] = []): BagItemData[] {
    return this.items.values.filter(
      (item) =>
        isEquipment(item) &&
        item.smallType === army &&
        item.skillType === slot &&
        !refusedIds.includes(item.id),
    );
  }

  getSelectEquipArtiface(filter: EquipSelectInfo | null = null): BagItemData[] {
    return this.items.values.filter(
      (item) => (isEquipment(item) || isMould(item)) && (!filter || passesFilter(item, filter)),
    );
  }

  /** Pieces whose skill can be taken off: not worn, not locked. */
  getAllSkillEquipAltiface(): BagItemData[] {
    return this.items.values.filter((item) => {
      if (!isEquipment(item) || !item.equpInfo) return false;
      const { SId, SLv, Lock } = item.equpInfo;
      if (Lock === 1 || SId <= 0) return false;
      if (EquipData.it().checkEquipArtifaceInSlot(item.smallType, item.skillType, item.id)) return false;
      return csvMgr.getDataBy('EquipSkillLv', { SkillId: SId, Level: SLv }) !== null;
    });
  }
}
