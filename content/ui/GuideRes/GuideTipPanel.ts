// GuideTipPanel and the parts that only it uses.
import { CloseButton } from '../CommonRes';
import { area, component, movie, pages, text } from '../form';

export const GuildTip = component('uabya', {
  ShowArrow: pages(2),
  bgClick: area,
  txtInfo: text,
  txtName: text,
  btnClose: CloseButton,
  t1: movie,
});

export const GuideTipPanel = component('kajh1h', { comInfo: GuildTip, show: movie, hidden: movie });
