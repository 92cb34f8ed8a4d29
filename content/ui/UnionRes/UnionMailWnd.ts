// A mail to all members.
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
  spare,
  stack,
  text,
} from '../form';

const written = (h: number, box: Part): Box => stack({ h }, field(FILL), box);
const INSIDE = { ...FILL, left: 18, right: 18, top: 10, bottom: 10 } as const;

export const UnionMailWnd = component(
  'ftts1w',
  {
    ShowPromptTitle: pages(2),
    ShowPromptInfo: pages(2),
    titlePrompt: spare(text),
    contentPrompt: spare(text),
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
      written(60, m.editTitle({ ...INSIDE, maxChars: 10 })),
      m.desStr_1({ style: 'heading' }),
      written(300, m.editContent({ ...INSIDE, maxChars: 240, lines: 8 })),
      m.desStr_2({ style: 'small', at: 'center' }),
      actions(m.sendBtn({ purpose: 'main' })),
    ),
);
