// ZQJZCheckGetJiFengWnd and the parts that only it uses.
import { CMTitleLabel, CommonWindow } from '../CommonRes';
import { component, list, mask, pages, text } from '../form';

export const ZQJZCheckGetJiFengCell = component('vdfel9', {
  hideBg: pages(2),
  hideTitle: pages(2),
  titleCell: CMTitleLabel,
  desStr_0: text,
  desStr_1: text,
});

export const ZQJZCheckGetJiFengWnd = component('nr3xi8', {
  bgMask: mask,
  comWindow: CommonWindow,
  list: list(ZQJZCheckGetJiFengCell),
});
