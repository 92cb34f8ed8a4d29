// Who has come how far on the expedition, who took a famous checkpoint first, and with which line-up.
import type { ById } from '#protocol/common';
import type { BattleInfo, PVPBattleInfo } from '#protocol/records/battle';
import type { EquipSlotData, Item } from '#protocol/records/item';
import type { RankData } from '#protocol/records/player';
import { MapObjType, type WorldMapData } from '#protocol/records/world';
import type { Answers } from '../../answers';
import { rulersArmy } from '../../battle/rulers';
import { kept, now, type Player } from '../../players';
import { earn } from '../../purse';
import { homeWorldOf, type World } from '../../world/World';
import type { Services } from '../index';
import { checkpoint, famous, readPairs } from './checkpoints';

/**
 * Ranks the players of a world together with the rulers whom nobody plays, and derives from that
 * ranking who took the famous checkpoints first. A victory passes through takeFame, which notes
 * its time and then fills in the names; queries fill them in as well, so the record catches up
 * whenever somebody looks. The names are kept with the world, while the last victory and the last
 * line-up are kept with the player. Line-ups of players and of unplayed rulers are brought into
 * the same form by shown().
 */
const ARMS = 3;
/** Who isn't among them reads "1000+". */
const LISTED = 1000;

// ---- how far everybody is ------------------------------------------------------------------------------------------------

/** Rulers whom nobody plays march on, too: by their level, and a little each day. */
const PACE = { start: 3, level: 5, day: 0.5 };
const DAY = 86_400;

/**
 * Computed anew at each call and stored nowhere. Ten days after the opening, a ruler of level 4
 * with UId 7 has reached 3 + (5 + 0.5 * 10) * 1 + 2 = 15.
 */
function reachedBy({ Lv = 1, UId = 0 }: WorldMapData, opened: number): number {
  const days = Math.floor((now() - opened) / DAY);
  return Math.floor(PACE.start + (PACE.level + PACE.day * days) * (Lv / 4) + (UId % 5));
}

const rulersOf = (world: World): WorldMapData[] =>
  world.land.all().filter(({ Type, UId, CId }) => Type === MapObjType.Player && UId && CId === 0);

/** When he took his last checkpoint; players of before only know since when their camp gathers. */
const lastVictory = (player: Player) =>
  kept(player, 'expeditionVictory', () => ({ at: player.user.Expedition.FastTime }));

/** The farthest first, of several the one who was there first. */
export function expeditionRanks(world: World, opened: number): RankData[] {
  // Who has taken no checkpoint yet isn't ranked.
  const players = world.citizens
    .filter(({ user }) => user.Expedition.CId > 0)
    .map((player) => ({ user: player.user, T: lastVictory(player).at }))
    .map(({ user, T }) => ({
      U: user.UserID,
      N: user.Name,
      H: user.Head,
      L: user.IdentityLv,
      I: user.Vip,
      V: user.Expedition.CId,
      G: user.GangId,
      J: user.GangName,
      C: user.GangCode,
      T,
    }));
  // Their time is made up from the UId and moves along with the clock: UId 9 took his last
  // checkpoint two days and an hour ago, whenever one asks.
  const rulers = rulersOf(world).map((ruler) => ({
    U: ruler.UId ?? 0,
    N: ruler.Name ?? '',
    H: ruler.Head ?? '',
    L: ruler.Lv ?? 1,
    I: 0,
    V: reachedBy(ruler, opened),
    G: ruler.Gang?.Id ?? 0,
    J: ruler.Gang?.Name ?? '',
    C: ruler.Gang?.Code ?? '',
    T: now() - ((ruler.UId ?? 0) % 7) * DAY - 3600,
  }));
  // At equal checkpoints the earlier victory leads, then the lower UserID, so the order doesn't
  // depend on how the lists were joined.
  return [...players, ...rulers].sort((a, b) => b.V - a.V || a.T - b.T || a.U - b.U).slice(0, LISTED);
}

// ---- the first conquerors --------------------------------------------------------------------------------------------------

type Conquerors = ById<{ Head: string; Name: string }>;

/** Whom nobody remembers was the farthest of all who are beyond. */
function conquerors(world: World, opened: number): Conquerors {
  // The kept object itself, so names written here or by takeFame last beyond the call.
  const taken = kept(world, 'expeditionFame', (): Conquerors => ({}));
  const [leader] = expeditionRanks(world, opened);
  // Names already there stay. With famous checkpoints at 10, 20 and 30 and a leader at 25, he gets
  // the first two where they are still free. In an empty world there is no leader and nothing is
  // added.
  for (const id of famous) if (leader && leader.V >= id) taken[id] ??= { Head: leader.H, Name: leader.N };
  return taken;
}

/**
 * Expects Expedition.CId to be raised already, since the ranking reads it.
 */
export function takeFame(world: World, opened: number, player: Player, id: number): void {
  const { user } = player;
  // Kept apart from FastTime, which moves with each collection from the camp. It is set before the
  // ranking below, which sorts by it.
  lastVictory(player).at = now();
  // Older gaps are filled first, so a famous checkpoint that the leader has already passed goes to
  // him and not to this player.
  const taken = conquerors(world, opened);
  if (famous.includes(id)) taken[id] ??= { Head: user.Head, Name: user.Name };
}

// ---- line-ups --------------------------------------------------------------------------------------------------------------

const lastArmy = (player: Player) => kept(player, 'expeditionArmy', (): BattleInfo => ({ GodId: 0 }));

/** With which he fights now, for whoever looks at the ranks. */
export function keepLineUp(player: Player, army: BattleInfo): void {
  // Written into the kept object, since a new one in its place would be lost.
  Object.assign(lastArmy(player), army);
}

function shown(
  { Name = '', Head = '', Hero = [], Plan = [], GodId }: BattleInfo,
  UId: number,
): PVPBattleInfo {
  // A skill holds its id and level in one number: 100305 is skill 1003 at level 5.
  return {
    Base: { UId, Name, Head },
    Hero: Hero.map(({ CId, Lv = 1, Star = 0, Skills = [] }) => ({
      Id: CId,
      Lv,
      Star,
      Skills: Skills.map((row) => ({ Id: Math.floor(row / 100), Lv: row % 100, Exp: 0 })),
    })),
    Plan: Plan.map(({ CId, Num }) => ({ Arm: { CId, Num } })),
    God: { CId: GodId },
  };
}

const NOBODY = { Ret: 0, Info: {}, College: { MaxNum: 0 } };
const MOST = 80;
/**
 * All three arms share this one array in the answer, so nobody may write into it.
 */
const NOTHING_WORN = [0, 1, 2].map(() => ({ Id: '', Power: 0, Enhance: 0, EnhanceExp: 0, Star: 0 }));

export const answers = (services: Services): Answers => {
  const { opened } = services.players;
  return {
    C2S_ExpeditionMingQuery: (player) => ({
      Ret: 1,
      MingAward: conquerors(homeWorldOf(services, player), opened),
    }),

    C2S_ExpeditionMingGet(player, { CId }, push) {
      const { Expedition } = player.user;
      Expedition.MingAward ??= {};
      const taken = Expedition.MingAward;
      // Whoever took the checkpoint, each player may claim its award once; it needs only a name in
      // the record.
      if (!conquerors(homeWorldOf(services, player), opened)[CId] || taken[CId])
        return { Ret: 0, CId, Items: [] };
      taken[CId] = 1;
      const Items = readPairs(checkpoint(CId)?.MingAward);
      earn(player, Items, push);
      return { Ret: 1, CId, Items };
    },

    C2S_ExpeditionRankQuery(asking, { UId }) {
      const world = homeWorldOf(services, asking);
      const player = world.citizen(UId);
      // Players come first. One who hasn't fought yet is shown with an empty line-up.
      if (player) {
        const { Attr, College } = player.user;
        return { Ret: 1, Info: { ...shown(lastArmy(player), UId), Attr }, College };
      }
      const ruler = rulersOf(world).find((one) => one.UId === UId);
      if (!ruler) return NOBODY;
      // A ruler's army grows with his reach: 40 checkpoints give 0.5, and from 80 on it stays at
      // 1.
      const { Info } = rulersArmy(ruler, Math.min(1, reachedBy(ruler, opened) / MOST));
      return { Ret: 1, Info: shown(Info, UId), College: { MaxNum: 0 } };
    },

    /** Only players wear anything. */
    C2S_GetEquipData(asking, { Type, Id, Flag }) {
      const player = Type === 1 ? homeWorldOf(services, asking).citizen(Id) : undefined;
      const Equips: EquipSlotData[][] =
        player?.user.EquipMod.Equips ?? Array.from({ length: ARMS }, () => NOTHING_WORN);
      const Bags: ById<Item> = {};
      // Sends along just the items that are worn; places without an item in the bags are skipped.
      for (const { Id: worn } of Equips.flat()) {
        const item = player?.user.Bags[worn];
        if (item) Bags[worn] = item;
      }
      return { Ret: 1, Flag, Bags, Equips };
    },
  };
};
