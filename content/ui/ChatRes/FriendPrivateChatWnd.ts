// FriendPrivateChatWnd and the parts that only it uses.
import { ButtonBig, CommonFullScreenWnd, ComPlayerHeadIcon } from '../CommonRes';
import { component, group, input, list, loader, pages, text } from '../form';
import { LeftChatNameCell, RightChatNameCell } from './shared';

export const ChatPTCell = component('js5a1n', {
  stateControl: pages(2),
  ownTalkBg: loader,
  othersTalkBg: loader,
  ownNameCell: RightChatNameCell,
  otherNameCell: LeftChatNameCell,
  lbOwn: text,
  lbOthers: text,
  btnOtherIcon: ComPlayerHeadIcon,
  btnOwerIcon: ComPlayerHeadIcon,
});

export const FriendPrivateChatWnd = component('fdocb', {
  ShowPrompt: pages(2),
  comFull: CommonFullScreenWnd,
  chatList: list(ChatPTCell),
  btnSend: ButtonBig,
  desStr: text,
  txtInput: input,
  grpSend: group,
});
