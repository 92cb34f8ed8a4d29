// Shared rows and cells of lists.
import { component, group, list, loader, pages, text } from '../form';
import { CommGreenBar } from './bars';
import {
  BtnCostIcon_3,
  ButtonBig,
  ButtonSmall,
  CloseButton,
  EMoneyButton,
  RuleButton,
  SecondTabButton,
  SubPageLightButton,
  WxBtn,
} from './buttons';
import {
  ComAwardIcon,
  ComGodBestIcon,
  ComHeroIcon,
  ComItemIcon,
  ComPlayerHeadIcon,
  ComTweenAwardIcon,
  ComUnionIcon,
} from './icons';
import { CMTitleLabel, ComAttribIcon, ComCostIcon } from './labels';

export const ComAuctionListCell = component('gi1n7n', {
  auctionState: pages(2),
  btnState: pages(3),
  hideTime: pages(2),
  buyPlayerName: text,
  desStr: text,
  itemCell: ComItemIcon,
  jingPaiBtn: BtnCostIcon_3,
  loadAuctionIcon: loader,
  moneyStr: text,
  nameStr: text,
  timeStr: text,
  yiKouJiaBtn: BtnCostIcon_3,
});

export const ComAuctionCell = component('f27n14ykd', {
  auctionType: pages(2),
  tabType: pages(2),
  loadBg: loader,
  loadTitle: loader,
  loadTitle_2: loader,
  loadTitle_3: loader,
  costIcon_3: ComCostIcon,
  ruleBtn: RuleButton,
  tabList: list(SecondTabButton),
  allList: list(ComAuctionListCell),
  minTabList: list(SubPageLightButton),
  myAuctionList: list(ComAuctionListCell),
  loadBox: loader,
  costIcon_1: ComCostIcon,
  costIcon_2: ComCostIcon,
  desStr_1: text,
  desStr_2: text,
  desStr_3: text,
  allMoneyStr: text,
  addMoneyStr: text,
  loadTip: loader,
  desStr_4: text,
  getGroup: group,
  rebateGroup: group,
  noDateStr: text,
  noDateStr_2: text,
  cashValue: text,
  timeStr: text,
});

export const TipsLabelView = component('cwg723', {
  hasIcon: pages(2),
  BgModel: pages(2),
  bgLine: loader,
  loadIcon: loader,
  label: text,
  label_3: text,
  label_2: text,
});

export const WxBtnMainCell = component('e4qf0', {
  btnType: pages(4),
  bg: loader,
  bnt_0: WxBtn,
  showBtn: ButtonSmall,
});

export const AccessCell = component('wfnkjv', {
  ButtonModel: pages(2),
  IsRecommend: pages(2),
  btnEMoney: EMoneyButton,
  btnJump: ButtonSmall,
  btnUse: ButtonBig,
  iconItem: ComItemIcon,
  iconLoader: loader,
  txtTitle: text,
});

export const ComAttrCell_0 = component('wt88kq', {
  hideJianTou: pages(2),
  jianTouType: pages(2),
  txtDesc: text,
  txtValue: text,
});

export const ComAttrCell_1 = component('chyej3', {
  hideState: pages(2),
  loadIcon: loader,
  txtAttrName: text,
  txtDesc: text,
  txtValue: text,
  txtValue_2: text,
});

export const ComAttrCell_2 = component('dcm3nv', { list: list(ComAttrCell_1), titleIR: CMTitleLabel });

export const ComAttrCell_3 = component('jvv808', {
  hideJianTou: pages(2),
  jianTouType: pages(2),
  txtDesc: text,
  txtValue_0: text,
  txtValue_1: text,
});

export const ComAttrCell_4 = component('d8v5pg', { list: list(ComAttrCell_3), titleDes: text });

export const ComAttrCell_5 = component('ldyo0s', { txtDesc: text });

export const ComAttrCell_6 = component('y866fj', { txtDesc: text });

export const ComAwardGetCell = component('teew2q', {
  getBtn: ButtonBig,
  jinduStr: text,
  list: list(ComItemIcon),
  titleDes: text,
});

export const ComAwardLine = component('gle1lb', {
  cell_1: ComAwardIcon,
  cell_2: ComAwardIcon,
  cell_3: ComAwardIcon,
  cell_4: ComAwardIcon,
});

export const ComHeroRentCell = component('pwfxou', {
  isSelected: pages(2),
  attrList: list(ComAttrCell_5),
  headIcon: ComPlayerHeadIcon,
  heroIcon: ComHeroIcon,
  playerName: text,
  rentNum: text,
});

export const ComKeZhiCell = component('tjo0kl', {
  desStr: text,
  leftIcon: ComAttribIcon,
  rightIcon: ComAttribIcon,
});

export const ComLanguageCell = component('inba83', {
  IsCurrent: pages(2),
  isChoose: pages(2),
  nameStr: text,
});

export const CommonFunOpenUnlockCell = component('b1figf', { imgLoader: loader, txtFunName: text });

export const CommonGetRewardLine = component('sewh2z', {
  NumCount: pages(5),
  cell_1: ComTweenAwardIcon,
  cell_2: ComTweenAwardIcon,
  cell_3: ComTweenAwardIcon,
  cell_4: ComTweenAwardIcon,
});

export const CommResourceLine = component('noii66', {
  ActModel: pages(2),
  btnBuy: EMoneyButton,
  btnUse: ButtonBig,
  itemIcon: ComItemIcon,
  txtDesc: text,
  txtName: text,
});

export const ComRankCell = component('wsyqxx', {
  CSModel: pages(2),
  RankIcon: pages(5),
  rankType: pages(2),
  rankindex: pages(5),
  areaIcon: loader,
  cellBg: loader,
  huizhangIcon: ComUnionIcon,
  indexLabel: text,
  localLabel: text,
  nameLabel: text,
  powerLabel: text,
  serverName: text,
  userIcon: ComPlayerHeadIcon,
});

export const ComRankCell_2 = component('cig0i2', {
  RankIndex: pages(5),
  rankType: pages(2),
  huizhangIcon: ComUnionIcon,
  loadBg: loader,
  txtName: text,
  txtRank: text,
  txtScore: text,
  userIcon: ComPlayerHeadIcon,
});

export const ComRankCell_3 = component('ydy71l', {
  RankIndex: pages(5),
  list: list(ComItemIcon),
  txtRank: text,
});

export const ComResLine = component('vpncsl', {
  Flag: pages(2),
  ResModel: pages(2),
  bar: CommGreenBar,
  btnJump: ButtonSmall,
  iconCost: ComCostIcon,
  imgLoader: loader,
  txtInfo: text,
});

export const EmperorGiftRecordCell = component('lyg8fr', { desStr: text, timeDes: text });

export const EquipAttribLine = component('tbb7rf', {
  Quality: pages(7),
  UseSlot: pages(2),
  txtExtend: text,
  txtName: text,
  txtValue: text,
});

export const FunOpenListCell = component('i3s9yi', {
  Statue: pages(3),
  btnGet: ButtonBig,
  imgLoader: loader,
  lstAward: list(ComAwardIcon),
  txtFunDesc: text,
  txtFunOpen: text,
});

export const GodBeastAttribLine = component('zy40e4', {
  IsUnlocked: pages(2),
  Model: pages(3),
  txtDesc: text,
});

export const GodBeastSelectCell = component('hkpkd1', { IsView: pages(2), iconGodBeast: ComGodBestIcon });

export const ItemSelectCell = component('b0pc5d', {
  ItemModel: pages(2),
  State: pages(3),
  itemIcon: ComItemIcon,
  lstItems: list(ComItemIcon),
  txtName: text,
});

export const ItemUseCell = component('jej2l4', {
  ActModel: pages(2),
  btnBuy: EMoneyButton,
  btnUse: ButtonBig,
  itemIcon: ComItemIcon,
  txtDesc: text,
  txtName: text,
});

export const KMAwardCell_2 = component('lcab01', { getState: pages(4), itemIconCell: ComItemIcon });

export const McCityAwardCell = component('c4g1k9', {
  headType: pages(2),
  cityNameStr: text,
  itemIR: ComItemIcon,
  loadIcon: loader,
});

export const RollContentCell = component('x0vqzz', { desStr: text });

export const RollContentCellBg = component('t5jwo3', { closeBtn: CloseButton, contentCell: RollContentCell });

export const TeamTaskHeadCell = component('qkmmvm', {
  iconState: pages(2),
  showDesCell: pages(2),
  playerIcon: ComPlayerHeadIcon,
  showDes: text,
});

export const TeamTaskHeadNameCell = component('oo88ms', { headCell: TeamTaskHeadCell });

export const TeShuMCAwardCell = component('hgpm6n', { list: list(McCityAwardCell), titleCell: CMTitleLabel });

export const ComArmyAttribCell = component('nde6wt', { ShowAdd: pages(2), txtValue: text, txtAdd: text });

export const ComAttrCell_7 = component('r3kx9s', { txtDesc: text });

export const CommonGodBeastSkillDescInfo = component('vzyr27', {
  IsLocked: pages(2),
  txtName: text,
  txtDesc: text,
  desStr: text,
});

export const CommonHeroSkillDescCell = component('pc9elk', { txtName: text, txtDesc: text });

export const ComRankAwardCell = component('x4dg9d');

export const ComRankCell_4 = component('ik6bgl', {
  rankType: pages(2),
  RankIndex: pages(5),
  loadBg: loader,
  userIcon: ComPlayerHeadIcon,
  txtRank: text,
  txtName: text,
  txtScore: text,
});

export const NewArmyAttribInfo = component('hxgy3v', {
  imgAttribBg: loader,
  txtHp: ComArmyAttribCell,
  txtAtk: ComArmyAttribCell,
  txtDef: ComArmyAttribCell,
  txtSpeed: ComArmyAttribCell,
});

export const NewArmyTipInfo = component('vgfgp2', { imgTip: loader, txtTip: text });
