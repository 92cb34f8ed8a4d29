// Six divine beasts: what hatching and feeding cost, how they grow, and what they lend their ruler.
import type { GodBeastType } from '../../src/protocol/records/hero';
import { ItemId } from '../../src/protocol/samples/items';
import { curve } from '../city/buildings';

const EGG_WARMTH = [ItemId.SpiritWood, ItemId.LairStone] as const;

/** The skill that the ruler uses himself (row of PlayerBuff), and what the beast always adds, with its name. */
type Gift = readonly [attribute: string, name: number, value: number];
type Beast = readonly [kind: GodBeastType, use: number, gifts: readonly Gift[]];

/** Some help the city, others go to war. */
const [CITY, WAR] = [1, 2];

const BEASTS: readonly Beast[] = [
  [
    WAR,
    1,
    [
      ['YAtt', 20664, 300],
      ['AHp', 20669, 200],
      ['MarchSpeed', 20683, 200],
    ],
  ],
  [
    WAR,
    1,
    [
      ['BAtt', 20658, 300],
      ['AAtt', 20667, 200],
      ['Dam', 20670, 150],
    ],
  ],
  [
    WAR,
    2,
    [
      ['QAtt', 20661, 300],
      ['Dam', 20670, 150],
      ['ArmSpeed', 20682, 200],
    ],
  ],
  [
    WAR,
    3,
    [
      ['ADef', 20668, 300],
      ['CityDef', 20677, 300],
      ['DamDef', 20671, 150],
    ],
  ],
  [
    CITY,
    2,
    [
      ['Gold', 20684, 300],
      ['Weight', 20693, 300],
      ['ResSpeed', 21807, 200],
    ],
  ],
  [
    CITY,
    3,
    [
      ['CollegeSpeed', 51421, 300],
      ['HospitalSpeed', 51401, 300],
      ['ResSpeed', 21807, 150],
    ],
  ],
];

const LEVELS = 40;
/** Levels that unlock what it adds. */
const UNLOCKS = [1, 10, 20];
const SKILLS = 10;
/** Rows of table Attribute: at level 0; one further is what each level adds. */
const ATTRIBUTES = 800_000;
/** Of the value at level 0. */
const GROWTH = 0.1;

const skillOf = (beast: number, index: number): number => beast * SKILLS + index;
const attributeOf = (beast: number, index: number): number => ATTRIBUTES + skillOf(beast, index) * 10;

const GodBeast = BEASTS.map(([kind, , gifts], i) => ({
  Id: i + 1,
  Name: `beast.${i + 1}`,
  Type: kind,
  UseSkill: skillOf(i + 1, 0),
  SkillArr: gifts.map((_, index) => skillOf(i + 1, index + 1)),
  HatchCost: [[EGG_WARMTH[i % 2], 20 * (i + 1)]],
  HatchCostCash: [200 * (i + 1)],
  HatchLimit: i === 0 ? [0, 0] : [i, 10],
  HatchLimitCash: 50,
  HatchTime: 60 * (i + 1),
  HatchTimeCash: 2,
  LowEatCost10: [[ItemId.Gold, 20_000]],
  HighEatCost: ItemId.HuntingRations,
}));

const experience = curve(100, 1.12, 10);
const power = curve(300, 1.09, 10);
const GodBeastLevel = BEASTS.flatMap((_, i) =>
  Array.from({ length: LEVELS + 1 }, (_, level) => ({
    Id: (i + 1) * 1000 + level,
    Level: level,
    Exp: level < LEVELS ? experience(level + 1) : 0,
    Power: power(level + 1),
  })),
);

const GodBeastSkill = BEASTS.flatMap(([, use, gifts], i) => [
  {
    Id: skillOf(i + 1, 0),
    Name: `skill.${use}`,
    Desc: `skill.${use}.text`,
    Icon: `godBeastIcon_${i + 1}_png`,
    Level: 1,
    PlayerBuff: use,
    AttrId: 0,
    LvAttrId: 0,
    Limit: [],
    ExtLv: 0,
  },
  ...gifts.map(([, name], index) => ({
    Id: skillOf(i + 1, index + 1),
    Name: name,
    Desc: name,
    Icon: `godBeastIcon_${i + 1}_png`,
    Level: UNLOCKS[index] ?? 1,
    PlayerBuff: 0,
    AttrId: attributeOf(i + 1, index),
    LvAttrId: attributeOf(i + 1, index) + 1,
    Limit: [],
    ExtLv: 0,
  })),
]);

const Attribute = BEASTS.flatMap(([, , gifts], i) =>
  gifts.flatMap(([attribute, , value], index) => [
    { Id: attributeOf(i + 1, index), [attribute]: value },
    { Id: attributeOf(i + 1, index) + 1, [attribute]: value * GROWTH },
  ]),
);

export const beastTables = { GodBeast, GodBeastLevel, GodBeastSkill, Attribute };
