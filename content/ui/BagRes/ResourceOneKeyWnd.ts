// ResourceOneKeyWnd and the parts that only it uses.
import { ButtonBig, ComCostIcon, CommonWindow } from '../CommonRes';
import { component, list, mask, pages, text } from '../form';

export const ResourceOneKeyCell = component('uym51a', {
  isPromote: pages(2),
  desStr: text,
  costIcon: ComCostIcon,
  allValueStr: text,
  addValueStr: text,
});

export const ResourceOneKeyWnd = component('uym519', {
  bgMask: mask,
  comWindow: CommonWindow,
  cancelBtn: ButtonBig,
  sureBtn: ButtonBig,
  list: list(ResourceOneKeyCell),
  tipStr: text,
  desStr: text,
});
