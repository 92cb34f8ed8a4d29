// TexCollectionPanel.
import { ButtonBig, CommonWindow } from '../CommonRes';
import { component, mask, pages, place, text } from '../form';

export const TexCollectionPanel = component('yvm7j5', {
  CanUpgrade: pages(2),
  bgMask: mask,
  comPanel: CommonWindow,
  loadArmature: place,
  txtLevel: text,
  txtDesc: text,
  txtInfo_1: text,
  txtCurDelay: text,
  txtInfo_2: text,
  txtNextDelay: text,
  txtLastTime: text,
  btnStart: ButtonBig,
  btnUpgrade: ButtonBig,
});
