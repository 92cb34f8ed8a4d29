// CSScuffleActivityRankWnd.
import { ButtonBig, CommonWindow, ComRankCell, TabButton } from '../CommonRes';
import { component, list, loader, pages, text } from '../form';

export const CSScuffleActivityRankWnd = component('c3re0', {
  PageIndex: pages(3),
  NoData: pages(2),
  comPanel: CommonWindow,
  btnBg: loader,
  lstRank: list(ComRankCell),
  tabList: list(TabButton),
  selfInfo: ComRankCell,
  noDateStr: text,
  btnOK: ButtonBig,
});
