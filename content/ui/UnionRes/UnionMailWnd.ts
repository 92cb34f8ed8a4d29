// A mail to all members.
import { LONGEST } from '../../../src/protocol/supplement/numbers';
import { ButtonBig, CommonWindow } from '../CommonRes';
import {
  actions,
  type Box,
  component,
  dialog,
  FILL,
  field,
  input,
  mask,
  type Part,
  pages,
  stack,
  text,
} from '../form';

/**
 * Lays out a form for a title and a longer text, with one button to send them. Both inputs are
 * built by the same helper, which puts a prompt and an input on one backdrop of a given height: 60
 * for the title, 300 for the text. Whether a prompt shows is set from outside, through two pages
 * of its own.
 */
const written = (h: number, ...parts: Part[]): Box => stack({ h }, field(FILL), ...parts);
/**
 * The margins come after the spread so that they replace those of FILL. Prompt and input share
 * them, so the hint stands where the typing will.
 */
const INSIDE = { ...FILL, left: 18, right: 18, top: 10, bottom: 10 } as const;

/**
 * A prompt covers the same spot as its input, so it is untouchable and doesn't take the tap meant
 * for typing.
 */
export const UnionMailWnd = component(
  'ftts1w',
  {
    ShowPromptTitle: pages('no', 'yes'),
    ShowPromptInfo: pages('no', 'yes'),
    titlePrompt: text,
    contentPrompt: text,
    bgMask: mask,
    comWindow: CommonWindow,
    sendBtn: ButtonBig,
    desStr_0: text,
    desStr_1: text,
    editTitle: input,
    editContent: input,
    desStr_2: text,
  },
  (m) =>
    dialog(
      { frame: m.comWindow, behind: m.bgMask },
      m.desStr_0({ style: 'heading' }),
      written(
        60,
        m.titlePrompt({ ...INSIDE, style: 'small', untouchable: true, show: m.ShowPromptTitle('yes') }),
        m.editTitle({ ...INSIDE, maxChars: LONGEST.allianceMailTitle }),
      ),
      m.desStr_1({ style: 'heading' }),
      written(
        300,
        m.contentPrompt({
          ...INSIDE,
          style: 'small',
          lines: 3,
          untouchable: true,
          show: m.ShowPromptInfo('yes'),
        } as const),
        m.editContent({ ...INSIDE, maxChars: LONGEST.allianceMail, lines: 8 }),
      ),
      m.desStr_2({ style: 'small', at: 'center' }),
      actions(m.sendBtn({ purpose: 'main' })),
    ),
);
