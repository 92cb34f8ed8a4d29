// Takes a friend's code, and gives a gift for it.
import { ButtonBig, CMTitleLabel, ComItemIcon, CommonWindow } from '../CommonRes';
import { component, dialog, FILL, input, list, mask, pages, picture, stack, text } from '../form';

/**
 * Lays out a dialog whose upper half has two states, chosen by isBinding. On 'no' it shows
 * desCell_0 and the input editTitle; on 'yes' desCell_2 and the heading desStr_3 take their
 * places. Both versions of a row lie in one stack of fixed height, so a switch doesn't move what
 * stands below. The small text desStr_1 lies over the same field as the input with the same
 * margins, and also depends on ShowPromptTitle being 'empty'. The list and the button stay in both
 * states.
 */
export const AcceptInvitationWnd = component(
  'p5evpn',
  {
    ShowPromptTitle: pages('typed', 'empty'),
    isBinding: pages('no', 'yes'),
    bgMask: mask,
    comWindow: CommonWindow,
    btn: ButtonBig,
    desCell_0: CMTitleLabel,
    desCell_1: CMTitleLabel,
    desCell_2: CMTitleLabel,
    list: list(ComItemIcon),
    desStr_1: text,
    editTitle: input,
    desStr_0: text,
    desStr_2: text,
    desStr_3: text,
  },
  (m) =>
    dialog(
      { frame: m.comWindow, behind: m.bgMask },
      stack({ h: 48 }, m.desCell_0({ show: m.isBinding('no') }), m.desCell_2({ show: m.isBinding('yes') })),
      m.desStr_0({ at: 'center', lines: 2, middle: true }),
      stack(
        { h: 64 },
        picture('CommonRes/input')(FILL),
        m.desStr_1({
          style: 'small',
          at: 'center',
          ...FILL,
          left: 16,
          right: 16,
          show: [m.ShowPromptTitle('empty'), m.isBinding('no')],
        }),
        m.editTitle({ at: 'center', ...FILL, left: 16, right: 16, show: m.isBinding('no') }),
        m.desStr_3({ style: 'heading', size: 30, at: 'center', ...FILL, show: m.isBinding('yes') }),
      ),
      m.desCell_1({ align: 'center' }),
      m.desStr_2({ style: 'small', at: 'center', lines: 2, middle: true }),
      stack(
        { h: 144 },
        picture('CommonRes/dark')(FILL),
        m.list({ ...FILL, left: 16, right: 16, layout: 'row', gap: 30, rowsAt: 'center', selection: 'none' }),
      ),
      m.btn({ align: 'center', w: 240, purpose: 'main' }),
    ),
);
