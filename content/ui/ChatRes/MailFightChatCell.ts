// MailFightChatCell.
import { ComAnimotionAndImgCell, ComPlayerHeadIcon } from '../CommonRes';
import { component, loader, pages, text } from '../form';
import { LeftChatNameCell, RightChatNameCell } from './shared';

export const MailFightChatCell = component('egbbr', {
  stateControl: pages(2),
  ownTalkBg: loader,
  othersTalkBg: loader,
  btnOtherIcon: ComPlayerHeadIcon,
  btnOwerIcon: ComPlayerHeadIcon,
  otherPlayerIcon_0: ComPlayerHeadIcon,
  otherPlayerIcon_1: ComPlayerHeadIcon,
  ownPlayerIcon_0: ComPlayerHeadIcon,
  ownPlayerIcon_1: ComPlayerHeadIcon,
  ownGangName_0: text,
  oherGangName_0: text,
  otherDesStr_0: text,
  ownDesStr_0: text,
  oherPlayerName_0: text,
  oherGangName_1: text,
  oherPlayerName_1: text,
  ownPlayerName_0: text,
  ownGangName_1: text,
  ownPlayerName_1: text,
  otherNameCell: LeftChatNameCell,
  ownNameCell: RightChatNameCell,
  otherAnimotinCell: ComAnimotionAndImgCell,
  ownAnimotinCell: ComAnimotionAndImgCell,
});
