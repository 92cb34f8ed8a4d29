// EmperorGiftWnd and the parts that only it uses.
import { ButtonBig, ButtonSmall, CMTitleLabel, ComAwardIcon, CommonFullScreenWnd } from '../CommonRes';
import { component, list, loader, pages, text } from '../form';

export const EmperorGiftCell = component('bhtzx4', {
  hideBtn: pages(2),
  btnUse: ButtonBig,
  loadBox: loader,
  lstAwards: list(ComAwardIcon),
  titleCell: CMTitleLabel,
  txtCount: text,
});

export const EmperorGiftWnd = component('e8vp6y', {
  isCheck: pages(2),
  btnRecord: ButtonSmall,
  comPanel: CommonFullScreenWnd,
  desStr: text,
  lstGift: list(EmperorGiftCell),
});
