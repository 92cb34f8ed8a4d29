// Small tables: saved teams, gifts for being online, limits of the day, offers.
import { TriggerGiftType } from '../../src/protocol/records/item';
import { ItemId } from '../../src/protocol/samples/items';

const SetTeam = [
  { Id: 0, MainLv: 1, Vip: 0 },
  { Id: 1, MainLv: 3, Vip: 0 },
  { Id: 2, MainLv: 5, Vip: 0 },
  { Id: 3, MainLv: 1, Vip: 2 },
  { Id: 4, MainLv: 1, Vip: 5 },
];

const MINUTE = 60;
const OnlineSecsAward = [1, 5, 10, 20, 40, 60, 90].map((minutes, i) => ({
  Id: i + 1,
  Value: minutes * MINUTE,
  Reward: [[ItemId.Gold, 500 * (i + 1)], i % 2 ? [ItemId.Jade, 10 * i] : [ItemId.SpeedUp5Min, 1 + i]],
  BG: 'online.later',
}));

/** By VIP level from 1; the ids are kinds of `Reset`. */
const VIP_LEVELS = 12;
const byVip = (first: number, step: number): number[] =>
  Array.from({ length: VIP_LEVELS }, (_, i) => first + Math.floor(i * step));
const reset = Array.from({ length: 23 }, (_, Id) => ({
  Id,
  Num: byVip(3, 0.5),
  BuyNum: byVip(1, 1),
  Cost: [[ItemId.Jade, 20]],
}));

const OFFERS = [TriggerGiftType.zs, TriggerGiftType.hero, TriggerGiftType.skill, TriggerGiftType.college];
const TriggerGift = OFFERS.map((Type, i) => ({
  Id: i + 1,
  Type,
  Des: `offer.${i + 1}`,
  Rewards: [
    [ItemId.Jade, 300],
    [ItemId.GoldenSummons, 3],
    [ItemId.SpeedUp8H, 2 + i],
  ],
}));

/** Totals of power from which a ruler has the next name. */
const RANKS = [0, 5000, 15_000, 40_000, 100_000, 250_000, 600_000, 1_500_000, 4_000_000];
const HIGHEST = 999_999_999;
const Power = RANKS.map((least, i) => ({
  Id: i + 1,
  Power: [least, (RANKS[i + 1] ?? HIGHEST + 1) - 1],
  Level: i + 1,
  Name: `power.${i + 1}`,
}));

export const restTables = { Power, SetTeam, OnlineSecsAward, reset, TriggerGift };
