// UnionBagSaveWnd and the parts that only it uses.
import {
  ButtonBig,
  ComItemIcon,
  CommonFullScreenWnd,
  NumSlider,
  RoundButton,
  RuleButton,
} from '../CommonRes';
import { component, list, loader, pages, text } from '../form';

export const BagResourceCell = component('htwcgd', { resType: pages(2), numStr: text, loadIcon: loader });

export const GroupSlider = component('ug2cgn', {
  ShowTitle: pages(2),
  btnAdd: RoundButton,
  btnDel: RoundButton,
  slider: NumSlider,
  txtValue: text,
});

export const BagResourceListCell = component('ug2cgo', {
  comGroupBar: GroupSlider,
  itemCell: ComItemIcon,
  itemName: text,
});

export const UnionBagSaveWnd = component('htwcge', {
  saveType: pages(2),
  comWindow: CommonFullScreenWnd,
  loadBg_2: loader,
  btn: ButtonBig,
  loadBg: loader,
  loadIcon: loader,
  useResourceCell_0: BagResourceCell,
  useResourceCell_1: BagResourceCell,
  useResourceCell_2: BagResourceCell,
  useResourceCell_3: BagResourceCell,
  desStr: text,
  desStr_1: text,
  desStr_2: text,
  desStr_3: text,
  dayLimitValue: text,
  allLimitValue: text,
  list: list(BagResourceListCell),
  resourceCell_0: BagResourceCell,
  resourceCell_1: BagResourceCell,
  resourceCell_2: BagResourceCell,
  resourceCell_3: BagResourceCell,
  btnRule: RuleButton,
});
