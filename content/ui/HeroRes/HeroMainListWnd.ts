// HeroMainListWnd and the parts that only it uses.
import { ButtonSmall, CommonFullScreenWnd, ComRedDot, TabButton } from '../CommonRes';
import { button, component, list, pages } from '../form';
import { SubHeroLine } from './shared';

export const BtnTJUpgrade = button('x2l13e', { ShowRedDot: pages(2), redDot: ComRedDot });

export const HeroMainListWnd = component('sml4ae', {
  PageIndex: pages(4),
  comPanel: CommonFullScreenWnd,
  lstHero: list(SubHeroLine),
  heroTJBtn: BtnTJUpgrade,
  skillKuBtn: ButtonSmall,
  btnPage1: TabButton,
  btnPage2: TabButton,
  btnPage3: TabButton,
  btnPage4: TabButton,
});
