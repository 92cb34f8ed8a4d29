// One stack of items in the bag.
import { Global } from '#core/config/Global';
import type { EquipData, Item, Item_Type } from '#protocol/index';
import { itemInfo } from '../items/itemInfo';

export class BagItemData {
  itemCfgID = 0;
  itemAmount = 0;
  /** Only pieces of equipment have it. */
  equpInfo: EquipData | null = null;
  isBind = false;
  /** More of it came, and the player hasn't looked yet. */
  isNewItem = false;

  constructor(readonly id: string) {}

  update({ ProData: [cfgId, amount], EData, Bind }: Item): void {
    this.itemCfgID = Number(cfgId);
    this.itemAmount = amount;
    this.equpInfo = EData ?? null;
    this.isBind = Bind === 1;
  }

  /** These are 0 while the tables aren't there, and for items that they lack. */
  get bigType(): Item_Type {
    return itemInfo(this.itemCfgID)?.type ?? 0;
  }

  get smallType(): number {
    return itemInfo(this.itemCfgID)?.itemType ?? 0;
  }

  get skillType(): number {
    return itemInfo(this.itemCfgID)?.skillType ?? 0;
  }

  get quality(): number {
    return itemInfo(this.itemCfgID)?.quality ?? 0;
  }

  /** It pays for a hero, or for a skill, in the pub. */
  get IsHeroPubItem(): boolean {
    const pub = Global.it();
    const costs = [pub.getHeroPubNormalSingle(), pub.getHeroPubSpecialSingle(), pub.getFriendPubOnceItems()];
    return costs.some(([itemId]) => itemId === this.itemCfgID);
  }

  get IsSkillPubItem(): boolean {
    return Global.it().getHeroSkillPubSingle()[0] === this.itemCfgID;
  }

  /** Army parts keep their level where other items have their kind. */
  get level(): number {
    return this.skillType;
  }
}
