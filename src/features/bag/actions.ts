// What can be done with the chosen item, or with a whole page while nothing is chosen.
import type { BagItemData } from '#data/bag/BagItemData';
import { itemInfo } from '#data/items/itemInfo';
import { isOpen } from '#data/progress/FunOpen';
import { treasureOf } from '#data/treasures/treasure';
import { FuncType, Item_Type } from '#protocol/index';
import { FunOpenType } from '#types/features';
import { BagPage } from './pages';

/** Pages of `InfoType`, named by the buttons that they show. */
export const enum Actions {
  None = 0,
  Use = 2,
  Sell = 5,
  UseAndSell = 6,
  ComposeAndSell = 7,
  All = 8,
  Go = 9,
  Repair = 10,
  Check = 11,
  UseAll = 12,
  UseAndUseAll = 13,
  ComposeAll = 14,
  ComposeAndComposeAll = 15,
  SpeedUpTotal = 16,
  Equipment = 17,
}

/** What a page offers as a whole. */
export interface PageState {
  page: BagPage;
  /** Boxes of resources lie on it. */
  canUseAll: boolean;
  /** Some army part of the bag can be merged. */
  canMerge: boolean;
}

const USELESS_ALONE = [
  Item_Type.ArmPart,
  Item_Type.Mate,
  Item_Type.HeroMate,
  Item_Type.EquipStone,
  Item_Type.MarchSpeed,
  Item_Type.MarchBack,
];

export const isSpeedUp = ({ bigType, smallType, skillType }: BagItemData): boolean =>
  bigType === Item_Type.Mate && smallType === 0 && skillType >= 1 && skillType <= 4;

/** Kinds with an action of their own. */
function ownAction(item: BagItemData): Actions | undefined {
  switch (item.bigType) {
    case Item_Type.TreasureS:
      return Actions.Repair;
    case Item_Type.TreasureM:
      return treasureOf(item.id) ? Actions.Check : Actions.Use;
    case Item_Type.Mate:
      if (isSpeedUp(item)) return Actions.SpeedUpTotal;
      return item.IsHeroPubItem || item.IsSkillPubItem ? Actions.Go : undefined;
    case Item_Type.Equip:
    case Item_Type.EquipMould:
      return Actions.Equipment;
  }
}

export function actionsFor(item: BagItemData | null, { page, canUseAll, canMerge }: PageState): Actions {
  if (!item) return actionsOfPage({ page, canUseAll, canMerge });
  const info = itemInfo(item.itemCfgID);
  if (!info) return Actions.None;
  const own = ownAction(item);
  if (own !== undefined) return own;
  const isRedPacket = item.bigType === Item_Type.Function && item.smallType === FuncType.GangRed;
  const isUsable = !USELESS_ALONE.includes(item.bigType) && !isRedPacket;
  const canBeComposed = item.bigType === Item_Type.ArmPart;
  if (info.row.Price > 0) {
    if (canBeComposed) return isUsable ? Actions.All : Actions.ComposeAndSell;
    return isUsable ? Actions.UseAndSell : Actions.Sell;
  }
  if (canBeComposed) return Actions.ComposeAndComposeAll;
  if (!isUsable) return Actions.None;
  return canUseAll && item.bigType === Item_Type.Box ? Actions.UseAndUseAll : Actions.Use;
}

function actionsOfPage({ page, canUseAll, canMerge }: PageState): Actions {
  if (page === BagPage.Parts && canMerge) return Actions.ComposeAll;
  if (page === BagPage.Resources && canUseAll && isOpen(FunOpenType.TYPE_1040)) return Actions.UseAll;
  return page === BagPage.Artifacts ? Actions.Equipment : Actions.None;
}
