// What inviting friends brings: for their number, for what each of them reaches, and for what the player reaches himself.
import { App } from '#core/hub/App';
import { type Goal, inClaimOrder } from '#data/activities/goals';
import { ReferrerData } from '#data/activities/ReferrerData';
import { AwardStatu, type InvitedPlayer, type ItemPair } from '#protocol/index';
import { GoalType } from '#types/invitations';

type Row = ReturnType<ReferrerData['getAllReferrerData']>[string][number];

/** `isFull`: the player has been rewarded for so many friends that this one doesn't count any more. */
export type FriendGoal = Goal & { readonly isFull?: boolean };

const goalOf = (
  { cfg, sortTxt }: Row,
  value: number,
  state: AwardStatu,
  reward: readonly ItemPair[],
): Goal => ({
  id: cfg.Id,
  switchId: '',
  title: sortTxt,
  state,
  reward,
  jump: 0,
  value,
  count: cfg.Ok,
});

const stateOf = (isReached: boolean, isClaimed: boolean): AwardStatu =>
  isClaimed ? AwardStatu.Claimed : isReached ? AwardStatu.Claimable : AwardStatu.Running;

const rowsOf = (type: GoalType): readonly Row[] => ReferrerData.it().getAllReferrerData()[type] ?? [];

/** Kinds of progress, in their order. */
const progressRows = (): (readonly [type: GoalType, rows: readonly Row[]])[] =>
  Object.keys(ReferrerData.it().getAllReferrerData())
    .map(Number)
    .filter((type) => type !== GoalType.Friends)
    .sort((a, b) => a - b)
    .map((type) => [type, rowsOf(type)]);

const hasClaimed = (claims: Readonly<Record<string, object>>, { cfg }: Row, key: number | string): boolean =>
  key in (claims[cfg.Id] ?? {});

/** For the number of friends. */
export function inviterGoals(): Goal[] {
  const friends = Object.keys(ReferrerData.it().getInvited()).length;
  const claims = App.P.getReferrerAwardPrevious();
  return inClaimOrder(
    rowsOf(GoalType.Friends).map((row) => {
      const isClaimed = hasClaimed(claims, row, App.P.getAccId());
      return goalOf(row, friends, stateOf(friends >= row.cfg.Ok, isClaimed), row.awardData);
    }),
  );
}

/** Of each kind the next one. Who wasn't invited can't claim any. */
export function invitedGoals(): Goal[] {
  const claims = App.P.getReferrerAwardNext();
  const isInvited = App.P.getReferrer() > 0;
  return inClaimOrder(
    progressRows().flatMap(([type, rows]) => {
      const value = ReferrerData.it().getTypeHasValue(type, true);
      const goals = rows.map((row) => {
        const isClaimed = hasClaimed(claims, row, App.P.getAccId());
        const state = stateOf(value >= row.cfg.Ok, isClaimed);
        return goalOf(row, value, isInvited ? state : AwardStatu.Running, row.awardData_2);
      });
      const next = goals.find(({ state }) => state !== AwardStatu.Claimed) ?? goals.at(-1);
      return next ? [next] : [];
    }),
  );
}

/** What the player gets for what a friend reaches: of each kind the next one that can still be had. */
export function goalsFor(key: string, friend: InvitedPlayer): FriendGoal[] {
  const claims = App.P.getReferrerAwardPrevious();
  return inClaimOrder(
    progressRows().flatMap(([type, rows]) => {
      const value = ReferrerData.it().getTypeHasValue(type, false, friend);
      const goals = rows.map((row): FriendGoal => {
        const isReached = value >= row.cfg.Ok;
        const isClaimed = isReached && hasClaimed(claims, row, key);
        const isFull =
          isReached && !isClaimed && Object.keys(claims[row.cfg.Id] ?? {}).length >= row.cfg.Num1;
        const state = isFull ? AwardStatu.Claimed : stateOf(isReached, isClaimed);
        return { ...goalOf(row, value, state, row.awardData), isFull };
      });
      const canClaim = goals.some(({ state }) => state === AwardStatu.Claimable);
      const next = goals.find(({ state, isFull }) => state !== AwardStatu.Claimed || (isFull && !canClaim));
      const shown = next ?? goals.at(-1);
      return shown ? [shown] : [];
    }),
  );
}
