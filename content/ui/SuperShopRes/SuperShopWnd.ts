// SuperShopWnd.
import { ButtonBig, CheckButton, ComAwardIcon, CommonFullScreenWnd, TabButton } from '../CommonRes';
import { component, list, loader, pages, text } from '../form';

export const SuperShopWnd = component('az2plh', {
  ViewType: pages(3),
  comPanel: CommonFullScreenWnd,
  bgLoader: loader,
  nameLoader: loader,
  loadDes: loader,
  lstTitle: list(TabButton),
  lstAwards: list(ComAwardIcon),
  txtInfo_1: text,
  txtMoney: text,
  txtLastTime: text,
  checkSkillBtn: CheckButton,
  btnAction: ButtonBig,
});
