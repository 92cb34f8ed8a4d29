// What members do for each other: auctions, help, wishes and treasures.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { type ById, GHelp, type GHelpData, type TreasureData, type Wish } from '#protocol/index';
import { e } from '#types/events';
import { changed, counted } from '../counted';
import { type RedPoint, redPoint } from '../redPoint';
import { Auction } from './Auction';
import { FamilyBuildings } from './FamilyBuildings';

/** `Do` of a push: it's gone. */
const GONE = 2;
/** From this status on a call for help is closed to others. */
const CLOSED = 2;

const isOwn = ({ UId }: { UId: number }): boolean => UId === App.P.getUserId();

/** Of healing and research: nothing goes on with which others could help. */
function hasEnded(type: GHelp): boolean {
  if (type === GHelp.Hospital) return !App.M?.IsHospitalWork();
  return type === GHelp.ArmEnhance && App.C.getCurrentUpgraceCollege().length === 0;
}

export class FamilyExchange extends FamilyBuildings {
  readonly auction = new Auction(() => CGame.dispatchEvent(e.e33017));
  readonly worldAuction = new Auction();
  private helps: ById<GHelpData> = {};
  private wishes: ById<{ serverData: Wish }> = {};
  private treasures: ById<TreasureData> = {};
  private allianceTreasures: ById<TreasureData> = {};

  // ---- help --------------------------------------------------------------------------------------------------------

  setGangHelpMaps(helps: ById<GHelpData> = {}): void {
    this.helps = helps;
    changed('alliance');
  }

  /** One call, new or changed. */
  setGangHelp(help: GHelpData): void {
    this.helps[help.HId] = help;
    changed('alliance');
  }

  getGangHelpMaps(): ById<GHelpData> {
    return this.helps;
  }

  /** The player's own, then those that others still wait with. */
  getGangHelpList(): GHelpData[] {
    const all = Object.values(this.helps);
    return [...all.filter(isOwn), ...all.filter((help) => !isOwn(help) && help.Status < CLOSED)];
  }

  /** The player can help somebody. */
  readonly checkHelpRp = counted(['alliance'], () => {
    const player = App.P.getUserId();
    return Object.values(this.helps).some((help) => !isOwn(help) && !help.Arr?.includes(player));
  });

  /** Whether the player may call for this kind of help. */
  isHelping(type: GHelp): boolean {
    if (!this.getHasFamily() || hasEnded(type)) return false;
    if (type === GHelp.Collection) return (this.canHelpCollectIdData()?.length ?? 0) > 0;
    return !Object.values(this.helps).some((help) => isOwn(help) && help.Type === type);
  }

  /** The player's calls for help with what is done by now: as long as they're there he can't call again. */
  get endedCalls(): string {
    const ended = Object.values(this.helps).filter((help) => isOwn(help) && hasEnded(help.Type));
    return ended.map(({ HId }) => HId).join();
  }

  /** Gathering marches for which nobody was called yet; null while none may be helped. */
  canHelpCollectIdData(): string[] | null {
    const marches = App.M?.isHasMyHelpCollectRes();
    return marches ? [...marches].filter((id) => !this.helps[id]) : null;
  }

  // ---- wishes ------------------------------------------------------------------------------------------------------

  setWishListData(wishes: readonly Wish[], action = 0): void {
    for (const wish of wishes) {
      if (action === GONE) delete this.wishes[wish.Id];
      else this.wishes[wish.Id] = { serverData: wish };
    }
    changed('alliance');
  }

  initWishListData(): void {
    this.wishes = {};
    changed('alliance');
  }

  getWishListData(): Readonly<ById<{ serverData: Wish }>> {
    return this.wishes;
  }

  /** How many wishes the player may still grant today; red while somebody has one. */
  get wishPoolRP(): RedPoint {
    return this.countWishes();
  }

  private readonly countWishes = counted(['alliance', 'player'], () => {
    const left = Math.max(0, Global.it().getGangGodNum() - (App.P.getUserData()?.GodNum ?? 0));
    const isAnyForeign = Object.values(this.wishes).some(({ serverData }) => !isOwn(serverData));
    return { ...redPoint(left), redState: left > 0 && isAnyForeign };
  });

  // ---- treasures ---------------------------------------------------------------------------------------------------

  initTeamTreasureListData(): void {
    this.treasures = {};
    this.allianceTreasures = {};
  }

  setTeamTreasureListData(treasures: readonly TreasureData[] | ById<TreasureData>, action = 0): void {
    const alliance = App.P.getGangId();
    let isOurs = false;
    for (const treasure of Object.values(treasures)) {
      const maps = [this.treasures];
      if (alliance > 0 && treasure.GangId === alliance) maps.push(this.allianceTreasures);
      isOurs ||= maps.length > 1;
      for (const map of maps) {
        if (action === GONE) delete map[treasure.Id];
        else map[treasure.Id] = treasure;
      }
    }
    if (isOurs) CGame.dispatchEvent(e.e24004);
  }

  getTeamTreasureListData(): Readonly<ById<TreasureData>> {
    return this.treasures;
  }

  getGangTeamTreasureListData(): Readonly<ById<TreasureData>> {
    return this.allianceTreasures;
  }

  override clearFamilyData(): void {
    super.clearFamilyData();
    this.allianceTreasures = {};
  }
}
