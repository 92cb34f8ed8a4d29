// What a famous city has yielded to the alliance that holds it, and how much of it each member has been given.
import {
  type FCReward,
  type FCRewardQueryInfo,
  FCRewardType,
  type Received,
  type Time,
} from '#protocol/index';

type Pair = readonly [item: number, amount: number];

export class MCCityAwardInfo {
  readonly cityID: number;
  /** When the next award for holding it is due. */
  readonly rewardTime: Time;
  private readonly items = new Map<FCRewardType, Pair>();
  /** By member, then by kind. */
  private readonly given = new Map<number, Map<FCRewardType, number>>();

  constructor({ CId = 0, NextRewardTime = 0, Rewards = [] }: Received<FCRewardQueryInfo>) {
    this.cityID = CId;
    this.rewardTime = NextRewardTime;
    for (const [kind, reward] of Rewards.entries()) this.updateRewardInfo(kind, reward);
  }

  /** Members who aren't mentioned keep what they have. */
  updateRewardInfo(kind: FCRewardType, reward: Received<FCReward> | null | undefined): void {
    const [item, amount] = reward?.Reward ?? [];
    if (item !== undefined && amount !== undefined) this.items.set(kind, [item, amount]);
    for (const [member, count] of Object.entries(reward?.Split ?? {})) {
      const own = this.given.get(Number(member)) ?? new Map<FCRewardType, number>();
      this.given.set(Number(member), own.set(kind, count ?? 0));
    }
  }

  getItemsByType(kind: FCRewardType): Pair | null {
    return this.items.get(kind) ?? null;
  }

  /** What is left to be handed out. */
  amountOf(kind: FCRewardType): number {
    return this.items.get(kind)?.[1] ?? 0;
  }

  get attSplitRewardCount(): number {
    return this.amountOf(FCRewardType.AttSplitReward);
  }
  get holdRewardCount(): number {
    return this.amountOf(FCRewardType.HoldSplitReward);
  }
  get specialRewardCount(): number {
    return this.amountOf(FCRewardType.SpecialReward);
  }

  get hasAny(): boolean {
    return [...this.items.values()].some(([, amount]) => amount > 0);
  }

  getMemberSplitCount(kind: FCRewardType, member: number): number {
    return this.given.get(member)?.get(kind) ?? 0;
  }
}
