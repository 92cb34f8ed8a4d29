// DailySignInWnd and the parts that only it uses.
import { ComAwardGetCell, CommonFullScreenWnd, RuleButton } from '../CommonRes';
import { component, list, loader, pages, text } from '../form';

export const TotalLoginCell = component('gn22d', {
  tabType: pages(2),
  loadBg: loader,
  list: list(ComAwardGetCell),
  ruleBtn: RuleButton,
  timeStr_0: text,
  timeStr_1: text,
});

export const DailySignInWnd = component('fontra', {
  comWindow: CommonFullScreenWnd,
  totalLoginCell: TotalLoginCell,
});
