// Tables of the world: pictures, bandits, fields and old towns.

import { DTaskType } from '../../src/protocol/records/task';
import { CollectType } from '../../src/protocol/records/world';
import { ItemId } from '../../src/protocol/samples/items';
import { GangProbeType, UnionBuildType } from '../../src/types/cdef/social';
import { curve, LEVELS } from '../city/buildings';
import { troopRow } from '../city/troops';
import { spoiledPart } from '../rules/parts';
import {
  ADVENTURES,
  ALLIANCE,
  CAMP,
  CAPITAL,
  DRAGON,
  FIELD,
  FORTRESS,
  MEADOW,
  PIRATES,
  RUINS,
  SHRINES,
  TENTS,
  TOWN,
  TREASURE,
  VILLAGES,
} from './looks';
import { SCENERY } from './terrain';

const picture = (Id: number, Size: number, more: object = {}) => ({
  Id,
  Type: 3,
  SmallTypes: 0,
  PutFlag: 0,
  RemoveFlag: 0,
  Size,
  BuildIcon: '',
  UiIcon: '',
  LongPoint: '',
  ...more,
});
/** `SmallTypes` 1 covers the whole ground, 3 grows on it. */
const ground = (id: number, SmallTypes: number, size = 1) => picture(id, size, { Type: 1, SmallTypes });

/** From where the emperor's towers shoot: pixels from the top of their lowest tile. */
const BATTLEMENTS = [0, -150];

const MapRes = [
  ground(MEADOW, 1),
  ...Object.values(SCENERY).flatMap(({ ids, size }) => ids.map((id) => ground(id, 3, size))),
  ...[...Object.values(FIELD), ...CAMP, ...PIRATES].map((id) => picture(id, 1)),
  ...TOWN.map((id) => picture(id, 9)),
  ...[...RUINS, TREASURE, TENTS].map((id) => picture(id, 1)),
  ...[ALLIANCE.tower, ALLIANCE.begun].map((id) => picture(id, 1)),
  ...[ALLIANCE.land, ALLIANCE.landBegun, ALLIANCE.warehouse, ...ALLIANCE.mines].map((id) => picture(id, 4)),
  ...[...FORTRESS, ...VILLAGES, ...SHRINES].map((id) => picture(id, 4)),
  picture(CAPITAL.city, 16),
  picture(CAPITAL.tower, 4, { LongPoint: BATTLEMENTS }),
  picture(DRAGON.young, 1),
  picture(DRAGON.old, 4),
];

/** Rows of the table of spoils that only the world's bandits use. */
const SPOILS = 7000;

const goodsOf = (level: number): number[][] => [
  [ItemId.Gold, 400 * level],
  [ItemId.Food, 600 * level],
  [ItemId.Wood, 600 * level],
  [ItemId.SpeedUp5Min, 1 + Math.floor((level - 1) / 3)],
];
const drop = (Id: number, Reward: number[][]) => ({ Id, Reward, DropList: [] });

/** What ruins hide: what beast altars are built of, and a piece of a treasure map. */
const IN_RUINS = 7100;
const OF_ALTARS = [ItemId.SpiritWood, ItemId.LairStone];
const MAP_PIECES = [ItemId.Hills, ItemId.Forest];

const dropItem = [
  ...Array.from({ length: LEVELS }, (_, i) =>
    drop(SPOILS + i + 1, [...goodsOf(i + 1), [spoiledPart(i + 1), 1]]),
  ),
  ...MAP_PIECES.map((piece, i) =>
    drop(IN_RUINS + i + 1, [...goodsOf(4 + 2 * i), ...[...OF_ALTARS, piece].map((item) => [item, 1])]),
  ),
];

/** Kinds of bandits, by the troops that they have most of; the last can only be beaten together. */
const BANDITS = [
  { type: 1, troops: [0, 2] },
  { type: 2, troops: [1, 0] },
  { type: 3, troops: [2, 1] },
  { type: 4, troops: [0, 1, 2] },
] as const;
export const RALLY = 4;
export const monsterRow = (type: number, level: number): number => type * 100 + level;
const CAMPS_OF_A_KIND = 4;

/** The dragon and its young. */
export const DRAGON_ROWS = { young: 501, old: 601 } as const;

const beast = (Id: number, Type: number, Res: number, level: number) => ({
  Id,
  Type,
  Level: level,
  Name: `world.monster.${Type}`,
  Res,
  DropId: SPOILS + level,
  MainLv: 0,
  Milestone: 0,
  Sweep: 0,
  Arms: [],
});

const bandits = BANDITS.flatMap(({ type, troops }) =>
  Array.from({ length: LEVELS }, (_, i) => {
    const level = i + 1;
    const strength = Math.min(2, Math.floor(i / 4));
    // The first ones are for a newcomer's handful of soldiers.
    const amount = (type === RALLY ? 48 : 0) + Math.round((6 * level * level) / (level + 2));
    return {
      Id: monsterRow(type, level),
      Type: type,
      Level: level,
      Name: `world.monster.${type}`,
      Res: CAMP[strength * CAMPS_OF_A_KIND + type - 1],
      DropId: SPOILS + level,
      MainLv: type === RALLY ? Math.min(LEVELS, level + 1) : 0,
      Milestone: 0,
      Sweep: 1,
      Arms: troops.map((kind, place) => [troopRow(kind, level), Math.ceil(amount / (place + 1))]),
    };
  }),
);

/** Where servers fight each other. The first have levels; the others are few, and strong. */
export const PIRATE = 7;
const pirates = PIRATES.flatMap((Res, kind) =>
  Array.from({ length: kind === 0 ? LEVELS : 1 }, (_, i) => {
    const level = kind === 0 ? i + 1 : LEVELS - 2 + kind;
    const Type = PIRATE + kind;
    const amount = kind === 0 ? 6 * level : 60 * kind;
    return {
      Id: monsterRow(Type, i + 1),
      Type,
      Level: level,
      Name: `world.monster.${Type}`,
      Res,
      DropId: SPOILS + level,
      MainLv: 0,
      Milestone: 0,
      Sweep: 0,
      Arms: [0, 2, 1].map((troops, place) => [troopRow(troops, level), Math.ceil(amount / (place + 1))]),
    };
  }),
);

const WorldMapMonster = [
  ...bandits,
  ...pirates,
  beast(DRAGON_ROWS.young, 5, DRAGON.young, 3),
  beast(DRAGON_ROWS.old, 6, DRAGON.old, LEVELS),
];

const FIELDS: readonly [type: CollectType, res: number, value: number][] = [
  [CollectType.Food, FIELD.grain, 6000],
  [CollectType.Wood, FIELD.wood, 6000],
  [CollectType.Iron, FIELD.iron, 2400],
  [CollectType.Gold, FIELD.gold, 3600],
];
export const FIELD_LEVELS = 8;
export const fieldRow = (type: CollectType, level: number): number => type * 100 + level;

const WorldMapResource = FIELDS.flatMap(([type, Res, value]) =>
  Array.from({ length: FIELD_LEVELS }, (_, i) => ({
    Id: fieldRow(type, i + 1),
    Type: type,
    Level: i + 1,
    Name: `world.field.${type}`,
    Res,
    Value: value * (i + 2),
    GetMax: curve(value * 2, 1.6, 100)(i + 1),
    DropId: 0,
  })),
);

const WorldMapRuins = RUINS.map((Res, i) => ({
  Id: i + 1,
  Name: `world.ruins.${i + 1}`,
  Res,
  DropId: IN_RUINS + i + 1,
}));

/** Held against all comers: the longer, the better the reward. */
const HOLD = [600, 1800, 3600];
/** Outlaws of some fame. */
const FORTRESS_HEROES = [1003, 1007, 1012, 1016];
const WorldMapDarkFortress = FORTRESS.map((MapResId, i) => ({
  Id: i + 1,
  Name: 'world.fortress',
  Lev: 2 * i + 2,
  MapResId,
  Strength: 10,
  Reward: HOLD.map((seconds, k) => [seconds, SPOILS + 2 * i + k + 1, SPOILS + 2 * i + k + 2]),
  Arms: [0, 1, 2].map((kind) => [troopRow(kind, 2 * i + 2), 20 + 20 * i]),
  Hero: FORTRESS_HEROES.slice(i, i + 2).map((hero) => [hero, 0, 3 + i]),
  SpecialReward: [[ItemId.SpeedUp5Min, 5 * (i + 1)]],
}));

/** Boxes for who begins, explores and digs. */
const HOARDS = { begun: ItemId.BronzeHoard, explored: ItemId.SilverHoard, dug: ItemId.GoldenHoard } as const;

const Treasure = [1, 2, 3].map((Id) => ({
  Id,
  Type: Id,
  Des: `world.treasure.${Id}`,
  MapResId: TREASURE,
  Wa: 3000 * Id,
  StartAward: [[HOARDS.begun, 1]],
  TSAward: [[HOARDS.explored, 1]],
  WaAwardItemId: HOARDS.dug,
  // Diggers eat and need timber: the richest treasures take more than one player may give.
  TSCost: [
    [ItemId.GranaryChest, 5 * Id],
    [ItemId.TimberChest, 3 * Id],
  ],
}));

const building = (Id: number, type: UnionBuildType, FResId: number, more: object = {}) => ({
  Id,
  Type: type,
  SubType: 0,
  Name: `world.alliance.${Id}`,
  FResId,
  BResId: ALLIANCE.landBegun,
  BuildValue: 20_000,
  Value: 0,
  Time: 0,
  DropId: 0,
  SumMemNum: 1,
  GangSkillId: 0,
  Cost: [
    [ItemId.Gold, 50_000],
    [ItemId.Wood, 40_000],
  ],
  ...more,
});

/** What alliances can build: three lands, each once, and as many towers as they like. Mines bear for some days. */
export const ALLIANCE_ROWS = {
  land: 1,
  farLands: [4, 5],
  tower: 2,
  warehouse: 3,
  mines: 11,
  /** Those after the first one. */
  towers: [21, 22, 23, 24, 25, 26, 27, 28, 29],
} as const;
const DAYS = 86_400;
const LAND = {
  BuildValue: 60_000,
  Cost: [
    [ItemId.Gold, 200_000],
    [ItemId.Food, 150_000],
    [ItemId.Wood, 150_000],
    [ItemId.Iron, 60_000],
  ],
};
const GangBuild = [
  ...[ALLIANCE_ROWS.land, ...ALLIANCE_ROWS.farLands].map((row) =>
    building(row, UnionBuildType.GangLand, ALLIANCE.land, LAND),
  ),
  ...[ALLIANCE_ROWS.tower, ...ALLIANCE_ROWS.towers].map((row, i) =>
    building(row, UnionBuildType.GangFlag, ALLIANCE.tower, {
      SubType: i + 1,
      BResId: ALLIANCE.begun,
      Name: `world.alliance.${ALLIANCE_ROWS.tower}`,
    }),
  ),
  building(ALLIANCE_ROWS.warehouse, UnionBuildType.GangWarehouse, ALLIANCE.warehouse),
  ...ALLIANCE.mines.map((look, i) =>
    building(ALLIANCE_ROWS.mines + i, UnionBuildType.GangResours, look, {
      SubType: i + 1,
      Value: 8000,
      Time: 3 * DAYS,
    }),
  ),
];

/** What stirs in the world, and turns out to be a small task. */
const GangProbe = [1, 2, 3].map((Id) => ({
  Id,
  ProbeType: GangProbeType.TYPE_TASK,
  TaskTitle: `world.probe.${Id}`,
  Describe: `world.probe.about.${Id}`,
  Condition: 1,
  Award: SPOILS + Id + 2,
  NpcID: ADVENTURES[Id - 1],
  // Told by the story file; what's to do is a monster nearby.
  Story: 3000 + Id,
  Jump: 0,
  TType: DTaskType.MonsterNum,
  TarId: 0,
}));

/** What shrines add to all members of the alliance that holds them, by the numbers in the settings. */
const Attribute = [
  { Id: 126, AAtt: 500 },
  { Id: 127, ADef: 500 },
  { Id: 128, AHp: 500 },
  { Id: 129, MarchSpeed: 1000 },
  { Id: 130, ArmSpeed: 1000 },
  { Id: 131, ResSpeed: 1000 },
];

/** A mountain behind the northern edge, of which one sees the foot. */
const MapImages = [
  { Id: 1, Image: `floor_${SCENERY.peak.ids[1]}`, X: 760, Y: 30, ImageWidth: 280, ImageHeight: 60 },
];

export const worldTables = {
  MapImages,
  Attribute,
  MapRes,
  dropItem,
  WorldMapMonster,
  WorldMapResource,
  WorldMapRuins,
  WorldMapDarkFortress,
  Treasure,
  GangBuild,
  GangProbe,
};
