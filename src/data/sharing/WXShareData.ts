// How often each kind of share or video may earn something, and how often it has today.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { fromTable } from '#core/tables/fromTable';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import { type ItemPair, WXShareType } from '#protocol/index';
import { WX_SHARE_TYPE_2 } from '#types/cdef/social';
import { counted } from '../counted';
import { storeOf } from '../stores';

export interface ShareKind {
  readonly cfg: Row<'WXShare'>;
  readonly sortReward: readonly ItemPair[];
  readonly neeData: readonly string[];
  readonly costAward: readonly ItemPair[];
  readonly ads: readonly string[];
}

/** Which of the shares are counted together. */
export const enum ShareFilter {
  All = 0,
  Friends = 1,
  Videos = 2,
}

const kinds = fromTable('WXShare', new Map<number, ShareKind>(), ({ list }) => {
  const describe = (cfg: Row<'WXShare'>): ShareKind => ({
    cfg,
    sortReward: listCell(cfg.Award),
    neeData: LMgr.list(cfg.NeedData),
    costAward: listCell(cfg.Cost),
    ads: listCell(cfg.ADs),
  });
  return new Map(list.map((row) => [row.Id, describe(row)]));
});

export class WXShareData {
  /** The daily share has its entry in the activity hub. */
  static DayShareUI = false;

  static it(): WXShareData {
    return storeOf(WXShareData);
  }

  getWXShareData(kind: number): ShareKind | null {
    return kinds().get(Number(kind)) ?? null;
  }

  getWxUseShareTypeNum(kind: number): number {
    return App.P.getWXShareList()[kind] ?? 0;
  }

  getWxUseAllShareNum(filter: ShareFilter): number {
    const wanted = filter === ShareFilter.Friends ? WX_SHARE_TYPE_2.QUNSHARE : WX_SHARE_TYPE_2.ADSHARE;
    let used = 0;
    for (const [kind, { cfg }] of kinds())
      if (filter === ShareFilter.All || cfg.ShareType === wanted) used += this.getWxUseShareTypeNum(kind);
    return used;
  }

  /** Whether some are left today. */
  getWxCanShareState(kind: number): boolean {
    return this.getWxCanShareNum(kind).canNum > 0;
  }

  /** Both are 0 once none is left. */
  getWxCanShareNum(kind: number): { maxNum: number; canNum: number } {
    const maxNum = this.getWXShareData(kind)?.cfg.Count ?? 0;
    const used = App.P.getWXShareList()[kind] ?? maxNum;
    return used < maxNum ? { maxNum, canNum: maxNum - used } : { maxNum: 0, canNum: 0 };
  }

  getWxShareTimeState(kind: number): { canShare: boolean; needTime: number } {
    const last = App.P.getWXShareListTime()[kind];
    const row = this.getWXShareData(kind)?.cfg;
    if (!row || last === undefined) return { canShare: false, needTime: 0 };
    const wait = last ? last + row.CDTime - CGame.time.serverTime : 0;
    return { canShare: last === 0 || wait < 0, needTime: Math.max(0, wait) };
  }

  getHasAds(kind: number): boolean {
    return (this.getWXShareData(kind)?.ads.length ?? 0) > 0;
  }

  /** Only the chat platform has a daily share: with friends, or by a video once that one is used up. */
  private readonly day = counted(
    ['player'],
    () =>
      ChannelMgr.it().isWxGameAc() &&
      (this.getWxCanShareState(WXShareType._3) ||
        (this.getHasAds(WXShareType._7) && this.getWxCanShareState(WXShareType._7))),
  );

  get dayShareRP(): boolean {
    return this.day();
  }
}
