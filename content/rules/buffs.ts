// What the city is blessed with for a while, and the items that do it.
import { FuncType, Item_Type } from '../../src/protocol/records/item';
import { ItemId } from '../../src/protocol/samples/items';
import { Way } from './ways';

/**
 * Derives the table of city buffs, the items that start them, their prices and their gains from
 * one list, `BUFFS`. A buff's id is its place there plus one, so moving an entry changes ids, text
 * keys and items together. Buffs that name their own `items` get none made here.
 */
const HOUR = 3600;
const HOURS = [8, 24];
/**
 * Goes with `HOURS` by index: 8 hours cost 120, 24 cost 300.
 */
const PRICES = [120, 300];

const COVER = { icon: 'item_cover', items: [ItemId.Truce8H, ItemId.Truce24H] };

/** By id: the city's protection, then attack, defence, gathering, marches, hiding. */
const BUFFS: readonly { icon: string; items?: readonly number[]; gives?: Record<string, number> }[] = [
  COVER,
  { icon: 'item_sword', gives: { AAtt: 1000 } },
  { icon: 'item_armour', gives: { ADef: 1000 } },
  { icon: 'item_foodBox', gives: { ResSpeed: 2500 } },
  { icon: 'item_march', gives: { MarchSpeed: 2500 } },
  { icon: 'item_map' },
];

/**
 * Buff 2 has 130121 for 8 hours and 130122 for 24. Ten ids per buff keep them apart.
 */
const itemOf = (buff: number, choice: number): number => 130_100 + buff * 10 + choice + 1;
const itemsOf = (buff: number): readonly number[] =>
  BUFFS[buff - 1]?.items ?? HOURS.map((_, choice) => itemOf(buff, choice));

const CityBuff = BUFFS.map(({ icon }, i) => ({
  Id: i + 1,
  Type: i + 1,
  Icon: icon,
  Title: `buff.${i + 1}`,
  Desc: `buff.about.${i + 1}`,
  Time: HOURS.map((hours) => hours * HOUR),
  Items: itemsOf(i + 1),
}));

/**
 * The cover is skipped, as its two truce items exist already; a second row would repeat them.
 */
const made = BUFFS.flatMap(({ icon, items }, i) =>
  items
    ? []
    : HOURS.map((hours, choice) => ({ id: itemOf(i + 1, choice), buff: i + 1, icon, hours, choice })),
);

const Item = made.map(({ id, buff, icon, hours, choice }) => ({
  Id: id,
  Type: Item_Type.Function,
  ItemType: FuncType.CityBuff,
  SkillType: 0,
  Quality: 3 + choice,
  Icon: icon,
  Price: 0,
  UseGain: buff,
  MergeId: 0,
  Name: `buff.item.${buff}`,
  Description: `buff.about.${buff}`,
  JumpUI: [Way.BuyIt],
  BuyId: id,
  Show: `item.show.${hours}h`,
}));

/**
 * Has only the items made here, so the truces have no price in it.
 */
export const BUFF_PRICES: Readonly<Record<number, number>> = Object.fromEntries(
  made.map(({ id, choice }) => [id, PRICES[choice] ?? 0]),
);
/** Attributes while a buff lasts, by its id. */
export const BUFF_GAINS: Readonly<Record<number, Record<string, number>>> = Object.fromEntries(
  BUFFS.map(({ gives }, i) => [i + 1, gives ?? {}]),
);
export const buffTables = { CityBuff, Item };
