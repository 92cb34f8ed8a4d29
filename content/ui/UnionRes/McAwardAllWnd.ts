// McAwardAllWnd.
import { CommonWindow, TabButton } from '../CommonRes';
import { component, group, list, mask, pages, text } from '../form';
import { MCAwardCell, MCBuffListCell } from './shared';

export const McAwardAllWnd = component('egbbdx', {
  tabType: pages(3),
  bgMask: mask,
  comWindow: CommonWindow,
  tab_buffAward: TabButton,
  tab_zlAward: TabButton,
  tab_scAward: TabButton,
  tabGroup: group,
  scList: list(MCAwardCell),
  buffList: list(MCBuffListCell),
  txtBuffDesc: text,
});
