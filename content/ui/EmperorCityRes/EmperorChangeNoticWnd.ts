// What the emperor says to his people.
import { ButtonSmall, CommonTabWindow } from '../CommonRes';
import { actions, component, dialog, input, mask, pages, text } from '../form';
import { sheetOfPaper } from './edicts';

/**
 * Lets a longer text be written, four lines on a sheet of 170, with one button to confirm. The
 * prompt belongs to the page 'empty' of ShowPromptInfo, which code has to keep in step with the
 * input.
 */
export const EmperorChangeNoticWnd = component(
  'gg9rf2k',
  {
    ShowPromptInfo: pages('written', 'empty'),
    bgMask: mask,
    comPanel: CommonTabWindow,
    changeBtn: ButtonSmall,
    contentPrompt: text,
    editDes: input,
    desStr: text,
  },
  (m) =>
    dialog(
      { frame: m.comPanel, behind: m.bgMask },
      m.desStr({ style: 'small', at: 'center', lines: 2, middle: true }),
      sheetOfPaper(170, m.editDes, m.contentPrompt, m.ShowPromptInfo('empty'), { lines: 4 }),
      actions(m.changeBtn({ w: 200, purpose: 'yes', title: '@23135' })),
    ),
);
