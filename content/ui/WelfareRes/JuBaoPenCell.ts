// JuBaoPenCell and the parts that only it uses.
import { ButtonBig, ComItemIcon } from '../CommonRes';
import { component, list, loader, text } from '../form';

export const JuBaoPenAwardCell = component('gn2zo', {
  loadBg: loader,
  giftName: text,
  buyBtn: ButtonBig,
  list: list(ComItemIcon),
  desStr: text,
  desStr_2: text,
  buyDesStr: text,
});

export const JuBaoPenCell = component('gn2zj', {
  loadBg: loader,
  list: list(JuBaoPenAwardCell),
  desStr: text,
  titleStr: text,
  buyGiftTime: text,
  desStr_2: text,
  timeStr_0: text,
  timeStr_1: text,
});
