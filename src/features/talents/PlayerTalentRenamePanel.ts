// Names a plan of talents.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { RoleInfoMgr } from '#data/player/RoleInfoMgr';
import { UI_PlayerTalentRenamePanel } from '#ui/bindings/RoleInfoRes';
import { CommonWindow } from '#ui/common/CommonWindow';
import { UIWindow } from '#ui/framework/UIWindow';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    PlayerTalentRenamePanel: PlayerTalentRenamePanel;
  }
}

const TITLE = 'talent.rename';

export class PlayerTalentRenamePanel extends UIWindow<UI_PlayerTalentRenamePanel> {
  static {
    register('PlayerTalentRenamePanel', this);
  }

  private plan = 0;

  constructor() {
    super(UI_PlayerTalentRenamePanel);
  }

  override onInit(plan: number): void {
    this.plan = plan;
    this.own(CommonWindow.on(this.view.comPanel, LMgr.TN(TITLE), this));
    this.captions({ txtPrompt: 23323, btnOK: 23324 });
  }

  protected override regEvent(): void {
    this.view.bgMask.onClick(this.hiddenSelf, this);
    this.view.btnOK.onClick(this.rename, this);
  }

  private rename(): void {
    const { plan } = this;
    const name = this.view.txtInput.text.trim();
    const tree = App.P.getPlayerSkillData().getTalentTree(plan);
    if (tree && name && name !== tree.talentName)
      ChannelMgr.it().checkText(name, () => RoleInfoMgr.it().sendPlayerCollegeReName(plan, name));
    this.hiddenSelf();
  }
}
