// A prize of the puzzle of two colours: open, won on its side, or won on both.
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { UI_RedBlueAwardIcon } from '#ui/bindings/ActivityRes';
import { CAwardIcon } from '#ui/common/icons/CAwardIcon';
import { UIComponent } from '#ui/framework/UIComponent';

const WON_TWICE = 21475;

/** Pages of `State`. */
const enum State {
  Empty = 0,
  Prize = 1,
  Complete = 2,
}

export class RedBlueAwardIcon extends UIComponent<UI_RedBlueAwardIcon> {
  static {
    register('RedBlueAwardIcon', this);
  }

  private icon!: CAwardIcon;
  /** Its row. */
  configID = 0;
  /** Nobody wins it here again. */
  isSelected = false;

  override onInit(): void {
    this.icon = this.own(CAwardIcon.on(this.view.awIcon, { amount: true }));
    this.view.txtComplete.text = LMgr.TN(WON_TWICE);
  }

  setData(row: number, isWon: boolean, isComplete: boolean): void {
    const prize = csvMgr.getCsvData('ActivityRedBlue')?.[row];
    if (!prize) return;
    this.configID = row;
    this.isSelected = isWon;
    const [item = 0, amount = 0] = listCell<number>(prize.UI_Icon);
    this.icon.setConfigData(item, amount);
    this.view.State.selectedIndex = isComplete ? State.Complete : State.Prize;
    this.isLit = isWon;
  }

  set isLit(isLit: boolean) {
    this.view.IsLight.isOn = isLit;
  }
}
