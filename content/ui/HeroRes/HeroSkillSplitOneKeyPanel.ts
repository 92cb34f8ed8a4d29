// Splits all books of a kind.
import { ButtonBig, CheckButton_2, CommonWindow } from '../CommonRes';
import { component, dialog, mask, row, text } from '../form';

/**
 * The question in desStr_0 grows and so takes the height left over from the check row and the
 * buttons. btnCheck and its words, desStr_1, are separate members, placed side by side in one row.
 */
export const HeroSkillSplitOneKeyPanel = component(
  'ru6p2p',
  {
    bgMask: mask,
    commonPanel: CommonWindow,
    btnOK: ButtonBig,
    btnCancel: ButtonBig,
    btnCheck: CheckButton_2,
    desStr_0: text,
    desStr_1: text,
  },
  (m) =>
    dialog(
      { h: 440, frame: m.commonPanel, behind: m.bgMask },
      m.desStr_0({ style: 'heading', size: 26, at: 'center', lines: 2, middle: true, grow: true }),
      row({ h: 64, gap: 10, justify: 'center' }, m.btnCheck, m.desStr_1({ w: 340, align: 'center' })),
      row({ h: 80, gap: 30, justify: 'center' }, m.btnCancel(), m.btnOK),
    ),
);
