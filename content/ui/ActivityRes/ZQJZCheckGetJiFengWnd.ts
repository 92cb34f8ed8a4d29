// What brings points on a day.
import { CMTitleLabel, CommonWindow } from '../CommonRes';
import { component, dialog, FILL, list, listPanel, mask, pages, picture, row, stack, text } from '../form';

/**
 * Builds a dialog with one list in which headings and lines are mixed, both made from the same
 * cell. hideTitle tells what a cell is: `title` shows the heading, `line` shows a text with a
 * number at its right. The dark ground looks at hideBg as well as at hideTitle, so that lines can
 * take turns between light and dark while headings go without it.
 */
export const ZQJZCheckGetJiFengCell = component(
  'vdfel9',
  {
    hideBg: pages('light', 'dark'),
    hideTitle: pages('title', 'line'),
    titleCell: CMTitleLabel,
    desStr_0: text,
    desStr_1: text,
  },
  (m) =>
    stack(
      { w: 572, h: 60 },
      picture('CommonRes/dark')({ ...FILL, show: [m.hideTitle('line'), m.hideBg('dark')] }),
      m.titleCell({ w: 460, show: m.hideTitle('title') }),
      row(
        { ...FILL, left: 24, right: 24, show: m.hideTitle('line') },
        m.desStr_0({ style: 'light', size: 24, grow: true }),
        m.desStr_1({ style: 'number', at: 'right', w: 150 }),
      ),
    ),
);

/**
 * The gap of 4 keeps the cells close, so that lines read as belonging to the heading above them.
 */
export const ZQJZCheckGetJiFengWnd = component(
  'nr3xi8',
  { bgMask: mask, comWindow: CommonWindow, list: list(ZQJZCheckGetJiFengCell) },
  (m) =>
    dialog(
      { h: 800, frame: m.comWindow, behind: m.bgMask },
      listPanel(m.list, { gap: 4, selection: 'none' }),
    ),
);
