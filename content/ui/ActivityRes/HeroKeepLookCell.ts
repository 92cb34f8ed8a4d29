// Nine cards face down: lines of three win by what lies in them. Above, what others have won.
import { ButtonBig, CItemButton, ComAwardIcon, EMoneyButton, RuleButton } from '../CommonRes';
import {
  COLOR,
  column,
  component,
  drawing,
  FILL,
  GAP,
  list,
  loader,
  movie,
  pages,
  picture,
  row,
  sheetPage,
  spare,
  stack,
  text,
} from '../form';
import { poster } from './poster';
import { HeroKeepLookIconCell } from './shared';

/**
 * Builds a page from a poster, a strip with what others have won, a board of nine cards with
 * buttons beside it, and two more buttons below. The board lays eight lines over the cards: three
 * across, three down and two slanting, all of them the same beam, moved and turned. Each line has
 * its own switch and its own movie, so lines can light up together or one by one.
 */
const LINE = 120;
const SMALL = { w: 54, h: 54 } as const;

export const HeroKeepRealTimeInfoCell = component(
  'jlr2rk',
  {
    icon_1: HeroKeepLookIconCell,
    icon_2: HeroKeepLookIconCell,
    icon_3: HeroKeepLookIconCell,
    lstAwards: list(ComAwardIcon),
    txtUName: text,
    txtAwardName: text,
  },
  (m) =>
    row(
      { w: 660, h: LINE, gap: GAP.near, pad: [0, 10] },
      column(
        { grow: true, gap: GAP.tight, justify: 'center' },
        m.txtUName({ style: 'number', size: 24 }),
        row(
          { gap: GAP.tight },
          m.icon_1(SMALL),
          m.icon_2(SMALL),
          m.icon_3(SMALL),
          m.txtAwardName({ style: 'light', grow: true }),
        ),
      ),
      m.lstAwards({ w: 230, layout: 'row', gap: 10, selection: 'none', align: 'center', h: 104 }),
    ),
);

/**
 * Both infos lie at the top of a box that is just one of them high, and what leaves the box is cut
 * off. On the page several they share one spot, with info2 above info1, until something moves
 * them.
 */
export const HeroKeepRealTimeInfo = component(
  'jlr2rl',
  {
    InfoCount: pages('none', 'one', 'several'),
    info1: HeroKeepRealTimeInfoCell,
    info2: HeroKeepRealTimeInfoCell,
    txtDescInfo: text,
  },
  (m) =>
    stack(
      { w: 660, h: LINE },
      m.txtDescInfo({ style: 'light', size: 24, at: 'center', ...FILL, show: m.InfoCount('none') }),
      m.info1({ top: 0, show: m.InfoCount('one', 'several') }),
      m.info2({ top: 0, show: m.InfoCount('several') }),
    ),
  { overflow: 'hidden' },
);

/** Lights up over the cards of a line that wins. */
export const HeroKeepLookLine = component(
  'jlr2rg',
  { IsComplete: pages('no', 'yes'), lightIcon: spare(loader), movShow: movie },
  (m) => {
    const beam = drawing({
      w: 480,
      h: 14,
      radius: 7,
      fill: COLOR.gold,
      line: 2,
      lineColor: COLOR.vermilion,
      centred: true,
      untouchable: true,
      show: m.IsComplete('yes'),
    });
    // The beam grows until 350 ms, stays, and fades from 700 to 900 ms. The last step sets alpha
    // back to 1 at the start: without it, a second run would begin with the beam still faded out.
    return stack(
      { w: 480, h: 14 },
      beam,
      m.movShow(
        { box: beam, property: 'scaleX', at: 0, lasts: 350, from: 0, to: 1, ease: 'cubicOut' },
        { box: beam, property: 'alpha', at: 700, lasts: 200, from: 1, to: 0 },
        { box: beam, property: 'alpha', at: 0, from: 1, to: 1 },
      ),
    );
  },
);

const [CARD, STEP] = [150, 162];
/**
 * 2 * 162 + 150 = 474: three cards with 12 between them and nothing after the last.
 */
const BOARD = 2 * STEP + CARD;
/** From the middle of the board. */
const across = (place: number) => ({ left: (BOARD - 480) / 2, top: CARD / 2 - 7 + (place - 1) * STEP });
/**
 * The beam is placed lying flat, with its middle on the middle of the column, and then turned
 * about that middle. For place 2, left is 75 - 240 + 162 = -3, and 240 further is 237, half of the
 * board. The 240 and the 7 are half of the beam's 480 by 14 and have to change with it.
 */
const down = (place: number) => ({
  left: CARD / 2 - 240 + (place - 1) * STEP,
  top: BOARD / 2 - 7,
  rotation: 90,
});
/**
 * Both slanting lines start from this one spot in the middle of the board and differ only in the
 * way they are turned.
 */
const slanting = { left: (BOARD - 480) / 2, top: BOARD / 2 - 7 };

export const HeroKeepLookIcons = component(
  'jlr2rh',
  {
    lineT: HeroKeepLookLine,
    lineCW: HeroKeepLookLine,
    lineB: HeroKeepLookLine,
    lineL: HeroKeepLookLine,
    lineCH: HeroKeepLookLine,
    lineR: HeroKeepLookLine,
    lineTL_BR: HeroKeepLookLine,
    lineTR_BL: HeroKeepLookLine,
    iconTL: HeroKeepLookIconCell,
    iconT: HeroKeepLookIconCell,
    iconTR: HeroKeepLookIconCell,
    iconL: HeroKeepLookIconCell,
    iconC: HeroKeepLookIconCell,
    iconR: HeroKeepLookIconCell,
    iconBL: HeroKeepLookIconCell,
    iconB: HeroKeepLookIconCell,
    iconBR: HeroKeepLookIconCell,
  },
  (m) => {
    // Row by row from the top left, since the index gives the place: iconR is 5, so it stands in
    // column 2 and row 1, at left 324 and top 162.
    const cards = [m.iconTL, m.iconT, m.iconTR, m.iconL, m.iconC, m.iconR, m.iconBL, m.iconB, m.iconBR];
    // The lines come after the cards to lie over them, and are untouchable so that taps still
    // reach the cards.
    return stack(
      { w: BOARD, h: BOARD },
      ...cards.map((card, i) => card({ left: (i % 3) * STEP, top: Math.floor(i / 3) * STEP })),
      ...[m.lineT, m.lineCW, m.lineB].map((line, i) => line({ ...across(i + 1), untouchable: true })),
      ...[m.lineL, m.lineCH, m.lineR].map((line, i) => line({ ...down(i + 1), untouchable: true })),
      m.lineTL_BR({ ...slanting, rotation: 45, untouchable: true }),
      m.lineTR_BL({ ...slanting, rotation: -45, untouchable: true }),
    );
  },
);

export const HeroKeepLookCell = component(
  'jlr2ri',
  {
    ResetType: pages('free', 'paid'),
    btnBg: spare(loader),
    loadBanner: loader,
    loadTitle: loader,
    keepRealInfo: HeroKeepRealTimeInfo,
    keepCards: HeroKeepLookIcons,
    btnGet: CItemButton,
    btnOneKey: CItemButton,
    btnReset: EMoneyButton,
    freeBtn: ButtonBig,
    btnRule: RuleButton,
    btnAwardView: ButtonBig,
    txtTime: text,
    txtResetInfo: text,
  },
  (m) => {
    // The two reset buttons fill the same box and ResetType shows one of them. The text below goes
    // with the paid one and is hidden while a reset is free.
    const side = column(
      { w: 172, gap: GAP.far, justify: 'center' },
      m.btnAwardView({ w: 172, purpose: 'other', title: '@20754' }),
      stack(
        { h: 76 },
        m.btnReset({ ...FILL, show: m.ResetType('paid') }),
        m.freeBtn({ ...FILL, show: m.ResetType('free'), purpose: 'main' }),
      ),
      m.txtResetInfo({ style: 'light', lines: 3, at: 'center', show: m.ResetType('paid') }),
    );
    // The board's 474, the gap of 8, the side's 172 and 18 at each edge come to 690, so the page
    // needs at least that width.
    return sheetPage(
      poster(
        { picture: m.loadBanner, sign: m.loadTitle, rules: m.btnRule, h: 216 },
        m.txtTime({ style: 'light' }),
      ),
      stack({ h: LINE + 24 }, picture('CommonRes/nightPanel')(FILL), m.keepRealInfo),
      stack(
        { grow: true },
        picture('CommonRes/nightPanel')(FILL),
        row(
          { ...FILL, left: 18, right: 18, gap: 8, justify: 'between' },
          m.keepCards({ align: 'center' }),
          side,
        ),
      ),
      row({ h: 84, gap: GAP.far, justify: 'center' }, m.btnGet({ w: 300 }), m.btnOneKey({ w: 300 })),
    );
  },
);
