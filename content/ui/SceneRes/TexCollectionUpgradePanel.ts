// TexCollectionUpgradePanel.
import { CommonWindow, EMoneyButton } from '../CommonRes';
import { component, mask, text } from '../form';

export const TexCollectionUpgradePanel = component('hmfxvy', {
  bgMask: mask,
  comPanel: CommonWindow,
  txtTitle: text,
  txtLevel: text,
  txtDesc: text,
  txtInfo_1: text,
  txtCurDelay: text,
  txtNextDesc: text,
  txtNextDelay: text,
  btnUpgrade: EMoneyButton,
});
