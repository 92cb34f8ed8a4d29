// What alliances learn and give, and what their members' zeal brings.
import { ItemId } from '../../src/protocol/samples/items';

// ---- science -----------------------------------------------------------------------------------------------------

/** How a science hangs on what stands above it. */
const enum Branch {
  /** It begins a page. */
  Top = 1,
  /** To the side, from the middle of the line above. */
  Side = 3,
  /** Straight from above. */
  Straight = 5,
}

/** What each level adds for all members, in hundredths of a percent. */
type Science = readonly [
  type: number,
  place: number,
  branch: Branch,
  attribute: string,
  name: number,
  icon: string,
  before?: number,
];

const MOST = 10;
const PER_LEVEL = 100;
/** The level of the one before that opens it. */
const OPENS = 2;

const { Top, Side, Straight } = { Top: Branch.Top, Side: Branch.Side, Straight: Branch.Straight } as const;

/** By pages and lines. */
const SCIENCES: readonly (readonly (readonly Science[])[])[] = [
  [
    [[1, 1, Top, 'Gold', 20684, 'item_gold']],
    [
      [6, 0, Side, 'Food', 20686, 'item_food', 1],
      [2, 1, Straight, 'ResSpeed', 21807, 'item_goldBox', 1],
      [7, 2, Side, 'Wood', 20685, 'item_wood', 1],
    ],
    [
      [4, 0, Straight, 'CollegeSpeed', 51421, 'item_manual', 6],
      [3, 1, Straight, 'Iron', 20687, 'item_iron', 2],
      [5, 2, Straight, 'HospitalSpeed', 51401, 'item_speed', 7],
    ],
    [[8, 1, Straight, 'MarchSpeed', 20683, 'item_march', 3]],
  ],
  [
    [[11, 1, Top, 'AAtt', 20667, 'item_sword']],
    [
      [12, 0, Side, 'BAtt', 20658, 'item_infantry', 11],
      [14, 1, Straight, 'YAtt', 20664, 'item_archer', 11],
      [13, 2, Side, 'QAtt', 20661, 'item_cavalry', 11],
    ],
    [
      [15, 0, Straight, 'BDef', 20659, 'item_infantry', 12],
      [17, 1, Straight, 'YDef', 20665, 'item_archer', 14],
      [16, 2, Straight, 'QDef', 20662, 'item_cavalry', 13],
    ],
    [
      [18, 0, Straight, 'BHp', 20660, 'item_infantry', 15],
      [20, 1, Straight, 'YHp', 20666, 'item_archer', 17],
      [19, 2, Straight, 'QHp', 20663, 'item_cavalry', 16],
    ],
  ],
];

const levelOf = (type: number, level: number): number => 100_000 + 1000 * type + level;
const all = SCIENCES.flat(2);

const GangScienceSkill = all.flatMap(([Type, , , Attribute, Name, , before]) =>
  Array.from({ length: MOST + 1 }, (_, Lv) => ({
    Id: levelOf(Type, Lv),
    Type,
    Lv,
    Name: `${Name}`,
    Attribute,
    Add: PER_LEVEL * Lv,
    AddStr: `+${(PER_LEVEL * Lv) / 100}%`,
    Unlock: before ? levelOf(before, OPENS) : 0,
    // Donations that fill it, and the seconds until the next level can follow.
    UpExp: Lv < MOST ? 10 + 15 * Lv : 0,
    CD: 300 * (Lv + 1),
    // For the vault, and for the giver.
    Award1: [
      [ItemId.Gold, 1000 + 200 * Lv],
      [ItemId.Contribution, 100 + 20 * Lv],
    ],
    Item1: [[ItemId.Jade, 2]],
    Num1: 999_999,
    Item2: [[ItemId.Gold, 1000 + 500 * Lv]],
    Num2: 10,
  })),
);

const GangScienceListUI = SCIENCES.flatMap((lines, page) =>
  lines.flatMap((line, i) =>
    line.map(([type, LocalV, Type, , Name, Icon]) => ({
      Id: levelOf(type, 0),
      SkillType: type,
      Lv: MOST,
      Name: `${Name}`,
      Icon,
      Type,
      LocalV,
      Des: 'alliance.science.about',
      Sort: page + 1,
      LocalH: page * 10 + i,
    })),
  ),
);

// ---- gifts -------------------------------------------------------------------------------------------------------

/** `Type` of a gift. */
export const enum GiftKind {
  Guide = 0,
  Common = 1,
  Rare = 2,
}

type Gift = readonly [kind: GiftKind, name: string, picture: number, award: readonly (readonly number[])[]];

const GIFTS: readonly Gift[] = [
  [GiftKind.Guide, 'welcome', ItemId.BronzeChest, [[ItemId.Gold, 5000]]],
  [GiftKind.Guide, 'settle', ItemId.BronzeChest, [[ItemId.Wood, 5000]]],
  [GiftKind.Guide, 'friends', ItemId.GildedChest, [[ItemId.Jade, 50]]],
  [GiftKind.Common, 'hunt', ItemId.BronzeChest, [[ItemId.Food, 2000]]],
  [GiftKind.Common, 'science', ItemId.BronzeChest, [[ItemId.SpeedUp5Min, 1]]],
  [GiftKind.Common, 'harvest', ItemId.BronzeChest, [[ItemId.Wood, 2000]]],
  [GiftKind.Rare, 'heroes', ItemId.GildedChest, [[ItemId.Summons, 1]]],
  [GiftKind.Rare, 'zeal', ItemId.GildedChest, [[ItemId.SpeedUp1H, 1]]],
];

const GangGiftList = GIFTS.map(([Type, name, Des, Award], i) => ({
  Id: i + 1,
  Type,
  Name: `alliance.gift.${name}`,
  Des,
  Award,
}));

const GIFT_LEVELS = 10;
const GangGiftBase = Array.from({ length: GIFT_LEVELS }, (_, i) => ({
  Id: i + 1,
  Lv: i + 1,
  UpExp: i + 1 < GIFT_LEVELS ? 100 * (i + 1) : 0,
  NeedKey: 10 + 5 * i,
}));

// ---- zeal --------------------------------------------------------------------------------------------------------

/** Four stages of the day, and what all members get for each. */
const STAGES: readonly (readonly [from: number, to: number, ...award: [item: number, amount: number][]])[] = [
  [0, 50, [ItemId.Gold, 10_000], [ItemId.SpeedUp5Min, 2]],
  [50, 150, [ItemId.Food, 20_000], [ItemId.SpeedUp5Min, 5]],
  [150, 300, [ItemId.SmallRedPacket, 1], [ItemId.SpeedUp1H, 1]],
  [300, 500, [ItemId.Jade, 50], [ItemId.Summons, 1]],
];
const GangLiveness = STAGES.map(([MinNum, MaxNum, ...Award], i) => ({ Id: i + 1, MinNum, MaxNum, Award }));

// ---- red packets -------------------------------------------------------------------------------------------------

/** The item that becomes one, what it costs, and the cash in it. */
const PACKETS = [
  [ItemId.SmallRedPacket, 100, 100],
  [ItemId.RichRedPacket, 300, 330],
  [ItemId.GoldenRedPacket, 900, 1000],
] as const;

const GangRed = PACKETS.map(([item, price, Num], i) => ({
  Id: i + 1,
  Cost: [[ItemId.Jade, price]],
  ItemId: item,
  Num,
  Des: `redPacket.${i + 1}`,
  SendDes: 'redPacket.wish',
  Icon: `unionRedBagTitle_${i + 1}_png`,
}));

/** The game's own. */
const Red = [{ Id: 1, Name: 'redPacket.ofGame', Icon: 'unionRedBagTitle_3_png' }];

// ---- the hunt ----------------------------------------------------------------------------------------------------

/** Pixels that it runs in a thirtieth of a second; what flies brings arrows back. */
const UnionHuntingMonster = [
  { Id: 1, Limit: 60, Probability: 40, MoveSpeed: 9, Arrows: 0, Score: 20 },
  { Id: 2, Limit: 50, Probability: 30, MoveSpeed: 7, Arrows: 0, Score: 12 },
  { Id: 3, Limit: 40, Probability: 20, MoveSpeed: 5, Arrows: 0, Score: 8 },
  { Id: 4, Limit: 20, Probability: 12, MoveSpeed: 6, Arrows: 3, Score: 5 },
];

const UnionHuntingRankAward = [
  [1, 1, 10],
  [2, 2, 8],
  [3, 3, 6],
  [4, 10, 4],
  [11, 50, 2],
].map(([MinNum = 0, MaxNum = 0, amount = 0], i) => ({
  Id: i + 1,
  MinNum,
  MaxNum,
  Award: [[ItemId.HuntingRations, amount]],
}));

export const allianceTables = {
  UnionHuntingMonster,
  UnionHuntingRankAward,
  GangRed,
  Red,
  GangScienceSkill,
  GangScienceListUI,
  GangGiftList,
  GangGiftBase,
  GangLiveness,
};
