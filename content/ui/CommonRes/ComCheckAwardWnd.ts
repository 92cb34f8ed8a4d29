// Rewards that wait.
import { component, dialog, list } from '../form';
import { ButtonBig } from './buttons';
import { CommonWindow } from './frames';
import { ComItemIcon } from './itemIcons';

export const ComCheckAwardWnd = component(
  'l2levx',
  {
    btn: ButtonBig,
    comWindow: CommonWindow,
    list: list(ComItemIcon),
  },

  (m) =>
    dialog(
      { h: 600, frame: m.comWindow },
      m.list({ layout: 'flow', gap: 16, grow: true, rowsAt: 'center' }),
      m.btn({ align: 'center' }),
    ),
);
