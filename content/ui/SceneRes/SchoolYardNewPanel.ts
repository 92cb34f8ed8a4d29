// SchoolYardNewPanel and the parts that only it uses.
import {
  BtnNext_2,
  ButtonBig,
  ButtonSmall,
  ComArmyIcon,
  ComGodBestIcon,
  ComHeroIcon,
  CommonWindow,
  ComPlayerTalentIcon,
  TabButton,
} from '../CommonRes';
import { button, component, group, list, loader, pages, text } from '../form';
import { SchoolYardNewCell } from './shared';

export const BtnSchoolLimit = button('suhi9i');

export const SchoolYardNewLine = component('jbll54', {
  cell_1: SchoolYardNewCell,
  cell_2: SchoolYardNewCell,
  cell_3: SchoolYardNewCell,
  cell_4: SchoolYardNewCell,
});

export const SchoolYardFightTeamCell = component('myua6l', {
  IsShow: pages(3),
  btnTitle: ButtonSmall,
  btnView: BtnNext_2,
  comHero1: ComHeroIcon,
  comHero2: ComHeroIcon,
  comGodBeastA: ComGodBestIcon,
  iconTalent: ComPlayerTalentIcon,
  lstArms: list(ComArmyIcon),
  txtTeamStatue: text,
});

export const SchoolYardNewPanel = component('sd501nv', {
  PageIndex: pages(2),
  IsCanUpgrade: pages(2),
  LimitModel: pages(2),
  bgCom: CommonWindow,
  imgArmyType: loader,
  btnEdit: ButtonSmall,
  btnGroup: group,
  btnComOneKey: ButtonSmall,
  btnHospital: ButtonSmall,
  btnUpgrade: ButtonBig,
  btnLimit: BtnSchoolLimit,
  lstArms: list(SchoolYardNewLine),
  lstTeams: list(SchoolYardFightTeamCell),
  txtTotal: text,
  txtWork: text,
  txtHurt: text,
  txtAttrib: text,
  txtFree: text,
  btnPage1: TabButton,
  btnPage2: TabButton,
  groupTab: group,
});
