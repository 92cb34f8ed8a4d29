// EquipMainWnd and the parts that only it uses.
import { ButtonSmall, ComItemIcon, CommGreenBar, CommonWindow, RoundButton, TabButton } from '../CommonRes';
import { button, component, group, list, loader, pages, place, text } from '../form';
import { EquipMateInfo } from './shared';

export const EquipQualityMouldCell = button('qcpv1m', {
  Quality: pages(7),
  IsSelected: pages(2),
  mIcon: ComItemIcon,
  comSpace: place,
});

export const EquipArtifactMouldPage = component('6zi5b', {
  bgLoader: loader,
  comSpace: place,
  bgExLoader: loader,
  btnMouldPos1: EquipQualityMouldCell,
  btnMouldPos2: EquipQualityMouldCell,
  btnMouldPos3: EquipQualityMouldCell,
  btnMouldPos4: EquipQualityMouldCell,
  btnEquipCollege: ButtonSmall,
  btnMouldMake: ButtonSmall,
  mCollegeInfo: EquipMateInfo,
  mMarteInfo: EquipMateInfo,
  mCostPointInfo: EquipMateInfo,
  epBar: CommGreenBar,
  txtTitle: text,
  txtMouldComTitle: text,
  txtEquipCollegeAdd: text,
  txtEPTitle: text,
});

export const EquipStoneDesLine = component('6zi5c', { ViewIndex: pages(2), groupIdx: group, txtInfo: text });

export const EquipMateralIcon = button('qcpv1w', {
  Type: pages(4),
  ShowName: pages(2),
  ShowStatue: pages(2),
  ShowDelete: pages(2),
  itemIcon: ComItemIcon,
  btnDel: RoundButton,
  txtName: text,
  txtCount: text,
});

export const EquipStoneCircleIcon = button('qcpv1v', {
  Model: pages(3),
  ViewIndex: pages(2),
  IsSelected: pages(2),
  itemIcon: ComItemIcon,
  btnDel: RoundButton,
  txtItemName: text,
});

export const EquipArtifaceMakePage = component('6zi5d', {
  ViewModel: pages(2),
  IsNone: pages(2),
  bgLoader: loader,
  comSpace: place,
  bgExLoader: loader,
  mIconLeft: EquipMateralIcon,
  mIconRight: EquipMateralIcon,
  mouldIcon: EquipMateralIcon,
  stoneIcon1: EquipStoneCircleIcon,
  stoneIcon2: EquipStoneCircleIcon,
  stoneIcon3: EquipStoneCircleIcon,
  lstAttrib: list(EquipStoneDesLine),
  btnEquipCollege: ButtonSmall,
  mCollegeInfo: EquipMateInfo,
  mMarteInfo: EquipMateInfo,
  mCostPointInfo: EquipMateInfo,
  btnMouldMake: ButtonSmall,
  txtTitleInfo: text,
  txtEquipCollegeAdd: text,
  groupMain: group,
  btnMouldSelected: ButtonSmall,
  btnMouldCheck: ButtonSmall,
  btnMouldClose: ButtonSmall,
  btnMouldJump: ButtonSmall,
  txtTitleMould: text,
  txtMouldTip: text,
  lstMould: list(ComItemIcon),
  groupMould: group,
  btnStoneClose: ButtonSmall,
  btnStoneSelected: ButtonSmall,
  btnStoneJump: ButtonSmall,
  txtTitleStone: text,
  txtDescStone: text,
  txtStoneTip: text,
  lstStone: list(ComItemIcon),
  groupStone: group,
});

export const EquipStoneRecIcon = component('ow2r1x', {
  itemIcon: ComItemIcon,
  txtTitle: text,
  txtPercent: text,
  txtCount: text,
});

export const EquipRoughStoneIcon = component('vmvhn', {
  itemIcon: ComItemIcon,
  btnAdd: RoundButton,
  btnDel: RoundButton,
  txtCount: text,
  txtName: text,
});

export const ItemCountCom = component('vmvhz', { imgLoader: loader, title: text });

export const EquipArtifactStonePage = component('vmvh10', {
  StonePage: pages(5),
  bgLoader: loader,
  comSpace: place,
  bgExLoader: loader,
  stQuality1: EquipStoneRecIcon,
  stQuality2: EquipStoneRecIcon,
  stQuality3: EquipStoneRecIcon,
  stQuality4: EquipStoneRecIcon,
  btnWork: ButtonSmall,
  stItem1: EquipRoughStoneIcon,
  stItem2: EquipRoughStoneIcon,
  stItem3: EquipRoughStoneIcon,
  stItem4: EquipRoughStoneIcon,
  btnType0: TabButton,
  btnType1: TabButton,
  btnType2: TabButton,
  btnType3: TabButton,
  btnType4: TabButton,
  menuButtons: group,
  stCount1: ItemCountCom,
  stCount2: ItemCountCom,
  stCount3: ItemCountCom,
  stCount4: ItemCountCom,
  btnReset: ButtonSmall,
  txtCountTitle: text,
  txtTopTitle: text,
  txtMaterTitle: text,
  txtStoneDesc: text,
  txtMaterDesc: text,
});

export const EquipMainWnd = component('c9zt0', {
  PageIndex: pages(3),
  comWindow: CommonWindow,
  mouldPage: EquipArtifactMouldPage,
  artifactPage: EquipArtifaceMakePage,
  stonePage: EquipArtifactStonePage,
  tButton3: TabButton,
  tButton2: TabButton,
  tButton1: TabButton,
  menuGroup: group,
});
