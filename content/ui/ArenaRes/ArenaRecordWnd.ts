// ArenaRecordWnd and the parts that only it uses.
import { CloseButton, strip } from '../CommonRes';
import { component, list, mask, text } from '../form';

export const ArenaRecordCell = component('r6hld', { desStr: text }, ({ desStr }) =>
  strip(92, desStr({ lines: 2, middle: true, grow: true, markup: true })),
);

export const ArenaRecordWnd = component('eisn5', {
  bgMask: mask,
  closeBtn: CloseButton,
  list: list(ArenaRecordCell),
  titleStr: text,
  noDateStr: text,
});
