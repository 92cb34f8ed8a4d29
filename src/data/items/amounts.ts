// How much the player has of an item or a currency.
import { App } from '#core/hub/App';
import { fromTable } from '#core/tables/fromTable';
import { Item_Type, TokenType } from '#protocol/index';
import { allItems, itemInfo } from './itemInfo';

/** The rows that stand for currencies, by `TokenType`; of several the lowest id. */
const tokenItems = fromTable('Item', new Map<number, number>(), () => {
  const tokens = [...allItems().values()].filter(({ type }) => type === Item_Type.Token);
  return new Map(tokens.reverse().map(({ id, itemType }) => [itemType, id]));
});

/** The item that stands for a currency; 0 when there is none. */
export const getCostCfgID = (type: TokenType): number => tokenItems().get(type) ?? 0;

export const getEMoneyCfgID = (): number => getCostCfgID(TokenType.Cash);

/** Resources are paid from the bound and the free balance: either form answers their sum. */
export function getCostTotalAmount(type: TokenType): number {
  switch (type) {
    case TokenType.Gold:
    case TokenType.BindGold:
      return App.P.getAllMoney();
    case TokenType.Food:
    case TokenType.BindFood:
      return App.P.getAllFood();
    case TokenType.Wood:
    case TokenType.BindWood:
      return App.P.getAllWood();
    case TokenType.Iron:
    case TokenType.BindIron:
      return App.P.getAllIron();
    default:
      return App.P.getTokenData().getToken(type);
  }
}

export function getTotalAmount(itemId: number): number {
  const item = itemInfo(itemId);
  if (!item) return 0;
  return item.type === Item_Type.Token ? getCostTotalAmount(item.itemType) : App.B.getItemNum(itemId);
}
