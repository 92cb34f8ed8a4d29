// MakeWeekMainCell and the parts that only it uses.
import { ButtonBig, ComItemIcon, RuleButton, TabButton } from '../CommonRes';
import { component, list, loader, pages, text } from '../form';

export const MakeWeekItemCell_2 = component('lupb1v', { iconState: pages(2), itemCell: ComItemIcon });

export const MakeWeekItemCell = component('lupb1u', {
  iconType: pages(3),
  isGrayed: pages(2),
  itemCell: MakeWeekItemCell_2,
});

export const MakeWeekAwardGroupCell = component('lupb1w', {
  blueNum: pages(2),
  bgCell_0: loader,
  bgCell_1: loader,
  bgCell_2: loader,
  awardCell_0: MakeWeekItemCell,
  awardCell_1: MakeWeekItemCell,
  awardCell_2: MakeWeekItemCell,
  awardCell_3: MakeWeekItemCell,
  awardCell_4: MakeWeekItemCell,
});

export const MakeWeekMainCell = component('lupb20', {
  btnBg: loader,
  loadBg: loader,
  loadTitle: loader,
  buyBtn: ButtonBig,
  ruleBtn: RuleButton,
  tabList: list(TabButton),
  list: list(MakeWeekAwardGroupCell),
  chooseAwardCell: MakeWeekAwardGroupCell,
  desStr: text,
});
