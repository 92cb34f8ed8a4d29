// News that roll over the top of the screen.
import { component, stack } from '../form';
import { RollContentCellBg } from './notes';

export const RollContentWnd = component('ggn3a5', { rollContentCellBg: RollContentCellBg }, (m) =>
  stack({ w: 750, h: 64 }, m.rollContentCellBg()),
);
