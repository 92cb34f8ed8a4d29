// What stands on the board of a city: the player's own, or one that he visits.
import { CGame } from '#core/hub/CGame';
import { register } from '#core/registry';
import { csvMgr } from '#core/tables/csvMgr';
import type { Row } from '#core/tables/Tables';
import { BuildType } from '#protocol/index';
import { LookMapData } from '../data/LookMapData';
import type { MapUnitData } from '../data/MapUnitData';
import { mapFiles } from '../data/mapFiles';
import { shownUnit } from '../data/shownUnits';
import { buildingLevel } from './buildingLook';
import { UnitView } from './UnitView';

/** Tiles of an area, which is covered as a whole. */
const AREA = 16;

export class SceneCityObject extends UnitView {
  static {
    register('SceneCityObject', this);
  }

  /** The city's owner is another player. */
  private visited = false;

  set isVisitModel(visits: boolean) {
    if (visits === this.visited) return;
    this.visited = visits;
    this.syncDisplay();
  }

  set visualViewModel(ghost: boolean) {
    this.isGhost = ghost;
  }

  /** The mist over a locked area that hasn't been opened. */
  setMaskData(x: number, y: number, tileId: number): void {
    const tile = mapFiles.getCityMapTileInfo(tileId);
    const look = csvMgr.getDataBy('MapMaskUI', { BasePos: `[${x},${y}]` });
    const isHead = tile?.IsMaskTileHead && look;
    this.showCover(isHead ? `${look.Image}_png` : '', AREA);
    // Slow phones see it stand still.
    if (isHead && look.MovName && CGame.IsFastModel()) this.stir(look.MovName, look.ActName);
  }

  protected findUnit(id: string): MapUnitData | null {
    return shownUnit(id, this.visited);
  }

  protected override castleId(): number {
    return this.visited ? LookMapData.it().castleId : super.castleId();
  }

  protected override beast(): { id: number; hatched: boolean } | null {
    const city = LookMapData.it();
    return this.visited ? { id: city.getGodBeastViewId(), hatched: city.IsHasGodBeast } : super.beast();
  }

  protected playsMovie(): boolean {
    return CGame.IsShowMapUnitMovie;
  }

  /** Only houses wear their level: they are merged by it. */
  protected badgeOf(row: Row<'Build'>): number {
    return CGame.IsShowMapLevel && row.Type === BuildType.House ? buildingLevel(row) : 0;
  }
}
