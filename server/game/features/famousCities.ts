// What is asked about the famous cities and the armies in them.
import type { Deed } from '../../../content/rules/tasks';
import type { Answers } from '../answers';
import { DONE, REFUSED } from '../answers';
import { type Done, deedOf } from '../deeds';
import { kept, type Player } from '../players';
import { isLeader } from '../world/alliances/members';
import { advance } from '../world/clock';
import { depart } from '../world/departures';
import { countOf, hasRoom } from '../world/garrisons';
import { boundFor, turnHome } from '../world/marches';
import { homeWorldOf, type March, type World, worldOf } from '../world/World';
import { strengthen } from '../world/wars/cityGains';
import { tasksFor, work, zealousOf } from '../world/wars/cityTasks';
import { handOut, historyOf, yieldsSeen } from '../world/wars/cityYields';
import {
  baseOf,
  citiesOf,
  governorsNow,
  governorsOf,
  grant,
  heldCities,
  holderOf,
  isGuarded,
  isHeldBy,
  NEEDED,
  register,
  registeredBy,
  roomFor,
  stateNow,
  wage,
} from '../world/wars/famousCities';
import type { Services } from './index';

/**
 * Answers what alliances ask about the famous cities and passes players' deeds on to the wars for
 * them. Deeds and gifted cities arrive without a world, so they wait in queues kept with the
 * player until everySecond hands them over. Requests mostly work on the player's home world, which
 * advance() handles before they read it. Rights hang on the alliance: holding the city opens its
 * garrison and its yields, and some steps are left to the leader.
 */
const REGISTER = 2;

/** Waits for the next second: only then his world is at hand. */
const workOf = (player: Player) =>
  kept(player, 'cityWork', (): (readonly [deed: Deed, times: number])[] => []);

/**
 * Only members of an alliance work for the cities, and what deedOf doesn't turn into a deed is
 * dropped here.
 */
export function follow(player: Player, done: Done): void {
  const deed = player.user.GangId > 0 && deedOf(done);
  if (deed) workOf(player).push(deed);
}

/** Cities that he is given as soon as his world is at hand, and his victories there. */
const gifts = (player: Player) => kept(player, 'citiesGiven', (): [city: number, wins: number][] => []);

export function enrich(player: Player): void {
  const all = NEEDED;
  // Pairs of city and victories: the third city is left one short of NEEDED, and the sixth gets a
  // single one.
  gifts(player).push([1, all], [2, all], [3, all - 1], [4, all], [6, 1]);
}

/**
 * Expects to be called with a world whose citizens are at hand; players elsewhere keep their
 * queues until their own world's turn.
 */
export function everySecond(world: World): void {
  wage(world);
  strengthen(world);
  for (const player of world.citizens) {
    // splice(0) empties the queue as it hands over its entries, so a deed counts once; one that is
    // added meanwhile waits for the next second.
    for (const [deed, times] of workOf(player).splice(0)) work(world, player, deed, times);
    for (const [id, wins] of gifts(player).splice(0)) grant(world, player, id, wins);
  }
}

export function answers(services: Services): Answers {
  const worldFor = (player: Player): World => advance(homeWorldOf(services, player));

  /** Allies who are in the city or on their way. */
  const garrisonOf = (player: Player, CId: number): March[] => {
    const world = worldFor(player);
    const city = citiesOf(world).find((one) => one.CId === CId);
    // If another alliance holds the city the list is empty, so whoever asks learns nothing of its
    // armies and can't call them back.
    return city && isHeldBy(world, CId, player.user.GangId)
      ? boundFor(world, city.Pos).filter(({ record }) => record.GangId === player.user.GangId)
      : [];
  };

  return {
    /** Who hears of a new round finds it begun. */
    C2S_FCState(player) {
      wage(worldFor(player));
      return stateNow();
    },
    C2S_FCApply(player, { Type, CIds = [] }) {
      const world = worldFor(player);
      const { GangId } = player.user;
      // Just REGISTER changes anything, and it takes the leader. The other types pass straight
      // through and get the state as it is. It runs before the answer is put together, so CIds
      // there already include a new registration.
      const isDone = Type !== REGISTER || (isLeader(player) && register(world, GangId, CIds));
      return {
        Ret: GangId > 0 && isDone ? 1 : 0,
        Type,
        SkillNum: roomFor,
        CIds: registeredBy(world, GangId),
        Owners: governorsNow(world),
      };
    },
    C2S_FCALL(player) {
      const world = worldFor(player);
      const CIdMap = citiesOf(world).map(({ CId }) => baseOf(world, CId, player.user.GangId));
      const { GangId } = player.user;
      return { Ret: 1, CIdMap, FCTask: tasksFor(world, GangId), Rank: zealousOf(world, GangId) };
    },
    C2S_FCQuery(player, { CId }) {
      const world = worldFor(player);
      // Flag is 0 while the city is guarded and 1 once it isn't.
      return { Ret: 1, Base: baseOf(world, CId, player.user.GangId), Flag: isGuarded(world, CId) ? 0 : 1 };
    },
    C2S_FCNowOwner: (player) => ({ Ret: 1, Owners: governorsNow(worldFor(player)) }),
    C2S_FCOwner: (player, { CId }) => ({ Ret: 1, Owners: governorsOf(worldFor(player), CId) }),

    C2S_FCRewardQuery(player, { CId: ids }) {
      const own = heldCities(worldFor(player), player.user.GangId);
      // Cities asked for that the alliance doesn't hold, or that have no yields yet, are left out
      // without an error.
      const Infos = own.flatMap(([id, { yields }]) =>
        yields && ids.includes(id) ? [yieldsSeen(id, yields)] : [],
      );
      return { Ret: 1, Infos };
    },
    C2S_FCRewardSplit(player, request) {
      const { CId, Type, Num } = request;
      const world = worldFor(player);
      // If the alliance doesn't hold the city, the empty list leaves city undefined; handOut is
      // then skipped and the answer is Ret 0 with [0, 0].
      const [, city] = heldCities(world, player.user.GangId).find(([id]) => id === CId) ?? [];
      const Reward = city?.yields && handOut(world, player, city.yields, request);
      return { Ret: Reward ? 1 : 0, CId, Type, Num, Reward: Reward ?? { Reward: [0, 0] } };
    },
    C2S_GangFCLoss: (player) => ({ Ret: 1, Loss: historyOf(worldFor(player), player.user.GangId).losses }),
    C2S_GangFCSplit: (player) => ({ Ret: 1, Split: historyOf(worldFor(player), player.user.GangId).shares }),

    C2S_FCGo(player, { Pos, CId, Info }, push) {
      const world = worldOf(services, player);
      // Two conditions, as CId and Pos come separately in the request: the alliance must hold the
      // city, and the place must belong to that same city.
      const isOurs = isHeldBy(world, CId, player.user.GangId) && world.at(Pos)?.CId === CId;
      // Allies still on the march take up room as well; otherwise several could set out for the
      // same last place.
      const may = isOurs && hasRoom(garrisonOf(player, CId), Info);
      // depart runs only if the march is allowed, and it can still refuse by itself.
      return may && depart(world, player, Pos, Info, push) ? DONE : REFUSED;
    },
    C2S_FCGoList: (player, { CId }) => ({
      Ret: 1,
      CId,
      List: garrisonOf(player, CId).map(({ record }) => record),
    }),
    C2S_FCGoNum: (player, { CId }) => ({
      Ret: 1,
      CId,
      ...countOf(garrisonOf(player, CId)),
    }),
    /** Everybody his own; the leader, and who holds the city, those of all. */
    C2S_FCReturn(player, { CId, Id }) {
      const world = worldFor(player);
      // Searched among the alliance's armies for this city only, so the Id of any other army ends
      // in Ret 0.
      const army = garrisonOf(player, CId).find(({ record }) => record.Id === Id);
      const leads = isLeader(player) || holderOf(world, CId).UName === player.user.Name;
      // One's own army may be called home without any rank; for those of others it takes the
      // leader or the city's holder.
      if (!army || !(army.player === player || leads)) return { Ret: 0, CId };
      turnHome(world, army);
      return { Ret: 1, CId };
    },
  };
}
