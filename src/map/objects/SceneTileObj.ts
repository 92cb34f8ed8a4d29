// The unit that the player handles, and the ghost of a building that he places: with the ground that it would cover.
import { CGame } from '#core/hub/CGame';
import { register } from '#core/registry';
import type { BuildRow } from '#data/city/tables';
import { Sprite } from '#engine/index';
import { BuildType } from '#protocol/index';
import { cityUnits } from '../data/cityUnits';
import type { MapUnitData } from '../data/MapUnitData';
import { buildingLevel } from './buildingLook';
import { UnitView } from './UnitView';

const FREE = { fill: 0x7fd08a, line: 0xe9ffd8 };
const BLOCKED = { fill: 0xd8452f, line: 0xffd0c0 };

export class SceneTileObj extends UnitView {
  static {
    register('SceneTileObj', this);
  }

  private readonly ground = new Sprite();
  private drawn = '';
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
    const { x, y, width, height } = this.rectangle;
    const look = shows ? `${isBlocked}${x}${width}` : '';
    if (look === this.drawn) return;
    this.drawn = look;
    const { graphics } = this.ground;
    graphics.clear();
    if (!shows) return;
    const { fill, line } = isBlocked ? BLOCKED : FREE;
    const [middleX, middleY] = [x + width / 2, y + height / 2];
    for (const brush of ['fill', 'line'] as const) {
      if (brush === 'fill') graphics.fill(fill, 0.4);
      else graphics.line(3, line, 0.9);
      graphics
        .moveTo(x, middleY)
        .lineTo(middleX, y)
        .lineTo(x + width, middleY);
      graphics.lineTo(middleX, y + height).lineTo(x, middleY);
    }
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

  protected badgeOf(row: BuildRow): number {
    const shows = this.isSelectModel || CGame.IsShowMapLevel;
    return shows && Number(row.Type) !== BuildType.BeastAltar ? buildingLevel(row) : 0;
  }
}
