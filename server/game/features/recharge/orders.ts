// Orders, and what they bring once the channel has been paid.
import { randomUUID } from 'node:crypto';
import type { ItemPair } from '#protocol/common';
import { TokenType } from '#protocol/records/item';
import { RechType } from '#protocol/supplement/numbers';
import { rechargeTables } from '../../../../content/rules/recharge';
import settings from '../../../../content/settings/limits/recharge.json' with { type: 'json' };
import type { Answers, Push } from '../../answers';
import { monthOf } from '../../day';
import type { Done } from '../../deeds';
import { raiseVip } from '../../effects';
import { kept, now, type Player } from '../../players';
import { earn, itemOf, pairsOf } from '../../purse';
import { Refusal, saleOf } from '../../sales';
import { report } from '../activities/calendar';
import { playedToday } from '../activities/onlineGifts';
import type { Services } from '../index';
import { reward } from '../mail';
import { countPayment } from './dayRecharge';

/**
 * Takes orders, holds them until they are paid, then brings the goods and books the sums.
 * `C2S_Order` asks the sale registered for the goods' type whether it refuses, and puts a function
 * into `open` under a random id; `deliver` takes it out and runs it. That function calls `settle`,
 * where `bringGoods` gives jade, award and the sale's own effect before the counters, the day's
 * sums and VIP go up. A player who is away has the message kept for him, and `follow` sends it
 * when he joins.
 */
type Goods = (typeof rechargeTables.RechargeShop)[number];

/** Orders that wait for their payment. */
const open = new Map<string, () => void>();

interface Delivery {
  ConfId: number;
  Money: number;
}

/** What came while the player was away: he's told when he is back. */
const untold = (player: Player): Delivery[] => kept(player, 'deliveries', () => []);

/** Minors may only spend so much. */
function spentThisMonth(player: Player): { month: number; money: number } {
  const month = monthOf(now());
  const spent = kept(player, 'spending', () => ({ month, money: 0 }));
  // Hands out the kept object itself, reset in place when the month has changed, because `settle`
  // adds to what it gets. The 36 spent in June read as 0 on 1 July.
  return spent.month === month ? spent : Object.assign(spent, { month, money: 0 });
}

export const answers = ({ players, isOnline }: Services): Answers => ({
  C2S_Order(player, { ConfId, NeedItem: picked = [] }, push) {
    const goods = rechargeTables.RechargeShop.find(({ Id }) => Id === ConfId);
    if (!goods) return { Ret: Refusal.Unknown, OrderId: '' };
    // Goods whose type has no sale registered, or whose sale has no `refuses`, can be ordered
    // without conditions.
    const refusal = saleOf(goods.Type)?.refuses?.({ player, index: goods.ActivityIndex, picked });
    if (refusal) return { Ret: refusal, OrderId: '' };
    const OrderId = randomUUID();
    // Goods and picks are fixed with the order; the payment later brings just these.
    open.set(OrderId, () => {
      settle(player, goods, picked, push);
      const delivery = { ConfId, Money: Number(goods.Money) };
      if (isOnline(player)) push('S2C_OrderRet', delivery);
      else untold(player).push(delivery);
      // Saving comes last, so that it takes in both the purchase and a message still untold.
      players.save();
    });
    return { Ret: 1, OrderId };
  },
  C2S_SDKTicket: ({ user }) => ({ Ticket: `ticket-${user.UserID}` }),
  C2S_MonthSumMoney: (player) => ({
    Money: spentThisMonth(player).money,
    DaySecond: playedToday(player),
  }),
});

export function follow(player: Player, { name }: Done, push: Push): void {
  if (name !== 'C2S_JoinGame') return;
  // `splice(0)` empties the kept list and returns what was in it, so a delivery is told once.
  for (const delivery of untold(player).splice(0)) push('S2C_OrderRet', delivery);
}

/** An order is paid. It brings its goods once, however often that is told. */
export function deliver(order: string): boolean {
  const payment = open.get(order);
  // Taken out before it runs: a second notice for the same order finds nothing and gets `false`.
  open.delete(order);
  payment?.();
  return payment !== undefined;
}

/** As much as the same money buys. */
function jadeFor({ Operate, Money }: Goods): number {
  const jade = rechargeTables.RechargeShop.find(
    (row) => row.Type === RechType.Base && row.Operate === Operate,
  );
  // Uses the rate of the first jade row with the same `Operate`, rounded up. If that row gives 300
  // jade for 30, goods at 68 are worth 68 * 300 / 30 = 680.
  return Math.ceil((Number(Money) * (jade?.Cash ?? 0)) / Number(jade?.Money));
}

function bringGoods(player: Player, goods: Goods, picked: readonly ItemPair[], push: Push): void {
  const { Type, ActivityIndex, Cash, Award } = goods;
  const sale = saleOf(Type);
  const purchase = { player, index: ActivityIndex, picked };
  // Two payments may have been under way at once.
  if (!sale?.comesAgain && sale?.refuses?.(purchase) === Refusal.Bought) {
    reward(player, 'recharge.twice', [[itemOf(TokenType.Cash), jadeFor(goods)]], push);
    return;
  }
  // Of jade itself the first purchase of each size brings twice as much.
  const isDoubled = Type === RechType.Base && timesBought(player, goods) === 0;
  // A row of 300 brings 600 the first time and 300 from then on.
  const jade: ItemPair[] = Cash > 0 ? [[itemOf(TokenType.Cash), isDoubled ? 2 * Cash : Cash]] : [];
  earn(player, [...jade, ...pairsOf(Award)], push);
  sale?.bring({ ...purchase, push });
}

const timesBought = ({ user }: Player, { Id }: Goods): number =>
  user.RechArr.find(([id]) => id === Id)?.[1] ?? 0;

function settle(player: Player, goods: Goods, picked: readonly ItemPair[], push: Push): void {
  // This has to run before `RechArr` changes, since the doubling looks for a count of 0. If the
  // goods were replaced by jade, the payment is still booked in full below.
  bringGoods(player, goods, picked, push);
  const { user } = player;
  const { Id, Cash, Money } = goods;
  const count = timesBought(player, goods) + 1;
  user.RechArr = [...user.RechArr.filter(([id]) => id !== Id), [Id, count]];
  user.SumCash += Cash;
  user.SumMoney += Number(Money);
  spentThisMonth(player).money += Number(Money);
  user.SumBaseMoney += Number(Money);
  // The sums of the day go by the jade of the row, while the monthly sum and VIP go by its price.
  countPayment(player, Cash, push);
  report(player, { feat: 'pay', count: Cash }, push);
  raiseVip(player, Math.round(Number(Money) * settings.Recharge.RechargeVipAdds), push);
  push('S2C_RechargeInfo', { SumMoney: user.SumMoney, SumBaseMoney: user.SumBaseMoney });
  push('S2C_OrderNum', { ConfId: Id, Num: count });
}
