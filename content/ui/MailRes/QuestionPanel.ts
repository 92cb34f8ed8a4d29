// QuestionPanel and the parts that only it uses.
import { ButtonBig, ButtonSmall, CloseButton, CMTitleLabel, ComAwardIcon } from '../CommonRes';
import { component, list, loader, mask, text } from '../form';

export const QuestionAskCell = component('nx7myj0', { btnAsk: ButtonSmall, txtInfo: text });

export const QuestionCell = component('nx7myj1', { txtQuestion: text, lstQuestion: list(QuestionAskCell) });

export const QuestionPanel = component('nx7myiz', {
  bgMask: mask,
  bg: loader,
  btnSend: ButtonBig,
  btnClose: CloseButton,
  lstQuestion: list(QuestionCell),
  lstAward: list(ComAwardIcon),
  txtTitle: text,
  titleCell: CMTitleLabel,
});
