// Which items a push has changed, for red points that count only what it touches.
import { Item_Type } from '#protocol/index';
import { itemInfo } from './itemInfo';

export type Touched = (itemId: number) => boolean;

export const everything: Touched = () => true;
export const currencies: Touched = (itemId) => itemInfo(itemId)?.type === Item_Type.Token;
export const anyOf = (itemIds: Iterable<number>): Touched => {
  const ids = new Set(itemIds);
  return (itemId) => ids.has(itemId);
};
