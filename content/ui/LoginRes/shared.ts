// Parts that several windows of LoginRes use.
import { button, component, loader, pages, text } from '../form';

export const ButtonBig = button('paxj2t', { ButtonColor: pages(4), showIcon: pages(2), bgImage: loader });

export const CloseButton = button('fclvyw');

export const CommonWindow = component('g21y1m', {
  ShowWhiteBg: pages(2),
  LongWhiteBg: pages(2),
  HideCloseBtn: pages(2),
  closeBtn: CloseButton,
  title: text,
});
