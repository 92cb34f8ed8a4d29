// MiningExchangeChatCell.
import { BtnCostIcon, ComPlayerHeadIcon } from '../CommonRes';
import { component, loader, pages, text } from '../form';
import { LeftChatNameCell, RightChatNameCell } from './shared';

export const MiningExchangeChatCell = component('s4kyt', {
  stateControl: pages(2),
  isExChange: pages(3),
  ownTalkBg: loader,
  othersTalkBg: loader,
  lbOwn: text,
  lbOthers: text,
  btnOtherIcon: ComPlayerHeadIcon,
  btnOwerIcon: ComPlayerHeadIcon,
  otherExChangeBtn: BtnCostIcon,
  ownExChangeBtn: BtnCostIcon,
  otherNameCell: LeftChatNameCell,
  ownNameCell: RightChatNameCell,
});
