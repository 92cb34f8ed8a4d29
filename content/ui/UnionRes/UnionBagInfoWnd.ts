// UnionBagInfoWnd and the parts that only it uses.
import {
  BtnNext_2,
  ButtonSmall,
  CMTitleLabel,
  ComItemIcon,
  CommonWindow,
  ComPlayerHeadIcon,
  RuleButton,
} from '../CommonRes';
import { component, list, loader, mask, pages, text } from '../form';
import { UnionMineHeroCell } from './shared';

export const UnionBagResourceCell = component('ug2cgs', {
  shouSuoState: pages(2),
  headIcon: ComPlayerHeadIcon,
  nextBtn: BtnNext_2,
  titleCell: CMTitleLabel,
  playerName: text,
  curNum: text,
  desStr: text,
  list: list(ComItemIcon),
});

export const UnionBagInfoWnd = component('ug2cgt', {
  collectState: pages(2),
  bgMask: mask,
  comWindow: CommonWindow,
  titleCell: CMTitleLabel,
  btnRule: RuleButton,
  delBtn: ButtonSmall,
  loadIcon: loader,
  bagList: list(UnionBagResourceCell),
  towerList: list(UnionMineHeroCell),
  playerName: text,
  allSaveResource: text,
  saveMemberNum: text,
});
