// Parts that several windows of MailRes use.
import {
  BtnNext_2,
  ButtonSmall,
  CMTitleLabel,
  ComArmyIcon,
  ComHeroIcon,
  ComItemIcon,
  ComPlayerHeadIcon,
} from '../CommonRes';
import { button, component, list, loader, pages, place, text } from '../form';

/**
 * Declares the parts of the mail windows by id and member name, with no drawing. Many ids stand
 * again in the neighbouring files together with a function that draws them, such as 'u5c424' in
 * comparison.ts. Small parts come first and are handed to larger ones, up to whole pages. That
 * order is needed: component runs while the module loads, and a const can't be read above its
 * declaration.
 */
export const MailAwardIcon = component('ddo6hb', { AwardType: pages(5), itemIcon: ComItemIcon });

/**
 * A line has four fixed places, and lists of awards are made of lines. Nine awards would take
 * three lines, the last with one place in use.
 */
export const MailAwardInfoLine = component('e1kcy0', {
  cell_1: MailAwardIcon,
  cell_2: MailAwardIcon,
  cell_3: MailAwardIcon,
  cell_4: MailAwardIcon,
});

export const HeroSkillInfo = component('hq57lu', { txtName: text, txtLev: text });

/**
 * Skills are four named members, not a list, so a fifth would need a member of its own and room in
 * heroes.ts.
 */
export const HeroSingleCell = component('jkzr2m', {
  heroIcon: ComHeroIcon,
  txtTitle: text,
  skill1: HeroSkillInfo,
  skill2: HeroSkillInfo,
  skill3: HeroSkillInfo,
  skill4: HeroSkillInfo,
});

/**
 * Left and right each have two fixed cells, which makes 4 * 4 = 16 skill lines in one report.
 */
export const MailHeroInfoCom = component('gmowtw', {
  leftHero1: HeroSingleCell,
  leftHero2: HeroSingleCell,
  rightHero1: HeroSingleCell,
  rightHero2: HeroSingleCell,
  txtTitle: text,
});

/**
 * Serves both as a single line, three times in MailFightAwardInfo, and as the row of
 * MailInfoListCom. A change to its members reaches both.
 */
export const MailTextInfoCell = component('u5c424', {
  IsDoubleModel: pages(2),
  TextColor: pages(2),
  txtTitle: text,
  txtLeft: text,
  txtRight: text,
});

/**
 * Four pages hold this block: fight, scouting, collecting and dragon. Each has its own copy, so
 * ResultType can differ from page to page.
 */
export const MailFightAwardInfo = component('zqwk3y', {
  ResultType: pages(3),
  titleCell: CMTitleLabel,
  lstAward: list(MailAwardInfoLine),
  infoKill: MailTextInfoCell,
  infoCity: MailTextInfoCell,
  infoFly: MailTextInfoCell,
});

/**
 * NoHero covers both hero icons at once; there is no page for a single hero.
 */
export const MailViewPlayerInfo = component('hgte1j', {
  NoHero: pages(2),
  bgInfo: loader,
  btnMoreInfo: ButtonSmall,
  hero1: ComHeroIcon,
  hero2: ComHeroIcon,
  lstArmy: list(ComArmyIcon),
  txtInfo_1: text,
  txtInfo_2: text,
  txtInfo_3: text,
  txtInfo_4: text,
});

/**
 * Must stay above MailViewHelpPlayerInfo, which has one flag, and MailFightPlayerInfo, which has
 * two.
 */
export const ActModelFlag = component('wvjmrt', { AtkModel: pages(2) });

export const MailViewHelpPlayerInfo = component('jaeh2x', {
  NoHero: pages(2),
  lstArmy: list(ComArmyIcon),
  hero1: ComHeroIcon,
  hero2: ComHeroIcon,
  btnMoreInfo: ButtonSmall,
  rightFlag: ActModelFlag,
  txtName: text,
  txtCount: text,
  txtInfo_1: text,
  txtInfo_2: text,
  txtInfo_3: text,
});

/**
 * The defender is a single member, while helpers come as a list, since their number varies.
 * HasHelpPlayer is a separate page so that the list can be hidden as a whole.
 */
export const MailViewMoreInfo = component('hgte1k', {
  HasHelpPlayer: pages(2),
  comDefInfo: MailViewPlayerInfo,
  lstPlayer: list(MailViewHelpPlayerInfo),
  txtDefTitle: text,
});

/**
 * Troops lie deep in this page: comViewInfo holds comDefInfo, and that holds lstArmy. Code that
 * fills them goes through each of these names.
 */
export const MailViewCom = component('hgte1i', {
  ViewModel: pages(2),
  imgBg: loader,
  comAwardInfo: MailFightAwardInfo,
  comViewInfo: MailViewMoreInfo,
  defIcon: ComPlayerHeadIcon,
  defName: text,
  txtDescInfo: text,
  defPos: text,
  txtTime: text,
  txtPosTitle: text,
  txtInfo_1: text,
});

/**
 * comSpace and imgLoader are two ways to fill the same spot; ResType picks between them in
 * pages.ts.
 */
export const MailCollectCom = component('o0b5ii', {
  ResType: pages(5),
  imgBg: loader,
  imgLoader: loader,
  comAwardInfo: MailFightAwardInfo,
  comSpace: place,
  defPos: text,
  txtInfo_1: text,
  txtPosTitle: text,
  txtName: text,
  txtTime: text,
});

export const MailResCell = component('mv8jyjl', {
  titleCell: CMTitleLabel,
  loadIcon: loader,
  desStr: text,
  moneyValue: text,
});

export const BtnOccupy = button('kbyufp');

export const GroupModelFlag = component('cxqcq8', { ActModel: pages(2), txtCount: text, txtInfo: text });

/**
 * Members come in pairs for left and right, apart from those about the building, the capture
 * button and comSpace. BattleModel changes the right side only, as fighters.ts draws it.
 */
export const MailFightPlayerInfo = component('krbb14', {
  BattleModel: pages(2),
  AtkModel: pages(2),
  BuildSize: pages(5),
  ShowOccupy: pages(2),
  imgBuild: loader,
  leftIcon: ComPlayerHeadIcon,
  rightIcon: ComPlayerHeadIcon,
  leftPos: text,
  rightPos: text,
  btnCapture: BtnOccupy,
  leftFlag: ActModelFlag,
  rightFlag: ActModelFlag,
  comSpace: place,
  leftGroup: GroupModelFlag,
  rightGroup: GroupModelFlag,
  leftName: text,
  rightName: text,
});

/**
 * MailFightCom holds this twice, as comSimpleInfo and comBattleInfo, each with its own Model.
 */
export const MailInfoListCom = component('v5vovg', {
  Model: pages(3),
  txtTitle: text,
  txtTopTitle: text,
  txtLeft: text,
  txtRight: text,
  lstAttrib: list(MailTextInfoCell),
});

export const BattleInfoTextCell = component('l7fimb', {
  IsLight: pages(2),
  btnUser: ButtonSmall,
  txtName: text,
  txtTotal: text,
  txtKills: text,
  txtHurt: text,
  txtDead: text,
});

/**
 * Six captions stand over the six columns of BattleInfoTextCell: its five texts and btnUser, which
 * comes last in the row.
 */
export const MailBattleInfoBase = component('mcoo7a', {
  txtTitle: text,
  txtInfo_1: text,
  txtInfo_2: text,
  txtInfo_3: text,
  txtInfo_4: text,
  txtInfo_5: text,
  txtInfo_6: text,
  lstInfo: list(BattleInfoTextCell),
});

/**
 * The numbered texts are captions. In troops.ts txtInfo_1 to txtInfo_4 go with txtLive, txtKill,
 * txtDead and txtHurt, in that order.
 */
export const ArmyInfoMoreCell = component('qnz1ra', {
  armyIcon: ComArmyIcon,
  txtInfo_1: text,
  txtInfo_2: text,
  txtInfo_3: text,
  txtInfo_4: text,
  txtName: text,
  txtLev: text,
  txtCount: text,
  txtLive: text,
  txtKill: text,
  txtDead: text,
  txtHurt: text,
});

export const MailFightArmyInfo = component('yxzk7k', {
  Type: pages(4),
  heroLeft: ComHeroIcon,
  heroRight: ComHeroIcon,
  lstArmy: list(ArmyInfoMoreCell),
  btnMoreInfo: ButtonSmall,
  txtTitle: text,
  txtName: text,
  txtCount: text,
});

/**
 * A list within a list: each entry of lstPlayer has its own lstArmy. atkInfo and defInfo are one
 * table each.
 */
export const MailFightArmyList = component('t2w7xi', {
  ViewModel: pages(2),
  atkInfo: MailBattleInfoBase,
  defInfo: MailBattleInfoBase,
  lstPlayer: list(MailFightArmyInfo),
  btnAct1: ButtonSmall,
  btnAct2: ButtonSmall,
  txtTitle: text,
});

export const MailFightCom = component('swq9zh', {
  imgBg: loader,
  btnPos: ButtonSmall,
  txtTime: text,
  txtInfo_1: text,
  txtPosTitle: text,
  comResCell: MailResCell,
  comAwardInfo: MailFightAwardInfo,
  comPlayerInfo: MailFightPlayerInfo,
  comSimpleInfo: MailInfoListCom,
  comBattleInfo: MailInfoListCom,
  comArmyList: MailFightArmyList,
  comHeroInfo: MailHeroInfoCom,
});

export const MailCaptureInfo = component('n7avfx', {
  ViewType: pages(2),
  imgBg: loader,
  defIcon: ComPlayerHeadIcon,
  defName: text,
  defPos: text,
  txtInfo: text,
  txtPosTitle: text,
  txtTime: text,
  txtTitle: text,
  txtTopDesc: text,
});

export const MailTextCom = component('l3332c', { mailText: text });

export const MailInfoCom = component('e87djp', {
  ShowAward: pages(2),
  txtTitle: text,
  txtTime: text,
  txtInfo: text,
  comInfo: MailTextCom,
  itemList: list(ComItemIcon),
});

/**
 * One entry of lstMarch below, with a list of troops of its own.
 */
export const GangBuildMarchInfoCell = component('ujbqb6', {
  StateType: pages(2),
  bgCom: loader,
  playerIcon: ComPlayerHeadIcon,
  btnShow: BtnNext_2,
  btnHidden: BtnNext_2,
  txtTitle: text,
  txtCountTitle: text,
  txtName: text,
  txtCount: text,
  lstArms: list(ComArmyIcon),
});

export const MailGangBuildViewCom = component('zohbf8', {
  imgLoader: loader,
  txtBuildName: text,
  txtBuildHP: text,
  txtBuildArms: text,
  txtTime: text,
  txtPosTitle: text,
  defPos: text,
  btnBuildPos: ButtonSmall,
  txtInfo_1: text,
  txtInfo_2: text,
  txtInfo_3: text,
  lstMarch: list(GangBuildMarchInfoCell),
});

export const MailWorldBossTextCell = component('qsu43s', {
  IsDoubleModel: pages(2),
  InfoType: pages(2),
  txtInfo: text,
  txtLeft: text,
});

export const WorldBossHPColorBar = component('qsu4yit', { ColorType: pages(6) });

/**
 * Both strips are the same component, but each keeps its own ColorType, so they can have different
 * colours at the same time.
 */
export const WorldBossHPBar = component('qsu4yir', {
  barBottom: WorldBossHPColorBar,
  barTop: WorldBossHPColorBar,
  txtCount: text,
  txtPercent: text,
});

export const MailWorldBossCom = component('qsu43n', {
  btnPos: ButtonSmall,
  txtTime: text,
  txtPosTitle: text,
  txtInfo_1: text,
  txtInfo_2: text,
  txtInfo_3: text,
  txtInfo_4: text,
  comAwardInfo: MailFightAwardInfo,
  txtDamage: text,
  bossInfo_1: MailWorldBossTextCell,
  bossInfo_2: MailWorldBossTextCell,
  bossInfo_3: MailWorldBossTextCell,
  bossInfo_4: MailWorldBossTextCell,
  bossLoader: loader,
  txtBossName: text,
  txtLastHp: text,
  bossHPBar: WorldBossHPBar,
});
