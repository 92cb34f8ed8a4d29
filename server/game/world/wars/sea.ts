// The sea on which servers fight each other: rulers from all of them, each on an island of his own.
import { footprintOf } from '#map/data/TMapSpace';
import type { Point } from '#protocol/common';
import { MapObjType, type WorldMapData } from '#protocol/records/world';
import { LEVELS } from '../../../../content/city/buildings';
import { type Isle, isles, reefAt, SEA } from '../../../../content/war/isles';
import { monsterRow, PIRATE } from '../../../../content/world/tables';
import { WORLDS } from '../../../worlds';
import { type Changes, Land } from '../land';
import { lordOf } from '../lords';

/** Number of this world; the players' own are above 0. */
export const WAR = -1;

/** Their ids are no home world's: who is at sea writes to rulers there, too. */
const FIRST_RULER = 60_000;

/** Every third island waits for a player. */
const WAITING = 3;
const isFree = (number: number): boolean => number % WAITING === 0;

/** From the middle outwards, so that nobody who joins is alone. */
export const freeIsles: readonly Point[] = isles
  .filter((_, number) => isFree(number))
  .sort((a, b) => fromMiddle(a) - fromMiddle(b))
  .map(({ x, y }) => ({ X: x, Y: y }));

function fromMiddle({ x, y }: Isle): number {
  return Math.hypot(x - SEA.width / 2, (y - SEA.height / 2) / 4);
}

function rulerOf(isle: Isle, number: number): WorldMapData {
  const level = 1 + ((number * 7) % LEVELS);
  const server = WORLDS[(number + (number >> 3)) % WORLDS.length]?.Id ?? 1;
  // `pick` 1: of no alliance.
  const ruler = lordOf({ ...isle, level, pick: 1 }, number);
  return { ...ruler, Id: `isle_${number}`, UId: FIRST_RULER + number, SvrId: server };
}

const isWater = (x: number, y: number, size: number): boolean =>
  footprintOf(y, size).every(([dx, dy]) => {
    const [column, row] = [x + dx, y + dy];
    return column >= 0 && row >= 0 && column < SEA.width && row < SEA.height && reefAt(column, row) === 0;
  });

/** Open water between the islands, one place for each of them. */
const waters = isles.map(({ x, y }) => ({ X: x + 2, Y: y + 5 })).filter(({ X, Y }) => isWater(X, Y, 1));

/** Every so many waters have pirates; of those every so many are smugglers, and one is their lord. */
const PIRATES = { every: 4, smugglers: 5, lord: 10 } as const;

function piratesAt(Pos: Point, number: number): WorldMapData {
  const isLord = number === PIRATES.lord;
  const isRare = number % PIRATES.smugglers === 0;
  const row = isRare ? monsterRow(PIRATE + (isLord ? 2 : 1), 1) : monsterRow(PIRATE, 1 + (number % LEVELS));
  return { Id: `pirates_${number}`, Type: MapObjType.Monster, CId: row, Pos };
}

export const seaLand = (changes: Changes): Land =>
  new Land(
    [
      ...isles.flatMap((isle, number) => (isFree(number) ? [] : [rulerOf(isle, number)])),
      ...waters.filter((_, number) => number % PIRATES.every === 1).map(piratesAt),
    ],
    changes,
    isWater,
    [MapObjType.Player],
  );
