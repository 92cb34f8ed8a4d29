// A chapter of the road: its steps, what each brings, and the treasure that can be bought once all are done.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { service } from '#core/hub/services';
import { NOT_IN_WAR, PRICE } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { RechargeMgr } from '#data/recharge/RechargeMgr';
import { ExperienceMgr } from '#data/tasks/ExperienceMgr';
import type { TaskDataInfo } from '#data/tasks/TaskDataInfo';
import { tell } from '#data/tell';
import type { ItemPair } from '#protocol/index';
import { e } from '#types/events';
import { type UI_ChapterStepCell, UI_ExperienceChapterInfoPanel } from '#ui/bindings/ExperienceRoadRes';
import { BadgedButton } from '#ui/common/controls/BadgedButton';
import { ComProgressbar } from '#ui/common/controls/ComProgressbar';
import { numbered } from '#ui/common/controls/numbered';
import { CAwardIcon } from '#ui/common/icons/CAwardIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIWindow } from '#ui/framework/UIWindow';
import { chapterRow, offerOf, stepsOf } from './chapters';

const LABELS = {
  txtStepTitle: 21825,
  txtChapterTitle: 21826,
  btnJump: 21829,
  btnBuyChapterAward: 21828,
  btnGetStepAward: 23008,
} as const;
/** Types of tasks that count otherwise: one is done or not, the other has five counts to a step. */
const [ONCE, IN_FIVES] = [54, 55] as const;
const FIVE = 5;
const LAST_STEP = 3;

/** Pages of `ViewModel`. */
const enum View {
  Ahead = 0,
  Open = 1,
  Done = 2,
}

type Step = ReturnType<typeof stepsOf>[number];

const recordOf = ({ Id }: Step): TaskDataInfo | null => App.P.getRoadTaskData().getTaskInfoByID(Id);
const isReached = ({ Id }: Step): boolean => Id <= (App.P.getRoadTaskData().getCurrentTask()?.Id ?? 0);

function progressOf(step: Step): [count: number, target: number] {
  const record = recordOf(step);
  if (step.Type === ONCE) return [record && !record.IsRuning() ? 1 : 0, 1];
  const count = record?.CurC ?? 0;
  const isInFives = record !== null && step.Type === IN_FIVES;
  return [isInFives ? Math.floor((count + 1) / FIVE) + 1 : count, step.Condition];
}

class ExperienceChapterStepCell extends BadgedButton<UI_ChapterStepCell> {
  private step: Step | null = null;

  getConfigID(): number {
    return this.step?.Id ?? 0;
  }

  setConfigID(step: Step | null): void {
    this.step = step;
    this.view.visible = step !== null;
    this.syncViewInfo();
  }

  set isSelected(selected: boolean) {
    this.view.IsSelected.isOn = selected;
  }

  syncViewInfo(): void {
    const { view, step } = this;
    if (!step) return;
    const last = (chapterRow(step.PlotB)?.PlotS ?? 0) - 1;
    const record = recordOf(step);
    view.Model.isOn = step.PlotS === last;
    view.IsCurrent.isOn = App.P.getRoadTaskData().getCurrentTask()?.Id === step.Id;
    view.IsComplete.isOn = record?.IsCompleted() ?? false;
    this.setHideRed((record?.IsFinish() ?? false) && isReached(step));
  }
}

export class ExperienceRoadChapterInfoPanel extends UIWindow<UI_ExperienceChapterInfoPanel> {
  static {
    this.register(UI_ExperienceChapterInfoPanel, {
      name: 'ExperienceRoadChapterInfoPanel',
      title: 21819,
      closedBy: ['bgMask'],
    });
  }

  private chapter = 1;
  private selected: Step | null = null;
  private steps!: ExperienceChapterStepCell[];
  private bar!: ComProgressbar;
  private showStepAward!: ShowRows<ItemPair>;
  private showTreasure!: ShowRows<ItemPair>;

  override onInit(chapter = 1): void {
    this.chapter = chapter;
    const { view } = this;
    this.captions(LABELS);
    view.imgTopTitle.url = 'roadTaskBanner_png';
    this.bar = this.own(ComProgressbar.on(view.barTask));
    this.showStepAward = this.rowsOf(view.lstAwardStep, CAwardIcon, null, { amount: true });
    this.showTreasure = this.rowsOf(view.lstAwardChapter, CAwardIcon, null, { amount: true });
    this.steps = numbered<UI_ChapterStepCell>(view, 'btnStep').map((cell) =>
      this.own(ExperienceChapterStepCell.on(cell)),
    );
    this.refresh();
  }

  protected override regEvent(): void {
    const { view } = this;
    view.btnGetStepAward.onClick(this.claim, this);
    view.btnBuyChapterAward.onClick(() => RechargeMgr.it().requireRechangeAc(offerOf(this.chapter)), this);
    view.btnJump.onClick(this.goThere, this);
    this.listen(e.e38002, this.refresh);
    // A purchase raises only this; what the player has selected stays.
    this.listen(e.e38001, this.showChapter);
  }

  // ---- steps -------------------------------------------------------------------------------------------------------

  private refresh(): void {
    const steps = stepsOf(this.chapter);
    const current = App.P.getRoadTaskData().getCurrentTask()?.Id;
    const at = steps.findIndex(({ Id }) => Id === current);
    this.view.StepIdx.selectedIndex = at < 0 ? LAST_STEP : Math.min(at, LAST_STEP);
    for (const [i, cell] of this.steps.entries()) {
      const step = steps[i] ?? null;
      cell.setConfigID(step);
      cell.setCB(() => step && this.select(step), this);
    }
    this.select(steps[at] ?? this.selected ?? steps[0] ?? null);
    this.showChapter();
  }

  private select(step: Step | null): void {
    this.selected = step;
    if (!step) return;
    const { view } = this;
    for (const cell of this.steps) cell.isSelected = cell.getConfigID() === step.Id;
    this.showStepAward(listCell<ItemPair>(step.Award));
    const [count, target] = progressOf(step);
    view.txtTaskTitle.text = `${LMgr.TC(step.Describe)} (${count}/${target})`;
    this.bar.max = target;
    this.bar.value = count;
    this.bar.label = `${count}/${target}`;
    const record = recordOf(step);
    const isOpen = record !== null && isReached(step);
    view.ViewModel.selectedIndex = !isOpen ? View.Ahead : record.IsRuning() ? View.Open : View.Done;
    view.StepComplete.isOn = isOpen && record.IsCompleted();
    view.btnGetStepAward.enabled = isOpen && record.IsFinish();
  }

  // ---- the chapter's treasure --------------------------------------------------------------------------------------

  private showChapter(): void {
    const { view, chapter } = this;
    const row = chapterRow(chapter);
    if (!row) return;
    const offer = offerOf(chapter);
    const isBought = recordOf(row)?.IsCompleted() ?? false;
    view.txtTitle.text = LMgr.TC(row.PlotName);
    view.txtCost.text = offer ? LMgr.Targs(PRICE, offer.UIMoney) : '';
    view.ChapterComplete.isOn = isBought;
    view.btnBuyChapterAward.enabled = !isBought && App.P.getRoadTaskData().checkChapterIsComplete(chapter);
    this.showTreasure(listCell<ItemPair>(offer?.Award));
  }

  // ---- buttons -----------------------------------------------------------------------------------------------------

  private claim(): void {
    if (this.selected) ExperienceMgr.it().sendGetRoadTaskRward(this.selected.Id);
  }

  private goThere(): void {
    const { selected } = this;
    if (!selected || !csvMgr.getCsvData('TaskRoad')?.[selected.Id]) return;
    if (App.CS?.InCSMap) {
      tell(NOT_IN_WAR);
      return;
    }
    CGame.ui.hideAllPanel();
    service('GuideManage')?.showRoadTaskGuide(selected.Id);
  }
}
