// GuideChoicePanel.
import { ButtonSmall } from '../CommonRes';
import { component, loader, mask, pages, text } from '../form';

export const GuideChoicePanel = component('oshe1b', {
  ShowJump: pages(2),
  ShowHeadIcon: pages(2),
  sprMask: mask,
  imgLeftHero: loader,
  imgRightHero: loader,
  btnJump: ButtonSmall,
  btnChoiceLeft: ButtonSmall,
  btnChoiceRight: ButtonSmall,
  txtInfo: text,
  txtLeftName: text,
  txtRightName: text,
});
