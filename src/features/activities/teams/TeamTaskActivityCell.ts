// The page of a task team: its box, its members, and what each of them works on.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { CMath } from '#core/runtime/CMath';
import { ActivityMgr } from '#data/activities/ActivityMgr';
import type { Entry } from '#data/activities/entries';
import { progressOf } from '#data/activities/goals';
import { type Team, TeamTasks } from '#data/activities/teamTasks';
import { NewJumpData } from '#data/jumps/NewJumpData';
import { tell } from '#data/tell';
import { TASK_TEAM_MEMBERS, TaskState, type TaskTeam } from '#protocol/index';
import { ActivityPage } from '#types/activities';
import { e } from '#types/events';
import { UI_TeamTaskActivityCell } from '#ui/bindings/ActivityRes';
import { CommonTip, TipType } from '#ui/common/CommonTip';
import { ComDesCell } from '#ui/common/rows/smallRows';
import { TeamTaskHeadCell, type WorkingPlace } from '#ui/common/rows/TeamTaskHeadCell';
import type { ShowRows } from '#ui/framework/Owner';
import { activityPage, viewOf } from '../hubPages';
import { EventPage, type Frame } from '../parts/EventPage';
import { hasClosed, IS_OVER, isClosed } from '../parts/isClosed';
import { bonusOf, boxSize, isMe, type Member, placesOf } from './places';
import { TeamTaskPlayerTaskCell } from './TeamTaskPlayerTaskCell';

/**
 * Shows either the offer to found a team or the team itself, with its box, its places and the task
 * of one member. Stored teams and those that come with e50002 both pass through take, which keeps
 * only the player's own team, lays out the places and draws. The choice is remembered as a user
 * and not as an index, so it holds when the places change their order. Taps send requests or open
 * windows; the team shown changes only when take gets new data.
 */
const CAPTION = 53501;
const FOUND = 53503;
const BONUS = 53502;
const FILLED = 53532;
const MEMBERS = 53511;
const ALONE = 53504;
const DROP_IT = 53505;
const EMPTY_BOX = 'teamTaskBox_0_png';

export class TeamTaskActivityCell extends EventPage<UI_TeamTaskActivityCell> {
  static {
    register('TeamTaskActivityCell', this);
  }

  private team: TaskTeam | null = null;
  private places: readonly (Member | null)[] = [];
  /** Whose task is shown: the player's own at first. */
  private shownUser = 0;
  private task!: TeamTaskPlayerTaskCell;
  private showPlaces!: ShowRows<Member | null>;

  override onInit(): void {
    const { view } = this;
    this.captions({ checkAward: 20754, desStr: CAPTION, manegeBtn: 50140 });
    view.loadNoTeamBg.url = 'teamTaskMeeting_png';
    view.loadNoTeam.url = 'teamTaskTitle_2_png';
    view.loadJinDuBg.url = 'teamTaskJinDuBg_png';
    // This names the bonus of a full team; the one for the present number of members is written by
    // draw.
    this.own(ComDesCell.on(view.checkDesIR, LMgr.Targs(BONUS, bonusOf(TASK_TEAM_MEMBERS))));
    this.task = this.own(TeamTaskPlayerTaskCell.on(view.checkPlayerCell));
    // An empty place hands null to its cell but still gets the callback, because a tap there opens
    // the invitations.
    this.showPlaces = this.rowsOf(view.playerList, TeamTaskHeadCell, (cell, member, index) => {
      cell.upData(member && placeOf(member));
      cell.setCB(this.choose, this, index);
    });
  }

  protected override regEvent(): void {
    super.regEvent();
    const { view } = this;
    view.createTeamBtn.onClick(() => {
      if (this.entry && !this.teamId && !isClosed(this.entry))
        ActivityMgr.it().C2SActivityTeamTaskCreate(this.entry.cfg.Id);
    }, this);
    for (const box of [view.clickCheckAward, view.checkAwardIcon, view.loadBoxTop])
      box.onClick(this.openBox, this);
    view.clickAddAwardIcon.onClick(() => (view.checkTipIcon.isOn = true), this);
    view.tipBgMask.onClick(() => (view.checkTipIcon.isOn = false), this);
    view.manegeBtn.onClick(() => {
      if (this.entry && this.team)
        CGame.ui.showPanel('TeamTaskManegeListWnd', this.teamId, this.entry.cfg.Id, this.team);
    }, this);
    this.task.setCB(this.work, this);
    this.task.setCB_2(this.drop, this);
    this.listen(e.e50002, this.take);
  }

  protected override get frame(): Frame {
    const { loadBg, loadTitle, btnRule, timeDes, timeDes_2 } = this.view;
    return { picture: loadBg, sign: loadTitle, rules: btnRule, period: timeDes, left: timeDes_2 };
  }

  private get teamId(): string {
    // No entry, no progress and no Str all count as having no team.
    return (this.entry && progressOf(this.entry.cfg)?.Str) ?? '';
  }

  /**
   * Goes back to the player's own task, draws what is stored, and only then asks for the team's
   * present state. The request comes last because teamId depends on the entry that upDataUI has
   * brought in.
   */
  upData(entry: Entry): void {
    this.shownUser = App.P.getUserId();
    TeamTasks.it().seeTab(entry.cfg.ActivityId);
    this.upDataUI(entry);
    if (this.teamId) ActivityMgr.it().C2SActivityTeamTaskShow(this.teamId, entry.cfg.Id);
  }

  /**
   * Draws anew without changing whose task is shown and without a request. showFrame goes first
   * because take stops when there is no entry.
   */
  upDataUI(entry: Entry): void {
    this.showFrame(entry);
    this.take(TeamTasks.it().teams[entry.cfg.ActivityId]);
  }

  /** The player has seen his new task. */
  leave(): void {
    if (this.entry) TeamTasks.it().isNewRow[this.entry.cfg.ActivityId] = false;
  }

  /** The leader takes the place of who has left. */
  private get chosen(): number {
    // findIndex gives -1 when the user is in none of the places, and Math.max turns that into
    // place 0. Empty places are null, hence the question mark.
    return Math.max(
      0,
      this.places.findIndex((place) => place?.record.UserId === this.shownUser),
    );
  }

  // ---- drawing -------------------------------------------------------------------------------------------------------

  private take(team?: Team): void {
    if (!this.entry) return;
    // A team with another TeamID is treated like none: team becomes null and the places are
    // emptied.
    const isOwn = team !== undefined && team.TeamID === this.teamId;
    this.team = (isOwn && team.Info) || null;
    this.places = this.team ? placesOf(this.team, boxSize(this.entry.cfg.Id)) : [];
    this.draw();
  }

  private draw(): void {
    const { view, entry, team } = this;
    if (!entry) return;
    const isOver = hasClosed(entry.cfg.Id);
    // This follows the id and not the data, so a player whose team has yet to arrive already sees
    // the team's side, with no places and the task hidden.
    view.isTeam.isOn = this.teamId !== '';
    view.createTeamBtn.title = LMgr.TN(isOver ? IS_OVER : FOUND);
    view.createTeamBtn.grayed = isOver;
    view.loadBoxBg.url = view.loadBoxTopBg.url = 'teamTaskBoxBg_png';
    view.loadBox.url = EMPTY_BOX;
    this.showPlaces(this.places);
    this.task.isVisible = team !== null;
    if (!team) return;
    const members = team.UserArr?.length ?? 0;
    // Rounded down, so 99.7 is shown as 99 and the box does not read 100 before it is full.
    const percent = Math.floor(CMath.percentOf(team.CurExp, boxSize(entry.cfg.Id)));
    view.jinDuStr.text = LMgr.Targs(FILLED, percent);
    view.loadBoxTop.url = boxPicture(percent);
    view.awarAddStr.text = `${bonusOf(members)}%`;
    view.curNumStr.text = LMgr.Targs(MEMBERS, members, TASK_TEAM_MEMBERS);
    view.choosePlayerIndex.selectedIndex = this.chosen;
    const member = this.places[this.chosen];
    if (member) this.task.upData(member, this.hasReminded(member), entry.cfg);
  }

  private hasReminded({ record }: Member): boolean {
    // The reminders are kept in the player's own record, under the UserId of whoever was reminded.
    // Any value there counts, even 0.
    const me = this.places.find((place) => place && isMe(place.record));
    return me?.record.Tip?.[record.UserId] !== undefined;
  }

  // ---- taps ----------------------------------------------------------------------------------------------------------

  private choose(place: number): void {
    if (!this.entry || !this.team || place === this.chosen) return;
    const member = this.places[place];
    // An empty place is never chosen: it opens the invitations while the event runs, and the task
    // shown stays as it was.
    if (!member) {
      if (isClosed(this.entry)) return;
      CGame.ui.showPanel('TeamTaskInviteListWnd', this.teamId, this.entry.cfg.Id, this.team);
      return;
    }
    this.shownUser = member.record.UserId;
    this.draw();
  }

  private openBox(): void {
    // Without a team the box is shown as for a single member.
    const members = this.team?.UserArr?.length ?? 1;
    if (this.entry) CGame.ui.showPanel('TeamTaskCheckAwardWnd', this.entry.cfg.Id, members);
  }

  /**
   * Reading this also tells the player that he is alone. It therefore stands last in the
   * conditions, so that the notice appears only when nothing else has stopped the tap.
   */
  private get isAlone(): boolean {
    const isAlone = (this.team?.UserArr?.length ?? 0) <= 1;
    if (isAlone) tell(ALONE);
    return isAlone;
  }

  /** Claims the player's task or leads to it; reminds others of theirs. */
  private work(): void {
    const member = this.places[this.chosen];
    // A place without a member or a task, or one that carries a note, has nothing to work on.
    if (!this.entry || !this.team || !member?.task || member.note) return;
    const { task, record } = member;
    const { Id } = this.entry.cfg;
    // What is done can still be claimed.
    const isWaiting = isMe(record) && task.state === TaskState.Done;
    // isClosed matters only when no finished task of the player's own is waiting. isAlone is asked
    // in both cases, so a team of one cannot claim either.
    if ((!isWaiting && isClosed(this.entry)) || this.isAlone) return;
    // The last argument tells the two uses of this request apart: 1 claims the task, 0 in drop
    // gives it up.
    if (isWaiting) ActivityMgr.it().C2SActivityTeamTaskOk(this.teamId, Id, task.id, 1);
    else if (task.state !== TaskState.Running) return;
    else if (isMe(record)) leadTo(task);
    else if (!this.hasReminded(member))
      ActivityMgr.it().C2SActivityTeamTaskTip(this.teamId, Id, record.UserId);
  }

  private drop(): void {
    const task = this.places[this.chosen]?.task;
    const { teamId, entry } = this;
    if (!entry || !this.team || !task || isClosed(entry) || this.isAlone) return;
    // Team, entry and task are fixed before the question opens, so the answer concerns the task
    // that was shown then, even if another member is chosen or new data comes in the meantime.
    const onOk = () => ActivityMgr.it().C2SActivityTeamTaskOk(teamId, entry.cfg.Id, task.id, 0);
    CommonTip.showTip({ text: LMgr.TN(DROP_IT), type: TipType.TIP_TYPE_2, onOk });
  }
}

const placeOf = ({ part, record, status, isDone }: Member): WorkingPlace => ({
  part,
  status,
  isDone,
  head: record.Head,
});

/** The last one stays when more than everything is in it. */
function boxPicture(percent: number): string {
  const boxes = Global.it().getTeamTaskBoxIcon();
  // The rows have to rise by their first value, since the last one that fits wins: with rows from
  // 0, 50 and 100, a box at 70 takes the one from 50. If none fits, the empty box is shown.
  const box = boxes.findLast(([from]) => Number(from) <= percent);
  return box?.[2] ?? EMPTY_BOX;
}

function leadTo({ id, jump }: { id: number; jump: number }): void {
  const [way] = jump > 0 ? NewJumpData.getJumpData([jump]) : [];
  // A jump of 0, or one above 0 without a known way, ends here, before the hub is closed. A
  // negative jump goes on and opens the guild's guide for the task.
  if (!way && jump >= 0) return;
  CGame.ui.hidePanelByName('ActivityMainWnd');
  if (way) NewJumpData.commonJumpUI(way);
  else CGame.guild?.showTeamTaskGuide(id);
}

activityPage(ActivityPage.TeamTask, {
  make: () => TeamTaskActivityCell.on(viewOf(UI_TeamTaskActivityCell)),
});
