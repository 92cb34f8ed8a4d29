// The rules of a feature: a title and a long text, for some with a picture above it.
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { csvMgr } from '#core/tables/csvMgr';
import { UI_CommonRulePanel } from '#ui/bindings/CommonRes';
import { CommonWindow } from '#ui/common/CommonWindow';
import { ComText } from '#ui/common/controls/ComText';
import { UIWindow } from '#ui/framework/UIWindow';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    ComRuleWnd: ComRuleWnd;
  }
}

declare module '#core/tables/Tables' {
  interface Tables {
    /** `Value`: key of a text that is a list, [title, body]. */
    Rule: { Id: string; Value: string };
  }
}

const I_SEE = 50027;
const WITH_PICTURE = [10007, 10008];
const LINE_GAP = 15;
/** Arabic letters are wider. */
const SIZE = { usual: 26, rightToLeft: 22 };

export class ComRuleWnd extends UIWindow<UI_CommonRulePanel> {
  static {
    register('ComRuleWnd', this);
  }

  constructor() {
    super(UI_CommonRulePanel);
  }

  override onInit(ruleId: number): void {
    super.onInit();
    const { comWindow, comText, closeBtn, RuleType, imgLoader } = this.view;
    const row = csvMgr.getDataById('Rule', ruleId);
    const [title = '', body = ''] = row ? LMgr.list(row.Value) : [];
    this.own(CommonWindow.on(comWindow, title, this));
    const text = this.own(ComText.on(comText));
    text.setTextFontSize(App.isRTFModel ? SIZE.rightToLeft : SIZE.usual);
    text.setLeading(LINE_GAP);
    text.setTextStr(body);
    closeBtn.title = LMgr.TN(I_SEE);
    const hasPicture = WITH_PICTURE.includes(ruleId);
    RuleType.selectedIndex = hasPicture ? 0 : 1;
    if (hasPicture) imgLoader.url = `ruleBanner_${ruleId}_png`;
  }

  protected override regEvent(): void {
    this.view.closeBtn.onClick(this.hiddenSelf, this);
  }
}
