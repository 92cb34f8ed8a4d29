// UnionWishChatCell.
import { ButtonSmall, ComPlayerHeadIcon } from '../CommonRes';
import { component, loader, pages, text } from '../form';
import { LeftChatNameCell, RightChatNameCell } from './shared';

export const UnionWishChatCell = component('b2opiz', {
  stateControl: pages(2),
  ownTalkBg: loader,
  othersTalkBg: loader,
  ownNameCell: RightChatNameCell,
  otherNameCell: LeftChatNameCell,
  btnOwerIcon: ComPlayerHeadIcon,
  btnOtherIcon: ComPlayerHeadIcon,
  lbOwn: text,
  lbOthers: text,
  ownWishBtn: ButtonSmall,
  otherWishBtn: ButtonSmall,
});
