// What an army does at its target: it fights, gathers, digs, looks around or pitches its tents.
import type { ItemPair } from '#protocol/common';
import type { AttributeName } from '#protocol/records/battle';
import { Item_Type, TokenType } from '#protocol/records/item';
import {
  CollectType,
  MapObjType,
  type MarchCollect,
  MarchType,
  type WorldMapData,
} from '#protocol/records/world';
import settings from '../../../content/settings/limits/world.json' with { type: 'json' };
import { TENTS } from '../../../content/world/looks';
import { PIRATE, worldTables } from '../../../content/world/tables';
import type { Push } from '../answers';
import { troops } from '../city/rows';
import { storeSafely } from '../city/warehouse';
import { kept, now, type Player } from '../players';
import { itemOf, pairsOf, plunder } from '../purse';
import { cityAtHome } from './absence';
import { discover, seeThrough } from './adventures';
import { typeOfItem } from './alliances/demands';
import { armedBy, armyOf, attributesFor, woundGuards } from './armies';
import { captiveFrom, jailOf, offerCaptive, setFree, tellCaptivity } from './captives';
import { changeCity } from './changeCity';
import { isAllys } from './departures';
import { defendersOf, defending, fight, free, garrison, heldBy, holderOf, isAllied } from './fights';
import { standsAt, stay, turnHome } from './marches';
import { type Force, guarding, helping, reportBattle, reportGathering, reportScouting } from './reports';
import { isInMist } from './shields';
import { explain, turnBack } from './turnBack';
import type { March, World } from './World';
import { breach } from './walls';

const MINUTE = 60;
const HOUR = 3600;
/** Seconds until bandits are back, and an emptied field bears again. */
const REST = { bandits: 90, field: 600, ruins: 600, camp: 900 };
/** Seconds that a beaten city burns, and that other rulers are left alone then. */
const FIRE = 600;
const PEACE = 900;
/** Share of a beaten player's resources that is carried off. */
const SPOILS = 0.05;

const COLLECTED: Partial<Record<CollectType, TokenType>> = {
  [CollectType.Food]: TokenType.Food,
  [CollectType.Wood]: TokenType.Wood,
  [CollectType.Iron]: TokenType.Iron,
  [CollectType.Gold]: TokenType.Gold,
};

export const spoilsOf = (drop: number): ItemPair[] =>
  pairsOf(worldTables.dropItem.find(({ Id }) => Id === drop)?.Reward);

export type Arrival = (world: World, march: March, target: WorldMapData) => void;

const hunt: Arrival = (world, march, target) => {
  const row = worldTables.WorldMapMonster.find(({ Id }) => Id === target.CId);
  const guards = armyOf(pairsOf(row?.Arms));
  const wins = fight(world, march, target, guards);
  const spoils = wins ? spoilsOf(row?.DropId ?? 0) : [];
  const { player } = march;
  if (wins && player) world.remove(target, REST.bandits);
  if (wins && row && row.Type < PIRATE)
    for (const winner of [march, ...(march.company ?? [])])
      if (winner.player) seeThrough(world, winner.player);
  if (wins && player && row && row.Type < PIRATE && row.Level > player.user.MonsterLv) {
    player.user.MonsterLv = row.Level;
    world.push(player)('S2C_MonsterLv', { MonsterLv: row.Level });
  }
  reportBattle(world, march, target, [guarding(target, guards)], wins, spoils);
  turnHome(world, march, spoils);
};

/** What the warehouse has room for stays there. */
export function loot(player: Player, push: Push): ItemPair[] {
  storeSafely(player, push);
  return [TokenType.Gold, TokenType.Food, TokenType.Wood].map((type) => plunder(player, type, SPOILS, push));
}

/** Who has fought together has equal parts of it. */
const partOf = (spoils: readonly ItemPair[], { company = [] }: March): ItemPair[] =>
  spoils.map(([item, amount]) => [item, Math.floor(amount / (1 + company.length))]);

/** He may have become one on their way. */
function spares(world: World, march: March, target: WorldMapData): boolean {
  const isFriend = isAllys(world, march.record.GangId, target);
  if (isFriend) turnBack(world, march, 'ally');
  return isFriend;
}

const storm: Arrival = (world, march, target) => {
  if (spares(world, march, target)) return;
  const { owner, own, helpers, all: guards } = defendersOf(world, target);
  if ((owner?.user.CoverTime ?? target.Time ?? 0) > now()) {
    turnBack(world, march, 'shielded');
    return;
  }
  const wins = fight(world, march, target, guards);
  if (owner) woundGuards(owner, own, world.push(owner));
  if (wins) for (const helper of helpers) turnHome(world, helper);
  const lost = wins && owner ? loot(owner, world.push(owner)) : [];
  const found = wins && !owner ? spoilsOf(worldTables.WorldMapMonster[0]?.DropId ?? 0) : [];
  const spoils = owner ? partOf(lost, march) : found;
  if (wins) {
    const Fire = now() + FIRE;
    changeCity(world, target, owner ? { Fire } : { Fire, Time: now() + PEACE });
  }
  const { player } = march;
  const captive = wins && player ? captiveFrom(player, target) : undefined;
  const forces = [{ ...guarding(target, own, owner), lost }, ...helping(helpers)];
  const mail = reportBattle(world, march, target, forces, wins, spoils, captive);
  if (player && captive) offerCaptive(world, player, captive, mail);
  turnHome(world, march, spoils);
  if (world.onBattle) world.onBattle(march, target, wins);
  else if (wins) breach(world, target.Pos, march.record.UName);
};

/** Whoever frees an ally fights those who guard him. */
const rescue: Arrival = (world, march, target) => {
  const jail = jailOf(world, target.UId ?? 0);
  if (!jail) explain(world, march, 'free');
  else {
    const { captor, prison, guards } = jail;
    const his = cityAtHome(captor);
    const wins = fight(world, march, target, armedBy(captor, guards), his);
    reportBattle(world, march, target, [guarding(his, guards, captor)], wins);
    if (wins) setFree(world, captor, prison, march.record.UName);
    else tellCaptivity(world, captor, prison);
  }
  turnHome(world, march);
};

/** Ten-thousandths. */
const WHOLE = 10_000;

/** How much of it an army can carry: what its ruler was promised when he planned the march. */
export function loadOf({ record, player }: March, type: number): number {
  const carried = (record.Info?.Plan ?? []).reduce(
    (sum, { Arm }) => sum + (troops(Arm.CId)?.Weight ?? 0) * (Arm.Alive ?? 0),
    0,
  );
  const more = (player?.user.Attr.Weight ?? 0) / WHOLE;
  return Math.floor((carried * (1 + more)) / (settings.Collection.Weight[type] || 1));
}

/** What makes armies gather a kind faster, beside what counts for all. Income of gold is that of houses. */
const FASTER: Partial<Record<number, readonly AttributeName[]>> = {
  [CollectType.Food]: ['Food', 'FoodSpeed'],
  [CollectType.Wood]: ['Wood', 'WoodSpeed'],
  [CollectType.Iron]: ['Iron', 'IronSpeed'],
  [CollectType.Gold]: ['GoldSpeed'],
};

/** A second, of what fields of a kind yield in an hour. */
export function gatheringSpeed({ player, record }: March, type: number, yielded: number): number {
  const attributes = player ? attributesFor(player, record.Info) : {};
  const names: readonly AttributeName[] = ['ResSpeed', ...(FASTER[type] ?? [])];
  const more = names.reduce((sum, name) => sum + (attributes[name] ?? 0), 0);
  return (yielded / HOUR) * (1 + more / WHOLE);
}

export const collectedItem = (type: number): number =>
  itemOf(COLLECTED[type as CollectType] ?? TokenType.Food);

const fieldOf = ({ CId }: WorldMapData) => worldTables.WorldMapResource.find(({ Id }) => Id === CId);

const gather: Arrival = (world, march, target) => {
  const field = fieldOf(target);
  const holder = holderOf(world, target);
  if (holder && isAllied(holder, march)) {
    turnBack(world, march, 'held');
    return;
  }
  if (holder) {
    const wins = fight(world, march, target, holder.record.Info ?? {});
    reportBattle(world, march, target, helping([holder]), wins);
    if (!wins) {
      turnHome(world, march);
      return;
    }
    leave(world, holder);
  }
  const place = world.land.objects.get(target.Id);
  if (!field || !place) {
    turnHome(world, march);
    return;
  }
  const Speed = gatheringSpeed(march, field.Type, field.Value);
  const amount = Math.min(loadOf(march, field.Type), place.Castle ?? 0);
  stay(world, march, now() + Math.max(1, Math.ceil(amount / Speed)), {
    Collect: { Type: 0, CId: target.CId, Speed, Time: now(), Num: 0 },
  });
  world.put(heldBy(world, place, march));
};

/** Who camps there is driven off; nobody takes his place. */
const raid: Arrival = (world, march, target) => {
  if (spares(world, march, target)) return;
  const holder = holderOf(world, target);
  const guards = holder?.record.Info ?? garrison(target.MLv ?? 1);
  const wins = fight(world, march, target, guards);
  reportBattle(world, march, target, defending(target, guards, holder ? [holder] : []), wins);
  if (wins && holder) leave(world, holder);
  else if (wins) world.remove(target, REST.camp);
  turnHome(world, march);
};

/** Ruins are searched for as long as the player has chosen. */
const dig: Arrival = (world, march) => {
  const times = searchTimes(march);
  const minutes = settings.Ruins.Time[times[march.record.Id] ?? 0] ?? 0;
  stay(world, march, now() + minutes * MINUTE);
};

/** By march: which of the times. */
export const searchTimes = ({ player }: March): Record<string, number> =>
  player ? kept(player, 'ruins', () => ({})) : {};

/** By what stands there; other files add theirs. */
export const ARRIVALS: Partial<Record<MapObjType, Arrival>> = {
  [MapObjType.Monster]: hunt,
  [MapObjType.Player]: storm,
  [MapObjType.Resource]: gather,
  [MapObjType.Ruins]: dig,
  [MapObjType.Camp]: raid,
};

function cityForces(world: World, city: WorldMapData): Force[] {
  const { owner, own, helpers } = defendersOf(world, city);
  return [guarding(city, own, owner), ...helping(helpers)];
}

/** Armies that hold the place, or else its own guards. */
function standing(world: World, target: WorldMapData): Force[] {
  const armies = [...world.marches.values()].filter(
    (march) => march.record.Info && standsAt(march, target.Pos),
  );
  return armies.length > 0 ? helping(armies) : [guarding(target, garrison(target.MLv ?? 1))];
}

/** Seconds that other rulers gather. They leave the fields as full as they were, and bandits alive. */
const BUSY = 120;

function passBy(world: World, march: March, found: WorldMapData | undefined): void {
  // A city may have moved there.
  const target = found?.Type === march.record.TType ? found : undefined;
  const gathers = march.record.Type === MarchType.Collection;
  if (target && gathers && !holderOf(world, target)) {
    march.record.Info = garrison(fieldOf(target)?.Level ?? 1);
    stay(world, march, now() + BUSY);
    world.put(heldBy(world, target, march), true);
    return;
  }
  if (target && !gathers) world.tell('S2C_WMAttackAnim', { Ret: 1, Id: [march.record.Id], Obj: target });
  turnHome(world, march);
}

/** By what the army has come for, whatever stands there. */
export const PURPOSES: Partial<Record<MarchType, Arrival>> = { [MarchType.Capture]: rescue };

/** Who meets there fights as strong as he is now. */
function armAll(world: World, march: March): void {
  const { company = [], record } = march;
  const standing = [...world.marches.values()].filter((other) => standsAt(other, record.End));
  for (const { player, own, record: one } of [march, ...company, ...standing])
    if (player) armedBy(player, own ?? one.Info ?? {});
}

export function arrive(world: World, march: March): void {
  const { record } = march;
  armAll(world, march);
  const target = world.at(record.End);
  if (!march.player) {
    const purpose = target && PURPOSES[record.Type];
    if (purpose) purpose(world, march, target);
    else passBy(world, march, target);
    return;
  }
  if (record.Type === MarchType.Probe) {
    if (discover(world, march.player, record.End)) turnHome(world, march);
    else turnBack(world, march, 'gone');
    return;
  }
  if (record.Type === MarchType.Camp && !target) {
    const { Id, End } = record;
    const Power = march.player.user.Power.Sum;
    const camp = { Id: `camp_${Id}`, Type: MapObjType.Camp, CId: TENTS, Pos: End, Power };
    // A city covers more than the tile that it's found at.
    if (!world.hasRoom(camp)) {
      turnBack(world, march, 'taken');
      return;
    }
    stay(world, march, 0);
    world.put(heldBy(world, camp, march));
    return;
  }
  // A city may have moved away; what changes hands is fought for.
  const isCity = record.TType === MapObjType.Player;
  const isSame = target?.Type === record.TType && (!isCity || (target.UId ?? 0) === record.EndUId);
  const arrival = PURPOSES[record.Type] ?? ARRIVALS[record.TType];
  const owner = isSame && isCity ? world.ownerOf(target) : undefined;
  if (record.Type === MarchType.Look && owner && isInMist(owner)) turnBack(world, march, 'misty');
  else if (isSame && record.Type === MarchType.Look) {
    reportScouting(world, march, target, isCity ? cityForces(world, target) : standing(world, target));
    turnHome(world, march);
  } else if (isSame && arrival) arrival(world, march, target);
  else if (record.Type === MarchType.Camp && target) turnBack(world, march, 'taken');
  else turnBack(world, march, isCity ? 'moved' : 'gone');
}

/** Torn maps lie deep: who digs for hours finds one piece. All other things are more, the longer it takes. */
const DEEP = 3;
function foundIn(rounds: number, [item, amount]: ItemPair): ItemPair[] {
  if (typeOfItem(item) !== Item_Type.TreasureS) return [[item, amount * rounds]];
  return rounds < DEEP ? [] : [[item, amount]];
}

function endSearch(world: World, march: March, target: WorldMapData): void {
  const { record } = march;
  const times = searchTimes(march);
  const spoils = spoilsOf(worldTables.WorldMapRuins.find(({ Id }) => Id === target.CId)?.DropId ?? 0);
  const isDone = record.ETime <= now();
  const rounds = 1 + (times[record.Id] ?? 0);
  const items = isDone ? spoils.flatMap((item) => foundIn(rounds, item)) : [];
  delete times[record.Id];
  if (isDone) world.remove(target, REST.ruins);
  reportGathering(world, march, target, items);
  turnHome(world, march, items);
}

/** Helpers have made it faster on the way. */
export const gatheredBy = ({ Num = 0, Time = now(), Speed = 0 }: MarchCollect): number =>
  Math.round(Num + (now() - Time) * Speed);

function endGathering(world: World, march: March, target: WorldMapData): void {
  const { Collect } = march.record;
  const field = fieldOf(target);
  if (!Collect || !field) {
    turnHome(world, march);
    return;
  }
  const left = target.Castle ?? 0;
  const amount = Math.min(left, gatheredBy(Collect));
  if (amount < left) world.put({ ...free(target), Castle: left - amount });
  else world.remove({ ...free(target), Castle: field.GetMax }, REST.field);
  const items: ItemPair[] = amount > 0 ? [[collectedItem(field.Type), amount]] : [];
  reportGathering(world, march, target, items);
  turnHome(world, march, items);
}

/** What ends a stay. */
export const ENDS: Partial<Record<MapObjType, Arrival>> = {
  [MapObjType.Resource]: endGathering,
  [MapObjType.Ruins]: endSearch,
  [MapObjType.Camp](world, march, target) {
    world.remove(target);
    turnHome(world, march);
  },
};

/** Ends a stay, also before its time. */
export function leave(world: World, march: March): void {
  const target = world.at(march.record.End);
  const end = march.player && target && ENDS[target.Type];
  if (end) {
    end(world, march, target);
    return;
  }
  if (!march.player && target) world.put(free(target), true);
  turnHome(world, march);
}
