// CommonItemUsePanel.
import { component, group, pages, text } from '../form';
import { GroupSlider } from './bars';
import { ButtonBig, ButtonSmall } from './buttons';
import { CommonWindow } from './frames';
import { ComItemIcon } from './icons';

export const CommonItemUsePanel = component('nuflpc', {
  ActType: pages(3),
  ResNeed: pages(2),
  ShowSingle: pages(2),
  barAmount: GroupSlider,
  btnGroup: group,
  btnShell: ButtonSmall,
  btnUse: ButtonBig,
  comPanel: CommonWindow,
  desStr: text,
  itemIcon: ComItemIcon,
  txtDesc: text,
  txtName: text,
  txtNeed: text,
});
