// MCActivityCell and the parts that only it uses.
import { ButtonSmall, ComHeroIcon, ComPlayerHeadIcon, ComUnionIcon, RuleButton } from '../CommonRes';
import { button, component, loader, pages, text } from '../form';

export const McCityCell = button('ikjder', {
  CityType: pages(2),
  IconModel: pages(3),
  loadIcon: loader,
  gangIcon: ComUnionIcon,
  iconPlayer: ComPlayerHeadIcon,
  iconHero: ComHeroIcon,
  cityNameStr: text,
  playerName: text,
  txtScore: text,
});

export const MCBaoMingBtn = button('ik61en', { Model: pages(3), btnBg: loader });

export const MCActivityCell = component('ik61ei', {
  ActState: pages(2),
  JoinCount: pages(2),
  ShowDesc: pages(4),
  ShowApplyButton: pages(2),
  ActStep: pages(3),
  checkRuleBtn: RuleButton,
  checkAwardBtn: ButtonSmall,
  timeLoader: loader,
  endLoader: loader,
  cityCell_0: McCityCell,
  cityCell_1: McCityCell,
  cityCell_2: McCityCell,
  baoMingBtn: MCBaoMingBtn,
  desStr: text,
  txtLastTime: text,
  txtNextTime: text,
});
