// EmperorStatueWnd and the parts that only it uses.
import { ButtonSmall, CommonFullScreenWnd, ComPlayerHeadIcon } from '../CommonRes';
import { component, list, loader, pages, text } from '../form';
import { EmperorUserIcon } from './shared';

export const EmperorHistoryCell = component('bsw7r3', {
  txtDesc: text,
  txtName: text,
  txtTime: text,
  userIcon: ComPlayerHeadIcon,
});

export const EmperorStatueWnd = component('zlzq2w', {
  ActType: pages(3),
  comPanel: CommonFullScreenWnd,
  desStr_0: text,
  desStr_1: text,
  desStr_2: text,
  headCell: EmperorUserIcon,
  list: list(EmperorHistoryCell),
  loadIcon: loader,
  recordBtn: ButtonSmall,
  txtCurDesc: text,
  txtCurName: text,
  txtCurTime: text,
  txtLastTime: text,
});
