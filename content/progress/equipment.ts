// What the workshop makes: moulds, equipment for three armies, stones, its attributes and skills, and the smiths' research.
import { ItemId } from '../../src/protocol/samples/items';
import { curve } from '../city/buildings';
import { Way } from '../rules/ways';
import { treeLines } from './treeLines';

const ARMIES = [0, 1, 2];
const SLOTS = ['helmet', 'armour', 'weapon'];
const iconOf = (army: number, slot: number): string | undefined =>
  ['item_helmet', 'item_armour', ['item_spear', 'item_sabre', 'item_bow'][army]][slot];
/** Colours from green to orange, and the energy that one mould of each takes. */
const QUALITIES = [2, 3, 4, 5];

const equipment = (army: number, slot: number, quality: number): number =>
  211_000 + army * 100 + slot * 10 + quality;
/** Each makes the piece of the same end. */
const mould = (army: number, slot: number, quality: number): number => equipment(army, slot, quality) + 1000;

const pieces = ARMIES.flatMap((army) =>
  SLOTS.flatMap((name, slot) => QUALITIES.map((quality) => ({ army, name, slot, quality }))),
);

/** Set into a piece while it's made: each adds an attribute of its kind, the last a skill. */
export const STONE_KINDS = ['attack', 'defence', 'health', 'fortune', 'spirit'] as const;
const stone = (kind: number, quality: number): number => 213_000 + kind * 10 + quality;

const stones = STONE_KINDS.flatMap((name, kind) =>
  QUALITIES.map((quality) => ({
    Id: stone(kind, quality),
    Type: 19,
    ItemType: kind,
    SkillType: 0,
    Quality: quality,
    Icon: `item_${name}Stone${quality - 1}`,
    Price: 0,
    UseGain: 0,
    MergeId: 0,
    Name: `stone.${name}`,
    Description: `stone.${name}.text`,
    JumpUI: [Way.Equipment],
    BuyId: 0,
  })),
);

const Item = pieces.flatMap(({ army, name, slot, quality }) => {
  const common = {
    ItemType: army,
    Quality: quality,
    Price: 0,
    MergeId: 0,
    Name: `equip.${army}.${name}`,
    JumpUI: [Way.Equipment],
    BuyId: 0,
  };
  const id = equipment(army, slot, quality);
  return [
    {
      ...common,
      Id: id,
      Type: 17,
      SkillType: slot,
      Icon: iconOf(army, slot),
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
  Cost: [[ItemId.Iron, 5000 * (type + 1)]],
  DropItem: [
    ...pieces
      .filter((piece) => piece.quality === quality)
      .map(({ army, slot }) => [mould(army, slot, quality), 1, 10]),
    [ItemId.Whetstone, 5, 10],
    // Appraising the first skill takes two finds of them; further ones come from pieces that are taken apart.
    [ItemId.SoulOfIron, 20, 10],
  ],
}));

/** Won or bought; no mould makes them. They come apart like others of their colour. */
const HEIRLOOMS = [
  [ItemId.AzureBlade, 3],
  [ItemId.TigerHelmet, 4],
  [ItemId.DragonMail, 5],
] as const;

const EquipMake = [
  ...pieces.map(({ army, slot, quality }) => [equipment(army, slot, quality), quality] as const),
  ...HEIRLOOMS,
].map(([Id, quality]) => ({
  Id,
  CollegeId: UNLOCKED_BY[quality - 2],
  Cost: [
    [ItemId.Iron, 4000 * (quality - 1)],
    [ItemId.Gold, 6000 * (quality - 1)],
  ],
  Split: [
    [ItemId.Whetstone, 2 * (quality - 1)],
    [ItemId.TideStone, quality - 1],
  ],
}));

const STONE_TIERS = [60, 180, 360, 600];
/** Weights of the four colours of stones, by tier. */
const STONE_CHANCES = [
  [80, 15, 5, 0],
  [50, 30, 15, 5],
  [25, 40, 25, 10],
  [10, 30, 40, 20],
];
const EquipStone = STONE_KINDS.flatMap((_, kind) =>
  STONE_TIERS.map((points, tier) => ({
    Id: kind * 10 + tier + 1,
    Type: kind,
    TotalRatio: points,
    Reward: QUALITIES.map((quality, i) => [stone(kind, quality), 1, STONE_CHANCES[tier]?.[i] ?? 0]),
  })),
);

// ---- wearing --------------------------------------------------------------------------------------------------------------

const MOST_LEVELS = 50;
const iron = curve(1000, 1.15, 100);
const EquipEnhance = Array.from({ length: MOST_LEVELS }, (_, i) => ({
  Id: i + 1,
  AttrAdd: 200 * (i + 1),
  Cost: [[ItemId.Iron, iron(i + 1)]],
}));
/** Four grades of four stars; each but the first begins with none. */
const MOST_STARS = 19;
const EquipStar = Array.from({ length: MOST_STARS }, (_, i) => ({
  Id: i + 1,
  AttrAdd: 500 * (i + 1),
  Cost: [[ItemId.TideStone, 3 * (i + 1)]],
  Odds: Math.max(1000, 9000 - 600 * i),
}));

/** What pieces can add to their army; fortune is told as damage. */
const GAINS = ['Att', 'Def', 'Hp', 'Fortune', 'Dam', 'DamDef'] as const;
export type Gain = (typeof GAINS)[number];
const LETTERS = ['B', 'Q', 'Y'];
const FURTHER = 100;
/** Row of an army's attribute; what stones add has rows of its own. */
export const gainRow = (army: number, gain: Gain, isFurther = false): number =>
  army * 10 + GAINS.indexOf(gain) + 1 + (isFurther ? FURTHER : 0);
const QUALITY_OF_GAIN = [1, 2, 3, 4, 3, 4];
const EquipAttr = [false, true].flatMap((isFurther) =>
  ARMIES.flatMap((army) =>
    GAINS.map((gain, i) => ({
      Id: gainRow(army, gain, isFurther),
      AttrName: `${LETTERS[army]}${gain === 'Fortune' ? 'Dam' : gain}`,
      Type: isFurther ? 2 : 1,
      Quality: QUALITY_OF_GAIN[i],
    })),
  ),
);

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

/** Three cells a line; above each block stand the chances of its moulds. */
const LAYOUT = [
  ...QUALITIES.flatMap((_, block) => [
    [0, 0, 0],
    [0, place(block, 0), 0],
    [place(block, 1), 0, place(block, 2)],
  ]),
  [0, STONES, 0],
];
const LINES_A_BLOCK = 3;
const needs = (at: number): number[] =>
  nodes.find((node) => node.place === at)?.opens.map((row) => Math.floor(row / 1000)) ?? [];
const strokes = treeLines(LAYOUT, needs);
const EquipCollegeUI = LAYOUT.map((cells, line) => ({
  Id: line + 1,
  ViewBox: line % LINES_A_BLOCK === 0 && cells.every((cell) => cell === 0) ? line / LINES_A_BLOCK + 1 : 0,
  LinePos: strokes[line],
  CollegePos: cells,
}));

export const equipmentTables = {
  Item: [...Item, ...stones],
  EquipMould,
  EquipMake,
  EquipStone,
  EquipEnhance,
  EquipStar,
  EquipAttr,
  EquipSkillLv,
  EquipCollege,
  EquipCollegeUI,
};
