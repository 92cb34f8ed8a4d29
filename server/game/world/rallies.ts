// Rallies: a ruler calls his allies to his city. When the time is up, those who have come march with him and fight as
// one army; then each goes his own way.
import { randomUUID } from 'node:crypto';
import type { Point } from '#protocol/common';
import { type GangMuster, MusterType } from '#protocol/records/alliance';
import type { BattleInfo } from '#protocol/records/battle';
import { ArrowType, type MarchData, MarchType, type WorldMapData } from '#protocol/records/world';
import type { Push } from '../answers';
import { attributesUnder } from '../heroes/gains';
import { now, type Player } from '../players';
import { alliancesOf } from './alliances/allianceBook';
import { infoOf, isBuilding } from './alliances/alliances';
import { alliesIn } from './alliances/members';
import { sizeOf, unite } from './armies';
import { arrive } from './arrivals';
import { depart, isAllys, MARCHES } from './departures';
import { announce, finish, soldiersIn, speedOf, stay, turnHome, warn } from './marches';
import { explain, type Reason, turnBack } from './turnBack';
import type { March, World } from './World';
import { hurry, secondsFor } from './ways';

const MINUTE = 60;
const MOST_TROOPS = 5000;
const ATTACKS: readonly MarchType[] = [MarchType.Player, MarchType.GangBuild];

/** Who goes home has left it. */
const isIn = ({ record }: March): boolean =>
  record.Type === MarchType.Muster && record.Arrow !== ArrowType.Return;
const leads = (march: March): boolean => isIn(march) && march.record.LId === march.record.Id;
const isGathering = ({ record }: March): boolean => record.Arrow === ArrowType.Stop;

/** Who has joined, wherever he is now. */
const followersOf = (world: World, { record }: March): March[] =>
  [...world.marches.values()].filter(
    (one) => isIn(one) && one.record.LId === record.Id && one.record !== record,
  );

export const ralliesOf = (world: World, alliance: number): March[] =>
  [...world.marches.values()].filter((march) => leads(march) && march.record.GangId === alliance);

/** Its leader's march. */
export const rallyBy = (world: World, { user }: Player, id: string): March | undefined =>
  ralliesOf(world, user.GangId).find(({ record }) => record.MusterId === id);

export function recordOf(world: World, leader: March): GangMuster {
  const { Id, UId, GangId, ETime, End, MusterPos } = leader.record;
  const marches = [leader, ...followersOf(world, leader)];
  const Tar = world.at(End);
  return {
    Obj: {
      Id,
      LId: Id,
      LUid: UId,
      GangId,
      ETime,
      Pos: MusterPos ?? End,
      LPos: MusterPos ?? End,
      State: isGathering(leader) ? MusterType.Muster : MusterType.Go,
      Num: soldiersIn(marches),
      MNum: MOST_TROOPS,
      XNum: 0,
    },
    Marches: Object.fromEntries(marches.map(({ record }) => [record.Id, record])),
    DefMarches: {},
    ...(Tar && { Tar }),
    Pos: End,
  };
}

/** Alone, or with others who have gathered. */
const isAttack = ({ Id, LId, Type, Arrow }: MarchData): boolean =>
  Type === MarchType.Muster
    ? Arrow === ArrowType.MusterGo && LId === Id
    : ATTACKS.includes(Type) && Arrow === ArrowType.Go;

const byId = (marches: readonly MarchData[]): GangMuster['Marches'] =>
  Object.fromEntries(marches.map((march) => [march.Id, march]));

/** Stands in a building that it tears down. */
const isSiege = ({ Type, Arrow }: MarchData): boolean =>
  Type === MarchType.GangBuild && Arrow === ArrowType.Stop;

/** Armies on their way to what members and the alliance itself have, those that besiege it, and who guards it. */
function attacksOn(world: World, alliance: number): GangMuster[] {
  const marches = [...world.marches.values()].map(({ record }) => record);
  const enemies = marches.filter(({ EndGangId, GangId }) => EndGangId === alliance && GangId !== alliance);
  // Those in one building fight for it together.
  const sieges = new Map<string, MarchData[]>();
  for (const army of enemies.filter(isSiege)) {
    const place = `${army.End.X}_${army.End.Y}`;
    sieges.set(place, [...(sieges.get(place) ?? []), army]);
  }
  return [...sieges.values(), ...enemies.filter(isAttack).map((army) => [army])].flatMap((attackers) => {
    const Pos = attackers[0]?.End ?? { X: 0, Y: 0 };
    const Tar = world.at(Pos);
    const guards = marches.filter(
      ({ GangId, Arrow, End }) =>
        GangId === alliance && Arrow === ArrowType.Stop && End.X === Pos.X && End.Y === Pos.Y,
    );
    return Tar ? [{ Marches: byId(attackers), DefMarches: byId(guards), Tar, Pos }] : [];
  });
}

export const fightsFor = (world: World, alliance: number): GangMuster[] =>
  alliance > 0
    ? [...ralliesOf(world, alliance).map((leader) => recordOf(world, leader)), ...attacksOn(world, alliance)]
    : [];

/** By world and alliance: the attacks that its members know of. */
const known = new WeakMap<World, Map<number, string>>();

/** Whoever it was against has become a friend. */
function endFriendlyRallies(world: World): void {
  for (const march of [...world.marches.values()]) {
    const target = leads(march) && isGathering(march) && world.at(march.record.End);
    if (target && isAllys(world, march.record.GangId, target)) callOff(world, march, 'ally');
  }
}

/** Once a second: members hear of attacks that set out, arrive or turn back, and of who comes to guard. */
export function watchRallies(world: World): void {
  endFriendlyRallies(world);
  const told = known.get(world) ?? new Map<number, string>();
  known.set(world, told);
  for (const { Id } of alliancesOf(world)) {
    const fights = attacksOn(world, Id);
    const now = fights
      .flatMap(({ Marches, DefMarches, Tar }) => [
        ...Object.values({ ...Marches, ...DefMarches }).map(({ Id, ETime }) => `${Id} ${ETime}`),
        (Tar && infoOf(Tar)?.DoTime) ?? 0,
      ])
      .join();
    if (now === (told.get(Id) ?? '')) continue;
    told.set(Id, now);
    tellAllies(world, Id);
  }
}

function tellAllies(world: World, alliance: number): void {
  const List = fightsFor(world, alliance);
  for (const ally of alliesIn(world, alliance)) world.push(ally)('S2C_MusterUpdateChange', { List });
}

/** Opens the notice on the allies' main screens, or closes it. */
function notify(world: World, { record }: March, State: 0 | 1, target?: WorldMapData): void {
  const { MusterId = '', GangId, UId: LUid, UName: LUName, TType: MType, TCId: MCId } = record;
  for (const ally of alliesIn(world, GangId))
    world.push(ally)('S2C_NMusterObj', {
      State,
      MusterId,
      GangId,
      LUid,
      LUName,
      MType,
      MCId,
      MName: target?.Name ?? '',
    });
}

// ---- gathering -------------------------------------------------------------------------------------------------

/** Nothing if he may not. */
export function call(
  world: World,
  player: Player,
  place: Point,
  army: BattleInfo,
  minutes: number,
  push: Push,
): March | undefined {
  const { GangId, WorldMap } = player.user;
  const target = world.at(place);
  const MusterPos = WorldMap.Obj?.Pos;
  const isTwice = ralliesOf(world, GangId).some(
    ({ record, player: other }) => other === player && record.End.X === place.X && record.End.Y === place.Y,
  );
  if (GangId <= 0 || !target || !MusterPos || isTwice) return undefined;
  const Id = randomUUID();
  const Sec = minutes * MINUTE;
  const waits: Partial<MarchData> = {
    Id,
    LId: Id,
    MusterId: Id,
    MusterPos,
    Arrow: ArrowType.Stop,
    ETime: now() + Sec,
    Sec,
  };
  const record = depart(world, player, place, army, push, MarchType.Muster, waits);
  const leader = record && world.marches.get(record.Id);
  if (!leader) return undefined;
  notify(world, leader, 0, target);
  tellAllies(world, GangId);
  return leader;
}

export function join(world: World, player: Player, leader: March, army: BattleInfo, push: Push): boolean {
  const { End, MusterPos, MusterId, LId } = leader.record;
  const all = [leader, ...followersOf(world, leader)];
  const isIn = all.some((march) => march.player === player);
  const isFull = soldiersIn(all) + sizeOf(army) > MOST_TROOPS;
  if (!isGathering(leader) || isIn || isFull || !MusterPos) return false;
  const heroes = (army.Hero ?? []).map(({ CId }) => CId);
  const faster = attributesUnder(player, heroes, [army.GodId]).MarchSpeed;
  const way = secondsFor(player.user.WorldMap.Obj?.Pos ?? MusterPos, MusterPos, faster);
  const goes = { LId, MusterId, MusterPos, End: MusterPos, ETime: now() + way, Sec: way };
  const hasGone = depart(world, player, End, army, push, MarchType.Muster, goes) !== undefined;
  if (hasGone) tellAllies(world, leader.record.GangId);
  return hasGone;
}

/** Sends one who has joined home. */
export function dismiss(world: World, follower: March): void {
  turnHome(world, follower);
  tellAllies(world, follower.record.GangId);
}

/** Who leads it calls all of them back. */
export const withdraw = (world: World, march: March): void =>
  leads(march) ? disband(world, march) : dismiss(world, march);

/** Who waits at home simply stays there. */
export function disband(world: World, leader: March): void {
  notify(world, leader, 1);
  for (const follower of followersOf(world, leader)) turnHome(world, follower);
  if (isGathering(leader)) finish(world, leader);
  else turnHome(world, leader);
  tellAllies(world, leader.record.GangId);
}

// ---- on the way ------------------------------------------------------------------------------------------------

/** When its time is up, wherever it is: whoever leads takes the others along. */
export function goOn(world: World, march: March): void {
  const leader = world.marches.get(march.record.LId ?? '');
  if (!leader || !leads(leader)) turnHome(world, march);
  else if (march !== leader) {
    if (march.record.Arrow !== ArrowType.Go) return;
    stay(world, march, leader.record.ETime);
    tellAllies(world, leader.record.GangId);
  } else if (isGathering(leader)) setOff(world, leader);
  else fightTogether(world, leader);
}

/** While it gathers: all who have joined read why. */
function callOff(world: World, leader: March, reason: Reason): void {
  explain(world, { ...leader, company: followersOf(world, leader) }, reason);
  disband(world, leader);
}

/** Who is late goes home again. */
function setOff(world: World, leader: March): void {
  const { End, MusterPos: Sta = End, TType } = leader.record;
  if (world.at(End)?.Type !== TType) {
    callOff(world, leader, 'gone');
    return;
  }
  notify(world, leader, 1);
  const Sec = secondsFor(Sta, End, speedOf(leader));
  const way = { Sta, End, STime: now(), ETime: now() + Sec, Sec };
  for (const march of [leader, ...followersOf(world, leader)]) {
    if (march.record.Arrow === ArrowType.Go) {
      turnBack(world, march, 'late');
      continue;
    }
    Object.assign(march.record, { ...way, Arrow: ArrowType.MusterGo, SpeedUp: [] });
    announce(world, march);
    warn(world, march.record);
  }
  tellAllies(world, leader.record.GangId);
}

/** Whoever pays for it: they march side by side. */
export function hurryAll(world: World, { record }: March, share: number): void {
  const leader = world.marches.get(record.LId ?? '');
  if (!leader) return;
  for (const march of [leader, ...followersOf(world, leader)]) {
    hurry(march.record, share);
    announce(world, march);
  }
  tellAllies(world, record.GangId);
}

function fightTogether(world: World, leader: March): void {
  const followers = followersOf(world, leader).filter(({ record }) => record.Arrow === ArrowType.MusterGo);
  const { Info, GangId } = leader.record;
  const all = unite([leader, ...followers].map(({ record }) => record.Info ?? {}));
  for (const { record } of [leader, ...followers]) {
    // Who marches at a mine alone may have come to dig.
    record.Type = isBuilding(record.TType)
      ? MarchType.GangBuild
      : (MARCHES[record.TType] ?? MarchType.Player);
    for (const of of ['LId', 'MusterId', 'MusterPos'] as const) delete record[of];
  }
  leader.record.Info = all;
  leader.company = followers;
  leader.own = Info ?? {};
  arrive(world, leader);
  delete leader.company;
  delete leader.own;
  leader.record.Info = Info;
  announce(world, leader);
  for (const follower of followers)
    if (leader.record.Arrow === ArrowType.Return) turnHome(world, follower, leader.record.Items);
    else arrive(world, follower);
  tellAllies(world, GangId);
}
