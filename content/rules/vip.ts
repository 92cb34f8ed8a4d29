// VIP levels: what each takes, what it allows, and its two gifts. The texts about them are made from the same numbers.
import { curve } from '../city/buildings';

const JADE = 420001;
const LEVELS = 12;

const gifts = (level: number) => ({
  Award: [
    [JADE, 100 * level],
    [110020, Math.ceil(level / 2)],
    [100015, level],
    [120012, level],
  ],
  DayAward: [
    [120011, Math.ceil(level / 2)],
    [100013, 2 * level],
    [130004, Math.ceil(level / 3)],
  ],
  // Both are shown beside what they are worth; the daily one is free.
  Cost: [[JADE, 0]],
  ShowCost: [
    [JADE, 800 * level],
    [JADE, 60 * level],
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

/** More gold from taxes, for each level. */
export const TAX_BONUS = 0.02;

type Level = (typeof vipLevels)[number];

/** How a privilege looks in the list. */
const enum Look {
  /** Better than at the level below. */
  Better = 1,
}

const NUMBERS: readonly ((level: Level) => number)[] = [
  ({ Id }) => Math.round(100 * TAX_BONUS * Id),
  ({ ShopUpdate }) => ShopUpdate,
  ({ GodBeastHighEat }) => GodBeastHighEat,
  ({ PlayerCollegeNum }) => PlayerCollegeNum,
  ({ RentHeroBuy }) => RentHeroBuy,
  ({ RedBagRNum }) => RedBagRNum,
];

/** By language, in the order of the numbers. */
const LINES: readonly (readonly string[])[] = [
  [
    '税收黄金增加{0}%',
    '限时商店每次可刷新{0}次',
    '神兽每日可喂{0}次上等食物',
    '可保存{0}套天赋',
    '每日可额外租借{0}次武将',
    '每日可领{0}个红包',
  ],
  [
    '稅收黃金增加{0}%',
    '限時商店每次可重新整理{0}次',
    '神獸每日可餵{0}次上等食物',
    '可保存{0}套天賦',
    '每日可額外租借{0}次武將',
    '每日可領{0}個紅包',
  ],
  [
    'Taxes bring {0}% more gold',
    'Renewals of the merchant’s goods: {0}',
    'The divine beast eats {0} fine meals a day',
    'Plans of talents: {0}',
    'Heroes to hire a day: {0}',
    'Red packets a day: {0}',
  ],
  [
    '税収の金が{0}%増加',
    '期間限定ショップを{0}回更新できる',
    '神獣に上等な餌を1日{0}回与えられる',
    '才能プラン：{0}',
    '1日に雇える武将：{0}',
    '1日に受け取れる紅包：{0}',
  ],
  [
    'الضرائب تجلب ذهبًا أكثر بنسبة {0}%',
    'يجدد التاجر الجوال بضائعه {0} مرات',
    'يأكل الوحش الإلهي {0} وجبات فاخرة في اليوم',
    'خطط المواهب: {0}',
    'الأبطال المستأجرون في اليوم: {0}',
    'المظاريف الحمراء في اليوم: {0}',
  ],
];

/** Rows of texts: the key, and for each language a list of privileges. */
export const vipTexts = (): string[][] =>
  vipLevels.map((level, i) => {
    const before = vipLevels[i - 1] ?? level;
    const privileges = LINES.map((lines) =>
      lines.map((line, place) => {
        const number = NUMBERS[place] ?? (() => 0);
        const isBetter = number(level) > number(before);
        return (isBetter ? `type=${Look.Better}` : '') + line.replace('{0}', String(number(level)));
      }),
    );
    return [level.Desc, ...privileges.map((list) => JSON.stringify(list))];
  });
