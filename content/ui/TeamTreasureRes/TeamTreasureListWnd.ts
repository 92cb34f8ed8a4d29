// TeamTreasureListWnd and the parts that only it uses.
import { ButtonBig, CommonWindow, TabButton } from '../CommonRes';
import { component, list, loader, pages, text } from '../form';

export const TeamTreasureListCell = component('hb7fy2', {
  loadIcon: loader,
  titleStr: text,
  typeStr: text,
  savaValue: text,
  juliStr: text,
  posStr: text,
  txtToday: text,
  btn: ButtonBig,
});

export const TeamTreasureListWnd = component('sdgua8', {
  tabType: pages(2),
  comWindow: CommonWindow,
  tabList: list(TabButton),
  list: list(TeamTreasureListCell),
  noDateStr: text,
});
