// UnionLivenessWnd and the parts that only it uses.
import { ComItemIcon, CommonWindow, RuleButton } from '../CommonRes';
import { bar, button, component, list, mask, pages, text } from '../form';

export const UnionLivenessAwardCell = component('cbj8gy', { list: list(ComItemIcon) });

export const UnionLivenessBtn = button('affzhp', { btnState: pages(3) });

export const UnionProgressBar = bar('affzh6', { ShowInfo: pages(3), titleStr: text });

export const UnionLivenessWnd = component('lpxygx', {
  bgMask: mask,
  comWindow: CommonWindow,
  curValue: text,
  ruleBtn: RuleButton,
  desStr_2: text,
  desStr_3: text,
  progressBar_0: UnionProgressBar,
  progressBar_1: UnionProgressBar,
  progressBar_2: UnionProgressBar,
  progressBar_3: UnionProgressBar,
  bgIcon_0: UnionLivenessBtn,
  bgIcon_1: UnionLivenessBtn,
  bgIcon_2: UnionLivenessBtn,
  bgIcon_3: UnionLivenessBtn,
  awardCell_0: UnionLivenessAwardCell,
  awardCell_1: UnionLivenessAwardCell,
  awardCell_2: UnionLivenessAwardCell,
  awardCell_3: UnionLivenessAwardCell,
  jinDuValue_0: text,
  jinDuValue_1: text,
  jinDuValue_2: text,
  jinDuValue_3: text,
});
