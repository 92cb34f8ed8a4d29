// EmperorDonateWnd.
import { ButtonSmall, ComCostIcon, CommonWindow, EMoneyButton } from '../CommonRes';
import { component, loader, text } from '../form';

export const EmperorDonateWnd = component('xn539n', {
  allMoney: text,
  comPanel: CommonWindow,
  costCell: ComCostIcon,
  costCell_2: ComCostIcon,
  desStr: text,
  jumpBtn: ButtonSmall,
  loadBox: loader,
  loadIcon: loader,
  myMoney: text,
  myMoneyDes: text,
  oneDonationBtn: EMoneyButton,
  tenDonationBtn: EMoneyButton,
});
