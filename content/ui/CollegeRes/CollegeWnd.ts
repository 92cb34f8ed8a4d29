// CollegeWnd and the parts that only it uses.
import {
  ButtonBig,
  ButtonSmall,
  ComArmyCollegeIcon,
  CommGreenBar,
  CommonFullScreenWnd,
  ComPartIcon,
  RoundButton,
  TabButton,
} from '../CommonRes';
import {
  button,
  COLOR,
  component,
  drawing,
  FILL,
  group,
  list,
  loader,
  movie,
  pages,
  place,
  stack,
  text,
} from '../form';
import { CollegeCell } from './shared';

export const SubCollegeList = component('jsnmi4', {
  icon_1: CollegeCell,
  icon_2: CollegeCell,
  icon_3: CollegeCell,
  icon_4: CollegeCell,
  icon_5: CollegeCell,
  icon_6: CollegeCell,
  icon_7: CollegeCell,
  icon_8: CollegeCell,
  icon_9: CollegeCell,
  icon_10: CollegeCell,
  icon_11: CollegeCell,
  icon_12: CollegeCell,
  icon_13: CollegeCell,
  icon_14: CollegeCell,
  icon_15: CollegeCell,
  icon_16: CollegeCell,
});

export const PartAttrCell = component(
  'mfx7ok',
  { isData: pages('part', 'none'), desStr_0: text, desStr_1: text },
  (m) =>
    stack(
      { w: 560, h: 40 },
      m.desStr_0({ ...FILL, left: 12, right: 12, show: m.isData('part') }),
      m.desStr_1({ ...FILL, left: 12, right: 12, style: 'small', at: 'center', show: m.isData('none') }),
    ),
);

export const PartTweenCell = component('wqexos', {
  chekcBtn: ButtonSmall,
  attrList: list(PartAttrCell),
  btnIcon1: ComPartIcon,
  btnIcon2: ComPartIcon,
  btnIcon3: ComPartIcon,
  btnIcon4: ComPartIcon,
  btnIcon5: ComPartIcon,
  playTween: movie,
});

export const PartGroup = component('rvh6g1', {
  ArmyType: pages(3),
  isLock: pages(2),
  imgBg: loader,
  imgLoader: loader,
  partTweenCell: PartTweenCell,
  btnLock: place,
  desStr_0: text,
});

export const SubPartList = component('jsa8p7', { group1: PartGroup, group2: PartGroup, group3: PartGroup });

export const ArmyUpgradeGroup = component('w35sia', {
  ArmyType: pages(3),
  IsBuildLocked: pages(2),
  btnIcon1: ComArmyCollegeIcon,
  btnIcon2: ComArmyCollegeIcon,
  btnIcon3: ComArmyCollegeIcon,
  btnIcon4: ComArmyCollegeIcon,
  txtUnlock: text,
  desStr_0: text,
  desStr_1: text,
});

export const SubArmyUpgradeList = component('tavcb5', {
  HideAddButton: pages(2),
  group1: ArmyUpgradeGroup,
  group2: ArmyUpgradeGroup,
  group3: ArmyUpgradeGroup,
  btnAdd: RoundButton,
  txtTeam: text,
});

export const ConquerLineCell = component('ei2xrh', { isLock: pages('open', 'locked') }, ({ isLock }) =>
  stack(
    { w: 60, h: 8 },
    drawing({ ...FILL, fill: COLOR.gold, radius: 4, by: isLock.changes({ alpha: { 1: 0.3 } }) }),
  ),
);

export const ConquerBuffCell = button('lwl97j', { loadIcon: loader, buffName: text, lvStr: text });

export const ConquerBuffGroupCell = component('e6av1v', {
  isFirst: pages(2),
  lineCell_0: ConquerLineCell,
  lineCell_1: ConquerLineCell,
  lineCell_2: ConquerLineCell,
  lineCell_3: ConquerLineCell,
  buffCell_0: ConquerBuffCell,
  buffCell_1: ConquerBuffCell,
  buffCell_2: ConquerBuffCell,
  buffCell_3: ConquerBuffCell,
});

export const ConquerCelll = component('a4ngmr', {
  progress: CommGreenBar,
  loadIcon: loader,
  buffList: list(ConquerBuffGroupCell),
  getBtn: ButtonBig,
  nameStr: text,
  desStr: text,
});

export const CollegeWnd = component('g1360', {
  PageIndex: pages(3),
  comWindow: CommonFullScreenWnd,
  subCollegeList: list(SubCollegeList),
  subPartList: list(SubPartList),
  subArmyUpgradeList: list(SubArmyUpgradeList),
  imgBgLoader: loader,
  imgCity: loader,
  btnCityUpgrade: ButtonSmall,
  txtCityLevel: text,
  txtCityLevelTitle: text,
  txtCityDesc: text,
  txtResMoney: text,
  txtResFood: text,
  txtResWood: text,
  txtResIron: text,
  tButton2: TabButton,
  tButton3: TabButton,
  tButton1: TabButton,
  menuGroup: group,
  conQuerCell: ConquerCelll,
});
