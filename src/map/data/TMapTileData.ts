// One kind of tile of a map file, with what the table says about it.
import { csvMgr } from '#core/tables/csvMgr';
import { TMapBigType, TMapSmallType, TMapSpecialID } from '#types/map';

/**
 * The flags below are worked out on each call from bigType, smallType and cfgID, so they follow
 * whatever initByConfig read last.
 */
export class TMapTileData {
  bigType = 0;
  smallType = 0;
  /** Tiles that it covers. */
  size = 1;
  /**
   * Together with the other defaults this holds for a tile without a table row: it covers one
   * tile, can be put and can't be removed.
   */
  isCanRemove = false;
  isCanPut = true;

  constructor(
    readonly id: number,
    readonly url = '',
    /** Row of the tile table, or 0. */
    readonly cfgID = 0,
  ) {
    // Field defaults are set before this body runs, so the row's values replace them and not the
    // other way round.
    if (cfgID) this.initByConfig();
  }

  initByConfig(): void {
    const row = csvMgr.getDataById('MapRes', this.cfgID);
    if (!row) return;
    this.bigType = row.Type;
    this.smallType = row.SmallTypes;
    this.isCanPut = row.PutFlag === 1;
    this.isCanRemove = row.RemoveFlag === 1;
    this.size = row.Size;
  }

  /**
   * Built from the table id, not from url or id.
   */
  get resURL(): string {
    return `floor_${this.cfgID}`;
  }

  get IsFloorBottom(): boolean {
    return this.isFloor(TMapSmallType.TILE_BOTTOM);
  }

  get IsFloorTop(): boolean {
    return this.isFloor(TMapSmallType.TILE_TOP);
  }

  get IsLoopFloor(): boolean {
    return this.isFloor(TMapSmallType.TILE_REPEAT);
  }

  /**
   * Both types must match: the small type alone doesn't make a tile a floor.
   */
  private isFloor(kind: TMapSmallType): boolean {
    return this.bigType === TMapBigType.TILE_NORMAL && this.smallType === kind;
  }

  get IsNormalObject(): boolean {
    return this.bigType !== TMapBigType.TILE_NORMAL;
  }

  get IsWorldCityRes(): boolean {
    return this.bigType === TMapBigType.WORLD_BUILD;
  }

  /**
   * Special tiles are told by their table row, not by id, which is their number within the map
   * file.
   */
  get IsAlphaTile(): boolean {
    return this.cfgID === TMapSpecialID.ALPHA_TILE;
  }

  get IsWorldSeaTile(): boolean {
    return this.cfgID === TMapSpecialID.WORLD_SEA_TILE;
  }

  /** Covers a locked area, or marks the battle on an open one. */
  get IsMaskTile(): boolean {
    return (
      this.IsMaskTileHead ||
      this.IsMaskExtendTile ||
      this.IsMaskDuplicate ||
      this.cfgID === TMapSpecialID.MASK_TILE
    );
  }

  get IsMaskTileHead(): boolean {
    return this.cfgID === TMapSpecialID.MASK_HEAD;
  }

  get IsMaskExtendTile(): boolean {
    return this.cfgID === TMapSpecialID.MASK_EXTEND;
  }

  get IsMaskDuplicate(): boolean {
    return this.cfgID === TMapSpecialID.MASK_DUPLICATE;
  }
}
