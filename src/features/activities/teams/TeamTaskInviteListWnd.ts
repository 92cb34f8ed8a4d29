// Whom the player can invite into his team: friends and allies who are online. An invitation can also be shared with the
// whole alliance.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { ActivityMgr } from '#data/activities/ActivityMgr';
import { type Team, TeamTasks } from '#data/activities/teamTasks';
import { UnionMgr } from '#data/alliance/UnionMgr';
import { ChatMgr } from '#data/chat/ChatMgr';
import { ChatShare } from '#data/chat/shares';
import { FriendsMgr } from '#data/friends/FriendsMgr';
import { tell } from '#data/tell';
import { type ById, type FriendBaseInfo, type GangMember, SysMsgId, type TaskTeam } from '#protocol/index';
import { e } from '#types/events';
import { type UI_TeamTaskInviteListCell, UI_TeamTaskInviteListWnd } from '#ui/bindings/ActivityRes';
import { placeholder } from '#ui/common/controls/placeholder';
import { Tappable } from '#ui/common/controls/Tappable';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIWindow } from '#ui/framework/UIWindow';
import { type Candidate, candidates } from './candidates';
import { powerText } from './places';

/**
 * Gathers people from two lists of the server, draws them as rows and sends an invitation when a
 * row's button is tapped. Friends are asked for first, and their arrival asks for the alliance's
 * members; both answers are kept in fields and end in draw, which works out the rows anew. The
 * rows also depend on teammates, kept up to date by know, and on the invitations that TeamTasks
 * remembers. Sharing with the alliance goes its own way through the chat and has its own
 * conditions.
 */
const INVITE = 53515;
const INVITED = 54169;
const NO_NAME = 50139;
const NOT_FOUND = 53540;
const NO_ALLIANCE = 53539;
const TOO_SOON = 53547;

export class TeamTaskInviteListWnd extends UIWindow<UI_TeamTaskInviteListWnd> {
  static {
    this.register(UI_TeamTaskInviteListWnd, { title: 53536 });
  }

  private teamId = '';
  private switchId = '';
  private teammates = new Set<number>();
  private friends: Readonly<ById<FriendBaseInfo>> = {};
  private allies: Readonly<ById<GangMember>> = {};
  /**
   * Everybody who can be shown, the strongest first, before the search narrows it. search looks
   * here, so a person who is offline or not yet loaded is not found.
   */
  private all: readonly Candidate[] = [];
  /** Id or name. */
  private searched = '';
  private showPeople!: ShowRows<Candidate>;

  override onInit(teamId: string, switchId: string, team: TaskTeam | null = null): void {
    const { searchStr, ShowPrompt, list } = this.view;
    this.teamId = teamId;
    this.switchId = switchId;
    this.captions({ desStr: 53537, desStr_1: 54627, noDateStr: 53538, searchBtn: 20415, shareBtn: 53853 });
    placeholder(searchStr, ShowPrompt);
    list.setVirtual();
    // The row asks for teammates and earlier invitations each time it is drawn, so a new draw is
    // enough to change its button.
    this.showPeople = this.rowsOf(list, TeamTaskInviteListCell, (cell, person) => {
      const isInvited = TeamTasks.it().isInvited(person.id);
      cell.upData(person, this.teammates.has(person.id), isInvited);
      cell.setCB(this.invite, this, person.id);
    });
    // Must come before draw, as the rows read teammates.
    this.know(team);
    this.draw();
    FriendsMgr.it().sendC2S_ShowFriendList();
  }

  protected override regEvent(): void {
    this.view.searchBtn.onClick(this.search, this);
    this.view.shareBtn.onClick(this.share, this);
    // The members of the alliance are asked for only now, and only if canShare allows it. Without
    // that, allies stays empty and the list consists of friends.
    this.listen(e.e56003, (friends = {}) => {
      this.friends = friends;
      this.draw();
      if (canShare()) UnionMgr.it().C2SGangMemberList(App.P.getGangId(), true);
    });
    this.listen(e.e68002, (members = {}) => {
      this.allies = members;
      this.draw();
    });
    this.listen(e.e50007, this.draw);
    // News without a team, or of another team, means that teamId no longer holds, so the window
    // closes instead of inviting into it.
    this.listen(e.e50002, (team?: Team) => {
      if (team?.TeamID !== this.teamId) {
        this.hiddenSelf();
        return;
      }
      this.know(team.Info ?? null);
      this.draw();
    });
    this.listen(e.e99999, this.drawShare);
  }

  private know(team: TaskTeam | null): void {
    // Without a team or its UserArr the Set is made from undefined and is empty, so nobody counts
    // as a teammate.
    this.teammates = new Set(team?.UserArr?.map(({ UserId }) => UserId));
  }

  private draw(): void {
    this.all = candidates(this.friends, this.allies);
    const found = this.all.filter((person) => isMeant(person, this.searched));
    // An empty search matches nobody, and so everybody is shown. The same happens when the person
    // searched for has dropped out of the list since. Of several with the same name only the
    // strongest stays: with powers 900 and 500, slice(0, 1) keeps 900.
    const shown = found.length > 0 ? found.slice(0, this.searched ? 1 : undefined) : this.all;
    this.showPeople(shown);
    this.view.noDateStr.visible = shown.length === 0;
    this.drawShare();
  }

  private drawShare(): void {
    this.view.shareBtn.grayed = !TeamTasks.it().canShare;
  }

  private invite(id: number): void {
    // Somebody who belongs to the team or has been invited already gets no second message,
    // whatever his row shows at the moment of the tap.
    if (!this.teammates.has(id) && !TeamTasks.it().isInvited(id))
      ActivityMgr.it().C2SActivityTeamTaskAddSend(this.teamId, this.switchId, id);
  }

  private search(): void {
    const text = this.view.searchStr.text.trim();
    // Spaces alone count as empty too. The old search is dropped and the full list comes back
    // before the player is told that a name is missing.
    if (!text) {
      this.searched = '';
      this.draw();
      tell(NO_NAME);
    } else if (this.all.some((person) => isMeant(person, text))) {
      this.searched = text;
      this.draw();
    } else tell(NOT_FOUND);
  }

  /** Any ally may answer it in the chat. */
  private share(): void {
    if (!this.teamId) return;
    // The waiting time is tested before the alliance, so a player to whom both apply hears only of
    // the former.
    if (!TeamTasks.it().canShare) tell(TOO_SOON);
    else if (!canShare()) tell(NO_ALLIANCE);
    else {
      const otherData = {
        teamId: this.teamId,
        playerId: App.P.getUserId(),
        activityId: this.switchId,
        canJoin: true,
      };
      const invitation = JSON.stringify({ shareType: ChatShare.Team, otherData });
      // The time is noted only if the chat accepted the message; a refused one leaves sharedAt as
      // it was. drawShare follows, so that the button shows the new state at once.
      if (ChatMgr.it().C2SChatShare(SysMsgId.GangComm, [invitation]))
        TeamTasks.it().sharedAt = CGame.time.serverTime;
      this.drawShare();
    }
  }
}

/**
 * Both sharing and the request for allies hang on this: an id of 0 is no alliance, and one for
 * which getIsSystemFamily holds doesn't count.
 */
const canShare = (): boolean => App.P.getGangId() > 0 && !App.P.getIsSystemFamily();

/**
 * The whole name or the whole id must fit, not a part of it. Number('') is 0, so the first test
 * keeps an empty text from matching an id of 0; a text that is no number becomes NaN and equals no
 * id.
 */
const isMeant = ({ id, name }: Candidate, text: string): boolean =>
  text !== '' && (id === Number(text) || name === text);

class TeamTaskInviteListCell extends Tappable<UI_TeamTaskInviteListCell> {
  static {
    register('TeamTaskInviteListCell', this);
  }

  private head!: ComPlayerHeadIcon;

  override onInit(): void {
    this.head = this.own(ComPlayerHeadIcon.on(this.view.playerIcon));
    this.captions({ joinTeamStr: 53514 });
  }

  /** Only the button calls back. */
  protected override regEvent(): void {
    this.view.btn.onClick(this.tapped, this);
  }

  /**
   * A teammate has no button at all. Somebody invited keeps his, but gray and with another text.
   */
  upData({ name, head, vip, power }: Candidate, isMember: boolean, isInvited: boolean): void {
    const { joinTeam, btn, nameStr, powerStr } = this.view;
    this.head.setIcon(head);
    this.head.setVipLv(vip);
    nameStr.text = name;
    powerStr.text = powerText(power);
    joinTeam.isOn = isMember;
    btn.visible = !isMember;
    btn.grayed = isInvited;
    btn.title = LMgr.TN(isInvited ? INVITED : INVITE);
  }
}
