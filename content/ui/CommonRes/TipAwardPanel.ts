// Shows a list of rewards.
import { component, dialog, list, mask } from '../form';
import { ButtonBig } from './buttons';
import { CommonWindow } from './frames';
import { ComAwardLine } from './rows';

export const TipAwardPanel = component(
  'n9on3c',
  {
    bgMask: mask,
    commonPanel: CommonWindow,
    btnOK: ButtonBig,
    lstAwards: list(ComAwardLine),
  },

  (m) =>
    dialog(
      { h: 720, frame: m.commonPanel, behind: m.bgMask },
      m.lstAwards({ grow: true, rowsAt: 'center' }),
      m.btnOK({ align: 'center' }),
    ),
);
