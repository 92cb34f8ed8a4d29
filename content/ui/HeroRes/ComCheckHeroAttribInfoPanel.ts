// ComCheckHeroAttribInfoPanel.
import { CloseButton, ComAttrCell_2, CommonWindow } from '../CommonRes';
import { component, list, text } from '../form';
import { HeroStarCom } from './shared';

export const ComCheckHeroAttribInfoPanel = component('shlv72', {
  comPanel: CommonWindow,
  list: list(ComAttrCell_2),
  closeBtn: CloseButton,
  txtHeroName: text,
  txtHeroLevel: text,
  comHeroStar: HeroStarCom,
});
