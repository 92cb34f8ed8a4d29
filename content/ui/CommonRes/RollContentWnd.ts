// News that roll over the top of the screen.
import { component, SCREEN, stack } from '../form';
import { RollContentCellBg } from './notes';

export const RollContentWnd = component('ggn3a5', { rollContentCellBg: RollContentCellBg }, (m) =>
  stack(SCREEN, m.rollContentCellBg({ top: 100 })),
);
