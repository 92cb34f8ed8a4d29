// Asks whether the alliance's trial at the ruins shall begin.
import { ButtonBig, CommonWindow } from '../CommonRes';
import { component, dialog, FILL, group, mask, pages, row, stack, text } from '../form';

export const SNTipPanel = component(
  'qnh8ik',
  {
    BtnModel: pages('closes', 'begins'),
    bgMask: mask,
    commonPanel: CommonWindow,
    btnYes_2: ButtonBig,
    btnCancel: ButtonBig,
    btnYes: ButtonBig,
    label: text,
    groupTip: group,
  },
  (m) =>
    dialog(
      { h: 460, frame: m.commonPanel, behind: m.bgMask },
      m.groupTip(stack({ h: 200 }, m.label({ size: 26, lines: 5, at: 'center', middle: true, ...FILL }))),
      stack(
        { h: 80 },
        m.btnYes_2({ show: m.BtnModel('closes') }),
        row(
          { left: 0, right: 0, gap: 40, justify: 'center', show: m.BtnModel('begins') },
          m.btnCancel,
          m.btnYes,
        ),
      ),
    ),
);
