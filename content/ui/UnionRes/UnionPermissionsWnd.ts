// UnionPermissionsWnd and the parts that only it uses.
import { CommonWindow } from '../CommonRes';
import { component, list, loader, mask, text } from '../form';

export const UnionPermissionsCell = component('jc7d1o', {
  desStr: text,
  icon_4: loader,
  icon_3: loader,
  icon_2: loader,
  icon_1: loader,
  icon_0: loader,
});

export const UnionPermissionsWnd = component('jc7d1n', {
  bgMask: mask,
  comWindow: CommonWindow,
  list: list(UnionPermissionsCell),
  des_0: text,
  des_1: text,
  des_2: text,
  des_3: text,
  des_4: text,
  des_5: text,
});
