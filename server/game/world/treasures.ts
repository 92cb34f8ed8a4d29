// What becomes of treasures: found by a map or just lying there, explored, dug out by many armies at once, shared.
import type { ById, ItemPair } from '#protocol/common';
import {
  MapObjType,
  MarchType,
  type TreasureData,
  type TreasureDataInUser,
  type WorldMapData,
} from '#protocol/records/world';
import { worldTables } from '../../../content/world/tables';
import { reward } from '../features/mail';
import { kept, now, type Player } from '../players';
import { pairsOf, takeFrom } from '../purse';
import { nearestAlliance } from './alliances/alliances';
import { ARRIVALS, ENDS } from './arrivals';
import { MARCHES } from './departures';
import { driveOut } from './fights';
import { announce, standsAt, stay, turnHome } from './marches';
import { reportGathering } from './reports';
import { turnBack } from './turnBack';
import type { March, World } from './World';

const DAY = 86_400;
/** Dug a second by each soldier. */
const PACE = 0.1;
const MOST_TROOPS = 500;
/** For so much that somebody has dug he gets one. */
const A_CHEST = 1000;
/** Seconds until the next one lies where nobody needed a map. */
const REST = 1800;
const GONE = 2;

/** `State` */
export const enum Stage {
  Explored = 0,
  Dug = 1,
}

export const treasureRow = (id: number) => worldTables.Treasure.find(({ Id }) => Id === id);

/** It belongs to the alliance that lives nearest. */
const lyingAt = (place: WorldMapData): TreasureData => ({
  Id: place.Id,
  SId: place.CId,
  UserId: 0,
  UserName: '',
  ItemStr: '',
  Pos: place.Pos,
  GangId: nearestAlliance(place.Pos).Id,
  State: Stage.Dug,
  ETime: now() + DAY,
  Wa: treasureRow(place.CId)?.Wa ?? 0,
  SecWa: 0,
  Arms: 0,
  MaxArms: MOST_TROOPS,
  UserMap: {},
});

const placesIn = ({ land }: World): WorldMapData[] =>
  land.all().filter(({ Type }) => Type === MapObjType.Treasure);

export const treasuresOf = (world: World): ById<TreasureData> =>
  kept(world, 'treasures', () => Object.fromEntries(placesIn(world).map((one) => [one.Id, lyingAt(one)])));

// ---- who knows of it ---------------------------------------------------------------------------------------------------

/** He has found it, or somebody of his alliance. */
export const sharesIn = ({ user }: Player, { UserId, GangId }: TreasureData): boolean =>
  UserId === user.UserID || (GangId > 0 && GangId === user.GangId);

/** Digging is seen from afar. */
export const knows = (player: Player, treasure: TreasureData): boolean =>
  treasure.State === Stage.Dug || sharesIn(player, treasure);

/** `Do`: 2 when it's gone. */
function tell(world: World, TreasureInfo: TreasureData, Do = 0): void {
  for (const player of world.players)
    if (knows(player, TreasureInfo)) world.push(player)('S2C_NTreasureInfo', { TreasureInfo, Do });
}

// ---- exploring ---------------------------------------------------------------------------------------------------------

/** A map has led the player there. */
export function begin(world: World, { user }: Player, place: WorldMapData, map: string): TreasureData {
  const found: TreasureData = {
    ...lyingAt(place),
    UserId: user.UserID,
    UserName: user.Name,
    GangId: user.GangId,
    ItemStr: map,
    State: Stage.Explored,
    TSCost: [],
  };
  treasuresOf(world)[place.Id] = found;
  tell(world, found);
  world.put(place);
  return found;
}

/** Whoever has a part in it has one entry. */
function entryOf(treasure: TreasureData, { UserID, GangId }: Player['user']): TreasureDataInUser {
  treasure.UserMap ??= {};
  const known = treasure.UserMap[UserID];
  if (known) return known;
  const entry = { UserId: UserID, GangId, TSCost: [], STime: now(), SecWa: 0, Arms: 0, LogWa: 0 };
  treasure.UserMap[UserID] = entry;
  return entry;
}

function count(items: ItemPair[], item: number): void {
  const known = items.find(([id]) => id === item);
  if (known) known[1]++;
  else items.push([item, 1]);
}

export const donationsOf = ({ UserMap }: TreasureData, user: number): number =>
  (UserMap?.[user]?.TSCost ?? []).reduce((sum, [, amount]) => sum + amount, 0);

/** The last thing that is needed opens the ground. Gives what the donor has earned; others find theirs in their mail. */
export function provide(world: World, treasure: TreasureData, donor: Player, item: number): ItemPair[] {
  const row = treasureRow(treasure.SId);
  const entry = entryOf(treasure, donor.user);
  treasure.TSCost ??= [];
  entry.TSCost ??= [];
  count(treasure.TSCost, item);
  count(entry.TSCost, item);
  const given = new Map(treasure.TSCost);
  const isDone = row?.TSCost.every(([id = 0, needed = 0]) => (given.get(id) ?? 0) >= needed) ?? false;
  const spoils = pairsOf(row?.TSAward);
  if (isDone) {
    Object.assign(treasure, { State: Stage.Dug, ETime: now() + DAY });
    for (const { UserId } of Object.values(treasure.UserMap ?? {})) {
      const helper = world.citizen(UserId);
      if (helper && helper !== donor) reward(helper, 'mail.treasure', spoils, world.push(helper));
    }
  }
  tell(world, treasure);
  return isDone ? spoils : [];
}

// ---- digging -----------------------------------------------------------------------------------------------------------

const diggersAt = (world: World, place: { Pos: WorldMapData['Pos'] }): March[] =>
  [...world.marches.values()].filter(
    (march) => march.record.Type === MarchType.Treasure && standsAt(march, place.Pos),
  );

/** What is still in the ground, once all have written down what they've dug so far. */
function settle(treasure: TreasureData): number {
  const until = Math.min(now(), treasure.ETime);
  let left = treasure.Wa;
  for (const entry of Object.values(treasure.UserMap ?? {})) {
    entry.LogWa += Math.max(0, until - entry.STime) * entry.SecWa;
    entry.STime = now();
    left -= entry.LogWa;
  }
  return left;
}

/** Armies have come or gone: how fast it goes now, and when they'll be done. */
function reckon(world: World, treasure: TreasureData): void {
  const left = settle(treasure);
  const marches = diggersAt(world, treasure);
  for (const entry of Object.values(treasure.UserMap ?? {})) {
    Object.assign(entry, { Arms: 0, SecWa: 0 });
    delete entry.MarchesLog;
  }
  let room = treasure.MaxArms;
  for (const { record, player } of marches) {
    if (!player) continue;
    const entry = entryOf(treasure, player.user);
    const digging = Math.min(room, record.Info?.MArm ?? 0);
    room -= digging;
    entry.Arms += digging;
    entry.SecWa += digging * PACE;
    entry.MarchesLog = { ...entry.MarchesLog, [record.Id]: 1 };
  }
  treasure.Arms = treasure.MaxArms - room;
  treasure.SecWa = treasure.Arms * PACE;
  const ends = now() + Math.max(1, Math.ceil(left / Math.max(PACE, treasure.SecWa)));
  for (const march of marches) {
    const ETime = Math.min(ends, treasure.ETime);
    Object.assign(march.record, { ETime, Sec: ETime - march.record.STime });
    announce(world, march);
  }
  tell(world, treasure);
}

/** Everybody goes home with what he has dug; who has left before finds it in his mail. */
function end(world: World, treasure: TreasureData): void {
  const isDugOut = settle(treasure) < 1;
  const row = treasureRow(treasure.SId);
  const place = placesIn(world).find(({ Id }) => Id === treasure.Id);
  const marches = diggersAt(world, treasure);
  for (const { UserId, LogWa } of Object.values(treasure.UserMap ?? {})) {
    const chests = Math.max(Math.floor(LogWa / A_CHEST), isDugOut && LogWa > 0 ? 1 : 0);
    const spoils: ItemPair[] = row && chests > 0 ? [[row.WaAwardItemId, chests]] : [];
    const [first, ...others] = marches.filter(({ record }) => record.UId === UserId);
    const player = world.citizen(UserId);
    if (first && place) reportGathering(world, first, place, spoils);
    else if (player && chests > 0) reward(player, 'mail.treasure', spoils, world.push(player));
    if (first) turnHome(world, first, spoils);
    for (const other of others) turnHome(world, other, []);
  }
  const finder = world.citizen(treasure.UserId);
  if (finder) takeFrom(finder, treasure.ItemStr, 1, world.push(finder));
  delete treasuresOf(world)[treasure.Id];
  tell(world, treasure, GONE);
  if (place) world.remove(place, treasure.UserId > 0 ? undefined : REST);
}

/** Those whose time is up are lost; where one lay, the next is found. */
export function seek(world: World): void {
  const all = treasuresOf(world);
  for (const treasure of Object.values(all)) if (treasure.ETime <= now()) end(world, treasure);
  for (const place of placesIn(world)) {
    if (all[place.Id]) continue;
    const found = lyingAt(place);
    all[place.Id] = found;
    tell(world, found);
  }
}

MARCHES[MapObjType.Treasure] = MarchType.Treasure;

/** Armies of other alliances are fought for it. */
ARRIVALS[MapObjType.Treasure] = (world, march, target) => {
  const treasure = treasuresOf(world)[target.Id];
  const { GangId, UId } = march.record;
  const isFoe = ({ record }: March): boolean =>
    record.UId !== UId && !(GangId > 0 && record.GangId === GangId);
  const foes = diggersAt(world, target).filter(isFoe);
  if (treasure?.State !== Stage.Dug) turnBack(world, march, 'gone');
  else if (driveOut(world, march, target, foes, null)) {
    if (foes.length > 0) reckon(world, treasure);
    if (treasure.Arms >= treasure.MaxArms) turnBack(world, march, 'full');
    else {
      stay(world, march, treasure.ETime);
      reckon(world, treasure);
    }
  }
};

ENDS[MapObjType.Treasure] = (world, march, target) => {
  const treasure = treasuresOf(world)[target.Id];
  if (treasure && (settle(treasure) < 1 || treasure.ETime <= now())) {
    end(world, treasure);
    return;
  }
  turnHome(world, march);
  if (treasure) reckon(world, treasure);
};
