// The unit that the player handles, and the ghost of a building that he places: with the ground that it would cover.
import { CGame } from '#core/hub/CGame';
import { register } from '#core/registry';
import type { Row } from '#core/tables/Tables';
import { BuildType } from '#protocol/index';
import { cityUnits } from '../data/cityUnits';
import type { MapUnitData } from '../data/MapUnitData';
import { GroundMark } from '../view/GroundMark';
import { buildingLevel } from './buildingLook';
import { UnitView } from './UnitView';

export class SceneTileObj extends UnitView {
  static {
    register('SceneTileObj', this);
  }

  private readonly ground = new GroundMark();
  /** The player holds it: troops move, buildings wear their level. */
  isSelectModel = false;

  constructor() {
    super();
    this.nudgeMs = 500;
    this.addChildAt(this.ground, 0);
  }

  set visualViewModel(ghost: boolean) {
    this.isGhost = ghost;
  }

  /** Colours the ground under it, or clears it. */
  setDragStatue(isBlocked: boolean, shows: boolean): void {
    if (shows) this.ground.show(this.rectangle, !isBlocked);
    else this.ground.hide();
  }

  override clean(): void {
    super.clean();
    this.setDragStatue(false, false);
  }

  protected findUnit(id: string): MapUnitData | null {
    return cityUnits.getCityUnitByID(id);
  }

  protected playsMovie(): boolean {
    return (this.isSelectModel || CGame.IsShowMapUnitMovie) && CGame.IsOpenFullEffect;
  }

  protected badgeOf(row: Row<'Build'>): number {
    const shows = this.isSelectModel || CGame.IsShowMapLevel;
    return shows && row.Type !== BuildType.BeastAltar ? buildingLevel(row) : 0;
  }
}
