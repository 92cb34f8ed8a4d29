// AnswerChatCell.
import { ComPlayerHeadIcon } from '../CommonRes';
import { component, loader, pages, text } from '../form';
import { LeftChatNameCell, RightChatNameCell } from './shared';

/**
 * Declares the members of an answer message in pairs for the two speakers, with four texts and one
 * more for each. No layout function is passed, so sizes and places aren't set here.
 */
export const AnswerChatCell = component('waa41c', {
  stateControl: pages(2),
  ownTalkBg: loader,
  othersTalkBg: loader,
  otherNameCell: LeftChatNameCell,
  ownNameCell: RightChatNameCell,
  btnOtherIcon: ComPlayerHeadIcon,
  btnOwerIcon: ComPlayerHeadIcon,
  ownDes_0: text,
  ownDes_1: text,
  ownDes_2: text,
  ownDes_3: text,
  otherDes_0: text,
  otherDes_1: text,
  otherDes_2: text,
  otherDes_3: text,
  otherDesStr_0: text,
  ownDesStr_0: text,
});
