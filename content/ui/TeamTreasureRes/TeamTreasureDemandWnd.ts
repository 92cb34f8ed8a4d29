// TeamTreasureDemandWnd and the parts that only it uses.
import { ButtonBig, ComItemIcon, CommonWindow } from '../CommonRes';
import { component, list, pages, text } from '../form';

export const DemandAwardCell = component('f5pqh4', {
  IsSelected: pages(2),
  itemCell: ComItemIcon,
  itemNameStr: text,
});

export const TeamTreasureDemandWnd = component('u0p3q0', {
  isDemand: pages(2),
  comWindow: CommonWindow,
  desStr: text,
  list: list(DemandAwardCell),
  btn: ButtonBig,
});
