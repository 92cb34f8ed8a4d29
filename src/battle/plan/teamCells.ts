// Saved teams and player skills in the planning of a battle.
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { csvMgr } from '#core/tables/csvMgr';
import type { UI_BtnTeamFlag, UI_FightTeamLine, UI_PlayerSkillSmallIcon } from '#ui/bindings/FightNewRes';
import { UIComponent } from '#ui/framework/UIComponent';

const TEAM = 21264;

/** A team's number, with the kind of its largest troop. */
export class FightNewPlanTeamCell extends UIComponent<UI_BtnTeamFlag> {
  static {
    register('FightNewPlanTeamCell', this);
  }

  private index = 0;
  private cfgId = 0;

  /** Place among the saved teams, and row of table SetTeam. */
  setData(index: number, cfgId: number): void {
    this.index = index;
    this.cfgId = cfgId;
    this.view.txtIndex.text = cfgId + 1;
    this.view.IconType.selectedIndex = App.P.getWarHall().getMainArmyType(cfgId) + 1;
  }

  getTeamIndex(): number {
    return this.index;
  }

  getTeamCfgID(): number {
    return this.cfgId;
  }

  set isSelected(selected: boolean) {
    this.view.IsSelected.selectedIndex = selected ? 1 : 0;
  }
}

/** One of the teams that the window has no place for, with its name. */
export class FightNewPlanExTeamCell extends UIComponent<UI_FightTeamLine> {
  static {
    register('FightNewPlanExTeamCell', this);
  }

  private flag!: FightNewPlanTeamCell;

  override onInit(): void {
    this.flag = FightNewPlanTeamCell.on(this.view.iconTeam);
  }

  setData(index: number, cfgId: number): void {
    this.flag.setData(index, cfgId);
    const name = App.P.getWarHall().getTeamInfoById(cfgId)?.Name;
    this.view.txtTSelectName.text = name || LMgr.Targs(TEAM, cfgId + 1);
  }

  getTeamIndex(): number {
    return this.flag.getTeamIndex();
  }

  getTeamCfgID(): number {
    return this.flag.getTeamCfgID();
  }

  set isSelected(selected: boolean) {
    this.view.IsSelected.selectedIndex = selected ? 1 : 0;
  }

  protected override onDestroyChildren(): void {
    this.flag.onDestroy();
  }
}

export class FightNewPlayerSkillIcon extends UIComponent<UI_PlayerSkillSmallIcon> {
  static {
    register('FightNewPlayerSkillIcon', this);
  }

  setData(skillId: number): void {
    const row = csvMgr.getDataById('PlayerCollege', skillId);
    if (!row) return;
    this.view.bgLoader.url = `playerSkill_bg${row.Type}_png`;
    this.view.iconLoader.url = row.Icon;
  }
}
