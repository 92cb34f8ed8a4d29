// Skills of heroes: books to learn them from, their levels, and how they look and act in battle.
import { ItemId } from '../../src/protocol/samples/items';
import type { Texts } from '../build/texts';
import { curve } from '../city/buildings';
import { Way } from '../rules/ways';

/** Where a skill acts: at a post, always, in battle, or called out by the player in battle. */
type Where = 'AppAttrId' | 'AttrId' | 'GoAttrId' | 'SkillBuff';

interface Skill {
  kind: 1 | 2 | 3;
  quality: number;
  icon: string;
  where: Where;
  /** For each level, in ten-thousandths. */
  adds: Record<string, number>;
  /** Row of HeroSkillBuffEffect. */
  effect?: number;
}

export const SKILLS = {
  190001: { kind: 1, quality: 4, icon: 'item_sword', where: 'SkillBuff', adds: { AAtt: 40 }, effect: 1 },
  190002: { kind: 1, quality: 5, icon: 'item_fireStone', where: 'SkillBuff', adds: { Dam: 40 }, effect: 4 },
  190003: { kind: 1, quality: 3, icon: 'item_armour', where: 'SkillBuff', adds: { ADef: 40 }, effect: 2 },
  190004: { kind: 1, quality: 5, icon: 'item_jadeStone', where: 'SkillBuff', adds: { Dam: 35 }, effect: 5 },
  190005: { kind: 1, quality: 3, icon: 'item_cavalry', where: 'GoAttrId', adds: { QAtt: 50 } },
  190006: { kind: 2, quality: 3, icon: 'item_food', where: 'AppAttrId', adds: { Gold: 40, Food: 60 } },
  190007: { kind: 2, quality: 3, icon: 'item_wood', where: 'AppAttrId', adds: { Wood: 60, Iron: 40 } },
  190008: { kind: 2, quality: 4, icon: 'item_manual', where: 'AppAttrId', adds: { CollegeSpeed: 40 } },
  190009: { kind: 2, quality: 4, icon: 'item_goldBox', where: 'AttrId', adds: { ResSpeed: 40 } },
  190010: { kind: 2, quality: 5, icon: 'item_mould', where: 'AttrId', adds: { Iron: 60 } },
  190011: { kind: 3, quality: 3, icon: 'item_stamina', where: 'SkillBuff', adds: { AHp: 40 }, effect: 3 },
  190012: { kind: 3, quality: 4, icon: 'item_march', where: 'AttrId', adds: { MarchSpeed: 30 } },
  190013: { kind: 3, quality: 3, icon: 'item_woodBox', where: 'AttrId', adds: { Weight: 60 } },
  190014: { kind: 3, quality: 4, icon: 'item_cover', where: 'AttrId', adds: { CityDef: 60 } },
  190015: { kind: 3, quality: 5, icon: 'item_horn', where: 'AttrId', adds: { ArmSpeed: 40 } },
} satisfies Record<number, Skill>;

const LEVELS = 40;
/** A level's row, in HeroSkillLevel as in Attribute and HeroSkillBuff. */
const rowOf = (skill: number, level: number): number => skill * 100 + level;

const skills = Object.entries<Skill>(SKILLS).map(([id, skill]) => ({ id: Number(id), ...skill }));

/** Ten pages make a book. */
const PAGES = 10;
const pageOf = (skill: number): number => skill + 1000;

const Item = skills.flatMap(({ id, kind, quality, icon }) => {
  const common = {
    ItemType: kind,
    SkillType: kind,
    Quality: quality,
    Price: 0,
    UseGain: 0,
    Name: `item.${id}`,
    SkillDesc: `skill.does.${id}`,
    JumpUI: [Way.DrawingSkills],
    BuyId: 0,
  };
  return [
    { Id: id, Type: 10, Icon: icon, MergeId: id, Description: `item.about.book.${id}`, ...common },
    {
      Id: pageOf(id),
      Type: 11,
      Icon: `${icon}_page`,
      MergeId: pageOf(id),
      Description: 'item.about.bookPage',
      ...common,
    },
  ];
});

/** Rows of texts: what a hero learns from each book, whatever it's worth at his level. */
export function bookTexts(texts: Texts): string[][] {
  const teaches = texts('item.about.bookOf');
  return skills.map(({ id }) => [
    `item.about.book.${id}`,
    ...texts(`skill.does.${id}`).map((text, language) =>
      (teaches[language] ?? '').replace('{0}', text.replace(/\{\w+\}/g, '↑')),
    ),
  ]);
}

/** A book is split into experience for skills, and made of its pages. */
const MergeItem = skills.flatMap(({ id, quality }) => [
  { Id: id, Type: 3, Cost: [[id, 1]], Item: [[ItemId.EssenceOfWar, quality - 1]] },
  { Id: pageOf(id), Type: 3, Cost: [[pageOf(id), PAGES]], Item: [[id, 1]] },
]);

/** What is drawn: [item, amount, weight]. */
const HeroSkillGet = [
  {
    Id: 1,
    Type: 1,
    Rewards: [
      ...skills.map(({ id, quality }) => [id, 1, [60, 25, 6][quality - 3] ?? 0]),
      ...skills.map(({ id, quality }) => [pageOf(id), 2, [200, 100, 40][quality - 3] ?? 0]),
      [ItemId.PrimerOfWar, 3, 900],
      [ItemId.NotesOnWar, 1, 900],
    ],
  },
];

const experience = curve(60, 1.12, 10);
const power = curve(20, 1.08);
const everyLevel = <Row>(row: (skill: (typeof skills)[number], level: number) => Row): Row[] =>
  skills.flatMap((skill) => Array.from({ length: LEVELS }, (_, i) => row(skill, i + 1)));

const HeroSkillLevel = everyLevel(({ id, kind, where }, level) => ({
  Id: rowOf(id, level),
  SkillId: id,
  Level: level,
  Exp: level < LEVELS ? experience(level) : 0,
  Power: power(level),
  // What is called out in battle is the same for all heroes.
  CalcType: where === 'SkillBuff' ? 1 : 2,
  AttrType: kind,
  AttrId: 0,
  GoAttrId: 0,
  AppAttrId: 0,
  AppAttrIdBuild: [],
  SkillBuff: 0,
  Type: 0,
  TypeExt: [],
  Del: [[pageOf(id), PAGES / 2]],
  [where]: rowOf(id, level),
}));

/** Levels' worth that a skill has from the start: a new hero is worth something. */
const START = 9;
const Attribute = everyLevel(({ id, adds }, level) => ({
  Id: rowOf(id, level),
  ...Object.fromEntries(Object.entries(adds).map(([name, value]) => [name, value * (START + level)])),
}));

const HeroSkillBuff = everyLevel(({ id, effect }, level) => ({
  Id: rowOf(id, level),
  EffectId: effect ?? 0,
  AttrId: rowOf(id, level),
  BaseAttrId: 0,
  NameIcon: '',
})).filter(({ EffectId }) => EffectId > 0);

/** Who is reached: all squads of one's own, or the whole other side, which is struck after a moment. */
const blessing = (Id: number, StartEff: string) => ({
  Id,
  Range: 1,
  Target: 1,
  StartEff,
  StartAction: 'play',
  BodyEff: '',
  ArmyType: [0, 1, 2],
  DFirstTime: 0,
  ViewType: 0,
});
const storm = (Id: number, StartEff: string) => ({
  ...blessing(Id, StartEff),
  Range: 2,
  Target: 2,
  DFirstTime: 600,
  ViewType: 3,
});
const HeroSkillBuffEffect = [
  blessing(1, 'heroCourage'),
  blessing(2, 'heroArmour'),
  blessing(3, 'heroHealing'),
  storm(4, 'heroStorm'),
  storm(5, 'heroThunder'),
];

export const skillTables = {
  Item,
  MergeItem,
  HeroSkillGet,
  HeroSkillLevel,
  Attribute,
  HeroSkillBuff,
  HeroSkillBuffEffect,
};
