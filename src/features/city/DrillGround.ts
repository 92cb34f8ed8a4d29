// A drill ground of the city, and how many of its troops it holds.
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import type { Row } from '#core/tables/Tables';
import type { SYArmyInfo } from '#data/records/SYArmyInfo';
import { CMapData } from '#map/data/CMapData';
import type { MapUnitData } from '#map/data/MapUnitData';
import type { BuildType } from '#protocol/index';

/**
 * Wraps the id of a drill ground and answers questions about it from the map data, the `Build`
 * table and the player. It stores nothing but the id: each getter looks the unit up again, so
 * answers follow the city, and an unknown id or a unit that is no building gives null, 0 or an
 * empty list or name instead of an error.
 */
export class DrillGround {
  constructor(readonly unitId: string) {}

  get unit(): MapUnitData | null {
    const unit = CMapData.it().getUnitByID(this.unitId);
    return unit?.IsBuildUnit ? unit : null;
  }

  get row(): Row<'Build'> | null {
    const { unit } = this;
    return unit && csvMgr.getDataById('Build', unit.cfgID);
  }

  get name(): string {
    const { row } = this;
    return row ? LMgr.TC(row.Name) : '';
  }

  get buildType(): BuildType | 0 {
    return this.unit?.buildType ?? 0;
  }

  get armyType(): number {
    return CMapData.it().getBuildArmyType(this.unit?.cfgID ?? 0);
  }

  /** Those who can march, merge or go, the highest level first. */
  get ready(): readonly SYArmyInfo[] {
    return this.row ? CMapData.it().getSchoolYardFreeArms(this.armyType) : [];
  }

  get held(): number {
    return CMapData.it().getSchoolYardAllAmount(this.armyType);
  }

  /**
   * The larger of two figures: a total of 500 for the army type against a `Value` of 300 gives
   * 500.
   */
  get capacity(): number {
    return Math.max(CMapData.it().getBuildArmyTotalAmount(this.armyType), this.row?.Value ?? 0);
  }

  get isUnlimited(): boolean {
    return Number(App.P.getLifeCardTime()) > 0;
  }
}
