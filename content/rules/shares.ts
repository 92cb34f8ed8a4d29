// What sharing the game and watching videos earns, and how often a day.
import { ItemId } from '../../src/protocol/samples/items';

/** `Id` is a `WXShareType`; `ShareType` 1 is a video where the host has some. */
const WXShare = [
  { Id: 1, ShareType: 0, Count: 1 },
  { Id: 2, ShareType: 0, Count: 3, Award: [[ItemId.Gold, 100]] },
  { Id: 3, ShareType: 0, Count: 3, Award: [[ItemId.Jade, 10]], NeedData: 'share.daily' },
  {
    Id: 4,
    ShareType: 1,
    Count: 5,
    Award: [[ItemId.Jade, 5]],
    ADs: ['coin-1', 'coin-2'],
    NeedData: 'shop.sharedJade',
  },
  { Id: 5, ShareType: 1, Count: 3, ADs: ['expedition-1'], NeedData: 'share.video' },
  { Id: 6, ShareType: 1, Count: 8, ADs: ['shop-1'] },
  { Id: 7, ShareType: 1, Count: 1, Award: [[ItemId.Jade, 50]], ADs: ['daily-1'], NeedData: 'share.video' },
  { Id: 8, ShareType: 1, Count: 5, CDTime: 60, ADs: ['resources-1'], NeedData: 'share.video' },
].map(({ Id, ...row }) => ({
  Id,
  CDTime: 0,
  Award: [] as number[][],
  Cost: [],
  ADs: [] as string[],
  NeedData: '',
  ...row,
}));

/** Rewards of the day: for coming, for any videos, for those of the shop, and for those that bring jade. */
const GOALS: readonly (readonly [type: number, counts: readonly number[]])[] = [
  [1, [1]],
  [2, [3, 8]],
  [3, [2, 5]],
  [4, [1, 4]],
];

const LookAd = GOALS.flatMap(([Type, counts]) =>
  counts.map((Ok, i) => ({
    Id: Type * 10 + i + 1,
    Type,
    Ok,
    Order: i + 1,
    Txt: `share.goal.${Type}`,
    Award: [
      [ItemId.Jade, 10 * (i + 1)],
      [ItemId.Gold, 2000 * Type],
    ],
  })),
);

/** What a video brings of a missing resource, by its `ResBoxType`: more in larger cities. */
const RESOURCES = { 1: ItemId.Gold, 2: ItemId.Wood, 3: ItemId.Food, 4: ItemId.Iron };
const LEVELS = [
  [1, 9, 1000],
  [10, 19, 5000],
  [20, 99, 20000],
] as const;

const WxShareRes = Object.entries(RESOURCES).flatMap(([type, item]) =>
  LEVELS.map(([MinNum, MaxNum, amount], i) => ({
    Id: Number(type) * 10 + i + 1,
    ResType: Number(type),
    MinNum,
    MaxNum,
    Award: [[item, amount]],
  })),
);

export const shareTables = { WXShare, LookAd, WxShareRes };
