// Three boxes that wait for points in a contest of servers, and how far the player is.
import { ActivityMgr } from '#data/activities/ActivityMgr';
import type { Goal } from '#data/activities/goals';
import type { UI_KuaFuAwardCell } from '#ui/bindings/ActivityRes';
import { UIComponent } from '#ui/framework/UIComponent';
import { ACTComBoxCell } from '../parts/boxes';

/**
 * Shows up to three goals of a score contest as boxes, with the score and a bar beneath; a tap
 * that claims a box sends its goal's ids to ActivityMgr.
 */
export class KuaFuAwardCell extends UIComponent<UI_KuaFuAwardCell> {
  private boxes: readonly ACTComBoxCell[] = [];

  override onInit(): void {
    const { box_0, box_1, box_2 } = this.view;
    this.boxes = [box_0, box_1, box_2].map((box) => this.own(ACTComBoxCell.on(box)));
  }

  upData(goals: readonly Goal[]): void {
    const { curScore, progress } = this.view;
    for (const [i, box] of this.boxes.entries()) {
      const goal = goals[i];
      // A row with one goal shows the first box and hides the other two.
      box.isVisible = goal !== undefined;
      if (goal)
        box.showGoal(goal, ({ id, switchId }) => ActivityMgr.it().C2SActivityBestOwnerAward(id, switchId));
    }
    // The last goal sets the end of the bar, so goals must come in rising order: counts 100, 300
    // and 500 with value 250 give 250 of 500. An empty row gives 0 of 1.
    const { value = 0, count = 1 } = goals.at(-1) ?? {};
    curScore.text = value;
    Object.assign(progress, { min: 0, max: count, value });
  }
}
