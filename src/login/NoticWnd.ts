// The announcement, with today's date.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { service } from '#core/hub/services';
import { GameMultilingual } from '#core/language/GameMultilingual';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { csvMgr } from '#core/tables/csvMgr';
import { zoneDate } from '#core/time/serverZone';
import { ColorDef } from '#types/ColorDef';
import { UI_NoticWnd } from '#ui/bindings/LoginRes';
import { CommonWindow } from '#ui/common/CommonWindow';
import { UIWindow } from '#ui/framework/UIWindow';

const TITLE = 50504;
const SUNDAY = 10041;
const NOTICE = 1;

/** Apps get their news with the updates, except for the app store's. */
const newsOfApp = (): { Title: string; Content: string } | null | undefined =>
  ChannelMgr.it().isMirtashen()
    ? null
    : service('CheckVersion')?.getNativeNotic(GameMultilingual.getCurrentLanguageIdx());

export class NoticWnd extends UIWindow<UI_NoticWnd> {
  static {
    register('NoticWnd', this);
  }

  private frame!: CommonWindow;

  constructor() {
    super(UI_NoticWnd);
  }

  override onInit(): void {
    super.onInit();
    const { comWindow, comText, noticTitle, timeTip } = this.view;
    this.frame = CommonWindow.on(comWindow, LMgr.TN(TITLE), this);
    const weekday = zoneDate(CGame.time.serverUTime).getUTCDay();
    timeTip.text = `${CGame.time.formatDataString(CGame.time.serverTime, 'yyyy-mm-dd')}  ${LMgr.TN(SUNDAY + weekday)}`;
    const { desStr } = comText;
    Object.assign(desStr, { color: ColorDef.grayA, bold: true, size: App.isRTFModel ? 20 : 26 });
    if (!App.isRTFModel) desStr.lineSpacing = 15;
    const notice = newsOfApp() ?? csvMgr.getDataById('notic', NOTICE);
    desStr.text = LMgr.TC(notice?.Content ?? '');
    noticTitle.text = LMgr.TC(notice?.Title ?? '');
  }

  protected override onDestroyChildren(): void {
    this.frame.onDestroy();
  }
}
