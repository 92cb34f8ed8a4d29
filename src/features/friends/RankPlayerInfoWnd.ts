// Another ruler's card. Whoever shows a head opens it by `App.U.showUserInfoPanel(userId)`.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { ALLIANCE_IS, LV_SHORT, POWER_IS } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { onOneLine } from '#core/language/playerText';
import { CMath } from '#core/runtime/CMath';
import { FriendData } from '#data/friends/FriendData';
import { FriendsMgr } from '#data/friends/FriendsMgr';
import { getLocalName, getPlayerHeadUrl } from '#data/items/names';
import { tell } from '#data/tell';
import { setButton } from '#features/world/cards/setButton';
import { MapMgr } from '#map/messages/MapMgr';
import type { PlayerCard } from '#protocol/index';
import { ButtonColor } from '#types/cdef/index';
import { e } from '#types/events';
import { UI_RankPlayerInfoWnd } from '#ui/bindings/RankRes';
import type { TextKey } from '#ui/bindings/texts';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import { UIWindow } from '#ui/framework/UIWindow';

/**
 * The card keeps one ruler and works out from him what the player may do. syncDisplay writes the
 * head and labels and then calls syncButtons, which rebuilds the list of actions and lays it over
 * the six buttons in order. Friendship and blocking are looked up anew each time, so the events
 * that touch them need only refresh the buttons.
 */
const FROM = 21335;
const NONE = 20564;
const NO_ALLIANCE = 30079;
const [BLOCK, UNBLOCK] = [0, 1] as const;
/** Actions that stand beside and below each other without a gap. */
const FEW = 3;

const [RED, YELLOW, BLUE] = [
  ButtonColor.BTN_COLOR_RED,
  ButtonColor.BTN_COLOR_YELLOW,
  ButtonColor.BTN_COLOR_BLUE,
];

type Action = readonly [color: ButtonColor, title: TextKey, act: () => unknown];

export class RankPlayerInfoWnd extends UIWindow<UI_RankPlayerInfoWnd> {
  static {
    this.register(UI_RankPlayerInfoWnd, { title: 30003, closedBy: ['bgMask'] });
  }

  private ruler!: PlayerCard;
  private head!: ComPlayerHeadIcon;
  /**
   * By place: the action at index 2 belongs to the third button. syncButtons replaces the whole
   * list together with the titles, so what a button says and what it does stay in step.
   */
  private actions: readonly Action[] = [];

  override onInit(ruler: PlayerCard): void {
    this.ruler = ruler;
    this.head = this.own(ComPlayerHeadIcon.on(this.view.userIcon));
    this.syncDisplay();
  }

  /**
   * Takes over the new ruler; the head made in onInit and the bound clicks are used again, as they
   * read the current fields.
   */
  protected override onOpenedAgain(ruler: PlayerCard): void {
    this.ruler = ruler;
    this.syncDisplay();
  }

  protected override onTopAgain(): void {
    this.syncDisplay();
  }

  protected override regEvent(): void {
    // Clicks are bound once, to places and not to actions. The handler looks the action up when
    // pressed, so the list may change without binding again, and a place without one does nothing.
    for (const [place, button] of this.buttons.entries())
      button.onClick(() => this.actions[place]?.[2](), this);
    for (const event of [e.e56000, e.e56003] as const) this.listen(event, this.syncButtons);
    // Only news about this ruler's own alliance hides the card.
    this.listen(e.e33028, (alliance) => alliance === this.ruler.GangId && this.hiddenSelf());
  }

  getCurInfo(): PlayerCard {
    return this.ruler;
  }

  private get buttons() {
    const { btnAct1, btnAct2, btnAct3, btnAct4, btnAct5, btnAct6 } = this.view;
    return [btnAct1, btnAct2, btnAct3, btnAct4, btnAct5, btnAct6];
  }

  private syncDisplay(): void {
    const { view, ruler } = this;
    const { FriendName, HeadId, Identity, Vip, Power, GangName, Area } = ruler;
    this.head.setIcon(getPlayerHeadUrl(HeadId));
    this.head.setVipLv(Vip);
    view.nameLabel.text = LMgr.Targs(LV_SHORT, `${Identity} ${onOneLine(FriendName)}`);
    view.nameLabel1.text = LMgr.Targs(POWER_IS, CMath.numToString(Power));
    view.nameLabel2.text = LMgr.Targs(ALLIANCE_IS, onOneLine(GangName) || LMgr.TN(NONE));
    const region = getLocalName(Area);
    // An unknown region leaves the label empty instead of showing the FROM text with nothing in
    // it.
    view.locLabel.text = region && LMgr.Targs(FROM, region);
    this.syncButtons();
  }

  private syncButtons(): void {
    this.actions = this.actionsFor(this.ruler);
    // Three actions leave the switch off, four turn it on.
    this.view.ActModel.isOn = this.actions.length > FEW;
    for (const [place, button] of this.buttons.entries()) {
      const action = this.actions[place];
      // Actions fill the buttons from the front, so the hidden ones are at the end.
      button.visible = action !== undefined;
      if (action) setButton(button, action[0], action[1]);
    }
  }

  /** On his own card, to which some rankings lead, the player has nothing to do. */
  private actionsFor({ FriendId: id, FriendName, GangId, SvrId }: PlayerCard): Action[] {
    // An empty list hides all six buttons.
    if (id === App.P.getUserId()) return [];
    const isFriend = FriendData.it().isFriend(String(id));
    const isBlocked = FriendData.it().isBlackFriend(String(id));
    /** Of other servers' rulers one only sees the card: their alliances may have the same numbers. */
    const isNear = App.U.getIsSameServerId(SvrId);
    // The test for more than 0 matters: two rulers without an alliance both have 0 and would
    // otherwise count as allies.
    const isAlly = App.P.getGangId() > 0 && App.P.getGangId() === GangId;
    const chat = (): void => {
      CGame.ui.showPanel('FriendPrivateChatWnd', id, FriendName);
      this.hiddenSelf();
    };
    // The order here is the order on the card. An unblocked stranger of the same server and
    // another alliance gets four actions: ask, alliance, chat and block. One of another server
    // gets only the chat. There are five entries at most, so the six buttons suffice.
    const listed: (Action | false)[] = [
      isFriend
        ? [RED, 30078, () => FriendsMgr.it().askToUnfriend(id)]
        : isNear && [YELLOW, 30077, () => CGame.ui.showPanel('FriendsApplyWnd', id)],
      isNear && !isAlly && [YELLOW, 30083, () => this.showAlliance()],
      !isBlocked && [BLUE, 30084, chat],
      isNear && isFriend && !App.CS?.InCSMap && [BLUE, 30080, () => MapMgr.it().sendUserCityLook(id)],
      isBlocked
        ? [RED, 51103, () => FriendsMgr.it().C2SBlackList(id, UNBLOCK)]
        : isNear && [RED, 20405, () => FriendsMgr.it().C2SBlackList(id, BLOCK)],
    ];
    // Dropping the false entries closes the gaps: without the alliance entry, chat moves up from
    // the third button to the second.
    return listed.filter((action) => action !== false);
  }

  private showAlliance(): void {
    const { GangId, GangName } = this.ruler;
    // The button is also offered for rulers who have no alliance, so that case is answered here
    // with a notice.
    if (!GangName || GangId <= 0) tell(NO_ALLIANCE);
    else CGame.ui.showPanel('CheckUnionBaseInfoWnd', null, GangId);
  }
}
