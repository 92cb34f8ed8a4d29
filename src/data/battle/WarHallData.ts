// The war hall: who defends the city, who marches to help it, and the teams that the player has saved.
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import type { WorldMarchData } from '#map/data/WorldMarchData';
import {
  ArmType,
  type BattleInfo,
  type MarchData,
  type SetTeam,
  type SetTeamObj,
  type WarHall,
  type WarHallRecord,
} from '#protocol/index';
import type { FightTeamData } from '#types/records';

const NEEDS_CITY = 21266;
const NEEDS_VIP = 21267;
const NEEDS_BOTH = 21268;

export class WarHallData {
  private readonly marches = new Map<string, WorldMarchData>();
  private records: readonly WarHallRecord[] = [];
  /** By place; some are empty. */
  private teams: (SetTeamObj | null | undefined)[] = [];

  /** The defence as the server has confirmed it. */
  private readonly confirmed: WarHall;

  /** `hall` is the player record's own and is written in place. */
  constructor(private readonly hall: WarHall = {}) {
    this.confirmed = { ...hall };
  }

  // ---- defence -----------------------------------------------------------------------------------------------------

  getPlanInfo(): BattleInfo | null {
    return this.hall.Info ?? null;
  }

  updatePlanInfo(plan: BattleInfo): void {
    this.hall.Info = this.confirmed.Info = plan;
  }

  getGodBeastList(): readonly number[] {
    return this.hall.GodIds ?? [];
  }

  updateGodBeastInfo(beasts: number[]): void {
    this.hall.GodIds = this.confirmed.GodIds = beasts;
  }

  /** Counts until the server answers: the player's next choice builds on it. */
  choose(defence: WarHall): void {
    Object.assign(this.hall, defence);
  }

  /** The server has refused it. */
  takeBack(choice: 'Info' | 'GodIds'): void {
    Object.assign(this.hall, { [choice]: this.confirmed[choice] });
  }

  /** Who marches to the player. */
  getGoList(): WorldMarchData[] {
    return [...this.marches.values()];
  }

  updateGoList(marches: readonly MarchData[] = []): void {
    this.marches.clear();
    for (const record of marches) {
      const march = App.M?.createWorldMarchData(record);
      if (march) this.marches.set(march.objID, march);
    }
  }

  removeGoList({ Id }: Pick<MarchData, 'Id'>): void {
    this.marches.delete(Id);
  }

  getRecordList(): readonly WarHallRecord[] {
    return this.records;
  }

  updateRecordList(records: readonly WarHallRecord[] = []): void {
    this.records = records;
  }

  // ---- saved teams -------------------------------------------------------------------------------------------------

  updateTeamData(teams?: SetTeam): void {
    if (teams) this.teams = teams.Arr ?? [];
  }

  updateTeamInfo(place: number, team: SetTeamObj): void {
    this.teams[place] = team;
  }

  updateTeamName(place: number, name: string): void {
    const team = this.teams[place];
    if (team) team.Name = name;
  }

  /** By row of table SetTeam. */
  getTeamInfoById(cfgId: number): SetTeamObj | null {
    return this.teams.find((team) => team?.CId === cfgId) ?? null;
  }

  getAllCompleteTeams(): SetTeamObj[] {
    return this.teams.filter((team): team is SetTeamObj => Boolean(team?.Info));
  }

  /** Places for teams, the taken ones first. */
  getTeamCfgData(): FightTeamData[] {
    const places = (csvMgr.getCsvDataArray('SetTeam') ?? []).map((row) => ({
      cfgID: row.Id,
      isLocked: isOpen(row),
      hasData: this.getTeamInfoById(row.Id) !== null,
    }));
    return places.sort((a, b) => Number(b.hasData) - Number(a.hasData) || a.cfgID - b.cfgID);
  }

  /** What the player still needs for a place; empty when it's his. */
  lackOf(place: number): string {
    const row = csvMgr.getDataById('SetTeam', place);
    if (!row || isOpen(row)) return '';
    const [city, vip] = [row.MainLv, row.Vip];
    if (city > 0 && vip > 0) return LMgr.Targs(NEEDS_BOTH, city, vip);
    return city > 0 ? LMgr.Targs(NEEDS_CITY, city) : LMgr.Targs(NEEDS_VIP, vip);
  }

  getUnlockTeamList(): number[] {
    return (csvMgr.getCsvDataArray('SetTeam') ?? []).filter(isOpen).map(({ Id }) => Id);
  }

  /** What the largest troop of a team is; infantry while there is none. */
  getMainArmyType(cfgId: number): ArmType {
    let [type, most] = [ArmType.Infantry, 0];
    for (const { CId, Num } of this.getTeamInfoById(cfgId)?.Info?.Plan ?? []) {
      const row = Num > most ? csvMgr.getDataById('Arms', CId) : null;
      if (row) [type, most] = [row.Type, Num];
    }
    return type;
  }
}

const isOpen = ({ MainLv, Vip }: { MainLv: number; Vip: number }): boolean =>
  Number(MainLv) <= App.P.getMainCityLev() && Number(Vip) <= App.P.getVip();
