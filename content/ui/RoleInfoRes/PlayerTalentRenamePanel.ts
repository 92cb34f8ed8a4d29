// Names a plan of talents.
import { ButtonBig, CommonWindow } from '../CommonRes';
import { actions, component, dialog, FILL, field, input, mask, pages, stack, text } from '../form';

/**
 * Asks for a plan's new name, at most 12 characters, and confirms it with one button. The input
 * lies over its field with 18 free at both sides, so the text stays clear of the frame.
 */
export const PlayerTalentRenamePanel = component(
  'r0szeu',
  {
    ShowPrompt: pages(2),
    bgMask: mask,
    comPanel: CommonWindow,
    nameCom: field,
    btnOK: ButtonBig,
    txtPrompt: text,
    txtInput: input,
  },
  (m) =>
    dialog(
      { frame: m.comPanel, behind: m.bgMask, gap: 24 },
      m.txtPrompt({ style: 'small', at: 'center' }),
      stack({ h: 66 }, m.nameCom(FILL), m.txtInput({ ...FILL, left: 18, right: 18, size: 26, maxChars: 12 })),
      actions(m.btnOK),
    ),
);
