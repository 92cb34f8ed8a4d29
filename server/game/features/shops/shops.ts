// Shops: goods for currencies, the shop that opens for a while, and buying what is missing.
import { discounted, discountedForMembers } from '#data/shops/discount';
import type { ItemPair, Time } from '#protocol/common';
import { WXShareType } from '#protocol/game/invitation';
import { NewShopLimit, NewShopType, type ShopUpdate } from '#protocol/records/item';
import { shopTables } from '../../../../content/rules/shops';
import { vipLevels } from '../../../../content/rules/vip';
import settings from '../../../../content/settings/limits/shops.json' with { type: 'json' };
import type { Answers, Push } from '../../answers';
import { shuffled } from '../../chance';
import { dayOf, secondsToMidnight, weekOf } from '../../day';
import type { Done } from '../../deeds';
import { isFirstToday } from '../../everyDay';
import { kept, now, type Player } from '../../players';
import { earn, pairsOf, pay, payCash } from '../../purse';
import { tables } from '../../tables';
import { bookOf } from '../../world/alliances/memberBook';
import { takeShare } from '../activities/sharing';

const { NewShop, VideoShop, GDShop } = shopTables;

/** `Ret` of counts that have changed without a purchase. */
const SILENT = 2;

/** The shop that opens for a while: how long, and how many goods. */
const OPEN: Time = 4 * 3600;
const SLOTS = 6;
/** Seconds between two free supplies. */
const SUPPLY = 4 * 3600;
/** In cash, by the times that the goods were exchanged. */
const RENEWALS = settings.Shop.ShopBuy;

/**
 * `Shops` and `Status` run side by side: `Status[2]` says whether the goods in `Shops[2]` are sold
 * (1) or not (0). Fewer goods than `SLOTS` in the table make a shorter list.
 */
const offers = (): Pick<ShopUpdate, 'Shops' | 'Status'> => {
  const goods = shuffled(NewShop.filter(({ Type }) => Type === NewShopType._1)).slice(0, SLOTS);
  return { Shops: goods.map(({ Id }) => Id), Status: goods.map(() => 0) };
};

/** Opens anew when its time is over. */
function renewShop({ user }: Player): void {
  const time = now();
  // While the shop is still open its goods and sold marks stay.
  if (user.ShopUpdate.ETime > time) return;
  // `Num` starts at 0 again, so the next exchange costs the first price of `RENEWALS`.
  user.ShopUpdate = { Flag: 1, OTime: time, ETime: time + OPEN, Num: 0, ...offers() };
}

/**
 * `Flag` 0 means not yet taken; `C2S_VideoShopBuy` sets it to 1.
 */
const videoOffers = () =>
  shuffled(VideoShop)
    .slice(0, settings.VideoShop.ItemNum)
    .map(({ Id }) => ({ CId: Id, Flag: 0 as const }));

export function begin(player: Player): void {
  renewShop(player);
  player.user.NewShop = { List: {} };
  player.user.VideoShop = { Num: 0, List: videoOffers() };
}

const thisWeek = (): number => weekOf(dayOf(now()));

/** What was sold out is there again. */
function restock(player: Player, push: Push): void {
  // The day is used up by the first call, so the many calls from `follow` cost little.
  if (!isFirstToday(player, 'shops')) return;
  const { user } = player;
  const stock = kept(player, 'stock', () => ({ week: 0 }));
  // Goods are renewed if some were bought and their limit is over: that of a day each time, that
  // of a week when the week has changed since the last restock.
  const isOld = ({ Id, LimitType }: (typeof NewShop)[number]): boolean =>
    Id in (user.NewShop.List ?? {}) &&
    (LimitType === NewShopLimit._1 || (LimitType === NewShopLimit._2 && stock.week !== thisWeek()));
  // Has to come before the new week is noted, or `isOld` would find the weeks equal and the weekly
  // limits would never end.
  const renewed = NewShop.filter(isOld);
  stock.week = thisWeek();
  // Without an entry `buy` counts from 0 again.
  for (const { Id } of renewed) delete user.NewShop.List?.[Id];
  if (renewed.length > 0) push('S2C_NewShop', { Ret: SILENT, ConfId: 0, NewShop: user.NewShop });
  if (user.VideoShop.Num === 0) return;
  user.VideoShop = { Num: 0, List: videoOffers() };
  push('S2C_VideoShop', { VideoShop: user.VideoShop });
}

/**
 * Whatever the player has done, the first deed of a day brings the goods back.
 */
export const follow = (player: Player, _: Done, push: Push): void => restock(player, push);

/**
 * Checks all conditions before it takes the payment, so a refusal changes no counts and costs
 * nothing. `slot` matters just for goods of the shop that opens for a while.
 */
function buy(player: Player, id: number, amount: number, slot: number, push: Push): boolean {
  const { user } = player;
  const goods = NewShop.find(({ Id }) => Id === id);
  // Fractions, zero and negative amounts end here; a negative one would turn the cost around.
  if (!goods || !Number.isInteger(amount) || amount < 1) return false;
  if (goods.Vip > user.Vip || goods.Extend > user.Expedition.CId) return false;
  user.NewShop.List ??= {};
  const counts = user.NewShop.List;
  const bought = counts[id]?.Num ?? 0;
  const { Shops = [], Status = [] } = user.ShopUpdate;
  // Goods of the passing shop must lie in the named slot, be unsold there and are bought one at a
  // time. The others are held by `Limit`: with a limit of 5 and 3 bought, 2 more pass and 3 don't.
  const isOnSale =
    goods.Type !== NewShopType._1 || (Shops[slot] === id && Status[slot] === 0 && amount === 1);
  if (!isOnSale || (goods.Type !== NewShopType._1 && bought + amount > goods.Limit)) return false;
  // The first pair of the cost is the whole price; further ones aren't read.
  const [[currency = 0, cost = 0] = []] = goods.Cost;
  // The discount is worked out for one piece and then multiplied, so any rounding is that of a
  // single piece.
  if (!pay(player, [[currency, discounted(cost, goods.Discount) * amount]], push)) return false;
  earn(player, pairsOf(goods.Item, amount), push);
  if (goods.Type === NewShopType._1) {
    // `Status` is the player's own list and not a copy, so the push below already shows the slot
    // as sold.
    Status[slot] = 1;
    push('S2C_ShopUpdateObj', { ShopUpdate: user.ShopUpdate });
  }
  counts[id] = { Num: bought + amount };
  return true;
}

/** Recipes by id, those of the bag's own tables too. */
const recipes = new Map(tables.MergeItem.map((row) => [row.Id, row]));
/**
 * The cells hold JSON text; a missing or empty one gives no items.
 */
const listOf = (cell: string | undefined, times: number): ItemPair[] =>
  pairsOf(JSON.parse(cell || '[]') as number[][], times);

/** Goods that each member may buy only so often have a page of their own. */
const LIMITED_PAGE = 1;
/**
 * The comparison with 0 comes first, then its result is matched with `isLimited`. Rows without
 * `Limit` land on the open page.
 */
const onPage = (isLimited: boolean) => GDShop.filter(({ Limit = 0 }) => Limit > 0 === isLimited);

const isEndless = ({ Num = 0 }: (typeof GDShop)[number]): boolean => Num < 0;

/** Each day other goods of the changing page are cheaper: the percent that is paid. */
const percentOf = ({ Id, Limit = 0 }: (typeof GDShop)[number]): number =>
  Limit > 0 ? ([80, 100, 75][(Id + dayOf(now())) % 3] ?? 100) : 100;

function allianceGoods(player: Player) {
  const { GDShop: bought } = bookOf(player);
  // `DNum` is what is left, or -1 for goods without end: of 10 with 3 bought it shows 7.
  const show = (row: (typeof GDShop)[number]) => ({
    DShopId: row.Id,
    DShopOdd: percentOf(row),
    DNum: isEndless(row) ? -1 : (row.Num ?? 0) - (bought[row.Id] ?? 0),
  });
  // Both times in the reply are the coming midnight, when `percentOf` moves on to the next
  // percent.
  const midnight = now() + secondsToMidnight(now());
  return {
    Ret: player.user.GangId > 0 ? 1 : 0,
    Shows: onPage(false).map(show),
    RandomShows: onPage(true).map(show),
    UpTime: midnight,
    NextTime: midnight,
  };
}

/** What the player gets; null where it can't be. */
function buyOfAlliance(
  player: Player,
  place: number,
  amount: number,
  isLimited: boolean,
  push: Push,
): ItemPair[] | null {
  // `place` counts within the page, in the same order in which `allianceGoods` shows it, so both
  // must filter alike.
  const goods = onPage(isLimited)[place];
  if (!goods || player.user.GangId <= 0 || !Number.isInteger(amount) || amount < 1) return null;
  const { GDShop: bought } = bookOf(player);
  const count = (bought[goods.Id] ?? 0) + amount;
  // `Limit` holds where it is set, otherwise `Num`. With no `Limit`, a `Num` of 5 and 4 bought,
  // one more passes and two don't. Without either, the most is 0 and nothing sells.
  if (!isEndless(goods) && count > (goods.Limit || goods.Num || 0)) return null;
  const [[currency = 0, price = 0] = []] = goods.Cost as number[][];
  // The percent is worked out again here and not taken from the client. For `Id` 4 on day 20 it is
  // (4 + 20) % 3 = 0, so 80.
  if (!pay(player, [[currency, discountedForMembers(price, percentOf(goods)) * amount]], push)) return null;
  // Written after the payment, so a purchase that can't be paid doesn't count against the limit.
  bought[goods.Id] = count;
  const items = pairsOf(goods.Item as number[][], amount);
  earn(player, items, push);
  return items;
}

export const answers: Answers = {
  C2S_NewShop(player, { ConfId, Num, Idx }, push) {
    // Comes first, so that yesterday's counts don't block the first purchase of a day.
    restock(player, push);
    const Ret = buy(player, ConfId, Num, Idx, push) ? 1 : 0;
    return { Ret, ConfId, NewShop: player.user.NewShop };
  },

  C2S_ShopList(player, _, push) {
    renewShop(player);
    // The goods travel in this push; the reply just says that it went well.
    push('S2C_ShopUpdateObj', { ShopUpdate: player.user.ShopUpdate });
    return { Ret: 1 };
  },

  C2S_ShopUpdate(player, _, push) {
    const { user } = player;
    // A level without a row allows no exchange.
    const most = vipLevels[user.Vip]?.ShopUpdate ?? 0;
    // The last price holds for all further exchanges: with three prices, the sixth exchange (`Num`
    // 5) still reads the third.
    const price = RENEWALS[Math.min(user.ShopUpdate.Num, RENEWALS.length - 1)] ?? 0;
    // The limit is asked first, so no cash is taken from a player who has used up the exchanges.
    if (user.ShopUpdate.Num >= most || !payCash(player, price, push)) return { Ret: 0 };
    // The closing time isn't touched, so new goods don't keep the shop open longer. Sold marks are
    // cleared along with the old goods.
    Object.assign(user.ShopUpdate, offers(), { Num: user.ShopUpdate.Num + 1 });
    push('S2C_ShopUpdateObj', { ShopUpdate: user.ShopUpdate });
    return { Ret: 1 };
  },

  /** Free goods from the supply hall, every few hours. */
  C2S_SupplyGet(player, _, push) {
    const { Supply } = player.user;
    const { Items = [], Time } = Supply;
    // The supply is refused until its time has come, and while it holds no items.
    if (Time > now() || Items.length === 0) return { Ret: 0, Items: [] };
    // The items stay in `Supply` for the next time; only the clock moves on.
    Supply.Time = now() + SUPPLY;
    earn(player, Items, push);
    push('S2C_Supply', { Supply });
    return { Ret: 1, Items };
  },

  C2S_VideoShopBuy(player, { Idx }, push) {
    const offer = player.user.VideoShop.List?.[Idx];
    const goods = VideoShop.find(({ Id }) => Id === offer?.CId);
    // `takeShare` stands last, so no share is asked for when the offer is gone or already taken.
    if (!offer || !goods || offer.Flag || !takeShare(player, WXShareType._6, push)) return { Ret: 0 };
    offer.Flag = 1;
    earn(player, pairsOf(goods.Item), push);
    push('S2C_VideoShop', { VideoShop: player.user.VideoShop });
    return { Ret: 1 };
  },

  C2S_VideoShopUpdate({ user }, _, push) {
    if (user.VideoShop.Num >= settings.VideoShop.UpdateNum) return { Ret: 0 };
    // The exchange is free and held by `UpdateNum` alone. `restock` sets the count back to 0 on a
    // new day.
    user.VideoShop = { Num: user.VideoShop.Num + 1, List: videoOffers() };
    push('S2C_VideoShop', { VideoShop: user.VideoShop });
    return { Ret: 1 };
  },

  // The alliance's, for its members
  C2S_GDShopList: (player) => allianceGoods(player),

  C2S_GDShopBuy(player, { Idx, Num, Type }, push) {
    const Items = buyOfAlliance(player, Idx, Num, Type === LIMITED_PAGE, push);
    // The counts are sent after a refusal too, so the client can set its page right.
    return { Ret: Items ? 1 : 0, Idx, Type, GDShop: bookOf(player).GDShop, Items: Items ?? [] };
  },

  /** Composes, or buys: a recipe turns one into the other. */
  C2S_MergeItem(player, { ConfId, Num, Event }, push) {
    const recipe = recipes.get(ConfId);
    const refused = { Ret: 0, Event, Rewards: [] };
    // Checked before the lists are multiplied, so neither cost nor goods can turn negative.
    if (!recipe || !Number.isInteger(Num) || Num < 1) return refused;
    // The cost for all `Num` pieces is paid in one go; if it falls short, none are made.
    if (!pay(player, listOf(recipe.Cost, Num), push)) return refused;
    const Rewards = listOf(recipe.Item, Num);
    earn(player, Rewards, push);
    return { Ret: 1, Event, Rewards };
  },
};
