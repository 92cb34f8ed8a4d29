// The members of the player's team: the captain may send them away or disband the team, everybody else may leave.
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { ActivityMgr } from '#data/activities/ActivityMgr';
import type { Team } from '#data/activities/teamTasks';
import type { TaskTeam, TaskTeamMember } from '#protocol/index';
import { e } from '#types/events';
import { type UI_TeamTaskManageListCell, UI_TeamTaskManegeListWnd } from '#ui/bindings/ActivityRes';
import type { TextKey } from '#ui/bindings/texts';
import { CommonTip, TipType } from '#ui/common/CommonTip';
import { Tappable } from '#ui/common/controls/Tappable';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIWindow } from '#ui/framework/UIWindow';
import { boxSize, isMe, powerText, shareText } from './places';

/**
 * Lists the members of one team and sends the server what the player decides about them. Whoever
 * stands first in the list is the captain, and everything else follows from that: the text on each
 * row's button, and whether a tap on it does anything. Each decision passes through ask, and its
 * message goes out only after OK. News of the team draws the list again or, if the team is gone,
 * closes the window.
 */
const LEAVE = 53518;
const DISBAND = 53521;
const REMOVE = 53522;
const ASK_TO_DISBAND = 53519;
const ASK_TO_LEAVE = 53520;
const ASK_TO_REMOVE = 53523;

function ask(text: TextKey, onOk: () => void): void {
  CommonTip.showTip({ text: LMgr.TN(text), type: TipType.TIP_TYPE_2, onOk });
}

export class TeamTaskManegeListWnd extends UIWindow<UI_TeamTaskManegeListWnd> {
  static {
    this.register(UI_TeamTaskManegeListWnd, { title: 50140 });
  }

  private teamId = '';
  private switchId = '';
  private teammates: readonly TaskTeamMember[] = [];
  private showMembers!: ShowRows<TaskTeamMember>;

  override onInit(teamId: string, switchId: string, team: TaskTeam): void {
    this.teamId = teamId;
    this.switchId = switchId;
    // Read once, as switchId stays the same while the window lives. boxSize falls back to 1 if the
    // table has no row, so the share is never divided by 0 for that reason.
    const box = boxSize(switchId);
    this.showMembers = this.rowsOf(this.view.list, TeamTaskManageListCell, (cell, member, place) => {
      // For the captain, place 0 is himself and offers to disband, while the others offer removal.
      // For everybody else it is 0, which hides the button.
      const button = !this.isCaptain ? 0 : place === 0 ? DISBAND : REMOVE;
      cell.upData(member, { share: shareText(member.Exp, box), isFirst: place === 0, button });
      cell.setCB(this.manage, this, member, place);
    });
    this.draw(team);
  }

  protected override regEvent(): void {
    this.view.btn.onClick(this.leave, this);
    // News of another team, or without Info, closes the window, as its rows would no longer be
    // true.
    this.listen(e.e50002, (team?: Team) => {
      if (team?.TeamID === this.teamId && team.Info) this.draw(team.Info);
      else this.hiddenSelf();
    });
  }

  /**
   * An empty list has no captain, so nobody may manage anything then.
   */
  private get isCaptain(): boolean {
    const [first] = this.teammates;
    return first !== undefined && isMe(first);
  }

  private draw({ UserArr = [] }: TaskTeam): void {
    // Must be set before showMembers: the rows ask isCaptain, which reads this field.
    this.teammates = UserArr;
    this.showMembers(UserArr);
    this.view.btn.title = LMgr.TN(UserArr.length === 1 ? DISBAND : LEAVE);
  }

  private manage(member: TaskTeamMember, place: number): void {
    if (!this.isCaptain) return;
    // Any place above 0 is somebody else, since the captain holds place 0. Only removal leaves the
    // window open, so that he can go on with the next member.
    if (place > 0) ask(ASK_TO_REMOVE, () => this.remove(member));
    else
      ask(ASK_TO_DISBAND, () => {
        ActivityMgr.it().C2SActivityTeamTaskDismiss(this.teamId, this.switchId);
        this.hiddenSelf();
      });
  }

  private leave(): void {
    // If the player is no longer in the list, there is nothing to leave and he is not asked.
    const me = this.teammates.find(isMe);
    if (!me) return;
    ask(this.teammates.length === 1 ? ASK_TO_DISBAND : ASK_TO_LEAVE, () => {
      this.remove(me);
      this.hiddenSelf();
    });
  }

  /** Places may have changed while he was asked. */
  private remove({ UserId }: TaskTeamMember): void {
    // The server wants the place along with the id, so it is looked up after OK. If he stood at
    // place 3 when the question came and somebody before him has left since, 2 is sent; if he
    // himself has gone, findIndex gives -1 and nothing is sent.
    const place = this.teammates.findIndex((member) => member.UserId === UserId);
    if (place >= 0) ActivityMgr.it().C2SActivityTeamTaskDelUser(this.teamId, this.switchId, UserId, place);
  }
}

/**
 * What a row can't read from the member's record alone: it depends on the box, on his place and on
 * who is looking.
 */
interface MemberLook {
  share: string;
  isFirst: boolean;
  /** Text of the button; 0 has none. */
  button: TextKey | 0;
}

class TeamTaskManageListCell extends Tappable<UI_TeamTaskManageListCell> {
  static {
    register('TeamTaskManageListCell', this);
  }

  private head!: ComPlayerHeadIcon;

  override onInit(): void {
    this.head = this.own(ComPlayerHeadIcon.on(this.view.playerIcon));
  }

  /** Only the button calls back. */
  protected override regEvent(): void {
    this.view.btn.onClick(this.tapped, this);
  }

  upData({ Head, Name, Power }: TaskTeamMember, { share, isFirst, button }: MemberLook): void {
    const { iconState, nameStr, powerStr, jinDuStr, btn } = this.view;
    this.head.setIcon(Head);
    iconState.isOn = isFirst;
    nameStr.text = Name;
    powerStr.text = powerText(Power);
    jinDuStr.text = share;
    btn.visible = button !== 0;
    btn.title = LMgr.TN(button);
  }
}
