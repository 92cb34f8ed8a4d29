// What a tap on the world means: the popup of what stands there.
import { CGame } from '#core/hub/CGame';
import { classOf } from '#core/registry';
import { Point } from '#engine/index';
import { MapObjType } from '#protocol/index';
import { e } from '#types/events';
import type { WorldMapUnitData } from '../data/WorldMapUnitData';
import { worldObjects } from '../data/worldObjects';
import type { Grip } from '../view/MapFingers';
import type { GMapSubWorldObjectLayer } from './GMapSubWorldObjectLayer';

const POPUPS: Partial<Record<MapObjType, string>> = {
  [MapObjType.Player]: 'WorldPlayerInfoPanel',
  [MapObjType.Monster]: 'WorldMonsterInfoPanel',
  [MapObjType.Resource]: 'WorldRescourceInfoPanel',
  [MapObjType.EmperorCity]: 'WorldEmperorInfoPanel',
  [MapObjType.EmperorCityTa]: 'WorldEmperorInfoPanel',
  [MapObjType.FamousCity]: 'WorldEmperorInfoPanel',
  [MapObjType.Ruins]: 'WorldRuinsInfoPanel',
  [MapObjType.DarkFortress]: 'WorldDarkFortressInfoPanel',
  [MapObjType.Camp]: 'WorldCampInfoPanel',
  [MapObjType.DragonComing]: 'WorldBossInfoPanel',
  [MapObjType.GangResource]: 'WorldResTownInfoPanel',
};

const scratch = new Point();

export class WorldTouch implements Grip {
  constructor(private readonly objects: GMapSubWorldObjectLayer) {}

  /** Nothing on the world follows a finger. */
  press(): boolean {
    return false;
  }
  carry(): void {}
  release(): void {}
  panBegins(): void {}

  tap(x: number, y: number): void {
    const unit = this.objects.unitAt(x, y);
    if (unit && !CGame.ui.hasPanelOpen()) this.open(unit);
    else CGame.dispatchEvent(e.e10021, '');
  }

  /** As a tap there, for searches and jumps. */
  openTile(x: number, y: number): void {
    const unit = worldObjects.getWorldUnitAt(x, y);
    if (unit) this.open(unit);
  }

  private open({ objId, type }: WorldMapUnitData): void {
    const cell = this.objects.cellOf(objId);
    const popup = POPUPS[type];
    if (!cell || !popup || !classOf(popup)) return;
    const { rect } = cell;
    const { x, y } = cell.localToGlobal(rect.x + rect.width / 2, rect.y + rect.height / 2, scratch);
    CGame.ui.showPanelByName(popup, [x, y, objId, type]);
  }
}
