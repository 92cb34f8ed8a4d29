// What the makers have to say, with today's date: on the login screen and in the game.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { WEEKDAYS } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { loadRestOfGame } from '#core/start/restOfGame';
import { zoneDate } from '#core/time/serverZone';
import { ColorDef } from '#types/ColorDef';
import type { UI_ComNoticWnd } from '#ui/bindings/CommonRes';
import { UIWindow } from '#ui/framework/UIWindow';
import { notices } from '#ui/utils/notices';

const TITLE = 50504;

export abstract class Announcement extends UIWindow<UI_ComNoticWnd> {
  override onInit(): void {
    const { comText, timeTip } = this.view;
    this.frame.setTitle(LMgr.TN(TITLE));
    this.frame.hideCloseBtn(notices.mustStay());
    const weekday = zoneDate(CGame.time.serverUTime).getUTCDay();
    timeTip.text = `${CGame.time.formatDataString(CGame.time.serverTime, 'yyyy-mm-dd')}  ${LMgr.TN(WEEKDAYS[weekday])}`;
    const { desStr } = comText;
    Object.assign(desStr, { color: ColorDef.grayA, bold: true, size: App.isRTFModel ? 20 : 26 });
    if (!App.isRTFModel) desStr.lineSpacing = 15;
    this.fill();
    // On the login screen the tables may still be on their way.
    if (!notices.getNotice()) void loadRestOfGame().then(() => this.isClosed || this.fill());
  }

  private fill(): void {
    const { Title = '', Content = '' } = notices.getNotice() ?? {};
    this.view.comText.desStr.text = LMgr.TC(Content);
    this.view.noticTitle.text = LMgr.TC(Title);
  }
}
