// MiningGameWnd and the parts that only it uses.
import { ButtonSmall, CommonFullScreenWnd, RuleButton } from '../CommonRes';
import { button, component, list, loader, mask, movie, pages, text } from '../form';

export const GoldObject = component('1090t1t', { GoldType: pages(2), imgLoader: loader });

export const MiningRole = component('56np1b', { IsRight: pages(2), t0: movie });

export const PointNum = component('ecan1g', { Number: pages(9) });

export const PointCard = component('ecan1f', { comPoint: PointNum, movShow: movie, movReset: movie });

export const MiniGameTile = component('rh6o15', { TileIndex: pages(12) });

export const BtnPos = button('rh6o16', { IsSelected: pages(2), ShowArrow: pages(2), t0: movie });

export const MiningGameWnd = component('rh6op', {
  ShowPanel: pages(2),
  WinFlag: pages(3),
  ShowBegin: pages(2),
  comPanel: CommonFullScreenWnd,
  btnRule: RuleButton,
  lstBox: list(MiniGameTile),
  btnPos1: BtnPos,
  btnPos2: BtnPos,
  btnPos3: BtnPos,
  btnPos4: BtnPos,
  mcGold1: GoldObject,
  mcGold2: GoldObject,
  mcGold3: GoldObject,
  mcGold4: GoldObject,
  stone_1: loader,
  stone_2: loader,
  stone_3: loader,
  stone_4: loader,
  stone_5: loader,
  stone_6: loader,
  stone_7: loader,
  stone_8: loader,
  stone_9: loader,
  comRole: MiningRole,
  bgTopMask: mask,
  cardRight: PointCard,
  cardLeft: PointCard,
  btnBig: ButtonSmall,
  btnSmall: ButtonSmall,
  txtTitle: text,
  txtDesc: text,
  movWin: movie,
  movLost: movie,
  movBegin: movie,
});
