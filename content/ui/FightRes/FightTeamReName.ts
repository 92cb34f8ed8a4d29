// Names a team that is kept for battles.
import { ButtonBig, CommonWindow } from '../CommonRes';
import { component, dialog, FILL, field, input, mask, pages, stack, text } from '../form';

/**
 * Shared by the prompt and the input, so that the prompt stands where the name will be typed.
 */
const INSIDE = { ...FILL, left: 18, right: 18 } as const;

/**
 * The prompt is untouchable, so it cannot keep a touch from the input in the same place. It shows
 * on 'empty' and has to be switched to 'written' once there is a name, which may have at most 12
 * characters.
 */
export const FightTeamReName = component(
  'f9mj6p',
  {
    ShowPrompt: pages('written', 'empty'),
    bgMask: mask,
    comPanel: CommonWindow,
    nameCom: field,
    btnOK: ButtonBig,
    desStr_0: text,
    txtInput: input,
    txtBaseName: text,
    desStr_1: text,
  },
  (m) =>
    dialog(
      { frame: m.comPanel, behind: m.bgMask, gap: 16 },
      m.txtBaseName({ style: 'heading', size: 26, at: 'center' }),
      stack(
        { h: 66 },
        m.nameCom(FILL),
        m.desStr_0({ ...INSIDE, style: 'small', untouchable: true, show: m.ShowPrompt('empty') }),
        m.txtInput({ ...INSIDE, size: 26, maxChars: 12 }),
      ),
      m.desStr_1({ style: 'small', at: 'center', lines: 2 }),
      m.btnOK({ align: 'center' }),
    ),
);
