// What one cell of a map shows.
import type { MapObjType } from '#protocol/index';
import type { MapUnitData } from './MapUnitData';
import { objectTables } from './objectTables';

/**
 * A record refilled in place: copy and showUnit both go through setData, which writes all seven
 * fields, so nothing of the cell's former content stays behind.
 */
export class MapViewCellData {
  tileDataID = 0;

  constructor(
    public xTile = 0,
    public yTile = 0,
    /** 0 for ground and locked areas. */
    public resType: MapObjType = 0,
    public cfgID = 0,
    public unitID = '',
    public hashCode = 0,
  ) {}

  setData(
    x: number,
    y: number,
    resType: MapObjType,
    cfgId: number,
    unitId = '',
    hashCode = 0,
    tileDataId = 0,
  ): void {
    this.xTile = x;
    this.yTile = y;
    this.resType = resType;
    this.cfgID = cfgId;
    this.unitID = unitId;
    this.hashCode = hashCode;
    this.tileDataID = tileDataId;
  }

  /**
   * Null empties the cell, its coordinates included.
   */
  copy(other: MapViewCellData | null): void {
    if (!other) this.setData(0, 0, 0, 0);
    else {
      const { xTile, yTile, resType, cfgID, unitID, hashCode, tileDataID } = other;
      this.setData(xTile, yTile, resType, cfgID, unitID, hashCode, tileDataID);
    }
  }

  /**
   * The hash code and tile data id aren't passed, so both fall back to 0.
   */
  showUnit({ xTile, yTile, type, cfgID, objId }: MapUnitData): void {
    this.setData(xTile, yTile, type, cfgID, objId);
  }

  /**
   * Looked up on each call, so it follows the type and id set last.
   */
  getSize(): number {
    return objectTables.getResSize(this.resType, this.cfgID);
  }
}
