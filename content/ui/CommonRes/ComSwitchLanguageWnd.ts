// The choice of the language.
import { component, dialog, list, mask, row, text } from '../form';
import { ButtonBig } from './buttons';
import { CommonWindow } from './frames';
import { ComLanguageCell } from './notes';

/**
 * Puts a label over a list of languages that takes the spare height, with cancel and confirm side
 * by side below. The mask is made in place and isn't a declared part, so it has no name here as
 * bgMask has elsewhere.
 */
export const ComSwitchLanguageWnd = component(
  'g38d33',
  {
    cancelBtn: ButtonBig,
    comWindow: CommonWindow,
    curLabel: text,
    list: list(ComLanguageCell),
    sureBtn: ButtonBig,
  },

  (m) =>
    dialog(
      { h: 760, frame: m.comWindow, behind: mask() },
      m.curLabel({ style: 'heading', at: 'center' }),
      m.list({ grow: true, rowsAt: 'center' }),
      row({ gap: 40, justify: 'center' }, m.cancelBtn(), m.sureBtn),
    ),
);
