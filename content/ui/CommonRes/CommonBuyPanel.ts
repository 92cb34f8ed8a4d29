// CommonBuyPanel.
import { component, pages, text } from '../form';
import { GroupSlider } from './bars';
import { EMoneyButton } from './buttons';
import { CommonWindow } from './frames';
import { ComItemIcon } from './icons';

export const CommonBuyPanel = component('f2c7ao', {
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
});
