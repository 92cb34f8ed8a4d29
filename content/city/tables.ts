// The tables of the city, made from its kinds of buildings, troops and areas.

import { BuildType } from '../../src/protocol/records/city';
import { ItemId } from '../../src/protocol/samples/items';
import { subtitlesOf } from '../battle/subtitles';
import { researchFor } from '../progress/research';
import { type Area, lockedAreas, neighboursOf, SIDE, type Tile, tileAt, tilesOf } from './areas';
import { curve, type Kind, kinds, LEVELS, levelsOf, rowOf } from './buildings';
import { CASTLES, lookOf, looksOf, MISTS, RUINS } from './looks';
import { strengthOf, troopRow, troops, WORTH } from './troops';

type Cost = [item: number, amount: number][];

// Buildings -----------------------------------------------------------------------------------------------

/** Camps, grounds and the rest cost a share of what the main city costs, which leads. */
const MAIN = { gold: curve(1500, 3, 100), wood: curve(2000, 2.5, 100), iron: curve(1000, 2.3, 100) };
const SHARE = 0.4;
/** The first levels need no iron. */
const IRON_FROM = 4;

function upgradeCost({ type }: Kind, level: number): Cost {
  const share = type === BuildType.MainCity ? 1 : SHARE;
  const cost: Cost = [
    [ItemId.Gold, MAIN.gold(level) * share],
    [ItemId.Wood, MAIN.wood(level) * share],
  ];
  return level < IRON_FROM ? cost : [...cost, [ItemId.Iron, MAIN.iron(level - IRON_FROM + 1) * share]];
}

/** Premium currency for all of an entry: 1 for so much of it. */
const RATES: Record<number, number> = {
  [ItemId.Gold]: 150,
  [ItemId.Food]: 300,
  [ItemId.Wood]: 300,
  [ItemId.Iron]: 100,
};
const cashFor = (cost: Cost): number[] =>
  cost.map(([item, amount]) => Math.ceil(amount / (RATES[item] ?? 1)));

/** What the player pays to build one himself. A house is worth the two that would have joined to it. */
const buildCost = ({ type, from = 0 }: Kind, level: number): Cost =>
  type === BuildType.House
    ? [
        [ItemId.Gold, 1000 * 2 ** (level - 1)],
        [ItemId.Wood, 1000 * 2 ** (level - 1)],
      ]
    : [
        [ItemId.Gold, 500 + 300 * from],
        [ItemId.Wood, 600 + 300 * from],
      ];

const CAMPS = [BuildType.InfantryCamp, BuildType.CavalryCamp, BuildType.ArcherCamp];

/**
 * The level of the troops that a camp trains. It grows with every second one of the camp, but faster at first: else the
 * first evening would be spent on merging.
 */
const trainedAt = (level: number): number => Math.max(Math.ceil(level / 2), Math.min(level - 1, 4));
const productOf = (type: BuildType, level: number): number =>
  CAMPS.includes(type) ? troopRow(CAMPS.indexOf(type), trainedAt(level)) : 0;

/** What a level adds to the player's numbers: room for reserves, larger marches, beds. */
const ATTRIBUTES: Partial<Record<BuildType, string>> = {
  [BuildType.InfantryGround]: 'BSquare',
  [BuildType.CavalryGround]: 'QSquare',
  [BuildType.ArcherGround]: 'YSquare',
  [BuildType.MainCity]: 'MarchNum',
  [BuildType.Hospital]: 'Hospital',
};

function buildingRow(kind: Kind, level: number) {
  const { type, grows, from, told, value = () => 0 } = kind;
  const isTop = !grows || level === levelsOf(kind);
  const isPaid = grows === 'paid' && !isTop;
  const leads = type === BuildType.MainCity;
  const cost = isPaid ? upgradeCost(kind, level) : [];
  // For the first level it's the role's level, for others a building that must have come as far.
  const limit = level === 1 ? (from ?? 0) : leads && isPaid ? rowOf(BuildType.InfantryCamp, level) : 0;
  return {
    Id: rowOf(type, level),
    Type: type,
    Level: level,
    Name: `build.${type}`,
    NextId: isTop ? 0 : rowOf(type, level + 1),
    LvType: grows === 'merged' ? 0 : 1,
    MakeLimit: limit,
    LvLimit: isPaid && !leads ? level + 1 : 0,
    CollegeLimit: isPaid ? researchFor(type, level + 1) : 0,
    Cost: from ? buildCost(kind, level) : [],
    LvCost: cost,
    FinishCost: cashFor(cost),
    MapResId: lookOf(kind, level),
    Production: productOf(type, level),
    Value: value(level),
    AttrId: ATTRIBUTES[type] ? rowOf(type, level) : 0,
    Desc: told ? `build.desc.${told}` : `build.about.${type}`,
  };
}

const Build = kinds.flatMap((kind) =>
  Array.from({ length: levelsOf(kind) }, (_, i) => buildingRow(kind, i + 1)),
);

const Attribute = Build.flatMap(({ Id, Type, Value }) => {
  const name = ATTRIBUTES[Type];
  return name ? [{ Id, [name]: Value }] : [];
});

const BuildDesc = kinds.map(({ type }) => ({
  Id: type,
  ShortDesc: `build.about.${type}`,
  LongDesc: `build.about.${type}`,
}));

/** Features that come as the ruler and his palace grow; the first kind of a feature names it. */
const FunOpen = kinds.flatMap(({ type, feature, from = 0 }, i) =>
  feature && kinds.findIndex((kind) => kind.feature?.id === feature.id) === i
    ? [
        {
          Id: feature.id,
          Name: `build.${type}`,
          Desc: `build.about.${type}`,
          PLevel: from,
          MLevel: feature.city,
          Res: 'item_map',
        },
      ]
    : [],
);

// Troops --------------------------------------------------------------------------------------------------

const levels = Array.from({ length: LEVELS }, (_, i) => i + 1);
const POWER = curve(10, WORTH);
const SUPPLY = curve(10, 2, 5);
const FOOD_COST = curve(80, 2.05, 10);

const Arms = troops.flatMap((kind) =>
  levels.map((level) => ({
    Id: troopRow(kind.type, level),
    Type: kind.type,
    SType: 1,
    Level: level,
    Name: `troops.${kind.type}.${Math.ceil(level / 2)}`,
    Desc: `troops.about.${kind.type}`,
    Talk: `troops.talk.${kind.type}.${Math.ceil(level / 2)}`,
    NextId: level < LEVELS ? troopRow(kind.type, level + 1) : 0,
    MapResId: kind.look,
    ArmAttrId: troopRow(kind.type, level),
    MakeTime: SUPPLY(level),
    Cost: [[ItemId.Food, FOOD_COST(level)]],
    Power: POWER(level),
    Weight: kind.weight * level,
  })),
);

const ArmAttr = troops.flatMap((kind) =>
  levels.map((level) => ({ Id: troopRow(kind.type, level), ...strengthOf(kind, level) })),
);

// Pictures and sizes --------------------------------------------------------------------------------------

/** Rows with a meaning of their own in the map's file. */
export const GROUND = 100_001;
export const SPECIAL = { extension: 99_996, mist: 99_997, head: 99_998, blocked: 99_999, battle: 98_888 };
const picture = (Id: number, Size: number, more: object = {}) => ({
  Id,
  Type: 3,
  SmallTypes: 0,
  PutFlag: 1,
  RemoveFlag: 0,
  Size,
  BuildIcon: '',
  UiIcon: '',
  LongPoint: '',
  ...more,
});

const MapRes = [
  ...kinds.flatMap((kind) =>
    looksOf(kind).map((id) => picture(id, kind.size, { UiIcon: `build_${id}_png` })),
  ),
  ...troops.map(({ look }) =>
    picture(look, 1, { BuildIcon: `Army_${look}_icon_png`, UiIcon: `Army_${look}_icon_png` }),
  ),
  ...Object.entries(RUINS).map(([id, size]) => picture(Number(id), size)),
  ...CASTLES.map((id) => picture(id, 9)),
  picture(GROUND, 1, { Type: 1, SmallTypes: 2 }),
  ...Object.values(SPECIAL).map((id) => picture(id, 1, { PutFlag: 0 })),
];

// Areas ---------------------------------------------------------------------------------------------------

const textOf = ({ x, y }: Tile): string => `[${x},${y}]`;

/** The tiles of an area that the nine at its head leave out. */
const outside = (area: Area): number[][] =>
  tilesOf(area)
    .filter((_, i) => i % SIDE === SIDE - 1 || i >= SIDE * (SIDE - 1))
    .map(({ x, y }) => [x, y]);

const MapMask = lockedAreas.map((area) => ({
  Id: area.id,
  BasePos: textOf(tileAt(area.head)),
  ExtendTile: outside(area),
  ExtendTileOpenId: 0,
  NearIndex: neighboursOf(area)
    .filter(({ order }) => order > 0)
    .map(({ id }) => id),
  UnlockIndex: area.order,
}));

const MapMaskUI = lockedAreas.map(({ id, head }) => ({
  Id: id,
  BasePos: textOf(tileAt(head)),
  Image: `mist_${id % MISTS}`,
  MovName: '',
  ActName: '',
}));

/** Areas that are open from the start. */
export const OPEN_AT_FIRST = 2;

/** What stands in ruins in an area, by the order in which areas are opened. */
export const finds: Readonly<Record<number, BuildType>> = {
  3: BuildType.Research,
  4: BuildType.Hospital,
  6: BuildType.TaxHall,
  8: BuildType.HeroPub,
  10: BuildType.WarHall,
  12: BuildType.SupplyHall,
  15: BuildType.MagicBox,
};

/** Houses can be built from the start. */
const opens = (order: number): BuildType[] => {
  const type = order === 1 ? BuildType.House : finds[order];
  return type ? [type] : [];
};

const AREA_COST = curve(500, 1.23, 100);
/** Every so many areas the main city must have grown by a level. */
const AREAS_A_LEVEL = 5;

const MapUnlock = lockedAreas.map(({ order }) => ({
  Id: order,
  MainLv: Math.min(LEVELS, 1 + Math.floor(order / AREAS_A_LEVEL)),
  Cost: [[ItemId.Gold, AREA_COST(order)]],
  Chapter: order,
}));

const Chapter = lockedAreas.map(({ order }) => ({
  Id: order,
  Name: 'area.name',
  Stage: [order],
  BuildId: opens(order).map((type) => rowOf(type, 1)),
  SubtitleId: subtitlesOf(order),
}));

const ChapterStage = lockedAreas.map(({ order }) => ({
  Id: order,
  PlanNum: 60 + order * 20,
  Arms: order,
  Award: [[ItemId.Gold, AREA_COST(order) / 2]],
}));

/** By level of the main city: how many prisons it may have, and the tax of a captive from such a city. */
const Capture = levels.map((level) => ({
  Id: level,
  Num: Math.max(0, level - 5),
  Money: [[ItemId.Gold, curve(500, 1.8, 50)(level)]],
}));

// The rest ------------------------------------------------------------------------------------------------

const HOUR = 3600;
const Harvester = levels.map((level) => ({
  Id: level,
  Secs: (3 + level) * HOUR,
  Des: 'harvester.about',
  Cost: [[ItemId.Gold, curve(3000, 2.6, 100)(level)]],
}));

type Row = Record<string, string | number | readonly unknown[]>;

/** By name; cells are written as the client reads them, lists as JSON. */
export const cityTables = {
  Build,
  FunOpen,
  BuildDesc,
  Arms,
  ArmAttr,
  Attribute,
  MapRes,
  MapMask,
  MapMaskUI,
  MapUnlock,
  Chapter,
  ChapterStage,
  Capture,
  Harvester,
} satisfies Record<string, readonly Row[]>;
