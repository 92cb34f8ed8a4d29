// Orders, and what they bring once the channel has been paid.
import { randomUUID } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { readCsv, TABLE_FORMAT } from '#core/tables/readCsv';
import { TokenType } from '#protocol/records/item';
import type { Answers, Push } from '../answers';
import type { Done } from '../deeds';
import { raiseVip } from '../effects';
import { kept, type Player } from '../players';
import { earn, itemOf } from '../purse';
import type { Services } from './index';
import { bringOffer } from './shops/offers';

const TABLE = join(import.meta.dirname, '../../../content/tables/RechargeShop.csv');

interface Goods {
  type: number;
  index: number;
  money: number;
  cash: number;
}

/**
 * Reads the table anew for each order. An unknown id gives undefined, which C2S_Order refuses.
 */
function goodsOf(id: number): Goods | undefined {
  // The first line holds the names of the columns, so cells are found by name and the columns may
  // change places.
  const [names = [], ...rows] = readCsv(readFileSync(TABLE, 'utf8'), { ...TABLE_FORMAT, rowdelim: '\n' });
  const row = rows.find(([rowId]) => Number(rowId) === id);
  const cell = (name: string): number => Number(row?.[names.indexOf(name)]);
  return (
    row && { type: cell('Type'), index: cell('ActivityIndex'), money: cell('Money'), cash: cell('Cash') }
  );
}

/** Orders that wait for their payment. */
const open = new Map<string, () => void>();

/**
 * What the client hears about an order that came through: which goods, and for how much money.
 */
interface Delivery {
  ConfId: number;
  Money: number;
}

/** What came while the player was away: he's told when he is back. */
const untold = (player: Player): Delivery[] => kept(player, 'deliveries', () => []);

export const answers = ({ players, isOnline }: Services): Answers => ({
  C2S_Order(player, { ConfId }, push) {
    const goods = goodsOf(ConfId);
    if (!goods) return { Ret: 2, OrderId: '' };
    const OrderId = randomUUID();
    // The goods are fixed when the order is made; a later change of the table doesn't touch it.
    // Nothing is brought until deliver calls this.
    open.set(OrderId, () => {
      bring(player, ConfId, goods, push);
      const delivery = { ConfId, Money: goods.money };
      // The goods are brought either way; being online only decides whether he hears of it now or
      // when he joins.
      if (isOnline(player)) push('S2C_OrderRet', delivery);
      else untold(player).push(delivery);
      // Saved last, so that the goods and the untold delivery are both in it.
      players.save();
    });
    return { Ret: 1, OrderId };
  },
  C2S_SDKTicket: ({ user }) => ({ Ticket: `ticket-${user.UserID}` }),
  C2S_MonthSumMoney: () => ({ Money: 0, DaySecond: 0 }),
});

export function follow(player: Player, { name }: Done, push: Push): void {
  if (name !== 'C2S_JoinGame') return;
  // splice(0) empties the kept list while handing it out, so each delivery is told once.
  for (const delivery of untold(player).splice(0)) push('S2C_OrderRet', delivery);
}

/** An order is paid. It brings its goods once, however often that is told. */
export function deliver(order: string): boolean {
  // Taken out of the map before it's run, so a second call for the same order finds nothing and
  // answers false, as does an unknown order.
  const bringGoods = open.get(order);
  open.delete(order);
  bringGoods?.();
  return bringGoods !== undefined;
}

function bring(player: Player, ConfId: number, { type, index, cash }: Goods, push: Push): void {
  const { user } = player;
  user.SumCash += cash;
  // The purchases of these goods, this one included: with [7, 2] in the list, buying 7 again makes
  // it [7, 3] and moves it to the end.
  const count = (user.RechArr.find(([id]) => id === ConfId)?.[1] ?? 0) + 1;
  user.RechArr = [...user.RechArr.filter(([id]) => id !== ConfId), [ConfId, count]];
  // Goods without cash, such as a mere offer, skip this; what they bring comes from bringOffer.
  if (cash > 0) earn(player, [[itemOf(TokenType.Cash), cash]], push);
  bringOffer(player, type, index, push);
  raiseVip(player, cash, push);
  push('S2C_OrderNum', { ConfId, Num: count });
}
