// ChooseIconUnionWnd and the parts that only it uses.
import { ButtonBig, ButtonSmall, CommonWindow, ComUnionIcon } from '../CommonRes';
import { component, list, loader, mask, pages, text } from '../form';

export const UnionIconColorCell = component('kbvdm2', { IsSelected: pages(2), ColorIndex: pages(2) });

export const UnionIconTopCell = component('kbvdm1', { IsSelected: pages(2), imgLoader: loader });

export const ChooseIconUnionWnd = component('teggd', {
  bgMask: mask,
  comWindow: CommonWindow,
  iconView: ComUnionIcon,
  randomBtn: ButtonSmall,
  sureBtn: ButtonBig,
  lstIcon: list(UnionIconTopCell),
  lstColor: list(UnionIconColorCell),
  txtInfo_1: text,
  txtInfo_2: text,
  txtInfo_3: text,
});
