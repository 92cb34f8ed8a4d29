// One kind of troops in the planning of a battle, and how many of it go.
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { ArmyState } from '#types/cdef/world';
import { e } from '#types/events';
import type { UI_FightPlanArmyCell } from '#ui/bindings/FightNewRes';
import { CommonGroupSlider } from '#ui/common/controls/CommonGroupSlider';
import { CArmyIcon } from '#ui/common/icons/CArmyIcon';
import { UIComponent } from '#ui/framework/UIComponent';
import type { TroopRow } from './lineUp';

const MOST = 'plan.most';
/** "{0} are here"; {1} are wanted. */
const MISSING = 21258;
const TOO_MANY = 0xc8402b;

/** Pages of `ShowFlag`. */
const enum Flag {
  None = 0,
  Beats = 1,
  Beaten = 2,
}

export class FightNewPlanArmyCell extends UIComponent<UI_FightPlanArmyCell> {
  static {
    register('FightNewPlanArmyCell', this);
  }

  private icon!: CArmyIcon;
  private slider!: CommonGroupSlider;
  private row: TroopRow | null = null;
  private onFlag: () => void = () => {};
  private textColor = 0;

  override onInit(onChosen: (row: TroopRow, count: number) => void): void {
    const { armIcon, barCount, btnMax, comFlag, txtCount } = this.view;
    this.textColor = txtCount.color;
    this.icon = this.own(CArmyIcon.on(armIcon));
    this.slider = this.own(CommonGroupSlider.on(barCount));
    this.slider.isShowCount = false;
    const choose = (count: number): void => {
      if (this.row) onChosen(this.row, count);
      // Players learn here to send everybody.
      if (this.row && this.row.count >= this.row.info.most) CGame.dispatchEvent(e.e21019, this.viewName);
    };
    this.slider.setChangeFunction(() => choose(this.slider.value), this);
    btnMax.title = LMgr.TN(MOST);
    btnMax.onClick(() => choose(Number.POSITIVE_INFINITY), this);
    comFlag.onClick(() => this.onFlag(), this);
  }

  /** `counter`: how they stand against the enemy, which a tap on the sign explains. */
  show(
    row: TroopRow,
    counter: { keZhiState: boolean; desStr: string } | null,
    explain: (text: string) => void,
  ): void {
    const { view, slider, icon } = this;
    const { info, count } = row;
    this.row = row;
    const { armyCfgID, armyCount, most } = info;
    const isShort = armyCount < most;
    icon.setData(armyCfgID, armyCount, isShort ? ArmyState.Set : ArmyState.Standby);
    view.txtArmName.text = info.armyName + (isShort ? ` ${LMgr.Targs(MISSING, armyCount, most)}` : '');
    view.txtCount.text = `${count}/${most}`;
    view.txtCount.color = count > armyCount ? TOO_MANY : this.textColor;
    view.ShowFlag.selectedIndex = counter ? (counter.keZhiState ? Flag.Beats : Flag.Beaten) : Flag.None;
    view.comFlag.Color.selectedIndex = counter?.keZhiState === false ? 1 : 0;
    this.onFlag = () => counter && explain(counter.desStr);
    // Its end stands for all of them, also when fewer may go: the knob then slides back.
    slider.setRange(0, Math.max(most, count), count);
  }
}
