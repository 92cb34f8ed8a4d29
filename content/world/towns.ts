// The famous cities, which alliances fight for, each with its own name and guard; and the emperor's.
import { ItemId } from '../../src/protocol/samples/items';
import { rowOfGain } from '../heroes/bonds';
import { CAPITAL, townLook } from './looks';
import { bastions, capital, distanceTo, type Place, towns } from './places';

export const [LESSER, GREATER, EMPERORS, TOWERS] = [1, 2, 3, 4] as const;
/** Those nearest to the middle of the world: the board on which alliances register has as many places for each kind. */
const GREAT = 4;
/** Heroes who stand guard, one after the other. */
const GUARDS = [1003, 1006, 1009, 1012];

/** Beside what all cities yield, for the leader to hand out. */
const TREASURES: readonly (readonly [item: number, amount: number])[] = [
  [ItemId.GildedChest, 8],
  [ItemId.GoldenSummons, 8],
  [ItemId.SpeedUp24H, 8],
  [ItemId.BambooWine, 8],
];

export const CITIES = towns.map((_, i) => i + 1);
export const CAPITAL_ROW = towns.length + 1;
export const BASTION_ROW = towns.length + 2;

const great = towns.toSorted((a, b) => distanceTo(capital, a) - distanceTo(capital, b)).slice(0, GREAT);

const at = ({ x, y }: Pick<Place, 'x' | 'y'>) => [x, y];

export const townTables = {
  FamousCity: [
    ...towns.map((place, i) => ({
      Id: i + 1,
      Type: great.includes(place) ? GREATER : LESSER,
      Name: `world.town.${i + 1}`,
      MapResId: townLook(i),
      Pos: at(place),
      Hero: [[GUARDS[i % GUARDS.length]]],
      // For the alliance that holds it.
      AttrId: rowOfGain(i % 2 === 0 ? 'war' : 'growth'),
      SpecialReward: TREASURES.slice(i % TREASURES.length, (i % TREASURES.length) + 1),
    })),
    {
      Id: CAPITAL_ROW,
      Type: EMPERORS,
      Name: 'world.capital',
      MapResId: CAPITAL.city,
      Pos: at(capital),
      Hero: [],
      AttrId: 0,
      SpecialReward: [],
    },
    {
      Id: BASTION_ROW,
      Type: TOWERS,
      Name: 'world.bastion',
      MapResId: CAPITAL.tower,
      Pos: at(bastions[0] ?? capital),
      Hero: [],
      AttrId: 0,
      SpecialReward: [],
    },
  ],
};
