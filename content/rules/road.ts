// The experience road: seven chapters that lead a new player through the game, four steps each, and what each chapter sells.
import { BuildType } from '../../src/protocol/records/city';
import { ItemId } from '../../src/protocol/samples/items';
import { STORY, task, WAYS, type Wish } from './tasks';

/**
 * Feeds both the rows of tasks and, through soldOnRoad, the shelf of things for real money.
 */
interface Chapter {
  /** Of the main city. */
  level: number;
  /**
   * At most eight: a ninth would get the id that SOLD keeps for the sale.
   */
  steps: readonly Wish[];
  /** What it costs, and what one gets for it besides jade. */
  price: number;
  /**
   * Jade is left out here, since soldOnRoad adds ten for each yuan of the price.
   */
  sells: readonly (readonly [item: number, amount: number])[];
}

const { MainCity, InfantryCamp, WarHall } = {
  MainCity: BuildType.MainCity,
  InfantryCamp: BuildType.InfantryCamp,
  WarHall: BuildType.WarHall,
};

/**
 * The position makes the chapter's number, and with it ids, text keys and names of goods, so new
 * chapters belong at the end. Each level above 1 is one that an earlier chapter has asked the
 * player to raise the main city to.
 */
const CHAPTERS: readonly Chapter[] = [
  {
    level: 1,
    steps: [
      ['train', 20],
      ['merge', 10],
      ['open', 4],
      ['raise', 3, MainCity],
    ],
    price: 6,
    sells: [
      [ItemId.Summons, 5],
      [ItemId.SpeedUp1H, 5],
    ],
  },
  {
    level: 3,
    steps: [
      ['recruit', 5],
      ['open', 8],
      ['raise', 4, InfantryCamp],
      ['raise', 4, MainCity],
    ],
    price: 6,
    sells: [
      [ItemId.Summons, 8],
      [ItemId.AmberWine, 10],
    ],
  },
  {
    level: 4,
    steps: [
      ['advance', 3],
      ['research', 2],
      ['duel', 2],
      ['advance', 10],
    ],
    price: 12,
    sells: [
      [ItemId.ExpeditionSoldier, 200],
      [ItemId.Summons, 10],
    ],
  },
  {
    level: 4,
    steps: [
      ['sweep', 1],
      ['recruit', 20],
      ['open', 16],
      ['raise', 5, MainCity],
    ],
    price: 12,
    sells: [
      [ItemId.GoldenSummons, 3],
      [ItemId.SpeedUp1H, 10],
    ],
  },
  {
    level: 5,
    steps: [
      ['advance', 30],
      ['duel', 10],
      ['raise', 5, WarHall],
      ['train', 300],
    ],
    price: 30,
    sells: [
      [ItemId.GoldenSummons, 6],
      [ItemId.OsmanthusWine, 20],
    ],
  },
  {
    level: 5,
    steps: [
      ['research', 10],
      ['recruit', 60],
      ['open', 24],
      ['raise', 6, MainCity],
    ],
    price: 30,
    sells: [
      [ItemId.GoldenSummons, 8],
      [ItemId.ExpeditionSoldier, 400],
    ],
  },
  {
    level: 6,
    steps: [
      ['advance', 90],
      ['duel', 40],
      ['open', 32],
      ['raise', 7, MainCity],
    ],
    price: 68,
    sells: [
      [ItemId.GoldenSummons, 15],
      [ItemId.BambooWine, 30],
    ],
  },
];

/** Rows of a chapter: its steps, and 9 for what it sells. */
const CHAPTER = 100;
const SOLD = 9;

/**
 * Chapter 1 has rows 101 to 104 for its steps and 109 for its sale.
 */
const TaskRoad = CHAPTERS.flatMap(({ level, steps }, i) => {
  const PlotB = i + 1;
  // Spread after the fields of `task`, so these win if both have the same one.
  const shared = { PlotB, PlotName: `road.${PlotB}`, LimitLv: level };
  // Rewards grow with chapter and step: the second step of chapter 3 brings 2 speed-ups, 20 + 20 =
  // 40 jade and 1 summons. A deed without an entry in WAYS gets Jump 0.
  const rows = steps.map((wish, step) => ({
    ...task(PlotB * CHAPTER + step + 1, wish, STORY, [
      [ItemId.SpeedUp1H, 1 + Math.floor(i / 2)],
      [ItemId.Jade, 10 * (step + 1) + 10 * i],
      [ItemId.Summons, 1],
    ]),
    ...shared,
    PlotS: step + 1,
    PlotOk: 0,
    Jump: WAYS[wish[0]] ?? 0,
  }));
  // Award is empty because the goods are listed on the shelf, not here. PlotS follows the last
  // step, 5 after four steps, though the id ends in 9, and PlotOk 1 sets this row apart from the
  // steps.
  const sold = {
    Id: PlotB * CHAPTER + SOLD,
    Describe: `road.${PlotB}`,
    Type: 0,
    TarId: 0,
    Condition: steps.length,
    Award: [],
    Deed: 'road',
    Target: PlotB,
    ...shared,
    PlotS: steps.length + 1,
    PlotOk: 1,
    Jump: 0,
  };
  return [...rows, sold];
});

export const roadTables = { TaskRoad };

/** For the shelves of what costs real money: one for each chapter. */
export const soldOnRoad = CHAPTERS.map(({ price, sells }, i) => ({
  name: `road${i + 1}`,
  price,
  cash: price * 10,
  award: sells,
}));
