// The time that all speed-ups of the bag save.
import { UI_AddSpeedInfoPanel } from '#ui/bindings/BagRes';
import { UIWindow } from '#ui/framework/UIWindow';
import { speedUpTotals, spelledOut } from './speedUps';

/**
 * Shows four totals of time, one for each kind of speed-up in the bag. They are reckoned once,
 * when the panel opens.
 */
export class AddSpeedInfoPanel extends UIWindow<UI_AddSpeedInfoPanel> {
  static {
    this.register(UI_AddSpeedInfoPanel, { title: 21058, closedBy: ['bgMask'] });
  }

  override onInit(): void {
    const { txtType1, txtType2, txtType3, txtType4 } = this.view;
    this.captions({ desStr_0: 54642, desStr_1: 54643, desStr_2: 54644, desStr_3: 54645 });
    const totals = speedUpTotals();
    // Fields are matched to kinds by their place: the first shows kind 1, the last kind 4. A kind
    // without any speed-up shows 0.
    for (const [i, field] of [txtType1, txtType2, txtType3, txtType4].entries())
      field.text = spelledOut(totals.get(i + 1) ?? 0);
  }
}
