// The alliance's tasks, main, daily and weekly ones, and its pass.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { UnionMgr } from '#data/alliance/UnionMgr';
import { UnionTaskData } from '#data/alliance/UnionTaskData';
import type { TaskDataInfo } from '#data/tasks/TaskDataInfo';
import { DTaskType, type ItemPair, TaskState, TokenType } from '#protocol/index';
import { UnionTaskModel } from '#types/cdef/index';
import { e } from '#types/events';
import { type UI_UnionTaskCell, UI_UnionTaskWnd } from '#ui/bindings/UnionRes';
import { type Tab, TabBar } from '#ui/common/controls/TabBar';
import { CItemIcon } from '#ui/common/icons/CItemIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';
import { UnionTaskExAwardObject } from './UnionTaskExAwardObject';

const PASS = 'pass';

/** What a kind of tasks lists, and what asks the server for it. */
interface Line extends Tab {
  kind: UnionTaskModel | typeof PASS;
  /**
   * The pass has none: it is drawn by its own object instead of the list.
   */
  tasks?: () => readonly TaskDataInfo[];
  /**
   * Where it is missing, turning to the tab shows what the store holds and sends nothing.
   */
  ask?: () => void;
}

const store = (): UnionTaskData => UnionTaskData.it();

/**
 * In the order of the tabs. `onInit` may drop the first and the last, so a position in this table
 * isn't the index of a tab.
 */
const LINES: readonly Line[] = [
  {
    kind: UnionTaskModel.MAIN_TASK,
    title: 21878,
    hasNews: () => store().IsCanGetMTaskReward(),
    tasks: () => store().getMTaskList(),
  },
  {
    kind: UnionTaskModel.DAY_TASK,
    title: 21879,
    hasNews: () => store().IsCanGetDTaskReward(),
    tasks: () => store().getDTaskList(),
    ask: () => UnionMgr.it().sendQueryGangDTaskList(),
  },
  {
    kind: UnionTaskModel.WEEK_TASK,
    title: 21880,
    hasNews: () => store().IsCanGetWTaskReward(),
    tasks: () => store().getWTaskList(),
    ask: () => UnionMgr.it().sendQueryGangWTaskList(),
  },
  { kind: PASS, title: 21881, hasNews: () => store().IsCanGetExAward() },
];

/**
 * Tabs over one shared list of tasks, and the pass on a page of its own. Turning to a tab draws
 * what the store has and then asks the server; the events listened to call `refresh`, which draws
 * again. Cells send claims themselves, so the window only has to redraw.
 */
export class UnionTaskWnd extends UIWindow<UI_UnionTaskWnd> {
  static {
    this.register(UI_UnionTaskWnd, { title: 21877, is: ['membersOnly'] });
  }

  /**
   * The tabs this player gets, chosen once on opening; `open` is an index into this list.
   */
  private lines: readonly Line[] = [];
  private open = 0;
  private tabs!: TabBar;
  /**
   * Made when the pass is first opened and kept from then on.
   */
  private pass: UnionTaskExAwardObject | null = null;
  private showTasks!: ShowRows<TaskDataInfo>;

  override onInit(): void {
    const { view } = this;
    this.captions({ txtNone: 'alliance.tasks.none' });
    // Without main tasks and with payment hidden, the daily and weekly tabs remain, and index 0 is
    // then the daily one.
    this.lines = LINES.filter(({ kind }) => {
      if (kind === UnionTaskModel.MAIN_TASK) return store().HasMainTask();
      return kind !== PASS || !ChannelMgr.it().hidesPayment();
    });
    this.tabs = this.own(TabBar.on(view.lstMenu, this.lines, (index) => this.turn(index)));
    this.showTasks = this.rowsOf(view.lstTask, UnionTaskCell, (cell, task) => {
      // The test also narrows the type: past it `kind` can only be a kind of tasks, which the cell
      // needs for its tables and requests.
      if (this.line && this.line.kind !== PASS) cell.setData(this.line.kind, task);
    });
    this.turn(0);
  }

  protected override regEvent(): void {
    for (const id of [e.e33042, e.e33043, e.e33045, e.e33046] as const) this.listen(id, this.refresh);
    // Points of the pass come by themselves.
    this.listen(e.e11000, (type) => type === TokenType.GangForbesLev && this.refresh());
  }

  private get line(): Line | undefined {
    return this.lines[this.open];
  }

  private turn(index: number): void {
    this.open = index;
    this.refresh();
    // Asked after drawing, so stored tasks show at once. It belongs here and not in `refresh`: an
    // answer that causes a refresh would otherwise send the next question, without end.
    this.line?.ask?.();
  }

  private refresh(): void {
    const { view, line } = this;
    // Comes before the branch for the pass, which returns early, so the marks on the tabs are
    // renewed on either page.
    this.tabs.refresh();
    view.PageIndex.isOn = line?.kind === PASS;
    if (line?.kind === PASS) {
      // An existing pass is synced; a new one does that itself in `onInit`, so it isn't done
      // twice.
      if (this.pass) this.pass.syncView();
      else this.pass = this.own(UnionTaskExAwardObject.on(view.exAward));
      return;
    }
    const tasks = line?.tasks?.() ?? [];
    view.hasAny.isOn = tasks.length > 0;
    this.showTasks(tasks);
  }
}

const DONE = 20771;
const OF_ALL = 21895;

/**
 * One task of any of the three kinds. The kind is kept beside the task because it decides the
 * table to read, the guide to open and the request to send.
 */
export class UnionTaskCell extends UIComponent<UI_UnionTaskCell> {
  private kind = UnionTaskModel.MAIN_TASK;
  private task: TaskDataInfo | null = null;
  private showAwards!: ShowRows<Readonly<ItemPair>>;

  override onInit(): void {
    const { list } = this.view;
    this.captions({ titleDes: 23160, btnGo: 23073, btnGetAward: 23008 });
    this.showAwards = this.rowsOf(list, CItemIcon, null, { amount: true });
  }

  protected override regEvent(): void {
    const { btnGo, btnGetAward } = this.view;
    btnGo.onClick(() => {
      // The task is looked up at the click, as the cell may have been given another since; only a
      // running one leads anywhere.
      if (this.task?.Do === TaskState.Running) CGame.guild?.showUnionTaskGuide(this.kind, this.task.Id);
    }, this);
    btnGetAward.onClick(this.claim, this);
  }

  setData(kind: UnionTaskModel, task: TaskDataInfo): void {
    const { view } = this;
    this.kind = kind;
    this.task = task;
    const isRunning = task.Do === TaskState.Running;
    const { text, awards } = describe(kind, task);
    this.viewName = `task_${task.Id}`;
    // The task's state is used directly as the page number, so the values of TaskState and the
    // view's pages must agree.
    view.State.selectedIndex = task.Do;
    view.desStr.text = isRunning ? text : LMgr.Targs(DONE, text);
    // Daily tasks of the AddSpeed type get no button to go to them. The kind is tested too,
    // because `Type` is compared with a value meant for daily tasks.
    const leads = kind !== UnionTaskModel.DAY_TASK || task.Type !== DTaskType.AddSpeed;
    view.btnGo.visible = isRunning && leads;
    this.showAwards(awards);
  }

  private claim(): void {
    const { kind, task } = this;
    // Only a finished task that hasn't been claimed passes; after that each kind has its own
    // request.
    if (task?.Do !== TaskState.Done) return;
    const manager = UnionMgr.it();
    if (kind === UnionTaskModel.MAIN_TASK) manager.sendGetGangMTaskAward(task.Id);
    else if (kind === UnionTaskModel.DAY_TASK) manager.sendGetGangDTaskAward(task.Id);
    else manager.sendGetGangWTaskAward(task.Id);
  }
}

/**
 * Adds the progress to the translated text, as in "text (3/10)".
 */
const counted = (text: string, done: number, needed: number): string =>
  `${LMgr.TC(text)} (${done}/${needed})`;

/**
 * Weekly tasks are handled apart, because their table names its columns differently and their text
 * changes once they no longer run. An id without a row gives an empty text and no awards, so the
 * cell can still be drawn.
 */
function describe(
  kind: UnionTaskModel,
  { Id, CurC, Do }: TaskDataInfo,
): { text: string; awards: readonly ItemPair[] } {
  if (kind === UnionTaskModel.WEEK_TASK) {
    const row = csvMgr.getDataById('GangTaskWeek', Id);
    if (!row) return { text: '', awards: [] };
    // A running weekly task shows its count. Later the count gives way to another wording, which
    // `setData` then wraps in DONE as for the other kinds.
    const text =
      Do === TaskState.Running
        ? counted(row.Desc, CurC, row.SumCondition)
        : LMgr.Targs(OF_ALL, LMgr.TC(row.Desc));
    return { text, awards: listCell<ItemPair>(row.Award) };
  }
  // Main and daily tasks sit in two tables with the same columns, so one path serves both.
  const row = csvMgr.getDataById(kind === UnionTaskModel.MAIN_TASK ? 'GangTask' : 'GangTaskDay', Id);
  return row
    ? { text: counted(row.Describe, CurC, row.Condition), awards: listCell<ItemPair>(row.Award) }
    : { text: '', awards: [] };
}
