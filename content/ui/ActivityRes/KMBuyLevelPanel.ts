// Buys levels of the king's manual, or points.
import { BtnAdd, BtnCostIcon_2, ComCostIcon, CommonWindow, NumSlider, RoundButton } from '../CommonRes';
import {
  area,
  column,
  component,
  dialog,
  FILL,
  GAP,
  list,
  loader,
  mask,
  pages,
  picture,
  row,
  SCENE,
  stack,
  text,
} from '../form';
import { KMLevelIcon } from './shared';

/**
 * Builds the window that buys levels, from the slider up. The slider sits between a minus and a
 * plus button, each choice wraps one slider with its texts, and the window lists the choices over
 * the price and the buy button. The number above the slider and its dark plate share one
 * condition, so neither shows without the other. The inner slider has a ShowTitle of its own,
 * apart from this one, and starts on its page 1.
 */
export const KMGroupSlider = component(
  'q7wakt',
  { ShowTitle: pages('yes', 'no'), btnAdd: BtnAdd, btnDel: RoundButton, slider: NumSlider, txtValue: text },
  (m) =>
    row(
      { w: 540, h: 104, gap: GAP.tight },
      m.btnDel({ align: 'end' }),
      stack(
        { grow: true, w: 200, h: 104 },
        m.slider({ ...FILL, start: { ShowTitle: 1 } }),
        picture('CommonRes/dark')({ w: 150, h: 44, top: 0, show: m.ShowTitle('yes') }),
        m.txtValue({
          style: 'number',
          size: 28,
          at: 'center',
          w: 140,
          top: 4,
          h: 36,
          show: m.ShowTitle('yes'),
        }),
      ),
      m.btnAdd({ align: 'end' }),
    ),
);

/**
 * The click area comes before the column, so the slider and its buttons lie above it and keep
 * their own touches; a tap elsewhere reaches the area. The slider fits with little to spare: 600 -
 * 52 = 548 for its 540 across, and 62 + 2 + 104 = 168 of the 174 between top and bottom.
 */
export const KMBuyLevelCell = component(
  'b7gkkp',
  {
    IsSelected: pages('no', 'yes'),
    desStr: text,
    txtDesc: text,
    clickGroup: area,
    comGroupBar: KMGroupSlider,
  },
  (m) =>
    stack(
      { w: 600, h: 200 },
      picture('CommonRes/row')(FILL),
      m.clickGroup(FILL),
      picture('CommonRes/selected')({ ...FILL, show: m.IsSelected('yes') }),
      column(
        { ...FILL, left: 26, right: 26, top: 12, bottom: 14, gap: 2 },
        row(
          { h: 62, gap: GAP.near },
          m.desStr({ style: 'heading', size: 26, w: 130 }),
          m.txtDesc({ style: 'small', at: 'right', lines: 2, middle: true, h: 60, grow: true }),
        ),
        m.comGroupBar({ align: 'center' }),
      ),
    ),
);

/**
 * The list is 412 high: two choices of 200 take 400, which leaves 12 for the gap between them. The
 * row with the total shows on the 'yes' page of hideZheKou, so set that page to bring the row up,
 * whatever the name suggests.
 */
export const KMBuyLevelPanel = component(
  'ezclkd',
  {
    hideZheKou: pages('no', 'yes'),
    bgMask: mask,
    comWindow: CommonWindow,
    adImage: loader,
    iconCurrent: KMLevelIcon,
    iconNext: KMLevelIcon,
    list: list(KMBuyLevelCell),
    btnBuy: BtnCostIcon_2,
    desStr: text,
    txtTotal: text,
    txt: text,
    costCell: ComCostIcon,
  },
  (m) =>
    dialog(
      { frame: m.comWindow, behind: m.bgMask },
      stack(
        { h: 180 },
        m.adImage({ ...FILL, ...SCENE }),
        picture('CommonRes/shade')(FILL),
        row(
          { ...FILL, justify: 'center', gap: GAP.far },
          m.iconCurrent(),
          picture('CommonRes/arrow')({ w: 48, h: 48 }),
          m.iconNext(),
        ),
      ),
      m.desStr({ style: 'body', at: 'center', lines: 2, middle: true }),
      m.list({ gap: GAP.near, h: 412, rowsAt: 'center' }),
      row(
        { h: 84, gap: GAP.near, justify: 'center' },
        row(
          { w: 250, gap: GAP.tight, justify: 'center', show: m.hideZheKou('yes') },
          m.txt({ style: 'small', w: 110, at: 'right' }),
          m.costCell({ w: 34, h: 34 }),
          m.txtTotal({ style: 'number', w: 90 }),
        ),
        m.btnBuy({ w: 260 }),
      ),
    ),
);
