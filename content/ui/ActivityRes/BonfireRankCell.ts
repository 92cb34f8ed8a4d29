// BonfireRankCell.
import { ButtonBig, ButtonSmall, ComAwardIcon, ComCostIcon, RuleButton } from '../CommonRes';
import { component, list, loader, place, text } from '../form';

/**
 * Declares the parts of a cell by name and kind, without a layout function: texts, loaders,
 * buttons, a cost, a list of awards and a place for an animation.
 */
export const BonfireRankCell = component('ks8qum', {
  loadBg: loader,
  loadIcon: loader,
  ruleBtn: RuleButton,
  awardList: list(ComAwardIcon),
  checkAwardBtn: ButtonSmall,
  desStr: text,
  overTimeDes: text,
  getBtn: ButtonBig,
  donationBtn: ButtonSmall,
  desStr_2: text,
  costCell: ComCostIcon,
  hasCostValue: text,
  donationValue: text,
  loadAnimation: place,
  overTimeDes_2: text,
  exchangeBtn: ButtonSmall,
});
