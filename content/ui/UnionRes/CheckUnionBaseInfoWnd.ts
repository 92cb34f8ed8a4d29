// CheckUnionBaseInfoWnd.
import { ButtonSmall, CommonWindow, ComUnionIcon } from '../CommonRes';
import { component, mask, text } from '../form';

export const CheckUnionBaseInfoWnd = component('teggg', {
  bgMask: mask,
  comWindow: CommonWindow,
  iconIR: ComUnionIcon,
  daiHaoStr: text,
  unionNameStr: text,
  playerNameStr: text,
  powerStr: text,
  memberNumStr: text,
  desStr: text,
  noticStr: text,
  memberBtn: ButtonSmall,
  applyBtn: ButtonSmall,
});
