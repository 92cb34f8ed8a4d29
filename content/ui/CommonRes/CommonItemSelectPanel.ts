// Choose what a box gives.
import { column, component, dialog, list, pages, stack, text } from '../form';
import { GroupSlider } from './bars';
import { ButtonBig } from './buttons';
import { CommonWindow } from './frames';
import { ItemSelectCell } from './itemRows';

/**
 * Shows a list of awards in one of two ways, by ViewModel: at use there are desStr_1, the slider
 * for the amount and btnUse, at look there is btnOK alone below the list. The two buttons share
 * one box 84 high, so the place of the button stays the same.
 */
export const CommonItemSelectPanel = component(
  'tj0mv5',
  {
    ViewModel: pages('use', 'look'),
    barAmount: GroupSlider,
    btnOK: ButtonBig,
    btnUse: ButtonBig,
    comPanel: CommonWindow,
    desStr_0: text,
    desStr_1: text,
    lstAwards: list(ItemSelectCell),
  },

  (m) =>
    dialog(
      { h: 940, frame: m.comPanel },
      m.desStr_0({ at: 'center' }),
      m.lstAwards({ grow: true, rowsAt: 'center' }),
      column(
        { gap: 4, show: m.ViewModel('use') },
        m.desStr_1({ style: 'small', at: 'center' }),
        m.barAmount({ align: 'center' }),
      ),
      stack({ h: 84 }, m.btnUse({ show: m.ViewModel('use') }), m.btnOK({ show: m.ViewModel('look') })),
    ),
);
