// What armies do at the buildings of alliances: friends raise and guard them, enemies tear them down.
import type { ItemPair } from '#protocol/common';
import type { GangBuildInfo } from '#protocol/records/alliance';
import { ArrowType, MapObjType, MarchType, type WorldMapData } from '#protocol/records/world';
import { worldTables } from '../../../content/world/tables';
import { now } from '../players';
import { type BuildingType, isBuilding, PARTS } from './alliances';
import { ARRIVALS, type Arrival, collectedItem, ENDS, fight, garrison, loadOf } from './arrivals';
import { MARCHES } from './departures';
import { stay, turnHome } from './marches';
import { reportBattle, reportGathering } from './reports';
import type { March, World } from './World';

/** Points a second that a building gains by itself while it goes up, and those that each soldier adds or takes. */
const SLOW = 2;
const SOLDIER = 0.5;
/** Of the guards that a building has by itself. */
const GUARDS = 6;

/** `Type` of what is gathered: from a building. */
const OF_ALLIANCE = 2;
const HOUR = 3600;

const rowOf = ({ CId }: WorldMapData) => worldTables.GangBuild.find(({ Id }) => Id === CId);

export const infoOf = ({ Type, Gang }: WorldMapData): GangBuildInfo | undefined =>
  isBuilding(Type) ? Gang?.[PARTS[Type]]?.BuildInfo : undefined;

export const armiesIn = (world: World, { Pos }: WorldMapData): March[] =>
  [...world.marches.values()].filter(
    ({ record }) =>
      record.Arrow === ArrowType.Stop && record.End.X === Pos.X && record.End.Y === Pos.Y && record.Info,
  );

const pointsNow = ({ HpCur, HpMax, Do, DoTime }: GangBuildInfo): number =>
  Math.max(0, Math.min(HpMax, HpCur + (now() - DoTime) * Do));

function withInfo(building: WorldMapData, BuildInfo: GangBuildInfo): WorldMapData {
  const part = PARTS[building.Type as BuildingType];
  const { Gang } = building;
  if (!Gang?.[part]) return building;
  return { ...building, Gang: { ...Gang, [part]: { ...Gang[part], BuildInfo } } };
}

/** After armies have come or gone, and when its time is up. */
export function renew(world: World, id: string): void {
  const building = world.land.objects.get(id);
  const info = building && infoOf(building);
  if (!building || !info) return;
  const inside = armiesIn(world, building);
  const enemy = inside.find(({ record }) => record.GangId !== building.Gang?.Id)?.record;
  const Arms = inside.reduce((sum, { record }) => sum + (record.Info?.MArm ?? 0), 0);
  const HpCur = pointsNow(info);
  const isWhole = HpCur >= info.HpMax;
  const Do = enemy ? -Math.ceil(Arms * SOLDIER) : isWhole ? 0 : SLOW + Math.floor(Arms * SOLDIER);
  if (HpCur <= 0 && enemy) {
    world.remove(building);
    for (const march of inside) turnHome(world, march);
    return;
  }
  const { Flag: _, FTime: __, ...own } = building;
  const holder = enemy && { Flag: enemy.GangId, FTime: enemy.UId };
  const next = { ...info, HpCur, Do, DoTime: now(), Arms, BGood: info.BGood || isWhole };
  world.put(withInfo({ ...own, ...holder }, next));
}

/** Those that have just been finished, or have fallen. */
export function tendBuildings(world: World): void {
  for (const building of world.land.objects.values()) {
    const info = infoOf(building);
    if (!info || info.Do === 0) continue;
    const points = pointsNow(info);
    if (info.Do > 0 ? points >= info.HpMax : points <= 0) renew(world, building.Id);
  }
}

const enter: Arrival = (world, march, target) => {
  const isOurs = march.record.GangId > 0 && march.record.GangId === target.Gang?.Id;
  const foes = armiesIn(world, target).filter(({ record }) => record.GangId !== march.record.GangId);
  if (!isOurs || foes.length > 0) {
    const guards = foes[0]?.record.Info ?? garrison(GUARDS);
    const wins = fight(world, march, target, guards);
    reportBattle(world, march, target, guards, wins, []);
    if (!wins) {
      turnHome(world, march);
      return;
    }
    for (const foe of foes) turnHome(world, foe);
  }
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
    turnHome(world, march);
    return;
  }
  const Speed = row.Value / HOUR;
  const amount = Math.min(row.Value, loadOf(march, row.SubType));
  stay(world, march, now() + Math.max(1, Math.ceil(amount / Speed)), {
    Collect: { Type: OF_ALLIANCE, CId: target.CId, Speed, Time: now(), Num: 0 },
  });
};

const bringHome: Arrival = (world, march, target) => {
  const { Collect } = march.record;
  const item = collectedItem(rowOf(target)?.SubType ?? 0);
  const amount = Math.floor((now() - (Collect?.Time ?? now())) * (Collect?.Speed ?? 0));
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
