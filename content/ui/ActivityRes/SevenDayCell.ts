// SevenDayCell.
import { ComAwardIcon, CommGreenBar, ComRedDot, RuleButton, TabButton } from '../CommonRes';
import { component, list, loader, text } from '../form';
import { SubMenuButton } from './shared';

export const SevenDayCell = component('rhbzeu', {
  loadBg: loader,
  loadTitle: loader,
  progressBar: CommGreenBar,
  ruleBtn: RuleButton,
  proGressBarValue: text,
  timeStr: text,
  desStr: text,
  maxTitleList: list(TabButton),
  minTitleList: list(SubMenuButton),
  boxIcon: loader,
  exchangeIcon: loader,
  getNumStr: text,
  exchangeRP: ComRedDot,
  awardTypeList: list(ComAwardIcon),
  getTimeStr: text,
});
