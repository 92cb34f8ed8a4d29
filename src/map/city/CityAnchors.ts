// Where the tutorial's hand points in the city. While the view still moves there, the answer is a place far off the
// screen: the tutorial asks again.
import { CGame } from '#core/hub/CGame';
import { cancelDelay, delay, Point } from '#engine/index';
import { MapObjType } from '#protocol/index';
import { cityBuildings } from '../data/cityBuildings';
import { cityUnits } from '../data/cityUnits';
import type { MapUnitData } from '../data/MapUnitData';
import { tutorial } from '../data/tutorial';
import type { GMapSubCityObjectCell } from '../layers/GMapSubCityObjectCell';
import type { CityNextArea } from './CityNextArea';
import type { CityScene } from './CityScene';
import type { CitySelection } from './CitySelection';

const MOVING = -9999;
/** Pixels of the map. */
const SLACK = 9;
const ASK_AGAIN = 100;
/** Places on a building, as shares of its ground's width and height from its middle. */
const SPOTS = [0, -1 / 4, -1 / 2, 1 / 4].flatMap((down) =>
  [0, -1 / 4, 1 / 4].map((across) => [across, down] as const),
);

export class CityAnchors {
  private timer = 0;

  constructor(
    private readonly scene: CityScene,
    private readonly selection: CitySelection,
    private readonly nextArea: CityNextArea,
  ) {}

  byType(type: number, button: string, moves = false, middle = false): Point | null {
    const unit = cityBuildings.getBuildUnitByType(type);
    return unit && this.of(unit, middle ? '' : button, moves);
  }

  byRow(cfgId: number, button: string, needsRepair: boolean, moves = false): Point | null {
    const [unit] = cityBuildings.getUnitListByType(MapObjType.Build, cfgId, needsRepair);
    return unit ? this.of(unit, button, moves) : null;
  }

  /** The nearest to the middle of the screen that nothing stands before. */
  ofBox(moves = false): Point | null {
    const { board, camera } = this.scene;
    const places = cityUnits.boxes().flatMap((box) => {
      const place = this.of(box, '', false);
      const seen = place && board.unitAt(place.x, place.y);
      const far = place && Math.hypot(place.x - camera.stageWidth / 2, place.y - camera.stageHeight / 2);
      return far !== null && (!seen || seen.objId === box.objId) ? [{ box, far }] : [];
    });
    const [nearest] = places.sort((one, other) => one.far - other.far);
    return nearest ? this.of(nearest.box, '', moves) : null;
  }

  private of(unit: MapUnitData, button: string, moves: boolean): Point | null {
    const cell = this.scene.board.cellOf(unit.objId);
    if (!cell) return null;
    // The sign of the next area may lie over what the player is to touch.
    if (tutorial.isLed) this.nextArea.hide();
    if (moves && this.move(cell.centerX, cell.centerY)) return new Point(MOVING, MOVING);
    const isPicked = cityUnits.selectUnitID === unit.objId;
    const found = isPicked
      ? this.selection.menu.getButtonPos(button)
      : this.scene.menus.getButtonPos(unit.objId, button);
    return found ?? this.spotOn(cell);
  }

  /** Where a finger takes the building itself: nobody stands before it there, and no button covers it. */
  private spotOn({ cellData, centerX, centerY, rect }: GMapSubCityObjectCell): Point {
    const { board, camera, menus } = this.scene;
    const place = new Point();
    for (const [across, down] of SPOTS) {
      const x = centerX + across * (rect?.width ?? 0);
      const y = centerY + down * (rect?.height ?? 0);
      camera.toStage(x, y, place);
      if (board.unitAt(place.x, place.y)?.objId === cellData.unitID && !menus.hitTest(x, y)) return place;
    }
    return camera.toStage(centerX, centerY, place);
  }

  /** The area that comes next, whichever is asked for. */
  ofNextArea(button: string, moves = false): Point | null {
    const { marker } = this.nextArea;
    // The tutorial itself says from when on it shows.
    if (!marker.visible) this.nextArea.refresh();
    if (!marker.visible) return null;
    if (moves && this.move(marker.centerX, marker.centerY)) return new Point(MOVING, MOVING);
    return this.nextArea.getButtonPos(button);
  }

  private move(x: number, y: number): boolean {
    const { camera } = this.scene;
    if (camera.isAt(x, y, SLACK)) return false;
    camera.easeTowards(x, y);
    cancelDelay(this.timer);
    this.timer = delay(ASK_AGAIN, () => CGame.guild?.syncGuildInfo());
    return true;
  }

  clear(): void {
    cancelDelay(this.timer);
  }
}
