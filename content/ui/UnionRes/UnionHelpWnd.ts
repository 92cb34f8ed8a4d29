// UnionHelpWnd and the parts that only it uses.
import { ButtonSmall, CommGreenBar, CommonWindow, ComPlayerHeadIcon } from '../CommonRes';
import { component, list, mask, pages, text } from '../form';

export const UnionHelpCell = component('sqezkd', {
  isSelf: pages(2),
  helpBtn: ButtonSmall,
  userIcon: ComPlayerHeadIcon,
  helpProgress: CommGreenBar,
  userNameLabel: text,
  hitLabel1: text,
  helpNumLabel: text,
  timeLabel: text,
});

export const UnionHelpWnd = component('sqezkn', {
  bgMask: mask,
  titleBg: CommonWindow,
  helpBtn: ButtonSmall,
  noneTip: text,
  noTipLabel: text,
  helpList: list(UnionHelpCell),
});
