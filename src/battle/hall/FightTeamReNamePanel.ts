// Names a team that is kept for battles. One that isn't kept yet takes its name along when it is.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { FightMgr } from '#data/battle/FightMgr';
import { e } from '#types/events';
import { UI_FightTeamReName } from '#ui/bindings/FightRes';
import { placeholder } from '#ui/common/controls/placeholder';
import { UIWindow } from '#ui/framework/UIWindow';

const NOW = 21270;
const NUMBER = 21264;

export class FightTeamReNamePanel extends UIWindow<UI_FightTeamReName> {
  static {
    this.register(UI_FightTeamReName, { name: 'FightTeamReNamePanel', title: 20975, closedBy: ['bgMask'] });
  }

  private team = 0;

  /** `team`: row of table SetTeam. */
  override onInit(team: number, name = ''): void {
    const { view } = this;
    this.team = team;
    this.captions({ desStr_0: 51108, desStr_1: 54731, btnOK: 50027 });
    view.txtBaseName.text = LMgr.Targs(NOW, name || LMgr.Targs(NUMBER, team + 1));
    view.txtInput.text = name;
    placeholder(view.txtInput, view.ShowPrompt);
    this.checkName();
  }

  protected override regEvent(): void {
    const { txtInput, btnOK } = this.view;
    txtInput.onChange(this.checkName, this);
    btnOK.onClick(this.confirm, this);
  }

  private checkName(): void {
    this.view.btnOK.enabled = this.view.txtInput.text.trim() !== '';
  }

  private confirm(): void {
    const name = this.view.txtInput.text.trim();
    if (!name) return;
    if (App.P.getWarHall().getTeamInfoById(this.team)) FightMgr.it().C2SSetTeamRename(this.team, name);
    CGame.dispatchEvent(e.e26012, this.team, name);
    this.hiddenSelf();
  }
}
