// Always at the edge of the screen, where the chat platform has buttons of its own.
import { component, SCREEN, stack } from '../form';
import { WxBtnMainCell } from './notes';

export const WxBtnMainWnd = component('e4qf2', { wxBtnMainCell: WxBtnMainCell }, (m) =>
  stack(SCREEN, m.wxBtnMainCell({ left: 0, top: 834 })),
);
