// What the posts add, before and after they were filled.
import { ButtonBig, ComAttrCell_4, CommonWindow } from '../CommonRes';
import { component, dialog, list, mask } from '../form';

export const OneKeyAppointWnd = component(
  'x8o8j',
  { bgMask: mask, comPanel: CommonWindow, closeBtn: ButtonBig, list: list(ComAttrCell_4) },
  (m) =>
    dialog(
      { h: 940, frame: m.comPanel, behind: m.bgMask },
      m.list({ grow: true, gap: 16, selection: 'none' }),
      m.closeBtn({ align: 'center' }),
    ),
);
