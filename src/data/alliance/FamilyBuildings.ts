// What the alliance has on the world map, and its vault.
import { Global } from '#core/config/Global';
import { CGame } from '#core/hub/CGame';
import { QDictionary } from '#core/runtime/QDictionary';
import { csvMgr } from '#core/tables/csvMgr';
import {
  type BoxLog,
  type ById,
  type DetailSupplyInfo,
  type GameReplies,
  type GangBag,
  type GangBuildInfo,
  type GangIron,
  type GangLand,
  type GangPagoda,
  type GangPagodaObj,
  GangScienceSkill,
  type ItemPair,
  type Point,
  type Received,
  type Time,
} from '#protocol/index';
import { UnionBuildType } from '#types/cdef/social';
import { e } from '#types/events';
import { changed } from '../counted';
import { FamilyScience } from './FamilyScience';

/**
 * Keeps the alliance's lands, mines, warehouses, towers and supplying towns as the server sends
 * them, together with the vault and the player's share. Setters replace or patch these records,
 * and the getters work out counts, limits, positions and totals from them when asked. Questions
 * about a building of unknown kind look its `Type` up in the `GangBuild` table first and then
 * search the matching record. Updates of towers and vault send their event after the fields are
 * set, so listeners can read the new state at once. Subclasses extend `clearFamilyData` and call
 * it through `super`.
 */
interface Building {
  CId: number;
  Pos: Point;
  BuildInfo?: GangBuildInfo;
}

/** Seconds from one collection to the next. */
const COLLECTION = 3600;

/**
 * Searches by `CId`, not by the key of `List`, and takes the first match if several buildings
 * share it.
 */
const first = (record: { List?: ById<Building> }, id: number): Building | undefined =>
  Object.values(record.List ?? {}).find(({ CId }) => CId === id);

/**
 * An entry may exist without a place: one with `Pos` 0, 0 counts as built, but not with `onMap`,
 * where both coordinates must be above 0.
 */
const hasBuilt = ({ List = {} }: { List?: ById<Building> }, onMap: boolean): boolean =>
  Object.values(List).some(({ Pos }) => !onMap || (Pos.X > 0 && Pos.Y > 0));

export class FamilyBuildings extends FamilyScience {
  private lands: GangLand = {};
  private mines: GangIron = {};
  private warehouses: GangBag = {};
  private readonly towers = new QDictionary<GangPagodaObj>();
  private readonly towns = new QDictionary<DetailSupplyInfo>();
  /**
   * Running sums of `Num` over `towns`. `takeTowns` only adds to them, so they must be set to 0
   * before it runs.
   */
  private townCounts = { resource: 0, buff: 0 };
  private vault: readonly ItemPair[] = [];
  /** The player's share of what the towns give. */
  private share: readonly ItemPair[] = [];
  /**
   * Server time in seconds, compared with `COLLECTION`. At 0 the hour has long passed.
   */
  private lastCollection: Time = 0;
  private log: readonly BoxLog[] = [];
  /** Something about the alliance's land waits to be seen. */
  BaoLeiRP = false;

  // ---- buildings ---------------------------------------------------------------------------------------------------

  setMyGangLandInfo(lands: GangLand): void {
    this.lands = lands;
  }

  setMyGangIronInfo(mines: GangIron): void {
    this.mines = mines;
  }

  setMyGangBagInfo(warehouses: GangBag): void {
    this.warehouses = warehouses;
  }

  getMyGangLandInfo(): GangLand {
    // The missing `List` is created in the held record itself, so callers get the live object and
    // what they write into it stays.
    this.lands.List ??= {};
    return this.lands;
  }

  getMyGangIronInfo(): GangIron {
    this.mines.List ??= {};
    return this.mines;
  }

  getMyGangBagInfo(): GangBag {
    this.warehouses.List ??= {};
    return this.warehouses;
  }

  getGangLandCount(): number {
    return Object.keys(this.lands.List ?? {}).length;
  }

  getCompleteGangLandCount(): number {
    // A building without `BuildInfo` isn't counted as complete.
    return Object.values(this.lands.List ?? {}).filter(({ BuildInfo }) => BuildInfo?.BGood).length;
  }

  getGangLandInfoByID(id: number): Building | undefined {
    return first(this.lands, id);
  }

  getGangResourceInfoByID(id: number): Building | undefined {
    return first(this.mines, id);
  }

  getGangBagInfoByID(id: number): Building | undefined {
    return first(this.warehouses, id);
  }

  /** `onMap`: it stands already. */
  getHasBuiltGangIronState(onMap = false): boolean {
    return hasBuilt(this.mines, onMap);
  }

  getHasBuiltGangBagState(onMap = false): boolean {
    return hasBuilt(this.warehouses, onMap);
  }

  // ---- towers ------------------------------------------------------------------------------------------------------

  syncGangPagodaList(record: GangPagoda | undefined): void {
    // A reply without a list leaves the known towers alone; only one with a list, even an empty
    // one, replaces them.
    if (!record?.List) return;
    this.towers.clear();
    for (const tower of Object.values(record.List)) this.towers.set(tower.Id, tower);
    CGame.dispatchEvent(e.e33010);
  }

  syncGangPagodaInfo(tower: GangPagodaObj | undefined): void {
    if (!tower) return;
    // Adds a new tower or overwrites the one with the same `Id`, so the same push may arrive
    // twice.
    this.towers.set(tower.Id, tower);
    CGame.dispatchEvent(e.e33011);
  }

  deleteGangPagodaInfo(tower: GangPagodaObj | undefined): void {
    if (!tower) return;
    this.towers.remove(tower.Id);
    CGame.dispatchEvent(e.e33011);
  }

  getAllGangFlag(): QDictionary<GangPagodaObj> {
    return this.towers;
  }

  getGangPagodaCount(): number {
    return this.towers.length;
  }

  /** Without `towerId` the first of this kind. */
  getGangPagodaInfoByID(id: number, towerId?: string): GangPagodaObj | null {
    // `Id` names one tower and `CId` its kind, which several towers can share. Hence the two ways
    // to search.
    if (towerId !== undefined) return this.towers.get(towerId);
    return this.towers.values.find(({ CId }) => CId === id) ?? null;
  }

  /** Those that aren't whole. */
  getWorkGangPagodaList(): number[] {
    // A tower with 80 of 100 is listed, one with 100 of 100 or without `BuildInfo` is not. The
    // result holds kinds, so two damaged towers of one kind give the same number twice.
    return this.towers.values.flatMap(({ CId, BuildInfo }) =>
      BuildInfo && BuildInfo.HpCur < BuildInfo.HpMax ? [CId] : [],
    );
  }

  getMaxGangFlagCount(): number {
    // The limit is a base from the settings plus what the alliance's science adds, so it can rise
    // while the player is a member.
    return Global.it().getGangFlagDefaultMaxCount() + this.bestOf(GangScienceSkill._22CTA);
  }

  // ---- any building --------------------------------------------------------------------------------------------------

  getGangBuildMaxCount(kind: UnionBuildType): number {
    switch (kind) {
      case UnionBuildType.GangFlag:
        return this.getMaxGangFlagCount();
      case UnionBuildType.GangLand:
      // For these kinds the table has one row per building that may exist, so the number of rows
      // is the limit.
      case UnionBuildType.GangWarehouse:
      case UnionBuildType.GangFireTown:
        return csvMgr.getDataArr('GangBuild', { Type: kind }).length;
      default:
        return 1;
    }
  }

  getGangBuildCurrentCount(kind: UnionBuildType): number {
    switch (kind) {
      case UnionBuildType.GangLand:
        return this.getGangLandCount();
      case UnionBuildType.GangWarehouse:
        // Warehouses and mines are counted as 0 or 1, however many entries their lists have, and
        // they count before they stand on the map.
        return Number(this.getHasBuiltGangBagState());
      case UnionBuildType.GangResours:
        return Number(this.getHasBuiltGangIronState());
      case UnionBuildType.GangFlag:
        return this.getGangPagodaCount();
      default:
        return 0;
    }
  }

  private buildingOf(id: number, towerId: string | undefined): Building | null {
    // An id that isn't in the table, or a table that isn't there, ends in `default` and gives
    // null, which both callers pass on.
    switch (csvMgr.getCsvData('GangBuild')?.[id]?.Type) {
      case UnionBuildType.GangLand:
        return this.getGangLandInfoByID(id) ?? null;
      case UnionBuildType.GangWarehouse:
        return this.getGangBagInfoByID(id) ?? null;
      case UnionBuildType.GangResours:
        return this.getGangResourceInfoByID(id) ?? null;
      case UnionBuildType.GangFlag:
        return this.getGangPagodaInfoByID(id, towerId);
      default:
        return null;
    }
  }

  /** Towers need their id. */
  getGangUnitBuildInfo(id: number, towerId = ''): GangBuildInfo | null {
    return this.buildingOf(id, towerId)?.BuildInfo ?? null;
  }

  getGangBuildPos(id: number, towerId?: string): Point | null {
    // An absent `towerId` is handed on as undefined, so for towers this is the position of the
    // first one of the kind.
    return this.buildingOf(id, towerId)?.Pos ?? null;
  }

  // ---- vault -------------------------------------------------------------------------------------------------------

  updateGangBoxInfo(reply: Received<GameReplies['S2C_GangBox']>): void {
    // The reply is taken as the whole state: a part it lacks is emptied, not kept from before.
    this.vault = reply.Box ?? [];
    this.share = reply.ResSupply ?? [];
    this.lastCollection = reply.ResSupplyTime ?? 0;
    this.log = reply.BoxLogs ?? [];
    // Without this reset a second reply with the same 3 towns would make the count 6.
    this.townCounts = { resource: 0, buff: 0 };
    this.takeTowns(reply.Detail ?? []);
    changed('alliance');
    CGame.dispatchEvent(e.e33008);
  }

  private takeTowns(towns: readonly DetailSupplyInfo[]): void {
    this.towns.clear();
    for (const town of towns) {
      this.towns.set(town.SupplyId, town);
      // A town is counted under one heading at most, with resources tested first. One that is
      // neither is still kept in `towns` and so adds to the vault's income.
      if (Global.it().checkIsWorldResTown(town.SupplyId)) this.townCounts.resource += town.Num;
      else if (Global.it().checkIsWorldBuffTown(town.SupplyId)) this.townCounts.buff += town.Num;
    }
  }

  updateGangBox(vault: readonly ItemPair[] = []): void {
    // Only the contents change here; share, towns and log stay as the last full reply left them.
    this.vault = vault;
    CGame.dispatchEvent(e.e33009);
  }

  syncLastResSupplyTime(time: Time): void {
    this.lastCollection = time;
  }

  getGangVaultList(): readonly ItemPair[] {
    return this.vault;
  }

  getSelfVaultList(): readonly ItemPair[] {
    return this.share;
  }

  getGangCreateLogList(): readonly BoxLog[] {
    return this.log;
  }

  getTotalGangResTownCount(): number {
    return this.townCounts.resource;
  }

  getTotalGangBuffTownCount(): number {
    return this.townCounts.buff;
  }

  getGangVaultResAmount(itemId: number): number {
    // An item that the vault doesn't list counts as 0, so callers needn't tell missing from used
    // up.
    return this.vault.find(([id]) => id === itemId)?.[1] ?? 0;
  }

  hasVaultResource(): boolean {
    return this.share.some((pair) => pair.length === 2 && pair[1] > 0);
  }

  IsShowVaultResourceRedFlag(): boolean {
    // After a collection at 10000 the flag can come back from 13600 on, the full hour included,
    // and only if some amount in the share is above 0.
    return CGame.time.serverTime - this.lastCollection >= COLLECTION && this.hasVaultResource();
  }

  /** How much it can hold. */
  getGangValutWeight(): number {
    return this.bestOf(GangScienceSkill._21BRes);
  }

  /** What all towns together bring, by rising item. */
  getGangValutAddSpeed(): ItemPair[] {
    const totals = new Map<number, number>();
    // Amounts are added as sent, without multiplying by the town's `Num`. Towns with [5, 10], [3,
    // 2] and [5, 4] give [[3, 2], [5, 14]].
    for (const [id, amount] of this.towns.values.flatMap(({ SupplyVauitItems = [] }) => SupplyVauitItems))
      totals.set(id, (totals.get(id) ?? 0) + amount);
    return [...totals].sort(([a], [b]) => a - b);
  }

  getGangBuffTowenList(): DetailSupplyInfo[] {
    return this.towns.values.filter(({ SupplyId }) => Global.it().checkIsWorldBuffTown(SupplyId));
  }

  clearFamilyData(): void {
    this.lands = {};
    this.mines = {};
    this.warehouses = {};
    // The two dictionaries are readonly fields that `getAllGangFlag` hands out directly, so they
    // are emptied in place. The records above are replaced by new objects instead.
    this.towers.clear();
    this.towns.clear();
    this.vault = this.share = [];
    // Comes after the fields are emptied, so that whatever is counted from the alliance's data
    // finds nothing left of the old one.
    changed('alliance');
  }
}
