// The oracle: twelve cards lie face down, and one of them is the round's. Who turns it wins the prize that he has chosen.
import { ActivityPage } from '../../src/types/activities';
import {
  type Activity,
  CHEST,
  FOOD,
  GOLD,
  HIGH_SUMMONS,
  IRON,
  JADE,
  LONG_SPEED_UP,
  ORACLE,
  type Pairs,
  RICH_CHEST,
  SPEED_UP,
  SUMMONS,
  WOOD,
} from './form';

const ID = 2701;
/** What it costs to turn a card. */
const STICK = 110_093;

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
  [[FOOD, 20_000]],
  [[WOOD, 20_000]],
  [[SPEED_UP, 2]],
  [[GOLD, 20_000]],
  [[JADE, 30]],
  [[STICK, 1]],
  [[IRON, 20_000]],
  [[FOOD, 50_000]],
  [[SUMMONS, 1]],
  [[WOOD, 50_000]],
  [[CHEST, 1]],
  [[GOLD, 50_000]],
];

const PRIZES: readonly Pairs[] = [
  [[HIGH_SUMMONS, 3]],
  [[RICH_CHEST, 3]],
  [[LONG_SPEED_UP, 5]],
  [[SUMMONS, 10]],
  [[JADE, 300]],
  [[110_034, 2]],
  [[110_041, 2]],
  [[110_030, 3]],
];

const BOXES: readonly [rounds: number, award: Pairs][] = [
  [
    2,
    [
      [STICK, 3],
      [JADE, 50],
    ],
  ],
  [
    8,
    [
      [SUMMONS, 5],
      [JADE, 100],
    ],
  ],
  [
    20,
    [
      [HIGH_SUMMONS, 5],
      [RICH_CHEST, 2],
    ],
  ],
  [
    35,
    [
      [HIGH_SUMMONS, 10],
      [JADE, 1000],
    ],
  ],
];

const PACKS: readonly Pairs[] = [
  [
    [STICK, 10],
    [SPEED_UP, 2],
  ],
  [
    [STICK, 60],
    [HIGH_SUMMONS, 2],
    [JADE, 300],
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
        [HIGH_SUMMONS, 20 - 4 * i],
        [JADE, 2000 - 400 * i],
      ],
    })),
  ),
};
