// How the alliance's fights have ended.
import { CommonWindow, ComPlayerHeadIcon } from '../CommonRes';
import {
  button,
  column,
  component,
  dialog,
  emptyText,
  FILL,
  GAP,
  list,
  listPanel,
  mask,
  pages,
  picture,
  row,
  stack,
  text,
} from '../form';

/**
 * Lists fights as rows with one side at the left, the other at the right, and the result between
 * them. The result is a button type that holds two pictures on the same spot, of which its page
 * resultType shows one. Both pictures fill the button, so they follow when a row places it at 76
 * instead of its own 88. The window sets three headings over the list and uses hasAny to show a
 * text when there is nothing to list.
 */
export const BtnFightResult = button('bwwsdj', { resultType: pages('won', 'lost') }, (m) =>
  stack(
    { w: 88, h: 88 },
    picture('UnionRes/won')({ ...FILL, show: m.resultType('won') }),
    picture('UnionRes/lost')({ ...FILL, show: m.resultType('lost') }),
  ),
);

/**
 * Both name columns start at 120 and grow alike, which keeps the result in the middle. Inside the
 * insets there are 612 - 32 = 580; the heads, the result and the two columns need 80 + 80 + 76 +
 * 240 = 476, so 104 remain for four gaps and the growth. Names may run to three lines, hence the
 * height of 78.
 */
export const UnionFightListCell = component(
  'bwws2g',
  {
    woFangHeadIR: ComPlayerHeadIcon,
    diFangHeadIR: ComPlayerHeadIcon,
    resultIconIR: BtnFightResult,
    woFangDaiHaoStr: text,
    woFangNameStr: text,
    diFangDaiHaoStr: text,
    diFangNameStr: text,
  },
  (m) =>
    stack(
      { w: 612, h: 124 },
      picture('CommonRes/row')(FILL),
      row(
        { ...FILL, left: 16, right: 16, gap: GAP.tight },
        m.woFangHeadIR({ w: 80, h: 80 }),
        column(
          { grow: true, w: 120, justify: 'center' },
          m.woFangDaiHaoStr({ style: 'small' }),
          m.woFangNameStr({ style: 'heading', size: 22, lines: 3, h: 78 }),
        ),
        m.resultIconIR({ w: 76, h: 76 }),
        column(
          { grow: true, w: 120, justify: 'center' },
          m.diFangDaiHaoStr({ style: 'small', at: 'right' }),
          m.diFangNameStr({ style: 'heading', size: 22, lines: 3, h: 78, at: 'right' }),
        ),
        m.diFangHeadIR({ w: 80, h: 80 }),
      ),
    ),
);

/**
 * The outer headings start at 100 and grow alike, so the middle one stays centred above the
 * results. The insets leave 720 - 38 - 38 = 644, which holds rows of 612 with 32 over; wider rows
 * would need a wider dialog or smaller insets.
 */
export const UnionFightListWnd = component(
  'bwws2c',
  {
    hasAny: pages('no', 'yes'),
    bgMask: mask,
    comWindow: CommonWindow,
    list: list(UnionFightListCell),
    des_0: text,
    des_1: text,
    des_2: text,
    txtNone: text,
  },
  (m) =>
    dialog(
      {
        w: 720,
        h: 980,
        frame: m.comWindow,
        behind: m.bgMask,
        inside: { left: 38, right: 38, top: 92, bottom: 44 },
      },
      row(
        { h: 36 },
        m.des_0({ style: 'heading', size: 24, w: 100, grow: true }),
        m.des_1({ style: 'heading', size: 24, w: 140, at: 'center' }),
        m.des_2({ style: 'heading', size: 24, w: 100, grow: true, at: 'right' }),
      ),
      listPanel(m.list, { left: 8, right: 8 }, emptyText(m.txtNone, m.hasAny('no'))),
    ),
);
