// RollContentWnd.
import { component } from '../form';
import { RollContentCellBg } from './rows';

export const RollContentWnd = component('ggn3a5', { rollContentCellBg: RollContentCellBg });
