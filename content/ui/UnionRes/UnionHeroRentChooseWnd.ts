// UnionHeroRentChooseWnd and the parts that only it uses.
import { CloseButton, ComAttrCell_5, ComAwardIcon, ComHeroIcon, CommonWindow } from '../CommonRes';
import { component, list, loader, mask, text } from '../form';

export const UnionHeroRentChooseCell = component('noz0k7', {
  attrList: list(ComAttrCell_5),
  desStr: text,
  heroCell: ComHeroIcon,
});

export const UnionHeroSmallLine = component('xcae1r2', {
  cell_5: ComAwardIcon,
  cell_4: ComAwardIcon,
  cell_3: ComAwardIcon,
  cell_2: ComAwardIcon,
  cell_1: ComAwardIcon,
});

export const UnionHeroRentChooseWnd = component('noz0jx', {
  bgMask: mask,
  comWindow: CommonWindow,
  bgTop: loader,
  closeBtn: CloseButton,
  lstHero: list(UnionHeroSmallLine),
  heroChooseCell_1: UnionHeroRentChooseCell,
  heroChooseCell_0: UnionHeroRentChooseCell,
  desStr: text,
});
