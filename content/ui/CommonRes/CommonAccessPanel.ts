// CommonAccessPanel.
import { component, list, mask, pages, text } from '../form';
import { CommonWindow } from './frames';
import { ComItemIcon } from './icons';
import { AccessCell } from './rows';

export const CommonAccessPanel = component('gdh42n', {
  IsNeedModel: pages(2),
  bgMask: mask,
  comPanel: CommonWindow,
  itemIcon: ComItemIcon,
  lstAccess: list(AccessCell),
  txtAmount: text,
  txtDesc: text,
  txtName: text,
});
