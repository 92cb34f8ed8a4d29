// The story's chapter: its tasks, its own reward, and what this chapter and the next one are about.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { CLAIM, CLAIMED, GO } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import { TaskMgr } from '#data/tasks/TaskMgr';
import { type PlotChapter, TaskPlotData } from '#data/tasks/TaskPlotData';
import { tell } from '#data/tell';
import { type ItemPair, type TaskData, TaskState } from '#protocol/index';
import { ButtonColor } from '#types/cdef/screens';
import { e } from '#types/events';
import type {
  UI_PlotAwardCell,
  UI_PlotTaskAttrText,
  UI_PlotTaskInfoCell,
  UI_TaskPlotInfo,
} from '#ui/bindings/TaskRes';
import { CItemIcon } from '#ui/common/icons/CItemIcon';
import { Rewards } from '#ui/common/rows/Rewards';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { bonusesOf } from './bonuses';
import { lead, PROGRESS } from './TaskRow';

/**
 * Shows the current chapter's steps and reward beside cards for this chapter and the next, and
 * claims rewards. showPage reads everything from TaskPlotData and hands it to the cells; it runs
 * again on e17004. The chapter's own reward is a task like the steps, so both go through claim. A
 * step's button either claims or leads to the task, depending on the task's Do.
 */
const THIS_CHAPTER = 52309;
const NEXT_CHAPTER = 52310;
const CLAIM_CHAPTER = 52303;
const CHAPTER_BRINGS = 52311;
const TASK_BRINGS = 52312;
const OTHERS_FIRST = 23161;
/** "Palace Lv {0} opens: {1}" */
const OPENS_LATER = 21101;
/** "Palace level {0} ({1}/{2})" */
const PALACE_FIRST = 20853;

/**
 * The button's text for each value of Do. PlotStep looks its caption up here.
 */
const BUTTONS = {
  [TaskState.Running]: GO,
  [TaskState.Done]: CLAIM,
  [TaskState.Rewarded]: CLAIMED,
} as const;

/** Pages of `getState`. */
const enum StepState {
  Open = 0,
  Claimed = 1,
  /** Others come first. */
  Later = 2,
}

/**
 * Null when the table has no such task, which callers meet with ?. or an early return.
 */
const rowOf = ({ Id }: TaskData): Row<'TaskPlot'> | null => csvMgr.getDataById('TaskPlot', Id);

export class TaskPlotInfoPage extends UIComponent<UI_TaskPlotInfo> {
  private steps: readonly TaskData[] = [];
  private showSteps!: ShowRows<TaskData>;
  private rewards!: Rewards;
  /**
   * The current chapter first, then the next one.
   */
  private chapters!: [ChapterCard, ChapterCard];

  override onInit(): void {
    const { view } = this;
    this.rewards = this.own(Rewards.on(view.zjList));
    this.chapters = [
      this.own(ChapterCard.on(view.plotTaskInfoCell_0)),
      this.own(ChapterCard.on(view.plotTaskInfoCell_1)),
    ];
    this.captions({ titleCell_0: THIS_CHAPTER, titleCell_1: NEXT_CHAPTER });
    this.showSteps = this.rowsOf(view.taskList, PlotStep, (cell, step, index) => {
      cell.viewName = `PlotCell_${index}`;
      cell.show(step);
    });
  }

  protected override regEvent(): void {
    this.listen(e.e17004, this.showPage);
    this.view.zjGetBtn.onClick(this.claimChapter, this);
  }

  showPage(): void {
    const store = TaskPlotData.it();
    const current = App.P.getPlot();
    const chapter = store.getZJTaskData(current);
    // Chapters are taken to be numbered from 1 without gaps. With 12 chapters, the 12th is the
    // last.
    const isLast = current === Object.keys(store.getAllTaskData()).length;
    const reward = chapter?.zjServerTaskData;
    if (reward) {
      const row = rowOf(reward);
      this.rewards.show(listCell(row?.Award));
      // The chapter's reward can be claimed once no first task is left among the steps and the
      // reward itself is done but not yet claimed.
      this.view.zjGetBtn.enabled = !store.getFirstTaskData() && reward.Do === TaskState.Done;
      this.view.zjGetBtn.title = LMgr.TN(reward.Do === TaskState.Rewarded ? CLAIMED : CLAIM_CHAPTER);
      this.chapters[0].show(row, false);
    }
    if (chapter) {
      // Kept apart from the reward above: a chapter without one still shows its steps.
      this.steps = stepsOf(chapter);
      this.showSteps(this.steps);
    }
    this.view.isMax.isOn = isLast;
    const next = store.getZJTaskData(current + 1)?.zjServerTaskData;
    // On the last chapter the second card isn't filled, and isMax tells the view so.
    if (!isLast && next) this.chapters[1].show(rowOf(next), true);
    this.showWaiting(store);
  }

  /** The chapter is over, and the next one still closed. */
  private showWaiting(store: TaskPlotData): void {
    const next = store.getPlotCompleteData() ? null : store.getNextPlotTask();
    const { IsFullComplete, txtTip, taskList } = this.view;
    IsFullComplete.isOn = next !== null;
    // While the next chapter waits for its palace level, the notice is on and the list takes no
    // taps.
    taskList.touchable = next === null;
    if (next) txtTip.text = LMgr.Targs(OPENS_LATER, next.LimitLv, LMgr.TC(next.ZJName));
  }

  private claimChapter(): void {
    const reward = TaskPlotData.it().getZJTaskData(App.P.getPlot())?.zjServerTaskData;
    if (reward) claim(reward);
  }
}

/** Some rewards wait for a larger palace. */
function claim(task: TaskData): void {
  const level = Number(rowOf(task)?.LimitLv);
  // IsPlotTaskFinish decides whether the claim is sent. If it refuses a task that is done, the
  // message names the level needed and the present one: for level 10 and a palace at 8, "Palace
  // level 10 (8/10)". A running task passes through without effect, which onButton relies on.
  if (TaskPlotData.it().IsPlotTaskFinish(task)) TaskMgr.it().sendC2S_PTaskOk(task.Id);
  else if (task.Do === TaskState.Done) tell(PALACE_FIRST, level, App.P.getMainCityLev(), level);
}

/** Claimed ones last, else in the story's order. */
function stepsOf({ serverTaskData }: PlotChapter): TaskData[] {
  const isClaimed = ({ Do }: TaskData): number => (Do === TaskState.Rewarded ? 1 : 0);
  const placeOf = (task: TaskData): number => Number(rowOf(task)?.PlotS);
  // Object.values makes a new array, so sorting leaves the store's own order alone. With steps 1,
  // 2 and 3 and the first already claimed, the result is 2, 3, 1. The id settles equal places, and
  // also missing ones, since NaN counts as false in the chain.
  return Object.values(serverTaskData).sort(
    (a, b) => isClaimed(a) - isClaimed(b) || placeOf(a) - placeOf(b) || a.Id - b.Id,
  );
}

class PlotStep extends UIComponent<UI_PlotAwardCell> {
  private task: TaskData | null = null;
  private showRewards!: ShowRows<ItemPair>;

  override onInit(): void {
    this.captions({ desStr: TASK_BRINGS, txtInfo_1: OTHERS_FIRST });
    this.showRewards = this.rowsOf(this.view.list, CItemIcon, this.drawReward);
  }

  protected override regEvent(): void {
    this.view.getBtn.onClick(this.onButton, this);
  }

  show(task: TaskData): void {
    const row = rowOf(task);
    // A task without a table row leaves the cell and its kept task as they were.
    if (!row) return;
    this.task = task;
    const { titleDes, getBtn, getState } = this.view;
    titleDes.text = (LMgr.Targs(PROGRESS, task.CurC, row.Condition) + LMgr.TC(row.Describe)).trim();
    getBtn.title = LMgr.TN(BUTTONS[task.Do]);
    getBtn.ButtonColor.selectedIndex =
      task.Do === TaskState.Running ? ButtonColor.BTN_COLOR_BLUE : ButtonColor.BTN_COLOR_YELLOW;
    // A negative Jump hides the button while the task runs, as well as after its reward is
    // claimed. A done task shows it whatever its Jump, or the reward couldn't be taken.
    getBtn.visible = row.Jump >= 0 || task.Do === TaskState.Done;
    getState.selectedIndex = stateOf(task, row);
    this.showRewards(listCell<ItemPair>(row.Award));
  }

  private drawReward(icon: CItemIcon, [item, amount]: ItemPair): void {
    icon.isShowNum = true;
    icon.setConfigData(item, amount);
  }

  private onButton(): void {
    const { task } = this;
    if (!task) return;
    claim(task);
    // Past this point the task is still running, so the tap means going there. The window is
    // hidden before the player is led on.
    if (task.Do !== TaskState.Running) return;
    CGame.ui.hidePanelByName('TaskWnd');
    lead.story(task.Id);
  }
}

/**
 * Claimed wins over order. Otherwise a step is Later if its PlotS is beyond that of the first
 * task: with the first at 3, step 5 is Later and step 3 is Open. With no first task, the step is
 * Open.
 */
function stateOf(task: TaskData, { PlotS }: Row<'TaskPlot'>): StepState {
  if (task.Do === TaskState.Rewarded) return StepState.Claimed;
  const first = TaskPlotData.it().getFirstTaskData();
  return first && PlotS > Number(rowOf(first)?.PlotS) ? StepState.Later : StepState.Open;
}

/** Name and story of a chapter, and what it gives for good. */
class ChapterCard extends UIComponent<UI_PlotTaskInfoCell> {
  private showBonuses!: ShowRows<string>;
  private isNext = false;

  override onInit(): void {
    this.view.desStr.text = LMgr.TN(CHAPTER_BRINGS);
    // Each line reads isNext when it is drawn, not when this function is made.
    this.showBonuses = this.rowsOf(this.view.attrList, PlotTaskAttrText, (line, bonus) =>
      line.show(bonus, this.isNext),
    );
  }

  show(row: Row<'TaskPlot'> | null, isNext: boolean): void {
    if (!row) return;
    const { view } = this;
    // Must be set before showBonuses, or the lines would be drawn with the former value.
    this.isNext = isNext;
    view.isNext.isOn = isNext;
    view.curNameStr.text = view.nextNameStr.text = LMgr.TC(row.ZJName);
    view.contentStr.text = LMgr.TC(row.ZJContent);
    // Each bonus becomes one string, so a name "Attack" with value 5 reads "Attack +5".
    this.showBonuses(bonusesOf(row).map(({ name, value }) => `${name} +${value}`));
  }
}

/**
 * One bonus line of a chapter's card. It receives isNext from the card, so that text and card show
 * the same state.
 */
class PlotTaskAttrText extends UIComponent<UI_PlotTaskAttrText> {
  static {
    register('PlotTaskAttrText', this);
  }

  show(bonus: string, isNext: boolean): void {
    this.view.desStr.text = bonus;
    this.view.isNext.isOn = isNext;
  }
}
