// What the workshop makes: moulds, equipment for three armies, stones, its attributes and skills, and the smiths' research.
import { curve } from '../city/buildings';

const IRON = 470001;
const GOLD = 400001;

const ARMIES = [0, 1, 2];
const SLOTS = ['helmet', 'armour', 'weapon'];
const ICONS = ['item_helmet', 'item_armour', 'item_sword'];
/** Colours from green to orange, and the energy that one mould of each takes. */
const QUALITIES = [2, 3, 4, 5];

const equipment = (army: number, slot: number, quality: number): number =>
  211_000 + army * 100 + slot * 10 + quality;
/** Each makes the piece of the same end. */
const mould = (army: number, slot: number, quality: number): number => equipment(army, slot, quality) + 1000;

const pieces = ARMIES.flatMap((army) =>
  SLOTS.flatMap((name, slot) => QUALITIES.map((quality) => ({ army, name, slot, quality }))),
);

const Item = pieces.flatMap(({ army, name, slot, quality }) => {
  const common = {
    ItemType: army,
    Quality: quality,
    Price: 0,
    MergeId: 0,
    Name: `equip.${army}.${name}`,
    JumpUI: [],
    BuyId: 0,
  };
  const id = equipment(army, slot, quality);
  return [
    {
      ...common,
      Id: id,
      Type: 17,
      SkillType: slot,
      Icon: ICONS[slot],
      UseGain: 0,
      Description: 'item.about.equip',
    },
    {
      ...common,
      Id: mould(army, slot, quality),
      Type: 18,
      SkillType: 0,
      Icon: 'item_mould',
      UseGain: id,
      Description: 'item.about.mould',
    },
  ];
});

// ---- making ---------------------------------------------------------------------------------------------------------------

/** Rows of the smiths' research that better work needs. */
const UNLOCKED_BY = [0, 0, 1_001, 2_001];

const EquipMould = QUALITIES.map((quality, type) => ({
  Id: type + 1,
  Type: type,
  CollegeId: UNLOCKED_BY[type],
  Cost: [[IRON, 5000 * (type + 1)]],
  DropItem: [
    ...pieces
      .filter((piece) => piece.quality === quality)
      .map(({ army, slot }) => [mould(army, slot, quality), 1, 10]),
    [110068, 5, 10],
  ],
}));

const EquipMake = pieces.map(({ army, slot, quality }) => ({
  Id: equipment(army, slot, quality),
  CollegeId: UNLOCKED_BY[quality - 2],
  Cost: [
    [IRON, 4000 * (quality - 1)],
    [GOLD, 6000 * (quality - 1)],
  ],
  Split: [
    [110068, 2 * (quality - 1)],
    [110069, quality - 1],
  ],
}));

const STONE_TIERS = [60, 200, 500, 1000];
/** The better the rough stones, the likelier the good ones. */
const EquipStone = [0, 1, 2, 3, 4].flatMap((type) =>
  STONE_TIERS.map((points, tier) => ({
    Id: type * 10 + tier + 1,
    Type: type,
    TotalRatio: points,
    Reward: [110068, 110069, 110070, 110071].map((stone, i) => [stone, 1, i <= tier ? 10 + 20 * i : 5]),
  })),
);

// ---- wearing --------------------------------------------------------------------------------------------------------------

const MOST_LEVELS = 50;
const iron = curve(1000, 1.15, 100);
const EquipEnhance = Array.from({ length: MOST_LEVELS }, (_, i) => ({
  Id: i + 1,
  AttrAdd: 200 * (i + 1),
  Cost: [[IRON, iron(i + 1)]],
}));
const MOST_STARS = 15;
const EquipStar = Array.from({ length: MOST_STARS }, (_, i) => ({
  Id: i + 1,
  AttrAdd: 500 * (i + 1),
  Cost: [[110069, 3 * (i + 1)]],
  Odds: Math.max(1000, 9000 - 600 * i),
}));

/** Attributes of all pieces, and the further ones (`Type` 2) that some have. */
const ATTRIBUTES = [
  'AAtt',
  'ADef',
  'AHp',
  'BAtt',
  'QAtt',
  'YAtt',
  'Crit',
  'Hit',
  'Miss',
  'Dam',
  'DamDef',
  'CritDam',
];
const FURTHER = 6;
const EquipAttr = ATTRIBUTES.map((name, i) => ({
  Id: i + 1,
  AttrName: name,
  Type: i < FURTHER ? 1 : 2,
  Quality: 1 + (i % 4),
}));

const SKILLS = 4;
const SKILL_LEVELS = 10;
const EquipSkillLv = Array.from({ length: SKILLS * SKILL_LEVELS }, (_, i) => {
  const [skill, level] = [1 + Math.floor(i / SKILL_LEVELS), 1 + (i % SKILL_LEVELS)];
  return {
    Id: skill * 100 + level,
    SkillId: skill,
    Level: level,
    Name: `equip.skill.${skill}`,
    Desc: `equip.skill.${skill}.text`,
    Quality: 2 + Math.floor((level - 1) / 3),
    Odds: 10_000 - 800 * (level - 1),
  };
});

// ---- the smiths' research ----------------------------------------------------------------------------------------------

/** Four blocks by colour: more talent for a mould, less energy, and one army's moulds more often; last the stones. */
const LINES = ['talent', 'energy', 'odds'] as const;
const LINE_ICONS = ['item_manual', 'item_stamina', 'item_mould'];
const STONES = 13;
const LEARNED = 5;
const place = (block: number, line: number): number => block * LINES.length + line + 1;
const rowOf = (place: number, level: number): number => place * 1000 + level;

const nodes = [
  ...QUALITIES.flatMap((quality, block) =>
    LINES.map((line, i) => ({
      place: place(block, i),
      quality,
      name: `forge.${line}`,
      icon: LINE_ICONS[i],
      levels: LEARNED,
      opens: i > 0 ? [rowOf(place(block, 0), 1)] : block > 0 ? [rowOf(place(block - 1, 0), 3)] : [],
    })),
  ),
  {
    place: STONES,
    quality: 5,
    name: 'forge.stones',
    icon: 'item_fireStone',
    levels: 1,
    opens: [rowOf(10, 1)],
  },
];

const EquipCollege = nodes.flatMap(({ place: UIType, quality, name, icon, levels, opens }) =>
  Array.from({ length: levels + 1 }, (_, level) => ({
    Id: rowOf(UIType, level),
    UIType,
    Level: level,
    Name: name,
    Desc: `${name}.text`,
    Quality: quality,
    Icon: icon,
    OpenLimit: opens,
  })),
);

const EquipCollegeUI = [
  ...QUALITIES.flatMap((_, block) => [
    { Id: block * 2 + 1, ViewBox: block + 1, LinePos: [0, 1, 0], CollegePos: [0, place(block, 0), 0] },
    { Id: block * 2 + 2, ViewBox: 0, LinePos: [1, 0, 1], CollegePos: [place(block, 1), 0, place(block, 2)] },
  ]),
  { Id: 9, ViewBox: 0, LinePos: [0, 1, 0], CollegePos: [0, STONES, 0] },
];

export const equipmentTables = {
  ...{ Item, EquipMould, EquipMake, EquipStone, EquipEnhance, EquipStar },
  ...{ EquipAttr, EquipSkillLv, EquipCollege, EquipCollegeUI },
};
