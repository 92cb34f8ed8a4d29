// HudNewWnd and the parts that only it uses.
import {
  BtnNext_2,
  ButtonBig,
  ButtonSmall,
  CloseButton,
  ComCostIcon,
  ComItemIcon,
  ComPlayerHeadIcon,
  ComRedDot,
  RuleButton,
} from '../CommonRes';
import {
  bar,
  button,
  component,
  group,
  list,
  loader,
  mask,
  movie,
  pages,
  picture,
  place,
  text,
} from '../form';

export const BtnBag = button('8ytrm', { ShowRedDot: pages(2) });

export const HudChatInfo = button('8ytro', { chatType: pages(2), hideDes: text, txtInfo: text });

export const CreateCostItem = component('m79zc6', { costIcon: ComCostIcon, txtCost: text });

export const CreateListCellBase = component('8ytrp', {
  TileSize: pages(6),
  ShowUpgrade: pages(2),
  CostCount: pages(2),
  CanUpgrade: pages(2),
  CreateModel: pages(2),
  imgLoader: loader,
  btnTip: RuleButton,
  btnUpgrade: ButtonBig,
  icon1: CreateCostItem,
  icon2: CreateCostItem,
  icon3: CreateCostItem,
  icon4: CreateCostItem,
  btnOneKey: ButtonSmall,
  txtName: text,
  txtExInfo: text,
  txtDesc: text,
  txtLevel: text,
  t0: movie,
});

export const CreateListCell = button('t3d4u', {
  ShowRedDot: pages(2),
  comBaseInfo: CreateListCellBase,
  redDot: ComRedDot,
});

export const HudCreateList = component('8ytrq', { lstCreate: list(CreateListCell) });

export const WorldReturnArrow = component('c4lx9f', { bgArrow: loader, txtPos: text, txtPosStr: text });

export const CSExtendItems = component('f1qz1rs', { bg: loader, lstItems: list(ComItemIcon) });

export const HudVipButton = button('gh6l1h', { ShowRedDot: pages(2) });

export const HudFightButton = button('gh6l1i', { bgFight: loader });

export const btnBuild = button('gh6l1k', { ShowRedDot: pages(2) });

export const BtnMail = button('hbb99i', { ShowRedDot: pages(2) });

export const BtnWorldHospital = button('l9z91r7', { t0: movie });

export const HudJiJieInfo = component('lbm4bs', { title: text, joinBtn: ButtonSmall });

export const BtnActivityIcon = button('lf1geo', { ActivityType: pages(2) });

export const BtnPlayerExp = button('o9sh1px', { spBar: picture('CommonRes/barGreen'), txtExp: text });

export const BtnStrength = button('lh7m1lx', { spBar: picture('CommonRes/barGreen') });

export const BtnComSmall = button('os0j1pj', { ButtonColor: pages(4) });

export const CSMiniMapBg = component('sqak1ri', { imgMap: loader });

export const CSMiniMap = component('sqak1rf', {
  IsOpen: pages(2),
  mapBg: CSMiniMapBg,
  comScreen: place,
  btnTitle: ButtonSmall,
  btnHideTip: ButtonSmall,
  txtTitle: text,
  txtTipDesc: text,
});

export const MarchIcon = component('os0j1p6', { MatchType: pages(2) });

export const TeamBar = bar('skg1b2', { txtValue: text });

export const WorldTeamCell = component('okl39b', {
  BtnModel: pages(4),
  ShowTimeBar: pages(2),
  IsSelected: pages(2),
  btnBg: loader,
  iconStatue: MarchIcon,
  barTime: TeamBar,
  btnAddSpeed: ButtonSmall,
  btnQuit: ButtonSmall,
  btnOpen: BtnNext_2,
  txtInfo: text,
  txtInfoBig: text,
});

export const WorldTeamList = component('okl39a', {
  IsOpen: pages(2),
  ShowAddTeam: pages(2),
  NewUserTeam: pages(2),
  bgMask: mask,
  txtNewTeamTitle: text,
  txtNewTeamTime: text,
  groupNewUser: group,
  btnTitle: ButtonSmall,
  txtTitle: text,
  groupTitle: group,
  lstTeam: list(WorldTeamCell),
});

export const BtnJumpHidden = button('os0j1p0', { Model: pages(3) });

export const JumpButton = button('myyadz', { Type: pages(4) });

export const HudJumpButtons = component('myyae0', {
  ViewCount: pages(2),
  ShowRedFlag: pages(2),
  AlignModel: pages(2),
  bgMask: mask,
  btnHidden: BtnJumpHidden,
  lstMenu: list(JumpButton),
  txtRedHotCount: text,
});

export const HUDTopRightMenu = component('lh7m1mo', { AlignModel: pages(2), comView: place });

export const HUDTopLeftMenu = component('lh7m1mt', { comView: place });

export const HudTaskInfo = button('s51vba', { IsComplete: pages(2), spaceCom: place });

export const BtnTask = button('okl38w', { IsComplete: pages(2), ShowRedHot: pages(2), spaceCom: place });

export const BtnPlayerSkill = button('xqw1es', { SkillType: pages(2) });

export const BtnMore = button('os0j1p3', { ShowRedDot: pages(2) });

export const BtnGuild = button('skg1az', { ShowRedDot: pages(2), redDot: ComRedDot });

export const BtnRole = button('skg1ay', { ShowRedDot: pages(2) });

export const HudBottomMenu = component('pgmvb9', {
  ButtonModel: pages(2),
  ShowMailTip: pages(2),
  ShowHospital: pages(2),
  AlignModel: pages(2),
  chatInfo: HudChatInfo,
  csExItems: CSExtendItems,
  btnTaskInfo: HudTaskInfo,
  btnWorld: ButtonSmall,
  btnBuild,
  btnCityMain: ButtonSmall,
  btnSearch: ButtonSmall,
  btnTask: BtnTask,
  btnPlayerSkill: BtnPlayerSkill,
  btnMap: ButtonSmall,
  btnHospital: BtnWorldHospital,
  btnMore: BtnMore,
  btnMail: BtnMail,
  btnGuild: BtnGuild,
  btnBag: BtnBag,
  btnRole: BtnRole,
  btnMailInfo: ButtonSmall,
  chatRed: ComRedDot,
  txtMailTitle: text,
  btnActivityIcon: BtnActivityIcon,
  btnTest: ButtonSmall,
  btnBigDisabled: ButtonSmall,
  btnGuildDisabled: ButtonSmall,
  btnHeroDisabled: ButtonSmall,
  btnCSBag: ButtonSmall,
  movShowMailTip: movie,
});

export const PosInfo = component('ub988u', { btnJump: ButtonSmall, btnFavorit: ButtonSmall, txtInfo: text });

export const HudNewWnd = component('lh7m1lt', {
  MainButtonModel: pages(2),
  ShowAtkFlag: pages(2),
  ShowHelpFlag: pages(2),
  ShowFaceRedHot: pages(2),
  btnUserFace: ComPlayerHeadIcon,
  btnFight: HudFightButton,
  btnPlayerExp: BtnPlayerExp,
  btnStrength: BtnStrength,
  btnVIP: HudVipButton,
  txtCSKill: text,
  txtCSCity: text,
  txtCSFly: text,
  txtCSTotal: text,
  groupCSScore: group,
  btnBuff: BtnComSmall,
  comCSMap: CSMiniMap,
  lstTeam: list(WorldTeamList),
  jiJieInfoCell: HudJiJieInfo,
  jumpButtons: HudJumpButtons,
  topRightMenu: HUDTopRightMenu,
  csTopRightMenu: HUDTopRightMenu,
  topLeftMenu: HUDTopLeftMenu,
  mainMenu: HudBottomMenu,
  createList: HudCreateList,
  posInfo: PosInfo,
  posReturn: WorldReturnArrow,
  btnAtkFlag: ButtonSmall,
  btnHelpFlag: ButtonSmall,
  closeBtn: CloseButton,
  txtLookUserName: text,
  groupLook: group,
  AtkLightMovie: movie,
  HelpLightMovie: movie,
});
