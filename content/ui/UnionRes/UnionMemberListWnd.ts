// UnionMemberListWnd and the parts that only it uses.
import { BtnNext_2, ButtonSmall, CommonFullScreenWnd, ComUnionIcon } from '../CommonRes';
import { component, group, list, loader, pages, text } from '../form';
import { JobNameIconUnionCell } from './shared';

export const MemberUnionBaseCell = component('fl85p', {
  isMyState: pages(2),
  iconIR: ComUnionIcon,
  sortBtn: ButtonSmall,
  sextIconIR: loader,
  playerNameStr: text,
  powerStr: text,
  offtimeStr: text,
});

export const ShrinkMemberUnionCell = component('fl85n', {
  shrinkType: pages(2),
  hideCell: pages(2),
  jobNameIR: JobNameIconUnionCell,
  nextBtn: BtnNext_2,
  numStr: text,
  titleGroup: group,
  memberBaseCell: MemberUnionBaseCell,
});

export const UnionMemberListWnd = component('teggl', {
  comWindow: CommonFullScreenWnd,
  list: list(ShrinkMemberUnionCell),
});
