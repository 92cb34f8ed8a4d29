// The tasks of the day, and the boxes that open by their number.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CLAIMED } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import { NewJumpData } from '#data/jumps/NewJumpData';
import type { TaskDataInfo } from '#data/tasks/TaskDataInfo';
import { TaskMgr } from '#data/tasks/TaskMgr';
import { tell } from '#data/tell';
import type { ItemPair } from '#protocol/index';
import { e } from '#types/events';
import { UI_TaskDailyBox, type UI_TaskDailyPage } from '#ui/bindings/TaskRes';
import { CommonTip } from '#ui/common/CommonTip';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { fillTo } from './boxBar';
import { Action, lead, PROGRESS, TaskRow } from './TaskRow';

/**
 * Shows the day's tasks with a button for each, and above them a bar with boxes that open at
 * certain numbers of finished tasks. The boxes are made once in onInit from the TaskBox table, and
 * later refreshes change just their state. showPage fills the list, the count and the boxes, while
 * e17003 refreshes the boxes alone. A box's place, its index in the table, ties its view to its
 * row in drawing and in taps.
 */
const DONE_TODAY = 23153;
const CONTENT = 30073;

/** Pages of `StateControl`. */
const enum BoxState {
  Locked = 0,
  Ready = 1,
  Claimed = 2,
}

/** How much of a box stands over the bar. */
const OVER_BAR = 1.55;

/** How many tasks it takes. */
class TaskDailyBox extends UIComponent<UI_TaskDailyBox> {
  static {
    register('TaskDailyBox', this);
  }

  setData({ Num }: Row<'TaskBox'>): void {
    this.view.txtNum.text = Num;
  }
}

export class TaskDailyPage extends UIComponent<UI_TaskDailyPage> {
  private tasks: readonly TaskDataInfo[] = [];
  private showTasks!: ShowRows<TaskDataInfo>;
  private boxes: UI_TaskDailyBox[] = [];
  /**
   * The table's order is the order of the boxes along the bar, and its last row sets the bar's
   * maximum.
   */
  private readonly rows = csvMgr.getCsvDataArray('TaskBox') ?? [];

  override onInit(): void {
    const { lbTaskNum, lstTask } = this.view;
    lbTaskNum.text = LMgr.TN(DONE_TODAY);
    lstTask.setVirtual();
    this.showTasks = this.rowsOf(lstTask, TaskRow, this.draw);
    this.boxes = this.rows.flatMap((row, place) => this.addBox(row, place) ?? []);
  }

  protected override regEvent(): void {
    this.listen(e.e17002, this.showPage);
    this.listen(e.e17003, this.showBoxes);
    // The boxes must already have been made by onInit, or they would get no handler.
    for (const [place, box] of this.boxes.entries()) box.onClick(() => this.onBox(place), this);
  }

  showPage(): void {
    this.tasks = App.P.getTaskDData().getDTaskDataArr();
    this.showTasks(this.tasks);
    this.view.txtTaskNum.text = LMgr.Targs(
      PROGRESS,
      App.P.getTaskDOKCount(),
      Global.it().getDTaskOkMax(),
    ).trim();
    this.showBoxes();
  }

  private draw(cell: TaskRow, task: TaskDataInfo, index: number): void {
    // Named before the checks, so a cell has its name even if its task has no table row.
    cell.viewName = `DailyCell_${index}`;
    const row = task && csvMgr.getDataById('TaskDay', task.Id);
    if (!task || !row) return;
    const name = LMgr.TC(row.Describe);
    const isReached = task.CurC >= row.Condition;
    cell.show(
      {
        row,
        title: isReached ? name : name + LMgr.Targs(PROGRESS, task.CurC, row.Condition),
        action: isReached ? (task.IsFinish() ? Action.Claim : Action.Claimed) : Action.GoDaily,
        claim: () => TaskMgr.it().sendDTaskOk(task.Id),
        go: () => go(task.Id, row.Jump),
      },
      false,
    );
  }

  // ---- boxes -------------------------------------------------------------------------------------------------------

  /** Each in the middle of its share of the bar. */
  private addBox(row: Row<'TaskBox'>, place: number): UI_TaskDailyBox | null {
    const box = UI_TaskDailyBox.createInstance();
    if (!box) return null;
    const cell = this.own(TaskDailyBox.on(box));
    cell.viewName = `DailyBox_${place}`;
    cell.setData(row);
    const { x, y, width } = this.view.boxBar;
    const share = width / this.rows.length;
    // Text from right to left reverses the places: of four boxes, place 0 goes to slot 3.
    const at = App.isRTFModel ? this.rows.length - place - 1 : place;
    // Adding half a share and taking off half the box's width centres it in its slot. With a bar
    // 600 wide and four boxes a share is 150, so the box in slot 1 is centred at x + 225. A box 62
    // high starts 40 above the bar's y.
    box.setXY(x + Math.round(share * at) - box.width / 2 + Math.round(share / 2), y - box.height / OVER_BAR);
    this.view.addChild(box);
    return box;
  }

  private showBoxes(): void {
    const done = App.P.getTaskDOKCount();
    for (const [place, box] of this.boxes.entries()) {
      // Later boxes share the last picture when there are more boxes than pages. With three pages,
      // place 4 shows page 2.
      box.boxType.selectedIndex = Math.min(place, box.boxType.pageCount - 1);
      box.StateControl.selectedIndex = this.stateOf(place);
    }
    const { boxBar } = this.view;
    const steps = this.rows.map(({ Num }) => Num);
    // The maximum is the number that the last box needs, or 0 without boxes. The value isn't the
    // plain count: fillTo turns count and steps into a factor of that maximum.
    boxBar.max = steps.at(-1) ?? 0;
    boxBar.value = fillTo(done, steps) * boxBar.max;
  }

  private stateOf(place: number): BoxState {
    const row = this.rows[place];
    // The number must be reached in full: a box for 5 tasks stays locked at 4. A place without a
    // row counts as locked.
    if (!row || App.P.getTaskDOKCount() < row.Num) return BoxState.Locked;
    // With no list of claimed boxes in the user's data, a reached box is ready.
    return App.P.getUserData()?.DTaskOkBox?.includes(row.Id) ? BoxState.Claimed : BoxState.Ready;
  }

  private onBox(place: number): void {
    const row = this.rows[place];
    if (!row) return;
    // Worked out anew at the tap. A ready box is claimed, a claimed one gives a message, and a
    // locked one shows what it holds.
    const state = this.stateOf(place);
    if (state === BoxState.Ready) TaskMgr.it().sendDTaskBox(row.Id);
    else if (state === BoxState.Claimed) tell(CLAIMED);
    else CommonTip.showAwardViewTip(App.U.getSortAwardList(listCell<ItemPair>(row.Award)), LMgr.TN(CONTENT));
  }
}

function go(task: number, jump: number): void {
  // A jump of 0 or less is not looked up. Then, or when the lookup finds nothing, lead.daily takes
  // over with the task's id.
  const [way] = jump > 0 ? NewJumpData.getJumpData([jump]) : [];
  if (way) NewJumpData.commonJumpUI(way);
  else lead.daily(task);
}
