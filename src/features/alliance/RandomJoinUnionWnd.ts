// An alliance invites the player, who has none.
import { getPlayerHeadUrl } from '#data/items/names';
import type { Reply } from '#types/eventArgs';
import { e } from '#types/events';
import { UI_RandomJoinUnionWnd } from '#ui/bindings/UnionRes';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import { UIWindow } from '#ui/framework/UIWindow';
import { applyTo, showApplied } from './applying';

/**
 * Shows an invitation from one alliance and lets the player apply to it. The id kept on opening
 * serves the button, which hands it to applyTo, and the event, which is compared with it before
 * the button changes.
 */
const JOIN = 50105;
const INVITES = 'alliance.invites';

export class RandomJoinUnionWnd extends UIWindow<UI_RandomJoinUnionWnd> {
  static {
    this.register(UI_RandomJoinUnionWnd, { title: JOIN });
  }

  private allianceId = 0;
  private hasApplied = false;

  override onInit({ GangId = 0, GangName = '', GangCode = '', OwnerHead = '' }: Reply<'S2C_RandomGang'>) {
    const { view } = this;
    this.own(ComPlayerHeadIcon.on(view.headIR)).setIcon(getPlayerHeadUrl(OwnerHead));
    view.desStr_0.text = `[${GangCode}] ${GangName}`;
    this.captions({ desStr_1: INVITES, joinBtn: JOIN });
    this.allianceId = GangId;
  }

  protected override regEvent(): void {
    // Both fields are read at the tap, so a tap after noteApplied passes true.
    this.view.joinBtn.onClick(() => applyTo(this.allianceId, this.hasApplied), this);
    // Other alliances' ids are passed over, as only the shown one may mark this button.
    this.listen(e.e33050, (alliance) => alliance === this.allianceId && this.noteApplied());
  }

  private noteApplied(): void {
    this.hasApplied = true;
    showApplied(this.view.joinBtn, true);
  }
}
