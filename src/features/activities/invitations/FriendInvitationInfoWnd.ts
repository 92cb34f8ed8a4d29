// What the player gets for what one of his invited friends has reached.
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { CMath } from '#core/runtime/CMath';
import { ReferrerData } from '#data/activities/ReferrerData';
import { ReferrerMgr } from '#data/activities/ReferrerMgr';
import { AwardStatu } from '#protocol/index';
import { e } from '#types/events';
import { UI_FriendInvitationInfoWnd } from '#ui/bindings/ActivityRes';
import { CommonWindow } from '#ui/common/CommonWindow';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import { UIWindow } from '#ui/framework/UIWindow';
import { GoalList } from '../parts/GoalList';
import { type FriendGoal, goalsFor } from './goals';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    FriendInvitationInfoWnd: FriendInvitationInfoWnd;
  }
}

const TITLE = 54511;
const NAME = 20526;
const POWER = 20985;
/** So many friends have brought this one already. */
const FULL = 54515;

export class FriendInvitationInfoWnd extends UIWindow<UI_FriendInvitationInfoWnd> {
  static {
    register('FriendInvitationInfoWnd', this);
  }

  private account = '';
  private head!: ComPlayerHeadIcon;
  private goals!: GoalList;

  constructor() {
    super(UI_FriendInvitationInfoWnd);
  }

  /** By the friend's account. */
  override onInit(account: string): void {
    const { comWindow, headIcon, list } = this.view;
    this.account = account;
    this.own(CommonWindow.on(comWindow, LMgr.TN(TITLE), this));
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
    this.view.nameStr.text = LMgr.Targs(NAME, friend.Name, friend.Level);
    this.view.powerStr.text = LMgr.Targs(POWER, CMath.numToString(friend.Power));
    this.goals.show(goalsFor(this.account, friend));
  }
}
