// Who defends the city, and the teams that the player has saved.
import { csvMgr } from '#core/tables/csvMgr';
import { ArmType, type SetTeam, type SetTeamObj, type WarHall } from '#protocol/index';

export class WarHallData {
  private teams: readonly SetTeamObj[] = [];

  constructor(readonly defence: WarHall = {}) {}

  updateTeamData(teams: SetTeam = {}): void {
    this.teams = teams.Arr ?? [];
  }

  getTeams(): readonly SetTeamObj[] {
    return this.teams;
  }

  /** By row of table SetTeam. */
  getTeamInfoById(cfgId: number): SetTeamObj | null {
    return this.teams.find(({ CId }) => CId === cfgId) ?? null;
  }

  /** What the largest troop of a team is; infantry while there is none. */
  getMainArmyType(cfgId: number): ArmType {
    let [type, most] = [ArmType.Infantry, 0];
    for (const { CId, Num } of this.getTeamInfoById(cfgId)?.Info?.Plan ?? []) {
      const row = Num > most ? csvMgr.getDataById('Arms', CId) : null;
      if (row) [type, most] = [Number(row.Type), Num];
    }
    return type;
  }
}
