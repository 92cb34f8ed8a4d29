// Buttons of the chat app, at the edge of the screen.
import { component, stack } from '../form';
import { WxBtnMainCell } from './rows';

export const WxBtnMainWnd = component('e4qf2', { wxBtnMainCell: WxBtnMainCell }, (m) =>
  stack({ w: 220, h: 130 }, m.wxBtnMainCell()),
);
