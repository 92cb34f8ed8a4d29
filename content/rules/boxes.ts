// What is in boxes of the bag, by row of table Item.
import { ItemId } from '../../src/protocol/samples/items';
import type { Pairs } from './award';
import { caskets } from './court';

/**
 * Maps each box to the items in it and turns the map into the rows of `dropItem`. The court's
 * caskets are spread in first, so an entry below with the same id would replace theirs. Amounts
 * are for one box.
 */
export const boxes: Readonly<Record<number, Pairs>> = {
  ...caskets,
  [ItemId.CasketOfWood]: [
    [ItemId.SpeedUp5Min, 5],
    [ItemId.Wood, 5000],
  ],
  [ItemId.CasketOfGold]: [
    [ItemId.Summons, 1],
    [ItemId.Gold, 3000],
  ],
  [ItemId.CasketOfJade]: [
    [ItemId.GoldenSummons, 1],
    [ItemId.ScrollOfWar, 2],
    [ItemId.Jade, 100],
  ],
  [ItemId.GranaryChest]: [[ItemId.Food, 5000]],
  [ItemId.TimberChest]: [[ItemId.Wood, 5000]],
  [ItemId.IronChest]: [[ItemId.Iron, 2000]],
  [ItemId.GoldChest]: [[ItemId.Gold, 3000]],
  [ItemId.BronzeChest]: [
    [ItemId.SpeedUp5Min, 2],
    [ItemId.Summons, 1],
  ],
  [ItemId.GildedChest]: [
    [ItemId.SpeedUp8H, 1],
    [ItemId.GoldenSummons, 1],
    [ItemId.EmberStone, 1],
  ],
  // Of treasures: who begins, explores and digs finds other pieces of the next map.
  [ItemId.BronzeHoard]: [
    [ItemId.SpeedUp5Min, 5],
    [ItemId.Gold, 5000],
    [ItemId.Hills, 1],
  ],
  [ItemId.SilverHoard]: [
    [ItemId.SpeedUp1H, 1],
    [ItemId.Summons, 1],
    [ItemId.Forest, 1],
  ],
  [ItemId.GoldenHoard]: [
    [ItemId.SpeedUp8H, 1],
    [ItemId.GoldenSummons, 1],
    [ItemId.River, 1],
  ],
};

/**
 * Keys of an object come back as strings, hence `Number`. Whole numbers as keys are listed in
 * ascending order, so the rows follow the ids and not the order above.
 */
export const boxTables = {
  dropItem: Object.entries(boxes).map(([Id, Reward]) => ({ Id: Number(Id), Reward })),
};
