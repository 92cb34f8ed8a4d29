// The mine: its finds, and the games that the player may play there each day.
import { Global } from '#core/config/Global';
import { fromTable } from '#core/tables/fromTable';
import { listCell } from '#core/tables/listCell';
import { counted } from '#data/counted';
import { getTotalAmount } from '#data/items/amounts';
import type { ItemPair, Time } from '#protocol/index';

/** `Type` of recipes that use ore. */
const ORE = 2;

const recipes = fromTable('MergeItem', [] as readonly (readonly ItemPair[])[], ({ list }) =>
  list.filter(({ Type }) => Number(Type) === ORE).map(({ Cost }) => listCell<ItemPair>(Cost)),
);

const isWithinReach = (cost: readonly ItemPair[]): boolean =>
  cost.every((pair) => pair.length < 2 || getTotalAmount(pair[0]) >= pair[1]);

export class MiningData {
  /** The player's setting: all games that are left are played at once. */
  IsAutoSelectedFullGame = false;

  constructor(
    private startTime: Time = 0,
    private found: readonly ItemPair[] = [],
    private played = 0,
  ) {}

  getMiningTime(): Time {
    return this.startTime;
  }

  getMiningArr(): readonly ItemPair[] {
    return this.found;
  }

  /** What isn't given stays. */
  setMiningData(startTime?: Time, found?: readonly ItemPair[]): void {
    this.startTime = startTime || this.startTime;
    this.found = found ?? this.found;
  }

  /** Games left today. */
  getMiningGameCount(): number {
    return Global.it().getMiningGameMaxCount() - this.played;
  }

  upateMiningGameCount(played: number): void {
    this.played = played;
  }

  private readonly canMake = counted(['items', 'tokens'], () => recipes().some(isWithinReach));

  IsShowMakeRedHotFlag(): boolean {
    return this.canMake();
  }
}
