// MiningMainWnd.
import { ButtonSmall, ComAwardLine, CommonFullScreenWnd, RuleButton } from '../CommonRes';
import { component, list, loader, text } from '../form';

export const MiningMainWnd = component('9spf0', {
  titleBg: CommonFullScreenWnd,
  btnBg: loader,
  bgImage: loader,
  btnMake: ButtonSmall,
  btnGame: ButtonSmall,
  btnRule: RuleButton,
  btnOnce: ButtonSmall,
  itemList: list(ComAwardLine),
  titleLabel: text,
  txtCount: text,
  txtDesc: text,
});
