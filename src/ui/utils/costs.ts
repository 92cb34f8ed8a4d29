// What things cost, as players see it.
import { itemInfo } from '#data/items/itemInfo';
import type { Component } from '#kit/index';
import { Item_Type, TokenType } from '#protocol/index';
import { ResBoxType } from '#types/cdef/items';
import { UI_ComCostIcon } from '../bindings/CommonRes';

/** Pages of the cost icon; every other currency shows its own picture. */
const PAGES: Partial<Record<TokenType, number>> = {
  [TokenType.Gold]: 1,
  [TokenType.BindGold]: 1,
  [TokenType.Cash]: 2,
  [TokenType.Food]: 3,
  [TokenType.BindFood]: 3,
  [TokenType.Wood]: 4,
  [TokenType.BindWood]: 4,
  [TokenType.Iron]: 5,
  [TokenType.BindIron]: 5,
};

const RESOURCES: Partial<Record<TokenType, ResBoxType>> = {
  [TokenType.Gold]: ResBoxType.MONEY,
  [TokenType.BindGold]: ResBoxType.MONEY,
  [TokenType.Food]: ResBoxType.FOOD,
  [TokenType.BindFood]: ResBoxType.FOOD,
  [TokenType.Wood]: ResBoxType.WOOD,
  [TokenType.BindWood]: ResBoxType.WOOD,
  [TokenType.Iron]: ResBoxType.IRON,
  [TokenType.BindIron]: ResBoxType.IRON,
};

export const costs = {
  /** The resource that a currency is, or 0. */
  getResTokenType: (type: TokenType): ResBoxType | 0 => RESOURCES[type] ?? 0,

  getCostIndex: (type: TokenType): number => PAGES[type] ?? 0,

  /** Shows an item on a cost icon; other views are left alone. */
  setCommonCostInfo(view: Component, itemId: number): void {
    const item = itemInfo(itemId);
    if (!item || !(view instanceof UI_ComCostIcon)) return;
    const page = item.type === Item_Type.Token ? costs.getCostIndex(item.itemType) : 0;
    view.Type.selectedIndex = page;
    if (page === 0) view.imgLoader.url = item.row.Icon;
  },
};
