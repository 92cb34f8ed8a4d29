// The rules of the memory game: two cards at a time are turned; equal ones are taken away. New cards come when all are
// gone, until the time is up.
import { CMath } from '#core/runtime/CMath';

const PAIRS = 8;
/** Where a card was. */
const GONE = 0;

export type Turn = 'no' | 'first' | 'pair' | 'miss';

/** Each face twice, in any order. */
export function deal(): number[] {
  const cards = Array.from({ length: PAIRS * 2 }, (_, place) => (place >> 1) + 1);
  CMath.sortArrayRandom(cards);
  return cards;
}

export class MemoryGame {
  cards: number[] = [];
  pairs = 0;
  /** The first card that was turned; -1 while none is. */
  private first = -1;
  /** Two cards lie open. */
  private isSettling = false;

  /** `pairsFor`: what a level needs, counted from 1; 0 when there is none. `worth`: points for a pair. */
  constructor(
    private readonly pairsFor: (level: number) => number,
    private readonly worth: number,
  ) {}

  start(): void {
    this.pairs = 0;
    this.dealAgain();
  }

  dealAgain(): void {
    this.cards = deal();
    this.first = -1;
    this.isSettling = false;
  }

  get score(): number {
    return this.pairs * this.worth;
  }

  /** Levels that are reached. */
  get level(): number {
    let level = 0;
    while (this.pairsFor(level + 1) > 0 && this.pairs >= this.pairsFor(level + 1)) level++;
    return level;
  }

  /** Pairs for the next level; 0 when there is none. */
  get next(): number {
    return this.pairsFor(this.level + 1);
  }

  /** Turns a card. With the second one the pair that lies open must be settled before anything else is turned. */
  turn(place: number): [turn: Turn, first: number] {
    const { first, cards } = this;
    if (this.isSettling || place === first || !cards[place]) return ['no', first];
    if (first < 0) {
      this.first = place;
      return ['first', place];
    }
    this.isSettling = true;
    this.first = -1;
    if (cards[place] !== cards[first]) return ['miss', first];
    cards[place] = cards[first] = GONE;
    this.pairs++;
    return ['pair', first];
  }

  /** Closed again, or taken away. True if all cards are gone. */
  settle(): boolean {
    this.isSettling = false;
    return this.cards.every((card) => card === GONE);
  }
}
