// MailContentWnd.
import { BtnNext_2, ButtonBig, ButtonSmall, CommonFullScreenWnd } from '../CommonRes';
import { component, group, loader, mask, pages, text } from '../form';
import {
  MailCaptureInfo,
  MailCollectCom,
  MailFightCom,
  MailGangBuildViewCom,
  MailInfoCom,
  MailViewCom,
  MailWorldBossCom,
} from './shared';

export const MailContentWnd = component('94e61', {
  MailType: pages(8),
  SaveModel: pages(2),
  sprMask: mask,
  comPanel: CommonFullScreenWnd,
  bg: loader,
  comTextMailInfo: MailInfoCom,
  comFightMailInfo: MailFightCom,
  comViewInfo: MailViewCom,
  comCollectInfo: MailCollectCom,
  comWorldBossInfo: MailWorldBossCom,
  comGangBuildView: MailGangBuildViewCom,
  comOccupyView: MailCaptureInfo,
  btnNext: BtnNext_2,
  btnPrev: BtnNext_2,
  btnSave: ButtonSmall,
  btnDelete: ButtonSmall,
  btnGetAward: ButtonBig,
  btnShare: ButtonSmall,
  btnUnSave: ButtonSmall,
  btnReport: ButtonSmall,
  buttons: group,
  txtDescInfo: text,
  txtCount: text,
});
