// What is asked about the famous cities and the armies in them.
import type { Result } from '#protocol/common';
import type { Answers } from '../answers';
import { now, type Player } from '../players';
import { advance } from '../world/clock';
import { depart } from '../world/departures';
import {
  baseOf,
  citiesOf,
  governors,
  isGuarded,
  isHeldBy,
  phaseAt,
  register,
  registeredBy,
  roomFor,
  wage,
} from '../world/famousCities';
import { boundFor, turnHome } from '../world/marches';
import { isLeader } from '../world/members';
import { type March, type World, worldOf, worldsOf } from '../world/World';
import type { Services } from './index';

const SECOND = 1000;
const DONE: Result = { Ret: 1 };
const REFUSED: Result = { Ret: 0 };
const REGISTER = 2;
const MOST_TEAMS = 20;

export function answers(services: Services): Answers {
  setInterval(() => {
    for (const world of worldsOf(services).values()) wage(world);
  }, SECOND).unref();

  const worldFor = (player: Player): World => {
    const world = worldOf(services, player);
    advance(world);
    return world;
  };

  /** Allies who are in the city or on their way. */
  const garrisonOf = (player: Player, CId: number): March[] => {
    const world = worldFor(player);
    const city = citiesOf(world).find((one) => one.CId === CId);
    return city && isHeldBy(world, CId, player.user.GangId)
      ? boundFor(world, city.Pos).filter(({ record }) => record.GangId === player.user.GangId)
      : [];
  };

  return {
    C2S_FCState() {
      const { state, end } = phaseAt(now());
      return { Ret: 1, State: state, Time: end, NextWeekReset: 0 };
    },
    C2S_FCApply(player, { Type, CIds = [] }) {
      const world = worldFor(player);
      const { GangId } = player.user;
      const isDone = Type !== REGISTER || (isLeader(player) && register(world, GangId, CIds));
      return {
        ...{ Ret: GangId > 0 && isDone ? 1 : 0, Type, SkillNum: roomFor },
        ...{ CIds: registeredBy(world, GangId), Owners: governors(world) },
      };
    },
    C2S_FCALL(player) {
      const world = worldFor(player);
      const CIdMap = citiesOf(world).map(({ CId }) => baseOf(world, CId, player.user.GangId));
      return { Ret: 1, CIdMap, FCTask: {}, Rank: [] };
    },
    C2S_FCQuery(player, { CId }) {
      const world = worldFor(player);
      return { Ret: 1, Base: baseOf(world, CId, player.user.GangId), Flag: isGuarded(world, CId) ? 0 : 1 };
    },
    C2S_FCNowOwner: (player) => ({ Ret: 1, Owners: governors(worldFor(player)) }),
    C2S_FCOwner: (player, { CId }) => ({
      Ret: 1,
      Owners: governors(worldFor(player)).filter((owner) => owner.CId === CId),
    }),

    C2S_FCGo(player, { Pos, CId, Info }, push) {
      const world = worldFor(player);
      const may = isHeldBy(world, CId, player.user.GangId) && world.at(Pos)?.CId === CId;
      return may && depart(world, player, Pos, Info, push) ? DONE : REFUSED;
    },
    C2S_FCGoList: (player, { CId }) => ({
      ...{ Ret: 1, CId },
      List: garrisonOf(player, CId).map(({ record }) => record),
    }),
    C2S_FCGoNum: (player, { CId }) => ({
      ...{ Ret: 1, CId, Num: garrisonOf(player, CId).length, MNum: MOST_TEAMS },
    }),
    /** Everybody his own; the leader those of all. */
    C2S_FCReturn(player, { CId, Id }) {
      const army = garrisonOf(player, CId).find(({ record }) => record.Id === Id);
      if (!army || !(army.player === player || isLeader(player))) return { Ret: 0, CId };
      turnHome(worldFor(player), army);
      return { Ret: 1, CId };
    },
  };
}
