// ApplyMemberListUnionWnd and the parts that only it uses.
import { ButtonSmall, CommonWindow, ComPlayerHeadIcon } from '../CommonRes';
import { component, list, mask, text } from '../form';

export const ApplyMemberUnionCell = component('fl85s', {
  passBtn: ButtonSmall,
  playerIR: ComPlayerHeadIcon,
  refuseBtn: ButtonSmall,
  playerNameStr: text,
  powerStr: text,
  unionNameStr: text,
  lvStr: text,
});

export const ApplyMemberListUnionWnd = component('fl85q', {
  bgMask: mask,
  comWindow: CommonWindow,
  list: list(ApplyMemberUnionCell),
  desStr: text,
});
