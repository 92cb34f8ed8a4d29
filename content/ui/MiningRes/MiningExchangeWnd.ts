// MiningExchangeWnd.
import { ButtonBig, ComItemIcon, CommonWindow } from '../CommonRes';
import { component, list, mask, pages, text } from '../form';

export const MiningExchangeWnd = component('ukwe9', {
  chooseIndex: pages(2),
  bgMask: mask,
  titleBg: CommonWindow,
  sureBtn: ButtonBig,
  haveItem: ComItemIcon,
  needItem: ComItemIcon,
  lstItems: list(ComItemIcon),
  hitLabel1: text,
  hitLabel2: text,
  noneTip: text,
  hitLabel3: text,
});
