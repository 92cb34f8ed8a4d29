// The frames that windows stand in.
import { component, loader, mask, pages, text } from '../form';
import { CloseButton, RuleButton } from './buttons';

export const CommonFullScreenWnd = component('kksv3k', {
  ShowWhiteBg: pages(2),
  ShowFlower: pages(2),
  ShowMenuTitle: pages(2),
  ShowExtendBg: pages(2),
  ShowADImage: pages(2),
  BgModel: pages(2),
  BgHeightModel: pages(2),
  ShowTitleImage: pages(2),
  ShowRule: pages(2),
  bgMask: mask,
  bg: loader,
  bgExtend: loader,
  adImage: loader,
  imgTitle: loader,
  btnBg: loader,
  ruleBtn: RuleButton,
  closeBtn: CloseButton,
  title: text,
});

export const CommonTabWindow = component('jj8squ', {
  ShowWhiteBg: pages(2),
  closeBtn: CloseButton,
  imgTitle: loader,
});

export const CommonWindow = component('j2d4nw', {
  HideCloseBtn: pages(2),
  ShowWhiteBg: pages(2),
  closeBtn: CloseButton,
});
