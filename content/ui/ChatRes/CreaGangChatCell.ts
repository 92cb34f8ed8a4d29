// CreaGangChatCell.
import { ComPlayerHeadIcon } from '../CommonRes';
import { component, loader, pages, text } from '../form';
import { LeftChatNameCell, RightChatNameCell } from './shared';

export const CreaGangChatCell = component('o54rn', {
  stateControl: pages(2),
  ownTalkBg: loader,
  othersTalkBg: loader,
  btnOtherIcon: ComPlayerHeadIcon,
  btnOwerIcon: ComPlayerHeadIcon,
  otherLoadIcon: loader,
  ownLoadIcon: loader,
  otherNameCell: LeftChatNameCell,
  ownNameCell: RightChatNameCell,
  lbOwn: text,
  lbOthers: text,
  otherDesStr_0: text,
  ownDesStr_0: text,
  otherDesStr_1: text,
  ownDesStr_1: text,
});
