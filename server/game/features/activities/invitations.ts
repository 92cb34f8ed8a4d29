// Friends who invite each other: one gives his code, the other enters it, and both are rewarded for what he reaches.
import type { ById, Time } from '#protocol/common';
import type { InvitedPlayer } from '#protocol/game/invitation';
import { GoalType } from '#types/invitations';
import { FRIENDS, invitationTables } from '../../../../content/rules/invitations';
import settings from '../../../../content/settings/limits/activities.json' with { type: 'json' };
import type { Answers } from '../../answers';
import { now, type Player } from '../../players';
import { earn, pairsOf } from '../../purse';
import type { Services } from '../index';

/**
 * Ties two players of one world together by a single field: the guest's `Referrer` holds the
 * `AccID` of his host. A host's guests are found by searching his world for that number, so there
 * is no second list to keep in step. Once bound, the guest can take a gift for it, and both can
 * claim the goals of the `Referrer` table, where `reached` decides whose progress counts.
 */
const AS_INVITER = 1;

const cardOf = ({ user }: Player): InvitedPlayer => ({
  AccID: user.AccID,
  Name: user.Name,
  Head: user.Head,
  Level: user.IdentityLv,
  Power: user.Power.MaxSum ?? 0,
  SumMoney: user.SumMoney,
  LoginDays: user.TotalDay,
  DTaskOkMax: user.DTaskOkMax,
});

/**
 * Friends has no entry because `reached` counts guests itself; a type that is missing here counts
 * as 0.
 */
const REACHED: { readonly [Type in GoalType]?: (friend: InvitedPlayer) => number } = {
  [GoalType.Level]: ({ Level }) => Level,
  [GoalType.Power]: ({ Power }) => Power,
  [GoalType.Money]: ({ SumMoney }) => SumMoney,
  [GoalType.Days]: ({ LoginDays }) => LoginDays,
  [GoalType.DailyTasks]: ({ DTaskOkMax }) => DTaskOkMax,
};

export const answers = ({ players }: Services): Answers => {
  const guestsOf = ({ world, user }: Player): Player[] =>
    players.inWorld(world).filter((other) => other.user.Referrer === user.AccID);

  return {
    C2S_ReferrerList: (player) => ({
      ReferrerList: Object.fromEntries(guestsOf(player).map((guest) => [guest.user.AccID, cardOf(guest)])),
    }),

    C2S_ReferrerBind({ world, user }, { Referrer }) {
      const host = players.inWorld(world).find((other) => other.user.AccID === Referrer);
      // 3 means that nobody here has this number, 0 that the player named himself or is bound
      // already. A binding can't be changed by a second request.
      if (!host || host.user === user || user.Referrer > 0) return { Ret: host ? 0 : 3, Referrer: 0 };
      user.Referrer = Referrer;
      return { Ret: 2, Referrer };
    },

    C2S_ReferrerBindAward(player, _, push) {
      const { user } = player;
      if (user.Referrer <= 0 || user.ReferrerAward === 1) return { Ret: 0, ReferrerAward: 0 };
      user.ReferrerAward = 1;
      earn(player, pairsOf(settings.FriendInvation.BindingAward), push);
      return { Ret: 1, ReferrerAward: 1 };
    },

    C2S_ReferrerAward(player, { AwardId, Flag, Flag1User }, push) {
      const { user } = player;
      const asInviter = Flag === AS_INVITER;
      const goal = invitationTables.Referrer.find(({ Id }) => Id === AwardId);
      // The two sides keep separate records, so a claim as host doesn't use up one as guest.
      const claims: ById<ById<Time>> = asInviter ? user.ReferrerAwardPrevious : user.ReferrerAwardNext;
      const claimed = claims[AwardId] ?? {};
      // A host is paid for at most `FRIENDS` different guests per goal; the goal that counts
      // friends is claimed under his own number instead.
      const isFull = asInviter && goal?.Type !== GoalType.Friends && Object.keys(claimed).length >= FRIENDS;
      // For a stranger `reached` gives 0, which is below any positive `Ok`.
      if (!goal || claimed[Flag1User] || isFull || reached(player, goal.Type, asInviter, Flag1User) < goal.Ok)
        return { Ret: 0, Flag, AwardId, Flag1User };
      // `claimed` may be a new object that `claims` doesn't hold yet, so the whole entry is
      // written back.
      claims[AwardId] = { ...claimed, [Flag1User]: now() };
      earn(player, pairsOf(asInviter ? goal.Award1 : goal.Award2), push);
      return { Ret: 1, Flag, AwardId, Flag1User };
    },
  };

  /** How far somebody is whose progress the player may claim for; 0 for all others. */
  function reached(player: Player, goal: GoalType, asInviter: boolean, account: number): number {
    const { user } = player;
    const guests = guestsOf(player);
    const isOwn = account === user.AccID;
    if (goal === GoalType.Friends) return asInviter && isOwn ? guests.length : 0;
    // A host claims for one of his guests, a guest for himself and only once he is bound.
    const guest = asInviter
      ? guests.find((one) => one.user.AccID === account)
      : isOwn && user.Referrer > 0
        ? player
        : undefined;
    return guest ? (REACHED[goal]?.(cardOf(guest)) ?? 0) : 0;
  }
};
