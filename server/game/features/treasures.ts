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
import { type March, type World, worldOf } from '../world/World';
import type { Services } from './index';

const DAY = 86_400;
/** Dug a second by each soldier. */
const PACE = 0.1;
const MOST_TROOPS = 500;
/** What must be dug for one. */
const A_CHEST = 1000;
const REST = 1800;

const DONE: Result = { Ret: 1 };
const REFUSED: Result = { Ret: 0 };

const rowOf = ({ CId }: WorldMapData) => worldTables.Treasure.find(({ Id }) => Id === CId);

/** It belongs to the alliance that lives nearest. */
const treasureAt = (place: WorldMapData): TreasureData => ({
  ...{ Id: place.Id, SId: place.CId, UserId: 0, UserName: '', ItemStr: '', Pos: place.Pos },
  ...{ GangId: nearestAlliance(place.Pos).Id, State: 1, ETime: now() + DAY, Wa: rowOf(place)?.Wa ?? 0 },
  ...{ SecWa: 0, Arms: 0, MaxArms: MOST_TROOPS, UserMap: {} },
});

/** Where one is lost, the next is found. */
function treasuresOf(world: World): ById<TreasureData> {
  const all = kept(world, 'treasures', (): ById<TreasureData> => ({}));
  for (const place of world.land.all()) {
    if (place.Type !== MapObjType.Treasure) continue;
    const known = all[place.Id];
    const isLost = known && known.ETime <= now() && Object.keys(known.UserMap ?? {}).length === 0;
    if (!known || isLost) all[place.Id] = treasureAt(place);
  }
  return all;
}

const paceOf = ({ record }: March): number => PACE * (record.Info?.MArm ?? 0);

function tell(world: World, treasure: TreasureData): void {
  for (const player of world.players)
    if (player.user.GangId === treasure.GangId)
      world.push(player)('S2C_NTreasureInfo', { TreasureInfo: treasure, Do: 0 });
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
  tell(world, treasure);
  if (treasure.Wa <= 0) {
    world.remove(target, REST);
    treasure.Wa = row.Wa;
  }
  const spoils: ItemPair[] = chests > 0 ? [[row.WaAwardItemId, chests]] : [];
  reportGathering(world, march, target, spoils);
  turnHome(world, march, spoils);
};

export function answers(services: Services): Answers {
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
