// FriendInvitationInfoWnd and the parts that only it uses.
import { ButtonBig, ComItemIcon, CommonWindow, ComPlayerHeadIcon } from '../CommonRes';
import { component, list, loader, mask, pages, text } from '../form';

export const FriendInvitationInfoCell = component('p5evpw', {
  canGetState: pages(2),
  btn: ButtonBig,
  list: list(ComItemIcon),
  titleStr: text,
  jinDuStr: text,
});

export const FriendInvitationInfoWnd = component('p5evpu', {
  bgMask: mask,
  comWindow: CommonWindow,
  headIcon: ComPlayerHeadIcon,
  sexIcon: loader,
  list: list(FriendInvitationInfoCell),
  nameStr: text,
  powerStr: text,
  onlineStr: text,
  desStr: text,
});
