// Boxes that wait for points, or for a line of a puzzle. A tap claims what is ready, and shows what isn't.
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { CMath } from '#core/runtime/CMath';
import type { Goal } from '#data/activities/goals';
import { AwardStatu } from '#protocol/index';
import type { UI_BtnGetState, UI_WorldBossBoxCell } from '#ui/bindings/ActivityRes';
import { ComRedDot, type DotLook } from '#ui/common/controls/ComRedDot';
import { Tappable } from '#ui/common/controls/Tappable';

const REWARDS = 52411;

/** What is out of range counts as the first. */
const within = (value: number, pages: number): number => (value >= 0 && value < pages ? value : 0);

export class ACTComBoxCell extends Tappable<UI_WorldBossBoxCell> {
  static {
    register('ACTComBoxCell', this);
  }

  /** Its picture. */
  set boxType(kind: number) {
    this.view.BoxType.selectedIndex = within(kind, 5);
  }

  set boxScore(points: number) {
    this.view.title = CMath.numToString(points);
  }

  /** 0 too few points, 1 it can be claimed, 2 it's claimed. */
  set boxStatue(state: number) {
    this.view.Model.selectedIndex = within(state, 3);
  }

  isBoxGrayed(isGrey: boolean): void {
    this.view.iconLoader.grayed = isGrey;
  }

  showGoal(goal: Goal, claim: (goal: Goal) => unknown): void {
    this.boxScore = goal.count;
    this.boxStatue = goal.state;
    this.setCB(() => (goal.state === AwardStatu.Claimable ? claim(goal) : preview(goal)), this);
  }
}

const preview = ({ reward, title }: Goal): unknown =>
  CGame.ui.showPanel('ComCheckAwardWnd', reward, title || LMgr.TN(REWARDS));

export class BtnGetState extends Tappable<UI_BtnGetState> {
  static {
    register('BtnGetState', this);
  }

  private badge!: ComRedDot;

  override onInit(): void {
    this.badge = this.own(ComRedDot.on(this.view.redDot));
  }

  setBoxState(state: AwardStatu): void {
    this.view.getState.selectedIndex = state;
  }

  setRedType(type: DotLook): void {
    this.badge.setRedType(type);
  }

  setNumStr(count: number): void {
    this.badge.setNumStr(count);
  }
}
