// What a tap on the world means: the popup of what stands there.
import { CGame } from '#core/hub/CGame';
import { Point } from '#engine/index';
import { e } from '#types/events';
import { tutorial } from '../data/tutorial';
import type { WorldMapUnitData } from '../data/WorldMapUnitData';
import { worldMarches } from '../data/worldMarches';
import { worldObjects } from '../data/worldObjects';
import { MapMgr } from '../messages/MapMgr';
import type { Grip } from '../view/MapFingers';
import { cardOf } from './cards';
import type { GMapSubWorldObjectLayer } from './GMapSubWorldObjectLayer';
import type { MarchSelection } from './MarchSelection';
import type { WorldTools } from './WorldTools';

const scratch = new Point();

export class WorldTouch implements Grip {
  /** While the player chooses one of the objects, a tap tells which (or that there is none) and opens nothing. */
  onChoice: ((unit: WorldMapUnitData | null) => void) | null = null;

  private isStill = false;

  constructor(
    private readonly objects: GMapSubWorldObjectLayer,
    private readonly selection: MarchSelection,
    private readonly tools: WorldTools,
  ) {}

  /** Only what is being placed follows a finger, and nothing at all while a lesson holds the map. */
  press(x: number, y: number): boolean {
    this.isStill = !tutorial.allowsDrag;
    return this.isStill || this.tools.placement.hold(x, y);
  }

  carry(x: number, y: number, hasMoved: boolean, elapsed: number): void {
    if (hasMoved && !this.isStill) this.tools.placement.carry(x, y, elapsed);
  }

  release(x: number, y: number, isDrop: boolean, hasMoved: boolean): void {
    if (!this.isStill) this.tools.placement.drop();
    else if (isDrop && !hasMoved) this.tap(x, y);
  }

  /** Until the last finger has gone the main screen takes no taps. Nor does it mark the march any more that he looked at. */
  panBegins(): void {
    CGame.dispatchEvent(e.e11006);
    CGame.dispatchEvent(e.e10021, '');
  }
  ends(): void {
    CGame.dispatchEvent(e.e11007);
  }

  tap(x: number, y: number): void {
    if (this.tools.placement.takesTaps) return;
    const { probe } = this.tools;
    if (!this.onChoice && probe.IsTouch(x, y)) {
      probe.open();
      return;
    }
    const unit = this.objects.unitAt(x, y);
    if (this.onChoice) this.onChoice(unit);
    else if (unit) {
      this.tools.hiddenTileSelectMenu();
      this.selection.clear();
      if (!CGame.ui.hasPanelOpen()) this.open(unit);
    } else if (this.selection.tap(x, y)) this.tools.hiddenTileSelectMenu();
    else if (!this.selection.clear()) {
      this.tools.tap(x, y);
      CGame.dispatchEvent(e.e10021, '');
    }
  }

  /** As a tap there, for searches and jumps. */
  openTile(x: number, y: number): void {
    const unit = worldObjects.getWorldUnitAt(x, y);
    this.tools.hiddenTileSelectMenu();
    if (this.tools.probe.isAt(x, y)) this.tools.probe.open();
    else if (unit) this.open(unit);
    else this.tools.checkFloorTouch(x, y);
  }

  private open(unit: WorldMapUnitData): void {
    const { objId, type, xTile, yTile } = unit;
    const cell = this.objects.cellOf(objId);
    const popup = cardOf(unit);
    if (!cell || !popup) return;
    const army = worldMarches.getMarchByPos(xTile, yTile);
    if (army && !army.isFullInfo) MapMgr.it().sendQueryMarchInfo(army.objID);
    const { rect } = cell;
    const { x, y } = cell.localToGlobal(rect.x + rect.width / 2, rect.y + rect.height / 2, scratch);
    CGame.ui.showPanelByName(popup, [x, y, objId, type]);
  }
}
