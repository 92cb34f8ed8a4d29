// HeroFragmentExchangePanel.
import { ButtonBig, ButtonSmall, ComItemIcon, CommonWindow, RoundButton } from '../CommonRes';
import { component, mask, pages, text } from '../form';

export const HeroFragmentExchangePanel = component('b38e2y', {
  ExchangeModel: pages(2),
  UpgradeType: pages(2),
  bgMask: mask,
  commonPanel: CommonWindow,
  itemExchange: ComItemIcon,
  itemFragment: ComItemIcon,
  btnExchange: ButtonSmall,
  btnCheckRank: ButtonSmall,
  btnCheckStar: ButtonSmall,
  btnAdd: RoundButton,
  btnDel: RoundButton,
  btnAddTen: ButtonSmall,
  btnAddMax: ButtonSmall,
  btnUpgrade: ButtonBig,
  txtCheckRank: text,
  txtCheckStar: text,
  txtValue: text,
  desStr: text,
});
