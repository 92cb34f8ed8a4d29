// ExpeditionChooseHeroWnd and the parts that only it uses.
import { ButtonSmall, ComHeroIcon, CommonWindow } from '../CommonRes';
import { component, list, loader, mask, pages, text } from '../form';

export const ExpeditionChooseHeroCell = component('8nan1x', {
  isChoose: pages(2),
  heroIcon: ComHeroIcon,
  valueBg: loader,
  jianJunValue: text,
});

export const ExpeditionChooseHeroWnd = component('8nan1v', {
  bgMask: mask,
  comWindow: CommonWindow,
  heroList: list(ExpeditionChooseHeroCell),
  desStr_1: text,
  desStr_2: text,
  desStr_3: text,
  qdBtn: ButtonSmall,
  powerStr: text,
  chooseList: list(ExpeditionChooseHeroCell),
});
