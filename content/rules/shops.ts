// What the shops sell, and what can be bought at once where it's missing.
import { NewShopLimit, NewShopType } from '../../src/protocol/records/item';
import { deedOf, SKIN_OFFERS, SKIN_PRICES } from '../city/skins';
import { BUFF_PRICES } from './buffs';

const JADE = 420001;
const SEALS = 400004;
const MERIT = 400005;
const ARENA_POINTS = 400006;
const LANTERNS = 400009;
const HONOUR = 490001;
const MEDALS = 400011;
/** What the king's manual gives besides its rewards. */
const MARKS = 110303;

// ---- buying what is missing ----------------------------------------------------------------------------------------------

/** Jade for one piece. The recipe that sells an item has its id (`BuyId`). */
const PRICES: Readonly<Record<number, number>> = {
  100001: 5,
  100002: 50,
  100003: 330,
  100004: 30,
  100005: 60,
  100007: 5,
  100008: 50,
  100009: 330,
  100010: 5,
  100011: 50,
  100012: 330,
  100013: 6,
  100014: 60,
  100015: 400,
  100016: 580,
  110019: 60,
  110020: 180,
  110035: 40,
  110036: 100,
  110041: 120,
  110055: 20,
  110060: 30,
  110061: 30,
  110064: 1,
  110092: 20,
  // Chests of resources.
  120001: 20,
  120002: 20,
  120003: 20,
  120004: 30,
  130002: 80,
  130003: 200,
  130004: 25,
  170001: 200,
  170002: 100,
  300050: 50,
  ...BUFF_PRICES,
  ...SKIN_PRICES,
};

/** `Type` of recipes: for mining stones, and for what jade buys. */
const [OF_STONES, FOR_JADE] = [2, 4] as const;

/** Some of a stone and of the next make the one after that. */
const STONES = [110013, 110014, 110015, 110016, 110017, 110018];
const stoneRecipes = STONES.slice(2).map((stone, i) => ({
  Id: 501 + i,
  Type: OF_STONES,
  Item: [[stone, 1]],
  Cost: [
    [STONES[i] ?? 0, 3],
    [STONES[i + 1] ?? 0, 2],
  ],
}));

const purchases = Object.entries(PRICES).map(([id, price]) => ({
  Id: Number(id),
  Type: FOR_JADE,
  Item: [[Number(id), 1]],
  Cost: [[JADE, price]],
}));

const MergeItem = [...stoneRecipes, ...purchases];

// ---- shops ---------------------------------------------------------------------------------------------------------------

/** Item, how many, price, how often (a day or a week), percent that is paid, VIP level. */
type Offer = readonly [
  item: number,
  amount: number,
  price: number,
  limit?: number,
  discount?: number,
  vip?: number,
];

interface Shop {
  type: NewShopType;
  currency: number;
  offers: readonly Offer[];
}

/** What is sold at all times for jade: by the heap, and everything else that can be bought where it's missing. */
const HEAPS: readonly Offer[] = [
  [100013, 10, 60],
  [100014, 1, 60],
  [100015, 1, 400],
  [100001, 10, 50],
  [100010, 10, 50],
  [110019, 1, 60],
  [110020, 1, 180],
  [120001, 5, 40],
  [120002, 5, 40],
  [120003, 5, 60],
  [120004, 5, 60],
  [130004, 1, 25, 10],
  [130002, 1, 80],
  [170001, 1, 200],
  [100004, 1, 30],
  [110035, 1, 40],
  [110036, 1, 100],
  [300050, 1, 50],
  [110064, 100, 100],
];
/** Who has a look for good needs no second one. */
const ONCE = SKIN_OFFERS.flatMap(({ id, lasts }) => (lasts ? [] : deedOf(id)));
const singly = Object.entries(PRICES)
  .map(([id, price]): Offer => [Number(id), 1, price])
  .filter(([id]) => HEAPS.every(([item]) => item !== id));

/** Goods without a limit still have a number that nobody reaches. */
const UNLIMITED = 999_999;

const SHOPS: readonly Shop[] = [
  {
    type: NewShopType._1,
    currency: JADE,
    offers: [
      [100015, 1, 400, 1, 60],
      [110020, 1, 180, 1, 50],
      [120012, 1, 150, 1, 70],
      [130001, 5, 100, 1, 80],
      [110102, 1, 90, 1, 60],
      [170001, 1, 200, 1, 70],
      [110033, 3, 120, 1, 80],
      [110023, 10, 80, 1, 50],
    ],
  },
  {
    type: NewShopType._2,
    currency: JADE,
    offers: [...HEAPS, ...singly],
  },
  {
    type: NewShopType._3,
    currency: JADE,
    offers: [
      [100014, 10, 600, 1, 50, 1],
      [110019, 10, 600, 1, 60, 2],
      [130004, 5, 125, 1, 50, 3],
      [110020, 5, 900, 1, 60, 4],
      [110103, 1, 500, 1, 50, 6],
      [200003, 1, 1000, 1, 40, 8],
      [120005, 1, 200, 1, 50, 1],
    ],
  },
  {
    type: NewShopType._5,
    currency: MERIT,
    offers: [
      [110021, 10, 100, 20],
      [110026, 10, 100, 20],
      [110064, 100, 300, 5],
      [110031, 1, 400, 10],
      [110032, 1, 900, 5],
    ],
  },
  {
    type: NewShopType._6,
    currency: ARENA_POINTS,
    offers: [
      [110019, 1, 200, 5],
      [110023, 5, 250, 10],
      [110033, 1, 1500, 3],
      [110041, 1, 800, 2],
    ],
  },
  {
    type: NewShopType._9,
    currency: MARKS,
    offers: [
      [110020, 1, 100, 10],
      [100015, 1, 80, 20],
      [110034, 1, 400, 5],
    ],
  },
  {
    type: NewShopType._10,
    currency: SEALS,
    offers: [
      [110019, 1, 50, 10],
      [120011, 1, 30, 20],
      [110060, 1, 80, 10],
      [110061, 1, 80, 10],
    ],
  },
  {
    type: NewShopType._11,
    currency: MEDALS,
    offers: [
      [110033, 1, 300, 5],
      [110070, 1, 500, 3],
      [110071, 1, 500, 3],
      [210001, 1, 1500, 1],
      [210002, 1, 3000, 1],
      [210003, 1, 5000, 1],
    ],
  },
  {
    type: NewShopType._12,
    currency: LANTERNS,
    offers: [
      [120011, 1, 20, 10],
      [110101, 1, 25, 10],
      [110092, 1, 30, 10],
      [400008, 5, 25, 10],
    ],
  },
];

/** What tokens buy is there again each Monday, other goods each morning. */
const WEEKLY: readonly NewShopType[] = [NewShopType._5, NewShopType._6, NewShopType._12];

const NewShop = SHOPS.flatMap(({ type, currency, offers }) =>
  offers.map(([item, amount, price, limit, discount = 100, vip = 0], i) => ({
    Id: type * 100 + i + 1,
    Type: type,
    Item: [[item, amount]],
    Cost: [[currency, price]],
    Discount: discount,
    Vip: vip,
    Limit: limit ?? (ONCE.includes(item) ? 1 : UNLIMITED),
    LimitType: limit ? (WEEKLY.includes(type) ? NewShopLimit._2 : NewShopLimit._1) : NewShopLimit._0,
    // The stage of the expedition that opens it.
    Extend: type === NewShopType._5 ? i * 5 : 0,
  })),
);

const EXCHANGES: readonly (readonly [type: NewShopType, currency: number, icon: string])[] = [
  [NewShopType._9, MARKS, 'item_mark'],
  [NewShopType._10, SEALS, 'item_seal'],
  [NewShopType._11, MEDALS, 'item_medal'],
];

const ExchangeShop = EXCHANGES.map(([Id, currency, Icon]) => ({
  Id,
  ItemId: [currency],
  Icon,
  Bg: `exchange_${Id}_png`,
}));

/** For watching a video. */
const VideoShop = [
  [120001, 2],
  [120002, 2],
  [100013, 3],
  [130004, 1],
  [110019, 1],
  [110021, 5],
].map((goods, i) => ({ Id: i + 1, Item: [goods] }));

/** The alliance's shop: item, how many, price, how many there are, and how many of them each member may buy. */
const ALLIANCE_GOODS: readonly (readonly number[])[] = [
  [110019, 1, 120, 200, 0],
  [100014, 1, 100, 500, 0],
  [120011, 2, 80, 500, 0],
  [130004, 1, 60, 300, 0],
  [110020, 1, 400, 50, 0],
  [210003, 1, 12_000, 5, 1],
  [110033, 1, 900, 20, 2],
  [110041, 1, 1500, 10, 1],
  // For all members: they become red packets.
  [110201, 1, 1000, 10, 2],
  [110202, 1, 3000, 5, 1],
  [110203, 1, 9000, 2, 1],
];

const GDShop = ALLIANCE_GOODS.map(([item, amount, price, Num, Limit], i) => ({
  Id: i + 1,
  Item: [[item, amount]],
  Cost: [[HONOUR, price]],
  Limit,
  Num,
}));

export const shopTables = { MergeItem, NewShop, ExchangeShop, VideoShop, GDShop };
