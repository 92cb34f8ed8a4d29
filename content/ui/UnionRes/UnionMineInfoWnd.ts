// UnionMineInfoWnd.
import { ButtonSmall, CMTitleLabel, CommonWindow, RuleButton } from '../CommonRes';
import { component, list, loader, mask, pages, text } from '../form';
import { UnionMineHeroCell } from './shared';

export const UnionMineInfoWnd = component('av3qfg', {
  collectState: pages(2),
  bgMask: mask,
  comWindow: CommonWindow,
  titleCell: CMTitleLabel,
  collectBtn: ButtonSmall,
  btnRule: RuleButton,
  delBtn: ButtonSmall,
  loadIcon: loader,
  list: list(UnionMineHeroCell),
  playerName: text,
  overTimeDest: text,
  collectSpeed: text,
  hasCollectValue: text,
});
