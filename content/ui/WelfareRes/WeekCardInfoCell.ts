// The week card and the month card: what each brings, and the button that buys it or claims the day's gift.
import { ButtonBig, ComRedDot } from '../CommonRes';
import {
  column,
  component,
  FILL,
  GAP,
  inPanel,
  list,
  loader,
  pages,
  picture,
  row,
  spare,
  stack,
  text,
} from '../form';
import { PAGE, WeekDesCell } from './shared';

/**
 * The list of privileges starts at 210, beyond the icon that ends at 16 + 170 = 186. It's 208 - 16
 * - 12 = 180 high, enough for four rows of WeekDesCell: 4 * 36 + 3 * 6 = 162. The six spare
 * pictures aren't placed.
 */
export const WeekCardInfoCell = component(
  'jxws12',
  {
    loadName: spare(loader),
    loadDesBg: spare(loader),
    loadValue: spare(loader),
    costCell_0: spare(loader),
    costCell_1: spare(loader),
    costCell_2: spare(loader),
    ShowRedDot: pages('off', 'on'),
    loadIcon: loader,
    txtName: text,
    buyBtn: ButtonBig,
    redDot: ComRedDot,
    list: list(WeekDesCell),
    allValueDes: text,
    allValue: text,
    firstValue: text,
    firstValueDes: text,
    dayValue: text,
    dayValueDes: text,
    desStr: text,
  },
  (m) => {
    // A name above its amount. The type of allValue serves for all six arguments, as each of them
    // is declared as text. Equal width and growth keep the three columns alike.
    const value = (name: typeof m.allValue, amount: typeof m.allValue) =>
      column(
        { w: 120, grow: true, justify: 'center', gap: 2 },
        name({ style: 'light', at: 'center' }),
        amount({ style: 'number', size: 26, at: 'center' }),
      );
    // The blocks are placed by hand, one below the other: they end at 72, 290 and 384, and the
    // button starts at 490 - 12 - 80 = 398. Making one higher means moving those after it. The red
    // dot shares a box with the button so that it stays at the button's corner.
    return stack(
      { w: 660, h: 490 },
      picture('CommonRes/row')(FILL),
      row(
        { left: 22, right: 22, top: 16, h: 56, gap: GAP.near },
        m.txtName({ style: 'heading', size: 34, w: 260 }),
        m.desStr({ style: 'small', at: 'right', grow: true }),
      ),
      stack(
        { left: 18, right: 18, top: 82, h: 208 },
        picture('CommonRes/rowDark')(FILL),
        m.loadIcon({ left: 16, w: 170, h: 170 }),
        m.list({ left: 210, right: 14, top: 16, bottom: 12, gap: 6, selection: 'none' }),
      ),
      stack(
        { left: 18, right: 18, top: 300, h: 84 },
        picture('CommonRes/rowDark')(FILL),
        row(
          { ...FILL, left: 12, right: 12 },
          value(m.allValueDes, m.allValue),
          value(m.firstValueDes, m.firstValue),
          value(m.dayValueDes, m.dayValue),
        ),
      ),
      stack(
        { w: 360, h: 80, bottom: 12 },
        m.buyBtn({ ...FILL, purpose: 'pay' }),
        m.redDot({ right: -6, top: -6, show: m.ShowRedDot('on') }),
      ),
    );
  },
);

/**
 * Two cards with their gap take 2 * 490 + 16 = 996 of the page's 1080; more than two don't fit at
 * once.
 */
export const WeekCardCell = component('r7mu2', { list: list(WeekCardInfoCell) }, (m) =>
  stack(PAGE, picture('CommonRes/nightPanel')(FILL), inPanel(m.list, { gap: 16, selection: 'none' })),
);
