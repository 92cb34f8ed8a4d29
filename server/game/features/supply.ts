// The supply house: a little of everything, every few hours.
import type { ItemPair } from '#protocol/common';
import { TokenType } from '#protocol/records/item';
import type { Answers } from '../answers';
import { now, type Player } from '../players';
import { earn, itemOf } from '../purse';

/**
 * Counted in seconds, like now(): 14,400 of them.
 */
const PAUSE = 4 * 3600;

/**
 * Builds a new list at each call, so what is stored with one player is not shared with another.
 */
const supplies = (): ItemPair[] => [
  [itemOf(TokenType.BindFood), 2000],
  [itemOf(TokenType.BindWood), 1500],
  [itemOf(TokenType.BindIron), 800],
];

/** The first waits for a new player. */
export function begin({ user }: Player): void {
  user.Supply = { Items: supplies(), Time: 0 };
}

export const answers: Answers = {
  C2S_SupplyGet(player, _, push) {
    const { user } = player;
    // Read before the next supply is stored below: he is paid what was laid up for him last time.
    const Items = user.Supply?.Items ?? supplies();
    // A Time equal to now() already passes.
    if ((user.Supply?.Time ?? 0) > now()) return { Ret: 0, Items: [] };
    user.Supply = { Items: supplies(), Time: now() + PAUSE };
    earn(player, Items, push);
    push('S2C_Supply', { Supply: user.Supply });
    return { Ret: 1, Items };
  },
};
