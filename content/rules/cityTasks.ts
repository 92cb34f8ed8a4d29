// What an alliance does for a famous city that it holds but hasn't taken yet, and what that brings its members.
import { ItemId } from '../../src/protocol/samples/items';
import { CITIES } from '../world/towns';
import type { Deed } from './tasks';

/** `wins`: what each round brings the alliance. */
const TASKS: readonly (readonly [deed: Deed, count: number, wins: number])[] = [
  ['donate', 10, 1],
  ['train', 30, 1],
  ['aid', 10, 2],
  ['recruit', 20, 2],
];

/** After so many rounds of tasks. */
const AWARDS: readonly (readonly [rounds: number, item: number, amount: number])[] = [
  [1, ItemId.SpeedUp5Min, 5],
  [3, ItemId.BronzeChest, 1],
  [5, ItemId.GildedChest, 1],
  [10, ItemId.GoldenSummons, 2],
];

export const cityTaskTables = {
  FamousCityTask: TASKS.map(([Deed, Value, Add], i) => ({
    Id: i + 1,
    Deed,
    Lab: `city.task.${Deed}`,
    Value,
    Add,
  })),
  FamousCityTaskAward: CITIES.flatMap((FId) =>
    AWARDS.map(([Lun, item, amount], i) => ({
      Id: FId * 100 + i + 1,
      FId,
      Lun,
      Reward: [
        [item, amount],
        [ItemId.Gold, 1000 * Lun],
      ],
    })),
  ),
};
