// Tells where an item can be had.
import { column, component, dialog, FILL, list, mask, pages, picture, row, stack, text } from '../form';
import { CommonWindow } from './frames';
import { ComItemIcon } from './itemIcons';
import { AccessCell } from './itemRows';

/**
 * Shows one item in a head 156 high and, below it, a list of the ways to get it, which grows to
 * fill the window of 900. IsNeedModel turns txtAmount on at the page yes; name, description and
 * list don't depend on it. The name grows beside the amount's fixed 190, so a long name gives way
 * and not the number. The list keeps no selected row.
 */
export const CommonAccessPanel = component(
  'gdh42n',
  {
    IsNeedModel: pages('no', 'yes'),
    bgMask: mask,
    comPanel: CommonWindow,
    itemIcon: ComItemIcon,
    lstAccess: list(AccessCell),
    txtAmount: text,
    txtDesc: text,
    txtName: text,
  },

  (m) =>
    dialog(
      { h: 900, frame: m.comPanel, behind: m.bgMask },
      stack(
        { h: 156 },
        picture('CommonRes/row')(FILL),
        row(
          { ...FILL, left: 20, right: 20, gap: 20 },
          m.itemIcon,
          column(
            { grow: true, gap: 4, justify: 'center' },
            row(
              { gap: 10 },
              m.txtName({ style: 'heading', grow: true }),
              m.txtAmount({ style: 'heading', size: 26, at: 'right', w: 190, show: m.IsNeedModel('yes') }),
            ),
            m.txtDesc({ style: 'small', lines: 3 }),
          ),
        ),
      ),
      m.lstAccess({ grow: true, rowsAt: 'center', selection: 'none' }),
    ),
);
