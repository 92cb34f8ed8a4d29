// The areas of the city: open, next to be opened, or under the mist. A battle may stand on one that has been opened.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { csvMgr } from '#core/tables/csvMgr';
import { fromTable } from '#core/tables/fromTable';
import { listCell } from '#core/tables/listCell';
import { now } from '#engine/index';
import { BuildType, type ItemPair } from '#protocol/index';
import { TMapLayerType, TMapSpecialID } from '#types/map';
import { mapFiles, tileIndex } from './mapFiles';
import type { TMapFileData } from './TMapFileData';
import { footprintOf, type Tile } from './TMapSpace';

interface Area {
  id: number;
  /** Its lowest tile. */
  base: Readonly<Tile> | null;
  more: readonly Readonly<Tile>[];
  moreOpensWith: number;
  near: readonly number[];
  /** Row of the unlock that opens it. */
  unlock: number;
}

/** Tiles at its head that open with it. */
const HEAD = 9;
/** ms after which nobody fights for an area that has opened. */
const PATIENCE = 30_000;

const areas = fromTable('MapMask', new Map<number, Area>(), ({ byId }) => {
  const all = Object.values(byId).map((row): Area => {
    const base = listCell<number>(row.BasePos);
    return {
      id: row.Id,
      base: base.length >= 2 ? [Number(base[0]), Number(base[1])] : null,
      more: listCell<Tile>(row.ExtendTile).filter((tile) => tile.length >= 2),
      moreOpensWith: row.ExtendTileOpenId,
      near: listCell<number>(row.NearIndex).map(Number),
      unlock: row.UnlockIndex,
    };
  });
  return new Map(all.map((area) => [area.id, area]));
});

const byHead = fromTable(
  'MapMask',
  new Map<number, number>(),
  () => new Map([...areas().values()].flatMap(({ id, base }) => (base ? [[tileIndex(...base), id]] : []))),
);

const unlocked = new Set<number>();
const next = new Set<number>();
let awaited = { id: 0, since: 0 };

const hasBattle = ([x, y]: Readonly<Tile>): boolean => App.P.getChapterData().getDataByPos(x, y) !== null;

/**
 * Opens the mist of a city's map over what its ruler has unlocked; doing it twice changes nothing.
 * `size`: tiles that open at the head of an area; the others follow when their time comes.
 */
export function liftMist(
  map: TMapFileData,
  ids: readonly number[],
  isFoughtFor: (tile: Readonly<Tile>) => boolean,
  size: number,
): void {
  const open = (x: number, y: number, id = 0): void => map.setLayerData(TMapLayerType.MASK, x, y, id);
  const isFreed = (id: number): boolean => {
    const base = areas().get(id)?.base;
    return ids.includes(id) && !!base && !isFoughtFor(base);
  };
  for (const id of ids) {
    const { base, more = [], moreOpensWith = 0 } = areas().get(id) ?? {};
    if (!base) continue;
    if (isFoughtFor(base)) open(...base, TMapSpecialID.MASK_DUPLICATE);
    else {
      for (const [dx, dy] of footprintOf(base[1], size)) open(base[0] + dx, base[1] + dy);
      if (moreOpensWith === 0 || isFreed(moreOpensWith)) for (const [x, y] of more) open(x, y);
    }
  }
}

/** The lowest tile of the first area of a map on which a battle waits. */
export function areaWithBattle(map: TMapFileData): Readonly<Tile> | null {
  for (const { base } of areas().values())
    if (base && map.getLayerData(TMapLayerType.MASK, ...base) === TMapSpecialID.MASK_DUPLICATE) return base;
  return null;
}

const firstCost = (cost: string | undefined): ItemPair | undefined => listCell<ItemPair>(cost)[0];

/** Whether the next area can be opened. */
export const enum UnlockState {
  /** The main city must grow, or there is nothing left. */
  LevelTooLow = 0,
  TooExpensive = 1,
  Ready = 2,
}

export const cityAreas = {
  cleanAreas(): void {
    unlocked.clear();
    next.clear();
  },

  setUnlocked(ids: readonly number[] = []): void {
    for (const id of ids) unlocked.add(Number(id));
  },

  /** An area has opened; the server tells of the battle for it by itself, before this or after. 0: it has come. */
  awaitBattle(id: number): void {
    awaited = { id, since: now() };
  },

  isUnlocked: (id: number): boolean => unlocked.has(id),

  /** Unlocked, and nobody fights for it any more. */
  isFree(id: number): boolean {
    const base = areas().get(id)?.base;
    const isAwaited = id === awaited.id && now() - awaited.since < PATIENCE;
    return unlocked.has(id) && !isAwaited && !(base && hasBattle(base));
  },

  /** Opens the mist over what is unlocked; doing it twice changes nothing. */
  updateCityMapMaskData(): void {
    mapFiles.cityMapData.resetMapData();
    next.clear();
    for (const id of Global.it().getMapDefaultUnlockIndex()) next.add(id);
    const ids = [...unlocked].sort((a, b) => a - b);
    liftMist(mapFiles.cityMapData, ids, hasBattle, HEAD);
    for (const id of ids) {
      const { base, near = [] } = areas().get(id) ?? {};
      if (base && !hasBattle(base)) for (const one of near) if (!unlocked.has(one)) next.add(one);
    }
    for (const id of unlocked) next.delete(id);
  },

  checkIsNearIndex: (id: number): boolean => next.has(id),

  /** The area whose lowest tile this is, or 0. */
  getMapUnlockIndex: (x: number, y: number): number => byHead().get(tileIndex(x, y)) ?? 0,

  getTotalUnlockedIndex: (): number => unlocked.size,
  getMaxMapUnlockedCount: (): number => unlocked.size,

  // ---- the next one ----------------------------------------------------------------------------------------------

  getMapCurrentUnlockConfig: () => csvMgr.getCsvData('MapUnlock')?.[unlocked.size + 1] ?? null,

  getMapUnlockCost: (row: { Cost: string } | null): number => firstCost(row?.Cost)?.[1] ?? 0,

  getMapUnlockMainCityLev: (): number => cityAreas.getMapCurrentUnlockConfig()?.MainLv ?? 0,

  /** The battle that waits, or the lowest tile of the next area. */
  getNextUnlockPos(): Readonly<Tile> | null {
    const battle = App.P.getChapterData().getFirstDuplicateData();
    if (battle) return battle.Pos ? [battle.Pos.X, battle.Pos.Y] : null;
    const row = cityAreas.getMapCurrentUnlockConfig();
    if (!row) return null;
    for (const { unlock, base } of areas().values()) if (unlock === row.Id) return base;
    return null;
  },

  checkIsCanUnlock(): { type: UnlockState; costShareData: number[] } {
    const row = cityAreas.getMapCurrentUnlockConfig();
    if (!row || App.P.getMainCityLev() < row.MainLv)
      return { type: UnlockState.LevelTooLow, costShareData: [] };
    const [item, amount] = firstCost(row.Cost) ?? [0, 0];
    if (item === 0 || App.U.getTotalAmount(item) >= amount)
      return { type: UnlockState.Ready, costShareData: [] };
    return { type: UnlockState.TooExpensive, costShareData: [item] };
  },

  getFirstNearUnlockIndex: (): number => {
    const row = cityAreas.getMapCurrentUnlockConfig()?.Id ?? 0;
    for (const id of next) if (areas().get(id)?.unlock === row) return id;
    return next.values().next().value ?? 0;
  },

  /** Area of the battle that waits, or 0. */
  getFirstDuplicateIndex(): number {
    const battle = App.P.getChapterData().getFirstDuplicateData();
    return battle ? cityAreas.getMapUnlockIndex(battle.Pos.X, battle.Pos.Y) : 0;
  },

  getCurrentDuplicateUnlockIndex: (): number => cityAreas.getFirstDuplicateIndex(),

  // ---- buildings that battles unlock -----------------------------------------------------------------------------

  getUnlockBuildCfg(buildIds: string | undefined) {
    for (const id of listCell<number>(buildIds)) {
      const row = csvMgr.getDataById('Build', id);
      if (row) return row;
    }
    return null;
  },

  IsBuildUnLockedByType(type: BuildType): boolean {
    const battle = App.P.getChapterData().getFirstDuplicateData();
    return isInChapters(type, battle ? battle.CId - 1 : unlocked.size);
  },

  IsBuildInChapter: (type: BuildType): boolean => isInChapters(type, Number.POSITIVE_INFINITY),

  IsUnlockHouse(): boolean {
    const row = cityAreas.getMapCurrentUnlockConfig();
    if (!row) return true;
    const battle = App.P.getChapterData().getFirstDuplicateData();
    return isInChapters(BuildType.House, (battle ? battle.CId : row.Chapter) - 1);
  },
};

/** Whether a battle up to this one unlocks such a building. */
function isInChapters(type: BuildType, last: number): boolean {
  return (csvMgr.getCsvDataArray('Chapter') ?? []).some(
    ({ Id, BuildId }) =>
      Id <= last && listCell<number>(BuildId).some((id) => csvMgr.getDataById('Build', id)?.Type === type),
  );
}
