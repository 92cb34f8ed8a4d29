// The pages of a mail, one for each kind. All of them scroll.
import { ButtonSmall, ComAwardIcon, ComPlayerHeadIcon } from '../CommonRes';
import {
  column,
  component,
  FILL,
  list,
  loader,
  pages,
  picture,
  place,
  richText,
  row,
  stack,
  text,
} from '../form';
import { AWARDS, MailFightAwardInfo, MailResCell } from './awards';
import { MailInfoListCom } from './comparison';
import { MailFightPlayerInfo } from './fighters';
import { MailHeroInfoCom } from './heroes';
import { banner, CAPTION, INNER, PLACE, sheet, TIME, WHOLE, WIDTH, whereAndWhen } from './report';
import { MailViewMoreInfo } from './scouting';
import { MailFightArmyList } from './troops';

/**
 * Puts whole mail pages together from the blocks of the neighbouring files, as a column whose
 * order is the order on the page. The fight, scouting, collecting and capture pages open with a
 * banner that carries the title, and pass SCROLLS so that the page itself scrolls. Where a page
 * has an award block, it starts that block on its own entry of AWARDS. MailInfoCom works
 * differently: it has a fixed height, and the text inside it scrolls.
 */
const SCROLLS = { overflow: 'scroll', scroll: 'y' } as const;
/** The window gives pages their height. */
const PAGE = { w: WIDTH, gap: 10 } as const;

/**
 * The line with place and time stands outside a sheet here, so it brings its own background and an
 * inset of 18. TIME is widened with grow because the button keeps to 220; on the pages that use
 * PLACE it is the place that grows. MailInfoListCom appears twice, before the armies and after the
 * heroes, and each copy has its own Model page.
 */
export const MailFightCom = component(
  'swq9zh',
  {
    imgBg: loader,
    btnPos: ButtonSmall,
    txtTime: text,
    txtInfo_1: text,
    txtPosTitle: text,
    comResCell: MailResCell,
    comAwardInfo: MailFightAwardInfo,
    comPlayerInfo: MailFightPlayerInfo,
    comSimpleInfo: MailInfoListCom,
    comBattleInfo: MailInfoListCom,
    comArmyList: MailFightArmyList,
    comHeroInfo: MailHeroInfoCom,
  },
  (m) =>
    column(
      PAGE,
      banner(m.imgBg, m.txtInfo_1),
      stack(
        { h: 82 },
        picture('CommonRes/row')(FILL),
        stack(
          { ...FILL, left: 18, right: 18 },
          whereAndWhen(m.txtPosTitle(CAPTION), m.btnPos({ w: 220 }), m.txtTime({ ...TIME, grow: true })),
        ),
      ),
      m.comPlayerInfo,
      m.comResCell,
      m.comAwardInfo({ start: { ResultType: AWARDS.spoils } }),
      m.comSimpleInfo,
      m.comArmyList,
      m.comHeroInfo,
      m.comBattleInfo,
    ),
  SCROLLS,
);

/**
 * ViewModel decides how much there is to see: 'head' leaves a description under the ruler's sheet,
 * 'all' puts the awards in its place and adds the scouted details. Description and awards share
 * one stack for that reason. The sheet gets null for its heading, which makes it leave out the
 * ribbon, as the banner already shows the title.
 */
export const MailViewCom = component(
  'hgte1i',
  {
    ViewModel: pages('head', 'all'),
    imgBg: loader,
    comAwardInfo: MailFightAwardInfo,
    comViewInfo: MailViewMoreInfo,
    defIcon: ComPlayerHeadIcon,
    defName: text,
    txtDescInfo: text,
    defPos: text,
    txtTime: text,
    txtPosTitle: text,
    txtInfo_1: text,
  },
  (m) =>
    column(
      PAGE,
      banner(m.imgBg, m.txtInfo_1),
      sheet(
        230,
        null,
        row(
          { gap: 16, h: 116 },
          m.defIcon,
          m.defName({ style: 'heading', lines: 2, grow: true, middle: true }),
        ),
        whereAndWhen(m.txtPosTitle(CAPTION), m.defPos(PLACE), m.txtTime(TIME)),
      ),
      stack(
        m.txtDescInfo({
          style: 'light',
          size: 26,
          at: 'center',
          lines: 3,
          middle: true,
          show: m.ViewModel('head'),
          left: 40,
          right: 40,
          top: 40,
        }),
        m.comAwardInfo({ top: 0, start: { ResultType: AWARDS.scouting }, show: m.ViewModel('all') }),
      ),
      m.comViewInfo({ show: m.ViewModel('all') }),
    ),
  SCROLLS,
);

/**
 * Page 7 of ResType shows comSpace, a point at 626 / 2 = 313 across and 140 down; pages 0 to 6
 * show the picture. Each of the eight pages therefore has one of the two. A ninth page would show
 * neither until its number is added to one of these calls.
 */
export const MailCollectCom = component(
  'o0b5ii',
  {
    ResType: pages(8),
    imgBg: loader,
    imgLoader: loader,
    comAwardInfo: MailFightAwardInfo,
    comSpace: place,
    defPos: text,
    txtInfo_1: text,
    txtPosTitle: text,
    txtName: text,
    txtTime: text,
  },
  (m) =>
    column(
      PAGE,
      banner(m.imgBg, m.txtInfo_1),
      sheet(
        310,
        null,
        stack(
          { h: 180 },
          m.comSpace({ w: 1, h: 1, left: INNER / 2, top: 140, show: m.ResType(7) }),
          m.imgLoader({ w: 200, h: 170, centred: true, show: m.ResType(0, 1, 2, 3, 4, 5, 6) }),
        ),
        m.txtName({ style: 'heading', at: 'center' }),
        whereAndWhen(m.txtPosTitle(CAPTION), m.defPos(PLACE), m.txtTime(TIME)),
      ),
      m.comAwardInfo({ start: { ResultType: AWARDS.rewards } }),
    ),
  SCROLLS,
);

/**
 * The fixed parts use up most of the sheet: 14 + 116 + 8 + 54 + 8 + 8 + 180 = 388 of 420, which
 * leaves 32 for the divider and the lower edge. More lines in txtInfo need a higher sheet.
 */
export const MailCaptureInfo = component(
  'n7avfx',
  {
    ViewType: pages('taken', 'captive', 'free', 'gone'),
    imgBg: loader,
    defIcon: ComPlayerHeadIcon,
    defName: text,
    defPos: text,
    txtInfo: richText,
    txtPosTitle: text,
    txtTime: text,
    txtTitle: text,
    txtTopDesc: text,
  },
  (m) =>
    column(
      PAGE,
      banner(m.imgBg, m.txtTitle),
      sheet(
        420,
        null,
        row(
          { gap: 16, h: 116 },
          m.defIcon,
          column(
            { grow: true, gap: 4, justify: 'center' },
            m.defName({ style: 'heading', lines: 2 }),
            m.txtTopDesc({ style: 'small' }),
          ),
        ),
        whereAndWhen(m.txtPosTitle(CAPTION), m.defPos(PLACE), m.txtTime(TIME)),
        picture('CommonRes/divider'),
        m.txtInfo({ lines: 5, h: 180 }),
      ),
    ),
  SCROLLS,
);

/** A long text, with links. */
export const MailTextCom = component(
  'l3332c',
  { mailText: richText },
  ({ mailText }) =>
    stack({ w: INNER, h: 300 }, mailText({ left: 0, right: 0, top: 0, lines: 2, autoSize: 'height' })),
  SCROLLS,
);

/**
 * The upper part grows into what the award row leaves: 1000 - 236 - 10 = 754. In itemList the gap
 * of 36 has to follow ...WHOLE, since WHOLE sets a gap of 0 and the later key wins.
 */
export const MailInfoCom = component(
  'e87djp',
  {
    ShowAward: pages('no', 'yes'),
    txtTitle: text,
    txtTime: text,
    txtInfo: text,
    comInfo: MailTextCom,
    itemList: list(ComAwardIcon),
  },
  (m) =>
    column(
      { ...PAGE, h: 1000 },
      stack(
        { grow: true },
        picture('CommonRes/sheet')(FILL),
        column(
          { ...FILL, left: 28, right: 28, top: 24, bottom: 24, gap: 12 },
          m.txtTitle({ style: 'heading', lines: 2 }),
          m.txtTime({ style: 'small' }),
          picture('CommonRes/divider'),
          m.comInfo({ grow: true, w: INNER - 28 }),
        ),
      ),
      stack(
        { h: 236, show: m.ShowAward('yes') },
        picture('CommonRes/row')(FILL),
        m.txtInfo({ style: 'heading', size: 24, left: 20, top: 12, w: 400 }),
        m.itemList({ left: 20, right: 20, top: 50, h: 166, ...WHOLE, layout: 'row', gap: 36 }),
      ),
    ),
);
