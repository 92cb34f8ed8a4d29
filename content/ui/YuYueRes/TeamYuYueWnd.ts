// TeamYuYueWnd and the parts that only it uses.
import { ComItemIcon, CommonWindow, TeamTaskHeadNameCell } from '../CommonRes';
import { component, list, loader, mask, text } from '../form';

export const TeamAwardCell = component('qao61', { list: list(ComItemIcon), loadIcon: loader });

export const TeamYuYueWnd = component('qao60', {
  bgMask: mask,
  comWindow: CommonWindow,
  str: text,
  awardList: list(TeamAwardCell),
  headList: list(TeamTaskHeadNameCell),
});
