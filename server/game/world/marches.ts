// Marches: they set out, stay a while and come home. What happens at the target stands in `arrivals.ts`.
import { randomUUID } from 'node:crypto';
import type { ItemPair, Point, Time } from '#protocol/common';
import type { PVPBattleInfo } from '#protocol/records/battle';
import { TokenType } from '#protocol/records/item';
import {
  ArrowType,
  MapObjType,
  type MarchData,
  type MarchMsg,
  MarchType,
  type WorldMapData,
} from '#protocol/records/world';
import type { Deed } from '../../../content/rules/tasks';
import { now, type Player } from '../players';
import { earn, itemOf } from '../purse';
import { attributesFor, comeHome } from './armies';
import { sizeAt } from './footprints';
import { bannerOf } from './land';
import type { March, World } from './World';
import { placeOf, rideFor } from './ways';

interface Target {
  type: MarchType;
  at: Point;
  object?: WorldMapData;
  army?: PVPBattleInfo;
}

/** Everybody sees who marches where; what the army consists of and brings, only its ruler and his alliance. */
export function seenBy(player: Player, record: MarchData): MarchData {
  const banner = bannerOf(player);
  if ((banner > 0 && record.GangId === banner) || record.UId === player.user.UserID) return record;
  const { Info: _, Items: __, Collect: ___, ...seen } = record;
  return seen;
}

export function announce(world: World, { record, player }: March): void {
  if (player) {
    player.user.WorldMap.Marches ??= {};
    player.user.WorldMap.Marches[record.Id] = record;
  }
  for (const other of world.players) world.push(other)('S2C_WMMarchAdd', { March: seenBy(other, record) });
}

/** On its way, or in a rally that gathers. */
const isComing = ({ Type, Arrow }: MarchData): boolean =>
  Arrow === ArrowType.Go ||
  Arrow === ArrowType.MusterGo ||
  (Type === MarchType.Muster && Arrow === ArrowType.Stop);

const isAimedAt = ({ EndUId, UId }: MarchData, { user }: Player): boolean =>
  EndUId === user.UserID && UId !== user.UserID;

/** Who gathers says so. */
const asWarning = (march: MarchData): MarchData =>
  march.Arrow === ArrowType.Stop ? { ...march, Arrow: ArrowType.Muster } : march;

/** What he is warned of who comes just now. */
export const warningsFor = (world: World, player: Player): MarchData[] =>
  [...world.marches.values()].flatMap(({ record }) =>
    isComing(record) && isAimedAt(record, player) ? [asWarning(record)] : [],
  );

/** Whoever is marched at sees it coming. */
export function warn(world: World, march: MarchData): void {
  const target = world.players.find((player) => isAimedAt(march, player));
  if (target) world.push(target)('S2C_FlashScreenAdd', { March: asWarning(march) });
}

function stopWarning(world: World, march: MarchData): void {
  const target = isComing(march) && world.players.find((player) => isAimedAt(march, player));
  if (target) world.push(target)('S2C_FlashScreenDel', { Id: march.Id });
}

/**
 * Who is on his way to a place meets whoever holds it now: he is warned, and who has left it no longer. Rulers who don't
 * play turn back there.
 */
export function meetHolder(world: World, { Pos, UId = 0, Gang }: WorldMapData): void {
  for (const { record, player } of world.marches.values()) {
    const isBoundThere = player && isComing(record) && record.End.X === Pos.X && record.End.Y === Pos.Y;
    const isFriend = record.UId === UId || (record.GangId > 0 && record.GangId === Gang?.Id);
    const EndUId = isFriend ? 0 : UId;
    if (!isBoundThere || record.EndUId === EndUId) continue;
    stopWarning(world, record);
    Object.assign(record, { EndUId, EndGangId: Gang?.Id ?? 0 });
    warn(world, record);
  }
}

/** Hundredths of a percent that it marches faster. */
export const speedOf = ({ player, own, record }: March): number | undefined =>
  player ? attributesFor(player, own ?? record.Info).MarchSpeed : 0;

export function setOut(
  world: World,
  player: Player,
  { type, at, object, army }: Target,
  changes: Partial<MarchData> = {},
): March {
  const { UserID, Name, Head, IdentityLv, GangCode, WorldMap, Castle } = player.user;
  const Sta = WorldMap.Obj?.Pos ?? { X: 0, Y: 0 };
  const Sec = rideFor(type, Sta, at, attributesFor(player, army).MarchSpeed);
  const record: MarchData = {
    Id: randomUUID(),
    Type: type,
    Arrow: ArrowType.Go,
    Sta,
    End: at,
    STime: now(),
    ETime: now() + Sec,
    Sec,
    UId: UserID,
    UName: Name,
    UHead: Head,
    ULv: IdentityLv,
    UPos: Sta,
    GangId: bannerOf(player),
    GangCode,
    MCastle: Castle?.MCId ?? 0,
    EndUId: object?.UId ?? 0,
    EndGangId: object?.Gang?.Id ?? 0,
    TType: object?.Type ?? 0,
    TCId: object?.CId ?? 0,
    Tiles: object ? sizeAt(object) : 1,
    ...(army && { Info: army }),
    ...changes,
  };
  const march: March = { record, player };
  world.marches.set(record.Id, march);
  announce(world, march);
  warn(world, record);
  return march;
}

/** Who leads a rally against it still waits at home. */
export const standsAt = ({ record }: March, { X, Y }: Point): boolean =>
  record.Arrow === ArrowType.Stop &&
  record.Type !== MarchType.Muster &&
  record.End.X === X &&
  record.End.Y === Y;

/** Allies' armies that guard a city. */
export const helpersIn = (world: World, { Pos }: WorldMapData): March[] =>
  [...world.marches.values()].filter((march) => march.record.Type === MarchType.Help && standsAt(march, Pos));

export const soldiersIn = (marches: readonly March[]): number =>
  marches.reduce((sum, { record }) => sum + (record.Info?.MArm ?? 0), 0);

/** Armies that are there or on their way, each for itself. */
export const boundFor = (world: World, { X, Y }: Point): March[] =>
  [...world.marches.values()].filter(
    ({ record }) =>
      record.Info &&
      record.Type !== MarchType.Muster &&
      record.Arrow !== ArrowType.Return &&
      record.End.X === X &&
      record.End.Y === Y,
  );

/** Stays at the target; without an end until it's called back. */
export function stay(world: World, march: March, until: Time, changes: Partial<MarchData> = {}): void {
  const { record } = march;
  // Who has come to a rally only waits.
  const isInRally = record.Type === MarchType.Muster;
  if (!isInRally) stopWarning(world, record);
  const Sec = until > 0 ? until - now() : 0;
  Object.assign(record, { Arrow: ArrowType.Stop, STime: now(), ETime: until, Sec, SpeedUp: [] }, changes);
  announce(world, march);
  if (isInRally) warn(world, record);
}

/** From where it is, with what it has won. */
export function turnHome(world: World, march: March, Items: ItemPair[] = march.record.Items ?? []): void {
  const { record } = march;
  const End = record.UPos ?? record.Sta;
  stopWarning(world, record);
  const Sta = record.Arrow === ArrowType.Stop ? record.End : placeOf(record);
  const Sec = rideFor(record.Type, Sta, End, speedOf(march));
  Object.assign(record, {
    Arrow: ArrowType.Return,
    Sta,
    End,
    STime: now(),
    ETime: now() + Sec,
    Sec,
    SpeedUp: [],
    Items,
  });
  // Its card shows what it brings, and from where.
  if (record.Collect) record.Collect = { ...record.Collect, Items };
  announce(world, march);
}

/** Who is driven off at sea has armies out: they come to where his city stands now. */
export function callTo(world: World, ruler: Player, UPos: Point): void {
  for (const march of world.marches.values()) {
    if (march.player !== ruler) continue;
    march.record.UPos = UPos;
    if (march.record.Arrow === ArrowType.Return) turnHome(world, march);
  }
}

/** Before a city leaves its place. */
export function dismissAll(world: World, city: WorldMapData): void {
  for (const helper of helpersIn(world, city)) turnHome(world, helper);
}

const GATHERED: { readonly [item: number]: Deed } = {
  [itemOf(TokenType.Gold)]: 'gatherGold',
  [itemOf(TokenType.Food)]: 'gatherFood',
  [itemOf(TokenType.Wood)]: 'gatherWood',
  [itemOf(TokenType.Iron)]: 'gatherIron',
};

function countGathered(world: World, player: Player, items: readonly ItemPair[]): void {
  for (const [item, amount] of items) {
    const deed = GATHERED[item];
    if (deed) world.did(player, deed, amount);
  }
}

export function finish(world: World, { record, player }: March): void {
  stopWarning(world, record);
  world.marches.delete(record.Id);
  if (player) {
    delete player.user.WorldMap.Marches?.[record.Id];
    const push = world.push(player);
    if (record.Info) comeHome(player, record.Info, push);
    if (record.Items?.length) earn(player, record.Items, push);
    if (record.TType === MapObjType.Resource) countGathered(world, player, record.Items ?? []);
  }
  world.tell('S2C_WMMarchDel', { Id: record.Id });
}

export const shortOf = (march: MarchData): MarchMsg => ({
  A: march.Id,
  B: march.Type,
  C: march.Arrow,
  D: march.Sta,
  E: march.End,
  F: march.STime,
  G: march.ETime,
  H: march.Sec,
  J: march.SpeedUp ?? [],
  K: march.Tiles,
  L: march.UId,
  N: march.UName,
  O: march.UHead,
  P: march.ULv,
  T: march.EndUId,
  U: march.EndGangId,
  Z: march.GangId,
  AA: march.GangCode,
  FF: march.TType,
  GG: march.TCId,
  Q: march.MCastle ?? 0,
  W: march.LId,
  X: march.MusterId,
  Y: march.MusterPos,
  EE: march.GangBagT,
});
