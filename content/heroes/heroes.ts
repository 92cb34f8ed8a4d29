// Who can be met: 24 heroes of three kinds and four qualities, what they start with, and what levels and stars cost.
import { ItemId } from '../../src/protocol/samples/items';
import { curve } from '../city/buildings';
import { Way } from '../rules/ways';
import { SKILLS } from './skills';

/**
 * These numbers go into the tables as Type, must equal the kind that each entry of SKILLS carries,
 * and are added to bases to get Attribute row ids, so renumbering moves those rows too.
 */
const enum Kind {
  War = 1,
  Growth = 2,
  Support = 3,
}

/** Of an army; anything else leads all alike. */
const [FOOT, RIDERS, ARCHERS, ALL] = [0, 1, 2, 3];

type Hero = readonly [kind: Kind, leads: number, skill: keyof typeof SKILLS];

/** Six of each quality, from green to orange. */
const HEROES: readonly Hero[] = [
  [Kind.War, FOOT, 190003],
  [Kind.Growth, ALL, 190006],
  [Kind.Support, ALL, 190011],
  [Kind.War, RIDERS, 190005],
  [Kind.Growth, ALL, 190007],
  [Kind.Support, ALL, 190013],

  [Kind.War, ARCHERS, 190001],
  [Kind.Growth, ALL, 190008],
  [Kind.Support, ALL, 190011],
  [Kind.War, FOOT, 190003],
  [Kind.Growth, ALL, 190009],
  [Kind.Support, ALL, 190014],

  [Kind.War, RIDERS, 190005],
  [Kind.Growth, ALL, 190006],
  [Kind.Support, ALL, 190012],
  [Kind.War, ARCHERS, 190004],
  [Kind.Growth, ALL, 190010],
  [Kind.Support, ALL, 190013],

  [Kind.War, FOOT, 190001],
  [Kind.Growth, ALL, 190009],
  [Kind.Support, ALL, 190015],
  [Kind.War, RIDERS, 190002],
  [Kind.Growth, ALL, 190008],
  [Kind.Support, ALL, 190012],
];

/**
 * Ids follow the place in HEROES: the first is 1001, the last 1024. Bonds and the portrait in the
 * stories name heroes by these ids, so a row put in the middle would shift everyone after it.
 */
const FIRST = 1001;
/**
 * Quality comes from position alone, so each block in HEROES has to keep exactly six rows.
 */
const EACH_QUALITY = 6;
/** Item ids: the hero himself, and his fragments. */
const HERO_ITEM = 160_000;
/**
 * Added to the hero's id: hero 1001 has fragments 151001 and is himself item 161001.
 */
const FRAGMENT = 150_000;

/** By quality, from green to orange. */
const OWN_ATTRIBUTE = [60, 90, 130, 180];
/**
 * Gain at star 0, raised by a tenth of itself per star: an orange war hero at star 20 has 2.5 * 3
 * = 7.5 for war and 3 for the other two.
 */
const GROWTH = [1, 1.4, 1.9, 2.5];
const LEADS = [100, 150, 200, 300];
/**
 * Keep these even, because Split is half of them.
 */
const MERGE = [20, 30, 50, 80];
/**
 * StarAttr has one entry more than this, for star 0, while StarCost has one per step up. The cost
 * rises every five stars: from star 7 an orange hero pays 5 * 2 * 4 = 40.
 */
const STAR_STEPS = 20;
const OTHER_SHARE = 0.4;

/** War, growth and support: what he is good at, and a part of it for the others. */
const three = (kind: Kind, value: number, round = (n: number) => Math.round(n)): number[] =>
  [Kind.War, Kind.Growth, Kind.Support].map((each) => round(each === kind ? value : value * OTHER_SHARE));

/**
 * Star gains are small, so whole numbers would flatten them: 1.4 * 0.4 = 0.56 stays 0.56 instead
 * of becoming 1.
 */
const hundredths = (value: number): number => Math.round(value * 100) / 100;

/** Rows of table Attribute by kind of hero: at a post, and for who hires him. */
const AT_POST = 10;
const HIRED = 20;

const Hero = HEROES.map(([kind, leads, skill], i) => {
  // Counts from 0 here to index the lists above; the tables get it plus one, so place 18 gives 3
  // and is written as 4.
  const quality = Math.floor(i / EACH_QUALITY);
  const id = FIRST + i;
  return {
    Id: id,
    Name: `hero.${id}`,
    Title: `hero.title.${kind}.${quality + 1}`,
    HeroDes: `hero.about.${kind}`,
    JBDesc: `hero.leads.${leads}`,
    Type: kind,
    Quality: quality + 1,
    HeadIcon: `hero_${id}`,
    Sound: id,
    ArmType: leads,
    MarchNum: LEADS[quality],
    SkillId: [skill, 0, 0, 0],
    TJSkills: Object.keys(SKILLS)
      .map(Number)
      .filter((each) => SKILLS[each as keyof typeof SKILLS].kind === kind),
    BaseAttr: three(kind, OWN_ATTRIBUTE[quality] ?? 0),
    StarAttr: Array.from({ length: STAR_STEPS + 1 }, (_, star) =>
      three(kind, (GROWTH[quality] ?? 1) * (1 + star * 0.1), hundredths),
    ),
    Fragment: FRAGMENT + id,
    Merge: MERGE[quality],
    /** Who comes again brings fragments. */
    Split: (MERGE[quality] ?? 0) / 2,
    StarCost: Array.from({ length: STAR_STEPS }, (_, star) => 5 * (1 + Math.floor(star / 5)) * (1 + quality)),
    AppAttrId: AT_POST + kind,
    RentAttrId: HIRED + kind,
  };
});

const Sound = Hero.map(({ Id }) => ({ Id, Name: `hero${Id}`, File: 'mp3' }));

const Item = Hero.flatMap(({ Id, Name, Quality, Type, Fragment }) => {
  // Items stand one quality above their hero: a green hero of quality 1 gives items of quality 2.
  const common = { Quality: Quality + 1, Name, Price: 0, MergeId: 0, JumpUI: [Way.Recruiting], BuyId: 0 };
  return [
    {
      ...common,
      Id: HERO_ITEM + Id,
      Type: 6,
      ItemType: Type,
      SkillType: 0,
      Icon: 'item_helmet',
      UseGain: Id,
      Description: 'item.about.hero',
    },
    {
      ...common,
      Id: Fragment,
      Type: 7,
      ItemType: Type,
      SkillType: 0,
      Icon: 'item_fragment',
      UseGain: Id,
      Description: 'item.about.heroPiece',
    },
  ];
});

const MOST = 120;
const DEARER = [1, 1.2, 1.5, 2];
const experience = curve(200, 1.055, 10);
/**
 * Ids are quality * 1000 + level, from 1001 to 4120, so MOST has to stay below 1000. The last
 * level costs 0, as nothing follows it.
 */
const HeroLevel = DEARER.flatMap((factor, quality) =>
  Array.from({ length: MOST }, (_, i) => ({
    Id: (quality + 1) * 1000 + i + 1,
    Quality: quality + 1,
    Level: i + 1,
    Exp: i + 1 < MOST ? Math.round(experience(i + 1) * factor) : 0,
  })),
);

const attributes = {
  [Kind.War]: { AAtt: 1000, ADef: 1000 },
  [Kind.Growth]: { ResSpeed: 1000 },
  [Kind.Support]: { AHp: 1000, MarchSpeed: 500 },
};
const POSTS = {
  Gold: 1500,
  Food: 1500,
  Wood: 1500,
  Iron: 1500,
  CollegeSpeed: 1000,
  HospitalSpeed: 1500,
  BArmSpeed: 1500,
  QArmSpeed: 1500,
  GArmSpeed: 1500,
  CityDef: 1500,
  MarchSpeed: 500,
};
/**
 * Three rows per kind, at 2 to 4, 11 to 13 and 21 to 23. The bases must stay far enough apart that
 * these don't meet, and clear of the Attribute rows that bonds, skills and beasts number for
 * themselves.
 */
const Attribute = [Kind.War, Kind.Growth, Kind.Support].flatMap((kind) => [
  // A hero's own attributes; the settings name these rows.
  { Id: kind + 1, ...attributes[kind] },
  { Id: AT_POST + kind, ...POSTS },
  { Id: HIRED + kind, ...attributes[kind] },
]);

// ---- where they are met ---------------------------------------------------------------------------------------------------

/** [item, amount, weight] */
type Prize = [item: number, amount: number, weight: number];
/**
 * Weights are indexed by the table's quality, which starts at 1, so their first entry is a filler.
 * Each weight counts per hero, not per quality: 100 for green means 600 for the six together.
 */
const fragments = (from: number, to: number, weights: readonly number[]): Prize[] =>
  Hero.filter(({ Quality }) => Quality >= from && Quality <= to).map(({ Fragment, Quality }) => [
    Fragment,
    5,
    weights[Quality] ?? 0,
  ]);
const heroes = (from: number, to: number, weights: readonly number[]): Prize[] =>
  Hero.filter(({ Quality }) => Quality >= from && Quality <= to).map(({ Id, Quality }) => [
    HERO_ITEM + Id,
    1,
    weights[Quality] ?? 0,
  ]);

/**
 * In the second set all weights add up to 1894, of which the six orange heroes hold 24.
 */
const HeroGet = [
  {
    Id: 1,
    Type: 1,
    Rewards: [
      ...heroes(1, 3, [0, 40, 15, 2]),
      ...fragments(1, 3, [0, 100, 40, 8]),
      [ItemId.RiceWine, 1, 900],
      [ItemId.PrimerOfWar, 1, 900],
    ],
  },
  {
    Id: 2,
    Type: 2,
    Rewards: [
      ...heroes(2, 4, [0, 0, 60, 20, 4]),
      ...fragments(2, 4, [0, 0, 100, 50, 15]),
      [ItemId.OsmanthusWine, 1, 400],
    ],
  },
  {
    Id: 3,
    Type: 4,
    Rewards: [
      ...heroes(1, 2, [0, 20, 5]),
      ...fragments(1, 2, [0, 60, 30]),
      [ItemId.RiceWine, 1, 400],
      [ItemId.PrimerOfWar, 1, 400],
    ],
  },
];

/** Goals of each page of the catalogue: heroes met, and their stars. */
const GOALS = [
  [1, 2, 4, 6, 8],
  [5, 10, 15, 25, 40],
];
/**
 * Ids are made of page, sort of goal and place: page 2, stars, third goal is 222 and asks for 15.
 * More than ten goals in a list would run into the next ids. Here kind is the index in GOALS, not
 * a Kind.
 */
const HeroTJ = [1, 2, 3].flatMap((page) =>
  GOALS.flatMap((goals, kind) =>
    goals.map((goal, i) => ({
      Id: page * 100 + (kind + 1) * 10 + i,
      TagType: page,
      FunType: kind + 1,
      Num: goal,
      LowAward: [[ItemId.RiceWine, 5 * (i + 1)]],
      HighAward: [
        [ItemId.Jade, 20 * (i + 1)],
        [ItemId.PrimerOfWar, 5 * (i + 1)],
      ],
    })),
  ),
);

export const heroTables = { Hero, Sound, Item, HeroLevel, Attribute, HeroGet, HeroTJ };
