// WxArmGetCell and the parts that only it uses.
import { ButtonBig, CMTitleLabel, ComAnimotionAndImgCell, ComItemIcon, RuleButton } from '../CommonRes';
import { component, list, loader, pages, text } from '../form';

export const WxArmAnimationCell = component('z0lnp2', {
  getState: pages(4),
  armNum: pages(2),
  animation_2: ComAnimotionAndImgCell,
  animation_1: ComAnimotionAndImgCell,
  animation_0: ComAnimotionAndImgCell,
  itemCell: ComItemIcon,
  loadIcon: loader,
  getBtn: ButtonBig,
  timeStr: text,
  armValueStr: text,
});

export const WxArmGetCell = component('z0lnp1', {
  loadBg: loader,
  loadTitle: loader,
  titleBg: loader,
  btnRule: RuleButton,
  titleCell: CMTitleLabel,
  list: list(WxArmAnimationCell),
  desStr: text,
});
