// The buildings of alliances: friends raise and guard them, enemies tear them down.
import type { ItemPair } from '#protocol/common';
import type { GangBuildInfo } from '#protocol/records/alliance';
import { MailFlag } from '#protocol/records/mail';
import { MapObjType, type MarchData, MarchType, type WorldMapData } from '#protocol/records/world';
import { worldTables } from '../../../../content/world/tables';
import { literally, write } from '../../features/mail';
import { now } from '../../players';
import { ARRIVALS, type Arrival, collectedItem, ENDS, gatheredBy, gatheringSpeed, loadOf } from '../arrivals';
import { MARCHES } from '../departures';
import { driveOut, garrison } from '../fights';
import { soldiersIn, standsAt, stay, turnHome } from '../marches';
import { reportGathering } from '../reports';
import { turnBack } from '../turnBack';
import type { March, World } from '../World';
import { type BuildingType, infoOf, PARTS } from './alliances';
import { ownedTowns } from './claims';
import { alliesOf } from './members';
import { handOver } from './vaults';

/** Points a second that a building gains by itself while it goes up, and those that each soldier adds or takes. */
export const SLOW = 2;
const SOLDIER = 0.5;
/** Seconds from the order to demolish it until it's gone. */
const DEMOLITION = 60;
/** Of the guards that a building has by itself. */
const GUARDS = 6;

/** `Type` of what is gathered: from a building. */
const OF_ALLIANCE = 2;

const rowOf = ({ CId }: WorldMapData) => worldTables.GangBuild.find(({ Id }) => Id === CId);

export const armiesIn = (world: World, { Pos }: WorldMapData): March[] =>
  [...world.marches.values()].filter((march) => march.record.Info && standsAt(march, Pos));

/** Who commands there, as the map shows it; who has left leaves it to the first of the others. */
export function commanderOf(world: World, place: WorldMapData): March | undefined {
  const inside = armiesIn(world, place);
  const { FTime } = world.land.objects.get(place.Id) ?? place;
  return inside.find(({ record }) => record.UId === FTime) ?? inside[0];
}

const pointsNow = ({ HpCur, HpMax, Do, DoTime }: GangBuildInfo): number =>
  Math.max(0, Math.min(HpMax, HpCur + (now() - DoTime) * Do));

function withInfo(building: WorldMapData, BuildInfo: GangBuildInfo): WorldMapData {
  const part = PARTS[building.Type as BuildingType];
  const { Gang } = building;
  if (!Gang?.[part]) return building;
  return { ...building, Gang: { ...Gang, [part]: { ...Gang[part], BuildInfo, Exp: BuildInfo.HpCur } } };
}

/** As it is at this moment. */
export function asOfNow(building: WorldMapData): WorldMapData {
  const info = infoOf(building);
  return info ? withInfo(building, { ...info, HpCur: pointsNow(info), DoTime: now() }) : building;
}

/** Members' gifts can raise it. */
export function needsGifts(building: WorldMapData): boolean {
  const info = infoOf(building);
  return info !== undefined && info.Check === 0 && pointsNow(info) < info.HpMax;
}

/** Members keep lists of what their alliance has. */
function tellAllies(world: World, { CId, Type, Gang }: WorldMapData, isGone = false): void {
  for (const ally of alliesOf(world, Gang?.Id ?? 0)) {
    const push = world.push(ally);
    if (Type === MapObjType.GangLand && isGone) push('S2C_GangLandD', { CId });
    else if (Gang?.Land) push('S2C_GangLandObj', { Obj: Gang.Land });
    if (Type === MapObjType.GangIron && isGone) push('S2C_GangIronD', { CId });
    else if (Gang?.Iron) push('S2C_GangIronObj', { Obj: Gang.Iron });
    if (Type === MapObjType.GangBag && isGone) push('S2C_GangBagD', { CId });
    else if (Gang?.Bag) push('S2C_GangBagObj', { Obj: Gang.Bag });
    if (Gang?.Pagoda) push(isGone ? 'S2C_GangPagodaObjDel' : 'S2C_GangPagodaObj', { Obj: Gang.Pagoda });
  }
}

export function putBuilding(world: World, building: WorldMapData): void {
  world.put(building);
  tellAllies(world, building);
  giveTowns(world);
}

/** Whoever is inside goes home, with what he has dug. */
export function tearDown(world: World, building: WorldMapData): void {
  const inside = armiesIn(world, building);
  world.remove(building);
  tellAllies(world, building, true);
  for (const march of inside)
    if (march.record.Collect) bringHome(world, march, building);
    else turnHome(world, march);
  giveTowns(world);
}

/** It stays for a while, but claims no land any more. */
export function demolish(world: World, building: WorldMapData): boolean {
  const info = infoOf(building);
  if (!info || info.Check > 0) return false;
  putBuilding(world, withInfo(building, { ...info, Check: now() + DEMOLITION }));
  return true;
}

/** Towns belong to the alliance whose land they lie on. */
function giveTowns(world: World): void {
  for (const town of ownedTowns(world.land.all())) handOver(world, town);
}

/** Members read who has taken it from them. */
function mourn(world: World, building: WorldMapData, { UName, GangCode }: MarchData): void {
  const { X, Y } = building.Pos;
  const enemy = literally(GangCode ? `[${GangCode}] ${UName}` : UName);
  const text = `alliance.mail.fallen.text|${rowOf(building)?.Name ?? ''}|#${X}|#${Y}|${enemy}`;
  for (const ally of alliesOf(world, building.Gang?.Id ?? 0))
    write(ally, 'alliance.mail.fallen', text, MailFlag.Gang, world.push(ally));
}

/** After armies have come or gone or members have given so many points, and when its time is up. */
export function renew(world: World, id: string, given = 0): void {
  const building = world.land.objects.get(id);
  const info = building && infoOf(building);
  if (!building || !info) return;
  const inside = armiesIn(world, building);
  const enemy = inside.find(({ record }) => record.GangId !== building.Gang?.Id)?.record;
  const Arms = soldiersIn(inside);
  const HpCur = Math.min(info.HpMax, pointsNow(info) + given);
  const isWhole = HpCur >= info.HpMax;
  const Do = enemy ? -Math.ceil(Arms * SOLDIER) : isWhole ? 0 : SLOW + Math.floor(Arms * SOLDIER);
  if (HpCur <= 0 && enemy) {
    mourn(world, building, enemy);
    tearDown(world, building);
    return;
  }
  const { Flag: _, FTime: __, ...own } = building;
  const holder = enemy && { Flag: enemy.GangId, FTime: enemy.UId };
  const next = { ...info, HpCur, Do, DoTime: now(), Arms, BGood: info.BGood || isWhole };
  putBuilding(world, withInfo({ ...own, ...holder }, next));
}

/** A mine yields for a while, then for another one. */
function beginPeriod(world: World, mine: WorldMapData): void {
  const { Iron } = mine.Gang ?? {};
  const length = rowOf(mine)?.Time ?? 0;
  const over = now() - (Iron?.Time ?? 0);
  if (!mine.Gang || !Iron || length === 0 || over < length) return;
  const Time = now() - (over % length);
  putBuilding(world, { ...mine, Gang: { ...mine.Gang, Iron: { ...Iron, Time } } });
}

/** Those that have just been finished, have fallen, or are to go. */
export function tendBuildings(world: World): void {
  for (const building of world.land.objects.values()) {
    const info = infoOf(building);
    if (!info) continue;
    if (building.Type === MapObjType.GangIron) beginPeriod(world, building);
    if (info.Check > 0 && info.Check <= now()) tearDown(world, building);
    else if (info.Do !== 0) {
      const points = pointsNow(info);
      if (info.Do > 0 ? points >= info.HpMax : points <= 0) renew(world, building.Id);
    }
  }
}

const enter: Arrival = (world, march, target) => {
  const { GangId, UId } = march.record;
  const isFriend = ({ record }: March): boolean =>
    record.UId === UId || (GangId > 0 && record.GangId === GangId);
  const inside = armiesIn(world, target);
  const foes = inside.filter((other) => !isFriend(other));
  const isOurs = (GangId > 0 && GangId === target.Gang?.Id) || inside.some(isFriend);
  const isHeld = !isOurs || foes.length > 0;
  if (isHeld && !driveOut(world, march, target, foes, garrison(GUARDS))) return;
  stay(world, march, 0);
  renew(world, target.Id);
};

const leaveIt: Arrival = (world, march, target) => {
  turnHome(world, march);
  renew(world, target.Id);
};

/** Each digs for himself, as long as he can carry it. */
const mine: Arrival = (world, march, target) => {
  const row = rowOf(target);
  const isOurs = march.record.GangId > 0 && march.record.GangId === target.Gang?.Id;
  if (!row || !isOurs) {
    turnBack(world, march, 'left');
    return;
  }
  const Speed = gatheringSpeed(march, row.SubType, row.Value);
  const amount = Math.min(row.Value, loadOf(march, row.SubType));
  stay(world, march, now() + Math.max(1, Math.ceil(amount / Speed)), {
    Collect: { Type: OF_ALLIANCE, CId: target.CId, Speed, Time: now(), Num: 0 },
  });
};

const bringHome: Arrival = (world, march, target) => {
  const { Collect } = march.record;
  const item = collectedItem(rowOf(target)?.SubType ?? 0);
  const amount = Collect ? gatheredBy(Collect) : 0;
  const items: ItemPair[] = amount > 0 ? [[item, amount]] : [];
  reportGathering(world, march, target, items);
  turnHome(world, march, items);
};

for (const type of [MapObjType.GangLand, MapObjType.GangPagoda, MapObjType.GangBag] as const) {
  MARCHES[type] = MarchType.GangBuild;
  ARRIVALS[type] = enter;
  ENDS[type] = leaveIt;
}
MARCHES[MapObjType.GangIron] = MarchType.GangIron;
ARRIVALS[MapObjType.GangIron] = (world, march, target) =>
  (march.record.Type === MarchType.GangIron ? mine : enter)(world, march, target);
ENDS[MapObjType.GangIron] = (world, march, target) =>
  (march.record.Type === MarchType.GangIron ? bringHome : leaveIt)(world, march, target);
