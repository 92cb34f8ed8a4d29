// BuildUpgradePanel and the parts that only it uses.
import { ButtonBig, ButtonSmall, CommonWindow, ComResLine, EMoneyButton } from '../CommonRes';
import { component, loader, mask, pages, text } from '../form';

export const BuildIcon = component('nu7xap', {
  BuildSize: pages(4),
  ShowName: pages(2),
  imgLoader: loader,
  txtName: text,
});

export const BuildUpgradePanel = component('n9on70', {
  ResCount: pages(9),
  UseEMoney: pages(3),
  ShowUpgrade: pages(2),
  bgMask: mask,
  comPanel: CommonWindow,
  iconCurrent: BuildIcon,
  iconNext: BuildIcon,
  iconMax: BuildIcon,
  comRes1: ComResLine,
  comRes2: ComResLine,
  comRes3: ComResLine,
  comRes4: ComResLine,
  comRes5: ComResLine,
  comRes6: ComResLine,
  comRes7: ComResLine,
  btnFast: EMoneyButton,
  btnStart: ButtonBig,
  txtInfo_1: text,
  txtInfo_2: text,
  txtInfo: text,
  btnJump: ButtonSmall,
});
