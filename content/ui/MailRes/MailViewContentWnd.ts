// A mail that somebody has shared.
import { CommonFullScreenWnd } from '../CommonRes';
import { component, FILL, fullScreen, loader, mask, picture, stack, text } from '../form';
import { MailGangBuildViewCom } from './buildings';
import { MailWorldBossCom } from './dragon';
import { KINDS } from './MailContentWnd';
import { MailCaptureInfo, MailCollectCom, MailFightCom, MailInfoCom, MailViewCom } from './pages';

/**
 * Holds the same values as the constant in MailContentWnd but is separate from it. Change both if
 * a mail is to look the same in either window.
 */
const INSIDE = { left: 14, right: 14, top: 16, bottom: 16 } as const;

/**
 * MailType comes from KINDS, which MailContentWnd uses too, so a page number means the same kind
 * in both windows. A new kind has to be given its report in each of them, or this window shows
 * just the background for it. There are no buttons for saving, deleting or rewards here, and
 * txtDesc stands below the report for all kinds.
 */
export const MailViewContentWnd = component(
  'ovcx2y',
  {
    MailType: KINDS,
    sprMask: mask,
    comPanel: CommonFullScreenWnd,
    bg: loader,
    comTextMailInfo: MailInfoCom,
    comFightMailInfo: MailFightCom,
    comViewInfo: MailViewCom,
    comGangBuildView: MailGangBuildViewCom,
    comCollectInfo: MailCollectCom,
    comWorldBossInfo: MailWorldBossCom,
    comOccupyView: MailCaptureInfo,
    txtDesc: text,
  },
  (m) =>
    fullScreen(
      m.comPanel,
      stack(
        { grow: true },
        m.sprMask({ fillAlpha: 0, untouchable: true }),
        picture('CommonRes/nightPanel')(FILL),
        m.bg(FILL),
        m.comTextMailInfo({ ...INSIDE, show: m.MailType('text') }),
        m.comFightMailInfo({ ...INSIDE, show: m.MailType('fight') }),
        m.comViewInfo({ ...INSIDE, show: m.MailType('scouting') }),
        m.comCollectInfo({ ...INSIDE, show: m.MailType('gathering') }),
        m.comWorldBossInfo({ ...INSIDE, show: m.MailType('dragon') }),
        m.comGangBuildView({ ...INSIDE, show: m.MailType('building') }),
        m.comOccupyView({ ...INSIDE, show: m.MailType('capture') }),
      ),
      m.txtDesc({ style: 'small', at: 'center' }),
    ),
);
