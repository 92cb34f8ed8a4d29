// Battles on the map: for a while the first army of an attack fights at its target, instead of marching. Who was beaten
// is gone from the map by then; his picture stays until it's over.
import { ObjectPool } from '#core/runtime/ObjectPool';
import type { BaseSpriteLayer } from '#core/scenes/layers';
import { MapObjType } from '#protocol/index';
import { CMovieActionType } from '#types/guide';
import { mapFiles } from '../data/mapFiles';
import type { WorldAttackMovieData } from '../data/WorldAttackMovieData';
import type { WorldMapUnitData } from '../data/WorldMapUnitData';
import { GMapSubWorldObjectCell } from './GMapSubWorldObjectCell';
import { GMapViewWorldMarchArmy } from './GMapViewWorldMarchArmy';
import type { GMapViewWorldMarchObject } from './GMapViewWorldMarchObject';

/** These leave the map when they're beaten, and cities whose walls were down. */
const BEATEN: readonly MapObjType[] = [MapObjType.Monster, MapObjType.DragonComing, MapObjType.DarkFortress];
const LAST_WALL = 1;

const leavesAtOnce = ({ type, cityDefine }: WorldMapUnitData): boolean =>
  BEATEN.includes(type) || (type === MapObjType.Player && cityDefine <= LAST_WALL);

interface Battle {
  army: GMapViewWorldMarchArmy;
  beaten: GMapSubWorldObjectCell | null;
}

export class MarchBattles {
  /** By the march that fights. */
  private readonly battles = new Map<string, Battle>();

  constructor(private readonly layer: BaseSpriteLayer) {}

  begin({ isWin, mapData: target }: WorldAttackMovieData, { march, from }: GMapViewWorldMarchObject): void {
    if (!target || !march || this.battles.has(march.objID)) return;
    let beaten: GMapSubWorldObjectCell | null = null;
    if (isWin && leavesAtOnce(target)) {
      beaten = ObjectPool.it().pop(GMapSubWorldObjectCell);
      beaten.show(target);
      this.layer.addChild(beaten);
    }
    const army = new GMapViewWorldMarchArmy();
    const [left, top] = mapFiles.getMapCellPosXY(target.xTile, target.yTile);
    const { tileWidth, tileHeight } = mapFiles.land;
    army.x = left + tileWidth / 2;
    army.y = top + tileHeight / 2;
    army.show(march, CMovieActionType.ATTACK, from, army);
    // Cities stand on islands.
    if (army.boat) army.boat.visible = target.type !== MapObjType.Player;
    this.layer.addChild(army);
    this.battles.set(march.objID, { army, beaten });
  }

  end(id: string): void {
    const battle = this.battles.get(id);
    if (!battle) return;
    this.battles.delete(id);
    battle.army.clear();
    battle.army.removeFromParent();
    if (!battle.beaten) return;
    battle.beaten.onDestroy();
    ObjectPool.it().push(battle.beaten);
  }

  clear(): void {
    for (const id of [...this.battles.keys()]) this.end(id);
  }
}
