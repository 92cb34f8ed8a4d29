// HeroUpgradeLevelPanel and the parts that only it uses.
import { ButtonBig, ComItemIcon, CommonWindow, GroupSlider } from '../CommonRes';
import { button, component, list, mask, pages, text } from '../form';

export const HeroItemUseLine = button('f1qojh', { itemIcon: ComItemIcon, txtName: text, txtAmount: text });

export const HeroUpgradeLevelPanel = component('j1bb2f', {
  UpgradeModel: pages(2),
  bgMask: mask,
  comPanel: CommonWindow,
  barLevel: GroupSlider,
  btnCancel: ButtonBig,
  btnOK: ButtonBig,
  lstItems: list(HeroItemUseLine),
  desStr: text,
  txtInfo: text,
  txtExDesc: text,
});
