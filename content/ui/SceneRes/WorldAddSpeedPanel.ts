// WorldAddSpeedPanel and the parts that only it uses.
import { ButtonBig, ComItemIcon, CommGreenBar, CommonWindow, EMoneyButton } from '../CommonRes';
import { component, list, mask, pages, text } from '../form';

export const WorldSpeedItem = component('hndbgn', {
  IsCanUse: pages(2),
  itemIcon: ComItemIcon,
  txtName: text,
  txtDesc: text,
  btnUse: ButtonBig,
  btnBuy: EMoneyButton,
});

export const WorldAddSpeedPanel = component('kvthyu', {
  CSModel: pages(2),
  bgMask: mask,
  comPanel: CommonWindow,
  txtInfo: text,
  timeBar: CommGreenBar,
  lstItems: list(WorldSpeedItem),
});
