// What the emperor does for his people: who is crowned, offices, gifts, and what the realm is called.
import type { Result } from '#protocol/common';
import { LONGEST, SHORTEST_EDICT } from '#protocol/supplement/numbers';
import { courtTables, EMPEROR } from '../../../../content/rules/court';
import type { Answers } from '../../answers';
import { DONE, REFUSED } from '../../answers';
import { now, type Player } from '../../players';
import { pairsOf } from '../../purse';
import { isLeader } from '../../world/alliances/members';
import { homeWorldOf, type World } from '../../world/World';
import {
  appoint,
  type Court,
  courtierBy,
  courtOf,
  enthrone,
  reigns,
  tellCourt,
  warAt,
} from '../../world/wars/court';
import type { Services } from '../index';
import { reward } from '../mail';
import { writeTo } from './letters';

/**
 * Given before `decide` is asked, so even a player who doesn't reign gets this answer for a bad
 * text.
 */
const BAD_WORDS: Result = { Ret: 2 };

/** Until an office can be given again. */
const REST = 3600;

/**
 * Callers pass the trimmed text, so blanks at the ends neither help to reach the minimum nor count
 * against the maximum.
 */
const fits = (edict: string, longest: number): boolean =>
  edict.length >= SHORTEST_EDICT && edict.length <= longest;

/**
 * A ruler gets one gift in all, not one of each kind, so the logs of all gifts are searched for
 * him. `SumNum` limits how many rulers get this kind: with 3 of 3 names logged, a fourth is
 * refused.
 */
function give(world: World, court: Court, id: number, receiver: number): boolean {
  const gift = courtTables.EmperorCityGift.find(({ Id }) => Id === id);
  const ruler = courtierBy(world, receiver);
  const hasOne = Object.values(court.GiftLogs).some((given) => given[receiver] !== undefined);
  const given = court.GiftLogs[id] ?? {};
  if (!gift || !ruler || hasOne || Object.keys(given).length >= gift.SumNum) return false;
  court.GiftLogs[id] = { ...given, [receiver]: { Gift: id, UName: ruler.UName, Time: now() } };
  const award = pairsOf(gift.Award);
  // A ruler whom nobody plays is logged and uses up one of the gifts, but no mail goes out.
  if (ruler.player) reward(ruler.player, 'court.gift', award, world.push(ruler.player));
  return true;
}

function fill(world: World, court: Court, office: number, ruler: number): boolean {
  const courtier = courtierBy(world, ruler);
  // The throne is excluded because it changes hands through `enthrone`, not as an office.
  const isKnown = courtTables.EmperorCityPos.some(({ Id }) => Id === office) && office !== EMPEROR;
  const isFree = (court.PosCD[office] ?? 0) <= now();
  if (!courtier || !isKnown || !isFree || ruler === court.OwnerCur.UId) return false;
  appoint(court, courtier, office);
  // The rest counts from the appointment: an office filled at 1000 can't be filled again before
  // 4600, even if its holder is dismissed earlier, since `dismiss` leaves `PosCD` alone.
  court.PosCD[office] = now() + REST;
  // No "#" before the argument: it is a text key, not a name.
  writeTo(world, courtier.player, 'office', `court.office.${office}`);
  return true;
}

function dismiss({ PosList }: Court, office: number, ruler: number): boolean {
  // The office must be the one this ruler holds now, so an outdated request can't take a newer
  // office from him.
  if (office === EMPEROR || PosList[ruler]?.Pos !== office) return false;
  delete PosList[ruler];
  return true;
}

/** The leader of the alliance that has won the city. */
const mayCrown = ({ OwnerCur }: Court, player: Player): boolean =>
  OwnerCur.Set !== 1 && OwnerCur.GId > 0 && OwnerCur.GId === player.user.GangId && isLeader(player);

export function answers(services: Services): Answers {
  /** While there is peace; afterwards everybody hears of it. */
  function decide(
    player: Player,
    isAllowed: (court: Court, player: Player) => boolean,
    change: (court: Court, world: World) => boolean,
  ): Result {
    const world = homeWorldOf(services, player);
    const court = courtOf(world);
    // `change` does its own checks and returns false before it touches anything, so a refusal
    // leaves the court as it was and nobody is told. It runs last, after war and rights are
    // checked.
    if (warAt(now()).isOn || !isAllowed(court, player) || !change(court, world)) return REFUSED;
    tellCourt(world);
    return DONE;
  }

  return {
    C2S_EmperorCitySetCur: (player, { Pos, TUid }) =>
      decide(player, mayCrown, (court, world) => {
        const ruler = courtierBy(world, TUid);
        if (!ruler || Pos !== EMPEROR) return false;
        enthrone(court, ruler);
        // Who crowns himself gets no letter about it.
        if (ruler.player !== player) writeTo(world, ruler.player, 'crowned');
        return true;
      }),
    C2S_EmperorCityPos: (player, { Pos, TUid, Do }) =>
      decide(player, reigns, (court, world) =>
        Do === 1 ? fill(world, court, Pos, TUid) : dismiss(court, Pos, TUid),
      ),
    C2S_EmperorCityGift: (player, { Gift, TUid }) =>
      decide(player, reigns, (court, world) => give(world, court, Gift, TUid)),
    C2S_EmperorCityName: (player, { Name }) =>
      hasBadWords(Name)
        ? BAD_WORDS
        : decide(player, reigns, (court) => {
            if (!fits(Name.trim(), LONGEST.realm)) return false;
            court.OwnerCur.Name = Name.trim();
            return true;
          }),
    C2S_EmperorCityNotice: (player, { Notice }) =>
      hasBadWords(Notice)
        ? BAD_WORDS
        : decide(player, reigns, (court) => {
            if (!fits(Notice.trim(), LONGEST.realmNotice)) return false;
            court.OwnerCur.Notice = Notice.trim();
            return true;
          }),
  };
}

/**
 * Matches anywhere in the text and in any case. It may stand below `answers` because it is called
 * when a request arrives, after the module has been evaluated.
 */
const hasBadWords = (text: string): boolean => /forbidden/i.test(text);
