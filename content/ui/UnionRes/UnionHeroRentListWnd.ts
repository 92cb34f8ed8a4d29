// UnionHeroRentListWnd.
import { ButtonSmall, ComItemIcon, CommonFullScreenWnd, RuleButton, TabButton } from '../CommonRes';
import { component, list, text } from '../form';

export const UnionHeroRentListWnd = component('noz0jw', {
  comWindow: CommonFullScreenWnd,
  ruleBtn: RuleButton,
  tabList: list(TabButton),
  list: list(ComItemIcon),
  rentBtn: ButtonSmall,
  rentNumStr: text,
});
