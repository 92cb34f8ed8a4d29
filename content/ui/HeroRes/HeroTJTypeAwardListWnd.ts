// The goals of a page of the catalogue, and what each brings.
import {
  ButtonBig,
  ButtonSmall,
  CommonFullScreenWnd,
  ComRedDot,
  KMAwardCell_2,
  SecondTabButton,
  TabButton,
} from '../CommonRes';
import {
  type Box,
  column,
  component,
  FILL,
  fullScreen,
  gap,
  group,
  list,
  listPanel,
  loader,
  type PageSet,
  type Part,
  pages,
  picture,
  row,
  spare,
  stack,
  tabs,
  text,
} from '../form';

/** Of the pages of the catalogue. */
const TINTS = { 0: 0xfaae00, 1: 0xfb9aff, 2: 0x7deaff } as const;

/**
 * hasAward and isGet share their page names but not their order: the first page is 'common' in one
 * and 'none' in the other. Set them by name, or shift the number when carrying it from one to the
 * other.
 */
export const HeroTJTypeAwardListCell = component(
  'gqvrgo',
  {
    heroType: pages(3),
    hasAward: pages('common', 'special', 'both', 'none'),
    /** What can be claimed. */
    isGet: pages('none', 'common', 'special', 'both'),
    hasNumStr: text,
    lstNormal: list(KMAwardCell_2),
    lstSpecial: list(KMAwardCell_2),
    redDot_0: ComRedDot,
    redDot_1: ComRedDot,
    ptClick: ButtonSmall,
    ptGroup: group,
    gjClick: ButtonSmall,
    gjGroup: group,
  },
  (m) => {
    const prizes = { layout: 'row', h: 140, gap: 6, rowsAt: 'center', selection: 'none' } as const;
    // The height equals that of the stack for button and dot in side, so the button fills it from
    // top to bottom.
    const claim = { w: 150, h: 58, top: 0, purpose: 'claim' } as const;
    const dot = { right: 56, top: -10 } as const;
    // Builds one half of the cell. has governs the whole half, due only the button and its dot, so
    // prizes stay in view when there is nothing to claim. With hasAward on 'both' and isGet on
    // 'common', both halves show but only the left has a button. Inside, list is the parameter and
    // hides the imported function. Prizes and button take 140 + 58 = 198 of the 204 within the
    // insets.
    const side = (has: PageSet, due: PageSet, list: typeof m.lstNormal, button: Part, redDot: Part): Box =>
      stack(
        { grow: true, h: 222, show: has },
        picture('CommonRes/well')(FILL),
        column(
          { ...FILL, left: 10, right: 10, top: 10, bottom: 8 },
          list(prizes),
          stack({ h: 58, show: due }, button, redDot),
        ),
      );
    // The insets leave 262 of the height; the halves take 222 and the gap 6, so 34 remain for the
    // heading. Its colour follows heroType, for example 0xfb9aff on page 1.
    return stack(
      { w: 660, h: 286 },
      picture('CommonRes/row')(FILL),
      column(
        { ...FILL, left: 16, right: 16, top: 12, bottom: 12, gap: 6 },
        m.hasNumStr({ style: 'heading', size: 24, by: m.heroType.changes({ color: TINTS }) }),
        row(
          { gap: 12 },
          m.ptGroup(
            side(
              m.hasAward('common', 'both'),
              m.isGet('common', 'both'),
              m.lstNormal,
              m.ptClick(claim),
              m.redDot_0(dot),
            ),
          ),
          m.gjGroup(
            side(
              m.hasAward('special', 'both'),
              m.isGet('special', 'both'),
              m.lstSpecial,
              m.gjClick(claim),
              m.redDot_1(dot),
            ),
          ),
        ),
      ),
    );
  },
);

/**
 * tabType and its two buttons correspond by order. heroType is declared here as well as in the
 * cell, and tints the hero label with the same TINTS.
 */
export const HeroTJTypeAwardListWnd = component(
  'wmfpgn',
  {
    heroType: pages(3),
    loadBg: spare(loader),
    typeName: spare(text),
    desStr_0: spare(text),
    tabType: pages('heroes', 'stars'),
    isBuy: pages('no', 'yes'),
    comPanel: CommonFullScreenWnd,
    tabBtn_0: SecondTabButton,
    tabBtn_1: SecondTabButton,
    tabList: list(TabButton),
    buyBtn: ButtonBig,
    oneKeyBtn: ButtonBig,
    list: list(HeroTJTypeAwardListCell),
    hasHeroStr: text,
    hasHeroNumStr: text,
    hasStarStr: text,
    hasStarNumStr: text,
    checkInfo: ButtonSmall,
    buyStr: text,
    desStr_1: text,
    desStr_2: text,
  },
  (m) => {
    // Two equal halves: both texts start from 200 and grow alike.
    const half = { style: 'heading', size: 24, at: 'center', grow: true, w: 200 } as const;
    // Gives no width, so each text of the row adds its own after the spread.
    const count = { style: 'heading', size: 24, align: 'center' } as const;
    // Buy button and buyStr share one 340 by 84 place, and isBuy shows one or the other. That
    // place keeps its size in both states, so oneKeyBtn beside it does not move.
    return fullScreen(
      m.comPanel,
      m.tabList({ layout: 'row', h: 66, gap: 6 }),
      tabs(m.tabType, m.tabBtn_0, m.tabBtn_1),
      row(
        { h: 62, gap: 8 },
        gap(4),
        m.hasHeroStr({ ...count, grow: true, by: m.heroType.changes({ color: TINTS }) }),
        m.hasHeroNumStr({ ...count, w: 90 }),
        m.hasStarStr({ ...count, w: 90, at: 'right' }),
        m.hasStarNumStr({ ...count, w: 100 }),
        m.checkInfo({ w: 150, h: 58, align: 'center', purpose: 'other' }),
      ),
      row({ h: 34 }, m.desStr_1(half), m.desStr_2(half)),
      listPanel(m.list, { selection: 'none' }),
      row(
        { h: 84, gap: 24, justify: 'center' },
        stack(
          { w: 340, h: 84 },
          m.buyBtn({ w: 330, purpose: 'pay', show: m.isBuy('no') }),
          m.buyStr({
            ...FILL,
            style: 'heading',
            size: 24,
            lines: 2,
            at: 'center',
            middle: true,
            show: m.isBuy('yes'),
          }),
        ),
        m.oneKeyBtn({ purpose: 'claim' }),
      ),
    );
  },
);
