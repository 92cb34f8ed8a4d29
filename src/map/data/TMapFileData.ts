// A map: its file, read on first use, and what has changed on single tiles since.
import { csvMgr } from '#core/tables/csvMgr';
import { ConstUI } from '#types/ConstUI';
import { TMapLayerType, TMapSpecialID } from '#types/map';
import { type ParsedMap, parseMap, type TMapCellData } from './parseMap';
import type { TMapTileData } from './TMapTileData';

const OUTSIDE = -1;

/** Unlike for every layer and tile of a map less than 100 tiles wide; only such maps are changed. */
const overrideKey = (layer: TMapLayerType, x: number, y: number): number =>
  1_000_000 * (layer + 1) + 10_000 * x + y;

export class TMapFileData {
  private text = '';
  private parsed: ParsedMap | null = null;
  private readonly overrides = new Map<number, number>();
  mapRow = 0;
  mapCol = 0;
  tileWidth = 0;
  tileHeight = 0;

  /** A file of the configuration bundle; without one, the text is given. */
  constructor(private readonly file = '') {}

  formatDataByJSON(text: string, parseNow = true): void {
    this.text = text;
    this.clean();
    if (parseNow) this.unZipMapInfo();
  }

  get isUnZipComplete(): boolean {
    return this.parsed !== null;
  }

  /** A text that can't be read is an empty map. */
  unZipMapInfo(): ParsedMap | null {
    const text = this.parsed ? '' : this.text || csvMgr.txt[this.file];
    const parsed = text ? parseMap(text) : null;
    if (parsed) this.use(parsed);
    return this.parsed;
  }

  private use(parsed: ParsedMap): void {
    this.parsed = parsed;
    const { mapRow, mapCol, tileWidth, tileHeight } = parsed;
    this.mapRow = mapRow;
    this.mapCol = mapCol;
    this.tileWidth = tileWidth;
    this.tileHeight = tileHeight;
  }

  // ---- tiles -----------------------------------------------------------------------------------------------------

  /** The id on a tile. Outside of the map the ground reads as sea, or as -1. */
  getLayerData(layer: TMapLayerType, x: number, y: number, seaOutside = false): number {
    const map = this.unZipMapInfo();
    const own = this.overrides.size > 0 ? this.overrides.get(overrideKey(layer, x, y)) : undefined;
    if (own !== undefined && own !== OUTSIDE) return own;
    if (layer === TMapLayerType.NONE || layer === TMapLayerType.PLACE) return 0;
    const isOutside = x < 0 || y < 0 || x >= this.mapRow || y >= this.mapCol;
    if (layer === TMapLayerType.FLOOR_BOTTOM && isOutside)
      return seaOutside ? this.getWorldSeaTileID() : OUTSIDE;
    return map?.grids[layer].getData(x, y) ?? 0;
  }

  setLayerData(layer: TMapLayerType, x: number, y: number, id: number): void {
    this.overrides.set(overrideKey(layer, x, y), id);
  }

  /** What was set over a tile, or -1. */
  getNewData(layer: TMapLayerType, x: number, y: number): number {
    return this.overrides.get(overrideKey(layer, x, y)) ?? OUTSIDE;
  }

  getTileDataByID(id: number): TMapTileData | null {
    return this.parsed?.tiles.get(id) ?? null;
  }

  private find(fits: (tile: TMapTileData) => boolean): TMapTileData | null {
    for (const tile of this.parsed?.tiles.values() ?? []) if (fits(tile)) return tile;
    return null;
  }

  getWorldSeaTileID(): number {
    return this.find(({ cfgID }) => cfgID === TMapSpecialID.WORLD_SEA_TILE)?.id ?? OUTSIDE;
  }

  checkCleanableFloor(x: number, y: number): boolean {
    const id = this.getLayerData(TMapLayerType.FLOOR_TOP, x, y);
    return id !== 0 && (this.getTileDataByID(id)?.isCanRemove ?? false);
  }

  getCityList(): readonly TMapCellData[] {
    return this.parsed?.cities ?? [];
  }

  // ---- pictures --------------------------------------------------------------------------------------------------

  getLoopBigMapTileUrl(): string {
    return this.find((tile) => tile.IsLoopFloor)?.resURL ?? '';
  }

  getBigMapUrl(x: number, y: number): string {
    return ConstUI.getBigMapCellPath(x, y);
  }

  getBigMapWellUrl(x: number, y: number): string {
    return ConstUI.getBigMapWellCellPath(x, y);
  }

  // ---- copies and resets -----------------------------------------------------------------------------------------

  /** The same map as the file has it; changes of one don't show on the other. */
  cloneMap(): TMapFileData {
    const copy = new TMapFileData(this.file);
    copy.text = this.text;
    const parsed = this.unZipMapInfo();
    if (parsed) copy.use(parsed);
    return copy;
  }

  /** Back to what the file says. It isn't read again: that takes long on phones. */
  resetMapData(): void {
    this.overrides.clear();
    this.unZipMapInfo();
  }

  clean(): void {
    this.parsed = null;
    this.overrides.clear();
  }
}
