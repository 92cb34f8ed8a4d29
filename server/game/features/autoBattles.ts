// Teams that fight on their own: one march after the other goes out to the nearest monster, as its player ordered.
import type { AutoMonster, AutoMonsterComSet, AutoMonsterSet, WorldMapData } from '#protocol/records/world';
import { MapObjType } from '#protocol/records/world';
import { RALLY } from '../../../content/world/tables';
import type { Answers, Push } from '../answers';
import { now, type Player } from '../players';
import { depart, ownMarches } from '../world/departures';
import { kindOf, levelOf } from '../world/land';
import { type World, worldOf } from '../world/World';
import { distance } from '../world/ways';
import type { Services } from './index';

/** Seconds after which a team comes to rest. */
const LASTS = 8 * 3600;
/**
 * Milliseconds, as setInterval takes them, while LASTS is in seconds like now().
 */
const LOOKS_EVERY = 3000;
/** The great monsters' levels are chosen in thirds. */
const THIRD = 4;
/** Rows of a kind of monster lie so far apart. */
const KIND = 100;

type Team = AutoMonster<AutoMonsterSet> | AutoMonster<AutoMonsterComSet>;
/**
 * Spread into a fresh object for each team, so that no two players write to the same one.
 */
const NONE = { Open: 0, MarchId: '' } as const;

/**
 * The record is made on first use and kept on the user, so whatever is changed on the returned
 * team stays.
 */
const groupOf = ({ user }: Player): AutoMonster<AutoMonsterSet> => (user.AutoMonster ??= { ...NONE });
const huntOf = ({ user }: Player): AutoMonster<AutoMonsterComSet> => (user.AutoMonsterCom ??= { ...NONE });

function order<Orders extends AutoMonsterSet | AutoMonsterComSet>(
  team: AutoMonster<Orders>,
  isOn: boolean,
  orders?: Orders,
): boolean {
  // Turning on needs both orders and a line-up. A refusal leaves the team as it was, running or
  // not.
  if (isOn && (!orders || !team.Info)) return false;
  team.Open = isOn ? 1 : 0;
  // The orders are copied, the count starts at 0 and the end is set anew, so ordering again gives
  // the team a full new run. Turning off keeps the old orders.
  if (orders && isOn) team.Set = { ...orders, Num: 0, Time: now() + LASTS };
  return true;
}

/** Sends the team out again once it's home; true when something has changed. */
function lead(
  world: World,
  player: Player,
  team: Team,
  /** How far a monster's level is from what was ordered; nothing for those that aren't meant. */
  off: (object: WorldMapData) => number | undefined,
  push: Push,
): boolean {
  const { Set: orders, Info } = team;
  // A team has one march at a time: while that one is still among the player's own, nothing
  // changes.
  if (team.MarchId && ownMarches(player).some(({ Id }) => Id === team.MarchId)) return false;
  // Remembered before MarchId is cleared, so that the client hears of a return even when no new
  // march follows.
  const cameHome = team.MarchId !== '';
  team.MarchId = '';
  if (team.Open !== 1 || !orders || !Info) return cameHome;
  const fought = orders.Num ?? 0;
  // An MNum of 0 sets no limit. Orders without a time count as run out.
  if ((orders.MNum > 0 && fought >= orders.MNum) || now() >= (orders.Time ?? 0)) {
    team.Open = 0;
    return true;
  }
  const home = player.user.WorldMap.Obj?.Pos ?? { X: 0, Y: 0 };
  // The nearest level wins and distance only breaks ties: with level 5 wanted, a level 5 far away
  // goes before a level 6 next door.
  const [target] = world.land
    .all()
    .flatMap((object) => {
      const levels = object.Type === MapObjType.Monster ? off(object) : undefined;
      return levels === undefined ? [] : { at: object.Pos, levels, far: distance(object.Pos, home) };
    })
    .sort((a, b) => a.levels - b.levels || a.far - b.far);
  // Without a target, or when the march can't depart, the team stays open and tries again at the
  // next look.
  const march = target && depart(world, player, target.at, Info, push);
  if (!march) return cameHome;
  team.MarchId = march.Id;
  // Battles are counted on departure. With MNum 2 the second march brings Num to 2, and the team
  // closes once that march is home.
  orders.Num = fought + 1;
  return true;
}

export function answers(services: Services): Answers {
  const leadBoth = (player: Player): void => {
    const world = worldOf(services, player);
    const push = services.pushTo(player);
    const [group, hunt] = [groupOf(player), huntOf(player)];
    // TarLv 0, 1 and 2 aim at levels 1, 5 and 9.
    const wanted = 1 + (group.Set?.TarLv ?? 0) * THIRD;
    const great = (object: WorldMapData) =>
      kindOf(object) === RALLY ? Math.abs(levelOf(object) - wanted) : undefined;
    if (lead(world, player, group, great, push)) push('S2C_AutoMonsterUp', { AutoMonster: group });
    const quarry = hunt.Set?.TarCId ?? 0;
    // For quarry 103, a monster 105 is 2 off, while 203 belongs to another hundred and is left
    // out.
    const sameKind = ({ CId }: WorldMapData) =>
      Math.floor(CId / KIND) === Math.floor(quarry / KIND) ? Math.abs(CId - quarry) : undefined;
    if (lead(world, player, hunt, sameKind, push)) push('S2C_AutoMonsterComUp', { AutoMonsterCom: hunt });
  };
  // A team that was turned off still counts while its march is out, so that the return is noticed
  // and MarchId cleared.
  const isAtWork = (player: Player): boolean =>
    [groupOf(player), huntOf(player)].some(({ Open, MarchId }) => Open === 1 || MarchId !== '');
  const leaders = new Set<Player>();
  // One timer serves all players, and unref lets the process end while it runs. A Set may lose the
  // current entry during the loop without others being skipped.
  setInterval(() => {
    for (const player of leaders) {
      if (isAtWork(player)) leadBoth(player);
      else leaders.delete(player);
    }
  }, LOOKS_EVERY).unref();

  return {
    C2S_AutoMonsterInfo(player, { Info }) {
      groupOf(player).Info = Info;
      return { Ret: 1, Info };
    },
    C2S_AutoMonsterSet(player, { Open, Set: orders }) {
      const team = groupOf(player);
      const isTaken = order(team, Open === 1, orders);
      // Added even when the orders were refused; a player with nothing at work drops out at the
      // next look.
      leaders.add(player);
      return { Ret: isTaken ? 1 : 0, AutoMonster: team };
    },

    C2S_AutoMonsterComInfo(player, { Info }) {
      huntOf(player).Info = Info;
      return { Ret: 1, Info };
    },
    C2S_AutoMonsterComSet(player, { Open, Set: orders }) {
      const team = huntOf(player);
      const isTaken = order(team, Open === 1, orders);
      leaders.add(player);
      return { Ret: isTaken ? 1 : 0, AutoMonsterCom: team };
    },
    C2S_AutoMonsterComTar(player, { TarCId }) {
      const team = huntOf(player);
      // Only the quarry changes, from the next march on; the count and the end of the running
      // orders stay.
      if (team.Set) team.Set.TarCId = TarCId;
      return { Ret: 1, TarCId };
    },
  };
}
