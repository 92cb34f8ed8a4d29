// Founding alliances, joining and leaving them. Rulers whom nobody plays do the same: they decide on applications to
// their own alliances, and join those that players have founded nearby.
import { GangPosition } from '#protocol/records/alliance';
import { FamousCityState } from '#protocol/records/war';
import { MapObjType, type WorldMapData } from '#protocol/records/world';
import { GangEvent } from '#protocol/supplement/alliance';
import { LONGEST, SysMsgId } from '#protocol/supplement/numbers';
import settings from '../../../../content/settings/limits/alliance.json' with { type: 'json' };
import type { Answers } from '../../answers';
import { isPlain } from '../../names';
import { now } from '../../players';
import { pay } from '../../purse';
import {
  type Alliance,
  allianceOf,
  alliancesOf,
  found,
  gangOf,
  isFounded,
} from '../../world/alliances/allianceBook';
import { alliesOf, isLeader, MOST_MEMBERS, membersOf } from '../../world/alliances/members';
import { dissolve, join, leave, tellFate, tellMembers } from '../../world/alliances/membership';
import { homeWorldOf, type World } from '../../world/World';
import { phaseAt } from '../../world/wars/famousCities';
import { distance } from '../../world/ways';
import { announce } from '../chat';
import type { Services } from '../index';
import { closeAuction } from './auctions';

const { CreGangCst, CreGangNoCostLv } = settings.Family;

/** `Ret` of founding. */
const enum Founding {
  Done = 1,
  NameTaken = 2,
  TooPoor = 3,
  Locked = 4,
  CodeTaken = 6,
  BadName = 7,
}
/** `Ret` of applying. */
const enum Applying {
  Waits = 1,
  Full = 3,
  LevelTooLow = 4,
  Twice = 5,
  Gone = 6,
  Joined = 7,
  IsMember = 8,
}

/** Levels of the ruler and his hall from which he may found one. */
const LEAST = { ruler: 6, hall: 3 };
/**
 * Anchored at both ends and with at least one character, so an empty tag fails too.
 */
const CODE = /^[A-Za-z0-9]+$/;

/**
 * Spreading counts code points, so a character outside the basic plane counts once, where length
 * would count it twice.
 */
export const isGoodName = (name: string): boolean => isPlain(name) && [...name].length <= LONGEST.alliance;
/**
 * CODE admits ASCII alone, so here length is the number of characters.
 */
export const isGoodCode = (code: string): boolean => CODE.test(code) && code.length <= LONGEST.allianceTag;

/** Those whom it would be mistaken for. */
export const isTaken = (world: World, field: 'Name' | 'Code', value: string, but?: Alliance): boolean =>
  alliancesOf(world).some((one) => one !== but && one[field].toLowerCase() === value.toLowerCase());

// ---- rulers whom nobody plays ------------------------------------------------------------------------------------

/** Seconds until a ruler answers an application, and between two rulers who hear of a new alliance. */
const THINKS = 8;
const HEARS = 12;
/** Those that players have founded draw so many members from nearby. */
const DRAWN = 11;

/**
 * The nearest ruler who has no alliance and hasn't applied to this one. Undefined if no such ruler
 * is left, or if no player of the alliance has a place on the map to measure from.
 */
function neighbourFor(world: World, alliance: Alliance): WorldMapData | undefined {
  // flatMap drops allies without a map object, so home is the place of the first ally who has one.
  const [home] = alliesOf(world, alliance.Id).flatMap(({ user }) => user.WorldMap.Obj?.Pos ?? []);
  const free = world.land
    .all()
    .filter(
      ({ Type, Gang, UId = 0 }) => Type === MapObjType.Player && !Gang && !(UId in alliance.applicants),
    );
  // filter has made a new array, so the sort doesn't disturb the land itself.
  return home && free.sort((a, b) => distance(a.Pos, home) - distance(b.Pos, home))[0];
}

/**
 * Such a ruler belongs to an alliance through the Gang on his piece of land, so joining means
 * putting a copy that bears it. Deleting an application that was never made does nothing, so this
 * also serves those drawn in directly.
 */
export function takeIn(world: World, alliance: Alliance, ruler: WorldMapData): void {
  delete alliance.applicants[ruler.UId ?? 0];
  world.put({ ...ruler, Gang: gangOf(alliance) });
  tellMembers(world, alliance.Id, GangEvent.Members);
}

function draw(world: World, alliance: Alliance): void {
  // Alliances that players haven't founded draw nobody.
  if (!isFounded(alliance) || now() < alliance.nextApplicant) return;
  // Set before anybody is looked for, so a search without result also waits 12 seconds instead of
  // being repeated each second.
  alliance.nextApplicant = now() + HEARS;
  const waiting = Object.keys(alliance.applicants).length;
  const ruler = neighbourFor(world, alliance);
  // Those waiting count as well: with 9 members and 2 applications the 11 are reached and nobody
  // else hears of it. Otherwise undecided applications would pile up.
  if (!ruler || membersOf(world, alliance.Id).length + waiting >= DRAWN) return;
  const [, letsAllIn] = alliance.sets;
  if (letsAllIn) takeIn(world, alliance, ruler);
  else {
    alliance.applicants[ruler.UId ?? 0] = now();
    tellMembers(world, alliance.Id, GangEvent.Applications);
  }
}

/** Where no player decides, whoever leads lets everybody in after a while. */
function decide(services: Services, world: World, alliance: Alliance): void {
  // One leader among the players is enough to leave the applications to him, whether or not he is
  // online.
  if (alliesOf(world, alliance.Id).some(isLeader)) return;
  for (const player of world.citizens) {
    // applicants holds the second of each application by user id; undefined means that this player
    // hasn't applied here.
    const since = alliance.applicants[player.user.UserID];
    // Applied at second 100, he still waits at 107 and is let in at 108.
    if (since === undefined || now() - since < THINKS) continue;
    join(world, player, alliance, GangPosition.People);
    tellFate(world, player, 'accepted', alliance.Name);
    announce(services, player, SysMsgId.GangAdd);
  }
}

export function everySecond(world: World, services: Services): void {
  for (const alliance of alliancesOf(world)) {
    decide(services, world, alliance);
    draw(world, alliance);
  }
}

// ---- answers -----------------------------------------------------------------------------------------------------

export function answers(services: Services): Answers {
  return {
    // The checks run from the cheapest refusal to payment, which comes last, so that whoever is
    // refused has paid nothing. Only then is the alliance entered and its founder made a member,
    // as its owner.
    C2S_CreateGang(player, { Name, Code, Flag, Color, Sets, Cost }, push) {
      const world = homeWorldOf(services, player);
      const { IdentityLv, MainLv, GangId } = player.user;
      const refuse = (Ret: Founding) => ({ Ret, Name });
      // Locked also answers a ruler who already belongs to an alliance.
      if (GangId > 0 || IdentityLv < LEAST.ruler || MainLv < LEAST.hall) return refuse(Founding.Locked);
      if (!isGoodName(Name) || !isGoodCode(Code)) return refuse(Founding.BadName);
      if (isTaken(world, 'Name', Name)) return refuse(Founding.NameTaken);
      if (isTaken(world, 'Code', Code)) return refuse(Founding.CodeTaken);
      // Of the Cost sent along only its emptiness counts; the price itself comes from the
      // settings. From CreGangNoCostLv on, an empty Cost founds for nothing, while below it the
      // fee is taken in either case.
      const isFree = IdentityLv >= CreGangNoCostLv && Cost.length === 0;
      const [[item = 0, amount = 0] = []] = CreGangCst;
      if (!isFree && !pay(player, [[item, amount]], push)) return refuse(Founding.TooPoor);
      const alliance = found(world, { Name, Code, Flag, Color, sets: Sets }, now() + THINKS);
      join(world, player, alliance, GangPosition.Owner);
      announce(services, player, SysMsgId.CreateGang, [
        ...[`${alliance.Id}`, Code, Name, `${Flag}`, player.user.Name, '', `${Color}`],
      ]);
      return { Ret: Founding.Done, Name };
    },

    // An alliance that lets everybody in takes him at once, without an entry in applicants;
    // otherwise he is listed until somebody decides. Level and room are checked before both ways.
    C2S_GangApply(player, { GangId }) {
      const world = homeWorldOf(services, player);
      const alliance = allianceOf(world, GangId);
      const { user } = player;
      if (!alliance) return { Ret: Applying.Gone };
      if (user.GangId > 0) return { Ret: Applying.IsMember };
      const [, letsAllIn, least] = alliance.sets;
      if (user.IdentityLv < least) return { Ret: Applying.LevelTooLow };
      if (membersOf(world, GangId).length >= MOST_MEMBERS) return { Ret: Applying.Full };
      if (letsAllIn) {
        join(world, player, alliance, GangPosition.People);
        announce(services, player, SysMsgId.GangAdd);
        return { Ret: Applying.Joined };
      }
      if (user.UserID in alliance.applicants) return { Ret: Applying.Twice };
      // The second is kept, not just a flag, because decide measures the waiting time from it.
      alliance.applicants[user.UserID] = now();
      tellMembers(world, GangId, GangEvent.Applications);
      return { Ret: Applying.Waits };
    },

    C2S_GangExit(player) {
      // A leader has to hand over or disband first, so that no alliance is left without one by
      // this way.
      if (player.user.GangId <= 0 || isLeader(player) || isAtWar()) return { Ret: 0 };
      // Announced before leaving, while the player still carries his alliance.
      announce(services, player, SysMsgId.GangExit);
      leave(homeWorldOf(services, player), player);
      return { Ret: 1 };
    },
    C2S_GangSeverance(player) {
      const world = homeWorldOf(services, player);
      const alliance = allianceOf(world, player.user.GangId);
      if (!alliance || !isLeader(player) || isAtWar()) return { Ret: 0 };
      // The auction is closed while the alliance still exists; after dissolve there would be
      // nothing left to close it for.
      closeAuction(world, alliance.Id);
      dissolve(world, alliance, player);
      return { Ret: 1 };
    },
  };
}

/** While the famous cities are fought for everybody stays where he is. */
const isAtWar = (): boolean => phaseAt(now()).state === FamousCityState.Battle;
