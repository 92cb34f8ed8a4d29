// What is sold for real money. Whoever keeps such goods says here whether a player may buy them, and brings them.
import type { ItemPair } from '#protocol/common';
import type { RechType } from '#protocol/supplement/numbers';
import type { Push } from './answers';
import type { Player } from './players';

/** `Ret` of an order that can't be. */
export const enum Refusal {
  Unknown = 2,
  TooEarly = 3,
  Bought = 4,
  Over = 5,
  ChooseFirst = 8,
}

interface Purchase {
  player: Player;
  /** Place within the type: a tier, a VIP level, a pack. */
  index: number;
  /** Rewards that the player has chosen. */
  picked: readonly ItemPair[];
}

interface Sale {
  refuses?(purchase: Purchase): Refusal | false | undefined;
  /** What is refused as bought would still be worth something. */
  comesAgain?: boolean;
  bring(purchase: Purchase & { push: Push }): void;
}

const sales = new Map<RechType, Sale>();

export const sell = (type: RechType, sale: Sale): void => void sales.set(type, sale);
export const saleOf = (type: RechType): Sale | undefined => sales.get(type);
