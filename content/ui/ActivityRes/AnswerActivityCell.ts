// An activity that asks questions. No code shows it.
import { ButtonSmall, ComAuctionCell, RuleButton } from '../CommonRes';
import { component, loader } from '../form';

/**
 * Declares three components without a layout function, two of them by id alone. Both must stand
 * above AnswerActivityCell, which uses them as parts while the module loads; a const can't be read
 * before its line.
 */
export const AnswerProgressCell = component('x3my83');

export const BaseAnswerCell = component('g6o71m');

export const AnswerActivityCell = component('waa4q4', {
  auctionCell: ComAuctionCell,
  loadBg: loader,
  ruleBtn: RuleButton,
  answerPrgressCell: AnswerProgressCell,
  ruleBtn_2: RuleButton,
  checkAwardBtn: ButtonSmall,
  baseAnswerCell_0: BaseAnswerCell,
  baseAnswerCell_1: BaseAnswerCell,
  baseAnswerCell_2: BaseAnswerCell,
  baseAnswerCell_3: BaseAnswerCell,
  baseAnswerCell_4: BaseAnswerCell,
  baseAnswerCell_5: BaseAnswerCell,
  baseAnswerCell_6: BaseAnswerCell,
});
