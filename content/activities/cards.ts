// Nine cards face down: lines of three pay by what lies in them. Tasks bring the scouts that turn cards over.
import { ItemId } from '../../src/protocol/samples/items';
import { ActivityPage } from '../../src/types/activities';
import { award, type Pairs } from '../rules/award';
import { Way } from '../rules/ways';
import type { Activity, Goal } from './form';

const ID = 3001;

/** What must be done, each chain one step after the other. */
const CHAINS: readonly { feat: Goal['feat']; counts: readonly number[]; jump?: number }[] = [
  { feat: 'days', counts: [1, 3, 5] },
  { feat: 'recruit', counts: [5, 20, 50], jump: Way.Recruiting },
  { feat: 'train', counts: [20, 100, 300] },
  { feat: 'duel', counts: [3, 10, 20], jump: Way.Arena },
  { feat: 'pay', counts: [60, 300, 980], jump: Way.GetJade },
];

export const activities: readonly Activity[] = [
  {
    id: ID,
    page: ActivityPage.HeroCards,
    family: 44,
    name: 'activity.cards',
    goalsIn: 'ActivityHeroLineTaskAward',
    columns: { AcTypeBg: 'activityCards_png', MainIcon: 'activityCards_sign_png', RuleId: 10_088 },
    goals: CHAINS.flatMap(({ feat, counts, jump = 0 }, chain) =>
      counts.map((count, step) => ({
        feat,
        count,
        jump,
        reward: award(ItemId.ScoutToken, 2 + step, ItemId.Gold, 1500 * (step + 1)),
        columns: { Do: chain + 1, SortType: chain + 1 },
      })),
    ),
  },
];

/** Three cards of a line, by how many there are of each kind, and what they bring. The first tier is the best. */
const TIERS: readonly (readonly (readonly [counts: readonly [number, number, number], reward: Pairs])[])[] = [
  [[[3, 0, 0], award(ItemId.GoldenSummons, 10, ItemId.Jade, 500)]],
  [
    [[0, 3, 0], award(ItemId.GoldenSummons, 3, ItemId.Jade, 120)],
    [[0, 0, 3], award(ItemId.SpeedUp8H, 3, ItemId.Jade, 80)],
  ],
  [[[1, 1, 1], award(ItemId.GildedChest, 1, ItemId.Summons, 2)]],
  [
    [[2, 1, 0], award(ItemId.Summons, 2, ItemId.Jade, 30)],
    [[2, 0, 1], award(ItemId.BronzeChest, 1, ItemId.Jade, 30)],
    [[1, 2, 0], award(ItemId.SpeedUp1H, 2, ItemId.Jade, 20)],
    [[0, 2, 1], award(ItemId.SpeedUp1H, 2, ItemId.Gold, 20_000)],
    [[1, 0, 2], award(ItemId.Summons, 1, ItemId.Jade, 10)],
    [[0, 1, 2], award(ItemId.SpeedUp1H, 1, ItemId.Gold, 10_000)],
  ],
];

export const PRIZES = TIERS.flatMap((rows, tier) =>
  rows.map(([counts, reward], i) => ({ id: ID * 100 + tier * 10 + i + 1, tier, counts, reward })),
);

/** How often each kind of card is drawn. */
export const CHANCES = [0.25, 0.35, 0.4];

export const tables = {
  ActivityHeroLineLookAward: PRIZES.map(({ id, tier, counts: [ANum, BNum, CNum], reward }) => ({
    Id: id,
    SwitchId: ID,
    AwardType: tier,
    Reward: reward,
    ANum,
    BNum,
    CNum,
    Des: `activity.cards.tier${tier}`,
  })),
};
