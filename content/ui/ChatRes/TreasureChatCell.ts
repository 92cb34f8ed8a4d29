// TreasureChatCell.
import { ComPlayerHeadIcon } from '../CommonRes';
import { component, loader, pages, text } from '../form';
import { LeftChatNameCell, RightChatNameCell } from './shared';

export const TreasureChatCell = component('jnh516', {
  stateControl: pages(2),
  ownTalkBg: loader,
  othersTalkBg: loader,
  btnOtherIcon: ComPlayerHeadIcon,
  btnOwerIcon: ComPlayerHeadIcon,
  otherNameCell: LeftChatNameCell,
  ownNameCell: RightChatNameCell,
  lbOwn: text,
  lbOthers: text,
  otherDesStr_0: text,
  ownDesStr_0: text,
});
