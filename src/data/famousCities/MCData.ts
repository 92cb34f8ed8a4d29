// The war for the famous cities: its phase, and which of them the player's alliance fights for.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { service } from '#core/hub/services';
import { register } from '#core/registry';
import { changed } from '#data/counted';
import { storeOf } from '#data/stores';
import { tell } from '#data/tell';
import { FamousCityState, type Time } from '#protocol/index';
import { e } from '#types/events';
import { byNumber, FamousCities, typeOfCity } from './FamousCities';

const REGISTERED = 21707;
const WITHDRAWN = 21708;

export class MCData extends FamousCities {
  static {
    register('MCData', this);
  }

  private phase = FamousCityState.Null;
  private phaseEnd: Time = 0;
  private buffEnd: Time = 0;
  private applied = new Set<number>();
  private isNew = false;
  private hasNewTasks = true;
  /** Cities that the alliance may have. */
  maxMCCount = 0;

  static it(): MCData {
    return storeOf(MCData);
  }

  // ---- the war -------------------------------------------------------------------------------------------------------

  syncActivityState(phase: FamousCityState, end: Time, buffEnd: Time): void {
    if (phase !== this.phase && phase !== FamousCityState.Null) {
      this.isNew = true;
      if (!this.knowsAwards) this.sendRefreshAllCityAward();
      // The leader has registered meanwhile, or all begins anew.
      if (this.phase !== FamousCityState.Null && App.P.getGangId() > 0)
        service('MingChenMgr')?.sendQueryMCApply();
    }
    this.phase = phase;
    this.phaseEnd = end;
    this.buffEnd = buffEnd;
    changed('activities');
    CGame.dispatchEvent(e.e32002);
  }

  get activytState(): FamousCityState {
    return this.phase;
  }
  get activityTime(): Time {
    return this.phaseEnd;
  }
  get buffEndTime(): Time {
    return this.buffEnd;
  }

  IsApplyState(): boolean {
    return this.phase === FamousCityState.Apply;
  }
  IsBattleState(): boolean {
    return this.phase === FamousCityState.Battle;
  }
  IsRewardState(): boolean {
    return this.phase === FamousCityState.Reward;
  }
  IsActivityOpen(): boolean {
    return this.phase !== FamousCityState.Null;
  }

  get isShowRedHot(): boolean {
    return this.isNew;
  }

  set isShowRedHot(isNew: boolean) {
    this.isNew = isNew;
    changed('activities');
    CGame.dispatchEvent(e.e32002);
  }

  // ---- registration --------------------------------------------------------------------------------------------------

  /** `tells`: the player has just chosen them. */
  syncApplyCity(ids: readonly number[] = [], tells = false): void {
    this.applied = new Set(ids.filter((id) => id > 0));
    if (tells) tell(this.applied.size > 0 ? REGISTERED : WITHDRAWN);
    CGame.dispatchEvent(e.e32001);
  }

  get applyCity(): number[] {
    return App.P.getGangId() > 0 ? [...this.applied].sort(byNumber) : [];
  }

  /** How many cities the alliance may still register for; below 0 when it holds too many. */
  get maxJoinCount(): number {
    if (App.P.getGangId() <= 0) return 0;
    return Math.min(this.maxMCCount - this.ownCities.length, Global.it().getMCMaxJoinCount());
  }

  IsJoined(): boolean {
    return this.applyCity.length > 0;
  }

  IsSelfApplyCity(id: number): boolean {
    return this.applyCity.includes(id);
  }

  /** Whether a changed city concerns the player; 0 is all. */
  IsCanSyncInfo(id: number): boolean {
    return id === 0 || this.applied.has(id);
  }

  IsApplyChanged(ids: readonly number[] = []): boolean {
    const known = ids.filter((id) => this.applied.has(id)).length;
    return ids.length > 0 && (known !== this.applied.size || this.applied.size < ids.length);
  }

  /** 0: none of this type. */
  getJoinCityByType(type: number): number {
    return this.applyCity.find((id) => typeOfCity(id) === type) ?? 0;
  }

  // ---- tasks ---------------------------------------------------------------------------------------------------------

  /** While the cities are fought for, their tasks rest. */
  IsHasCityTask(): boolean {
    return !this.IsBattleState() && this.getSelfCityTaskList().length > 0;
  }

  IsShowMCTaskRedHotFlag(): boolean {
    return this.hasNewTasks && this.IsHasCityTask();
  }

  /** Off once the player has seen them. */
  updateShowMCTaskFlag(areNew: boolean): void {
    this.hasNewTasks = areNew;
    CGame.dispatchEvent(e.e33017);
  }
}
