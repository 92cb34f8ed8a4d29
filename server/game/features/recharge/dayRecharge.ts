// Activities that follow what a player pays: sums of a day, and offers that are paid first and claimed then.
import type { ItemPair, Time } from '#protocol/common';
import {
  type ActivitySwitchData,
  ActivitySwitchType,
  AwardStatu,
  type DayRecharge,
} from '#protocol/records/activity';
import { RechType } from '#protocol/supplement/numbers';
import { ActivityPage } from '#types/activities';
import { activities, activityTables } from '../../../../content/rules/activities';
import type { Answers, Push } from '../../answers';
import { secondsInto } from '../../day';
import type { Done } from '../../deeds';
import { now, type Player } from '../../players';
import { earn, pairsOf } from '../../purse';
import { Refusal, sell } from '../../sales';
import { alsoRuns, runningFor } from '../activities/calendar';

/**
 * Runs the repeating rounds of the activities and keeps track of what a player may claim in them.
 * A round follows from the clock and the activity's `days`; the player's record holds the round's
 * `OpenTime`, a sum and the states of its offers. An offer goes from `Running` to `Claimable`, by
 * the sum or by a purchase, and then to `Claimed`. `renew` swaps the record when a new round has
 * begun, and `countPayment` and `bring` call it before they write, so that a payment counts for
 * the present round.
 */
const DAY = 86_400;

type Activity = (typeof activities)[number];
const offers = activityTables.DayRecharge;

/** The round of an activity that runs at the moment. */
function roundOf({ days: [whole, open] }: Activity): { start: Time; close: Time; end: Time } {
  // Rounds lie end to end, and buying stops at `close`, before or at the end. With `[7, 5]`, two
  // days into a round, `start` is 2 days ago, `close` 3 days ahead and `end` 5 days ahead.
  const length = whole * DAY;
  const start = now() - secondsInto(length, now());
  return { start, close: start + open * DAY, end: start + length };
}

export function runningActivities(): ActivitySwitchData[] {
  return activities.map((activity) => {
    const { start, close, end } = roundOf(activity);
    return {
      Id: String(activity.id),
      ActivityType: ActivitySwitchType.DayRecharge,
      OpenTime: start,
      CloseTime: close,
      RewardTime: end,
    };
  });
}

// The function itself is handed over and not its list, because the rounds move on with the clock.
alsoRuns(runningActivities);

/**
 * Creates the record on first use and hands out the stored object, so that what callers write to
 * it stays with the player.
 */
const stateOf = ({ user }: Player): Record<string, DayRecharge> => (user.DayAward.DaRecList ??= {});

const rewardsOf = ({ Reward, exReward }: (typeof offers)[number]): ItemPair[] =>
  pairsOf([...Reward, ...exReward]);

/** Neither bought nor paid for: a gift of the day. */
const isFree = ({ SumCash, RechType }: (typeof offers)[number]): boolean => SumCash === 0 && RechType === 0;

/** Fresh states where a new round has begun; what was earned in the last one and not claimed comes by itself. */
function renew(player: Player, push?: Push): boolean {
  const states = stateOf(player);
  let isChanged = false;
  for (const activity of activities) {
    const { start } = roundOf(activity);
    const last = states[activity.id];
    // The same start means the same round. A player without a state has no `last` and gets a fresh
    // one.
    if (last?.OpenTime === start) continue;
    isChanged = true;
    const own = offers.filter(({ SwitchId }) => SwitchId === activity.id);
    // Free gifts are claimable from the start of a round, so without this test they would be paid
    // out here unasked.
    const due = own.filter(
      (offer) => !isFree(offer) && last?.DayRechData?.[offer.Id]?.AwardStatu === AwardStatu.Claimable,
    );
    // `begin` passes no `push`, and then nothing is paid out.
    if (push) earn(player, due.flatMap(rewardsOf), push);
    states[activity.id] = {
      DaySumCash: 0,
      ReSetFlag: 1,
      OpenTime: start,
      DayRechData: Object.fromEntries(
        own.map((offer) => {
          const state = isFree(offer) ? AwardStatu.Claimable : AwardStatu.Running;
          return [offer.Id, { AwardID: offer.Id, AwardStatu: state, AwardTime: 0 }];
        }),
      ),
    };
  }
  return isChanged;
}

export const begin = (player: Player): void => void renew(player);

const tell = ({ user }: Player, push: Push): void =>
  push('S2C_SendDayRecharge', { Award: { DaRecList: user.DayAward.DaRecList } });

export function follow(player: Player, _: Done, push: Push): void {
  if (!renew(player, push)) return;
  push('S2C_ActivitySwitch', { RunMap: runningFor(player) });
  tell(player, push);
}

const entryOf = (player: Player, { SwitchId, Id }: (typeof offers)[number]) =>
  stateOf(player)[SwitchId]?.DayRechData?.[Id];

/** Sums of the day grow with what was paid. */
export function countPayment(player: Player, cash: number, push: Push): void {
  renew(player, push);
  for (const offer of offers.filter(({ SumCash }) => SumCash > 0)) {
    const state = stateOf(player)[offer.SwitchId];
    const entry = entryOf(player, offer);
    // Without this check an offer already claimed would become claimable again with the next
    // payment.
    if (!state || entry?.AwardStatu !== AwardStatu.Running) continue;
    // The stored sum doesn't hold this payment yet. With 60 counted and 40 paid now, an offer at
    // 100 becomes claimable.
    if (state.DaySumCash + cash >= offer.SumCash) entry.AwardStatu = AwardStatu.Claimable;
  }
  // Several offers can belong to one activity; the set adds the cash to its sum once and not once
  // per offer.
  const counting = new Set(offers.filter(({ SumCash }) => SumCash > 0).map(({ SwitchId }) => SwitchId));
  for (const id of counting) {
    const state = stateOf(player)[id];
    if (state) state.DaySumCash += cash;
  }
  tell(player, push);
}

const offerOf = (index: number) => offers.find(({ RechIndex }) => RechIndex === index);
const activityOf = (id: number): Activity | undefined => activities.find((activity) => activity.id === id);

sell(RechType.DayOffer, {
  refuses({ player, index }) {
    const offer = offerOf(index);
    const activity = activityOf(offer?.SwitchId ?? 0);
    if (!offer || !activity) return Refusal.Unknown;
    // After `close` nothing is sold, but the round goes on until `end`, and what was bought can
    // still be claimed.
    if (roundOf(activity).close <= now()) return Refusal.Over;
    return entryOf(player, offer)?.AwardStatu !== AwardStatu.Running && Refusal.Bought;
  },
  bring({ player, index, push }) {
    const offer = offerOf(index);
    // The payment may come in a later round than the order; the purchase then counts in the new
    // one.
    renew(player, push);
    const entry = offer && entryOf(player, offer);
    if (entry) entry.AwardStatu = AwardStatu.Claimable;
  },
});

export const answers: Answers = {
  C2S_DayRecharge(player, { ActivitySwitchId, AwardID }, push) {
    // The client names the activity by a string, as `runningActivities` sends it, while the table
    // holds a number.
    const offer = offers.find(({ Id, SwitchId }) => Id === AwardID && String(SwitchId) === ActivitySwitchId);
    const activity = activityOf(Number(ActivitySwitchId));
    const entry = offer && entryOf(player, offer);
    // The treasure bowl holds its rewards back until buying is over. Other activities pay as soon
    // as an offer is claimable.
    const isEarly = activity?.page === ActivityPage.TreasureBowl && roundOf(activity).close > now();
    if (!offer || isEarly || entry?.AwardStatu !== AwardStatu.Claimable) return { Ret: 0, Reward: [] };
    Object.assign(entry, { AwardStatu: AwardStatu.Claimed, AwardTime: now() });
    const Reward = rewardsOf(offer);
    earn(player, Reward, push);
    tell(player, push);
    return { Ret: 1, Reward };
  },
};
