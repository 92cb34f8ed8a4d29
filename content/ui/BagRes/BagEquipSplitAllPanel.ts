// BagEquipSplitAllPanel and the parts that only it uses.
import { ButtonBig, CheckButton, CommonWindow } from '../CommonRes';
import { component, mask, pages, text } from '../form';

export const EquipSplitLine = component('lhvs1e', { bgMask: mask, btnCheck: CheckButton, txtInfo: text });

export const BagEquipSplitAllPanel = component('lhvs1d', {
  QualityCount: pages(2),
  bgMask: mask,
  comWindow: CommonWindow,
  qLine_1: EquipSplitLine,
  qLine_2: EquipSplitLine,
  qLine_3: EquipSplitLine,
  qLine_4: EquipSplitLine,
  btnOK: ButtonBig,
  txtTip: text,
  txtDesc: text,
});
