// An attack on the world map, for the movie of the marches that make it.
import type { GameReplies, Received } from '#protocol/index';
import { WorldMapUnitData } from './WorldMapUnitData';

const SUCCESS = 1;

export class WorldAttackMovieData {
  readonly isWin: boolean;
  readonly lstMarch: readonly string[];
  readonly mapData: WorldMapUnitData | null;

  constructor({ Ret, Id = [], Obj }: Received<GameReplies['S2C_WMAttackAnim']> = {}) {
    this.isWin = Ret === SUCCESS;
    this.lstMarch = Id;
    this.mapData = Obj ? WorldMapUnitData.fromWorld(Obj) : null;
  }
}
