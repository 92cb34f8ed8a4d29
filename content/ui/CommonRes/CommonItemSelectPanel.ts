// Choose what a box gives.
import { component, dialog, list, pages, stack, text } from '../form';
import { GroupSlider } from './bars';
import { ButtonBig } from './buttons';
import { CommonWindow } from './frames';
import { ItemSelectCell } from './rows';

export const CommonItemSelectPanel = component(
  'tj0mv5',
  {
    ViewModel: pages(2),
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
      { h: 960, frame: m.comPanel },
      m.desStr_0({ at: 'center' }),
      m.lstAwards({ grow: true, rowsAt: 'center' }),
      m.desStr_1({ style: 'small', at: 'center' }),
      m.barAmount({ align: 'center', show: m.ViewModel(0) }),
      stack({ h: 80 }, m.btnUse({ show: m.ViewModel(0) }), m.btnOK({ show: m.ViewModel(1) })),
    ),
);
