// PowerWnd and the parts that only it uses.
import { ButtonSmall, CommonFullScreenWnd, ComPlayerHeadIcon } from '../CommonRes';
import { component, list, pages, text } from '../form';

export const PowerIR = component('schi19', { ShowBackground: pages(2), nameLabel: text, valueLabel: text });

export const PowerWnd = component('schi5', {
  comWnd: CommonFullScreenWnd,
  headIcon: ComPlayerHeadIcon,
  btnEdit: ButtonSmall,
  txtInfo_1: text,
  txtInfo_2: text,
  txtInfo_3: text,
  txtInfo_4: text,
  serverName: text,
  nameLabel: text,
  level: text,
  infoList: list(PowerIR),
  powerList: list(PowerIR),
  statusList: list(PowerIR),
});
