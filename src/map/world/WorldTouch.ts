// What a tap on the world means: the popup of what stands there.
import { CGame } from '#core/hub/CGame';
import { classOf } from '#core/registry';
import { Point } from '#engine/index';
import { e } from '#types/events';
import type { WorldMapUnitData } from '../data/WorldMapUnitData';
import { worldObjects } from '../data/worldObjects';
import type { Grip } from '../view/MapFingers';
import { cardOf } from './cards';
import type { GMapSubWorldObjectLayer } from './GMapSubWorldObjectLayer';
import type { MarchSelection } from './MarchSelection';

const scratch = new Point();

export class WorldTouch implements Grip {
  /** While the player chooses one of the objects, a tap tells which (or that there is none) and opens nothing. */
  onChoice: ((unit: WorldMapUnitData | null) => void) | null = null;

  constructor(
    private readonly objects: GMapSubWorldObjectLayer,
    private readonly selection: MarchSelection,
  ) {}

  /** Nothing on the world follows a finger. */
  press(): boolean {
    return false;
  }
  carry(): void {}
  release(): void {}
  panBegins(): void {}

  tap(x: number, y: number): void {
    const unit = this.objects.unitAt(x, y);
    if (this.onChoice) this.onChoice(unit);
    else if (unit) {
      this.selection.clear();
      if (!CGame.ui.hasPanelOpen()) this.open(unit);
    } else if (!this.selection.tap(x, y) && !this.selection.clear()) CGame.dispatchEvent(e.e10021, '');
  }

  /** As a tap there, for searches and jumps. */
  openTile(x: number, y: number): void {
    const unit = worldObjects.getWorldUnitAt(x, y);
    if (unit) this.open(unit);
  }

  private open(unit: WorldMapUnitData): void {
    const { objId, type } = unit;
    const cell = this.objects.cellOf(objId);
    const popup = cardOf(unit);
    if (!cell || !popup || !classOf(popup)) return;
    const { rect } = cell;
    const { x, y } = cell.localToGlobal(rect.x + rect.width / 2, rect.y + rect.height / 2, scratch);
    CGame.ui.showPanelByName(popup, [x, y, objId, type]);
  }
}
