// A prize of the puzzle of two colours: open, won on its side, or won on both.
import { LMgr } from '#core/language/LMgr';
import { Armature } from '#core/movie/Armature';
import { register } from '#core/registry';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { Component } from '#kit/index';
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

const LIGHT = 'honglan';
const SPARKS = 'sandian';

export class RedBlueAwardIcon extends UIComponent<UI_RedBlueAwardIcon> {
  static {
    register('RedBlueAwardIcon', this);
  }

  private icon!: CAwardIcon;
  private light!: Armature;
  private sparks: Armature | null = null;
  /** Its row. */
  configID = 0;
  /** Nobody wins it here again. */
  isSelected = false;

  override onInit(): void {
    this.icon = this.own(CAwardIcon.on(this.view.awIcon, { amount: true }));
    this.view.txtComplete.text = LMgr.TN(WON_TWICE);
    this.light = this.play(this.view.comEffect, LIGHT, this.color);
    this.light.visible = false;
  }

  setData(row: number, isWon: boolean, isComplete: boolean): void {
    const prize = csvMgr.getCsvData('ActivityRedBlue')?.[row];
    if (!prize) return;
    this.configID = row;
    this.isSelected = isWon;
    const [item = 0, amount = 0] = listCell<number>(prize.UI_Icon);
    this.icon.setConfigData(item, amount);
    this.view.State.selectedIndex = isComplete ? State.Complete : State.Prize;
    this.isPassed = false;
  }

  /** The light runs over it. What is won here shines anyway, and brighter. */
  set isPassed(isPassed: boolean) {
    this.light.setAction(isPassed ? this.color : `${this.color}1`, 0);
    this.light.visible = isPassed || this.isSelected;
  }

  showCompleteEffect(): void {
    this.sparks ??= this.play(this.view.comTopEffect, SPARKS, this.color);
  }

  /** The name of its side in the animations. */
  private get color(): string {
    return this.view.Type.isOn ? 'hong' : 'lan';
  }

  private play(place: Component, name: string, action: string): Armature {
    return Armature.create(place.displayListContainer, name, action, 0, 0, 0);
  }

  protected override onDestroyChildren(): void {
    this.light.destroy();
    this.sparks?.destroy();
  }
}
