// HeroPubWnd and the parts that only it uses.
import {
  ButtonBig,
  ButtonSmall,
  ComHeroIcon,
  ComItemIcon,
  CommonFullScreenWnd,
  RoundButton,
  TabButton,
} from '../CommonRes';
import { button, component, group, loader, pages, text } from '../form';

export const BtnGetHero = component('o2totk', {
  UseCount: pages(3),
  FreeModel: pages(2),
  IsSuccess: pages(2),
  btn: ButtonBig,
  itemIcon: ComItemIcon,
  txtCount: text,
  desStr_0: text,
  desStr_1: text,
});

export const BtnBox = component('dmnby7', {
  UnlockModel: pages(3),
  bgBox: loader,
  iconHero: ComHeroIcon,
  btnDel: RoundButton,
  txtRate: text,
  txtCount: text,
});

export const HeroPubPage = component('ww9gm9', {
  PubType: pages(2),
  imgNormal: loader,
  imgSpecal: loader,
  imgFriend: loader,
  comNormalSingle: BtnGetHero,
  comNormalTen: BtnGetHero,
  comSpecialSingle: BtnGetHero,
  comSpecialTen: BtnGetHero,
  comFriendSingle: BtnGetHero,
  comFriendTen: BtnGetHero,
  comNormalSet: BtnBox,
  comSpecialSet: BtnBox,
  btnNormalView: ButtonSmall,
  btnSpecialView: ButtonSmall,
  btnFriendView: ButtonSmall,
  txtFreeInfo: text,
  txtNormalCount: text,
  txtSpecalCount: text,
  txtFriendCount: text,
  txtNormalMaxLast: text,
  txtSpecalMaxLast: text,
  txtFriendMaxLast: text,
  txtSpecalTip: text,
});

export const BtnGetSkill = button('nzhd3h', {
  UseCount: pages(3),
  FreeModel: pages(2),
  IsSuccess: pages(2),
  itemIcon: ComItemIcon,
  txtCount: text,
  desStr_0: text,
  desStr_1: text,
});

export const HeroPubWnd = component('9hksj', {
  PageIndex: pages(2),
  comPanel: CommonFullScreenWnd,
  comPub: HeroPubPage,
  btnSpace: ButtonSmall,
  bgSkillPub: loader,
  comSkillSingle: BtnGetSkill,
  comSkillTen: BtnGetSkill,
  btnSkillLiboary: ButtonSmall,
  btnSkillView: ButtonSmall,
  btnPage1: TabButton,
  btnPage2: TabButton,
  groupTab: group,
  skillGroup: group,
  desStr_0: text,
  txtSkillBuyTime: text,
  txtSkillFreeInfo: text,
  txtSkillItemCount: text,
});
