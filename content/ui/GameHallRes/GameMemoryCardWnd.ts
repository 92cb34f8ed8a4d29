// GameMemoryCardWnd and the parts that only it uses.
import {
  ButtonBig,
  ButtonSmall,
  CommonFullScreenWnd,
  GameTimeStep,
  RoundButton,
  RuleButton,
} from '../CommonRes';
import { button, component, group, list, loader, mask, movie, pages, text } from '../form';
import { GameTimeSelectCell, GameTimeSelectInfo } from './shared';

export const MomoryCardCell = button('nqlho', {
  IsSelected: pages(2),
  CardType: pages(2),
  imgLoader: loader,
  imgSelected: loader,
  MovOpen: movie,
  MovClose: movie,
  MovLight: movie,
  MovStart: movie,
});

export const GameMemoryCardWnd = component('nqlhk', {
  PageIndex: pages(3),
  IsPause: pages(2),
  Start: pages(2),
  ShowAddButton: pages(2),
  MenuModel: pages(3),
  comPanel: CommonFullScreenWnd,
  lstCards: list(MomoryCardCell),
  txtScore: text,
  txtComb: text,
  desStr_0: text,
  desStr_1: text,
  desStr_2: text,
  txtLastTime: text,
  fontMask: mask,
  btnContinue: ButtonSmall,
  btnAwardView2: ButtonSmall,
  gameMain: group,
  btnStart: ButtonBig,
  btnAdd: RoundButton,
  btnRule: RuleButton,
  btnRank: ButtonSmall,
  btnAwardView: ButtonSmall,
  btnGameHelp: RuleButton,
  comMenu: GameTimeSelectInfo,
  txtLastCount: text,
  txtCostNum: text,
  txtActivityTime: text,
  groupStart: group,
  mcTime: GameTimeStep,
  menuMask: mask,
  menuBgMask: mask,
  lstMenu: list(GameTimeSelectCell),
});
