// ComMyAuctionWnd.
import { component, text } from '../form';
import { BtnNext_2, ButtonSmall } from './buttons';
import { CommonWindow } from './frames';
import { ComItemIcon } from './itemIcons';
import { ComCostIcon } from './labels';

export const ComMyAuctionWnd = component('mzz4wx', {
  auctionBtn: ButtonSmall,
  auctionMoney: text,
  comWindow: CommonWindow,
  costIcon_1: ComCostIcon,
  costIcon_2: ComCostIcon,
  curAuctionMoney: text,
  desStr: text,
  desStr_2: text,
  itemCell: ComItemIcon,
  itemName: text,
  leftBtn: BtnNext_2,
  rightBtn: BtnNext_2,
  timeStr: text,
});
