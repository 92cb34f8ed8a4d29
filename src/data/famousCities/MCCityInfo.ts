// One famous city: its phase, who holds it, and how much of it he has won.
import { App } from '#core/hub/App';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { type FamousCityBase, FamousCityState, type Received, type Time } from '#protocol/index';

export class MCCityInfo {
  readonly cityID: number;
  readonly xTile: number;
  readonly yTile: number;
  readonly cityState: FamousCityState;
  /** End of its phase. */
  readonly actTime: Time;
  /** When its holder must defend it, and is paid next. */
  readonly battleTime: Time;
  readonly rewardTime: Time;
  readonly maxWin: number;
  curWin: number;
  /** Of the player's alliance. */
  selfWin: number;
  readonly userName: string;
  readonly gangCode: string;
  readonly gangID: number;
  readonly gangName: string;
  readonly gangFlag: number;
  readonly gangColor: number;

  /** `hasDefPlayer`: its own defender is still in it. */
  constructor(
    city: Received<FamousCityBase>,
    readonly hasDefPlayer: boolean,
  ) {
    this.cityID = city.CId ?? 0;
    const [x = 0, y = 0] = listCell<number>(csvMgr.getDataById('FamousCity', this.cityID)?.Pos);
    this.xTile = x;
    this.yTile = y;
    this.cityState = city.State ?? FamousCityState.Null;
    this.actTime = city.Time ?? 0;
    this.battleTime = city.DefTime ?? 0;
    this.rewardTime = city.NextRewardTime ?? 0;
    this.curWin = city.Win ?? 0;
    this.maxWin = city.MaxWin ?? 0;
    this.selfWin = city.Self ?? 0;
    this.userName = city.UName ?? '';
    this.gangCode = city.GCode ?? '';
    this.gangID = city.GId ?? 0;
    this.gangName = city.GName ?? '';
    this.gangFlag = city.GFlag ?? 0;
    this.gangColor = city.GColor ?? 0;
  }

  IsApplyState(): boolean {
    return this.cityState === FamousCityState.Apply;
  }
  IsBattleState(): boolean {
    return this.cityState === FamousCityState.Battle;
  }
  IsRewardState(): boolean {
    return this.cityState === FamousCityState.Reward;
  }

  /** Taken for good. */
  IsOccupy(): boolean {
    return this.curWin >= this.maxWin;
  }

  IsSelfInCity(): boolean {
    return App.P.getGangId() > 0 && this.gangID === App.P.getGangId();
  }

  getSelfCurrentWin(): number {
    return this.IsSelfInCity() ? this.curWin : this.selfWin;
  }

  /** Whether the player's alliance has just taken it. */
  updateCurrentWin(wins: number): boolean {
    this.curWin = wins;
    if (!this.IsSelfInCity()) return false;
    this.selfWin = wins;
    return this.IsOccupy();
  }
}
