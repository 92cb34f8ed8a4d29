// VIP levels: what each takes, what it allows, and its two gifts. The texts about them are made from the same numbers.

import { ItemId } from '../../src/protocol/samples/items';
import { byLanguage, type Texts } from '../build/texts';
import { curve } from '../city/buildings';
import city from '../settings/limits/city.json' with { type: 'json' };

const LEVELS = 12;

const gifts = (level: number) => ({
  Award: [
    [ItemId.Jade, 100 * level],
    [ItemId.GoldenSummons, Math.ceil(level / 2)],
    [ItemId.SpeedUp8H, level],
    [ItemId.GildedChest, level],
  ],
  DayAward: [
    [ItemId.BronzeChest, Math.ceil(level / 2)],
    [ItemId.SpeedUp5Min, 2 * level],
    [ItemId.RevivingTea, Math.ceil(level / 3)],
  ],
  // Both are shown beside what they are worth; the daily one is free.
  Cost: [[ItemId.Jade, 0]],
  ShowCost: [
    [ItemId.Jade, 800 * level],
    [ItemId.Jade, 60 * level],
  ],
});

export const vipLevels = Array.from({ length: LEVELS + 1 }, (_, level) => ({
  Id: level,
  // In all, to reach the level.
  Exp: level === 0 ? 0 : curve(50, 1.9, 10)(level),
  Desc: `vip.${level}`,
  PlayerCollegeNum: 1 + Math.floor(level / 4),
  ShopUpdate: 1 + Math.floor(level / 2),
  GodBeastHighEat: 10 + 10 * level,
  RentHeroBuy: 1 + Math.floor(level / 2),
  RedBagRNum: 2 + level,
  ...gifts(level),
}));

/** By how many more armies may march: the client offers the same levels to who wants another. */
export const marchesAt = (level: number): number =>
  city.AddQueue.VipQueue.filter(([from]) => Number(from) <= level).length;

/** More gold from taxes, for each level. */
export const TAX_BONUS = 0.02;

type Level = (typeof vipLevels)[number];

/** How a privilege looks in the list. */
const enum Look {
  /** Better than at the level below. */
  Better = 1,
}

/** In the order of the lines `vip.line.…`. */
const NUMBERS: readonly ((level: Level) => number)[] = [
  ({ Id }) => Math.round(100 * TAX_BONUS * Id),
  ({ ShopUpdate }) => ShopUpdate,
  ({ GodBeastHighEat }) => GodBeastHighEat,
  ({ PlayerCollegeNum }) => PlayerCollegeNum,
  ({ RentHeroBuy }) => RentHeroBuy,
  ({ RedBagRNum }) => RedBagRNum,
  ({ Id }) => marchesAt(Id),
];

/** Rows of texts: the key, and for each language a list of privileges. */
export const vipTexts = (texts: Texts): string[][] =>
  vipLevels.map((level, i) => {
    const before = vipLevels[i - 1] ?? level;
    const lines = NUMBERS.flatMap((number, line) => {
      if (number(level) === 0) return [];
      const sign = number(level) > number(before) ? `type=${Look.Better}` : '';
      const amount = String(number(level));
      return [texts(`vip.line.${line + 1}`).map((text) => sign + text.replace('{0}', amount))];
    });
    return [level.Desc, ...byLanguage(lines)];
  });
