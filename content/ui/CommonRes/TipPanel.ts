// Asks or tells something: the dialog of almost every confirmation.
import { component, dialog, group, mask, pages, row, stack, text } from '../form';
import { ButtonBig } from './buttons';
import { CommonWindow } from './frames';
import { CheckButton } from './tabs';

export const TipPanel = component(
  'cwg72',
  {
    Model: pages(3),
    bgMask: mask,
    commonPanel: CommonWindow,
    sureBtn: ButtonBig,
    btnYes: ButtonBig,
    btnCancel: ButtonBig,
    btnCheck: CheckButton,
    label: text,
    desStr: text,
    groupTip: group,
  },

  (m) =>
    dialog(
      { h: 500, frame: m.commonPanel, behind: m.bgMask },
      m.label({ size: 26, lines: 4, at: 'center', middle: true, grow: true, markup: true }),
      m.groupTip(
        row(
          { justify: 'center', gap: 12, h: 64, show: m.Model(3) },
          m.btnCheck({ w: 64 }),
          m.desStr({ style: 'small', w: 240 }),
        ),
      ),
      stack(
        { h: 80 },
        m.sureBtn({ show: m.Model(0, 1) }),
        row(
          { left: 0, right: 0, gap: 40, justify: 'center', show: m.Model(2, 3, 4, 5) },
          m.btnCancel(),
          m.btnYes(),
        ),
      ),
    ),
);
