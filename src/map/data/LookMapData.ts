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
  type GameReplies,
  type GodBeastObj,
  type Received,
  type Visit,
} from '#protocol/index';
import { CityLayout } from './CityLayout';
import { areaWithBattle } from './cityAreas';
import type { Tile } from './TMapSpace';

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

const NOBODY_HELPED: Visit = {
  BHelpArmNum: 0,
  BHelpHospitalNum: 0,
  BHelpCollegeNum: 0,
  BHelpGodBeastNum: 0,
  BVisitAwardNum: 0,
};

export class LookMapData extends CityLayout {
  static {
    register('LookMapData', this);
  }

  private userId = 0;
  private castle: Received<Castle> | null = null;
  private beast: Received<GodBeastObj> | null = null;
  private visit: Received<Visit> | null = null;

  static it(): LookMapData {
    return storeOf(LookMapData);
  }

  override initLookData(city: Received<GameReplies['S2C_LookAttr']>): void {
    const { UserId = 0, Castle, GodBeastObj, TarInfo } = city;
    super.initLookData(city);
    this.userId = UserId;
    this.castle = Castle ?? null;
    this.beast = GodBeastObj ?? null;
    this.updateVisitInfo(TarInfo ?? NOBODY_HELPED);
  }

  override clean(): void {
    super.clean();
    this.beast = null;
  }

  updateVisitInfo(visit: Received<Visit>): void {
    this.visit = visit;
    if (this.userId > 0) FriendData.it().updateTarInfo(this.userId, visit as Visit);
  }

  // ---- the ruler ---------------------------------------------------------------------------------------------------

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

  /** The lowest tile of the first area that he has to fight for. */
  getNextUnlockPos(): Readonly<Tile> | null {
    return areaWithBattle(this.map);
  }
}
