// ExpeditionHeroWnd and the parts that only it uses.
import {
  CMTitleLabel,
  ComAwardIcon,
  ComHeroIcon,
  ComItemIcon,
  CommGreenBar,
  CommonFullScreenWnd,
  RuleButton,
} from '../CommonRes';
import { component, list, text } from '../form';

export const ExpeditionHeroDropAwardLineCell = component('e1ja39', {
  item_0: ComItemIcon,
  item_1: ComItemIcon,
  item_2: ComItemIcon,
  item_3: ComItemIcon,
  item_4: ComItemIcon,
});

export const ExpeditionHeroDropAwardCell = component('8nan1u', {
  titleCell_0: CMTitleLabel,
  titleCell_1: CMTitleLabel,
  xyList: list(ComAwardIcon),
  gqList: list(ExpeditionHeroDropAwardLineCell),
});

export const ExpeditionHeroWnd = component('8nan1q', {
  comPanel: CommonFullScreenWnd,
  ruleBtn: RuleButton,
  progressBar: CommGreenBar,
  titleCell_0: CMTitleLabel,
  titleCell_1: CMTitleLabel,
  tuiJianHeroList: list(ComHeroIcon),
  chooseHeroList: list(ComHeroIcon),
  awardCell: ExpeditionHeroDropAwardCell,
  desStr_0: text,
  desStr_1: text,
});
