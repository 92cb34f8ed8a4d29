// RandomJoinUnionWnd.
import { ButtonSmall, CommonWindow, ComPlayerHeadIcon } from '../CommonRes';
import { component, mask, text } from '../form';

export const RandomJoinUnionWnd = component('f3dodq', {
  bgMask: mask,
  comWindow: CommonWindow,
  joinBtn: ButtonSmall,
  headIR: ComPlayerHeadIcon,
  desStr_0: text,
  desStr_1: text,
});
