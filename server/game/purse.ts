// What players pay with and are given: currencies, of which the bound kind goes first, and items of the bag.
import type { ItemPair } from '#protocol/common';
import { type Item, TokenType } from '#protocol/records/item';
import { ItemId } from '#protocol/samples/items';
import type { Pairs } from '../../content/rules/award';
import type { Push } from './answers';
import { isPiece, makePiece } from './equipment';
import type { Player } from './players';

/** The item that stands for each currency, in the order of `TokenType`. */
const TOKEN_ITEMS: readonly ItemId[] = [
  ItemId.Gold,
  ItemId.BoundGold,
  ItemId.Jade,
  ItemId.Food,
  ItemId.BoundFood,
  ItemId.Wood,
  ItemId.BoundWood,
  ItemId.Iron,
  ItemId.BoundIron,
  ItemId.Contribution,
  ItemId.SealOfCommand,
  ItemId.ExpeditionMerit,
  ItemId.ArenaPoint,
  ItemId.HuntingScore,
  ItemId.GameLantern,
  ItemId.Friendship,
  ItemId.ImperialMedal,
  ItemId.PassPoint,
];
/** Currencies that have a bound kind, which can't be traded. */
const BOUND: { readonly [Type in TokenType]?: TokenType } = {
  [TokenType.Gold]: TokenType.BindGold,
  [TokenType.Food]: TokenType.BindFood,
  [TokenType.Wood]: TokenType.BindWood,
  [TokenType.Iron]: TokenType.BindIron,
};

export const itemOf = (type: TokenType): number => TOKEN_ITEMS[type] ?? 0;

const tokenOf = (item: number): TokenType | undefined => {
  const type = TOKEN_ITEMS.indexOf(item);
  return type < 0 ? undefined : type;
};

const balance = ({ user }: Player, type: TokenType): number => user.Tokens[type] ?? 0;

function change(player: Player, type: TokenType, by: number, push: Push): void {
  if (by === 0) return;
  player.user.Tokens[type] = balance(player, type) + by;
  push('S2C_Token', { T: type, N: player.user.Tokens[type] });
}

/** Goods as a table's cell lists them, as often as they are bought or won. */
export const pairsOf = (cell: readonly (readonly number[])[] = [], times = 1): ItemPair[] =>
  cell.map(([item = 0, amount = 0]) => [item, amount * times]);

// Items of the bag ----------------------------------------------------------------------------------------

const stackOf = ({ user }: Player, item: number): string | undefined =>
  Object.keys(user.Bags).find((id) => user.Bags[id]?.ProData[0] === item);

const freeId = ({ user }: Player): string => String(Math.max(0, ...Object.keys(user.Bags).map(Number)) + 1);

/** A thing of its own, which joins no stack; answers its id. */
export function addItem(player: Player, item: Item, push: Push): string {
  const id = freeId(player);
  player.user.Bags[id] = item;
  push('S2C_ItemUp', { Type: 0, Items: { [id]: item } });
  return id;
}

export function removeItems({ user }: Player, ids: readonly string[], push: Push): void {
  for (const id of ids) delete user.Bags[id];
  push('S2C_ItemDel', { Items: [...ids] });
}

/** Rulers of long ago have won pieces that lie in a stack: they become what can be worn. */
export function unpackPieces(player: Player, push: Push): void {
  const stacks = Object.entries(player.user.Bags).filter(
    ([, { ProData, EData }]) => !EData && isPiece(ProData[0]),
  );
  if (stacks.length === 0) return;
  removeItems(
    player,
    stacks.map(([id]) => id),
    push,
  );
  earn(
    player,
    stacks.map(([, { ProData }]) => ProData),
    push,
  );
}

/** Adds to the stack of its kind, or begins one. */
function give(player: Player, pairs: Pairs, push: Push): void {
  const { Bags } = player.user;
  const changed: Record<string, Item> = {};
  for (const [item, amount] of pairs) {
    const id = stackOf(player, item) ?? freeId(player);
    const stack = Bags[id] ?? { ProData: [item, 0], Bind: 0 };
    stack.ProData[1] += amount;
    Bags[id] = changed[id] = stack;
  }
  push('S2C_ItemUp', { Type: 0, Items: changed });
}

/** From a stack of the bag, by its own id. */
export function takeFrom({ user }: Player, id: string, amount: number, push: Push): boolean {
  const stack = user.Bags[id];
  if (!stack || !(amount > 0) || stack.ProData[1] < amount) return false;
  stack.ProData[1] -= amount;
  if (stack.ProData[1] > 0) push('S2C_ItemUp', { Type: 0, Items: { [id]: stack } });
  else {
    delete user.Bags[id];
    push('S2C_ItemDel', { Items: [id] });
  }
  return true;
}

// Both ----------------------------------------------------------------------------------------------------

export function owned(player: Player, item: number): number {
  const type = tokenOf(item);
  if (type === undefined) return player.user.Bags[stackOf(player, item) ?? '']?.ProData[1] ?? 0;
  const bound = BOUND[type];
  return balance(player, type) + (bound === undefined ? 0 : balance(player, bound));
}

/** Pays all of it or nothing. */
export function pay(player: Player, cost: Pairs, push: Push): boolean {
  if (cost.some(([item, amount]) => !(amount >= 0) || owned(player, item) < amount)) return false;
  for (const [item, amount] of cost) {
    const type = tokenOf(item);
    if (type === undefined) {
      takeFrom(player, stackOf(player, item) ?? '', amount, push);
      continue;
    }
    const bound = BOUND[type];
    const first = bound === undefined ? 0 : Math.min(amount, balance(player, bound));
    if (bound !== undefined) change(player, bound, -first, push);
    change(player, type, first - amount, push);
  }
  return true;
}

/** Into the warehouse, where nobody finds it: as much of the currency as it has room for. */
export function putAway(player: Player, type: TokenType, room: number, push: Push): void {
  const safe = BOUND[type];
  if (safe === undefined) return;
  const moved = Math.min(balance(player, type), Math.max(0, room - balance(player, safe)));
  change(player, safe, moved, push);
  change(player, type, -moved, push);
}

/** Attackers carry off a share of what lies about. */
export function plunder(player: Player, type: TokenType, share: number, push: Push): ItemPair {
  const taken = Math.floor(balance(player, type) * share);
  change(player, type, -taken, push);
  return [itemOf(type), taken];
}

export const payCash = (player: Player, amount: number, push: Push): boolean =>
  pay(player, [[itemOf(TokenType.Cash), amount]], push);

/** Pieces of equipment are made one by one: no two are alike. */
export function earn(player: Player, pairs: Pairs, push: Push): void {
  const items: ItemPair[] = [];
  for (const [item, amount] of pairs) {
    const type = tokenOf(item);
    if (type !== undefined) change(player, type, amount, push);
    else if (isPiece(item)) for (let i = 0; i < amount; i++) addItem(player, makePiece(item), push);
    else items.push([item, amount]);
  }
  if (items.length > 0) give(player, items, push);
}
