// A piece of the alliance's land, and how to give it up.
import { ButtonSmall, CommonWindow } from '../CommonRes';
import { actions, column, component, dialog, GAP, loader, mask, row, text } from '../form';

/**
 * Shows one building with its cost, and a button in the danger style below. The cell's picture is
 * fixed at 180 by 130, and the text column takes the rest of the 600.
 */
export const CheckUnionBaoLeiCell = component(
  'p3682a',
  { loadIcon: loader, unionNameStr: text, costDesStr: text, costValue: text },
  (m) =>
    row(
      { w: 600, h: 150, gap: GAP.far },
      m.loadIcon({ w: 180, h: 130 }),
      column(
        { grow: true, gap: GAP.tight, justify: 'center' },
        m.unionNameStr({ style: 'heading' }),
        m.costDesStr({ lines: 2 }),
        m.costValue,
      ),
    ),
);

/**
 * The cell is a single fixed part, not a list, so the window shows one building at a time and has
 * to be filled again for another.
 */
export const CheckUnionBaoLeiWnd = component(
  'p36828',
  { bgMask: mask, comWindow: CommonWindow, checkUnionBuildCell: CheckUnionBaoLeiCell, delBtn: ButtonSmall },
  (m) =>
    dialog(
      { frame: m.comWindow, behind: m.bgMask },
      m.checkUnionBuildCell,
      actions(m.delBtn({ purpose: 'danger' })),
    ),
);
