// One mail, and what can be done with it.
import { BtnNext_2, ButtonBig, ButtonSmall, CommonFullScreenWnd } from '../CommonRes';
import { component, FILL, fullScreen, group, loader, mask, pages, picture, row, stack, text } from '../form';
import { MailGangBuildViewCom } from './buildings';
import { MailWorldBossCom } from './dragon';
import { MailCaptureInfo, MailCollectCom, MailFightCom, MailInfoCom, MailViewCom } from './pages';

/** By `MailType`. */
export const KINDS = pages(
  ...['none', 'text', 'fight', 'scouting', 'gathering', 'dragon', 'building', 'capture'],
);
/**
 * The margin for all seven reports. They are spread from one constant so that a change of MailType
 * does not move the content.
 */
const INSIDE = { left: 14, right: 14, top: 16, bottom: 16 } as const;

/**
 * The reports lie in one place, and MailType shows at most one: page 2, 'fight', shows
 * comFightMailInfo, and 'none' shows nothing. The same page picks the buttons, so a new kind needs
 * a report here and a decision for txtDescInfo, btnShare, btnReport and btnGetAward. Saving has
 * its own pages: 1 shows btnSave, 2 shows btnUnSave and 0 neither. Those two sit in a stack of
 * fixed width, which keeps the buttons beside them in place when they swap. btnDelete has no
 * condition. The arrow of btnPrev starts on page 2, while btnNext is used as it comes.
 */
export const MailContentWnd = component(
  '94e61',
  {
    MailType: KINDS,
    SaveModel: pages(3),
    sprMask: mask,
    comPanel: CommonFullScreenWnd,
    bg: loader,
    comTextMailInfo: MailInfoCom,
    comFightMailInfo: MailFightCom,
    comViewInfo: MailViewCom,
    comCollectInfo: MailCollectCom,
    comWorldBossInfo: MailWorldBossCom,
    comGangBuildView: MailGangBuildViewCom,
    comOccupyView: MailCaptureInfo,
    btnNext: BtnNext_2,
    btnPrev: BtnNext_2,
    btnSave: ButtonSmall,
    btnDelete: ButtonSmall,
    btnGetAward: ButtonBig,
    btnShare: ButtonSmall,
    btnUnSave: ButtonSmall,
    btnReport: ButtonSmall,
    buttons: group,
    txtDescInfo: text,
    txtCount: text,
  },
  (m) =>
    fullScreen(
      m.comPanel,
      m.sprMask({ fillAlpha: 0, w: 1, h: 1, untouchable: true }),
      stack(
        { grow: true },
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
      row(
        { h: 66, gap: 12 },
        m.btnPrev({ start: { Arrow: 2 } }),
        m.txtCount({ style: 'heading', size: 24, w: 110, at: 'center' }),
        m.txtDescInfo({
          style: 'small',
          at: 'center',
          lines: 2,
          middle: true,
          grow: true,
          show: m.MailType('fight', 'scouting', 'gathering', 'dragon', 'building'),
        }),
        m.btnNext,
      ),
      m.buttons(
        row(
          { h: 78, gap: 12, justify: 'center' },
          m.btnDelete({ w: 124, purpose: 'danger' }),
          stack(
            { w: 124, h: 64 },
            m.btnSave({ ...FILL, show: m.SaveModel(1) }),
            m.btnUnSave({ ...FILL, show: m.SaveModel(2) }),
          ),
          m.btnShare({ w: 124, show: m.MailType('fight', 'scouting', 'dragon', 'building') }),
          m.btnReport({ w: 124, show: m.MailType('fight') }),
          m.btnGetAward({ w: 150, h: 70, purpose: 'claim', show: m.MailType('text') }),
        ),
      ),
    ),
);
