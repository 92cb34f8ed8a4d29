// An activity of the calendar: when it begins, what it's about, and what it gives.
import { ComItemIcon, CommonWindow } from '../CommonRes';
import { component, dialog, FILL, list, picture, stack, text } from '../form';

/**
 * The texts stand one below the other and the gifts close the window. The list is 112 high on a
 * strip of 150, and `rowsAt` keeps a few icons in the middle of the strip rather than at its left
 * end. Nothing can be chosen in it, since `selection` is `none`.
 */
export const CheckCalendarInfoWnd = component(
  'nhi2sa',
  {
    comWindow: CommonWindow,
    nameStr: text,
    desStr_1: text,
    desStr_2: text,
    desStr_3: text,
    list: list(ComItemIcon),
  },
  (m) =>
    dialog(
      { frame: m.comWindow },
      m.nameStr({ style: 'heading', at: 'center' }),
      m.desStr_1({ at: 'center' }),
      m.desStr_2({ lines: 5, at: 'center', middle: true }),
      m.desStr_3({ style: 'heading', size: 24, at: 'center' }),
      stack(
        { h: 150 },
        picture('CommonRes/nightPanel')(FILL),
        m.list({ left: 14, right: 14, h: 112, layout: 'row', gap: 12, rowsAt: 'center', selection: 'none' }),
      ),
    ),
);
