// The king's manual: levels with their rewards, tasks that lead to them, and the day's tasks.
import {
  BtnCostIcon,
  ButtonBig,
  ButtonSmall,
  CommGreenBar,
  ComRedDot,
  KMAwardCell_2,
  TabButton,
} from '../CommonRes';
import {
  area,
  column,
  component,
  drawing,
  FILL,
  GAP,
  group,
  list,
  listPanel,
  loader,
  pages,
  picture,
  row,
  SCENE,
  sheetPage,
  stack,
  tabs,
  text,
} from '../form';
import { KiingManualTaskCell, KMLevelIcon, SubMenuButton } from './shared';

/**
 * Draws the levels of the manual and the page that holds them. A level has two sides of rewards
 * around a middle column, and the same cell serves both as a row of the list and as the single
 * cell fixed below it. Pages decide what shows: code outside sets a page, and the parts bound to
 * it appear or go. The widths depend on each other: in a cell of 650, sides of 256 set in by 14
 * leave 650 - 2 * 270 = 110, just the width of the middle column.
 */
const SIDE = { w: 256, top: 6, bottom: 6 } as const;
/**
 * Fits the side exactly: two columns of 126 and a gap of 4 make 256, and 126 is the cell's 138
 * less 6 above and 6 below. Change these numbers together with the side and the cell.
 */
const ICONS = { layout: 'grid', columns: 2, gap: 4, rowsAt: 'center', h: 126 } as const;

/** Common rewards, the level, golden rewards. */
export const KMAwardCell = component(
  'ezclkc',
  {
    isGet: pages('none', 'common', 'golden', 'both'),
    hasAward: pages(4),
    hideDes: pages('no', 'yes'),
    showBg: pages('yes', 'no'),
    IsLocked: pages('no', 'yes'),
    lstNormal: list(KMAwardCell_2),
    redDot_0: ComRedDot,
    ptClick: area,
    ptGroup: group,
    lstSpecial: list(KMAwardCell_2),
    redDot_1: ComRedDot,
    gjClick: area,
    gjGroup: group,
    txtLevel: text,
    desStr: text,
  },
  (m) =>
    stack(
      { w: 650, h: 138 },
      picture('CommonRes/row')(FILL),
      picture('CommonRes/selected')({ ...FILL, show: m.showBg('no') }),
      m.lstNormal({ ...SIDE, ...ICONS, left: 14 }),
      m.lstSpecial({ ...SIDE, ...ICONS, right: 14 }),
      drawing({
        ...SIDE,
        right: 12,
        fill: 0x16202e,
        fillAlpha: 0.4,
        radius: 10,
        untouchable: true,
        show: m.IsLocked('yes'),
      }),
      m.ptGroup(m.ptClick({ ...SIDE, left: 14 })),
      m.gjGroup(m.gjClick({ ...SIDE, right: 14 })),
      column(
        { w: 110, gap: 0, justify: 'center' },
        stack(
          { h: 48 },
          picture('CommonRes/dark')(FILL),
          m.txtLevel({ style: 'number', size: 28, at: 'center', ...FILL }),
        ),
        m.desStr({
          style: 'small',
          size: 22,
          at: 'center',
          lines: 2,
          middle: true,
          h: 56,
          show: m.hideDes('no'),
        }),
      ),
      m.redDot_0({ left: 234, top: 4, show: m.isGet('common', 'both') }),
      m.redDot_1({ right: 8, top: 4, show: m.isGet('golden', 'both') }),
    ),
);

/**
 * PageIndex picks one of three columns that fill the same space, so their order in the stack
 * doesn't matter. The tabs are given as 0, 1, 2 to match the pages tasks, levels, daily, though
 * the fields are declared in another order. BuyModel touches just the upgrade button, which shows
 * on 'common' and goes on 'golden'; the other buy button stays on both.
 */
export const KMActivityCell = component(
  'efa1ix',
  {
    PageIndex: pages('tasks', 'levels', 'daily'),
    BuyModel: pages('common', 'golden'),
    adImage: loader,
    exchangeBtn: ButtonSmall,
    levIcon: KMLevelIcon,
    lstExp: list(KMAwardCell),
    awardCell: KMAwardCell,
    tabList: list(SubMenuButton),
    barExp: CommGreenBar,
    btnUpgrade: ButtonBig,
    btnBuy: ButtonBig,
    costBtn: BtnCostIcon,
    oneKeyBtn: ButtonSmall,
    lstTask: list(KiingManualTaskCell),
    dayTaskList: list(KiingManualTaskCell),
    timeDes: text,
    desStr_2: text,
    desStr_1: text,
    desStr_3: text,
    maxTab_0: TabButton,
    maxTab_2: TabButton,
    maxTab_1: TabButton,
  },
  (m) => {
    // Shared by the captions on both sides of the one-key button. Because both grow alike, the
    // button stays in the middle of the row. The constant type keeps 'heading' and 'center' as
    // exact words and not plain strings.
    const head = {
      style: 'heading',
      size: 24,
      at: 'center',
      lines: 2,
      middle: true,
      h: 64,
      grow: true,
    } as const;
    // The header, the buttons and the tabs stay in place while the last stack grows into the rest
    // of the height. On the levels page the single award cell comes after the list panel and not
    // inside it, so it stays in view while the levels scroll.
    return sheetPage(
      stack(
        { h: 196 },
        picture('CommonRes/nightPanel')(FILL),
        m.adImage({ ...FILL, left: 8, right: 8, top: 8, bottom: 8, ...SCENE }),
        row(
          { left: 24, top: 20, w: 430, h: 120, gap: GAP.near },
          m.levIcon(),
          column(
            { grow: true, gap: GAP.tight, justify: 'center' },
            m.barExp({ w: 296 }),
            m.timeDes({ style: 'light', size: 22, w: 296 }),
          ),
        ),
        m.exchangeBtn({ left: 24, bottom: 10, w: 220 }),
      ),
      row(
        { h: 76, gap: GAP.near },
        m.btnUpgrade({ grow: true, purpose: 'pay', show: m.BuyModel('common') }),
        m.btnBuy({ grow: true, purpose: 'other' }),
      ),
      tabs(m.PageIndex, m.maxTab_0, m.maxTab_1, m.maxTab_2),
      stack(
        { grow: true },
        column(
          { ...FILL, gap: GAP.near, show: m.PageIndex('tasks') },
          m.tabList({ layout: 'row', gap: GAP.tight, h: 60 }),
          listPanel(m.lstTask),
        ),
        column(
          { ...FILL, gap: GAP.tight, show: m.PageIndex('levels') },
          row(
            { h: 68, gap: GAP.tight },
            m.desStr_1(head),
            m.oneKeyBtn({ w: 190, purpose: 'claim' }),
            m.desStr_2(head),
          ),
          listPanel(m.lstExp, { gap: 4 }),
          m.awardCell({ align: 'center' }),
        ),
        column(
          { ...FILL, gap: GAP.near, show: m.PageIndex('daily') },
          row(
            { h: 80, gap: GAP.near },
            m.desStr_3({ style: 'heading', size: 24, lines: 2, middle: true, grow: true }),
            m.costBtn(),
          ),
          listPanel(m.dayTaskList),
        ),
      ),
    );
  },
);
