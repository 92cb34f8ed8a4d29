// RoleInfoSetWnd and the parts that only it uses.
import { CommonWindow } from '../CommonRes';
import { component, list, loader, mask, pages } from '../form';

export const RoleInfoSetCell = component('k6nty', { btnType: pages(4), funIcon: loader, iconLabel: loader });

export const RoleInfoSetWnd = component('kmcv04', {
  bgMask: mask,
  titleBg: CommonWindow,
  numList: list(RoleInfoSetCell),
});
