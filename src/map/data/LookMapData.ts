// Another player's city while it's visited: what stands there, which areas are open, and the help that its ruler can
// still get today.
import { Global } from '#core/config/Global';
import { CGame } from '#core/hub/CGame';
import { register } from '#core/registry';
import { FriendData } from '#data/friends/FriendData';
import { storeOf } from '#data/stores';
import {
  BuildType,
  type Castle,
  type ChapterObj,
  type GameReplies,
  type GodBeastObj,
  type Received,
  type Visit,
} from '#protocol/index';
import { areaWithBattle, liftMist } from './cityAreas';
import { MapUnitData } from './MapUnitData';
import { mapFiles } from './mapFiles';
import { TMapFileData } from './TMapFileData';
import type { Tile } from './TMapSpace';

/** An area as a whole. */
const AREA = 16;

type Limit = readonly [most: () => number, counter: keyof Visit];
const TROOPS: Limit = [() => Global.it().getVisitBHelpArmNum(), 'BHelpArmNum'];

/** How often a day buildings may be helped, or give something. */
const LIMITS: { readonly [Type in BuildType]?: Limit } = {
  [BuildType.InfantryCamp]: TROOPS,
  [BuildType.CavalryCamp]: TROOPS,
  [BuildType.ArcherCamp]: TROOPS,
  [BuildType.Hospital]: [() => Global.it().getVisitBHelpHosptialNum(), 'BHelpHospitalNum'],
  [BuildType.Research]: [() => Global.it().getVisitBHelpCollegeNum(), 'BHelpCollegeNum'],
  [BuildType.MainCity]: [() => Global.it().getVisitMaxBCityAwardNum(), 'BVisitAwardNum'],
  [BuildType.BeastAltar]: [() => Global.it().getVisitBHelpGodBeastNum(), 'BHelpGodBeastNum'],
};

export class LookMapData {
  static {
    register('LookMapData', this);
  }

  private name = '';
  private userId = 0;
  private castle: Received<Castle> | null = null;
  private beast: Received<GodBeastObj> | null = null;
  private visit: Received<Visit> | null = null;
  private readonly units = new Map<string, MapUnitData>();
  /** The ground of the player's own city, with other areas open. */
  map = new TMapFileData();

  static it(): LookMapData {
    return storeOf(LookMapData);
  }

  initLookData(city: Received<GameReplies['S2C_LookAttr']>): void {
    const { Name = '', UserId = 0, Castle, GodBeastObj, MainCity, Chapter, TarInfo } = city;
    this.clean();
    this.name = Name;
    this.userId = UserId;
    this.castle = Castle ?? null;
    this.beast = GodBeastObj ?? null;
    for (const record of Object.values(MainCity?.List ?? {})) {
      const unit = MapUnitData.from(record);
      this.units.set(unit.objId, unit);
    }
    this.map = mapFiles.cityMapData.cloneMap();
    const battles = Object.values<Received<ChapterObj>>(Chapter?.List ?? {});
    const hasBattle = ([x, y]: Readonly<Tile>): boolean =>
      battles.some(({ Pos }) => Pos?.X === x && Pos.Y === y);
    liftMist(this.map, (MainCity?.Unlock ?? []).map(Number), hasBattle, AREA);
    if (TarInfo) this.updateVisitInfo(TarInfo);
  }

  clean(): void {
    this.units.clear();
    this.map = new TMapFileData();
    this.beast = null;
  }

  updateVisitInfo(visit: Received<Visit>): void {
    this.visit = visit;
    if (this.userId > 0) FriendData.it().updateTarInfo(this.userId, visit as Visit);
  }

  // ---- the ruler ---------------------------------------------------------------------------------------------------

  getUserName(): string {
    return this.name;
  }

  getUserID(): number {
    return this.userId;
  }

  /** The skin of his city hall, or 0. */
  get castleId(): number {
    return Number(this.castle?.CId ?? 0);
  }

  /** Has hatched. */
  get IsHasGodBeast(): boolean {
    return this.beast !== null && CGame.time.getLastSec(Number(this.beast.Time ?? 0)) <= 0;
  }

  getGodBeastViewId(): number {
    return Number(this.beast?.CId ?? 0);
  }

  /** How often he can still be helped there, or gives something; 0 for other buildings. */
  getVisitCount(type: BuildType): number {
    const [most, counter] = LIMITS[type] ?? [];
    return most && counter && this.visit ? most() - Number(this.visit[counter] ?? 0) : 0;
  }

  // ---- what stands there -------------------------------------------------------------------------------------------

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

  /** The lowest tile of the first area that he has to fight for. */
  getNextUnlockPos(): Readonly<Tile> | null {
    return areaWithBattle(this.map);
  }
}
