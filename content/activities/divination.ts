// The oracle: twelve cards lie face down, and one of them is the round's. Who turns it wins the prize that he has chosen.
import { ItemId } from '../../src/protocol/samples/items';
import { ActivityPage } from '../../src/types/activities';
import type { Pairs } from '../rules/award';
import { type Activity, ORACLE } from './form';

const ID = 2701;

export const activities: readonly Activity[] = [
  {
    id: ID,
    page: ActivityPage.Divination,
    family: ORACLE,
    name: 'activity.divination',
    columns: {
      AcTypeBg: 'activityDivination_png',
      MainIcon: 'divinationSign_png',
      RuleId: 10_089,
      RankShowUsers: 50,
      RankActUsers: 100,
    },
  },
];

/** By the number of the card, from 1. */
const CARDS: readonly Pairs[] = [
  [[ItemId.Food, 20_000]],
  [[ItemId.Wood, 20_000]],
  [[ItemId.SpeedUp1H, 2]],
  [[ItemId.Gold, 20_000]],
  [[ItemId.Jade, 30]],
  [[ItemId.OracleStick, 1]],
  [[ItemId.Iron, 20_000]],
  [[ItemId.Food, 50_000]],
  [[ItemId.Summons, 1]],
  [[ItemId.Wood, 50_000]],
  [[ItemId.BronzeChest, 1]],
  [[ItemId.Gold, 50_000]],
];

const PRIZES: readonly Pairs[] = [
  [[ItemId.GoldenSummons, 3]],
  [[ItemId.GildedChest, 3]],
  [[ItemId.SpeedUp8H, 5]],
  [[ItemId.Summons, 10]],
  [[ItemId.Jade, 300]],
  [[ItemId.LegendFragment, 2]],
  [[ItemId.ScrollOfWar, 2]],
  [[ItemId.TruthOfWar, 3]],
];

const BOXES: readonly [rounds: number, award: Pairs][] = [
  [
    2,
    [
      [ItemId.OracleStick, 3],
      [ItemId.Jade, 50],
    ],
  ],
  [
    8,
    [
      [ItemId.Summons, 5],
      [ItemId.Jade, 100],
    ],
  ],
  [
    20,
    [
      [ItemId.GoldenSummons, 5],
      [ItemId.GildedChest, 2],
    ],
  ],
  [
    35,
    [
      [ItemId.GoldenSummons, 10],
      [ItemId.Jade, 1000],
    ],
  ],
];

const PACKS: readonly Pairs[] = [
  [
    [ItemId.OracleStick, 10],
    [ItemId.SpeedUp1H, 2],
  ],
  [
    [ItemId.OracleStick, 60],
    [ItemId.GoldenSummons, 2],
    [ItemId.Jade, 300],
  ],
];

const PLACES = [
  [1, 1],
  [2, 2],
  [3, 3],
  [4, 10],
  [11, 50],
] as const;

/** Pictures and words of the packs: ground, sign, box, title, text. */
const looks = (pack: number): string => `activity.divination.pack.${pack}`;

const numbered = <Row extends object>(rows: readonly Row[]): (Row & { Id: number; SwitchId: number })[] =>
  rows.map((row, i) => ({ Id: ID * 100 + i + 1, SwitchId: ID, ...row }));

export const tables = {
  ActivityStarOpenAward: numbered(
    CARDS.map((Award, i) => ({
      Card: i + 1,
      CardIcon: `divinationCard_${i + 1}_png`,
      CardName: `activity.divination.card.${i + 1}`,
      Award,
    })),
  ),
  ActivityStarChoiceAward: numbered(PRIZES.map((Award) => ({ Award }))),
  ActivityStarLunAward: numbered(
    BOXES.map(([Lun, Award], i) => ({ Lun, Icon: `divinationBox_${i}_png`, Award })),
  ),
  ActivityStarRechargeAward: numbered(
    PACKS.map((Award, i) => ({ ActivityIndex: i + 1, OtherData: looks(i + 1), Award })),
  ),
  ActivityStarRankAward: numbered(
    PLACES.map(([MinNum, MaxNum], i) => ({
      MinNum,
      MaxNum,
      Award: [
        [ItemId.GoldenSummons, 20 - 4 * i],
        [ItemId.Jade, 2000 - 400 * i],
      ],
    })),
  ),
};
