// Takes a buff of a tier of conquest to its next level. No table holds buffs yet, and nothing opens it.
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { UI_ConquerUpgradeWnd } from '#ui/bindings/CollegeRes';
import { CommonWindow } from '#ui/common/CommonWindow';
import { UIWindow } from '#ui/framework/UIWindow';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    ConquerUpgradeWnd: ConquerUpgradeWnd;
  }
}

const TITLE = 'conquest.buff';
const HIGHEST = 'conquest.highest';
const AFTERWARDS = 23282;
const NEEDS = 23283;
const UPGRADE = 23236;

export class ConquerUpgradeWnd extends UIWindow<UI_ConquerUpgradeWnd> {
  static {
    register('ConquerUpgradeWnd', this);
  }

  constructor() {
    super(UI_ConquerUpgradeWnd);
  }

  override onInit(): void {
    const { view } = this;
    this.own(CommonWindow.on(view.comPanel, LMgr.TN(TITLE), this));
    this.captions({ desStr_1: AFTERWARDS, desStr_2: NEEDS, upBtn: UPGRADE });
    view.txtDescMax.text = LMgr.TN(HIGHEST);
    view.showNum.selectedIndex = 0;
  }
}
