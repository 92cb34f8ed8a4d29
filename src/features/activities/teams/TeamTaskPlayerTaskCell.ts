// What a member of the team works on, with what the player can do about it.
import { App } from '#core/hub/App';
import { CLAIM, GO } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import type { Row } from '#core/tables/Tables';
import { TeamTasks } from '#data/activities/teamTasks';
import { type ItemPair, TaskState } from '#protocol/index';
import { ButtonColor } from '#types/cdef/screens';
import type { UI_TeamTaskPlayerTaskCell } from '#ui/bindings/ActivityRes';
import { Tappable } from '#ui/common/controls/Tappable';
import { CAwardIcon } from '#ui/common/icons/CAwardIcon';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { hasClosed } from '../parts/isClosed';
import { isMe, type Member } from './places';

/**
 * Draws one member of the team with his task and decides which buttons the player gets for it.
 * upData does all the drawing from a prepared Member, and the same jumpBtn serves to claim, to go
 * to the task or to remind a teammate. Its taps go through the callback of Tappable, those of
 * delBtn through a second one set by setCB_2.
 */
const REMIND = 53546;

export class TeamTaskPlayerTaskCell extends Tappable<UI_TeamTaskPlayerTaskCell> {
  static {
    register('TeamTaskPlayerTaskCell', this);
  }

  private head!: ComPlayerHeadIcon;
  private showAwards!: ShowRows<Readonly<ItemPair>>;
  /**
   * Null until setCB_2 is called and again after the cell is destroyed; a tap on delBtn does
   * nothing then.
   */
  private onDrop: (() => unknown) | null = null;

  override onInit(): void {
    this.head = this.own(ComPlayerHeadIcon.on(this.view.playerIcon));
    this.showAwards = this.rowsOf(this.view.awardList, CAwardIcon, null, { amount: true });
  }

  protected override regEvent(): void {
    this.view.jumpBtn.onClick(this.tapped, this);
    // The field is read at the tap, not here, so a callback that is set later still counts.
    this.view.delBtn.onClick(() => this.onDrop?.(), this);
  }

  setCB_2(call: () => unknown, owner: object): void {
    this.onDrop = () => call.call(owner);
  }

  upData(
    { record, power, share, today, note, task }: Member,
    isReminded: boolean,
    { Id, ActivityId }: Row<'ActivitySwitch'>,
  ): void {
    const { view } = this;
    const isOwn = isMe(record);
    this.head.setIcon(record.Head);
    view.nameStr.text = record.Name;
    view.powerStr.text = power;
    view.allJinDuStr.text = share;
    view.dayNumStr.text = today;
    view.isMyTask.isOn = !isOwn;
    view.isTask.isOn = note !== 0;
    view.noDateStr.text = LMgr.TN(note);
    view.titleDes.text = task?.title ?? '';
    this.showAwards(App.U.getSortAwardList(task?.reward ?? []));

    // A closed activity ends going, reminding and dropping, but not claiming: isWaiting doesn't
    // ask hasClosed.
    const isRunning = task?.state === TaskState.Running && !hasClosed(Id);
    const isWaiting = isOwn && task?.state === TaskState.Done;
    // A teammate can be reminded of any running task. The player's own needs somewhere to go, so a
    // jump of 0 hides the button while -1, the tutorial, keeps it.
    const hasWay = isRunning && (!isOwn || task.jump !== 0);
    view.jumpBtn.visible = isWaiting || hasWay;
    view.jumpBtn.title = LMgr.TN(isWaiting ? CLAIM : isOwn ? GO : REMIND);
    view.jumpBtn.ButtonColor.selectedIndex = isWaiting
      ? ButtonColor.BTN_COLOR_YELLOW
      : ButtonColor.BTN_COLOR_BLUE;
    view.jumpBtn.grayed = !isOwn && isReminded;
    view.jumpBtn.ShowRedDot.isOn = isWaiting;
    view.delBtn.visible = isOwn && isRunning;
    view.newFlag.isOn = isOwn && (TeamTasks.it().isNewRow[ActivityId] ?? false);
  }

  protected override onDestroyChildren(): void {
    super.onDestroyChildren();
    this.onDrop = null;
  }
}
