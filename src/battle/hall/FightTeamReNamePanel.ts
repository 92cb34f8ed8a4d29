// Names a team that is kept for battles. One that isn't kept yet takes its name along when it is.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { FightMgr } from '#data/battle/FightMgr';
import { e } from '#types/events';
import { UI_FightTeamReName } from '#ui/bindings/FightRes';
import { CommonWindow } from '#ui/common/CommonWindow';
import { UIWindow } from '#ui/framework/UIWindow';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    FightTeamReNamePanel: FightTeamReNamePanel;
  }
}

const TITLE = 20975;
const NOW = 21270;
const NUMBER = 21264;

export class FightTeamReNamePanel extends UIWindow<UI_FightTeamReName> {
  static {
    register('FightTeamReNamePanel', this);
  }

  private team = 0;

  constructor() {
    super(UI_FightTeamReName);
  }

  /** `team`: row of table SetTeam. */
  override onInit(team: number, name = ''): void {
    const { view } = this;
    this.team = team;
    this.own(CommonWindow.on(view.comPanel, LMgr.TN(TITLE), this));
    this.captions({ desStr_0: 51108, desStr_1: 54731, btnOK: 50027 });
    view.txtBaseName.text = LMgr.Targs(NOW, name || LMgr.Targs(NUMBER, team + 1));
    view.txtInput.text = name;
    this.prompt();
  }

  protected override regEvent(): void {
    const { txtInput, btnOK, ShowPrompt, bgMask } = this.view;
    txtInput.onChange(this.prompt, this);
    txtInput.onFocusOut(this.prompt, this);
    txtInput.onFocusIn(() => {
      ShowPrompt.isOn = false;
    }, this);
    btnOK.onClick(this.confirm, this);
    bgMask.onClick(() => this.hiddenSelf(), this);
  }

  private prompt(): void {
    this.view.ShowPrompt.isOn = this.view.txtInput.text === '';
  }

  private confirm(): void {
    const name = this.view.txtInput.text.trim();
    if (!name) return;
    if (App.P.getWarHall().getTeamInfoById(this.team)) FightMgr.it().C2SSetTeamRename(this.team, name);
    CGame.dispatchEvent(e.e26012, this.team, name);
    this.hiddenSelf();
  }
}
