// A main or daily task: what's to do, what it brings, and a button that claims it or leads there.
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import type { UI_TaskCell } from '#ui/bindings/TaskRes';
import { CommonTip } from '#ui/common/CommonTip';
import { Rewards } from '#ui/common/rows/Rewards';
import { UIComponent } from '#ui/framework/UIComponent';

const CLAIM = 23156;
const GO = 23157;
const NOT_DONE = 30045;
/** "({0}/{1})", with a blank on both sides: it stands before or after a name. */
export const PROGRESS = 30046;

/** Pages of `BtnControl`; main tasks and daily ones have their own "go". */
export const enum Action {
  GoDaily = 0,
  Claim = 2,
  GoMain = 3,
  Claimed = 4,
}

interface Shown {
  row: Row<'Task'>;
  title: string;
  action: Action;
  claim(): void;
  go(): void;
}

const HIGHLIGHT = 3;

export class TaskRow extends UIComponent<UI_TaskCell> {
  private rewards!: Rewards;
  private shown: Shown | null = null;

  override onInit(): void {
    const { lstReward } = this.view;
    this.rewards = this.own(Rewards.on(lstReward));
    this.captions({ btnReceive: CLAIM, btnGoto: GO });
  }

  protected override regEvent(): void {
    this.view.btnReceive.onClick(this.onClaim, this);
    this.view.btnGoto.onClick(() => this.shown?.go(), this);
  }

  /** `highlight`: what can be claimed stands out. */
  show(shown: Shown, highlight: boolean): void {
    this.shown = shown;
    const { txtName, BtnControl, BgControl } = this.view;
    txtName.text = shown.title.trim();
    BtnControl.selectedIndex = shown.action;
    BgControl.selectedIndex = highlight && shown.action === Action.Claim ? HIGHLIGHT : 0;
    this.rewards.show(listCell(shown.row.Award));
  }

  private onClaim(): void {
    if (this.shown?.action === Action.Claim) this.shown.claim();
    else CommonTip.showTip({ text: LMgr.TN(NOT_DONE) });
  }
}

/** Where the way isn't told by a window, the tutorial leads. */
export const lead = {
  main: (id: number): void => CGame.guild?.showTaskGuide(id),
  daily: (id: number): void => CGame.guild?.showTaskDayGuide(id),
  story: (id: number): void => CGame.guild?.showPlotTaskDayGuide(id),
};
