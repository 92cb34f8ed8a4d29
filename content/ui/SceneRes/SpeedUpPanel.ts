// SpeedUpPanel.
import { ComItemIcon, EMoneyButton } from '../CommonRes';
import { component, list, loader, pages, text } from '../form';
import { ComFastUsee } from './shared';

export const SpeedUpPanel = component('ez4kfd', {
  ShowTipButton: pages(2),
  comBg: loader,
  titleStr: text,
  txtInfo_1: text,
  txtInfo_2: text,
  lstSpeedItem: list(ComItemIcon),
  btnFast: EMoneyButton,
  comFast: ComFastUsee,
});
