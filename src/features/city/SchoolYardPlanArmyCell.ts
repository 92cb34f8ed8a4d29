// A kind of troops, and how many of them are chosen.
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { ArmyState } from '#types/cdef/world';
import type { UI_SchoolYardPlanArmyCell } from '#ui/bindings/SceneRes';
import { CArmyIcon } from '#ui/common/icons/CArmyIcon';
import { UIComponent } from '#ui/framework/UIComponent';
import { armsRow } from './troops';

const MAX = 'plan.most';

type OnChange = (armyId: number, amount: number) => unknown;

/**
 * Slider, plus, minus and maximum all lead to choose, which limits the amount, draws it and tells
 * the owner. The owner sets the cell through setArmyInfo, which draws without telling.
 */
export class SchoolYardPlanArmyCell extends UIComponent<UI_SchoolYardPlanArmyCell> {
  static {
    register('SchoolYardPlanArmyCell', this);
  }

  private icon!: CArmyIcon;
  /**
   * Handed back to the owner with each choice, so that one callback can serve several cells.
   */
  private armyId = 0;
  private most = 0;
  /**
   * The amount that is drawn now. The buttons count from it, and choose compares with it to see
   * whether anything has changed.
   */
  private chosen = 0;
  private onChange: OnChange = () => {};

  override onInit(): void {
    this.icon = this.own(CArmyIcon.on(this.view.armIcon));
    this.icon.isShowNum = true;
    this.view.btnMax.title = LMgr.TN(MAX);
  }

  protected override regEvent(): void {
    const { barCount, btnAdd, btnDel, btnMax } = this.view;
    barCount.onChange(() => this.choose(barCount.value), this);
    btnAdd.onClick(() => this.choose(this.chosen + 1), this);
    btnDel.onClick(() => this.choose(this.chosen - 1), this);
    btnMax.onClick(() => this.choose(this.most), this);
  }

  /** Hears of the player's choice. */
  setCallBack(call: OnChange, owner: object): void {
    this.onChange = (armyId, amount) => call.call(owner, armyId, amount);
  }

  /**
   * An unknown id leaves the cell untouched. The starting amount is taken as given, so the caller
   * has to keep it between 0 and most.
   */
  setArmyInfo(armyId: number, most: number, chosen: number): void {
    const troops = armsRow(armyId);
    if (!troops) return;
    this.armyId = armyId;
    // Has to be set before draw, which uses it as the bar's maximum and to decide whether plus is
    // grey.
    this.most = most;
    this.view.txtArmName.text = LMgr.TC(troops.Name);
    this.icon.setData(armyId, most, ArmyState.Standby);
    this.draw(chosen);
  }

  private choose(amount: number): void {
    // With most at 50, a step to 51 comes back as 50 and a step to -1 as 0.
    const chosen = Math.max(0, Math.min(amount, this.most));
    // Stops steps beyond either end and repeated values, so the owner hears only of real changes.
    if (chosen === this.chosen) return;
    this.draw(chosen);
    this.onChange(this.armyId, chosen);
  }

  private draw(chosen: number): void {
    const { barCount, txtCount, btnAdd, btnDel } = this.view;
    this.chosen = chosen;
    barCount.max = this.most;
    barCount.value = chosen;
    txtCount.text = chosen;
    // Grey only marks the end that has been reached; it is choose that keeps the amount within its
    // limits.
    btnDel.grayed = chosen === 0;
    btnAdd.grayed = chosen === this.most;
  }
}
