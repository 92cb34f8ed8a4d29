// GangRedBagChatCell.
import { ComPlayerHeadIcon } from '../CommonRes';
import { component, loader, pages, text } from '../form';
import { LeftChatNameCell, RightChatNameCell } from './shared';

export const GangRedBagChatCell = component('cbj8z', {
  stateControl: pages(2),
  redBagState: pages(2),
  ownTalkBg: loader,
  othersTalkBg: loader,
  btnOtherIcon: ComPlayerHeadIcon,
  btnOwerIcon: ComPlayerHeadIcon,
  otherDesStr_0: text,
  ownDesStr_0: text,
  otherDesStr_1: text,
  ownDesStr_1: text,
  otherLoadIcon: loader,
  ownLoadIcon: loader,
  oherLineIcon: loader,
  ownLineIcon: loader,
  otherNameCell: LeftChatNameCell,
  ownNameCell: RightChatNameCell,
});
