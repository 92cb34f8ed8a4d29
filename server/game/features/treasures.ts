// Treasures that an alliance has found: its members dig for them, as long as the place is known.
import type { ById, ItemPair, Result } from '#protocol/common';
import { MapObjType, MarchType, type TreasureData, type WorldMapData } from '#protocol/records/world';
import { worldTables } from '../../../content/world/tables';
import type { Answers } from '../answers';
import { kept, now, type Player } from '../players';
import { nearestAlliance } from '../world/alliances';
import { ARRIVALS, ENDS, holderOf } from '../world/arrivals';
import { advance } from '../world/clock';
import { depart, MARCHES } from '../world/departures';
import { stay, turnHome } from '../world/marches';
import { reportGathering } from '../world/reports';
import { type March, type World, worldOf, worldsOf } from '../world/World';
import type { Services } from './index';

const DAY = 86_400;
/** Dug a second by each soldier. */
const PACE = 0.1;
const MOST_TROOPS = 500;
/** What must be dug for one. */
const A_CHEST = 1000;
const REST = 1800;
const GONE = 2;
const SECOND = 1000;

const DONE: Result = { Ret: 1 };
const REFUSED: Result = { Ret: 0 };

const rowOf = ({ CId }: WorldMapData) => worldTables.Treasure.find(({ Id }) => Id === CId);

/** It belongs to the alliance that lives nearest. */
const treasureAt = (place: WorldMapData): TreasureData => ({
  ...{ Id: place.Id, SId: place.CId, UserId: 0, UserName: '', ItemStr: '', Pos: place.Pos },
  ...{ GangId: nearestAlliance(place.Pos).Id, State: 1, ETime: now() + DAY, Wa: rowOf(place)?.Wa ?? 0 },
  ...{ SecWa: 0, Arms: 0, MaxArms: MOST_TROOPS, UserMap: {} },
});

const placesIn = ({ land }: World): WorldMapData[] =>
  land.all().filter(({ Type }) => Type === MapObjType.Treasure);

const treasuresOf = (world: World): ById<TreasureData> =>
  kept(world, 'treasures', () => Object.fromEntries(placesIn(world).map((one) => [one.Id, treasureAt(one)])));

/** Where one was dug out or lost, the next is found. */
function seek(world: World): void {
  const all = treasuresOf(world);
  for (const place of placesIn(world)) {
    const known = all[place.Id];
    const isWanted = known && (known.ETime > now() || Object.keys(known.UserMap ?? {}).length > 0);
    if (isWanted) continue;
    const found = treasureAt(place);
    all[place.Id] = found;
    tell(world, found);
  }
}

const paceOf = ({ record }: March): number => PACE * (record.Info?.MArm ?? 0);

/** `Do`: 2 when it's gone. */
function tell(world: World, treasure: TreasureData, Do = 0): void {
  for (const player of world.players)
    if (player.user.GangId === treasure.GangId)
      world.push(player)('S2C_NTreasureInfo', { TreasureInfo: treasure, Do });
}

MARCHES[MapObjType.Treasure] = MarchType.Treasure;

ARRIVALS[MapObjType.Treasure] = (world, march, target) => {
  const treasure = treasuresOf(world)[target.Id];
  if (!treasure || treasure.GangId !== march.record.GangId || holderOf(world, target)) {
    turnHome(world, march);
    return;
  }
  const SecWa = paceOf(march);
  stay(world, march, now() + Math.max(1, Math.ceil(treasure.Wa / Math.max(PACE, SecWa))));
  const { UId: UserId, GangId, Id } = march.record;
  const digger = { UserId, GangId, MarchesLog: { [Id]: 1 as const }, STime: now(), SecWa };
  treasure.UserMap = { [UserId]: { ...digger, Arms: march.record.Info?.MArm ?? 0, LogWa: 0 } };
  tell(world, treasure);
};

ENDS[MapObjType.Treasure] = (world, march, target) => {
  const treasure = treasuresOf(world)[target.Id];
  const row = rowOf(target);
  if (!treasure || !row) {
    turnHome(world, march);
    return;
  }
  const dug = Math.min(treasure.Wa, (now() - march.record.STime) * paceOf(march));
  const chests = Math.floor(dug / A_CHEST);
  treasure.Wa = Math.round(treasure.Wa - dug);
  treasure.UserMap = {};
  const isGone = treasure.Wa <= 0;
  tell(world, treasure, isGone ? GONE : 0);
  if (isGone) {
    world.remove(target, REST);
    delete treasuresOf(world)[target.Id];
  }
  const spoils: ItemPair[] = chests > 0 ? [[row.WaAwardItemId, chests]] : [];
  reportGathering(world, march, target, spoils);
  turnHome(world, march, spoils);
};

export function answers(services: Services): Answers {
  setInterval(() => {
    for (const world of worldsOf(services).values()) seek(world);
  }, SECOND).unref();

  const worldFor = (player: Player): World => {
    const world = worldOf(services, player);
    advance(world);
    return world;
  };

  return {
    C2S_TreasureList(player) {
      const own = Object.values(treasuresOf(worldFor(player))).filter(
        ({ GangId }) => GangId === player.user.GangId,
      );
      return { Ret: 1, TreasurMap: Object.fromEntries(own.map((one) => [one.Id, one])) };
    },
    C2S_WMTreasure: (player, { Pos, Info }, push) =>
      depart(worldFor(player), player, Pos, Info, push) ? DONE : REFUSED,
  };
}
