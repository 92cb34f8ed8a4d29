// TeamTaskInviteListWnd and the parts that only it uses.
import { ButtonBig, ButtonSmall, CommonWindow, ComPlayerHeadIcon } from '../CommonRes';
import { component, input, list, mask, pages, text } from '../form';

export const TeamTaskInviteListCell = component('sqqnnk', {
  joinTeam: pages(2),
  btn: ButtonBig,
  powerStr: text,
  nameStr: text,
  joinTeamStr: text,
  playerIcon: ComPlayerHeadIcon,
});

export const TeamTaskInviteListWnd = component('sqqnnj', {
  ShowPrompt: pages(2),
  bgMask: mask,
  comWindow: CommonWindow,
  searchBtn: ButtonSmall,
  list: list(TeamTaskInviteListCell),
  desStr_1: text,
  searchStr: input,
  desStr: text,
  noDateStr: text,
  shareBtn: ButtonSmall,
});
