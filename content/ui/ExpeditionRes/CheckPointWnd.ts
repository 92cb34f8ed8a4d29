// CheckPointWnd.
import { ButtonSmall, CloseButton } from '../CommonRes';
import { component, mask, text } from '../form';
import { CheckPointCell } from './shared';

export const CheckPointWnd = component('u158a', {
  sprMask: mask,
  checkPointCell: CheckPointCell,
  closeBtn: CloseButton,
  title: text,
  goChapterBtn: ButtonSmall,
  chapterNameStr: text,
});
