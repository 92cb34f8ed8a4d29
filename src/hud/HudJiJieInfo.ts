// Tells of rallies that allies have just called, one after the other.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { Net } from '#core/net/Net';
import { register } from '#core/registry';
import type { RallyNotice } from '#data/alliance/FamilyData';
import { e } from '#types/events';
import type { UI_HudJiJieInfo } from '#ui/bindings/HudRes';
import { UIComponent } from '#ui/framework/UIComponent';

const JOIN = 50172;
/** Seconds that each stays. */
const STAYS = 10;

export class HudJiJieInfo extends UIComponent<UI_HudJiJieInfo> {
  static {
    register('HudJiJieInfo', this);
  }

  private notice: RallyNotice | null = null;
  private since = 0;

  override onInit(): void {
    this.view.joinBtn.title = LMgr.TN(JOIN);
    this.isVisible = false;
  }

  protected override regEvent(): void {
    this.view.joinBtn.onClick(this.join, this);
    this.listen(e.e10033, this.onClosed);
  }

  /** Once a second. */
  update(): void {
    if (!this.notice || CGame.time.serverTime - this.since >= STAYS) this.showNext();
  }

  private showNext(): void {
    const [next = null] = App.F.getMainJiJieData();
    if (next) App.F.removeMainJiJieData(next.itemData.MusterId ?? '');
    this.notice = next;
    this.since = CGame.time.serverTime;
    this.view.title.text = next?.desStr ?? '';
    this.isVisible = next !== null;
  }

  private join(): void {
    const { MusterId, GangId } = this.notice?.itemData ?? {};
    if (MusterId && App.P.getGangId() > 0 && GangId === App.P.getGangId())
      Net.ask('C2S_MusterOne', { Id: MusterId });
    this.showNext();
  }

  private onClosed(rallyId?: string): void {
    if (!rallyId || this.notice?.itemData.MusterId === rallyId) this.showNext();
  }
}
