// Orders, and what they bring once the channel has been paid.
import { randomUUID } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { readCsv, TABLE_FORMAT } from '#core/tables/readCsv';
import { TokenType } from '#protocol/records/item';
import type { Answers, Push } from '../answers';
import type { Player } from '../players';

const TABLE = join(import.meta.dirname, '../../../content/tables/RechargeShop.csv');

/** Price and premium currency of a row. */
function goodsOf(id: number): { money: number; cash: number } | undefined {
  const [names = [], ...rows] = readCsv(readFileSync(TABLE, 'utf8'), { ...TABLE_FORMAT, rowdelim: '\n' });
  const row = rows.find(([rowId]) => Number(rowId) === id);
  const cell = (name: string): number => Number(row?.[names.indexOf(name)]);
  return row && { money: cell('Money'), cash: cell('Cash') };
}

/** Orders that wait for their payment. */
const open = new Map<string, () => void>();

export const answers: Answers = {
  C2S_Order(player, { ConfId }, push) {
    const goods = goodsOf(ConfId);
    if (!goods) return { Ret: 2, OrderId: '' };
    const OrderId = randomUUID();
    open.set(OrderId, () => bring(player, ConfId, goods, push));
    return { Ret: 1, OrderId };
  },
  C2S_SDKTicket: ({ user }) => ({ Ticket: `ticket-${user.UserID}` }),
  C2S_MonthSumMoney: () => ({ Money: 0, DaySecond: 0 }),
};

/** An order is paid. It brings its goods once, however often that is told. */
export function deliver(order: string): boolean {
  const bringGoods = open.get(order);
  open.delete(order);
  bringGoods?.();
  return bringGoods !== undefined;
}

function bring(
  { user }: Player,
  ConfId: number,
  { money, cash }: { money: number; cash: number },
  push: Push,
): void {
  user.SumCash += cash;
  user.Tokens[TokenType.Cash] = (user.Tokens[TokenType.Cash] ?? 0) + cash;
  const count = (user.RechArr.find(([id]) => id === ConfId)?.[1] ?? 0) + 1;
  user.RechArr = [...user.RechArr.filter(([id]) => id !== ConfId), [ConfId, count]];
  push('S2C_Token', { T: TokenType.Cash, N: user.Tokens[TokenType.Cash] });
  push('S2C_RechargeExp', { Vip: user.Vip, VipExp: user.VipExp, SumCash: user.SumCash });
  push('S2C_OrderNum', { ConfId, Num: count });
  push('S2C_OrderRet', { Money: money, ConfId });
}
