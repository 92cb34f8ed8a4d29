// What the shops sell, and what can be bought at once where it's missing.
import { NewShopLimit, NewShopType } from '../../src/protocol/records/item';
import { ItemId } from '../../src/protocol/samples/items';
import { deedOf, SKIN_OFFERS, SKIN_PRICES } from '../city/skins';
import { BUFF_PRICES } from './buffs';

// ---- buying what is missing ----------------------------------------------------------------------------------------------

/** Jade for one piece. The recipe that sells an item has its id (`BuyId`). */
const PRICES: Readonly<Record<number, number>> = {
  [ItemId.DrillDrum5Min]: 5,
  [ItemId.DrillDrum1H]: 50,
  [ItemId.DrillDrum8H]: 330,
  [ItemId.ForcedMarch]: 30,
  [ItemId.MarchOfWind]: 60,
  [ItemId.Bellows5Min]: 5,
  [ItemId.Bellows1H]: 50,
  [ItemId.Bellows8H]: 330,
  [ItemId.Herbs5Min]: 5,
  [ItemId.Herbs1H]: 50,
  [ItemId.Herbs8H]: 330,
  [ItemId.SpeedUp5Min]: 6,
  [ItemId.SpeedUp1H]: 60,
  [ItemId.SpeedUp8H]: 400,
  [ItemId.SpeedUp12H]: 580,
  [ItemId.Summons]: 60,
  [ItemId.GoldenSummons]: 180,
  [ItemId.RecallBell]: 40,
  [ItemId.InkOfRenaming]: 100,
  [ItemId.ScrollOfWar]: 120,
  [ItemId.HuntingRations]: 20,
  [ItemId.SpiritWood]: 30,
  [ItemId.LairStone]: 30,
  [ItemId.ExpeditionSoldier]: 1,
  [ItemId.RedTicket]: 20,
  // Chests of resources.
  [ItemId.GranaryChest]: 20,
  [ItemId.TimberChest]: 20,
  [ItemId.IronChest]: 20,
  [ItemId.GoldChest]: 30,
  [ItemId.Truce8H]: 80,
  [ItemId.Truce24H]: 200,
  [ItemId.RevivingTea]: 25,
  [ItemId.CityMove]: 200,
  [ItemId.AllianceMove]: 100,
  ...BUFF_PRICES,
  ...SKIN_PRICES,
};

/** `Type` of recipes: for mining stones, and for what jade buys. */
const [OF_STONES, FOR_JADE] = [2, 4] as const;

/** Some of a stone and of the next make the one after that. */
const STONES = [
  ItemId.Bluestone,
  ItemId.BlackIron,
  ItemId.RawJadeite,
  ItemId.Amethyst,
  ItemId.MoonPearl,
  ItemId.PhoenixStone,
];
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
  Cost: [[ItemId.Jade, price]],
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

/** Keeps the place of what was sold there: purchases are saved by the numbers of places. */
const SOLD_NO_MORE = null;

interface Shop {
  type: NewShopType;
  currency: number;
  offers: readonly (Offer | typeof SOLD_NO_MORE)[];
}

/** What is sold at all times for jade: by the heap, and everything else that can be bought where it's missing. */
const HEAPS: Shop['offers'] = [
  [ItemId.SpeedUp5Min, 10, 60],
  [ItemId.SpeedUp1H, 1, 60],
  [ItemId.SpeedUp8H, 1, 400],
  [ItemId.DrillDrum5Min, 10, 50],
  [ItemId.Herbs5Min, 10, 50],
  [ItemId.Summons, 1, 60],
  [ItemId.GoldenSummons, 1, 180],
  [ItemId.GranaryChest, 5, 40],
  [ItemId.TimberChest, 5, 40],
  [ItemId.IronChest, 5, 60],
  [ItemId.GoldChest, 5, 60],
  [ItemId.RevivingTea, 1, 25, 10],
  [ItemId.Truce8H, 1, 80],
  [ItemId.CityMove, 1, 200],
  [ItemId.ForcedMarch, 1, 30],
  [ItemId.RecallBell, 1, 40],
  [ItemId.InkOfRenaming, 1, 100],
  SOLD_NO_MORE,
  [ItemId.ExpeditionSoldier, 100, 100],
];
/** Who has a look for good needs no second one. */
const ONCE = SKIN_OFFERS.flatMap(({ id, lasts }) => (lasts ? [] : deedOf(id)));
const singly = Object.entries(PRICES)
  .map(([id, price]): Offer => [Number(id), 1, price])
  .filter(([id]) => !HEAPS.some((offer) => offer?.[0] === id));

/** Goods without a limit still have a number that nobody reaches. */
const UNLIMITED = 999_999;

const SHOPS: readonly Shop[] = [
  {
    type: NewShopType._1,
    currency: ItemId.Jade,
    offers: [
      [ItemId.SpeedUp8H, 1, 400, 1, 60],
      [ItemId.GoldenSummons, 1, 180, 1, 50],
      [ItemId.GildedChest, 1, 150, 1, 70],
      [ItemId.BookOfStatecraft, 5, 100, 1, 80],
      [ItemId.CasketOfGold, 1, 90, 1, 60],
      [ItemId.CityMove, 1, 200, 1, 70],
      [ItemId.GreatFragment, 3, 120, 1, 80],
      [ItemId.OsmanthusWine, 10, 80, 1, 50],
    ],
  },
  {
    type: NewShopType._2,
    currency: ItemId.Jade,
    offers: [...HEAPS, ...singly],
  },
  {
    type: NewShopType._3,
    currency: ItemId.Jade,
    offers: [
      [ItemId.SpeedUp1H, 10, 600, 1, 50, 1],
      [ItemId.Summons, 10, 600, 1, 60, 2],
      [ItemId.RevivingTea, 5, 125, 1, 50, 3],
      [ItemId.GoldenSummons, 5, 900, 1, 60, 4],
      [ItemId.CasketOfJade, 1, 500, 1, 50, 6],
      [ItemId.HeavensFavour, 1, 1000, 1, 40, 8],
      [ItemId.NobleCrown, 1, 200, 1, 50, 1],
    ],
  },
  {
    type: NewShopType._5,
    currency: ItemId.ExpeditionMerit,
    offers: [
      [ItemId.RiceWine, 10, 100, 20],
      [ItemId.PrimerOfWar, 10, 100, 20],
      [ItemId.ExpeditionSoldier, 100, 300, 5],
      [ItemId.FineFragment, 1, 400, 10],
      [ItemId.FamedFragment, 1, 900, 5],
    ],
  },
  {
    type: NewShopType._6,
    currency: ItemId.ArenaPoint,
    offers: [
      [ItemId.Summons, 1, 200, 5],
      [ItemId.OsmanthusWine, 5, 250, 10],
      [ItemId.GreatFragment, 1, 1500, 3],
      [ItemId.ScrollOfWar, 1, 800, 2],
    ],
  },
  {
    type: NewShopType._9,
    currency: ItemId.ManualMark,
    offers: [
      [ItemId.GoldenSummons, 1, 100, 10],
      [ItemId.SpeedUp8H, 1, 80, 20],
      [ItemId.LegendFragment, 1, 400, 5],
    ],
  },
  {
    type: NewShopType._10,
    currency: ItemId.SealOfCommand,
    offers: [
      [ItemId.Summons, 1, 50, 10],
      [ItemId.BronzeChest, 1, 30, 20],
      [ItemId.SpiritWood, 1, 80, 10],
      [ItemId.LairStone, 1, 80, 10],
    ],
  },
  {
    type: NewShopType._11,
    currency: ItemId.ImperialMedal,
    offers: [
      [ItemId.GreatFragment, 1, 300, 5],
      [ItemId.EmberStone, 1, 500, 3],
      [ItemId.ThunderStone, 1, 500, 3],
      [ItemId.AzureBlade, 1, 1500, 1],
      [ItemId.TigerHelmet, 1, 3000, 1],
      [ItemId.DragonMail, 1, 5000, 1],
    ],
  },
  {
    type: NewShopType._12,
    currency: ItemId.GameLantern,
    offers: [
      [ItemId.BronzeChest, 1, 20, 10],
      [ItemId.CasketOfWood, 1, 25, 10],
      [ItemId.RedTicket, 1, 30, 10],
      [ItemId.PlayCoin, 5, 25, 10],
    ],
  },
];

/** What tokens buy is there again each Monday, other goods each morning. */
const WEEKLY: readonly NewShopType[] = [NewShopType._5, NewShopType._6, NewShopType._12];

/** The merchant sells each offer once, but brings it again. */
function limitOf(type: NewShopType, limit = 0): NewShopLimit {
  if (limit === 0 || type === NewShopType._1) return NewShopLimit._0;
  return WEEKLY.includes(type) ? NewShopLimit._2 : NewShopLimit._1;
}

const NewShop = SHOPS.flatMap(({ type, currency, offers }) =>
  offers.flatMap((offer, i) => {
    if (offer === SOLD_NO_MORE) return [];
    const [item, amount, price, limit, discount = 100, vip = 0] = offer;
    return {
      Id: type * 100 + i + 1,
      Type: type,
      Item: [[item, amount]],
      Cost: [[currency, price]],
      Discount: discount,
      Vip: vip,
      Limit: limit ?? (ONCE.includes(item) ? 1 : UNLIMITED),
      LimitType: limitOf(type, limit),
      // The stage of the expedition that opens it.
      Extend: type === NewShopType._5 ? i * 5 : 0,
    };
  }),
);

const EXCHANGES: readonly (readonly [type: NewShopType, currency: number, icon: string])[] = [
  [NewShopType._9, ItemId.ManualMark, 'item_mark'],
  [NewShopType._10, ItemId.SealOfCommand, 'item_seal'],
  [NewShopType._11, ItemId.ImperialMedal, 'item_medal'],
];

const ExchangeShop = EXCHANGES.map(([Id, currency, Icon]) => ({
  Id,
  ItemId: [currency],
  Icon,
  Bg: `exchange_${Id}_png`,
}));

/** For watching a video. */
const VideoShop = [
  [ItemId.GranaryChest, 2],
  [ItemId.TimberChest, 2],
  [ItemId.SpeedUp5Min, 3],
  [ItemId.RevivingTea, 1],
  [ItemId.Summons, 1],
  [ItemId.RiceWine, 5],
].map((goods, i) => ({ Id: i + 1, Item: [goods] }));

/** In place of how many there are. */
const ENDLESS = -1;

/** The alliance's shop: item, how many, price, how many there are, and how many of them each member may buy. */
const ALLIANCE_GOODS: readonly (readonly number[])[] = [
  [ItemId.Summons, 1, 120, 200, 0],
  [ItemId.SpeedUp1H, 1, 100, ENDLESS, 0],
  [ItemId.BronzeChest, 2, 80, 500, 0],
  [ItemId.RevivingTea, 1, 60, 300, 0],
  [ItemId.GoldenSummons, 1, 400, 50, 0],
  [ItemId.DragonMail, 1, 12_000, 5, 1],
  [ItemId.GreatFragment, 1, 900, 20, 2],
  [ItemId.ScrollOfWar, 1, 1500, 10, 1],
  // For all members: they become red packets.
  [ItemId.SmallRedPacket, 1, 1000, 10, 2],
  [ItemId.RichRedPacket, 1, 3000, 5, 1],
  [ItemId.GoldenRedPacket, 1, 9000, 2, 1],
];

const GDShop = ALLIANCE_GOODS.map(([item, amount, price, Num, Limit], i) => ({
  Id: i + 1,
  Item: [[item, amount]],
  Cost: [[ItemId.Contribution, price]],
  Limit,
  Num,
}));

export const shopTables = { MergeItem, NewShop, ExchangeShop, VideoShop, GDShop };
