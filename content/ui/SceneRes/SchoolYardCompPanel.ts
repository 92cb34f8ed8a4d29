// SchoolYardCompPanel.
import { ButtonSmall, CommonFullScreenWnd } from '../CommonRes';
import { component, list, pages, text } from '../form';

export const SchoolYardCompPanel = component('ovwjq0', {
  IsNone: pages(2),
  bgCom: CommonFullScreenWnd,
  btnComOneKey: ButtonSmall,
  desStr: text,
  lstBase: list(),
  lstEnd: list(),
});
