// A filter for one kind of item.
import type { Item_Type } from '#protocol/index';
import type { BagItemData } from './BagItemData';

/** Column ItemType, column SkillType. */
export type SubType = readonly [smallType: number, skillType: number];

const matches = ({ smallType, skillType }: BagItemData, list: readonly SubType[]): boolean =>
  list.some((pair) => pair.length >= 2 && pair[0] === smallType && pair[1] === skillType);

export class BagSortData {
  constructor(
    readonly bigType: Item_Type,
    /** Null accepts all. */
    readonly subType: readonly SubType[] | null = null,
    readonly delSubType: readonly SubType[] | null = null,
  ) {}

  contentsKey(item: BagItemData | null): boolean {
    if (!item || item.bigType !== this.bigType) return false;
    if (this.delSubType && matches(item, this.delSubType)) return false;
    return !this.subType || matches(item, this.subType);
  }
}
