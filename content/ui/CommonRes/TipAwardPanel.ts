// Shows a list of rewards.
import { component, dialog, FILL, list, mask, picture, stack } from '../form';
import { ComAwardLine } from './awardRows';
import { ButtonBig } from './buttons';
import { CommonWindow } from './frames';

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
      stack(
        { grow: true, h: 400 },
        picture('CommonRes/dark')(FILL),
        m.lstAwards({ ...FILL, top: 14, bottom: 8, rowsAt: 'center', selection: 'none' }),
      ),
      m.btnOK({ align: 'center' }),
    ),
);
