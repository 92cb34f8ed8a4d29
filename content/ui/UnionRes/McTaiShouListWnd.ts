// McTaiShouListWnd and the parts that only it uses.
import { CommonWindow, ComPlayerHeadIcon } from '../CommonRes';
import { component, group, list, loader, mask, pages, text } from '../form';

export const MCTaiShouCell = component('ik61ed', {
  headIR: ComPlayerHeadIcon,
  desStr_0: text,
  desStr_1: text,
  desStr_2: text,
});

export const McTaiShouListWnd = component('pd56ec', {
  curState: pages(2),
  ShowList: pages(2),
  bgMask: mask,
  comWindow: CommonWindow,
  loadBg: loader,
  txtCount: text,
  txtUserName: text,
  headIR: ComPlayerHeadIcon,
  txtDesc: text,
  hasDataGroup: group,
  noDateStr_1: text,
  noDataGroup: group,
  desStr_1: text,
  tsList: list(MCTaiShouCell),
  txtCityName: text,
});
