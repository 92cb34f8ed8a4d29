// The war for the famous cities: its phase, which cities the player's alliance fights for, and how each stands.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { register } from '#core/registry';
import { csvMgr } from '#core/tables/csvMgr';
import { changed } from '#data/counted';
import { storeOf } from '#data/stores';
import { tell } from '#data/tell';
import {
  type FamousCityBase,
  type FamousCityOwner,
  FamousCityState,
  type MarchData,
  type Received,
  type Time,
} from '#protocol/index';
import { e } from '#types/events';
import { MCCityInfo } from './MCCityInfo';

declare module '#core/tables/Tables' {
  interface Tables {
    /** Cities that alliances fight for; the emperor's city and its towers, too. */
    FamousCity: {
      Id: string;
      /** `MingChenType` */
      Type: string;
      /** Text key. */
      Name: string;
      MapResId: string;
      /** Tile of the world map: [x, y]. */
      Pos: string;
      /** Row of `Attribute`: what it gives the alliance that holds it. */
      AttrId: string;
      /** Who guards it while nobody holds it: list of [hero]. */
      Hero: string;
    };
  }
}

type March = { readonly objID: string };

const REGISTERED = 21707;
const WITHDRAWN = 21708;

const byNumber = (a: number, b: number): number => a - b;

export class MCData {
  static {
    register('MCData', this);
  }

  private phase = FamousCityState.Null;
  private phaseEnd: Time = 0;
  private buffEnd: Time = 0;
  private applied = new Set<number>();
  private isNew = false;
  /** Cities that the alliance may have. */
  maxMCCount = 0;
  private readonly cities = new Map<number, MCCityInfo>();
  private readonly owners = new Map<number, Received<FamousCityOwner>>();
  /** Armies that help in a city. */
  private readonly helpers = new Map<number, Map<string, March>>();

  static it(): MCData {
    return storeOf(MCData);
  }

  // ---- the war -------------------------------------------------------------------------------------------------------

  syncActivityState(phase: FamousCityState, end: Time, buffEnd: Time): void {
    if (phase !== this.phase && phase !== FamousCityState.Null) this.isNew = true;
    Object.assign(this, { phase, phaseEnd: end, buffEnd });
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
    const held = [...this.cities.values()].filter((city) => city.IsSelfInCity()).length;
    return Math.min(this.maxMCCount - held, Global.it().getMCMaxJoinCount());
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
    return this.applyCity.find((id) => Number(csvMgr.getDataById('FamousCity', id)?.Type) === type) ?? 0;
  }

  // ---- cities --------------------------------------------------------------------------------------------------------

  syncCityInfo(city: Received<FamousCityBase> | undefined, hasDefender = false, tells = true): void {
    if (!city?.CId) return;
    this.cities.set(city.CId, new MCCityInfo(city, hasDefender));
    if (tells) CGame.dispatchEvent(e.e32003);
  }

  syncAllCityInfo(cities: readonly Received<FamousCityBase>[] = []): void {
    for (const city of cities) this.syncCityInfo(city, false, false);
    CGame.dispatchEvent(e.e32003);
  }

  syncCityWin(id: number, wins: number): void {
    if (this.cities.get(id)?.updateCurrentWin(wins)) CGame.dispatchEvent(e.e32028);
  }

  updateNowOwnerInfo(owners: readonly Received<FamousCityOwner>[] | undefined): void {
    if (!owners) return;
    for (const owner of owners) this.owners.set(owner.CId ?? 0, owner);
    CGame.dispatchEvent(e.e32006);
  }

  getCityInfoByID(id: number): MCCityInfo | null {
    return this.cities.get(id) ?? null;
  }

  getCityNowOwnerByID(id: number): Received<FamousCityOwner> | null {
    return this.owners.get(id) ?? null;
  }

  IsFreeCity(id: number): boolean {
    return !this.cities.get(id)?.IsOccupy();
  }

  IsSelfDefCity(id: number): boolean {
    return this.cities.get(id)?.IsSelfInCity() ?? false;
  }

  /** Held by the player's alliance, but not yet for good. */
  IsSelfTempOccupyCity(id: number): boolean {
    return this.IsSelfDefCity(id) && this.IsFreeCity(id);
  }

  /** Taken by the player's alliance; type 0 is any. */
  getSelfOccutyCityList(type = 0): number[] {
    const own = [...this.cities.values()].filter((city) => city.IsOccupy() && city.IsSelfInCity());
    const isWanted = ({ cityID }: MCCityInfo): boolean => {
      const row = csvMgr.getDataById('FamousCity', cityID);
      return row !== null && (type <= 0 || Number(row.Type) === type);
    };
    return own
      .filter(isWanted)
      .map(({ cityID }) => cityID)
      .sort(byNumber);
  }

  // ---- armies that help ----------------------------------------------------------------------------------------------

  updateGoList(id: number, marches: readonly MarchData[] | undefined): void {
    if (!marches) return;
    const shown = marches.flatMap((march) => App.M?.createWorldMarchData?.(march) ?? []);
    this.helpers.set(id, new Map(shown.map((march) => [march.objID, march])));
  }

  clearCityGoList(id: number): void {
    this.helpers.get(id)?.clear();
  }

  getGoList(id: number): March[] {
    return [...(this.helpers.get(id)?.values() ?? [])];
  }

  getGoMarch(id: number, march: string): March | null {
    return this.helpers.get(id)?.get(march) ?? null;
  }

  removeGoList(id: number, { Id }: { Id: string }): void {
    this.helpers.get(id)?.delete(Id);
  }
}
