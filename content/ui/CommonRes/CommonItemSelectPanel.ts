// CommonItemSelectPanel.
import { component, list, pages, text } from '../form';
import { GroupSlider } from './bars';
import { ButtonBig } from './buttons';
import { CommonWindow } from './frames';
import { ItemSelectCell } from './rows';

export const CommonItemSelectPanel = component('tj0mv5', {
  ViewModel: pages(2),
  barAmount: GroupSlider,
  btnOK: ButtonBig,
  btnUse: ButtonBig,
  comPanel: CommonWindow,
  desStr_0: text,
  desStr_1: text,
  lstAwards: list(ItemSelectCell),
});
