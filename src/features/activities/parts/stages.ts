// The five stages of a contest as buttons: those that are over, the one that runs, and those to come.
import { register } from '#core/registry';
import type { StageNow } from '#data/activities/stages';
import { ZQWZData } from '#data/activities/ZQWZData';
import type { Component } from '#kit/index';
import type { UI_JieDuanBtn } from '#ui/bindings/ActivityRes';
import { numbered } from '#ui/common/controls/numbered';
import { UIComponent } from '#ui/framework/UIComponent';

/** Pages of a stage's button. */
const enum When {
  Ahead = 0,
  Now = 1,
  Over = 2,
}

export class JieDuanBtn extends UIComponent<UI_JieDuanBtn> {
  static {
    register('JieDuanBtn', this);
  }

  show(name: string, about: string, when: When): void {
    const { view } = this;
    view.title = about;
    view.title_2.text = view.title_3.text = name;
    view.clickState.selectedIndex = when;
  }
}

/** jieDuanBtn_0 and those after it. */
export const stageButtons = (view: Component): JieDuanBtn[] =>
  numbered<UI_JieDuanBtn>(view, 'jieDuanBtn_', 0).map((button) => JieDuanBtn.on(button));

export function showStages(buttons: readonly JieDuanBtn[], contest: string, { row, number }: StageNow): void {
  const last = row.Stage;
  for (const [i, button] of buttons.entries()) {
    const stage = i + 1;
    const { Des_1 = '', Des_2 = '' } = ZQWZData.it().getZQWZBestOwnerJieDuanData(contest, stage) ?? {};
    const isOver = stage < last || (stage === last && number === 0);
    button.show(Des_1, Des_2, isOver ? When.Over : stage === last ? When.Now : When.Ahead);
  }
}
