// What members do for their alliance, once, every day and every week; and the pass whose rewards the points unlock.
import { ButtonBig, ComItemIcon, CommonFullScreenWnd, KMAwardCell_2, TabButton } from '../CommonRes';
import {
  actions,
  column,
  component,
  drawing,
  emptyText,
  FILL,
  fullScreen,
  GAP,
  list,
  listPanel,
  loader,
  onSilk,
  pages,
  picture,
  row,
  spare,
  stack,
  text,
} from '../form';

/**
 * Lays out the task window, which switches between a list of task cells and the view of the pass.
 * PageIndex chooses the view, and inside it the cells have page sets of their own that show or
 * hide their parts. A task cell keeps its go button, claim button and check mark in one box and
 * shows one of them for each State. The pass view uses the same cell type for its levels and for
 * maxAward, so a change to that cell reaches both.
 */
export const UnionTaskCell = component(
  'vmsj1ph',
  {
    State: pages('running', 'done', 'claimed'),
    list: list(ComItemIcon),
    btnGo: ButtonBig,
    btnGetAward: ButtonBig,
    titleDes: text,
    desStr: text,
  },
  (m) =>
    stack(
      { w: 650, h: 190 },
      picture('CommonRes/row')(FILL),
      m.desStr({ style: 'heading', size: 24, left: 22, right: 22, top: 10 }),
      row(
        { left: 22, right: 20, top: 52, h: 116, gap: GAP.near },
        m.titleDes({ style: 'small', w: 96, lines: 2, middle: true, h: 60 }),
        m.list({ layout: 'row', grow: true, h: 106 }),
        stack(
          { w: 170, h: 84 },
          m.btnGo({ w: 170, purpose: 'other', show: m.State('running') }),
          m.btnGetAward({ w: 170, purpose: 'claim', show: m.State('done') }),
          picture('CommonRes/checkOn')({ w: 64, h: 64, show: m.State('claimed') }),
        ),
      ),
    ),
);

/**
 * Shared by the award lists on both sides of a level; from top 6 they end at 146, inside the row's
 * 148.
 */
const SIDE = { layout: 'row', gap: 4, w: 124, h: 140 } as const;
/**
 * Height of a level and of its bar. As the list of levels has a gap of 0, the bars of neighbours
 * join into one line.
 */
const LEVEL = 148;

/** A level of the pass: the common rewards, its points on the bar, the golden rewards. */
export const UnionTaskExAwardCell = component(
  'vmsj1qj',
  {
    barBg: spare(loader),
    EndModel: pages('no', 'yes'),
    IsComplete: pages('none', 'not', 'reached'),
    IsLocked: pages('none', 'left', 'right', 'both'),
    lstLeftAward: list(KMAwardCell_2),
    lstRightAward: list(KMAwardCell_2),
    barTop: loader,
    txtScore: text,
  },
  (m) => {
    // Shade over a locked side. At 250 wide from 12 its middle is at 137, the same as that of the
    // 124 wide awards from 75. It is untouchable so that awards under it can still be touched.
    const closed = {
      w: 250,
      top: 6,
      bottom: 6,
      fill: 0x16202e,
      fillAlpha: 0.35,
      radius: 10,
      untouchable: true,
    } as const;
    // Order matters: the shades come after the award lists to lie over them, and the score comes
    // last to stay above the bar. barTop starts at 318 so that its width of 14 is centred on 325,
    // half the row. On page none the track and bar are hidden, but the score keeps its dark plate.
    return stack(
      { w: 650, h: LEVEL },
      picture('CommonRes/row')(FILL),
      m.lstLeftAward({ ...SIDE, left: 75, top: 6 }),
      m.lstRightAward({ ...SIDE, right: 75, top: 6 }),
      drawing({ ...closed, left: 12, show: m.IsLocked('left', 'both') }),
      drawing({ ...closed, right: 12, show: m.IsLocked('right', 'both') }),
      drawing({ w: 14, top: 0, bottom: 0, fill: 0x3a2a1a, show: m.IsComplete('not', 'reached') }),
      m.barTop({
        w: 14,
        h: LEVEL,
        left: 318,
        top: 0,
        url: 'ui://CommonRes/barGold',
        fill: 'none',
        show: m.IsComplete('not', 'reached'),
      }),
      stack(
        { w: 84, h: 48 },
        picture('CommonRes/dark')({ ...FILL, show: m.IsComplete('none', 'not') }),
        picture('CommonRes/ribbon')({ ...FILL, show: m.IsComplete('reached') }),
        m.txtScore({ style: 'number', at: 'center', ...FILL }),
      ),
    );
  },
);

/**
 * maxAward stands outside the list, so it doesn't move with the levels. The layout shows both
 * action buttons without any condition and doesn't choose between them.
 */
export const UnionTaskExAwardObject = component(
  'vmsj1q3',
  {
    imgTitle: loader,
    imgIcon: loader,
    lstAward: list(UnionTaskExAwardCell),
    imgLeftTitle: loader,
    imgRightTitle: loader,
    maxAward: UnionTaskExAwardCell,
    btnGetAward: ButtonBig,
    btnBuy: ButtonBig,
    txtRightTitle: text,
    txtLeftTitle: text,
    txtPoint: text,
    txtLastTime: text,
  },
  (m) =>
    column(
      { w: 694, h: 1020, gap: GAP.near },
      stack(
        { h: 150 },
        m.imgTitle({ left: 12, right: 12, top: 5, h: 140 }),
        m.imgIcon({ left: 36, w: 130, h: 130 }),
        column(
          { left: 190, right: 40, top: 30, bottom: 30, gap: GAP.tight, justify: 'center' },
          m.txtPoint({ style: 'number', size: 32 }),
          m.txtLastTime({ style: 'light', size: 24 }),
        ),
      ),
      row(
        { h: 48, gap: 110, justify: 'center' },
        stack(
          { w: 250, h: 48 },
          m.imgLeftTitle(FILL),
          m.txtLeftTitle({ style: 'number', at: 'center', ...FILL, left: 10, right: 10 }),
        ),
        stack(
          { w: 250, h: 48 },
          m.imgRightTitle(FILL),
          m.txtRightTitle({ style: 'number', at: 'center', ...FILL, left: 10, right: 10 }),
        ),
      ),
      m.maxAward({ align: 'center' }),
      listPanel(m.lstAward, { gap: 0 }),
      actions(m.btnBuy({ purpose: 'pay' }), m.btnGetAward({ purpose: 'claim' })),
    ),
);

/**
 * Both views fill the same area, so their conditions on PageIndex must never hold together. hasAny
 * concerns the task list only: on no it brings up txtNone.
 */
export const UnionTaskWnd = component(
  'vmsj1pg',
  {
    PageIndex: pages('tasks', 'pass'),
    hasAny: pages('no', 'yes'),
    comPanel: CommonFullScreenWnd,
    lstTask: list(UnionTaskCell),
    exAward: UnionTaskExAwardObject,
    lstMenu: list(TabButton),
    txtNone: text,
  },
  (m) =>
    fullScreen(
      onSilk(m.comPanel),
      m.lstMenu({ layout: 'row', h: 66, gap: GAP.tight, selection: 'single' }),
      stack(
        { grow: true },
        column(
          { ...FILL, show: m.PageIndex('tasks') },
          listPanel(m.lstTask, {}, emptyText(m.txtNone, m.hasAny('no'))),
        ),
        m.exAward({ ...FILL, show: m.PageIndex('pass') }),
      ),
    ),
);
