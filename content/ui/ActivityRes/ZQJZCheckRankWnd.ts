// ZQJZCheckRankWnd.
import { CloseButton, CommonWindow, TabButton } from '../CommonRes';
import { component, group, list, mask, pages, text } from '../form';
import { ZQJZCheckRankCell } from './shared';

export const ZQJZCheckRankWnd = component('nr3xi5', {
  tabType: pages(2),
  bgMask: mask,
  comWindow: CommonWindow,
  closeBtn: CloseButton,
  btnType_1: TabButton,
  btnType_0: TabButton,
  tabGroup: group,
  list: list(ZQJZCheckRankCell),
  desStr: text,
});
