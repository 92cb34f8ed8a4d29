// What the team's box brings.
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { type ItemPair, TASK_TEAM_MEMBERS } from '#protocol/index';
import { UI_TeamTaskCheckAwardWnd } from '#ui/bindings/ActivityRes';
import { CItemIcon } from '#ui/common/icons/CItemIcon';
import { ComDesCell } from '#ui/common/rows/smallRows';
import { UIWindow } from '#ui/framework/UIWindow';
import { bonusOf } from './places';

/**
 * Shows what the box of a team holds and how much bonus the team adds to it. onInit writes the
 * bonus for the members given to it, prepares a hint with the bonus of a full team, and fills the
 * list from the box's row in table ActivityTeamTask. The hint is opened and closed through one
 * switch, checkIcon.
 */
const NOW = 53513;
const BONUS = 53502;

export class TeamTaskCheckAwardWnd extends UIWindow<UI_TeamTaskCheckAwardWnd> {
  static {
    this.register(UI_TeamTaskCheckAwardWnd, { title: 53512 });
  }

  override onInit(switchId: string, members: number): void {
    const { jiaChengStr, checkDesIR, list } = this.view;
    this.own(ComDesCell.on(checkDesIR, LMgr.Targs(BONUS, bonusOf(TASK_TEAM_MEMBERS))));
    // bonusOf counts from the second member on, so 1 member, and 0 as well, gives a plain 100.
    jiaChengStr.text = LMgr.Targs(NOW, bonusOf(members));
    const box = csvMgr.getCsvData('ActivityTeamTask')?.[switchId];
    this.rowsOf(list, CItemIcon, (icon, [item, amount]: Readonly<ItemPair>) => {
      icon.isShowNum = icon.isShowName = true;
      icon.setConfigData(item, amount);
    })(App.U.getSortAwardList(listCell<ItemPair>(box?.Award)));
  }

  protected override regEvent(): void {
    const { checkIcon, tipBtn, tipBgMask } = this.view;
    tipBtn.onClick(() => (checkIcon.isOn = true), this);
    tipBgMask.onClick(() => (checkIcon.isOn = false), this);
  }
}
