// MCTaskExtendPanel and the parts that only it uses.
import { ComAwardIcon, CommonWindow } from '../CommonRes';
import { component, list, mask, text } from '../form';

export const MCTaskExtendCell = component('df18nq', {
  txtTitle: text,
  txtCount: text,
  lstAward: list(ComAwardIcon),
});

export const MCTaskExtendPanel = component('df18nn', {
  bgMask: mask,
  comWindow: CommonWindow,
  lstTask: list(MCTaskExtendCell),
  txtDesc: text,
});
