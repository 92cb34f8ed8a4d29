// The emperor's court: its offices, decrees, gifts and bonuses, and the trouble that others make for it.
import { ItemId } from '../../src/protocol/samples/items';

/**
 * Builds the tables of the court from short lists, most of which link to each other by place or by
 * number. Offices and the riot point to a buff through `buffOf`, the buff's row points to its
 * attributes, and both rows come from the same entry of `EFFECTS`. Decrees name the offices that
 * may issue them and the troubles that bear on them. Caskets feed three places: the emperor's
 * gifts, the items of the bag and what boxes hold.
 */
type Gains = Readonly<Record<string, number>>;

const HOUR = 3600;
const DAY = 24 * HOUR;

/** Rows of tables Attribute and PlayerBuff from which on the court has its own. */
const ATTRIBUTES = 950_000;
/**
 * The first buff is 101, as places count from one.
 */
const BUFFS = 100;

/** What offices, decrees and trouble do, a percent being 100; `name` is the end of its text key. */
const EFFECTS = [
  { name: 'emperor', hours: 0, gives: { AAtt: 1000, ADef: 1000, MarchSpeed: 1000 } },
  { name: 'chancellor', hours: 0, gives: { ResSpeed: 1500, GoldSpeed: 1000 } },
  { name: 'marshal', hours: 0, gives: { AAtt: 800 } },
  { name: 'treasurer', hours: 0, gives: { GoldSpeed: 2000 } },
  { name: 'censor', hours: 0, gives: { ADef: 800 } },
  { name: 'works', hours: 0, gives: { WoodSpeed: 2000, IronSpeed: 2000 } },
  { name: 'granary', hours: 0, gives: { FoodSpeed: 2000 } },
  { name: 'stables', hours: 0, gives: { MarchSpeed: 1500 } },
  { name: 'physician', hours: 0, gives: { HospitalSpeed: 2000 } },
  { name: 'jester', hours: 0, gives: { AAtt: -500 } },
  { name: 'miser', hours: 0, gives: { GoldSpeed: -1000 } },
  { name: 'deserter', hours: 0, gives: { MarchSpeed: -1000 } },
  { name: 'outcast', hours: 0, gives: { ResSpeed: -1000, ADef: -500 } },
  { name: 'favour', hours: 4, gives: { AAtt: 500, ADef: 500 } },
  { name: 'disgrace', hours: 4, gives: { AAtt: -500, ADef: -500 } },
  { name: 'riot', hours: 2, gives: { ResSpeed: 500 } },
] as const satisfies readonly { name: string; hours: number; gives: Gains }[];

/**
 * The union of the names above, which `as const` keeps literal; a misspelt effect then fails to
 * compile.
 */
type Effect = (typeof EFFECTS)[number]['name'];
/**
 * 'emperor' gives 101 and 'riot', the sixteenth, 116. An unknown name would give 100, which has no
 * row, but the type of the parameter rules that out.
 */
export const buffOf = (effect: Effect): number =>
  BUFFS + EFFECTS.findIndex(({ name }) => name === effect) + 1;

/**
 * Ids follow the order of `EFFECTS`, as in `buffOf`; `AttrId` uses the same index, so buff 116
 * finds attributes 950016. Offices have 0 hours and thus a `KeepTime` of 0, while the riot's two
 * hours become 7200 seconds.
 */
const PlayerBuff = EFFECTS.map(({ name, hours }, i) => ({
  Id: BUFFS + i + 1,
  UIType: 0,
  Type: 0,
  AttrId: ATTRIBUTES + i + 1,
  KeepTime: hours * HOUR,
  CDTime: hours * HOUR,
  // The others show by what they change.
  Desc: name === 'riot' ? 'court.effect.riot' : '',
  Icon: '',
}));

/**
 * Has to run through `EFFECTS` in the same order as `PlayerBuff`, or buffs would point to the
 * gains of others.
 */
const Attribute: ({ Id: number } & Gains)[] = EFFECTS.map(({ gives }, i) => ({
  Id: ATTRIBUTES + i + 1,
  ...gives,
}));

/** Ranks of offices: the emperor's own, those that honour their holder, and those that shame him. */
const enum Rank {
  Emperor = 0,
  Official = 1,
  Disgraced = 2,
}

/**
 * The text of the name goes by id, but that of the description by effect, so an office that gets
 * another effect changes its description too.
 */
const office = (Id: number, JobMaxType: Rank, effect: Effect) => ({
  Id,
  JobMaxType,
  Name: `court.office.${Id}`,
  Desc: `court_office_${effect}`,
  Buff: [buffOf(effect)],
});

export const EMPEROR = 1;
/**
 * Named because decrees refer to them; the offices from 6 on appear in no decree and stay plain
 * numbers.
 */
const [CHANCELLOR, MARSHAL, TREASURER, CENSOR] = [2, 3, 4, 5];

const EmperorCityPos = [
  office(EMPEROR, Rank.Emperor, 'emperor'),
  office(CHANCELLOR, Rank.Official, 'chancellor'),
  office(MARSHAL, Rank.Official, 'marshal'),
  office(TREASURER, Rank.Official, 'treasurer'),
  office(CENSOR, Rank.Official, 'censor'),
  office(6, Rank.Official, 'works'),
  office(7, Rank.Official, 'granary'),
  office(8, Rank.Official, 'stables'),
  office(9, Rank.Official, 'physician'),
  office(10, Rank.Disgraced, 'jester'),
  office(11, Rank.Disgraced, 'miser'),
  office(12, Rank.Disgraced, 'deserter'),
  office(13, Rank.Disgraced, 'outcast'),
];

/** What decrees are about, which decides whom they need to name. */
export const enum Matter {
  /**
   * These numbers are also the ids of the decrees' rows and the ends of their text keys and icons,
   * so they can't be changed here alone.
   */
  Harvest = 1,
  Roads = 2,
  Levy = 3,
  BlackMarket = 4,
  War = 5,
  Favour = 8,
  Disgrace = 9,
  Exile = 10,
  HouseArrest = 11,
}

/** Kinds of decrees: the people can pay for the first. */
export const enum Decree {
  Policy = 1,
  Order = 2,
}

/** Trouble that many pay for together. */
const [BANDITS, RUMOURS, BLOCKADE] = [2, 3, 4];

/**
 * `Id` is the matter itself, so each matter can have only one decree. `CDTime` counts from the
 * start and includes the time in force: a harvest decree with 8 hours and 4 of rest has 28800 and
 * 43200 seconds. Matters from 8 on have their own text in `TSData`; those below share the one that
 * ends in 1.
 */
const decree = (
  Type: Decree,
  MinType: Matter,
  [Money, hours, rest]: readonly [money: number, hours: number, rest: number],
  Pos: readonly number[],
  LimitDL: readonly number[],
) => ({
  Id: MinType,
  Type,
  MinType,
  Money,
  ZC: Type === Decree.Policy ? 1 : 0,
  Pos,
  LimitDL,
  Name: `court.decree.${MinType}`,
  Desc: `court.decree.about.${MinType}`,
  Icon: `court_decree_${MinType}`,
  TSData: `court.decree.told.${MinType >= 8 ? MinType : 1}`,
  KeepTime: hours * HOUR,
  CDTime: (hours + rest) * HOUR,
});

/**
 * The three numbers are money, hours in force and hours of rest after that. The black market has
 * no hours at all, so both its times are 0. The emperor is listed with each decree, beside one
 * official.
 */
const EmperorCityGCZL = [
  decree(Decree.Policy, Matter.Harvest, [3000, 8, 4], [EMPEROR, CHANCELLOR], [BANDITS]),
  decree(Decree.Policy, Matter.Roads, [4000, 8, 4], [EMPEROR, CHANCELLOR], [BLOCKADE]),
  decree(Decree.Policy, Matter.Levy, [5000, 8, 4], [EMPEROR, MARSHAL], [RUMOURS]),
  decree(Decree.Policy, Matter.War, [8000, 4, 8], [EMPEROR, MARSHAL], [RUMOURS, BLOCKADE]),
  decree(Decree.Order, Matter.BlackMarket, [1000, 0, 0], [EMPEROR, TREASURER], [BLOCKADE]),
  decree(Decree.Order, Matter.Favour, [800, 4, 1], [EMPEROR, CHANCELLOR], [RUMOURS]),
  decree(Decree.Order, Matter.Disgrace, [800, 4, 1], [EMPEROR, CENSOR], [RUMOURS]),
  decree(Decree.Order, Matter.Exile, [2000, 1, 2], [EMPEROR, MARSHAL], [BANDITS]),
  decree(Decree.Order, Matter.HouseArrest, [1500, 2, 2], [EMPEROR, CENSOR], [BANDITS]),
];

/** What policies give everybody, by what they are about. */
export const POLICIES: { readonly [About in Matter]?: Gains } = {
  [Matter.Harvest]: { ResSpeed: 1000 },
  [Matter.Roads]: { MarchSpeed: 1000 },
  [Matter.Levy]: { ArmSpeed: 1000 },
  [Matter.War]: { AAtt: 500 },
};

/**
 * These have no buff; what ties them to the decrees is their id in `LimitDL`.
 */
const together = (Id: number, icon: string, Money: number) => ({
  Id,
  Type: 2,
  Name: `court.trouble.${Id}`,
  Desc: `court.trouble.about.${Id}`,
  Icon: `court_trouble_${icon}`,
  Money,
  OneMoney: 50,
  XG: 2 * HOUR,
  BuffID: 0,
  TipDes: `court.trouble.tip.${Id}`,
});

/**
 * The riot is the only one of type 1 and the only one with a buff. No decree lists its id, 1.
 */
const EmperorCityDLPH = [
  {
    Id: 1,
    Type: 1,
    Name: 'court.trouble.1',
    Desc: 'court.trouble.about.1',
    Icon: 'court_trouble_riot',
    Money: 0,
    OneMoney: 100,
    XG: 0,
    BuffID: buffOf('riot'),
    TipDes: '',
  },
  together(BANDITS, 'bandits', 2000),
  together(RUMOURS, 'rumours', 3000),
  together(BLOCKADE, 'blockade', 4000),
];

/** Caskets of the bag: what is in them, and how many the emperor may give. */
const CASKETS = [
  {
    item: 120_021,
    icon: 'item_richChest',
    quality: 6,
    count: 3,
    holds: [
      [ItemId.SpeedUp8H, 10],
      [ItemId.GoldenSummons, 5],
      [ItemId.EmberStone, 3],
      [ItemId.Jade, 500],
    ],
  },
  {
    item: 120_022,
    icon: 'item_richChest',
    quality: 5,
    count: 10,
    holds: [
      [ItemId.SpeedUp8H, 5],
      [ItemId.GoldenSummons, 2],
      [ItemId.Jade, 200],
    ],
  },
  {
    item: 120_023,
    icon: 'item_chest',
    quality: 4,
    count: 30,
    holds: [
      [ItemId.SpeedUp5Min, 5],
      [ItemId.Summons, 2],
      [ItemId.Food, 20_000],
    ],
  },
] as const;

/**
 * Gives the casket as one item, not what it holds; that comes out when the box is opened.
 */
const EmperorCityGift = CASKETS.map(({ item, icon, count }, i) => ({
  Id: i + 1,
  Name: `court.gift.${i + 1}`,
  Icon: icon,
  Award: [[item, 1]],
  SumNum: count,
}));

/**
 * The name is the same text key as that of the gift, so both need the order of `CASKETS`.
 */
const Item = CASKETS.map(({ item, icon, quality }, i) => ({
  Id: item,
  Type: 2,
  ItemType: 0,
  SkillType: 0,
  Quality: quality,
  Icon: icon,
  Price: 0,
  UseGain: item,
  MergeId: 0,
  Name: `court.gift.${i + 1}`,
  Description: 'item.about.chest',
  JumpUI: [],
  BuyId: 0,
  Show: '',
}));

/** What is in them, for whoever opens boxes. */
export const caskets: Readonly<Record<number, readonly (readonly [item: number, amount: number])[]>> =
  Object.fromEntries(CASKETS.map(({ item, holds }) => [item, holds]));

/** One at a time for the whole realm, for a day. */
export const BONUS_LASTS = DAY;
const BONUSES = [
  ['item_food', { FoodSpeed: 1500 }],
  ['item_wood', { WoodSpeed: 1500 }],
  ['item_iron', { IronSpeed: 1500 }],
  ['item_goldBox', { GoldSpeed: 1500 }],
] as const;
/**
 * Ids count from one: 1 gives the bonus for food, while 0 or 5 gives undefined, which callers have
 * to expect.
 */
export const bonusOf = (id: number): Gains | undefined => BONUSES[id - 1]?.[1];
const EmperorCityResAdd = BONUSES.map(([Desc], i) => ({ Id: i + 1, Name: `court.bonus.${i + 1}`, Desc }));

/**
 * First rank, last rank and award. The ranges join without gaps from 1 to 50; whoever is below
 * that has no row.
 */
const EmperorCityRankAward = [
  [
    1,
    1,
    [
      [120_022, 2],
      [ItemId.Jade, 500],
    ],
  ],
  [
    2,
    2,
    [
      [120_022, 1],
      [ItemId.Jade, 300],
    ],
  ],
  [
    3,
    3,
    [
      [120_022, 1],
      [ItemId.Jade, 200],
    ],
  ],
  [
    4,
    10,
    [
      [120_023, 2],
      [ItemId.Jade, 100],
    ],
  ],
  [11, 50, [[120_023, 1]]],
] as const;

/**
 * `PlayerBuff`, `Attribute` and `Item` are only the court's share of tables that others add to as
 * well, so they have to be joined with the rest and not spread over them.
 */
export const courtTables = {
  EmperorCityPos,
  EmperorCityGCZL,
  EmperorCityDLPH,
  EmperorCityGift,
  EmperorCityResAdd,
  EmperorCityRankAward: EmperorCityRankAward.map(([MinNum, MaxNum, Award], i) => ({
    Id: i + 1,
    MinNum,
    MaxNum,
    Award,
  })),
  PlayerBuff,
  Attribute,
  Item,
};
