// GameMagicBallWnd and the parts that only it uses.
import {
  BtnNext_2,
  ButtonBig,
  ButtonSmall,
  CommGreenBar,
  CommonFullScreenWnd,
  GameTimeStep,
  RoundButton,
  RuleButton,
} from '../CommonRes';
import { button, component, group, list, loader, mask, movie, pages, place, text } from '../form';
import { GameTimeSelectCell, GameTimeSelectInfo } from './shared';

export const BtnLevel = button('cpkv1k', { Level: pages(4), imgLoader: loader });

export const MagicBallBgCell = component('hrxxe', {
  TopLeft: pages(2),
  Top: pages(2),
  TopRight: pages(2),
  Left: pages(2),
  Right: pages(2),
  BottomLeft: pages(2),
  BottomRight: pages(2),
  Bottom: pages(2),
});

export const MagicBallCell = button('hrxxb', { Type: pages(4), IsSelected: pages(2) });

export const ScoreCell = component('hrxxh', { txtScore: text, movHidden: movie });

export const GameMagicBallWnd = component('hrxx4', {
  PageIndex: pages(3),
  ShowAddButton: pages(2),
  MenuModel: pages(3),
  Level: pages(4),
  comPanel: CommonFullScreenWnd,
  btnCurrent: ButtonSmall,
  btnLeft: BtnNext_2,
  btnRight: BtnNext_2,
  btnRank: ButtonSmall,
  btnAwardView: ButtonSmall,
  btnStart: ButtonBig,
  btnAdd: RoundButton,
  btnRule: RuleButton,
  btnGameHelp: RuleButton,
  comMenu: GameTimeSelectInfo,
  txtType: text,
  txtTypeScore: text,
  txtLastCount: text,
  txtActivityTime: text,
  txtCostNum: text,
  groupStart: group,
  comSpace: place,
  barTime: CommGreenBar,
  lstBg: list(MagicBallBgCell),
  lstIcon: list(MagicBallCell),
  movScore1: ScoreCell,
  movScore2: ScoreCell,
  movScore3: ScoreCell,
  txtScore: text,
  txtLastTime: text,
  btnLevel: BtnLevel,
  groupGame: group,
  mcTime: GameTimeStep,
  menuMask: mask,
  menuBgMask: mask,
  lstMenu: list(GameTimeSelectCell),
});
