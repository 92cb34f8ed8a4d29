// Which post may do what.
import { CommonWindow } from '../CommonRes';
import {
  type Box,
  component,
  dialog,
  FILL,
  list,
  listPanel,
  loader,
  mask,
  type Part,
  picture,
  row,
  stack,
  text,
} from '../form';

/**
 * Draws a table with a heading line and one row for each permission, where a sign stands under
 * every post that has it. Heading and rows go through the same helper with the same widths: 20 of
 * margin, 162 for the first column, five times 90 and 8 at the right make exactly 640.
 */
const W = 640;
const FIRST = 162;
const COLUMN = { w: 90, at: 'center' } as const;

const inRow = (first: Part, ...others: Part[]): Box =>
  row({ ...FILL, left: 20, right: 8, bottom: 8 }, first, ...others);
/**
 * The sign is 40 wide, so this box keeps the full width of the column around it.
 */
const tick = (name: Part): Box => stack({ w: COLUMN.w, h: 48 }, name);
const sign = { w: 40, h: 40, url: 'ui://CommonRes/checkOn' } as const;

/**
 * The order ties signs to posts: icon_0 stands under des_1, and icon_4 under des_5.
 */
const FLAGS = { icon_0: loader, icon_1: loader, icon_2: loader, icon_3: loader, icon_4: loader } as const;

export const UnionPermissionsCell = component('jc7d1o', { desStr: text, ...FLAGS }, (m) =>
  stack(
    { w: W, h: 76 },
    picture('CommonRes/row')(FILL),
    inRow(
      m.desStr({ style: 'small', lines: 2, middle: true, w: FIRST }),
      ...[m.icon_0, m.icon_1, m.icon_2, m.icon_3, m.icon_4].map((icon) => tick(icon(sign))),
    ),
  ),
);

export const UnionPermissionsWnd = component(
  'jc7d1n',
  {
    bgMask: mask,
    comWindow: CommonWindow,
    list: list(UnionPermissionsCell),
    des_0: text,
    des_1: text,
    des_2: text,
    des_3: text,
    des_4: text,
    des_5: text,
  },
  (m) =>
    dialog(
      {
        w: 736,
        h: 980,
        frame: m.comWindow,
        behind: m.bgMask,
        inside: { left: 36, right: 36, top: 92, bottom: 44 },
      },
      stack(
        { h: 44 },
        inRow(
          m.des_0({ style: 'heading', size: 22, w: FIRST }),
          ...[m.des_1, m.des_2, m.des_3, m.des_4, m.des_5].map((post) =>
            post({ ...COLUMN, style: 'heading', size: 22 }),
          ),
        ),
      ),
      listPanel(m.list, { left: 8, right: 8 }),
    ),
);
