// Hours of the day at which troops are given away: which are over, which is open, and when the next one begins.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { MilestoneData } from '#data/milestones/MilestoneData';
import type { ItemPair, Time } from '#protocol/index';

const DAY = 86_400;

export const enum Phase {
  Ahead = 0,
  Open = 1,
  Taken = 2,
  Missed = 3,
}

export interface GiftHour {
  place: number;
  from: Time;
  to: Time;
  award: readonly ItemPair[];
}

/** Milestones of the world add to every gift. */
function withBonus(gift: readonly ItemPair[]): readonly ItemPair[] {
  const last = MilestoneData.it().getGetMilestoneArmId();
  const bonus = last < 0 ? [] : listCell<ItemPair>(csvMgr.getCsvData('Milestone')?.[last]?.AddArm);
  if (bonus.length === 0) return gift;
  const sums = new Map<number, number>();
  for (const [item, amount] of [...gift, ...bonus]) sums.set(item, (sums.get(item) ?? 0) + amount);
  return [...sums].sort(([a], [b]) => a - b);
}

export function giftHours(): GiftHour[] {
  const midnight = CGame.time.zeroServerTime;
  const gifts = Global.it().getArmTimeGetItems();
  return Global.it()
    .getArmTimeGet()
    .map(([from, to], place) => ({
      place,
      from: midnight + from,
      to: midnight + to,
      award: withBonus(gifts[place] ?? []),
    }));
}

/** When the next one begins, today or tomorrow. */
export function nextHour(hours: readonly GiftHour[]): Time {
  const now = CGame.time.serverTime;
  const [first] = hours;
  return hours.find(({ from }) => from > now)?.from ?? (first ? first.from + DAY : 0);
}

export function phaseOf({ place, from, to }: GiftHour): Phase {
  const now = CGame.time.serverTime;
  if (now < from) return Phase.Ahead;
  if (App.P.getArmValGet()[place]) return Phase.Taken;
  return now <= to ? Phase.Open : Phase.Missed;
}
