// ArenaRecordWnd and the parts that only it uses.
import { CloseButton } from '../CommonRes';
import { component, list, mask, text } from '../form';

export const ArenaRecordCell = component('r6hld', { desStr: text });

export const ArenaRecordWnd = component('eisn5', {
  bgMask: mask,
  closeBtn: CloseButton,
  list: list(ArenaRecordCell),
  titleStr: text,
  noDateStr: text,
});
