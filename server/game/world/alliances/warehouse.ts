// An alliance's warehouse: each member's goods are his own. Armies bring them there and fetch them.
import type { ItemPair, Point } from '#protocol/common';
import { CollectType, MapObjType, MarchType } from '#protocol/records/world';
import settings from '../../../../content/settings/limits/alliance.json' with { type: 'json' };
import limits from '../../../../content/settings/limits/world.json' with { type: 'json' };
import type { Push } from '../../answers';
import { dayOf } from '../../day';
import { kept, now, type Player } from '../../players';
import { owned, pay } from '../../purse';
import { collectedItem, PURPOSES } from '../arrivals';
import { hasFreeMarch } from '../departures';
import { setOut, turnHome } from '../marches';
import { turnBack } from '../turnBack';
import type { World } from '../World';

/** What a member may keep there, and bring there a day, by weight. */
const MOST = 2_000_000;
const MOST_A_DAY = 500_000;

/** `GangBagT` of a march. */
export const enum Errand {
  Store = 1,
  TakeOut = 2,
}

const GOODS: readonly number[] = settings.Family.BagItemId;
const KINDS = [CollectType.Food, CollectType.Wood, CollectType.Iron, CollectType.Gold];
const kindOf = (item: number): CollectType | undefined => KINDS.find((kind) => collectedItem(kind) === item);
const weightOf = (item: number): number => limits.Collection.Weight[kindOf(item) ?? 0] ?? 0;
const isOpen = ({ user }: Player, item: number): boolean =>
  user.MainLv >= (limits.Collection.UnLockLev[kindOf(item) ?? 0] ?? 0);

interface Deposit {
  items: Record<number, number>;
  day: number;
  /** Weight that was brought today. */
  today: number;
}

/** It stays his when he joins another alliance. */
export function depositOf(player: Player): Deposit {
  const day = dayOf(now());
  const deposit = kept(player, 'warehouse', (): Deposit => ({ items: {}, day, today: 0 }));
  if (deposit.day !== day) Object.assign(deposit, { day, today: 0 });
  return deposit;
}

const sum = (pairs: readonly ItemPair[]): number =>
  pairs.reduce((all, [item, amount]) => all + amount * weightOf(item), 0);
export const weightIn = ({ items }: Deposit): number =>
  sum(Object.entries(items).map(([item, amount]) => [Number(item), amount]));

export function stateOf(player: Player) {
  const deposit = depositOf(player);
  return {
    WeightDay: deposit.today,
    MaxWeightDay: MOST_A_DAY,
    Weight: weightIn(deposit),
    MaxWeight: MOST,
    BagItems: deposit.items,
  };
}

function change(deposit: Deposit, pairs: readonly ItemPair[], by: 1 | -1): void {
  for (const [item, amount] of pairs) deposit.items[item] = (deposit.items[item] ?? 0) + by * amount;
}

const fits = (deposit: Deposit, goods: readonly ItemPair[]): boolean =>
  deposit.today + sum(goods) <= MOST_A_DAY && weightIn(deposit) + sum(goods) <= MOST;

/** Tells whether his army has set out. */
export function carry(
  world: World,
  player: Player,
  place: Point,
  errand: Errand,
  amounts: readonly number[],
  push: Push,
): boolean {
  const target = world.at(place);
  const goods = GOODS.map((item, i): ItemPair => [item, amounts[i] ?? 0]).filter(
    ([, amount]) => amount !== 0,
  );
  const isFine = goods.length > 0 && goods.every(([, amount]) => Number.isInteger(amount) && amount > 0);
  const isOwn = target?.Type === MapObjType.GangBag && target.Gang?.Id === player.user.GangId;
  const isOut = [...world.marches.values()].some(
    (march) => march.player === player && march.record.Type === MarchType.GangBag,
  );
  if (!isFine || !isOwn || isOut || !hasFreeMarch(player)) return false;
  const deposit = depositOf(player);
  if (errand === Errand.Store) {
    const may = goods.every(([item, amount]) => isOpen(player, item) && owned(player, item) >= amount);
    if (!may || !fits(deposit, goods) || !pay(player, goods, push)) return false;
  } else if (!goods.every(([item, amount]) => (deposit.items[item] ?? 0) >= amount)) return false;
  const what = { GangBagT: errand, Items: errand === Errand.Store ? goods : [] };
  const { record } = setOut(world, player, { type: MarchType.GangBag, at: target.Pos, object: target }, what);
  if (errand === Errand.TakeOut) wanted(world)[record.Id] = goods;
  return true;
}

/** What armies on their way will fetch, by march. */
const wanted = (world: World): Record<string, ItemPair[]> => kept(world, 'fetching', () => ({}));

PURPOSES[MarchType.GangBag] = (world, march) => {
  const { player, record } = march;
  if (!player) return;
  const deposit = depositOf(player);
  const fetched = wanted(world)[record.Id];
  delete wanted(world)[record.Id];
  if (fetched) {
    const there = fetched.filter(([item, amount]) => (deposit.items[item] ?? 0) >= amount);
    change(deposit, there, -1);
    turnHome(world, march, there);
    return;
  }
  const goods = record.Items ?? [];
  // Meanwhile the day or another army may have filled it.
  if (!fits(deposit, goods)) {
    turnBack(world, march, 'full');
    return;
  }
  change(deposit, goods, 1);
  deposit.today += sum(goods);
  turnHome(world, march, []);
};
