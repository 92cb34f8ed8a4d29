// HuntingMainWnd.
import { ButtonBig, ButtonSmall, CommonFullScreenWnd, RuleButton } from '../CommonRes';
import { component, loader, text } from '../form';

export const HuntingMainWnd = component('rcpphz', {
  comWindow: CommonFullScreenWnd,
  loadBg: loader,
  btnBg: loader,
  imgAD: loader,
  btnRank: ButtonSmall,
  btnAward: ButtonSmall,
  btnLogin: ButtonBig,
  btnRule: RuleButton,
  txtBattleTime: text,
  txtInfo1: text,
  txtTotalScore: text,
  txtInfo2: text,
  txtToDayScore: text,
});
