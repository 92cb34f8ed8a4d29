// Tells where an item can be had.
import { column, component, dialog, list, mask, pages, picture, row, text } from '../form';
import { CommonWindow } from './frames';
import { ComItemIcon } from './itemIcons';
import { AccessCell } from './rows';

export const CommonAccessPanel = component(
  'gdh42n',
  {
    IsNeedModel: pages(2),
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
      { h: 920, frame: m.comPanel, behind: m.bgMask },
      row(
        { gap: 20 },
        m.itemIcon,
        column(
          { grow: true, gap: 6 },
          m.txtName({ style: 'heading' }),
          m.txtAmount({ show: m.IsNeedModel(0, 1) }),
          m.txtDesc({ style: 'small', lines: 2 }),
        ),
      ),
      picture('CommonRes/divider')({ h: 12 }),
      m.lstAccess({ grow: true, rowsAt: 'center' }),
    ),
);
