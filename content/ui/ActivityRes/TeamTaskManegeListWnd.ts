// TeamTaskManegeListWnd and the parts that only it uses.
import { ButtonBig, CommonWindow, ComPlayerHeadIcon } from '../CommonRes';
import { component, list, mask, pages, text } from '../form';

export const TeamTaskManageListCell = component('sqqnnm', {
  iconState: pages(2),
  btn: ButtonBig,
  playerIcon: ComPlayerHeadIcon,
  jinDuStr: text,
  powerStr: text,
  nameStr: text,
});

export const TeamTaskManegeListWnd = component('sqqnnl', {
  bgMask: mask,
  comWindow: CommonWindow,
  list: list(TeamTaskManageListCell),
  btn: ButtonBig,
});
