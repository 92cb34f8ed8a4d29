// ChooseServerListWnd and the parts that only it uses.
import { CloseButton } from '../CommonRes';
import { button, component, list, mask, pages, text } from '../form';

export const ChooseServerGroupButton = button('bqb0oq');

export const ChooseServerListCell = button('jitsh0', {
  state: pages(3),
  IsSelected: pages(2),
  DoubleLine: pages(2),
  txtCurrentServer: text,
  desStr: text,
});

export const ChooseServerCell = component('pe8lsj', {
  bgMask: mask,
  chooseNameStr: text,
  btnClose: CloseButton,
  lstGroup: list(ChooseServerGroupButton),
  lstServer: list(ChooseServerListCell),
  desStr_0: text,
  desStr_1: text,
  desStr_2: text,
});

export const ChooseServerListWnd = component('d3glvf', { chooseServerCell: ChooseServerCell });
