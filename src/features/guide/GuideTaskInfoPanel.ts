// What the alliance's exploration has come upon: its story first, then the task or the reward.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { UnionMgr } from '#data/alliance/UnionMgr';
import { talkLines } from '#data/guide/StoryPlayer';
import { getSortAwardList } from '#data/items/awards';
import type { ItemPair } from '#protocol/index';
import { GangProbeType } from '#types/cdef/index';
import { e } from '#types/events';
import type { GuideTalkData } from '#types/guide';
import { UI_GuideTaskInfoPanel } from '#ui/bindings/GuideRes';
import { CAwardIcon } from '#ui/common/icons/CAwardIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIWindow } from '#ui/framework/UIWindow';
import { dropFigures, showLine } from './Talk';

const REWARDS = 21850;
const CLAIM = 21851;
const GO = 21852;
const STORY = 21849;
const TASK = 21845;
const DONE = 21856;

/** Pages of `Model`. */
const enum Page {
  Talk = 0,
  Task = 1,
  Done = 2,
}

export class GuideTaskInfoPanel extends UIWindow<UI_GuideTaskInfoPanel> {
  static {
    this.register(UI_GuideTaskInfoPanel, { closedBy: ['btnHidden'] });
  }

  private lines: GuideTalkData[] = [];
  private showAwards!: ShowRows<Readonly<ItemPair>>;

  override onInit(): void {
    this.captions({ txtAwardTitle: REWARDS, btnGo: GO, btnOK: CLAIM });
    this.showAwards = this.rowsOf(this.view.lstAward, CAwardIcon, null, { amount: true });
  }

  protected override regEvent(): void {
    const { sprMask, btnGo, btnOK } = this.view;
    sprMask.onClick(this.goOn, this);
    btnGo.onClick(this.lead, this);
    btnOK.onClick(this.claim, this);
    this.listen(e.e99999, this.count);
  }

  protected override onShowDone(): void {
    super.onShowDone();
    this.begin();
  }

  protected override onOpenedAgain(): void {
    this.begin();
  }

  private get row() {
    return csvMgr.getDataById('GangProbe', App.F.gangProbeEventID);
  }

  /** How it ends is told once the task is finished, and at once what it brings. */
  private begin(): void {
    const { row } = this;
    const task = App.F.gangProbeTaskData;
    this.lines = (row && talkLines(row.Story)) ?? [];
    const isTask = row?.ProbeType === GangProbeType.TYPE_TASK;
    const last = isTask && task?.IsFinish() ? this.lines.at(-1) : undefined;
    if (last) {
      showLine(this.view, last);
      this.lines = [];
    } else if (isTask && task?.IsRuning()) this.lines = this.lines.slice(0, -1);
    this.count();
    if (!this.isClosed) this.goOn();
  }

  private goOn(): void {
    const line = this.lines.shift();
    if (line) {
      this.view.Model.selectedIndex = Page.Talk;
      showLine(this.view, line);
    } else this.showResult();
  }

  private showResult(): void {
    const { row, view } = this;
    if (!row) return;
    const awards = csvMgr.getDataById('dropItem', row.Award);
    if (awards) this.showAwards(getSortAwardList(listCell<ItemPair>(awards.Reward)));
    const task = App.F.gangProbeTaskData;
    if (row.ProbeType === GangProbeType.TYPE_STORY) {
      view.Model.selectedIndex = Page.Done;
      view.txtTaskTitle.text = LMgr.TN(STORY);
    } else if (task) {
      const progress = task.IsRuning() ? `${task.CurC}/${row.Condition}` : LMgr.TN(DONE);
      view.Model.selectedIndex = task.IsFinish() ? Page.Done : Page.Task;
      view.txtTaskTitle.text = LMgr.Targs(TASK, `${LMgr.TC(row.Describe)} (${progress})`);
    }
  }

  private count(): void {
    const left = CGame.time.getLastSec(App.F.gangProbeEndTime);
    this.view.txtLastTime.text = CGame.time.formatSec(left, true);
    if (left === 0) this.hiddenSelf();
  }

  private lead(): void {
    if (!this.row) return;
    CGame.guild?.showGangProbeTaskGuide(App.F.gangProbeEventID);
    this.hiddenSelf();
  }

  private claim(): void {
    UnionMgr.it().sendGangProgeGetAward(App.F.gangProbeEventID);
    this.hiddenSelf();
  }

  protected override onDestroyChildren(): void {
    dropFigures(this.view);
    this.lines = [];
  }
}
