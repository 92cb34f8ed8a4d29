// The wheel of fortune: twelve prizes in a ring, and a bar of boxes that open after so many turns.
import { CloseButton, ComItemIcon, CommGreenBar, ComRedDot, ItemCostButton, RuleButton } from '../CommonRes';
import {
  type Box,
  button,
  column,
  component,
  FILL,
  GAP,
  list,
  loader,
  mask,
  movie,
  type Part,
  pages,
  picture,
  place,
  SCENE,
  selected,
  stack,
  text,
} from '../form';

/**
 * Builds the wheel from small cells: tabs at the top, twelve prizes in a square ring around two
 * buttons, and four boxes along a progress bar. The positions of prizes and boxes are computed
 * from tables, in which an index must mean the same member as in the list beside it. The cells
 * only switch pictures by their pages; the states come from outside.
 */
export const BigWheelTabBtnCell = button(
  'ezbj14ys2',
  { ShowRedDot: pages('off', 'on'), desStr_2: text, desStr_1: text, redDot: ComRedDot },
  (m) => {
    // Both labels get the same place and style, and the button's own selection shows one of them.
    // They are separate fields, so a tab's name has to be set in both.
    const name = { style: 'button', size: 24, at: 'center', ...FILL, left: 12, right: 12 } as const;
    return stack(
      { w: 300, h: 66 },
      picture('CommonRes/tabOff')({ ...FILL, show: selected('no') }),
      picture('CommonRes/tabOn')({ ...FILL, show: selected('yes') }),
      m.desStr_1({ ...name, show: selected('no') }),
      m.desStr_2({ ...name, show: selected('yes') }),
      m.redDot({ right: 0, top: -4, show: m.ShowRedDot('on') }),
    );
  },
  { button: { mode: 'radio' } },
);

/**
 * The three states exclude each other: 'ready' adds the glow, 'taken' the tick, and 'locked' shows
 * the bare box.
 */
export const BigWheelBoxCell = component(
  'l3we14yrn',
  { getState: pages('locked', 'ready', 'taken'), loadBox: loader, desStr: text, t0: movie },
  (m) => {
    // Kept in a constant because it is used twice, as a child of the stack and as the target of
    // t0, which fades its alpha from 0.3 to 1. Building it again for t0 would animate a picture
    // that is not on the screen.
    const glow = picture('CommonRes/glow')({ top: 0, w: 92, h: 92, show: m.getState('ready') });
    return stack(
      { w: 92, h: 122 },
      glow,
      m.loadBox({ w: 78, h: 78, top: 6, url: 'bigWheelBox_png' }),
      picture('CommonRes/checkOn')({ w: 40, h: 40, top: 30, show: m.getState('taken') }),
      m.desStr({ style: 'light', at: 'center', left: -10, right: -10, bottom: 0 }),
      m.t0({ box: glow, property: 'alpha', at: 0, lasts: 700, from: 0.3, to: 1 }),
    );
  },
);

/**
 * The side of a prize cell. The ring's step and its outer size are derived from it.
 */
const SLOT = 120;

/**
 * The item is 104 wide in a cell of 120, which leaves 8 around it for the frames. The frame of the
 * chosen prize comes after the item, so it is drawn over it.
 */
export const BigWheelItemCell = component(
  'l3we1n',
  {
    isChoose: pages('no', 'yes'),
    itemBg: pages('common', 'first'),
    showArmture: pages('no', 'yes'),
    loadAnimature: place,
    itemCell: ComItemIcon,
    loadIcon: loader,
  },
  (m) =>
    stack(
      { w: SLOT, h: SLOT },
      m.loadIcon(FILL),
      picture('CommonRes/glow')({ ...FILL, show: m.itemBg('first') }),
      m.itemCell({ w: 104, h: 104 }),
      picture('CommonRes/selected')({ ...FILL, show: m.isChoose('yes') }),
      m.loadAnimature({ ...FILL, show: m.showArmture('yes') }),
    ),
);

/** Around a square, clockwise from the corner: four at the top, two at each side, four below. */
const RING: readonly (readonly [column: number, row: number])[] = [
  ...[0, 1, 2, 3].map((x) => [x, 0] as const),
  ...[1, 2].map((y) => [3, y] as const),
  ...[3, 2, 1, 0].map((x) => [x, 3] as const),
  ...[2, 1].map((y) => [0, y] as const),
];
/**
 * From one cell's edge to the next one's: 120 for the cell and 20 between them.
 */
const STEP = SLOT + 20;

/**
 * The members have to stay in the order of the ring, because their places come from their order
 * and not from the numbers in their names.
 */
export const BigWheelItemGroupCell = component(
  'l3we14yrp',
  {
    item_0: BigWheelItemCell,
    item_1: BigWheelItemCell,
    item_2: BigWheelItemCell,
    item_3: BigWheelItemCell,
    item_4: BigWheelItemCell,
    item_5: BigWheelItemCell,
    item_6: BigWheelItemCell,
    item_7: BigWheelItemCell,
    item_8: BigWheelItemCell,
    item_9: BigWheelItemCell,
    item_10: BigWheelItemCell,
    item_11: BigWheelItemCell,
  },
  (m) => {
    // Object.values keeps the order in which such keys were added, so item_10 follows item_9 and
    // is not sorted after item_1. It takes every member, so one that is not a prize would also get
    // a place in the ring.
    const items = Object.values(m) as ((options: object) => Part)[];
    // Item i stands at RING[i]: item 3 at column 3, row 0, so left 420 and top 0; item 6 in the
    // opposite corner at 420, 420; item 11 at 0, 140. A thirteenth would fall back to 0, 0 and
    // cover item 0.
    const slots = items.map((item, i) => {
      const [x, y] = RING[i] ?? [0, 0];
      return item({ left: x * STEP, top: y * STEP });
    });
    // Three steps and one cell make 540, as no gap follows the last cell. The hole in the middle
    // is 300 wide, room enough for the buttons' column of 220 by 186.
    return stack({ w: 3 * STEP + SLOT, h: 3 * STEP + SLOT }, ...slots);
  },
);

/** Where the boxes stand on the bar. */
const PLACES = [0.177, 0.45, 0.715, 1];
/**
 * The length of the progress bar, of which PLACES holds fractions.
 */
const BAR = 560;
/**
 * Has to equal the width of BigWheelBoxCell, since half of it is taken off to centre a box on its
 * mark.
 */
const BOX = 92;

export const BigWheelWnd = component(
  'yee814yrm',
  {
    bgMask: mask,
    loadMaxBg: loader,
    loadDesIcon: loader,
    loadTitle: loader,
    loadMinBg: loader,
    ruleBtn: RuleButton,
    progressBar: CommGreenBar,
    itemGroupCell: BigWheelItemGroupCell,
    btnOne: ItemCostButton,
    btnOneKey: ItemCostButton,
    closeBtn: CloseButton,
    boxCell_3: BigWheelBoxCell,
    boxCell_2: BigWheelBoxCell,
    boxCell_1: BigWheelBoxCell,
    boxCell_0: BigWheelBoxCell,
    tabList: list(BigWheelTabBtnCell),
    timeDes: text,
    timeDes_2: text,
    desStr_2: text,
  },
  (m) => {
    // Declared from 3 down to 0, but listed upwards here so that box i meets PLACES[i].
    const boxes = [m.boxCell_0, m.boxCell_1, m.boxCell_2, m.boxCell_3];
    const wheel: Box = stack(
      { h: 568 },
      m.loadMinBg({ w: 568, h: 568 }),
      m.itemGroupCell(),
      column(
        { w: 220, h: 186, gap: GAP.near, justify: 'center' },
        m.btnOne({ align: 'center' }),
        m.btnOneKey({ align: 'center' }),
      ),
    );
    // The 20 is the bar's own left edge, so a box's centre falls on its fraction of the bar. Box 0
    // gets 20 + 99.12 - 46 = 73.12, rounded to 73; box 3 gets 534, with its centre at 580, the
    // bar's end.
    const turns: Box = stack(
      { h: 166 },
      m.desStr_2({ style: 'number', at: 'center', top: 0, left: 0, right: 0 }),
      m.progressBar({ left: 20, w: BAR, top: 76 }),
      ...boxes.map((box, i) => box({ left: Math.round(20 + BAR * (PLACES[i] ?? 1) - BOX / 2), top: 42 })),
    );
    // The lower column is 1130 - 290 - 24 = 816 high, and tabs, wheel and bar take 72 + 568 + 166
    // = 806 of it, so making one of them taller needs room from elsewhere.
    return stack(
      { w: 750, h: 1334 },
      m.bgMask,
      stack(
        { w: 700, h: 1130 },
        picture('CommonRes/nightPanel')({ ...FILL, top: 30 }),
        m.loadMaxBg({ left: 14, right: 14, top: 44, h: 230, ...SCENE }),
        m.loadDesIcon({ left: 36, top: 84, w: 110, h: 110 }),
        column(
          { left: 160, top: 92, w: 330, gap: GAP.tight },
          m.timeDes({ style: 'number', size: 26 }),
          m.timeDes_2({ style: 'light' }),
        ),
        m.ruleBtn({ right: 30, top: 196 }),
        m.loadTitle({ w: 480, h: 76, top: 0 }),
        text({ text: '@activity.wheel', style: 'title', at: 'center', w: 360, top: 16 }),
        m.closeBtn({ right: -6, top: 8 }),
        column(
          { left: 40, right: 40, top: 290, bottom: 24, gap: GAP.near },
          m.tabList({ layout: 'row', h: 72, gap: GAP.near }),
          wheel,
          turns,
        ),
      ),
    );
  },
);
