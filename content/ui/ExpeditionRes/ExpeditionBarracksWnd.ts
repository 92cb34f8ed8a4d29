// The camp's soldiers: how many are there, when the others are back, and recruits who come at once.
import { ButtonBig, CommGreenBar, CommonWindow } from '../CommonRes';
import { actions, component, dialog, loader, mask, row, text } from '../form';

/**
 * A dialog that goes down from a picture to a progress text, its bar, a time and a centred row
 * with icon, label and number. In that row the label has a fixed 300 and two lines, so a longer
 * translation wraps and leaves the number where it is; with both gaps the row takes 492.
 */
export const ExpeditionBarracksWnd = component(
  'noz035',
  {
    bgMask: mask,
    comWindow: CommonWindow,
    useBtn: ButtonBig,
    progressBar: CommGreenBar,
    hasNumNameStr: text,
    hasNumStr: text,
    jinduStr: text,
    loadBg: loader,
    loadIcon: loader,
    timeStr: text,
  },
  (m) =>
    dialog(
      { frame: m.comWindow, behind: m.bgMask },
      m.loadBg({ w: 602, h: 230 }),
      m.jinduStr({ style: 'heading', at: 'center' }),
      m.progressBar({ h: 36 }),
      m.timeStr({ at: 'center' }),
      row(
        { h: 60, gap: 10, justify: 'center' },
        m.loadIcon({ w: 52, h: 52 }),
        m.hasNumNameStr({ w: 300, lines: 2, middle: true }),
        m.hasNumStr({ style: 'heading', size: 26, w: 120 }),
      ),
      actions(m.useBtn({ purpose: 'main' })),
    ),
);
