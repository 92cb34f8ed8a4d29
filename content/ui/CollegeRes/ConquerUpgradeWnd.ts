// ConquerUpgradeWnd.
import { ButtonSmall, CommonWindow, ComResLine } from '../CommonRes';
import { component, list, pages, text } from '../form';

export const ConquerUpgradeWnd = component('t8nhzw', {
  showNum: pages(2),
  comPanel: CommonWindow,
  list: list(ComResLine),
  desStr_1: text,
  desStr_2: text,
  upBtn: ButtonSmall,
  txtDescCurrent: text,
  txtDescNext: text,
  txtDescMax: text,
});
