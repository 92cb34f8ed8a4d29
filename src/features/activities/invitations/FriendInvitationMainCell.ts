// Invited friends: rewards for their number and for what each of them reaches, and for who was invited himself.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import type { Armature } from '#core/movie/Armature';
import { register } from '#core/registry';
import { ReferrerData } from '#data/activities/ReferrerData';
import { ReferrerMgr } from '#data/activities/ReferrerMgr';
import { tell } from '#data/tell';
import { AwardStatu, type InvitedPlayer } from '#protocol/index';
import { ARMDef } from '#types/ARMDef';
import { ActivityTab } from '#types/activities';
import { e } from '#types/events';
import { type UI_FriendInvitationHeadCell, UI_FriendInvitationMainCell } from '#ui/bindings/ActivityRes';
import { Tappable } from '#ui/common/controls/Tappable';
import { lightUp } from '#ui/common/effects/lightUp';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { fixedPage, viewOf } from '../hubPages';
import { GoalList } from '../parts/GoalList';
import { goalsFor, invitedGoals, inviterGoals } from './goals';

const TITLE = 53533;
const INVITE = 53840;
const OWN_PROGRESS = 54513;
const NOT_INVITED = 54514;
const RULES = 10_034;
/** Places for friends, also before there are any. */
const PLACES = 4;
/** Sides of a claim. */
const [INVITER, INVITED] = [1, 2] as const;

/** A friend by his account; null is a place for another one. */
type Place = readonly [account: string, friend: InvitedPlayer] | null;

export class FriendInvitationMainCell extends UIComponent<UI_FriendInvitationMainCell> {
  static {
    register('FriendInvitationMainCell', this);
  }

  private goals!: GoalList;
  private light!: Armature;
  private showFriends!: ShowRows<Place>;

  override onInit(): void {
    const { view } = this;
    view.loadBg.url = 'friendInvitationBg_png';
    this.captions({ tabBtn_0: TITLE, tabBtn_1: OWN_PROGRESS });
    this.light = lightUp(view.bindingBtn.boxIcon, ARMDef.GANG_BOX);
    this.light.setScale(0.8);
    const inviter = this.own(ComPlayerHeadIcon.on(view.sendHeadIcon));
    inviter.setIcon('');
    inviter.setIsAddModelIndex(1);
    inviter.setShowDesIndex(1);
    inviter.setShowDes(LMgr.TN(INVITE));
    inviter.setCB(openInvitation, this);
    this.goals = this.own(
      GoalList.on(view.awardList, ({ id }) =>
        ReferrerMgr.it().C2SReferrerAward(id, this.isInvited ? INVITED : INVITER, App.P.getAccId()),
      ),
    );
    view.headList.setVirtual();
    this.showFriends = this.rowsOf(view.headList, FriendInvitationHeadCell, (cell, place) => {
      cell.upData(place);
      cell.setCB(
        () => (place ? CGame.ui.showPanel('FriendInvitationInfoWnd', place[0]) : openInvitation()),
        this,
      );
    });
  }

  protected override regEvent(): void {
    const { tabType, ruleBtn, bindingBtn } = this.view;
    tabType.onChange(() => {
      if (this.isInvited && App.P.getReferrer() <= 0) tell(NOT_INVITED);
      this.view.awardList.scrollToRow(0);
      this.draw();
    }, this);
    ruleBtn.onClick(() => CGame.ui.showPanel('ComRuleWnd', RULES), this);
    bindingBtn.onClick(() => CGame.ui.showPanel('AcceptInvitationWnd'), this);
    for (const news of [e.e50011, e.e50012, e.e50013, e.e50014] as const) this.listen(news, this.draw);
  }

  protected override onDestroyChildren(): void {
    this.light.destroy();
  }

  upData(): void {
    this.view.tabType.selectedIndex = 0;
    this.draw();
    ReferrerMgr.it().C2SReferrerList();
  }

  /** It hears of everything by itself. */
  upDataUI(): void {}

  /** The page for who was invited is open. */
  private get isInvited(): boolean {
    return this.view.tabType.isOn;
  }

  private draw(): void {
    const { bindingBtn, tabBtn_0, tabBtn_1 } = this.view;
    const store = ReferrerData.it();
    const isBound = App.P.getReferrer() > 0;
    bindingBtn.loadIcon.url = `friendInvitationBtn_${isBound ? 2 : 1}_png`;
    bindingBtn.ShowRedDot.isOn = store.bindingRP;
    tabBtn_0.ShowRedDot.isOn = store.tabRP_0;
    tabBtn_1.ShowRedDot.isOn = store.tabRP_1;
    this.goals.show(this.isInvited ? invitedGoals() : inviterGoals());
    const friends: Place[] = Object.entries(store.getInvited());
    while (friends.length < PLACES) friends.push(null);
    this.showFriends(friends);
  }
}

const openInvitation = (): unknown => CGame.ui.showPanel('SendInvitationWnd');

class FriendInvitationHeadCell extends Tappable<UI_FriendInvitationHeadCell> {
  static {
    register('FriendInvitationHeadCell', this);
  }

  private head!: ComPlayerHeadIcon;
  private light!: Armature;

  override onInit(): void {
    this.head = this.own(ComPlayerHeadIcon.on(this.view.headIcon));
    this.light = lightUp(this.view.boxBtn, ARMDef.GANG_BOX);
    this.light.setScale(0.5);
  }

  protected override onDestroyChildren(): void {
    this.light.destroy();
  }

  /** With a chest if what he has reached is worth a reward. */
  upData(place: Place): void {
    this.head.setIcon(place?.[1].Head ?? '');
    this.head.setIsAddModelIndex(place ? 0 : 1);
    this.head.setShowDesIndex(place ? 0 : 1);
    this.head.setShowDes(place ? '' : LMgr.TN(INVITE));
    this.view.showBox.isOn =
      place !== null && goalsFor(...place).some(({ state }) => state === AwardStatu.Claimable);
  }
}

fixedPage(ActivityTab.FriendInvation, {
  title: TITLE,
  isOpen: () => !ChannelMgr.it().hidesPayment(),
  make: () => FriendInvitationMainCell.on(viewOf(UI_FriendInvitationMainCell)),
});
