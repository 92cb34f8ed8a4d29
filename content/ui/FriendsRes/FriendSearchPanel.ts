// FriendSearchPanel and the parts that only it uses.
import { ButtonSmall, CommonWindow, ComPlayerHeadIcon, RoundButton } from '../CommonRes';
import { component, field, input, list, loader, mask, pages, text } from '../form';

export const FriendSearchCell = component('xphpe', {
  BtnType: pages(2),
  userIcon: ComPlayerHeadIcon,
  areaIcon: loader,
  btnAdd: RoundButton,
  txtName: text,
  powerStr: text,
  txtLocal: text,
  hasFriendNameStr: text,
});

export const FriendSearchPanel = component('xphpd', {
  ShowPrompt: pages(2),
  searchType: pages(2),
  bgMask: mask,
  comPanel: CommonWindow,
  nameCom: field,
  btnSearch: ButtonSmall,
  lstSearch: list(FriendSearchCell),
  desStr: text,
  desStr_1: text,
  txtInput: input,
  batchBtn: ButtonSmall,
});
