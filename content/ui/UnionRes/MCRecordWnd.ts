// MCRecordWnd.
import { CommonWindow, EmperorGiftRecordCell, TabButton } from '../CommonRes';
import { component, group, list, mask, pages, text } from '../form';

export const MCRecordWnd = component('r5b9eu', {
  tabType: pages(2),
  ShowList: pages(2),
  bgMask: mask,
  comWindow: CommonWindow,
  tab_fpBtn: TabButton,
  tab_sxBtn: TabButton,
  tabGroup: group,
  list: list(EmperorGiftRecordCell),
  noDataStr: text,
});
