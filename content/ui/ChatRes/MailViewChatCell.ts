// MailViewChatCell.
import { ComPlayerHeadIcon } from '../CommonRes';
import { component, loader, pages, text } from '../form';
import { LeftChatNameCell, RightChatNameCell } from './shared';

export const MailViewChatCell = component('w32ou', {
  stateControl: pages(2),
  ownTalkBg: loader,
  othersTalkBg: loader,
  btnOtherIcon: ComPlayerHeadIcon,
  btnOwerIcon: ComPlayerHeadIcon,
  otherNameCell: LeftChatNameCell,
  ownNameCell: RightChatNameCell,
  otherDesStr_0: text,
  ownDesStr_0: text,
  oherPlayerName_0: text,
  ownPlayerName_0: text,
});
