// Names a plan of talents.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { App } from '#core/hub/App';
import { RoleInfoMgr } from '#data/player/RoleInfoMgr';
import { UI_PlayerTalentRenamePanel } from '#ui/bindings/RoleInfoRes';
import { UIWindow } from '#ui/framework/UIWindow';

/**
 * Asks for a new name for the plan whose index it was opened with, and sends it once the text
 * check calls back. The index is kept from onInit until the button is tapped, when the plan's
 * present name is read for comparison.
 */
export class PlayerTalentRenamePanel extends UIWindow<UI_PlayerTalentRenamePanel> {
  static {
    this.register(UI_PlayerTalentRenamePanel, { title: 'talent.rename', closedBy: ['bgMask'] });
  }

  private plan = 0;

  override onInit(plan: number): void {
    this.plan = plan;
    this.captions({ txtPrompt: 23323, btnOK: 23324 });
  }

  protected override regEvent(): void {
    this.view.btnOK.onClick(this.rename, this);
  }

  private rename(): void {
    const { plan } = this;
    const name = this.view.txtInput.text.trim();
    const tree = App.P.getPlayerSkillData().getTalentTree(plan);
    // An empty or unchanged name isn't sent: "  " trims to nothing. The window closes in either
    // case, without waiting for the check.
    if (tree && name && name !== tree.talentName)
      ChannelMgr.it().checkText(name, () => RoleInfoMgr.it().sendPlayerCollegeReName(plan, name));
    this.hiddenSelf();
  }
}
