// ComEquipAppraisalPanel.
import { component, loader, pages, text } from '../form';
import { GroupSlider } from './bars';
import { ButtonBig, ButtonSmall } from './buttons';
import { CommonWindow } from './frames';
import { ComItemIcon } from './itemIcons';

export const ComEquipAppraisalPanel = component('qlk76a', {
  IsComplete: pages(2),
  barAmount: GroupSlider,
  bgLoader: loader,
  btnJump: ButtonSmall,
  btnOK: ButtonBig,
  comWindow: CommonWindow,
  itemIcon: ComItemIcon,
  txtDesc: text,
  txtTip: text,
});
