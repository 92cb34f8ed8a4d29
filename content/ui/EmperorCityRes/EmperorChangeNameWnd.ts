// Gives the realm another name.
import { ButtonSmall, CommonTabWindow } from '../CommonRes';
import { actions, component, dialog, input, mask, pages, text } from '../form';
import { sheetOfPaper } from './edicts';

/**
 * Asks for the new name on a sheet of paper, with buttons to clear and to confirm. The prompt is
 * tied to the page 'empty' of ShowPromptInfo; nothing here changes that page, so code must do it
 * as the player writes.
 */
export const EmperorChangeNameWnd = component(
  'pryj1m',
  {
    ShowPromptInfo: pages('written', 'empty'),
    bgMask: mask,
    comPanel: CommonTabWindow,
    changeBtn: ButtonSmall,
    clearBtn: ButtonSmall,
    contentPrompt: text,
    editDes: input,
    desStr: text,
  },
  (m) =>
    dialog(
      { frame: m.comPanel, behind: m.bgMask },
      m.desStr({ style: 'small', at: 'center', lines: 2, middle: true }),
      sheetOfPaper(72, m.editDes, m.contentPrompt, m.ShowPromptInfo('empty'), {}),
      actions(
        m.clearBtn({ w: 200, title: '@court.clear' }),
        m.changeBtn({ w: 200, purpose: 'yes', title: '@23135' }),
      ),
    ),
);
