// The bag: using items, and what they give.
import { TokenType } from '#protocol/records/item';
import { ItemId } from '#protocol/samples/items';
import { sampleBag } from '#protocol/samples/user';
import { boxes } from '../../../content/rules/boxes';
import type { Answers, Push } from '../answers';
import { hasEffect, takeEffect } from '../effects';
import type { Player } from '../players';
import { earn, itemOf, owned, pairsOf, pay, takeFrom } from '../purse';
import { tables } from '../tables';

/** What a new player carries, by row of table Item. */
const START: { readonly [itemId: number]: number } = {
  [ItemId.SpeedUp5Min]: 20,
  [ItemId.SpeedUp1H]: 5,
  [ItemId.SpeedUp8H]: 2,
  [ItemId.DrillDrum5Min]: 3,
  [ItemId.DrillDrum1H]: 2,
  [ItemId.GranaryChest]: 2,
  [ItemId.TimberChest]: 2,
  [ItemId.IronChest]: 2,
  [ItemId.GoldChest]: 2,
  [ItemId.BronzeChest]: 8,
  [ItemId.GildedChest]: 2,
  [ItemId.BookOfStatecraft]: 1,
  [ItemId.Truce8H]: 1,
  [ItemId.RevivingTea]: 6,
  [ItemId.CasketOfChoice]: 1,
  [ItemId.NobleCrown]: 2,
  [ItemId.Summons]: 10,
  [ItemId.GoldenSummons]: 1,
  151001: 38,
  [ItemId.InkOfRenaming]: 1,
  [ItemId.CityMove]: 2,
  180101: 14,
  180102: 3,
  180103: 1,
  180201: 9,
  180301: 7,
  [ItemId.ForcedMarch]: 4,
  [ItemId.RecallBell]: 2,
  [ItemId.SteelMould]: 2,
  [ItemId.Whetstone]: 25_600,
  [ItemId.EmberStone]: 3,
  [ItemId.TreasureMap]: 1,
  [ItemId.Hills]: 1,
  [ItemId.Forest]: 1,
};

/**
 * Replaces the whole bag, so this is for a player who has nothing to lose yet.
 */
export function begin({ user }: Player): void {
  user.Bags = sampleBag(START);
}

/** Fragments of no hero, which rulers of long ago began with, and whose they are now. */
const [LOST, FOUND] = [150001, 151001] as const;

/**
 * Swapped one for one, and the new fragments come only if the old ones could be taken. Afterwards
 * none are left, so later days change nothing.
 */
export function newDay(player: Player, push: Push): void {
  const amount = owned(player, LOST);
  if (amount > 0 && pay(player, [[LOST, amount]], push)) earn(player, [[FOUND, amount]], push);
}

/**
 * Multiplies each stack's amount in place, so 2 becomes 24,691,356. Nothing is pushed to the
 * client from here.
 */
export function enrich({ user }: Player): void {
  for (const item of Object.values(user.Bags)) item.ProData[1] *= 12_345_678;
}

const idOf = ({ user }: Player, stack: string): number => user.Bags[stack]?.ProData[0] ?? 0;

/** What came out, or nothing when there aren't so many or they are of no use here. */
function use(player: Player, stack: string, amount: number, choice: number, push: Push) {
  // Read before anything is taken, since the stack may be gone once it is used up.
  const item = idOf(player, stack);
  const isUsable = item in boxes || hasEffect(player, item, choice);
  // takeFrom stands last because it alone changes the bag: a useless item or a fraction is refused
  // before anything is lost.
  if (!isUsable || !Number.isInteger(amount) || !takeFrom(player, stack, amount, push)) return undefined;
  // An item may be a box, have an effect, or both; the yields are joined and earned in one go.
  const rewards = [...pairsOf(boxes[item], amount), ...takeEffect(player, item, amount, choice, push)];
  earn(player, rewards, push);
  return rewards;
}

/**
 * Built once on loading, so a sale needs no search through the table.
 */
const prices = new Map(tables.Item.map(({ Id, Price }) => [Id, Price]));

export const answers: Answers = {
  C2S_BagUseItem(player, { Id, Num, Choice }, push) {
    const Rewards = use(player, Id, Num, Choice, push);
    // An empty list of rewards still means success, as with an item that only has an effect; only
    // undefined is a refusal.
    return Rewards ? { Ret: 1, Rewards } : { Ret: 0, Rewards: [] };
  },

  C2S_BagUseItemFast(player, { Ids, Nums }, push) {
    // The filter does the using as it goes. Each stack stands alone, so one refusal doesn't stop
    // the rest, and one success is enough for Ret 1.
    const used = Ids.filter((id, i) => use(player, id, Nums[i] ?? 0, 0, push));
    return { Ret: used.length > 0 ? 1 : 0 };
  },

  C2S_BagSellItem(player, { Id, Num }, push) {
    const price = prices.get(idOf(player, Id)) ?? 0;
    // An item without a price stops here, before takeFrom could remove it.
    if (price <= 0 || !Number.isInteger(Num) || !takeFrom(player, Id, Num, push)) return { Ret: 0 };
    earn(player, [[itemOf(TokenType.Gold), price * Num]], push);
    return { Ret: 1 };
  },
};
