// The pictures of all buildings, by their number in the table of pictures.
import { BuildType } from '../../../src/protocol/records/city';
import { kinds, rowOf } from '../../city/buildings';
import { CASTLES, looksOf, RUINS } from '../../city/looks';
import type { Face } from '../render/faces';
import { collectorsOffice, giftShop, houseOfBoxes, mine, supplyHall, taxHall } from './goods';
import { houses } from './houses';
import { expeditionCamp, prison, workshop } from './industry';
import { academy, infirmary } from './learning';
import { altar, annals, arena, gameHall, inn } from './leisure';
import { ARCHERY, CAVALRY, camp, INFANTRY, trainingGround, warHall } from './military';
import { castles, palaces } from './palace';
import { ruin } from './ruins';

/**
 * Makers that need no level can be put in the table as they are, since TypeScript accepts a
 * function with fewer parameters.
 */
type Make = (level: number) => Face[];

/**
 * Two levels share a tier, counted from 0: levels 1 and 2 give 0, 3 and 4 give 1, 5 and 6 give 2.
 */
const tier = (level: number): number => Math.floor((level - 1) / 2);
/**
 * Levels count from 1 and the list from 0. A level outside the list, such as 0 or 9 for the eight
 * houses, gives no faces instead of an error.
 */
const one =
  (list: readonly (() => Face[])[]): Make =>
  (level) =>
    list[level - 1]?.() ?? [];

/**
 * Being a Record over BuildType, the table fails to compile when a type has no maker.
 */
const MAKERS: Record<BuildType, Make> = {
  [BuildType.InfantryCamp]: (level) => camp(INFANTRY, tier(level)),
  [BuildType.CavalryCamp]: (level) => camp(CAVALRY, tier(level)),
  [BuildType.ArcherCamp]: (level) => camp(ARCHERY, tier(level)),
  [BuildType.House]: one(houses),
  [BuildType.Hospital]: (level) => infirmary(tier(level)),
  [BuildType.InfantryGround]: (level) => trainingGround(INFANTRY, tier(level)),
  [BuildType.CavalryGround]: (level) => trainingGround(CAVALRY, tier(level)),
  [BuildType.ArcherGround]: (level) => trainingGround(ARCHERY, tier(level)),
  [BuildType.Research]: academy,
  [BuildType.TaxHall]: taxHall,
  [BuildType.MainCity]: one(palaces),
  [BuildType.SupplyHall]: supplyHall,
  [BuildType.WarHall]: (level) => warHall(tier(level)),
  [BuildType.Harvester]: collectorsOffice,
  [BuildType.Mine]: mine,
  [BuildType.MagicBox]: houseOfBoxes,
  [BuildType.Arena]: arena,
  [BuildType.BeastAltar]: altar,
  [BuildType.HeroPub]: inn,
  [BuildType.Milestone]: annals,
  // Level 1 is the closed shop, anything higher the open one.
  [BuildType.GiftShop]: (level) => giftShop(level > 1),
  [BuildType.GameHall]: gameHall,
  [BuildType.Expedition]: expeditionCamp,
  [BuildType.Prison]: prison,
  [BuildType.EquipResearch]: workshop,
};

export interface Building {
  id: number;
  /** Tiles along one side. */
  side: number;
  /**
   * Builds the faces anew at each call, so making the lists below costs no geometry.
   */
  faces(): Face[];
}

/**
 * One entry for each look of each kind. The size is an area in tiles, so its root is the side: 9
 * gives 3.
 */
const built = kinds.flatMap((kind) =>
  looksOf(kind).map(
    (id): Building => ({
      id,
      side: Math.sqrt(kind.size),
      // The level is the id's distance from the row of level 0 of the same type.
      faces: () => MAKERS[kind.type](id - rowOf(kind.type, 0)),
    }),
  ),
);

/**
 * Object.entries turns the ids into strings, hence Number.
 */
const ruins = Object.entries(RUINS).map(([id, size]): Building => {
  const side = Math.sqrt(size);
  return { id: Number(id), side, faces: () => ruin(side) };
});

/**
 * CASTLES and castles are matched by position, so their order must agree; an id without a partner
 * has no faces.
 */
const prizes = CASTLES.map((id, i): Building => ({ id, side: 3, faces: () => castles[i]?.() ?? [] }));

export const buildings: readonly Building[] = [...built, ...ruins, ...prizes];

/** Palaces stand for whole cities on the world map. */
export const cities: readonly Building[] = [
  ...built.filter(({ id }) => Math.floor(id / 1000) === BuildType.MainCity),
  ...prizes,
];
