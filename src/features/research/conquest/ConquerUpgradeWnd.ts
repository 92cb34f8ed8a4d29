// Takes a buff of a tier of conquest to its next level. No table holds buffs yet, and nothing opens it.
import { LMgr } from '#core/language/LMgr';
import { UI_ConquerUpgradeWnd } from '#ui/bindings/CollegeRes';
import { UIWindow } from '#ui/framework/UIWindow';

const HIGHEST = 'conquest.highest';
const AFTERWARDS = 23282;
const NEEDS = 23283;
const UPGRADE = 23236;

export class ConquerUpgradeWnd extends UIWindow<UI_ConquerUpgradeWnd> {
  static {
    this.register(UI_ConquerUpgradeWnd, { title: 'conquest.buff' });
  }

  override onInit(): void {
    const { view } = this;
    this.captions({ desStr_1: AFTERWARDS, desStr_2: NEEDS, upBtn: UPGRADE });
    view.txtDescMax.text = LMgr.TN(HIGHEST);
    view.showNum.selectedIndex = 0;
  }
}
