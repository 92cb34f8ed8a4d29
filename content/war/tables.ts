// Tables of the war between servers: the war itself, and its reefs.
import { ItemId } from '../../src/protocol/samples/items';
import { LEVELS } from '../city/buildings';
import { REEFS } from './isles';

/** The war that the stand-in server holds. */
export const SCUFFLE = 1;

/** `Type` of the tables of points and of awards. */
const POINTS = { troops: 1, city: 2, ruler: 3 } as const;
export const AWARDS = { war: 1, round: 2 } as const;

/** What a victory counts for each level of the beaten city. */
const WORTH = { troops: 20, city: 100, ruler: 300 } as const;
export const pointsFor = (deed: keyof typeof WORTH, level: number): number => WORTH[deed] * level;

/** First and last place, and chests of both kinds. */
const PLACES: readonly (readonly [first: number, last: number, rich: number, plain: number])[] = [
  [1, 1, 10, 0],
  [2, 2, 7, 0],
  [3, 3, 5, 0],
  [4, 10, 2, 4],
  [11, 50, 0, 5],
  [51, 200, 0, 2],
];

const awardRows = (Type: number, times: number) =>
  PLACES.map(([MinNum, MaxNum, rich, plain], i) => ({
    Id: Type * 100 + i + 1,
    CId: SCUFFLE,
    Type,
    MinNum,
    MaxNum,
    Award: [
      [ItemId.GildedChest, rich * times],
      [ItemId.BronzeChest, plain * times],
      [ItemId.Jade, (rich * 10 + plain * 5) * times],
    ].filter(([, amount = 0]) => amount > 0),
  }));

export const warTables = {
  CrossWar1Score: Object.entries(POINTS).flatMap(([deed, Type]) =>
    Array.from({ length: LEVELS }, (_, i) => ({
      Id: Type * 100 + i + 1,
      Type,
      Level: i + 1,
      Score: pointsFor(deed as keyof typeof WORTH, i + 1),
    })),
  ),
  CrossWarRankAward: [...awardRows(AWARDS.round, 1), ...awardRows(AWARDS.war, 3)],
  /** `Rank`: the worst that may fight; `KickSec`: seconds that the winners are shown. */
  CrossWar: [{ Id: SCUFFLE, Type: 1, Rank: 200, KickSec: 30 }],
  MapRes: REEFS.map((Id) => ({
    Id,
    Type: 1,
    SmallTypes: 3,
    PutFlag: 0,
    RemoveFlag: 0,
    Size: 1,
    BuildIcon: '',
    UiIcon: '',
    LongPoint: '',
  })),
};
