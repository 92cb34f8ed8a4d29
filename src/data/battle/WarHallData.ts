// Who defends the city, and the teams that the player has saved.
import type { SetTeam, SetTeamObj, WarHall } from '#protocol/index';

export class WarHallData {
  private teams: readonly SetTeamObj[] = [];

  constructor(readonly defence: WarHall = {}) {}

  updateTeamData(teams: SetTeam = {}): void {
    this.teams = teams.Arr ?? [];
  }

  getTeams(): readonly SetTeamObj[] {
    return this.teams;
  }
}
