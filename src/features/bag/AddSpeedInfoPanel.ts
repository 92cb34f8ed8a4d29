// The time that all speed-ups of the bag save.
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { UI_AddSpeedInfoPanel } from '#ui/bindings/BagRes';
import { CommonWindow } from '#ui/common/CommonWindow';
import { UIWindow } from '#ui/framework/UIWindow';
import { speedUpTotals, spelledOut } from './speedUps';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    AddSpeedInfoPanel: AddSpeedInfoPanel;
  }
}

const TITLE = 21058;

export class AddSpeedInfoPanel extends UIWindow<UI_AddSpeedInfoPanel> {
  static {
    register('AddSpeedInfoPanel', this);
  }

  constructor() {
    super(UI_AddSpeedInfoPanel);
  }

  override onInit(): void {
    const { comWindow, txtType1, txtType2, txtType3, txtType4 } = this.view;
    this.own(CommonWindow.on(comWindow, LMgr.TN(TITLE), this));
    this.captions({ desStr_0: 54642, desStr_1: 54643, desStr_2: 54644, desStr_3: 54645 });
    const totals = speedUpTotals();
    for (const [i, field] of [txtType1, txtType2, txtType3, txtType4].entries())
      field.text = spelledOut(totals.get(i + 1) ?? 0);
  }

  protected override regEvent(): void {
    this.view.bgMask.onClick(this.hiddenSelf, this);
  }
}
