// One feature of the game and what the player needs for it.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { service } from '#core/hub/services';
import { LMgr } from '#core/language/LMgr';
import type { Row } from '#core/tables/Tables';
import { toast } from '#data/tell';

/** What is missing, told by its text. */
const enum Missing {
  Nothing = 0,
  Vip = 21085,
  PlayerLevel = 50702,
  CityLevel = 50703,
  Areas = 50704,
  Milestone = 54307,
  ServerDay = 54308,
}

export class FunOpenData {
  readonly funID: number;
  readonly playerLev: number;
  readonly mainCityLev: number;
  readonly unlockTiles: number;
  readonly vipLev: number;
  readonly vipLevExtend: number;
  readonly milestoneId: number;
  readonly openServerDay: number;
  readonly viewSort: number;
  readonly jumpID: number;

  constructor(readonly row: Row<'FunOpen'>) {
    this.funID = row.Id;
    this.playerLev = row.PLevel;
    this.mainCityLev = row.MLevel;
    this.unlockTiles = row.TileCount;
    this.vipLev = row.Vip;
    this.vipLevExtend = row.VipExtend;
    this.milestoneId = row.WorldProcess;
    this.openServerDay = row.OpenServerDay;
    this.viewSort = row.ViewSort;
    this.jumpID = row.JumpUI;
  }

  get isShow(): number {
    return this.row.IsShow;
  }

  get iconRes(): string {
    return this.row.Res;
  }

  get name(): string {
    return LMgr.byNumber(this.row.Name);
  }

  get desc(): string {
    return LMgr.byNumber(this.row.Desc);
  }

  /** Asked hundreds of times a second: it makes no objects. */
  IsOpen(showTip = false, addName = false): boolean {
    const missing = this.missing();
    if (missing === Missing.Nothing) return true;
    if (showTip) toast(this.explain(missing) + (addName ? `: ${this.name}` : ''));
    return false;
  }

  /** What the player still needs; empty when it's open. */
  get lack(): string {
    const missing = this.missing();
    return missing === Missing.Nothing ? '' : this.explain(missing);
  }

  /** A missing level is told before a missing VIP level. There may be a VIP level that opens it whatever is missing. */
  private missing(): Missing {
    const player = App.P;
    if (this.vipLevExtend > 0 && player.getVip() >= this.vipLevExtend) return Missing.Nothing;
    if (player.getRoleLev() < this.playerLev) return Missing.PlayerLevel;
    if (player.getVip() < this.vipLev) return Missing.Vip;
    if (player.getMainCityLev() < this.mainCityLev) return Missing.CityLevel;
    if (this.isMilestoneOver()) return Missing.Milestone;
    if (CGame.time.getOpenServerDay() < this.openServerDay) return Missing.ServerDay;
    return this.unlockTiles > 0 && this.lacksAreas() ? Missing.Areas : Missing.Nothing;
  }

  /** A milestone that the server hasn't listed yet closes nothing. */
  private isMilestoneOver(): boolean {
    if (this.milestoneId <= 0) return false;
    const milestone = service('MilestoneData')?.getSortServerAllData()[this.milestoneId];
    return milestone !== undefined && CGame.time.serverTime > milestone.CloseTime;
  }

  private lacksAreas(): boolean {
    const areas = service('CMapData')?.getMaxMapUnlockedCount() ?? 0;
    if (areas !== this.unlockTiles) return areas < this.unlockTiles;
    // The last area counts once the battle that guards it is won.
    const chapter = App.P.getChapterData().getMaxChapterIndex();
    return chapter > 0 && chapter < this.unlockTiles;
  }

  private explain(missing: Exclude<Missing, Missing.Nothing>): string {
    switch (missing) {
      case Missing.Vip:
        return LMgr.Targs(missing, this.vipLev);
      case Missing.PlayerLevel:
        return LMgr.Targs(missing, this.playerLev);
      case Missing.CityLevel:
        return LMgr.Targs(missing, this.mainCityLev);
      case Missing.ServerDay:
        return LMgr.Targs(missing, this.openServerDay);
      case Missing.Areas:
        // Players don't count the two areas that they begin with.
        return LMgr.Targs(missing, this.unlockTiles - 2);
      default:
        return LMgr.TN(missing);
    }
  }
}
