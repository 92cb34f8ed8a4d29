// Somebody invites the player into his team. The latest invitation counts.
import { CANCEL, OK } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { playerText } from '#core/language/playerText';
import { ActivityMgr } from '#data/activities/ActivityMgr';
import type { GameReplies, Received } from '#protocol/index';
import { e } from '#types/events';
import { UI_TipPanel } from '#ui/bindings/CommonRes';
import { TipType } from '#ui/common/CommonTip';
import { UIWindow } from '#ui/framework/UIWindow';

/**
 * Asks the player whether he joins the team of somebody else and sends his answer to the server.
 * The first invitation from onInit and later ones from event e50008 both pass through show, which
 * replaces the stored invitation and its text together. answer reads the stored one at the moment
 * of the tap, so what is sent belongs to what the label says.
 */
type Invitation = Received<GameReplies['S2C_NActivityTeamTaskOneAdd']>;

const TEXT = 53531;

export class TeamTaskTipPanel extends UIWindow<UI_TipPanel> {
  static {
    this.register(UI_TipPanel, { name: 'TeamTaskTipPanel', title: 53530, layer: 'UITips' });
  }

  private invitation: Invitation = {};

  override onInit(invitation: Invitation): void {
    const { Model, btnYes, btnCancel, label } = this.view;
    this.captions({ btnYes: OK, btnCancel: CANCEL });
    Model.selectedIndex = TipType.TIP_TYPE_2;
    // Another invitation may come under the finger.
    btnYes.shownPrice = btnCancel.shownPrice = label;
    this.show(invitation);
  }

  protected override regEvent(): void {
    this.view.btnYes.onClick(() => this.answer(1), this);
    this.view.btnCancel.onClick(() => this.answer(0), this);
    this.listen(e.e50008, this.show);
  }

  private show(invitation: Invitation): void {
    this.invitation = invitation;
    this.view.label.text = LMgr.Targs(TEXT, playerText(invitation.SUName ?? ''), invitation.SULv ?? 0);
    this.view.label.comeUp();
  }

  /**
   * A refusal is sent as well, as 0, so the server hears of both answers. The window closes
   * without waiting for a reply.
   */
  private answer(joins: 0 | 1): void {
    const { SwitchId = '', TeamID = '', SUId = 0 } = this.invitation;
    ActivityMgr.it().C2SActivityTeamTaskOneAddDo(SwitchId, TeamID, SUId, joins);
    this.hiddenSelf();
  }
}
