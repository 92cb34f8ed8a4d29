// CheckMcAwardWnd and the parts that only it uses.
import { CMTitleLabel, CommonWindow, TabButton, TeShuMCAwardCell } from '../CommonRes';
import { component, group, list, mask, pages, text } from '../form';
import { MCAwardCell, MCBuffListCell } from './shared';

export const CheckMCAwardCell = component('egbbe0', {
  hideType: pages(2),
  awardCell: MCAwardCell,
  titleCell: CMTitleLabel,
  titleCell_2: CMTitleLabel,
});

export const CheckMcAwardWnd = component('egbbdz', {
  tabType: pages(3),
  bgMask: mask,
  comWindow: CommonWindow,
  tab_buffAward: TabButton,
  tab_ptAward: TabButton,
  tab_gzAward: TabButton,
  tabGroup: group,
  ptList: list(CheckMCAwardCell),
  txList: list(TeShuMCAwardCell),
  buffList: list(MCBuffListCell),
  desStr_0: text,
  noDataDes: text,
  txtBuffDesc: text,
});
