// LeapGiftWnd and the parts that only it uses.
import { ButtonBig, CloseButton, ComItemIcon } from '../CommonRes';
import { button, component, list, loader, mask, pages, place, text } from '../form';

export const BtnBuy_2 = button('hcig1s', { desStr: text });

export const LeapGiftWnd = component('wa7l1t', {
  ButtonType: pages(4),
  titleBg: pages(2),
  bgMask: mask,
  loadBg: loader,
  loadIcon: loader,
  loadTitleBg: loader,
  loadArmture: place,
  btnClose: CloseButton,
  btnGet: ButtonBig,
  btnPay: BtnBuy_2,
  list: list(ComItemIcon),
  desStr: text,
});
