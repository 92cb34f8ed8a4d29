// A city that isn't the player's own: what stands there, and which areas are open.
import type { BuildType, ChapterObj, GameReplies, Received } from '#protocol/index';
import { liftMist } from './cityAreas';
import { MapUnitData } from './MapUnitData';
import { mapFiles } from './mapFiles';
import { TMapFileData } from './TMapFileData';
import type { Tile } from './TMapSpace';

/** An area as a whole. */
const AREA = 16;

export class CityLayout {
  private name = '';
  private readonly units = new Map<string, MapUnitData>();
  /** The ground of the player's own city, with other areas open. */
  map = new TMapFileData();

  initLookData({ Name = '', MainCity, Chapter }: Received<GameReplies['S2C_LookAttr']>): void {
    this.clean();
    this.name = Name;
    for (const record of Object.values(MainCity?.List ?? {})) {
      const unit = MapUnitData.from(record);
      this.units.set(unit.objId, unit);
    }
    this.map = mapFiles.cityMapData.cloneMap();
    const battles = Object.values<Received<ChapterObj>>(Chapter?.List ?? {});
    const hasBattle = ([x, y]: Readonly<Tile>): boolean =>
      battles.some(({ Pos }) => Pos?.X === x && Pos.Y === y);
    liftMist(this.map, (MainCity?.Unlock ?? []).map(Number), hasBattle, AREA);
  }

  clean(): void {
    this.units.clear();
    this.map = new TMapFileData();
  }

  getUserName(): string {
    return this.name;
  }

  getAllUnit(): ReadonlyMap<string, MapUnitData> {
    return this.units;
  }

  getUnitByID(id: string): MapUnitData | null {
    return this.units.get(id) ?? null;
  }

  getBuildUnitByType(type: BuildType): MapUnitData | null {
    for (const unit of this.units.values()) if (unit.buildType === type) return unit;
    return null;
  }
}
