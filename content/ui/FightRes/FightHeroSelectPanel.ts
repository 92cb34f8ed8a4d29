// FightHeroSelectPanel and the parts that only it uses.
import {
  ButtonBig,
  ButtonSmall,
  ComArrowSmall,
  ComAwardIcon,
  ComHeroIcon,
  ComHeroSkillIcon,
  CommonFullScreenWnd,
  CommProgressBar,
  TabButton,
} from '../CommonRes';
import { component, list, pages, text } from '../form';

export const FightHeroSelectLine = component('12b7w6q', {
  cell_1: ComAwardIcon,
  cell_2: ComAwardIcon,
  cell_3: ComAwardIcon,
  cell_4: ComAwardIcon,
});

export const FightHeroSelectPanel = component('8meh5j', {
  ViewModel: pages(2),
  HeroPage: pages(5),
  IsNone: pages(2),
  comPanel: CommonFullScreenWnd,
  skillIcon1: ComHeroSkillIcon,
  skillIcon2: ComHeroSkillIcon,
  skillIcon3: ComHeroSkillIcon,
  skillIcon4: ComHeroSkillIcon,
  btnMoreInfo: ButtonSmall,
  btnHeroCompare: ButtonSmall,
  btnOK: ButtonBig,
  heroIcon: ComHeroIcon,
  barAttrib1: CommProgressBar,
  barAttrib2: CommProgressBar,
  barAttrib3: CommProgressBar,
  arrow1: ComArrowSmall,
  arrow2: ComArrowSmall,
  arrow3: ComArrowSmall,
  lstHeros: list(FightHeroSelectLine),
  txtUnits: text,
  desStr_0: text,
  txtFight: text,
  txtAttrib1: text,
  txtAttrib2: text,
  txtAttrib3: text,
  desStr_1: text,
  btnPage1: TabButton,
  btnPage2: TabButton,
  btnPage3: TabButton,
  btnPage4: TabButton,
  btnPage5: TabButton,
});
