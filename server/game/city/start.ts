// The city that a new player finds: small, alive, and with things to do.
import { ArmType } from '#protocol/records/battle';
import { ArmState, BuildType, type MainCityObj } from '#protocol/records/city';
import { MapObjType } from '#protocol/records/world';
import { lockedAreas, type Spot, tileAt } from '../../../content/city/areas';
import { rowOf } from '../../../content/city/buildings';
import { OPEN_AT_FIRST } from '../../../content/city/tables';
import { troopRow } from '../../../content/city/troops';
import { now, type Player } from '../players';
import { building } from './rows';
import { countAttributes, countPower, NO_BATTLES } from './standing';
import { openCamp } from './supply';

/** Of the palace, and of one of the houses; a new ruler begins a level below. */
const LEVEL = 2;

/** Places along the axes of the ground, by their lowest tile. */
const BUILDINGS: readonly [type: BuildType, level: number, at: Spot, ruined?: true][] = [
  [BuildType.MainCity, LEVEL, { a: 36, b: 13 }],
  [BuildType.InfantryCamp, 1, { a: 35, b: 17 }],
  [BuildType.House, LEVEL, { a: 40, b: 13 }],
  [BuildType.House, 1, { a: 45, b: 16 }],
  [BuildType.House, 1, { a: 41, b: 21 }],
  [BuildType.Harvester, 1, { a: 43, b: 18 }, true],
];

/** A band that the first battles take: three rows of four. */
const BAND = Array.from({ length: 12 }, (_, i): Spot => ({ a: 34 + (i % 4), b: 7 + Math.floor(i / 4) }));

/**
 * Entries without a state stand by, as firstUnits fills in. The band spreads over a 34 to 37 and b
 * 7 to 9: its sixth member, i = 5, stands at a 35, b 8.
 */
const TROOPS: readonly [type: ArmType, level: number, at: Spot, state?: ArmState][] = [
  [ArmType.Infantry, 1, { a: 38, b: 16 }],
  [ArmType.Infantry, 1, { a: 39, b: 16 }],
  [ArmType.Infantry, 1, { a: 38, b: 17 }],
  [ArmType.Infantry, 2, { a: 39, b: 18 }],
  [ArmType.Infantry, 1, { a: 37, b: 18 }, ArmState.Hurt],
  ...BAND.map((at): [ArmType, number, Spot] => [ArmType.Infantry, 1, at]),
];
const BOX: Spot = { a: 36, b: 10 };

const place = (spot: Spot) => {
  const { x, y } = tileAt(spot);
  return { X: x, Y: y };
};

/**
 * The palace level caps the buildings but not the troops: with a palace of level 1 the house
 * listed at level 2 is placed at level 1, while the infantry of level 2 stays as it is.
 */
function firstUnits(palace: number): MainCityObj[] {
  // Spread first into each unit, so that the fields written after it win: a ruined building gets
  // State 1, troops get Time 0 and their own state. Buildings and the box keep the present time.
  const still = { Time: now(), ArmState: ArmState.Standby, State: 0 };
  const units = [
    ...BUILDINGS.map(([type, level, at, ruined]) => ({
      ...still,
      Type: MapObjType.Build,
      CId: rowOf(type, Math.min(palace, level)),
      Pos: place(at),
      State: ruined ? 1 : 0,
    })),
    ...TROOPS.map(([type, level, at, state = ArmState.Standby]) => ({
      ...still,
      Time: 0,
      Type: MapObjType.Arm,
      CId: troopRow(type, level),
      Pos: place(at),
      ArmState: state,
    })),
    { ...still, Type: MapObjType.MapBox, CId: troopRow(ArmType.Infantry, 1), Pos: place(BOX) },
  ];
  // Numbered in one run over buildings, troops and box, so no two share an Id: 1 to 6 are the
  // buildings, 7 to 23 the troops, 24 the box. settleIn uses the same Ids as keys of the city's
  // List.
  return units.map((unit, i) => ({ ...unit, Id: String(i + 1) }));
}

/** Moves a player into his first city. */
export function settleIn(player: Player): void {
  const { user } = player;
  // Lowers a higher level to 2 but never raises one: a player at 1 stays at 1, and his palace and
  // houses follow.
  const level = Math.min(LEVEL, user.MainLv);
  const open = lockedAreas.filter(({ order }) => order <= OPEN_AT_FIRST).map(({ id }) => id);
  const List = Object.fromEntries(firstUnits(level).map((unit) => [unit.Id, unit]));
  user.MainLv = level;
  user.MainCity = { Unlock: open, List, Square: {} };
  user.Build = {
    List: { [BuildType.MainCity]: { Type: BuildType.MainCity, CId: rowOf(BuildType.MainCity, level) } },
  };
  // Emptied before openCamp below, which fills only a camp that it has to create; for one still
  // listed it would change nothing but Max.
  user.ArmVal = { List: {} };
  Object.assign(user, { HarvesterLv: 1, HarvesteTime: 0, HarvesteOver: 0 });
  // The level is also kept on the player's object on the world map, if he has one there.
  if (user.WorldMap.Obj) user.WorldMap.Obj.MLv = level;
  openCamp(player, BuildType.InfantryCamp, building(rowOf(BuildType.InfantryCamp, 1))?.Value ?? 0);
  Object.assign(user.Power, NO_BATTLES);
  countAttributes(player);
  countPower(player);
}
