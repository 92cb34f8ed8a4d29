// One world with all that stands in it: its players' cities, other rulers, bandits, fields and towns.
import type { Point, Time } from '#protocol/common';
import { CollectType, MapObjType, type WorldMapData } from '#protocol/records/world';
import { SHRINES, TENTS, VILLAGES } from '../../../content/world/looks';
import {
  bastions,
  capital,
  fieldLevel,
  homes,
  type Place,
  towns,
  wilds,
} from '../../../content/world/places';
import { fieldRow, monsterRow, RALLY, worldTables } from '../../../content/world/tables';
import { isBareGround } from '../../../content/world/terrain';
import { BASTION_ROW, CAPITAL_ROW } from '../../../content/world/towns';
import type { Player } from '../players';
import { allianceBuildings, allianceSeats } from './alliances/alliances';
import { ownedTowns } from './alliances/claims';
import { coverOf } from './footprints';
import { lordOf } from './lords';

/** Tiles around a place that are told at once. */
const AROUND = { columns: 15, rows: 64 };

const FIRST_PLAYER = 100_001;

/** Every second home waits for a player. */
export const homeOf = ({ user }: Player): Point => {
  const place = 2 * ((user.UserID - FIRST_PLAYER) % Math.floor(homes.length / 2));
  const { x, y } = homes[place] ?? { x: 0, y: 0 };
  return { X: x, Y: y };
};

const FIELDS = [CollectType.Food, CollectType.Wood, CollectType.Iron, CollectType.Gold];
/** Share of wild places with bandits, and of the bandits who can only be beaten together. */
const BANDITS = 0.56;
const HORDES = 0.05;

const at = (Id: string, Type: MapObjType, CId: number, { x, y }: Pick<Place, 'x' | 'y'>): WorldMapData => ({
  Id,
  Type,
  CId,
  Pos: { X: x, Y: y },
});

/** Rarer things than fields, by their share of the wild places. */
const RARE: readonly [share: number, type: MapObjType, rows: readonly number[]][] = [
  [0.03, MapObjType.Ruins, worldTables.WorldMapRuins.map(({ Id }) => Id)],
  [0.015, MapObjType.Treasure, worldTables.Treasure.map(({ Id }) => Id)],
  [0.015, MapObjType.Camp, [TENTS]],
];

/** Rulers who send armies out to camp. */
const CAMPERS = 40;

function wildOf(place: Place, number: number): WorldMapData {
  const { pick, level } = place;
  if (pick < BANDITS) {
    const type = pick < HORDES ? RALLY : 1 + (number % (RALLY - 1));
    return at(`bandits_${number}`, MapObjType.Monster, monsterRow(type, level), place);
  }
  let from = BANDITS;
  for (const [share, type, rows] of RARE) {
    if (pick < from + share) {
      const found = at(`find_${number}`, type, rows[number % rows.length] ?? 0, place);
      return type === MapObjType.Camp ? { ...lordOf(place, number % CAMPERS), ...found } : found;
    }
    from += share;
  }
  const row = fieldRow(FIELDS[number % FIELDS.length] ?? CollectType.Food, fieldLevel(place));
  const full = worldTables.WorldMapResource.find(({ Id }) => Id === row)?.GetMax ?? 0;
  return { ...at(`field_${number}`, MapObjType.Resource, row, place), Castle: full };
}

/** Homes that no ruler has: every so often a fortress, or a town for alliances. */
const TAKEN = { every: 11, fortress: 7, town: 3 };
const SETTLEMENTS = [...VILLAGES, ...SHRINES];

function neighbourOf(place: Place, number: number): WorldMapData {
  const round = Math.floor(number / TAKEN.every);
  const turn = number % TAKEN.every;
  const rank = Math.min(worldTables.WorldMapDarkFortress.length, 1 + Math.floor(place.level / 3));
  if (turn === TAKEN.fortress) return at(`fortress_${number}`, MapObjType.DarkFortress, rank, place);
  const town = SETTLEMENTS[round % SETTLEMENTS.length] ?? 0;
  if (turn === TAKEN.town) return at(`village_${number}`, MapObjType.GangResource, town, place);
  return lordOf(place, number);
}

/** His city bears it since he has joined; who has always been a member has his alliance's first one. */
const flagOf = ({ WorldMap: { Obj }, GangId }: Player['user']): { Flag: number; Color: number } =>
  Obj?.Gang ?? allianceSeats.find(({ gang }) => gang.Id === GangId)?.gang ?? { Flag: 1, Color: 1 };

const AT_SEA = 1_000_000;

/**
 * Under which number maps show his alliance. Each world has some of the same numbers, so that at sea their members would
 * take each other for allies.
 */
export const bannerOf = ({ user: { GangId }, world, abroad }: Player): number =>
  abroad === undefined || GangId === 0 ? GangId : AT_SEA * world + GangId;

export function cityOf(player: Player): WorldMapData {
  const { user } = player;
  const { Name, Head, IdentityLv, MainLv, UserID, Power, Castle, GangId, GangName, GangCode } = user;
  return {
    Id: `city_${UserID}`,
    Type: MapObjType.Player,
    CId: 0,
    ...user.WorldMap.Obj,
    Pos: user.WorldMap.Obj?.Pos ?? { X: 0, Y: 0 },
    UId: UserID,
    Name,
    Head,
    Lv: IdentityLv,
    MLv: MainLv,
    Power: Power.Sum,
    Castle: Castle.CId,
    ...(GangId > 0 && { Gang: { ...flagOf(user), Id: bannerOf(player), Name: GangName, Code: GangCode } }),
  };
}

type Row = { Id: number; Type?: number; Level?: number };
const ROWS: Partial<Record<MapObjType, readonly Row[]>> = {
  [MapObjType.Monster]: worldTables.WorldMapMonster,
  [MapObjType.Resource]: worldTables.WorldMapResource,
};
const rowOf = ({ Type, CId }: WorldMapData): Row | undefined => ROWS[Type]?.find(({ Id }) => Id === CId);

/** Bandits by their troops, fields by what they bear. */
export const kindOf = (object: WorldMapData): number => rowOf(object)?.Type ?? 0;
export const levelOf = (object: WorldMapData): number => rowOf(object)?.Level ?? 0;

/** As it was when the world opened. */
export function firstLand(opened: Time): WorldMapData[] {
  const all = [
    ...wilds.map(wildOf),
    ...homes.flatMap((home, i) => (i % 2 === 1 ? [neighbourOf(home, (i - 1) / 2)] : [])),
    at('capital', MapObjType.EmperorCity, CAPITAL_ROW, capital),
    ...bastions.map((place, i) => at(`bastion_${i}`, MapObjType.EmperorCityTa, BASTION_ROW, place)),
    ...towns.map((place, i) => at(`town_${i}`, MapObjType.FamousCity, i + 1, place)),
  ];
  // Alliances have built where others would stand.
  const buildings = allianceBuildings(opened);
  const taken = new Set(buildings.flatMap(coverOf));
  const land = [...all.filter((one) => !coverOf(one).some((tile) => taken.has(tile))), ...buildings];
  const owned = new Map(ownedTowns(land).map((town) => [town.Id, town]));
  return land.map((one) => owned.get(one.Id) ?? one);
}

/** By id: what differs from the first day; null where nothing is left. */
export type Changes = Record<string, WorldMapData | null>;

export class Land {
  readonly objects: ReadonlyMap<string, WorldMapData>;
  private readonly standing = new Map<string, WorldMapData>();
  private readonly first: ReadonlySet<string>;

  constructor(
    objects: readonly WorldMapData[],
    private readonly changes: Changes = {},
    /** Whether something of a size fits between woods and water. */
    readonly isBare = isBareGround,
    /** What armies of other rulers are out for. */
    readonly raided: readonly MapObjType[] = [MapObjType.Monster, MapObjType.Resource],
  ) {
    this.objects = this.standing;
    this.first = new Set(objects.map(({ Id }) => Id));
    for (const object of objects) this.standing.set(object.Id, object);
    for (const [id, object] of Object.entries(changes)) {
      if (object) this.standing.set(id, object);
      else this.standing.delete(id);
    }
  }

  /** `passes`: forgotten when the server stops. */
  put(object: WorldMapData, passes = false): void {
    this.standing.set(object.Id, object);
    if (!passes) this.changes[object.Id] = object;
  }

  remove(id: string): void {
    this.standing.delete(id);
    if (this.first.has(id)) this.changes[id] = null;
    else delete this.changes[id];
  }

  all(): WorldMapData[] {
    return [...this.objects.values()];
  }

  around({ X, Y }: Point, cities: readonly WorldMapData[]): WorldMapData[] {
    const isNear = ({ Pos }: WorldMapData): boolean =>
      Math.abs(Pos.X - X) <= AROUND.columns && Math.abs(Pos.Y - Y) <= AROUND.rows;
    return [...this.objects.values(), ...cities].filter(isNear);
  }
}
