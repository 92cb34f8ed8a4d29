// ExpeditionCheckFightInfoWnd and the parts that only it uses.
import {
  ComAnimotionAndImgCell,
  ComAttrCell_0,
  ComGodBestIcon,
  ComHeroIcon,
  ComHeroSkillIcon,
  ComItemIcon,
  CommonWindow,
  ComPartIcon,
} from '../CommonRes';
import { component, list, loader, mask, pages, text } from '../form';

export const ExpeditionPartIcon = component('9zvj2h', {
  hideType: pages(2),
  partIcon: ComPartIcon,
  itemCell: ComItemIcon,
  loadIcon: loader,
  txtLevel: text,
});

export const PartsTypeCell = component('u1581n', {
  animotionCell: ComAnimotionAndImgCell,
  list: list(ExpeditionPartIcon),
});

export const ExpeditionHeroAndSkillCell = component('8nan1p', {
  heroCell: ComHeroIcon,
  skillCell_0: ComHeroSkillIcon,
  skillCell_1: ComHeroSkillIcon,
  skillCell_2: ComHeroSkillIcon,
  skillCell_3: ComHeroSkillIcon,
});

export const ExpeditionCheckFightInfoCell = component('r0qc1o', {
  hideAttr: pages(2),
  HasGodBeast: pages(4),
  bgCell_0: loader,
  bgCell_1: loader,
  bgCell_2: loader,
  bgCell_3: loader,
  bgCell_4: loader,
  bgCell_5: loader,
  partsSkillTypeCell_0: PartsTypeCell,
  partsSkillTypeCell_1: PartsTypeCell,
  partsSkillTypeCell_2: PartsTypeCell,
  partsTypeCell_0: PartsTypeCell,
  partsTypeCell_1: PartsTypeCell,
  partsTypeCell_2: PartsTypeCell,
  equipTypeCell_0: PartsTypeCell,
  equipTypeCell_1: PartsTypeCell,
  equipTypeCell_2: PartsTypeCell,
  heroAndskillCell_0: ExpeditionHeroAndSkillCell,
  heroAndskillCell_1: ExpeditionHeroAndSkillCell,
  godIcon: ComGodBestIcon,
  attrList: list(ComAttrCell_0),
  lstGodAttrib: list(ComAttrCell_0),
  desStr_0: text,
  desStr_1: text,
  desStr_2: text,
  desStr_3: text,
  desStr_4: text,
  desStr_5: text,
});

export const ExpeditionCheckFightInfoWnd = component('u1581l', {
  bgMask: mask,
  comWindow: CommonWindow,
  expeditionCheckFightInfoCell: ExpeditionCheckFightInfoCell,
});
