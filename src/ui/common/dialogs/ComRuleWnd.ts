// The rules of a feature: a title and a long text, for some with a picture above it.
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { UI_CommonRulePanel } from '#ui/bindings/CommonRes';
import { ComText } from '#ui/common/controls/ComText';
import { UIWindow } from '#ui/framework/UIWindow';

/**
 * Looks up a row of table Rule by id and splits its value into a title and a body, which go to the
 * window's frame and to a text control owned by the window. Ids in `WITH_PICTURE` also get a
 * banner.
 */
const I_SEE = 50027;
const WITH_PICTURE = [10007, 10008];
const LINE_GAP = 15;
/** Arabic letters are wider. */
const SIZE = { usual: 26, rightToLeft: 22 };

export class ComRuleWnd extends UIWindow<UI_CommonRulePanel> {
  static {
    this.register(UI_CommonRulePanel, { name: 'ComRuleWnd', closedBy: ['closeBtn'], layer: 'TweenLayer' });
  }

  override onInit(ruleId: number): void {
    const { comText, closeBtn, RuleType, imgLoader } = this.view;
    const row = csvMgr.getDataById('Rule', ruleId);
    // An unknown id has no row and leaves both title and body empty.
    const [title = '', body = ''] = row ? LMgr.list(row.Value) : [];
    this.frame.setTitle(title);
    const text = this.own(ComText.on(comText));
    text.setTextFontSize(App.isRTFModel ? SIZE.rightToLeft : SIZE.usual);
    text.setLeading(LINE_GAP);
    text.setTextStr(body);
    closeBtn.title = LMgr.TN(I_SEE);
    const hasPicture = WITH_PICTURE.includes(ruleId);
    // Rule 10007 takes page 0 and loads `ruleBanner_10007_png`; an id outside the list takes page
    // 1.
    RuleType.selectedIndex = hasPicture ? 0 : 1;
    if (hasPicture) imgLoader.url = `ruleBanner_${ruleId}_png`;
  }
}
