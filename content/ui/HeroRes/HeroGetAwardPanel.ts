// HeroGetAwardPanel and the parts that only it uses.
import { ButtonBig, ComAwardIcon, ComItemIcon } from '../CommonRes';
import { component, group, list, loader, mask, movie, pages, text } from '../form';

export const HeroAwardIcon = component('uf88aw', { awardIcon: ComAwardIcon, autoRun: movie });

export const HeroGetAwardLine = component('tlplhy', {
  cell_1: HeroAwardIcon,
  cell_2: HeroAwardIcon,
  cell_3: HeroAwardIcon,
  cell_4: HeroAwardIcon,
});

export const BtnContinue = component('ps18vb', {
  ActModel: pages(2),
  btn: ButtonBig,
  itemIcon: ComItemIcon,
  txtCount: text,
  desStr: text,
});

export const HeroGetAwardPanel = component('urvbqu', {
  ShowTitle: pages(2),
  ShowButton: pages(2),
  sprMask: mask,
  imgBg: loader,
  listAwards: list(HeroGetAwardLine),
  comContinue: BtnContinue,
  btnOK: ButtonBig,
  groupNext: group,
  txtCount: text,
});
