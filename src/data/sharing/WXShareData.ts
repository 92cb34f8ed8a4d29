// How often each kind of share or video may earn something, and how often it has today.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { storeOf } from '../stores';

declare module '#core/tables/Tables' {
  interface Tables {
    WXShare: WXShareRow;
    /** Resources that a video earns. */
    WxShareRes: { Id: string; Award: string };
  }
}

export interface WXShareRow {
  /** `WXShareType` */
  Id: string;
  /** `WX_SHARE_TYPE_2`: shared with friends, or a video. */
  ShareType: string;
  /** Times a day. */
  Count: string;
  /** Seconds from one to the next. */
  CDTime: string;
  /** Lists of [item, amount]: what it earns, and what buys it instead. */
  Award: string;
  Cost: string;
  /** The host's names of its videos. */
  ADs: string;
}

export class WXShareData {
  /** The daily share has its entry in the activity hub. */
  static DayShareUI = false;

  static it(): WXShareData {
    return storeOf(WXShareData);
  }

  getRow(kind: number): WXShareRow | null {
    return csvMgr.hasData('WXShare') ? csvMgr.getDataById('WXShare', kind) : null;
  }

  /** Whether some are left today. */
  getWxCanShareState(kind: number): boolean {
    const used = App.P.getWXShareList()[kind];
    return used !== undefined && used < Number(this.getRow(kind)?.Count ?? 0);
  }

  getWxShareTimeState(kind: number): { canShare: boolean; needTime: number } {
    const last = App.P.getWXShareListTime()[kind] ?? 0;
    const wait = last ? last + Number(this.getRow(kind)?.CDTime ?? 0) - CGame.time.serverTime : 0;
    return { canShare: last === 0 || wait < 0, needTime: Math.max(0, wait) };
  }

  getAds(kind: number): readonly string[] {
    return listCell<string>(this.getRow(kind)?.ADs);
  }

  getHasAds(kind: number): boolean {
    return this.getAds(kind).length > 0;
  }
}
