// The announcement, and whether the player has seen it.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { GameConfig } from '#core/config/GameConfig';
import { CGame } from '#core/hub/CGame';
import { service } from '#core/hub/services';
import { GameMultilingual } from '#core/language/GameMultilingual';
import { LMgr } from '#core/language/LMgr';
import { DeviceText, LocalStorageMgr } from '#core/storage/LocalStorageMgr';
import { csvMgr } from '#core/tables/csvMgr';

/** The login screen's, and that of the game. */
const WINDOWS = { 1: 'NoticWnd', 2: 'ComNoticWnd' } as const;
const NOTICE = 1;
/** Their announcements are kept by language: of apps by the name of their build, elsewhere by the player's channel. */
const BY_LANGUAGE = { apps: ['deraderEDI', 'zarazerAdadura', 'rududuzUdadizi_2'], channels: ['vuzevazA5'] };

interface Notice {
  Title: string;
  Content: string;
}

/** State of the reservation service. */
const WAITS_FOR_OPENING = 2;
const NOTICE_BEFORE_OPENING = 2;

export const notices = {
  /** Until the game opens the announcement is all there is. */
  mustStay: (): boolean =>
    ChannelMgr.it().isYuYueAc() && ChannelMgr.it().getServerYuYue() === WAITS_FOR_OPENING,

  /** Apps get theirs with the updates, except for the app store's; null while the tables are on their way. */
  getNotice(): Notice | null {
    const { host, agent } = ChannelMgr.it();
    const isApp = host.channelName !== '' && !ChannelMgr.it().isMirtashen();
    const isByLanguage = isApp
      ? BY_LANGUAGE.apps.includes(host.channelName)
      : BY_LANGUAGE.channels.includes(agent);
    const usual = notices.mustStay() ? NOTICE_BEFORE_OPENING : NOTICE;
    const id = isByLanguage ? GameMultilingual.getCurrentLanguageIdx() : usual;
    const ofApp = isApp ? service('CheckVersion')?.getNativeNotic(id) : null;
    return ofApp ?? (csvMgr.hasData('notic') ? csvMgr.getDataById('notic', id) : null);
  },

  /** Opens an announcement that hasn't opened by itself before; tells whether it did. */
  showNoticAC(window: 1 | 2 = 1): boolean {
    // New words may stand under the key of the last ones.
    const words = LMgr.TC(notices.getNotice()?.Content ?? '');
    const storage = LocalStorageMgr.it();
    const mayShow = ChannelMgr.it().getIsShowNotic() && !GameConfig.get('tiShenType');
    if (!words || !mayShow || words === storage.get(DeviceText.OPEN_NOTIC_STATE)) return false;
    CGame.ui.showPanel(WINDOWS[window]);
    storage.set(DeviceText.OPEN_NOTIC_STATE, words);
    return true;
  },
};
