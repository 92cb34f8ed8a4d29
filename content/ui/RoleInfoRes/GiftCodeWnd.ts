// Takes a gift code.
import { ButtonBig, CommonWindow } from '../CommonRes';
import { component, dialog, field, input, mask, text } from '../form';
import { entry } from './entry';

/**
 * Takes a code in a single entry and offers one button to claim what it brings. The layout just
 * places them; checking the code is left to whoever handles getBtn.
 */
export const GiftCodeWnd = component(
  'vfq3fi',
  {
    maskBg: mask,
    comPanel: CommonWindow,
    nameCom: field,
    codePrompt: text,
    txtInputCode: input,
    getBtn: ButtonBig,
  },
  (m) =>
    dialog(
      { frame: m.comPanel, behind: m.maskBg, gap: 24 },
      entry(m.nameCom, m.codePrompt, m.txtInputCode),
      m.getBtn({ align: 'center', purpose: 'yes' }),
    ),
);
