// GuideTaskInfoPanel.
import { BtnNext_2, ButtonBig, ComAwardIcon } from '../CommonRes';
import { component, list, loader, mask, pages, text } from '../form';

export const GuideTaskInfoPanel = component('etke1i', {
  TalkArrow: pages(3),
  Model: pages(3),
  sprMask: mask,
  imgLeftHero: loader,
  imgRightHero: loader,
  bgAward: loader,
  btnGo: ButtonBig,
  btnHidden: BtnNext_2,
  btnOK: ButtonBig,
  lstAward: list(ComAwardIcon),
  txtInfo: text,
  txtLeftName: text,
  txtRightName: text,
  txtTaskTitle: text,
  txtAwardTitle: text,
  txtLastTime: text,
});
