// WxBtnMainWnd.
import { component } from '../form';
import { WxBtnMainCell } from './rows';

export const WxBtnMainWnd = component('e4qf2', { wxBtnMainCell: WxBtnMainCell });
