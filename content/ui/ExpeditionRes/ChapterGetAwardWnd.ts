// ChapterGetAwardWnd and the parts that only it uses.
import { ButtonSmall, CommonWindow, ComTweenAwardIcon } from '../CommonRes';
import { component, list, loader, mask, text } from '../form';

export const ExpeditionChapterAwardLineCell = component('vaks3a', {
  item_0: ComTweenAwardIcon,
  item_1: ComTweenAwardIcon,
  item_2: ComTweenAwardIcon,
  item_3: ComTweenAwardIcon,
});

export const ChapterGetAwardWnd = component('u158u', {
  bgMask: mask,
  comWindow: CommonWindow,
  qdBtn: ButtonSmall,
  loadBg: loader,
  loadIcon: loader,
  desStr: text,
  timeStr: text,
  chatperNameStr: text,
  getValue: text,
  list: list(ExpeditionChapterAwardLineCell),
});
