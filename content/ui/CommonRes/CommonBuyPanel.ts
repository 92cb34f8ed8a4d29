// Buys an amount of an item.
import { column, component, dialog, FILL, pages, picture, row, stack, text } from '../form';
import { GroupSlider } from './bars';
import { CommonWindow } from './frames';
import { ComItemIcon } from './itemIcons';
import { EMoneyButton } from './priceButtons';

/**
 * Lays out a purchase: the item with its price and limit, then the amount, the total and the
 * button that buys. SingleModel decides whether an amount can be chosen: at the page amount desStr
 * and the slider barAmount show, at single both are gone. The total and btnBuy stay on both pages,
 * so they have to be filled in either case. The dialog is given no height of its own.
 */
export const CommonBuyPanel = component(
  'f2c7ao',
  {
    SingleModel: pages('amount', 'single'),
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
      { frame: m.comPanel, gap: 16 },
      stack(
        { h: 136 },
        picture('CommonRes/row')(FILL),
        row(
          { ...FILL, left: 20, right: 20, gap: 20 },
          m.itemIcon,
          column(
            { grow: true, gap: 6, justify: 'center' },
            m.txtName({ style: 'heading' }),
            m.txtCost({ style: 'body' }),
            m.txtLimit({ style: 'small' }),
          ),
        ),
      ),
      m.desStr({ at: 'center', show: m.SingleModel('amount') }),
      m.barAmount({ align: 'center', show: m.SingleModel('amount') }),
      m.txtTotalCost({ style: 'heading', at: 'center' }),
      m.btnBuy({ align: 'center', w: 260 }),
    ),
);
