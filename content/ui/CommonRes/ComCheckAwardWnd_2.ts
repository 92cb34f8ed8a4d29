// Rewards that wait for something to be done.
import { component, dialog, list, pages, stack, text } from '../form';
import { ButtonBig } from './buttons';
import { CommonWindow } from './frames';
import { ComItemIcon } from './itemIcons';

export const ComCheckAwardWnd_2 = component(
  'zl0ee6',
  {
    btnType: pages(4),
    btn: ButtonBig,
    comWindow: CommonWindow,
    desStr: text,
    getBtn: ButtonBig,
    list: list(ComItemIcon),
  },

  (m) =>
    dialog(
      { h: 640, frame: m.comWindow },
      m.desStr({ lines: 2, at: 'center' }),
      m.list({ layout: 'flow', gap: 16, grow: true, rowsAt: 'center' }),
      stack(
        { h: 80 },
        m.btn({ show: m.btnType(0) }),
        m.getBtn({ start: { ButtonColor: 3 }, show: m.btnType(1) }),
      ),
    ),
);
