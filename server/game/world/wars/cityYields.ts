// What a famous city yields to the alliance that has taken it: some to its governor and to all members at once, the rest for
// the leader to hand out.
import type { ItemPair, Time } from '#protocol/common';
import {
  type FCReward,
  type FCRewardQueryInfo,
  FCRewardType,
  type GangFCLoss,
  type GangFCSplit,
} from '#protocol/records/war';
import settings from '../../../../content/settings/limits/famousCities.json' with { type: 'json' };
import { GREATER, townTables } from '../../../../content/world/towns';
import { reward } from '../../features/mail';
import { kept, now, type Player } from '../../players';
import { earn, pairsOf } from '../../purse';
import { alliesOf, isLeader, membersOf } from '../alliances/members';
import type { World } from '../World';

const RULES = settings.FamousCity;
/**
 * Also the order in which the shares are listed for the client.
 */
const KINDS = [
  FCRewardType.AttSplitReward,
  FCRewardType.HoldSplitReward,
  FCRewardType.SpecialReward,
] as const;
type Kind = (typeof KINDS)[number];
/** The most that one member may be given. */
const CAPS: Readonly<Record<Kind, number>> = {
  [FCRewardType.AttSplitReward]: RULES.AttSplitRewardMax,
  [FCRewardType.HoldSplitReward]: RULES.HoldSplitRewardMax,
  [FCRewardType.SpecialReward]: RULES.SpecialRewardMax,
};
const LONGEST_HISTORY = 50;

/** What the leader hands out of one kind. */
interface Share {
  item: number;
  left: number;
  /** By member. */
  given: Record<number, number>;
}

/**
 * The state of one taken city. Paying for holding, handing out and the functions that create it
 * all work on this object, changing it in place.
 */
export interface Yields {
  shares: Record<Kind, Share>;
  /** When it pays next for being held. */
  next: Time;
}

type Pairs = readonly (readonly number[])[];

/**
 * Only the first pair counts: [[7, 30], [8, 5]] becomes item 7 with 30 left. An empty list becomes
 * item 0 with 0 left, of which nothing can be handed out.
 */
const shareOf = ([[item = 0, left = 0] = []]: Pairs): Share => ({ item, left, given: {} });

const rowOf = (id: number) => townTables.FamousCity.find(({ Id }) => Id === id);

function payAll(world: World, alliance: number, title: string, items: Pairs): void {
  for (const ally of alliesOf(world, alliance)) reward(ally, title, pairsOf(items), world.push(ally));
}

/** An alliance has just taken it. */
export function firstYields(world: World, id: number, alliance: number, governor: Player | null): Yields {
  const row = rowOf(id);
  // A city without a row in the table counts as a lesser one.
  const isGreat = row?.Type === GREATER;
  const own = isGreat ? RULES.HighAttReward : RULES.LowAttReward;
  // This comes on top of what all members get, so a governor among the allies receives two mails.
  if (governor) reward(governor, 'mail.city.governor', pairsOf(own), world.push(governor));
  payAll(world, alliance, 'mail.city.taken', isGreat ? RULES.HighAttAllReward : RULES.LowAttAllReward);
  // The share for holding knows its item from the start but has 0 left; it fills up only as
  // holding times pass. The special share depends on the city's own row and may be empty.
  return {
    shares: {
      [FCRewardType.AttSplitReward]: shareOf(isGreat ? RULES.HighAttSplitReward : RULES.LowAttSplitReward),
      [FCRewardType.HoldSplitReward]: { ...shareOf(RULES.HoldSplitReward), left: 0 },
      [FCRewardType.SpecialReward]: shareOf(row?.SpecialReward ?? []),
    },
    next: now() + RULES.HoldRewardTime,
  };
}

/** Whether something was due for being held. */
export function payForHolding(world: World, alliance: number, yields: Yields): boolean {
  // Has to be read before the loop, which moves the next time past now.
  const isDue = yields.next <= now();
  // Makes up for each holding time that has passed since the last call, with a mail for each. With
  // a holding time of 50, next at 100 and now at 210, it pays for 100, 150 and 200 and leaves next
  // at 250. Adding steps instead of starting from now keeps the rhythm however late the call
  // comes. The holding time must be above 0, or the loop wouldn't end.
  for (; yields.next <= now(); yields.next += RULES.HoldRewardTime) {
    payAll(world, alliance, 'mail.city.held', RULES.HoldAllReward);
    // Takes the amount of the first pair only, to match the single item that the share holds. What
    // nobody hands out piles up.
    yields.shares[FCRewardType.HoldSplitReward].left += RULES.HoldSplitReward[0]?.[1] ?? 0;
  }
  return isDue;
}

// ---- handing out -------------------------------------------------------------------------------------------------

const asSeen = ({ item, left, given }: Share): FCReward => ({ Reward: [item, left], Split: { ...given } });

export const yieldsSeen = (CId: number, { shares, next }: Yields): FCRewardQueryInfo => ({
  CId,
  NextRewardTime: next,
  Rewards: KINDS.map((kind) => asSeen(shares[kind])),
});

/** Nothing if the rules don't allow it. */
export function handOut(
  world: World,
  leader: Player,
  yields: Yields,
  { Type: kind, UserId, Num }: { Type: FCRewardType; UserId: number; Num: number },
): FCReward | undefined {
  const share = kind === FCRewardType.Max ? undefined : yields.shares[kind];
  const member = membersOf(world, leader.user.GangId).find(({ Id }) => Id === UserId);
  // Whole numbers from 1 up only: a Num of -5 would pass the limits below and add 5 to what is
  // left.
  if (!share || !member || !isLeader(leader) || !Number.isInteger(Num) || Num < 1) return undefined;
  const given = (share.given[UserId] ?? 0) + Num;
  // The cap is for all that a member has got of this kind, not for one gift: with a cap of 10 and
  // 8 already given, 3 more are refused and 2 are fine. All refusals come before the first change,
  // so a refused gift leaves the share as it was.
  if (Num > share.left || given > CAPS[kind as Kind]) return undefined;
  share.left -= Num;
  share.given[UserId] = given;
  // A member may be in the list of members without being found among the allies. The share still
  // shrinks and the gift is still noted, but there is nobody to deliver it to.
  const player = alliesOf(world, leader.user.GangId).find(({ user }) => user.UserID === UserId);
  const items: ItemPair[] = [[share.item, Num]];
  // The leader gets his own gift straight into his purse, the others get theirs by mail.
  if (player === leader) earn(player, items, world.push(player));
  else if (player) reward(player, 'mail.city.share', items, world.push(player));
  const line = { Time: now(), UName: leader.user.Name, TName: member.Name, ItemId: share.item, Num };
  note(historyOf(world, leader.user.GangId).shares, line);
  return asSeen(share);
}

// ---- history -----------------------------------------------------------------------------------------------------

interface History {
  /**
   * Both lists are changed in place and kept at the same greatest length, newest entry first.
   */
  losses: GangFCLoss[];
  shares: GangFCSplit[];
}

/**
 * The assignment stores the empty history on first use, so that lines added to it later are kept.
 */
export const historyOf = (world: World, alliance: number): History =>
  (kept(world, 'cityHistory', (): Record<number, History> => ({}))[alliance] ??= { losses: [], shares: [] });

/** The last one first. */
function note<Line>(lines: Line[], line: Line): void {
  lines.unshift(line);
  // The minimum matters: setting the length straight to 50 would stretch a shorter list with empty
  // places.
  lines.length = Math.min(lines.length, LONGEST_HISTORY);
}

/** The city is lost, and with it what wasn't handed out. */
export function lose(world: World, CId: number, alliance: number, UName: string, yields: Yields): void {
  // Shares that are used up leave no line. The yields themselves stay unchanged here; only the
  // history is written.
  for (const { item: ItemId, left: Num } of Object.values(yields.shares))
    if (Num > 0) note(historyOf(world, alliance).losses, { Time: now(), CId, UName, ItemId, Num });
}
