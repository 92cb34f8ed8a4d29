// The player's saved teams beside a plan: seven at hand, the rest in a list that opens.
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import type { SetTeamObj } from '#protocol/index';
import type { UI_FightNewPlanWnd } from '#ui/bindings/FightNewRes';
import { Owner } from '#ui/framework/Owner';
import { FightNewPlanExTeamCell, FightNewPlanTeamCell } from './teamCells';

const AT_HAND = 7;
const TEAMS = 54696;
const MORE = 54698;

/** Pages of `TeamModel`. */
const enum Teams {
  Few = 0,
  Many = 1,
  None = 3,
}

export class SavedTeams extends Owner(Object) {
  private teams: readonly SetTeamObj[] = [];
  /** The team that the plan has taken over: a row of table SetTeam. */
  private taken = -1;

  constructor(
    private readonly view: UI_FightNewPlanWnd,
    private readonly onTaken: (team: SetTeamObj) => void,
  ) {
    super();
    this.list(view.lstTeams, FightNewPlanTeamCell, (cell, row) => this.draw(cell, row, 'TeamCell_'));
    this.list(view.lstFightTeam, FightNewPlanExTeamCell, (cell, row) =>
      this.draw(cell, row, 'ExTeamCell_', AT_HAND),
    );
    view.desStr_0.text = LMgr.TN(TEAMS);
    view.btnMoreTeam.title = LMgr.TN(MORE);
    view.btnMoreTeam.onClick(() => this.showMore(true), this);
    view.bgTeamMask.onClick(() => this.showMore(false), this);
    view.lstTeams.onRowClick((_, row) => this.take(row), this);
    view.lstFightTeam.onRowClick((_, row) => this.take(row + AT_HAND), this);
  }

  private draw(
    cell: FightNewPlanTeamCell | FightNewPlanExTeamCell,
    row: number,
    name: string,
    first = 0,
  ): void {
    const place = first + row;
    const team = this.teams[place];
    if (!team) return;
    cell.viewName = name + row;
    cell.setData(place, team.CId);
    cell.isSelected = team.CId === this.taken;
  }

  refresh(): void {
    const { view } = this;
    this.teams = App.P.getWarHall().getAllCompleteTeams();
    const { length } = this.teams;
    view.TeamModel.selectedIndex = length === 0 ? Teams.None : length > AT_HAND ? Teams.Many : Teams.Few;
    view.lstTeams.itemCount = Math.min(AT_HAND, length);
    view.lstFightTeam.itemCount = Math.max(0, length - AT_HAND);
  }

  private showMore(shown: boolean): void {
    this.view.ShowTeamList.isOn = shown;
  }

  private take(place: number): void {
    const team = this.teams[place];
    if (!team) return;
    this.taken = team.CId;
    this.showMore(false);
    this.refresh();
    this.onTaken(team);
  }

  onDestroy(): void {
    this.giveBack();
  }
}
