// UnionFightListWnd and the parts that only it uses.
import { CommonWindow, ComPlayerHeadIcon } from '../CommonRes';
import { button, component, list, mask, pages, text } from '../form';

export const BtnFightResult = button('bwwsdj', { resultType: pages(2) });

export const UnionFightListCell = component('bwws2g', {
  woFangHeadIR: ComPlayerHeadIcon,
  diFangHeadIR: ComPlayerHeadIcon,
  resultIconIR: BtnFightResult,
  woFangDaiHaoStr: text,
  woFangNameStr: text,
  diFangDaiHaoStr: text,
  diFangNameStr: text,
});

export const UnionFightListWnd = component('bwws2c', {
  bgMask: mask,
  comWindow: CommonWindow,
  list: list(UnionFightListCell),
  des_0: text,
  des_1: text,
  des_2: text,
});
