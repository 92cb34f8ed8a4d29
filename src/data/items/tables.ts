// Columns of the item tables.

declare module '#core/tables/Tables' {
  interface Tables {
    Item: ItemRow;
    MergeItem: MergeItemRow;
  }
}

/** Everything that can be owned, won or paid is a row: items, currencies, heroes, troops. */
export interface ItemRow {
  Id: string;
  /** Text keys. */
  Name: string;
  Description: string;
  /** What stands in the icon's corner, such as "8 h": a text key, or empty. */
  Show: string;
  /** `Item_Type`; what the next two mean depends on it. */
  Type: string;
  ItemType: string;
  /** Slot of equipment, kind of a skill, level of an army part. */
  SkillType: string;
  Quality: string;
  /** Picture. */
  Icon: string;
  /** What it sells for; 0 can't be sold. */
  Price: string;
  /** What using it gives; the meaning depends on the kind. */
  UseGain: string;
  /** Recipe that uses the item. */
  MergeId: string;
  /** Text key: what a skill does. */
  SkillDesc: string;
  /** `Item_Flag` */
  Flag: string;
  /** Where to get it, and the shop row that sells it. */
  JumpUI: string;
  BuyId: string;
}

export interface MergeItemRow {
  Id: string;
  Type: string;
  /** Products and materials: lists of [item, amount]. */
  Item: string;
  Cost: string;
}
