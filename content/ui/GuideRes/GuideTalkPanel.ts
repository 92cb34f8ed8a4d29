// GuideTalkPanel.
import { ButtonSmall } from '../CommonRes';
import { component, loader, mask, pages, text } from '../form';

export const GuideTalkPanel = component('ivqk19', {
  TalkArrow: pages(3),
  ShowJump: pages(2),
  sprMask: mask,
  imgLeftHero: loader,
  imgRightHero: loader,
  btnJump: ButtonSmall,
  txtInfo: text,
  txtLeftName: text,
  txtRightName: text,
});
