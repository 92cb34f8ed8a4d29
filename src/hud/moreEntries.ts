// What stands behind the main screen's "more" button, in the order of the list.

import { ChannelMgr } from '#core/channel/ChannelMgr';
import { CGame } from '#core/hub/CGame';
import { service } from '#core/hub/services';
import { GameMultilingual } from '#core/language/GameMultilingual';
import { LMgr } from '#core/language/LMgr';
import { FriendData } from '#data/friends/FriendData';
import { FunOpen } from '#data/progress/FunOpen';
import { FunOpenType } from '#types/features';
import type { TextKey } from '#ui/bindings/texts';
import { CommonTip, TipType } from '#ui/common/CommonTip';
import type { WindowName } from '#ui/framework/UIWindow';
import { isInWar } from './bottom/mainButtons';

export interface MoreEntry {
  /** Page of the button's picture. */
  type: number;
  name: TextKey;
  window?: WindowName;
  feature?: FunOpenType;
  isShown?(): boolean;
  open?(): void;
  hasNews?(): boolean;
}

const LEAVE = 51620;

/** Channels on which players change the server instead of the account. */
const BY_SERVER = ['vuzevazA5', 'zarazerAdadura', 'deraderEDI'];

/** One app brings the texts of other languages with its update. */
const isUpdating = (): boolean =>
  ChannelMgr.it().isNativeChannelName() === 'zarazerAdadura' && !!service('CheckVersion')?.exdownZipStr();

export function changeAccount(): void {
  const channel = ChannelMgr.it();
  if (channel.isMirtashen()) CGame.ui.showPanel('AccountSetWnd');
  else if (channel.isWxGameAc() || BY_SERVER.includes(channel.agent))
    CGame.ui.showPanel('ChooseServerListWnd');
  else CommonTip.showTip({ text: LMgr.TN(LEAVE), type: TipType.TIP_TYPE_2, onOk: () => channel.logoutAc() });
}

const ENTRIES: readonly MoreEntry[] = [
  {
    type: 0,
    name: 23497,
    isShown: () => ChannelMgr.it().getHideKeFuBtn(),
    open: () => ChannelMgr.it().JumpKeFu(),
  },
  {
    type: 1,
    name: 23498,
    window: 'FriendsMainWnd',
    feature: FunOpenType.TYPE_1041,
    hasNews: () => FriendData.it().IsFriendRedFlag(),
  },
  { type: 2, name: 23499, window: 'DisplaySetWnd', isShown: () => !isInWar() },
  { type: 3, name: 23500, window: 'RankMainWnd', feature: FunOpenType.TYPE_1008 },
  { type: 4, name: 23501, window: 'TodayFunListPanel' },
  {
    type: 5,
    name: 23502,
    window: 'ComNoticWnd',
    isShown: () => !isInWar() && ChannelMgr.it().getIsShowNotic(),
  },
  { type: 6, name: 23503, window: 'GiftCodeWnd' },
  { type: 7, name: 23504, window: 'HelpWnd' },
  { type: 8, name: 51619, isShown: () => !isInWar(), open: changeAccount },
  {
    type: 9,
    name: 53206,
    isShown: () => ChannelMgr.it().getIsShowBinDingAccount(),
    open: () => ChannelMgr.it().JumpBindAccount(),
  },
  {
    type: 12,
    name: 53211,
    isShown: () => ChannelMgr.it().getIsShowSDKSet(),
    open: () => ChannelMgr.it().openSDKSetAc(),
  },
  {
    type: 11,
    name: 53208,
    window: 'ComSwitchLanguageWnd',
    isShown: () => GameMultilingual.getLanguageList(ChannelMgr.it().agent).length > 1 && !isUpdating(),
  },
];

export const moreEntries = (): MoreEntry[] => ENTRIES.filter(({ isShown }) => isShown?.() ?? true);

export function openEntry({ window, feature, open }: MoreEntry): void {
  if (feature !== undefined && !FunOpen.it().IsFunOpen(feature, true)) return;
  if (open) open();
  else if (window) CGame.ui.showPanelByName(window);
}
