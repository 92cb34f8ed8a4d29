// CheckUnionBaoLeiWnd and the parts that only it uses.
import { ButtonSmall, CommonWindow } from '../CommonRes';
import { component, loader, mask, text } from '../form';

export const CheckUnionBaoLeiCell = component('p3682a', {
  loadIcon: loader,
  unionNameStr: text,
  costDesStr: text,
  costValue: text,
});

export const CheckUnionBaoLeiWnd = component('p36828', {
  bgMask: mask,
  comWindow: CommonWindow,
  checkUnionBuildCell: CheckUnionBaoLeiCell,
  delBtn: ButtonSmall,
});
