// A march in the list of warnings.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import type { WorldMarchData } from '#map/data/WorldMarchData';
import { e } from '#types/events';
import type { UI_AtkListCell } from '#ui/bindings/HudRes';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import { UIComponent } from '#ui/framework/UIComponent';
import { aimText, goTo, placeText, senderOf, showWay, targetOf, threatOf } from './describeThreat';

/**
 * Shows one march in the list of warnings: its sender, its target and a bar for the time. setData
 * keeps the march, and the taps and the e99999 event then work with whichever march the row was
 * given last. The details open in FSAttackInfoPanel, which gets only the id and looks the march up
 * itself.
 */
const VIEW = 52712;

export class FSAttackListCell extends UIComponent<UI_AtkListCell> {
  static {
    register('FSAttackListCell', this);
  }

  private march: WorldMarchData | null = null;
  private head!: ComPlayerHeadIcon;

  override onInit(): void {
    this.head = this.own(ComPlayerHeadIcon.on(this.view.userIcon));
    this.view.btnView.title = LMgr.TN(VIEW);
  }

  protected override regEvent(): void {
    const { btnPos, btnView } = this.view;
    // The target is worked out again at the tap, so it follows changes in the march since the row
    // was filled.
    btnPos.onClick(() => this.march && goTo(targetOf(this.march)), this);
    btnView.onClick(() => this.march && CGame.ui.showPanel('FSAttackInfoPanel', this.march.objID), this);
    this.listen(e.e99999, this.showTime);
  }

  setData(march: WorldMarchData): void {
    const { view } = this;
    const { name, level, head } = senderOf(march);
    const target = targetOf(march);
    this.march = march;
    // The value goes in unchanged, from 0 to 5, so the pages of this view have to keep the order
    // of Threat.
    view.Type.selectedIndex = threatOf(march);
    view.txtName.text = name;
    view.txtLevel.text = level;
    this.head.setIcon(App.U.getPlayerHeadUrl(head));
    view.txtTargetPos.text = aimText(march, target);
    view.btnPos.title = placeText(target);
    // Drawn at once, because a row that gets another march would show the time of the old one
    // until the next e99999.
    this.showTime();
  }

  private showTime(): void {
    if (this.march) showWay(this.view.barTime, this.march);
  }
}
