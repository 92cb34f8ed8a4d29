// McRuleWnd.
import { CommonWindow, ComText } from '../CommonRes';
import { component, loader, mask, text } from '../form';

/**
 * Binds the named parts of a rule window and passes no layout function, so their places aren't set
 * here.
 */
export const McRuleWnd = component('ik61ef', {
  bgMask: mask,
  comWindow: CommonWindow,
  comText: ComText,
  imgTitle: loader,
  desStr_1: text,
});
