// HeroSelectWnd.
import { ButtonBig, CommonFullScreenWnd, TabButton } from '../CommonRes';
import { component, list, pages } from '../form';
import { SubHeroLine } from './shared';

export const HeroSelectWnd = component('rxztn5', {
  PageIndex: pages(4),
  comPanel: CommonFullScreenWnd,
  lstHero: list(SubHeroLine),
  btnPage1: TabButton,
  btnPage2: TabButton,
  btnPage3: TabButton,
  btnPage4: TabButton,
  btnOK: ButtonBig,
});
