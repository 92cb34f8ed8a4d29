// Buys an amount of an item.
import { column, component, dialog, pages, row, text } from '../form';
import { GroupSlider } from './bars';
import { EMoneyButton } from './buttons';
import { CommonWindow } from './frames';
import { ComItemIcon } from './itemIcons';

export const CommonBuyPanel = component(
  'f2c7ao',
  {
    SingleModel: pages(2),
    barAmount: GroupSlider,
    btnBuy: EMoneyButton,
    comPanel: CommonWindow,
    desStr: text,
    itemIcon: ComItemIcon,
    txtCost: text,
    txtLimit: text,
    txtName: text,
    txtTotalCost: text,
  },

  (m) =>
    dialog(
      { h: 560, frame: m.comPanel, gap: 16 },
      row(
        { gap: 20 },
        m.itemIcon,
        column(
          { grow: true, gap: 6 },
          m.txtName({ style: 'heading' }),
          m.desStr({ style: 'small', lines: 2 }),
          m.txtLimit({ style: 'small' }),
        ),
      ),
      m.barAmount({ align: 'center', show: m.SingleModel(0) }),
      row(
        { gap: 12, justify: 'center' },
        m.txtCost({ at: 'right', w: 240 }),
        m.txtTotalCost({ style: 'heading', w: 240 }),
      ),
      m.btnBuy({ align: 'center' }),
    ),
);
