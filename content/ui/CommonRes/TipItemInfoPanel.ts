// TipItemInfoPanel.
import { component, group, loader, mask, pages, text } from '../form';
import { CloseButton } from './buttons';
import { ComAwardIcon } from './icons';

export const TipItemInfoPanel = component('k6ep4n', {
  addType: pages(2),
  sprMask: mask,
  bgDesc: loader,
  closeBtn: CloseButton,
  awardIcon: ComAwardIcon,
  txtName: text,
  txtDesc: text,
  groupInfo: group,
});
