// MoveCityWnd.
import { ButtonBig, CommonWindow, ComPlayerHeadIcon, EMoneyButton } from '../CommonRes';
import { component, pages, text } from '../form';

export const MoveCityWnd = component('iperjc', {
  moveType: pages(2),
  comPanel: CommonWindow,
  titleStr: text,
  desStr: text,
  headIR: ComPlayerHeadIcon,
  moveBtn: ButtonBig,
  costBtn: EMoneyButton,
});
