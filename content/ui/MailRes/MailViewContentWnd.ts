// MailViewContentWnd.
import { CommonFullScreenWnd } from '../CommonRes';
import { component, loader, mask, pages, text } from '../form';
import {
  MailCaptureInfo,
  MailCollectCom,
  MailFightCom,
  MailGangBuildViewCom,
  MailInfoCom,
  MailViewCom,
  MailWorldBossCom,
} from './shared';

export const MailViewContentWnd = component('ovcx2y', {
  MailType: pages(8),
  sprMask: mask,
  comPanel: CommonFullScreenWnd,
  bg: loader,
  comTextMailInfo: MailInfoCom,
  comFightMailInfo: MailFightCom,
  comViewInfo: MailViewCom,
  comGangBuildView: MailGangBuildViewCom,
  comCollectInfo: MailCollectCom,
  comWorldBossInfo: MailWorldBossCom,
  comOccupyView: MailCaptureInfo,
  txtDesc: text,
});
