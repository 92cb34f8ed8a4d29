// What is sold for real money, and what waits for those who pay, log in or enter a code.
import type { ItemPair } from '../../src/protocol/common';
import { ItemId } from '../../src/protocol/samples/items';
import { RechType } from '../../src/protocol/supplement/numbers';
import { heroTables } from '../heroes/heroes';
import { award, type Pairs } from './award';
import { soldOnRoad } from './road';
import { vipLevels } from './vip';

// ---- prices --------------------------------------------------------------------------------------------------------------

/** What a price at home is abroad. */
const ABROAD: { readonly [yuan: number]: number } = {
  1: 0.49,
  6: 0.99,
  12: 1.99,
  30: 4.99,
  68: 9.99,
  98: 14.99,
  128: 19.99,
  198: 29.99,
  328: 49.99,
};

/**
 * One thing on sale. It is listed once, and RechargeShop makes two rows of it, one for each store.
 * Names may repeat, as for the four offers, so a row is told apart by its Id or by Type, Operate
 * and ActivityIndex, not by its name.
 */
interface Goods {
  /** Of its name, `recharge.<name>`. */
  name: string;
  /**
   * In yuan, and also the key into ABROAD. A price that has no entry there keeps its number
   * abroad, so a new price needs an entry of its own.
   */
  price: number;
  /** Jade that comes with it. */
  cash?: number;
  /**
   * Becomes an empty string in the row when left out.
   */
  icon?: string;
  /** Shown, and given, as soon as it's paid. */
  award?: Pairs;
  /** The product's name abroad, where the store knows it by another one. */
  product?: string;
}

/**
 * All goods of one type. Their position counts: index + 1 is the ActivityIndex and is added to the
 * row before the first, so a new one belongs at the end. Put in the middle, it would shift the ids
 * of all that follow.
 */
interface Shelf {
  type: RechType;
  /** Row before the first at home, and that abroad. */
  rows: readonly [home: number, abroad: number];
  /**
   * There must be fewer of them than ids up to the next range. Offers start after 900 at home and
   * after 950 abroad, which leaves room for 50.
   */
  goods: readonly Goods[];
}

/**
 * Put before the number in product names of the store abroad. Goods without such a name go by
 * their plain one in both stores.
 */
const PRODUCT = 'com.mirtashen.quorvalen.gp.';

/** Of the puzzle of two colours: price and red tickets. One is sold after the other. */
const ticketPacks = [
  [6, 1],
  [30, 3],
  [68, 5],
] as const;
/**
 * Counted from the same list that fills the RedBlue shelf, so the two can't disagree.
 */
export const TICKET_PACKS = ticketPacks.length;

/**
 * Ids come from `rows`, so the order of shelves changes only the order of the table, but no two
 * ranges may overlap. For VIP packs the first of vipLevels is skipped and `i >> 1` gives two
 * neighbours the same price: the first two cost 6, the next two 12, and from the eleventh on it is
 * 128. Ticket packs bring ten jade for each yuan, so the one for 30 has 3 red tickets and 300
 * jade.
 */
const SHELVES: readonly Shelf[] = [
  {
    type: RechType.Base,
    rows: [0, 100],
    goods: [
      { name: 'pouch', price: 6, cash: 60, icon: 'jade_1', product: `${PRODUCT}10006` },
      { name: 'chest', price: 30, cash: 300, icon: 'jade_2', product: `${PRODUCT}10030` },
      { name: 'vault', price: 98, cash: 980, icon: 'jade_3', product: `${PRODUCT}10098` },
      { name: 'wagon', price: 198, cash: 1980, icon: 'jade_4' },
      { name: 'barge', price: 328, cash: 3280, icon: 'jade_5' },
    ],
  },
  {
    type: RechType.TriggerGift,
    rows: [900, 950],
    goods: [1, 2, 3, 4].map(() => ({ name: 'offer', price: 6 })),
  },
  { type: RechType.HeroGift, rows: [1000, 1100], goods: [{ name: 'heroes', price: 30 }] },
  {
    type: RechType.HeroTJ,
    rows: [1200, 1300],
    goods: [
      { name: 'catalogue1', price: 30 },
      { name: 'catalogue2', price: 68 },
    ],
  },
  {
    type: RechType.Vip,
    rows: [2000, 2100],
    goods: vipLevels
      .slice(1)
      .map((_, i) => ({ name: 'vip', price: [6, 12, 30, 68, 98, 128][i >> 1] ?? 128 })),
  },
  { type: RechType.Week, rows: [3000, 3100], goods: [{ name: 'week', price: 12 }] },
  { type: RechType.Month, rows: [4000, 4100], goods: [{ name: 'month', price: 30 }] },
  { type: RechType.Life, rows: [5000, 5100], goods: [{ name: 'life', price: 98 }] },
  {
    type: RechType.WeekS,
    rows: [6000, 6100],
    goods: [12, 30, 68].map((price) => ({ name: 'choice', price })),
  },
  { type: RechType.GrowFund, rows: [7000, 7100], goods: [{ name: 'fund', price: 68 }] },
  { type: RechType.Recharge2, rows: [8000, 8100], goods: [{ name: 'first', price: 6 }] },
  {
    type: RechType.SHeroGift,
    rows: [11_000, 11_100],
    goods: [
      { name: 'heroPack1', price: 68 },
      { name: 'heroPack2', price: 128 },
    ],
  },
  {
    type: RechType.RedBlue,
    rows: [14_000, 14_100],
    goods: ticketPacks.map(([price, tickets]) => ({
      name: 'tickets',
      price,
      award: [
        [ItemId.RedTicket, tickets],
        [ItemId.Jade, price * 10],
      ],
    })),
  },
  {
    type: RechType.Star,
    rows: [13_000, 13_100],
    goods: [
      { name: 'oracle1', price: 12 },
      { name: 'oracle2', price: 68 },
    ],
  },
  { type: RechType.RoadTask, rows: [15_000, 15_100], goods: soldOnRoad },
  { type: RechType.GJJB, rows: [16_000, 16_100], goods: [{ name: 'pass', price: 68 }] },
  { type: RechType.GangTaskCJB, rows: [17_000, 17_100], goods: [{ name: 'alliancePass', price: 12 }] },
  { type: RechType.GangTaskGJB, rows: [18_000, 18_100], goods: [{ name: 'alliancePassPlus', price: 30 }] },
  {
    type: RechType.DayLogin,
    rows: [19_000, 19_100],
    goods: [
      award(ItemId.Jade, 60, ItemId.SpeedUp1H, 3, ItemId.Summons, 2),
      award(ItemId.Jade, 60, ItemId.RevivingTea, 3, ItemId.GildedChest, 1),
    ].map((award) => ({ name: 'daily', price: 6, award })),
  },
  {
    type: RechType.DayOffer,
    rows: [20_000, 20_100],
    goods: [
      // Offers of the day.
      { name: 'speed', price: 6, icon: 'item_speed' },
      { name: 'recruits', price: 12, icon: 'item_heroCall' },
      { name: 'stores', price: 30, icon: 'item_goldBox' },
      // One after the other.
      { name: 'step1', price: 6, icon: 'item_manual' },
      { name: 'step2', price: 30, icon: 'item_manual' },
      { name: 'step3', price: 68, icon: 'item_manual' },
      // Every day anew.
      { name: 'tea', price: 1, icon: 'item_stamina' },
      { name: 'scrolls', price: 12, icon: 'item_skillCall' },
      // The treasure bowl.
      { name: 'bowl1', price: 30, cash: 300 },
      { name: 'bowl2', price: 98, cash: 980 },
      { name: 'bowl3', price: 198, cash: 1980 },
      // Leap gifts.
      { name: 'leap1', price: 6 },
      { name: 'leap2', price: 30 },
      { name: 'leap3', price: 68 },
    ],
  },
];

/** `Operate` 1 is sold at home, 2 abroad. */
const RechargeShop = SHELVES.flatMap(({ type, rows, goods }) =>
  rows.flatMap((first, store) =>
    goods.map(({ name, price, cash = 0, icon = '', award = [], product }, i) => {
      // Store 0 is home and 1 is abroad: a price of 30 stays 30 in the first and becomes 4.99 in
      // the second.
      const money = store === 0 ? price : (ABROAD[price] ?? price);
      // The chest is second on its shelf, so it gets Id 2 at home and 102 abroad. UIMoney keeps
      // the price at home in both rows, while Money is text with two decimals, "30.00" and "4.99".
      // CpID takes the product's name only abroad, and falls back to the plain name if there is
      // none, as for the wagon.
      return {
        Id: first + i + 1,
        Type: type,
        Operate: store + 1,
        ActivityIndex: i + 1,
        UIMoney: price,
        Money: money.toFixed(2),
        Cash: cash,
        CpID: (store === 1 && product) || name,
        Name: `recharge.${name}`,
        Des: 'recharge.des',
        Icon: icon,
        Award: award,
      };
    }),
  ),
);

// ---- cards and the fund ----------------------------------------------------------------------------------------------------

const CARDS: readonly [type: RechType, name: string, gift: Pairs][] = [
  [
    RechType.Week,
    'week',
    [
      [ItemId.Jade, 30],
      [ItemId.SpeedUp5Min, 5],
    ],
  ],
  [
    RechType.Month,
    'month',
    [
      [ItemId.Jade, 60],
      [ItemId.Summons, 1],
    ],
  ],
  [
    RechType.Life,
    'life',
    [
      [ItemId.Jade, 50],
      [ItemId.SpeedUp1H, 1],
      [ItemId.RevivingTea, 1],
    ],
  ],
];

/** `Gift`: what a card brings each day. */
const Privileges = CARDS.map(([Id, name, Gift]) => ({ Id, Gift, Desc: `card.${name}` }));

/** By level of the palace. */
const growfundAward = [2, 3, 4, 5, 6, 7, 8].map((Id) => ({
  Id,
  Reward: [
    [ItemId.Jade, 100 * Id],
    [ItemId.SpeedUp1H, Id],
  ],
}));

/** Rewards to choose from: plain ones, one for the second card, and one for the third. */
const CHOICES: readonly Pairs[] = [
  [
    [ItemId.SpeedUp5Min, 5],
    [ItemId.GranaryChest, 4],
    [ItemId.RiceWine, 5],
    [ItemId.Summons, 1],
    [ItemId.GoldenSummons, 1],
  ],
  [
    [ItemId.SpeedUp1H, 1],
    [ItemId.TimberChest, 4],
    [ItemId.PrimerOfWar, 5],
    [ItemId.ScrollOfWar, 1],
    [ItemId.LegendFragment, 1],
  ],
  [
    [ItemId.DrillDrum5Min, 5],
    [ItemId.IronChest, 3],
    [ItemId.RevivingTea, 1],
    [ItemId.SpeedUp8H, 1],
    [ItemId.GildedChest, 1],
  ],
  [
    [ItemId.Herbs5Min, 5],
    [ItemId.GoldChest, 3],
    [ItemId.FineFragment, 2],
    [ItemId.GreatFragment, 1],
    [ItemId.DragonMail, 1],
  ],
];
/**
 * Split by place, counted from the end: the last reward goes to Award3, the one before it to
 * Award2, and whatever is left to Award1. The first list thus gives three plain ones, then
 * Summons, then GoldenSummons. Reordering a list changes which card a reward needs.
 */
const MakeWeek = CHOICES.map((rewards, i) => ({
  Id: i + 1,
  Award1: rewards.slice(0, -2),
  Award2: rewards.slice(-2, -1),
  Award3: rewards.slice(-1),
}));

/** As many as call him. */
function fragmentsOf(hero: number): ItemPair {
  // An id that the hero table lacks raises no error but gives the pair [0, 0], so each of
  // SOLD_HEROES must have a row there with both fields.
  const { Fragment = 0, Merge = 0 } = heroTables.Hero.find(({ Id }) => Id === hero) ?? {};
  return [Fragment, Merge];
}

// ---- gifts -----------------------------------------------------------------------------------------------------------------

/** The three days after the first recharge. */
const Recharge2 = [
  {
    Rewards: [
      [ItemId.GoldenSummons, 3],
      [ItemId.SpeedUp8H, 2],
      [ItemId.GildedChest, 2],
    ],
    OtherRewards: [[ItemId.Jade, 100]],
  },
  {
    Rewards: [
      [ItemId.GreatFragment, 2],
      [ItemId.SpeedUp1H, 5],
      [ItemId.BronzeChest, 5],
    ],
    OtherRewards: [[ItemId.Jade, 100]],
  },
  {
    Rewards: [
      [ItemId.LegendFragment, 1],
      [ItemId.ScrollOfWar, 2],
      [ItemId.CityMove, 1],
    ],
    OtherRewards: [[ItemId.Jade, 200]],
  },
].map((day, Id) => ({ Id, ...day }));

/**
 * Jade is ten times the sum, and golden summons grow by one a row: 6 brings 60 and 1, 328 brings
 * 3280 and 3.
 */
const RechargeGift = [6, 98, 328].map((Money, i) => ({
  Id: i + 1,
  Money,
  Award: [
    [ItemId.Jade, 10 * Money],
    [ItemId.GoldenSummons, i + 1],
  ],
}));

/** `UIMoney`: what it would cost otherwise. */
const DayLogin = [1, 2].map((RechIndex) => ({
  Id: RechIndex,
  RechType: RechType.DayLogin,
  RechIndex,
  UIMoney: 36,
}));

/**
 * Each row has a single reward, still wrapped in a list because Award holds pairs. Ids follow the
 * order, so moving a line moves its reward to another id.
 */
const GrandLog = [
  [ItemId.Summons, 5],
  [ItemId.SpeedUp1H, 5],
  [ItemId.GoldenSummons, 1],
  [ItemId.BookOfStatecraft, 5],
  [ItemId.GildedChest, 3],
  [ItemId.ScrollOfWar, 2],
  [ItemId.LegendFragment, 2],
].map((award, i) => ({ Id: i + 1, Award: [award] }));

/** Packs with a hero: he and the other rewards at once, jade back later. */
const SOLD_HEROES = [1020, 1022] as const;
/**
 * RechIndex equals the place of the pack on the SHeroGift shelf, so both lists must keep the same
 * order. The jade is ten times the price there, 680 for 68 and 1280 for 128, but is written by
 * hand and has to be changed along with it.
 */
const SHeroGift = [
  {
    Rewards: [fragmentsOf(SOLD_HEROES[0]), [ItemId.GoldenSummons, 10], [ItemId.TruthOfWar, 5]],
    OtherRewards: [[ItemId.Jade, 680]],
  },
  {
    Rewards: [fragmentsOf(SOLD_HEROES[1]), [ItemId.GoldenSummons, 20], [ItemId.DragonMail, 1]],
    OtherRewards: [[ItemId.Jade, 1280]],
  },
].map((pack, i) => ({ Id: i + 1, ...pack, RechIndex: i + 1, Res: i + 1 }));

/**
 * Built from SOLD_HEROES in the same order as the packs, so equal Ids belong together. GiftName is
 * the same text key that RechargeShop makes from the shelf's name, `recharge.heroPack1` for the
 * first.
 */
const SHeroGiftUI = SOLD_HEROES.map((Value, i) => ({
  Id: i + 1,
  ViewType: 1,
  BgImage: `heroPack_${i + 1}_png`,
  NameImage: '',
  HeroSkillDesImg: '',
  Value,
  GiftName: `recharge.heroPack${i + 1}`,
  TopImage: `hero_${Value}`,
}));

/** What a code brings, once for each player. */
export const giftCodes: Readonly<Record<string, Pairs>> = {
  WELCOME: [
    [ItemId.Jade, 100],
    [ItemId.BronzeChest, 3],
  ],
  DUSK: [
    [ItemId.Gold, 5000],
    [ItemId.Summons, 1],
  ],
};

/**
 * The gift codes are exported on their own and are not among these tables.
 */
export const rechargeTables = {
  RechargeShop,
  Privileges,
  growfundAward,
  MakeWeek,
  Recharge2,
  RechargeGift,
  DayLogin,
  GrandLog,
  SHeroGift,
  SHeroGiftUI,
};
