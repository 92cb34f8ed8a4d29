// Goals of an activity with their rewards, a row for each, and the button to claim them.
//
//   this.goals = this.own(GoalList.on(view.awardList, claimGoal));
//   this.goals.show(goalsOf(ActivityData.it().leafOf(entry.cfg)));
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { CLAIM, CLAIMED, GO } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { CMath } from '#core/runtime/CMath';
import { ActivityMgr } from '#data/activities/ActivityMgr';
import type { Goal } from '#data/activities/goals';
import { NewJumpData } from '#data/jumps/NewJumpData';
import type { List } from '#kit/index';
import { AwardStatu } from '#protocol/index';
import { ButtonColor } from '#types/cdef/screens';
import type { UI_ComAwardGetCell } from '#ui/bindings/CommonRes';
import type { TextKey } from '#ui/bindings/texts';
import { ComAwardGetCell } from '#ui/common/rows/awardCells';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { hasClosed, IS_OVER } from './isClosed';

const NOT_YET = 52005;
const PROGRESS = 51201;

export class ZQJZAwardCell extends ComAwardGetCell {
  static {
    register('ZQJZAwardCell', this);
  }
}

/** What a row says and does beyond that of its goal. */
export interface GoalLooks {
  title?(goal: Goal): string;
  progress?(goal: Goal): string;
  /** Text of the button. */
  button?(goal: Goal): TextKey | undefined;
  /** It can't be claimed any more, or not yet. */
  isClosed?(goal: Goal): boolean;
  /** Shows where it can be done, where no row of table NewJump does. */
  lead?(goal: Goal): unknown;
  /** What can only be waited for has no button. */
  hidesIdle?: boolean;
  /** Before the way to a goal is followed. */
  onLeave?(): unknown;
}

/** What can't be done anywhere in particular. */
export const notYet = ({ state }: Goal): TextKey | undefined =>
  state === AwardStatu.Running ? NOT_YET : undefined;

/** Of tasks that lead on: the hub makes way, and what is done anywhere has no button. */
export const taskLooks: GoalLooks = {
  hidesIdle: true,
  onLeave: () => CGame.ui.hidePanelByName('ActivityMainWnd'),
};

const progressText = ({ value, count }: Goal): string =>
  LMgr.Targs(PROGRESS, CMath.numToString(value), CMath.numToString(count));

/** Of table ActivityComm. */
export const claimGoal = ({ id, switchId }: Goal): unknown =>
  ActivityMgr.it().C2SActivityCommAward(id, switchId);

export class GoalList extends UIComponent<List<UI_ComAwardGetCell>> {
  private claim!: (goal: Goal) => unknown;
  private looks: GoalLooks = {};
  private showRows!: ShowRows<Goal>;

  override onInit(claim: (goal: Goal) => unknown, looks: GoalLooks = {}): void {
    this.claim = claim;
    this.looks = looks;
    this.view.setVirtual();
    this.showRows = this.rowsOf(this.view, ZQJZAwardCell, this.draw);
  }

  show(goals: readonly Goal[]): void {
    this.showRows(goals);
  }

  private draw(row: ZQJZAwardCell, goal: Goal): void {
    const { title = ({ title: own }: Goal) => own, progress = progressText, isClosed, button } = this.looks;
    const hasWay = goal.jump > 0 || this.looks.lead !== undefined;
    const isWaiting = goal.state === AwardStatu.Claimable && !isClosed?.(goal);
    const isMissed = goal.state === AwardStatu.Running && hasClosed(goal.switchId);
    const leadsOn = goal.state === AwardStatu.Running && hasWay && !isMissed;
    row.setTitleStr(title(goal));
    row.setJinDu(progress(goal));
    row.setState(goal.state);
    const usual = goal.state === AwardStatu.Claimed ? CLAIMED : leadsOn ? GO : CLAIM;
    row.setBtnName(LMgr.TN(isMissed ? IS_OVER : (button?.(goal) ?? usual)));
    row.setBtnColor(leadsOn ? ButtonColor.BTN_COLOR_BLUE : ButtonColor.BTN_COLOR_YELLOW);
    row.setBtnVisible(!this.looks.hidesIdle || goal.state !== AwardStatu.Running || leadsOn || isMissed);
    row.setCB(this.tapped, this, goal);
    row.upData({ awardData: App.U.getSortAwardList(goal.reward), grayed: !isWaiting && !leadsOn });
  }

  private tapped(goal: Goal): void {
    if (goal.state === AwardStatu.Running && !hasClosed(goal.switchId)) this.leadTo(goal);
    else if (goal.state === AwardStatu.Claimable && !this.looks.isClosed?.(goal)) this.claim(goal);
  }

  private leadTo(goal: Goal): void {
    const { lead } = this.looks;
    const [way] = NewJumpData.getJumpData([goal.jump]);
    if (lead) lead(goal);
    if (lead || !way) return;
    this.looks.onLeave?.();
    NewJumpData.commonJumpUI(way);
  }
}
