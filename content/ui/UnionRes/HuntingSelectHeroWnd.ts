// HuntingSelectHeroWnd and the parts that only it uses.
import { ButtonBig, ComHeroIcon, CommonFullScreenWnd, TabButton } from '../CommonRes';
import { component, group, list, pages, text } from '../form';

export const HuntingHeroInfoCell = component('infkih', { heroIcon: ComHeroIcon, txtRate: text });

export const HuntingSelectHeroLine = component('pc7m1r0', {
  cell_1: HuntingHeroInfoCell,
  cell_2: HuntingHeroInfoCell,
  cell_3: HuntingHeroInfoCell,
  cell_4: HuntingHeroInfoCell,
});

export const HuntingSelectHeroWnd = component('infkig', {
  HeroType: pages(4),
  comPanel: CommonFullScreenWnd,
  btnPage1: TabButton,
  btnPage2: TabButton,
  btnPage3: TabButton,
  btnPage4: TabButton,
  groupTab: group,
  lstHeroHave: list(HuntingSelectHeroLine),
  txtDesc: text,
  btnEnter: ButtonBig,
});
