// The maps' files, and which map is shown.
import { GameConfig } from '#core/config/GameConfig';
import { Point } from '#engine/index';
import { ConstUI } from '#types/ConstUI';
import { CMapIndex, TMapLayerType } from '#types/map';
import { TMapFileData } from './TMapFileData';
import { tileLeft } from './TMapSpace';
import { tileKey } from './TMapTile';
import type { TMapTileData } from './TMapTileData';

/** More than any map has columns. */
const ROW_KEYS = 10_000;

/** A number for each tile: maps and sets keyed by it make no texts. */
export const tileIndex = (x: number, y: number): number => y * ROW_KEYS + x;

export const mapFiles = {
  cityMapData: new TMapFileData(GameConfig.MAIN_CITY_MAP),
  worldMapData: new TMapFileData(GameConfig.WORD_MAP),
  /** Where servers fight each other. */
  scuffleMapData: new TMapFileData(GameConfig.CS_SUCFFLE_MAP),

  currentMap: CMapIndex.NONE as CMapIndex,
  /** Shown before, or to return to after a war between servers. */
  prevMap: CMapIndex.NONE as CMapIndex,
  /** Where the request to enter leads that is on its way. */
  nextMap: CMapIndex.NONE as CMapIndex,
  prevCrossCId: 0,
  /** Another player's city, shown in place of the current map. */
  visited: null as TMapFileData | null,

  get IsInCityMap(): boolean {
    return mapFiles.currentMap === CMapIndex.CITY_MAP;
  },
  get IsInWorldMap(): boolean {
    return mapFiles.currentMap === CMapIndex.WORLD_MAP;
  },
  get IsInCSMap(): boolean {
    return mapFiles.currentMap === CMapIndex.CSMAP_Scuffle;
  },

  /** The map on show is one on which players' cities stand. */
  get showsLand(): boolean {
    return !mapFiles.visited && (mapFiles.IsInWorldMap || mapFiles.IsInCSMap);
  },

  /** The file of the map on show. */
  get current(): TMapFileData {
    return mapFiles.visited ?? (mapFiles.showsLand ? mapFiles.land : mapFiles.cityMapData);
  },
  /** The file of the world, or of the war that is shown in its place. */
  get land(): TMapFileData {
    return mapFiles.IsInCSMap ? mapFiles.scuffleMapData : mapFiles.worldMapData;
  },

  /** Reads the map's file before it's shown. */
  checkMapData(map: CMapIndex): void {
    if (map === CMapIndex.WORLD_MAP) mapFiles.worldMapData.unZipMapInfo();
    else if (map === CMapIndex.CSMAP_Scuffle) mapFiles.scuffleMapData.unZipMapInfo();
    else if (map === CMapIndex.CITY_MAP) mapFiles.cityMapData.unZipMapInfo();
  },

  /** Tiles across, and rows. */
  getMapRow: (): number => mapFiles.current.mapRow,
  getMapCol: (): number => mapFiles.current.mapCol,
  getTileWidth: (): number => mapFiles.current.tileWidth,
  getTileHeight: (): number => mapFiles.current.tileHeight,

  getMapData: (layer: TMapLayerType, x: number, y: number): number =>
    mapFiles.current.getLayerData(layer, x, y, mapFiles.showsLand),

  getTileInfo: (id: number): TMapTileData | null => mapFiles.current.getTileDataByID(id),
  getCityMapTileInfo: (id: number): TMapTileData | null => mapFiles.cityMapData.getTileDataByID(id),

  getMapTileIndex: tileIndex,
  getTileIndexKey: tileKey,

  /** The upper left corner of the tile's box. */
  getMapCellPos(x: number, y: number, out: Point = new Point()): Point {
    const { tileWidth, tileHeight } = mapFiles.current;
    return out.set(tileLeft(x, y, tileWidth), (y * tileHeight) / 2);
  },

  getMapCellPosXY(x: number, y: number): [number, number] {
    const { tileWidth, tileHeight } = mapFiles.current;
    return [tileLeft(x, y, tileWidth), (y * tileHeight) / 2];
  },

  /** Whether nobody may build there and no troops may pass. */
  checkTileAction(x: number, y: number): boolean {
    const map = mapFiles.current;
    const at = (layer: TMapLayerType) => map.getLayerData(layer, x, y, mapFiles.showsLand);
    if (at(TMapLayerType.ALPHA) > 0 || at(TMapLayerType.MASK) > 0) return false;
    return [TMapLayerType.FLOOR_BOTTOM, TMapLayerType.FLOOR_TOP].every(
      (layer) => map.getTileDataByID(at(layer))?.isCanPut ?? true,
    );
  },

  /** The tile that one sees there: its picture, or plain ground. */
  getGroundPicture(x: number, y: number): string {
    const map = mapFiles.current;
    const at = (layer: TMapLayerType): number => map.getLayerData(layer, x, y, mapFiles.showsLand);
    const id = at(TMapLayerType.FLOOR_BOTTOM) || at(TMapLayerType.FLOOR_TOP);
    const bare = mapFiles.showsLand ? map.getLoopBigMapTileUrl() : ConstUI.getFloorTilePath(0);
    return (id > 0 && map.getTileDataByID(id)?.resURL) || bare;
  },

  // ---- background ------------------------------------------------------------------------------------------------

  getCurrentBigMapTileUrl: (x: number, y: number, well = false): string =>
    well ? mapFiles.current.getBigMapWellUrl(x, y) : mapFiles.current.getBigMapUrl(x, y),

  getCurrentLoopBigMapTileUrl: (): string => mapFiles.current.getLoopBigMapTileUrl(),

  getIsLoopBackground: (): boolean => mapFiles.showsLand,
};
