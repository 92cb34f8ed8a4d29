// What the shops sell.
import { App } from '#core/hub/App';
import { grouped } from '#core/runtime/grouped';
import { fromTable } from '#core/tables/fromTable';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import type { ItemPair } from '#protocol/index';
import { NewShopType } from '#protocol/index';
import { getTotalAmount } from '../items/amounts';
import { discounted } from './discount';

export interface Goods {
  readonly cfg: Row<'NewShop'>;
  readonly sortItem: readonly ItemPair[];
  readonly sortCostItem: readonly ItemPair[];
}

/** Goods by their row. */
export type GoodsById = Readonly<Record<string, Goods>>;

export const allGoods = fromTable('NewShop', {} as GoodsById, ({ byId }) => {
  const describe = (cfg: Row<'NewShop'>): Goods => ({
    cfg,
    sortItem: listCell(cfg.Item),
    sortCostItem: listCell(cfg.Cost),
  });
  return Object.fromEntries(Object.entries(byId).map(([id, row]) => [id, describe(row)]));
});

/** The player hasn't reached the stage that opens it. */
export const isBehindExpedition = ({ cfg }: Goods): boolean =>
  cfg.Type === NewShopType._5 && cfg.Extend > (App.P.getExpedition()?.CId ?? 0);

/** By the kind of shop. */
export const goodsByType = fromTable('NewShop', {} as Readonly<Record<string, GoodsById>>, () => {
  const types = Object.entries(grouped(Object.values(allGoods()), ({ cfg }) => cfg.Type));
  return Object.fromEntries(
    types.map(([type, goods]) => [type, Object.fromEntries(goods.map((one) => [one.cfg.Id, one]))]),
  );
});

export interface ExchangeShop {
  readonly cfg: Row<'ExchangeShop'>;
  /** Currencies whose balance it shows. */
  readonly sortItem: readonly number[];
}

export const exchangeShops = fromTable(
  'ExchangeShop',
  {} as Readonly<Record<string, ExchangeShop>>,
  ({ byId }) =>
    Object.fromEntries(
      Object.entries(byId).map(([id, cfg]) => [id, { cfg, sortItem: listCell<number>(cfg.ItemId) }]),
    ),
);

/** What one piece costs; null for goods without a price. */
export function priceOf({ cfg, sortCostItem: [cost] }: Goods): { itemId: number; amount: number } | null {
  return cost ? { itemId: cost[0], amount: discounted(cost[1], cfg.Discount) } : null;
}

const boughtOf = ({ cfg }: Pick<Goods, 'cfg'>): number => App.P.getShopData().getData(cfg.Id)?.Num ?? 0;

/** Offers of the merchant and of exchanges come again. In other shops some things are sold only once. */
const endsForGood = ({ Type, Limit }: Row<'NewShop'>): boolean =>
  Limit > 0 && Type !== NewShopType._1 && !(Type in exchangeShops());

/** How often the player may still buy it: in a day or week, or ever. */
export const leftOf = (goods: Pick<Goods, 'cfg'>): number =>
  goods.cfg.LimitType > 0 || endsForGood(goods.cfg)
    ? goods.cfg.Limit - boughtOf(goods)
    : Number.POSITIVE_INFINITY;

/** The alliance's shop writes less than none for what it has without end. */
export const stockOf = (count: number): number => (count < 0 ? Number.POSITIVE_INFINITY : count);

/** The player may buy it, has some left, and can pay. */
export function isWithinReach(goods: Goods): boolean {
  const price = priceOf(goods);
  if (!price || goods.cfg.Vip > App.P.getVip() || leftOf(goods) <= 0) return false;
  return getTotalAmount(price.itemId) >= price.amount;
}

/** It can light a red point; of what has no limit only until he has had some. */
export const isTempting = (goods: Goods): boolean =>
  isWithinReach(goods) && (boughtOf(goods) === 0 || boughtOf(goods) < goods.cfg.Limit);
