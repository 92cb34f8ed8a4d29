// The share or video under way, and what it earns when it succeeds.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import type { ShareRequest } from '#core/channel/Host';
import type { LaunchData } from '#core/channel/platform';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { Http } from '#core/net/Http';
import { registerManager } from '#core/net/managers';
import { Net } from '#core/net/Net';
import { whenBack } from '#core/start/whenBack';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { WXShareData } from '#data/sharing/WXShareData';
import { type GameReplies, type ItemPair, type Received, WXShareType } from '#protocol/index';
import { WX_SHARE_TYPE, WX_SHARE_TYPE_2 } from '#types/cdef/social';
import { e } from '#types/events';
import { CommonTip } from '#ui/common/CommonTip';

/** ms: who comes back sooner has closed the host's sheet without sharing. */
const SHORTEST_SHARE = 1500;

type Datum = ShareRequest['needData'];

const shareReward = (kind: WXShareType) => Net.ask('C2S_WXShare', { ShareId: kind });

const REWARDS: Partial<Record<number, (kind: number, datum: Datum) => void>> = {
  [WXShareType._1]: (kind) => Net.ask('C2S_HarvesterUp', { ShareId: kind }),
  [WXShareType._2]: shareReward,
  [WXShareType._3]: shareReward,
  [WXShareType._4]: shareReward,
  [WXShareType._5]: (kind) => Net.ask('C2S_ExpeditionFast', { ShareId: kind }),
  [WXShareType._6]: (_, slot) => Net.ask('C2S_VideoShopBuy', { Idx: Number(slot) }),
  [WXShareType._7]: shareReward,
  [WXShareType._8]: (_, row) => Net.ask('C2S_WXAdRes', { WXAdResId: Number(row) }),
  [WX_SHARE_TYPE.YYDAYSHARE]: () => ChannelMgr.it().isYuYueAc() && Http.it().send('C2S_Share', {}),
};

export class Sharing {
  static {
    registerManager('Sharing', this);
  }

  private static readonly instance = new Sharing();
  private kind: number | null = null;
  private datum: Datum;
  /** When the host took the share. */
  private sharedAt = 0;
  /** From the link that opened the game: who invited this player, and into which reservation team. */
  inviteGiftNeedData: { Referrer?: string; AccID?: string } = {};
  yuYueInviteTeamData: { Referrer?: string } = {};

  static it(): Sharing {
    return Sharing.instance;
  }

  registerMsg(): void {
    CGame.msg.on('S2C_NWXShareList', this.S2CNWXShareList, this);
    CGame.msg.on('S2C_WXShare', this.S2CWXShare, this);
    CGame.msg.on('S2C_WXAdRes', this.S2CWXAdRes, this);
  }

  private S2CNWXShareList(counts: Received<GameReplies['S2C_NWXShareList']>): void {
    App.P.setWXShareList(counts.ShareList ?? []);
    App.P.setWXShareListTime(counts.ShareListTime ?? []);
    CGame.dispatchEvent(e.e50003);
  }

  private S2CWXShare({ Ret, ShareId = 0 }: Received<GameReplies['S2C_WXShare']>): void {
    if (Ret !== 1) {
      console.warn('分享领取失败');
      return;
    }
    const reward = WXShareData.it().getWXShareData(ShareId)?.sortReward ?? [];
    if (ShareId === WXShareType._2) CGame.ui.hidePanelByName('CommonNewArmyPanel');
    CommonTip.showGetAwardTip(reward);
  }

  private S2CWXAdRes({ Ret, WXAdResId = 0 }: Received<GameReplies['S2C_WXAdRes']>): void {
    if (Ret !== 1) {
      console.warn('资源分享失败');
      return;
    }
    const reward = listCell<ItemPair>(csvMgr.getDataById('WxShareRes', WXAdResId)?.Award);
    CommonTip.showGetAwardTip(reward);
  }

  begin({ shareType, needData }: ShareRequest): number | null {
    const kind = shareType === undefined ? null : Number(shareType);
    // The second half of a double tap opens no sheet of its own that would be taken.
    if (kind !== this.kind) this.sharedAt = 0;
    this.kind = kind;
    this.datum = needData;
    return kind;
  }

  /** For who pays the kind's price instead of sharing. */
  setClickShareNeedData({ needData }: ShareRequest): void {
    this.datum = needData;
  }

  /** The host has handed the link over; whether the player really shared shows when he comes back. */
  markShared(): void {
    this.sharedAt = Date.now();
  }

  /** The player is back in the game. */
  isRequireShareAc(): void {
    const { kind, datum, sharedAt } = this;
    this.kind = null;
    this.sharedAt = 0;
    if (kind && sharedAt && Date.now() - sharedAt >= SHORTEST_SHARE) this.succeed(kind, datum);
  }

  /** The host says so, and the line may be away. Before a video has ended, the player may have asked for another one. */
  succeed(kind: number, datum: Datum): void {
    whenBack(() => this.reward(kind, datum));
  }

  shareRet(ok: boolean, kind = -1): void {
    if (ok) this.reward(kind, this.datum);
    this.kind = null;
    this.datum = undefined;
  }

  private reward(kind: number, datum: Datum): void {
    if (kind >= WX_SHARE_TYPE.YYDAYSHARE || this.mayEarn(kind)) REWARDS[kind]?.(kind, datum);
  }

  private mayEarn(kind: number): boolean {
    const limits = WXShareData.it();
    return limits.getWxCanShareState(kind) && limits.getWxShareTimeState(kind).canShare;
  }

  isVideo(kind: number): boolean {
    return WXShareData.it().getWXShareData(kind)?.cfg.ShareType === WX_SHARE_TYPE_2.ADSHARE;
  }

  /** One of the kind's videos. */
  pickVideo(kind: number): string {
    const ads = WXShareData.it().getWXShareData(kind)?.ads ?? [];
    return ads[Math.floor(Math.random() * ads.length)] ?? '';
  }

  readLaunch({ query = {} }: LaunchData): void {
    const { Referrer, AccID, ShareType } = query;
    if (!Referrer) return;
    if (AccID) this.inviteGiftNeedData = { Referrer, AccID };
    if (Number(ShareType) === WX_SHARE_TYPE.YYTeamSHARE) this.yuYueInviteTeamData = { Referrer };
  }
}
