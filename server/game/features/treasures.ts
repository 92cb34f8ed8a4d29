// Treasures: maps lead to them, allies explore the place with provisions, then dig it out together, as long as it's known.
import { randomUUID } from 'node:crypto';
import type { Point } from '#protocol/common';
import { Item_Type } from '#protocol/records/item';
import { MapObjType, type TreasureData, type WorldMapData } from '#protocol/records/world';
import settings from '../../../content/settings/limits/treasures.json' with { type: 'json' };
import type { Answers } from '../answers';
import { kept, type Player } from '../players';
import { earn, pairsOf, pay } from '../purse';
import { demandedIn, grant, typeOfItem } from '../world/alliances/demands';
import { alliesOf } from '../world/alliances/members';
import { advance } from '../world/clock';
import { depart } from '../world/departures';
import {
  begin,
  donationsOf,
  knows,
  provide,
  Stage,
  seek,
  sharesIn,
  treasureRow,
  treasuresOf,
} from '../world/treasures';
import { homeWorldOf, type World, worldOf } from '../world/World';
import { offerIn } from './chat';
import type { Services } from './index';
import { reward } from './mail';

/** Kinds of the treasures that a player's maps lead to, one after the other. */
const FOUND = [1, 2, 1, 3] as const;
/** Ways from his city to them, in tiles: rows are a quarter as high as columns are wide. */
const WAYS = [
  [5, 12],
  [-5, 12],
  [5, -12],
  [-5, -12],
] as const;

const DONE = { Ret: 1 };
const REFUSED = { Ret: 0 };

/**
 * Turns go round the four ways: turn 5 takes the second, so a home at 100, 200 aims for 95, 212.
 * If there's no room, a place near the city itself is tried; without a home or room the answer is
 * undefined.
 */
function placeFor(world: World, { user }: Player, turn: number): Point | undefined {
  const home = user.WorldMap.Obj?.Pos;
  const [dx, dy] = WAYS[turn % WAYS.length] ?? [0, 0];
  return home && (world.roomNear({ X: home.X + dx, Y: home.Y + dy }, 1) ?? world.roomNear(home, 1));
}

export const everySecond = seek;

export function answers(services: Services): Answers {
  // The world goes through advance() before it's read, so a handler doesn't decide on a state that
  // time has already overtaken.
  const worldFor = (player: Player): World => advance(homeWorldOf(services, player));

  return {
    C2S_TreasureList(player) {
      // Filtered by player: the list holds what he knows of, not all that lies in the world.
      const known = Object.values(treasuresOf(worldFor(player))).filter((one) => knows(player, one));
      return { Ret: 1, TreasurMap: Object.fromEntries(known.map((one) => [one.Id, one])) };
    },

    /** The map stays in the bag until the treasure is dug out or lost. */
    C2S_UseTreasure(player, { Id }) {
      const world = worldFor(player);
      const { user } = player;
      const refused = { Ret: 0 } as { Ret: number; TreasureInfo: TreasureData };
      // ItemStr is the bag's key of the map that led to a treasure. As the map isn't taken from
      // the bag here, this comparison is what keeps it from leading to a second one.
      const isUsed = Object.values(treasuresOf(world)).some(
        ({ UserId, ItemStr }) => UserId === user.UserID && ItemStr === Id,
      );
      // The type is looked up from the bag's own entry; the request merely gives the key.
      const isMap = typeOfItem(user.Bags[Id]?.ProData[0] ?? 0) === Item_Type.TreasureM;
      if (!isMap || isUsed || player.abroad !== undefined) return refused;
      const memory = kept(player, 'maps', () => ({ used: 0 }));
      // Found before the turn is counted, so a try that finds no room uses up neither a way nor a
      // kind.
      const Pos = placeFor(world, player, memory.used);
      if (!Pos) return refused;
      const place: WorldMapData = {
        Id: `treasure_${randomUUID()}`,
        Type: MapObjType.Treasure,
        Pos,
        CId: FOUND[memory.used % FOUND.length] ?? 1,
      };
      // One counter drives both lists, and each has four entries: the first four maps give kinds
      // 1, 2, 1, 3 in four directions, and the fifth begins again with kind 1 on the first way.
      memory.used++;
      const treasure = begin(world, player, place, Id);
      reward(player, 'mail.treasure', pairsOf(treasureRow(place.CId)?.StartAward), world.push(player));
      return { Ret: 1, TreasureInfo: treasure };
    },

    /** One thing at a time, for a treasure that is being explored. */
    C2S_TreasureTS(player, { Pos, Cost }, push) {
      const world = worldFor(player);
      const refused = { Ret: 0, Award: [] };
      const place = world.at(Pos);
      // The place on the map and the treasure share one id, which leads from the position to the
      // provisions.
      const treasure = place && treasuresOf(world)[place.Id];
      const row = treasure && treasureRow(treasure.SId);
      if (!treasure || !row || treasure.State !== Stage.Explored || !sharesIn(player, treasure))
        return refused;
      // Just the first pair's item is read. Its amount is ignored: [[item, 9]] still pays and
      // provides one.
      const item = Cost[0]?.[0] ?? 0;
      const needed = row.TSCost.find(([id]) => id === item)?.[1] ?? 0;
      // A limit for each giver, beside the one for each provision below. It keeps a single ally
      // from bringing everything if the needs exceed UseNum.
      const mayGive = donationsOf(treasure, player.user.UserID) < settings.Treasure.UseNum;
      const given = treasure.TSCost?.find(([id]) => id === item)?.[1] ?? 0;
      // The payment stands last because it takes the item; whatever refuses must do so before it.
      // An item that isn't wanted has needed 0, and given 0 >= 0 refuses it.
      if (!mayGive || given >= needed || !pay(player, [[item, 1]], push)) return refused;
      const Award = provide(world, treasure, player, item);
      earn(player, Award, push);
      return { Ret: 1, Award };
    },

    /** What is given stands in the demand, whatever the request says. */
    C2S_TreasureSEx(player, { ExStr }, push) {
      const world = homeWorldOf(services, player);
      const line = offerIn(world, player, ExStr);
      const asker = world.citizen(line?.UserId);
      // 0 stands for no piece and leads to a refusal, as a missing line does.
      const piece = line ? demandedIn(line) : 0;
      // The asker himself is turned away before the payment, or he would pay a piece and get the
      // same one back.
      if (!line || !piece || !asker || asker === player || !pay(player, [[piece, 1]], push)) return REFUSED;
      // The asker is paid through his own push, since the one handed in belongs to the giver.
      earn(asker, [[piece, 1]], services.pushTo(asker));
      grant(line);
      // The giver's allies are all told which line is settled, as the demand may stand in the chat
      // of each.
      for (const ally of alliesOf(world, player.user.GangId))
        world.push(ally)('S2C_NChatInfoOut', { ChatIds: [], Others: [ExStr] });
      return DONE;
    },

    C2S_WMTreasure: (player, { Pos, Info }, push) => {
      const world = advance(worldOf(services, player));
      const target = world.at(Pos);
      // Until the provisions are complete, no army sets out: depart() is reached only at the
      // digging stage, and a refusal of its own ends in the same reply.
      const isDug = target && treasuresOf(world)[target.Id]?.State === Stage.Dug;
      return isDug && depart(world, player, Pos, Info, push) ? DONE : REFUSED;
    },
  };
}
