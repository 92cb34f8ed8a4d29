// The player's last fights in the arena.

import { CloseButton } from '../CommonRes';
import { component, FILL, list, mask, picture, richText, SCREEN, stack, text } from '../form';

/**
 * Shows a list of fight reports in a framed panel over a mask. A report is a single rich text, so
 * its parts can differ in style without fields of their own; the insets leave it 550 by 86 for up
 * to three lines.
 */
export const ArenaRecordCell = component('r6hld', { desStr: richText }, ({ desStr }) =>
  stack(
    { w: 590, h: 110 },
    picture('CommonRes/row')(FILL),
    desStr({ ...FILL, left: 20, right: 20, top: 10, bottom: 14, lines: 3, middle: true }),
  ),
);

/**
 * The inner width matches the cell: 690 - 2 * 36 - 2 * 14 = 590. noDateStr lies over the list and
 * depends on no page, so the layout itself does not switch it.
 */
export const ArenaRecordWnd = component(
  'eisn5',
  { bgMask: mask, closeBtn: CloseButton, list: list(ArenaRecordCell), titleStr: text, noDateStr: text },
  (m) =>
    stack(
      SCREEN,
      m.bgMask,
      stack(
        { w: 690, h: 980 },
        picture('CommonRes/panel')({ ...FILL, top: 24 }),
        picture('CommonRes/title')({ w: 440, top: 0, h: 72 }),
        m.titleStr({ style: 'title', at: 'center', w: 300, top: 14 }),
        m.closeBtn({ right: -6, top: 6 }),
        stack(
          { left: 36, right: 36, top: 92, bottom: 44 },
          picture('CommonRes/nightPanel')(FILL),
          m.list({ ...FILL, left: 14, right: 14, top: 16, bottom: 16, rowsAt: 'center', selection: 'none' }),
          m.noDateStr({
            style: 'light',
            size: 26,
            at: 'center',
            lines: 2,
            middle: true,
            ...FILL,
            left: 40,
            right: 40,
          }),
        ),
      ),
    ),
);
