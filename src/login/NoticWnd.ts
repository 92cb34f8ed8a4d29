// The announcement, with today's date.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { zoneDate } from '#core/time/serverZone';
import { ColorDef } from '#types/ColorDef';
import { UI_NoticWnd } from '#ui/bindings/LoginRes';
import { CommonWindow } from '#ui/common/CommonWindow';
import { UIWindow } from '#ui/framework/UIWindow';
import { notices } from '#ui/utils/notices';

const TITLE = 50504;
const SUNDAY = 10041;

export class NoticWnd extends UIWindow<UI_NoticWnd> {
  static {
    register('NoticWnd', this);
  }

  constructor() {
    super(UI_NoticWnd);
  }

  override onInit(): void {
    const { comWindow, comText, noticTitle, timeTip } = this.view;
    this.own(CommonWindow.on(comWindow, LMgr.TN(TITLE), this)).hideCloseBtn(notices.mustStay());
    const weekday = zoneDate(CGame.time.serverUTime).getUTCDay();
    timeTip.text = `${CGame.time.formatDataString(CGame.time.serverTime, 'yyyy-mm-dd')}  ${LMgr.TN(SUNDAY + weekday)}`;
    const { desStr } = comText;
    Object.assign(desStr, { color: ColorDef.grayA, bold: true, size: App.isRTFModel ? 20 : 26 });
    if (!App.isRTFModel) desStr.lineSpacing = 15;
    const notice = notices.getNotice();
    desStr.text = LMgr.TC(notice?.Content ?? '');
    noticTitle.text = LMgr.TC(notice?.Title ?? '');
  }
}
