// AppointSelectPanel and the parts that only it uses.
import { ButtonSmall, CloseButton, ComAttrCell_0, ComHeroIcon, CommonWindow } from '../CommonRes';
import { component, list, loader, mask, pages, text } from '../form';
import { AppointHeroIcon } from './shared';

export const AppointChangeInfo = component('tr8ni', {
  Model: pages(3),
  isAdd: pages(2),
  addIcon: AppointHeroIcon,
  lstAttrib: list(ComAttrCell_0),
  desStr: text,
  noneLabel: text,
});

export const AppointSelectHeroIcon = component('tr8nh', { ActType: pages(3), heroIcon: ComHeroIcon });

export const AppointSelectPanel = component('tr8nf', {
  ActType: pages(3),
  bgMask: mask,
  comWindow: CommonWindow,
  bgTop: loader,
  closeBtn: CloseButton,
  rightHeroIR: AppointChangeInfo,
  leftHeroIR: AppointChangeInfo,
  oneHeroIR: AppointChangeInfo,
  checkBtn: ButtonSmall,
  lstHero: list(AppointSelectHeroIcon),
  hitLabel2: text,
});
