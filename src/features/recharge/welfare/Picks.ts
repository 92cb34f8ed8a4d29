// The gifts that the player has chosen for his card: three plain ones, and one each for the two better places.
import type { ItemPair } from '#protocol/index';

/** Places 0 to 2 take plain gifts. */
export const PLAIN = 3;
export const PLACES = 5;

/** Places that a card has, by its tier from 0. */
export const placesOf = (tier: number): number => PLAIN + tier;

export class Picks {
  private readonly places: (ItemPair | null)[] = Array(PLACES).fill(null);

  constructor(bought: readonly ItemPair[] = []) {
    for (const [place, gift] of bought.slice(0, PLACES).entries()) this.places[place] = gift;
  }

  at(place: number): ItemPair | null {
    return this.places[place] ?? null;
  }

  has(item: number): boolean {
    return this.places.some((gift) => gift?.[0] === item);
  }

  /** Takes a gift from a shelf's place, or gives it back; false where there is no room for it. */
  toggle(shelfPlace: number, gift: ItemPair): boolean {
    const taken = this.places.findIndex((one) => one?.[0] === gift[0]);
    if (taken >= 0) return this.remove(taken);
    const fitting = shelfPlace < PLAIN ? [0, 1, 2] : [shelfPlace];
    const free = fitting.find((place) => this.places[place] === null);
    if (free === undefined) return false;
    this.places[free] = gift;
    return true;
  }

  remove(place: number): boolean {
    const wasTaken = this.places[place] !== null;
    this.places[place] = null;
    return wasTaken;
  }

  /** In the order of the places; null while one of the card's is empty. */
  complete(tier: number): ItemPair[] | null {
    const chosen = this.places.slice(0, placesOf(tier)).filter((gift) => gift !== null);
    return chosen.length === placesOf(tier) ? chosen : null;
  }
}
