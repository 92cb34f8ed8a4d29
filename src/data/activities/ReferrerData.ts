// Invited friends. Both sides are rewarded: who invited, for their number and for what each of them reaches; who was
// invited, for what he reaches himself.
import { App } from '#core/hub/App';
import { register } from '#core/registry';
import { type Groups, grouped } from '#core/runtime/grouped';
import { fromTable } from '#core/tables/fromTable';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import type { ById, GameReplies, InvitedPlayer, ItemPair, Received, Time } from '#protocol/index';
import { GoalType } from '#types/invitations';
import { changed, counted } from '../counted';
import { storeOf } from '../stores';
import { goalText } from './goalRows';

/** With the awards of both sides. */
const goalOf = (cfg: Row<'Referrer'>) => ({
  cfg,
  awardData: listCell<ItemPair>(cfg.Award1),
  awardData_2: listCell<ItemPair>(cfg.Award2),
  sortTxt: goalText(cfg),
});
type Goal = ReturnType<typeof goalOf>;
type Claims = ById<ById<Time>>;

/** By type, in the order in which they are listed. */
const goals = fromTable('Referrer', {} as Groups<Goal>, ({ list }) => {
  const inOrder = list.toSorted((a, b) => a.Order - b.Order);
  return grouped(inOrder.map(goalOf), ({ cfg }) => cfg.Type);
});

/** Whether a reward waits for what somebody has reached himself. `isGone`: it can't be had any more. */
function isRewardWaiting(
  reachedIn: (type: GoalType) => number,
  isGone: (row: Row<'Referrer'>) => boolean,
): boolean {
  return Object.entries(goals()).some(
    ([type, rows]) =>
      Number(type) !== GoalType.Friends &&
      rows.some(({ cfg }) => !isGone(cfg) && reachedIn(Number(type)) >= cfg.Ok),
  );
}

export class ReferrerData {
  static {
    register('ReferrerData', this);
  }

  /** By the friend's key, which also stands in the claims. */
  private referrerList: ById<InvitedPlayer> = {};

  static it(): ReferrerData {
    return storeOf(ReferrerData);
  }

  getAllReferrerData(): Groups<Goal> {
    return goals();
  }

  getInvited(): Readonly<ById<InvitedPlayer>> {
    return this.referrerList;
  }

  setInvitationListData({ ReferrerList = {} }: Received<GameReplies['S2C_ReferrerList']>): void {
    this.referrerList = ReferrerList;
    changed('friends');
  }

  private readonly redPoints = counted(['player', 'friends'], () => {
    const account = App.P.getAccId();
    const [asInviter, asInvited] = [App.P.getReferrerAwardPrevious(), App.P.getReferrerAwardNext()];
    const friends = Object.entries(this.referrerList);
    const isInvited = App.P.getReferrer() > 0;
    const isFull = ({ Id, Num1 }: Row<'Referrer'>): boolean =>
      Object.keys(asInviter[Id] ?? {}).length >= Num1;
    return {
      inviter: (goals()[GoalType.Friends] ?? []).some(
        ({ cfg }) => friends.length >= cfg.Ok && !hasClaimed(asInviter, cfg.Id, account),
      ),
      friend: friends.some(([key, friend]) =>
        isRewardWaiting(
          (type) => this.getTypeHasValue(type, false, friend),
          (row) => hasClaimed(asInviter, row.Id, key) || isFull(row),
        ),
      ),
      invited:
        isInvited &&
        isRewardWaiting(
          (type) => this.getTypeHasValue(type, true),
          ({ Id }) => hasClaimed(asInvited, Id, account),
        ),
      binding: isInvited && App.P.getReferrerAward() === 0,
    };
  });

  /** The tab of who has invited friends, and of who was invited. */
  get tabRP_0(): boolean {
    return this.redPoints().inviter;
  }

  get tabRP_1(): boolean {
    return this.redPoints().invited;
  }

  /** What a friend has reached waits to be rewarded. */
  get invationHeadRP(): boolean {
    return this.redPoints().friend;
  }

  get bindingRP(): boolean {
    return this.redPoints().binding;
  }

  /** How far the player is with a kind of goal, or a friend. */
  getTypeHasValue(type: GoalType, forSelf = false, friend: InvitedPlayer | null = null): number {
    switch (type) {
      case GoalType.Level:
        return forSelf ? App.P.getRoleLev() : (friend?.Level ?? 0);
      case GoalType.Power:
        return forSelf ? (App.P.getPowerData().getPower()?.MaxSum ?? 0) : (friend?.Power ?? 0);
      case GoalType.Money:
        return forSelf ? (App.P.getUserData()?.SumMoney ?? 0) : (friend?.SumMoney ?? 0);
      case GoalType.Days:
        return forSelf ? App.P.getTotalDay() : (friend?.LoginDays ?? 0);
      case GoalType.DailyTasks:
        return forSelf ? App.P.getDTaskOkMax() : (friend?.DTaskOkMax ?? 0);
      default:
        return 0;
    }
  }
}

const hasClaimed = (claims: Claims, row: number, key: number | string): boolean => key in (claims[row] ?? {});
