// The arena: its line-ups never lose a soldier, and who wins climbs.
import type { ArenaLog, ShowaArenaObj } from '#protocol/game/battle';
import type { BattleInfo, BattleInfoEx, PVPBattleInfo } from '#protocol/records/battle';
import { TokenType } from '#protocol/records/item';
import type { RankData } from '#protocol/records/player';
import limits from '../../../../content/settings/limits/arena.json' with { type: 'json' };
import type { Answers, Push } from '../../answers';
import { beginFight, endFight, REFUSED, sideOf } from '../../battle/fights';
import { powerOf, rulersArmy } from '../../battle/rulers';
import type { Done } from '../../deeds';
import { kept, now, type Player } from '../../players';
import { earn, itemOf, pay } from '../../purse';
import { homeWorldOf, type World } from '../../world/World';
import { capacityOf } from '../battle/battle';
import type { Services } from '../index';
import { climb, ladderOf, opponentsFor, rankOf } from './ladder';

/**
 * Lets players pick opponents from the ladder, fight them and move up. C2S_ArenaBattleEx checks
 * the request and begins a fight; C2S_ArenaBattleRet ends it by its token, and only then is an
 * attempt used, the ladder changed, both logs written and the points paid. Attempts are counted on
 * the user, while power, log and last army are kept per player and the ladder per world. follow
 * gives free attempts back as their times pass.
 */
const { ArenaNum, ArenaCost, CDTime } = limits.Arena;
const [[ITEM = 0, PRICE = 0] = []] = ArenaCost;
const POINTS = 20;
const KEPT_FIGHTS = 30;
const LISTED = 50;

interface Memory {
  /**
   * Sent along with the defence; while it is 0, the card shows the power worked out from the army.
   */
  power: number;
  log: ArenaLog[];
  /** With whom he has fought last. */
  attack?: BattleInfo;
}
/**
 * Callers write straight into the object returned, so it has to be the kept one and not a copy.
 */
const memory = (player: Player) => kept(player, 'arena', (): Memory => ({ power: 0, log: [] }));

// ---- attempts ------------------------------------------------------------------------------------------------------------

const attempts = ({ user: { ArenaBuyNum, ArenaUseFree, ArenaFreeTime } }: Player) => ({
  ArenaBuyNum,
  ArenaUseFree,
  ArenaFreeTime,
});

/**
 * With 10 free ones, all used, and 2 bought, 10 - 10 + 2 leaves 2.
 */
const leftOf = ({ user }: Player): number => ArenaNum - user.ArenaUseFree + user.ArenaBuyNum;

/** Free ones go first, and come back one after the other. */
function useAttempt({ user }: Player): void {
  // Relies on leftOf having been above 0 when the fight began; this only decides which kind is
  // used.
  if (user.ArenaUseFree >= ArenaNum) {
    user.ArenaBuyNum--;
    return;
  }
  user.ArenaUseFree++;
  // Each time counts from the one before it in the queue: three attempts used at once come back
  // after one, two and three times CDTime. This keeps the list in ascending order, which follow
  // needs.
  user.ArenaFreeTime.push((user.ArenaFreeTime.at(-1) ?? now()) + CDTime);
}

export function begin({ user }: Player): void {
  // Players of long ago have a single time.
  Object.assign(user, { ArenaUseFree: 0, ArenaFreeTime: [] });
}

export function follow(player: Player, _: Done, push: Push): void {
  const { user } = player;
  const back = user.ArenaFreeTime.filter((time) => time <= now()).length;
  if (back === 0) return;
  // The times ascend, so those that have passed are the first ones in the list.
  user.ArenaFreeTime.splice(0, back);
  user.ArenaUseFree = Math.max(0, user.ArenaUseFree - back);
  push('S2C_NArenaInfo', attempts(player));
}

// ---- opponents -----------------------------------------------------------------------------------------------------------

const planOf = ({ Hero = [], Plan = [], God }: PVPBattleInfo): BattleInfo => ({
  Hero: Hero.map(({ Id }) => ({ CId: Id })),
  Plan: Plan.map(({ Arm }) => ({ CId: Arm.CId, Num: Arm.Num ?? 0 })),
  GodId: God?.CId ?? 0,
});

const sizeOf = ({ Plan = [] }: BattleInfo): number => Plan.reduce((sum, { Num }) => sum + Num, 0);

/** Who has set up no defence is defended by those with whom he came. */
function defenceOf(player: Player): BattleInfo {
  const defence = planOf(player.user.ArenaArmInfo);
  // If he has never attacked either, the empty defence is all that remains.
  return sizeOf(defence) > 0 ? defence : (memory(player).attack ?? defence);
}

/** Who stands there and whom he fights with. */
function opponent(
  world: World,
  id: number,
): { army: BattleInfoEx; card: Omit<ShowaArenaObj, 'Rank'> } | null {
  // Players are looked up first; an id that is no player's is sought among the rulers of the
  // ladder.
  const player = world.citizen(id);
  if (player) {
    const { Name, Head, IdentityLv, Vip } = player.user;
    const card = { UserId: id, Name, HeadId: Head, Level: IdentityLv, VipLevel: Vip };
    const army = sideOf(player, defenceOf(player));
    return { army, card: { ...card, Power: memory(player).power || powerOf(army) } };
  }
  const { rivals } = ladderOf(world);
  // The place comes from rivals, which keeps its order, and not from places, so a ruler's army
  // stays the same however far he is pushed down.
  const place = rivals.findIndex(({ UId }) => UId === id);
  const rival = rivals[place];
  if (!rival) return null;
  // The strength runs evenly from 1 for the first rival to 0 for the last: of 50, index 49 gives 1
  // - 49/49. The Math.max avoids dividing by zero when there is a single rival.
  const army = rulersArmy(rival, 1 - place / Math.max(1, rivals.length - 1));
  const { Name = '', Head = '', Lv = 1 } = rival;
  return {
    army,
    card: { UserId: id, Name, HeadId: Head, Level: Lv, VipLevel: 0, Power: powerOf(army) },
  };
}

/** The strongest are those who stand there, whatever their power. */
export function arenaRanks(world: World): RankData[] {
  return ladderOf(world)
    .places.slice(0, LISTED)
    .flatMap((id) => {
      const card = opponent(world, id)?.card;
      // An id that leads to nobody is left out, so the list can be shorter than LISTED.
      if (!card) return [];
      const { Name, HeadId, Level, VipLevel, Power } = card;
      return [{ U: id, N: Name, H: HeadId, L: Level, I: VipLevel, V: Power }];
    });
}

function note(player: Player | undefined, entry: ArenaLog): void {
  // Rulers whom nobody plays keep no log, so conclude can pass whatever citizen returns.
  if (!player) return;
  const { log } = memory(player);
  log.unshift(entry);
  // The newest stands first, so cutting from index 30 on drops the oldest.
  log.splice(KEPT_FIGHTS);
}

/** Fights of yesterday, with the longest name that there is. */
export function enrich(player: Player): void {
  const names = ['Maximiliana of the Golden Mountains', 'Bo', '[b]{3}'];
  // Goes from the oldest to the newest, 120,000, 80,000 and 40,000 seconds ago, because note puts
  // each entry on top.
  for (const [i, OtherName] of names.entries()) {
    const flag = i % 2 === 0 ? 0 : 1;
    const ranks = { RankOld: 1234, RankNew: flag ? 1200 : 1234 + i };
    note(player, {
      BattleTime: now() - 40_000 * (3 - i),
      Result: flag,
      BattleType: flag,
      OtherName,
      ...ranks,
    });
  }
}

function conclude(world: World, player: Player, rival: number, isWon: boolean): void {
  const ladder = ladderOf(world);
  const own = player.user.UserID;
  // A function, because the ranks are read once before climb changes the ladder and once after. A
  // newcomer who beats place 50 goes from 0 to 50, his rival from 50 to 51.
  const ranks = (): [number, number] => [rankOf(ladder, own), rankOf(ladder, rival)];
  const [before, rivalsBefore] = ranks();
  if (isWon) climb(ladder, own, rival);
  const [after, rivalsAfter] = ranks();
  const BattleTime = now();
  const name = opponent(world, rival)?.card.Name ?? '';
  note(player, {
    BattleTime,
    Result: isWon ? 1 : 0,
    BattleType: 1,
    OtherName: name,
    RankOld: before,
    RankNew: after,
  });
  // The same fight seen from the other side: the result is turned round, and BattleType is 0 for
  // the one attacked.
  note(world.citizen(rival), {
    BattleTime,
    Result: isWon ? 0 : 1,
    BattleType: 0,
    OtherName: player.user.Name,
    RankOld: rivalsBefore,
    RankNew: rivalsAfter,
  });
}

/**
 * Holds for attack and defence alike: at least one soldier, and no more than the named heroes can
 * lead.
 */
const mayFight = (player: Player, info: BattleInfo): boolean =>
  sizeOf(info) > 0 &&
  sizeOf(info) <=
    capacityOf(
      player,
      (info.Hero ?? []).map(({ CId }) => CId),
    );

export const answers = (services: Services): Answers => ({
  C2S_ArenaGSR(player) {
    const Rank = rankOf(ladderOf(homeWorldOf(services, player)), player.user.UserID);
    return { Ret: 1, Rank, Power: memory(player).power };
  },

  C2S_ArenaOL(player) {
    const world = homeWorldOf(services, player);
    const ladder = ladderOf(world);
    const ArenaObjs = opponentsFor(ladder, player.user.UserID).flatMap((id) => {
      const found = opponent(world, id);
      return found ? [{ ...found.card, Rank: rankOf(ladder, id) }] : [];
    });
    return { Ret: 1, ArenaObjs };
  },

  C2S_ArenaLog: (player) => ({ Ret: 1, Logs: memory(player).log }),

  C2S_ArenaBuy(player, { Num }, push) {
    // Num is checked before pay, since a negative one would make the price negative. pay comes
    // last because it takes the money.
    const isPaid = Number.isInteger(Num) && Num > 0 && pay(player, [[ITEM, PRICE * Num]], push);
    if (isPaid) player.user.ArenaBuyNum += Num;
    return { Ret: isPaid ? 1 : 0, ...attempts(player) };
  },

  C2S_ArenaBattleEx(player, { AttInfo, OtherId }) {
    const rival = OtherId === player.user.UserID ? null : opponent(homeWorldOf(services, player), OtherId);
    // Attempts are only checked here, not used; that waits for the result.
    if (!rival || leftOf(player) <= 0 || !mayFight(player, AttInfo)) return REFUSED;
    // Remembered only once the fight is allowed, as defenceOf may later send this army out to
    // defend him.
    memory(player).attack = AttInfo;
    return beginFight(player, 'contest', OtherId, sideOf(player, AttInfo), rival.army);
  },

  /** An attempt is used here, so that nobody loses one to a broken line. */
  C2S_ArenaBattleRet(player, { BattleToken, Win }, push) {
    // Reads the attempts at each call: the refusal made beforehand shows the old counts, the
    // answer after useAttempt the new ones.
    const answer = (Ret: number, Point: number) => ({ Ret, Win, Point, ...attempts(player) });
    return endFight(player, 'contest', BattleToken, answer(0, 0), (rival) => {
      useAttempt(player);
      conclude(homeWorldOf(services, player), player, rival, Win);
      if (Win) earn(player, [[itemOf(TokenType.ArenaPoint), POINTS]], push);
      return answer(1, Win ? POINTS : 0);
    });
  },

  C2S_ArenaSetBattle(player, { Info, ArenaRankV }) {
    const { user } = player;
    if (!mayFight(player, Info)) return { Ret: 0, ArenaArmInfo: user.ArenaArmInfo };
    // Stored in the shape that planOf turns back into a line-up; Star and Lv are fixed values that
    // planOf does not read.
    user.ArenaArmInfo = {
      Hero: (Info.Hero ?? []).map(({ CId }) => ({ Id: CId, Star: 0, Lv: 1 })),
      Plan: (Info.Plan ?? []).map(({ CId, Num }) => ({ Arm: { CId, Num } })),
      God: { CId: Info.GodId },
    };
    memory(player).power = ArenaRankV;
    return { Ret: 1, ArenaArmInfo: user.ArenaArmInfo };
  },
});
