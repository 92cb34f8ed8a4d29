// The famous cities as the server tells of them: who holds and governs each, what it yields, which task it has set, and
// whose armies help there.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { service } from '#core/hub/services';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { WorldMarchData } from '#map/data/WorldMarchData';
import type {
  FamousCityBase,
  FamousCityDetailTask,
  FamousCityOwner,
  FamousCityTask,
  FCReward,
  FCRewardQueryInfo,
  FCRewardType,
  MarchData,
  RankMemberNode,
  Received,
} from '#protocol/index';
import { e } from '#types/events';
import { MCCityAwardInfo } from './MCCityAwardInfo';
import { MCCityInfo } from './MCCityInfo';

const ANY = -1;

export const byNumber = (a: number, b: number): number => a - b;

export const typeOfCity = (id: number): number | null => {
  const row = csvMgr.getDataById('FamousCity', id);
  return row?.Type ?? null;
};

/** The hero who guards a city while nobody holds it. */
export function guardOf(id: number): string {
  const [[hero = 0] = []] = listCell<readonly number[]>(csvMgr.getDataById('FamousCity', id)?.Hero);
  const row = hero > 0 ? csvMgr.getDataById('Hero', hero) : null;
  return row ? LMgr.TC(row.Name) : '';
}

export class FamousCities {
  private readonly cities = new Map<number, MCCityInfo>();
  private readonly owners = new Map<number, Received<FamousCityOwner>>();
  private readonly awards = new Map<number, MCCityAwardInfo>();
  private readonly tasks = new Map<number, Received<FamousCityDetailTask>>();
  private taskRanks: readonly RankMemberNode[] = [];
  /** Armies that help in a city. */
  private readonly helpers = new Map<number, Map<string, WorldMarchData>>();

  // ---- who holds them ------------------------------------------------------------------------------------------------

  syncCityInfo(city: Received<FamousCityBase> | undefined, hasDefender = false, tells = true): void {
    if (!city?.CId) return;
    this.cities.set(city.CId, new MCCityInfo(city, hasDefender));
    if (tells) CGame.dispatchEvent(e.e32003);
  }

  syncAllCityInfo(
    cities: readonly Received<FamousCityBase>[] = [],
    { Detail = {} }: FamousCityTask = {},
    ranks: readonly RankMemberNode[] = [],
  ): void {
    for (const city of cities) this.syncCityInfo(city, false, false);
    for (const [id, task] of Object.entries(Detail)) this.tasks.set(Number(id), task);
    this.taskRanks = ranks;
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

  /** Those that the player's alliance holds, also if only for now. */
  protected get ownCities(): MCCityInfo[] {
    const own = [...this.cities.values()].filter((city) => city.IsSelfInCity());
    return own.sort((a, b) => a.cityID - b.cityID);
  }

  private get takenCities(): number[] {
    return this.ownCities.filter((city) => city.IsOccupy()).map(({ cityID }) => cityID);
  }

  /** Taken by the player's alliance; type 0 is any. */
  getSelfOccutyCityList(type = 0): number[] {
    return this.takenCities.filter((id) => {
      const own = typeOfCity(id);
      return own !== null && (type <= 0 || own === type);
    });
  }

  // ---- what they yield -----------------------------------------------------------------------------------------------

  /** Asks anew for all that the player's alliance has taken. */
  sendRefreshAllCityAward(): void {
    const { takenCities } = this;
    if (takenCities.length === 0) return;
    this.awards.clear();
    service('MingChenMgr')?.sendQueryCityAward(takenCities);
  }

  /** Of each city, also what it has been paid for since. */
  protected get knowsAwards(): boolean {
    const taken = this.ownCities.filter((city) => city.IsOccupy());
    return taken.every(({ cityID, rewardTime }) => {
      const award = this.awards.get(cityID);
      return award !== undefined && award.rewardTime >= rewardTime;
    });
  }

  syncCityAward(cities: readonly Received<FCRewardQueryInfo>[] = []): void {
    for (const city of cities) this.awards.set(city.CId ?? 0, new MCCityAwardInfo(city));
    CGame.dispatchEvent(e.e32004);
  }

  /** Something was handed out. */
  syncCityAwardSplit(id: number, kind: FCRewardType, reward: Received<FCReward> | undefined): void {
    const award = this.awards.get(id);
    if (!award) return;
    award.updateRewardInfo(kind, reward);
    CGame.dispatchEvent(e.e32004);
  }

  getCityAwardInfoByID(id: number): MCCityAwardInfo | null {
    return this.awards.get(id) ?? null;
  }

  getCityListAwardInfo(ids: readonly number[]): MCCityAwardInfo[] {
    return ids.flatMap((id) => this.awards.get(id) ?? []);
  }

  /** Something waits for the leader to hand it out; what a lost city yielded is lost, too. */
  IsHasCityAward(type = ANY): boolean {
    const isWanted = (id: number): boolean =>
      this.IsSelfDefCity(id) && (type === ANY || typeOfCity(id) === type);
    return (
      App.F.IsUnionMaster() &&
      [...this.awards.values()].some((award) => award.hasAny && isWanted(award.cityID))
    );
  }

  // ---- tasks of those that aren't taken yet ----------------------------------------------------------------------------

  syncCityTask({ Detail = {} }: FamousCityTask = {}): void {
    for (const [id, task] of Object.entries(Detail)) {
      this.tasks.set(Number(id), task);
      CGame.dispatchEvent(e.e32028, Number(id));
    }
  }

  getCityTaskByID(id: number): Received<FamousCityDetailTask> | null {
    return this.tasks.get(id) ?? null;
  }

  getCityTaskRankList(): readonly RankMemberNode[] {
    return this.taskRanks;
  }

  getSelfCityTaskList(): number[] {
    const open = this.ownCities.filter((city) => !city.IsOccupy() && this.tasks.has(city.cityID));
    return open.map(({ cityID }) => cityID);
  }

  // ---- armies that help ----------------------------------------------------------------------------------------------

  updateGoList(id: number, marches: readonly MarchData[] | undefined): void {
    if (!marches) return;
    const shown = marches.flatMap((march) => App.M?.createWorldMarchData(march) ?? []);
    this.helpers.set(id, new Map(shown.map((march) => [march.objID, march])));
  }

  clearCityGoList(id: number): void {
    this.helpers.get(id)?.clear();
  }

  getGoList(id: number): WorldMarchData[] {
    return [...(this.helpers.get(id)?.values() ?? [])];
  }

  getGoMarch(id: number, march: string): WorldMarchData | null {
    return this.helpers.get(id)?.get(march) ?? null;
  }

  removeGoList(id: number, { Id }: { Id: string }): void {
    this.helpers.get(id)?.delete(Id);
  }
}
