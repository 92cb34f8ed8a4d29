// What the tasks of a famous city bring all members, round by round.
import { ComAwardIcon, CommonWindow } from '../CommonRes';
import { component, dialog, FILL, list, listPanel, mask, picture, row, stack, text } from '../form';

/**
 * Lists tasks, each with a title, a count and a row of awards. The cell places its awards from 60
 * to 172 within its height of 190, clear of the title row, which ends at 52.
 */
export const MCTaskExtendCell = component(
  'df18nq',
  { txtTitle: text, txtCount: text, lstAward: list(ComAwardIcon) },
  (m) =>
    stack(
      { w: 570, h: 190 },
      picture('CommonRes/row')(FILL),
      row(
        { left: 20, right: 20, top: 12, h: 40, gap: 12 },
        m.txtTitle({ style: 'heading', size: 24, grow: true }),
        m.txtCount({ style: 'heading', size: 24, at: 'right', w: 100 }),
      ),
      m.lstAward({ left: 20, right: 20, top: 60, h: 112, layout: 'row', gap: 16, selection: 'none' }),
    ),
);

/**
 * The fixed height of 980 leaves the list whatever the description of 60 does not use.
 */
export const MCTaskExtendPanel = component(
  'df18nn',
  { bgMask: mask, comWindow: CommonWindow, lstTask: list(MCTaskExtendCell), txtDesc: text },
  (m) =>
    dialog(
      { h: 980, frame: m.comWindow, behind: m.bgMask },
      m.txtDesc({ style: 'small', at: 'center', lines: 2, middle: true, h: 60 }),
      listPanel(m.lstTask),
    ),
);
