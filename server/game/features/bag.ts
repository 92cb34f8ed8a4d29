// The bag: using items, and what they give.
import type { ItemPair } from '#protocol/common';
import { type Item, TokenType } from '#protocol/records/item';
import { sampleBag } from '#protocol/samples/user';
import type { Answers, Push } from '../answers';
import type { Player } from '../players';

/** What a new player carries, by row of table Item. */
const START: { readonly [itemId: number]: number } = {
  100013: 20,
  100014: 5,
  100015: 2,
  100001: 3,
  100002: 2,
  120001: 12,
  120002: 12,
  120003: 6,
  120004: 3,
  120011: 8,
  120012: 2,
  130001: 4,
  130002: 1,
  130004: 6,
  130005: 1,
  120005: 2,
  110019: 10,
  110020: 1,
  150001: 38,
  110036: 1,
  170001: 2,
  180101: 14,
  180102: 3,
  180103: 1,
  180201: 9,
  180301: 7,
  100004: 4,
  110035: 2,
  210101: 2,
  110068: 25_600,
  110070: 3,
  220001: 1,
  300050: 5,
};

/** What opening a box gives. */
const BOXES: { readonly [itemId: number]: readonly [TokenType, amount: number] } = {
  120001: [TokenType.Food, 5000],
  120002: [TokenType.Wood, 5000],
  120003: [TokenType.Iron, 2000],
  120004: [TokenType.Gold, 3000],
};
const CHESTS: { readonly [itemId: number]: readonly ItemPair[] } = {
  120011: [
    [100013, 2],
    [110019, 1],
  ],
  120012: [
    [100015, 1],
    [110020, 1],
    [110070, 1],
  ],
};
/** Rows of table Item that stand for the currencies, in the order of `TokenType`. */
const TOKEN_ITEMS = [400001, 410001, 420001, 430001, 440001, 450001, 460001, 470001, 480001];

export function begin({ user }: Player): void {
  user.Bags = sampleBag(START);
}

/** Adds to the stack of its kind, or begins one. */
export function give({ user }: Player, push: Push, pairs: readonly ItemPair[]): void {
  const changed: Record<string, Item> = {};
  for (const [itemId, amount] of pairs) {
    const held = Object.keys(user.Bags).find((id) => user.Bags[id]?.ProData[0] === itemId);
    const id = held ?? String(Math.max(0, ...Object.keys(user.Bags).map(Number)) + 1);
    const item = user.Bags[id] ?? { ProData: [itemId, 0], Bind: 0 };
    item.ProData[1] += amount;
    user.Bags[id] = changed[id] = item;
  }
  push('S2C_ItemUp', { Type: 0, Items: changed });
}

function take({ user }: Player, push: Push, id: string, amount: number): boolean {
  const item = user.Bags[id];
  if (!item || !(amount > 0) || item.ProData[1] < amount) return false;
  item.ProData[1] -= amount;
  if (item.ProData[1] > 0) push('S2C_ItemUp', { Type: 0, Items: { [id]: item } });
  else {
    delete user.Bags[id];
    push('S2C_ItemDel', { Items: [id] });
  }
  return true;
}

export const answers: Answers = {
  C2S_BagUseItem(player, { Id, Num }, push) {
    const itemId = player.user.Bags[Id]?.ProData[0] ?? 0;
    if (!take(player, push, Id, Num)) return { Ret: 0, Rewards: [] };
    const box = BOXES[itemId];
    if (box) {
      const [type, amount] = box;
      player.user.Tokens[type] = (player.user.Tokens[type] ?? 0) + amount * Num;
      push('S2C_Token', { T: type, N: player.user.Tokens[type] });
      return { Ret: 1, Rewards: [[TOKEN_ITEMS[type] ?? 0, amount * Num]] };
    }
    const rewards = (CHESTS[itemId] ?? []).map(([id, amount]): ItemPair => [id, amount * Num]);
    if (rewards.length > 0) give(player, push, rewards);
    return { Ret: 1, Rewards: rewards };
  },
};
