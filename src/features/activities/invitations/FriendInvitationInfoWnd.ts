// What the player gets for what one of his invited friends has reached.
import { LMgr } from '#core/language/LMgr';
import { playerText } from '#core/language/playerText';
import { CMath } from '#core/runtime/CMath';
import { ReferrerData } from '#data/activities/ReferrerData';
import { ReferrerMgr } from '#data/activities/ReferrerMgr';
import { AwardStatu } from '#protocol/index';
import { e } from '#types/events';
import { UI_FriendInvitationInfoWnd } from '#ui/bindings/ActivityRes';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import { UIWindow } from '#ui/framework/UIWindow';
import { GoalList } from '../parts/GoalList';
import { type FriendGoal, goalsFor } from './goals';

const NAME = 20526;
const POWER = 20985;
/** So many friends have brought this one already. */
const FULL = 54515;

export class FriendInvitationInfoWnd extends UIWindow<UI_FriendInvitationInfoWnd> {
  static {
    this.register(UI_FriendInvitationInfoWnd, { title: 54511 });
  }

  private account = '';
  private head!: ComPlayerHeadIcon;
  private goals!: GoalList;

  /** By the friend's account. */
  override onInit(account: string): void {
    const { headIcon, list } = this.view;
    this.account = account;
    this.captions({ desStr: 54512 });
    this.head = this.own(ComPlayerHeadIcon.on(headIcon));
    const claim = ({ id }: FriendGoal) => ReferrerMgr.it().C2SReferrerAward(id, 1, Number(this.account));
    this.goals = this.own(
      GoalList.on(list, claim, {
        button: ({ state, isFull }: FriendGoal) =>
          isFull && state === AwardStatu.Claimed ? FULL : undefined,
      }),
    );
    this.draw();
  }

  protected override regEvent(): void {
    this.listen(e.e50012, this.draw);
    this.listen(e.e50013, this.draw);
  }

  private draw(): void {
    const friend = ReferrerData.it().getInvited()[this.account];
    if (!friend) return;
    this.head.setIcon(friend.Head);
    this.view.nameStr.text = LMgr.Targs(NAME, playerText(friend.Name), friend.Level);
    this.view.powerStr.text = LMgr.Targs(POWER, CMath.numToString(friend.Power));
    this.goals.show(goalsFor(this.account, friend));
  }
}
