// Sets the ransom of somebody whom the player holds captive.
import { LMgr } from '#core/language/LMgr';
import { getLocalName } from '#data/items/names';
import { MapMgr } from '#map/messages/MapMgr';
import type { CaptureObj } from '#protocol/index';
import { e } from '#types/events';
import { UI_CaptureChangeMoneyPanel } from '#ui/bindings/SceneRes';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import { UIWindow } from '#ui/framework/UIWindow';
import { RansomSlider } from './RansomSlider';
import { showRuler } from './rulerLine';

/**
 * Lets a captor set a new ransom with a slider and sends it under the captive's Id. onInit keeps
 * the captive, fills in the captions and places the slider; after that a change of the slider
 * rewrites the amount, and the save button reads the slider at the moment of the tap. Saving
 * doesn't close the window: the events in regEvent do.
 */
const RANSOM = 21378;
const HINT = 21333;
const SAVE = 21334;
const FROM = 21335;

export class CaptureChangeMoneyPanel extends UIWindow<UI_CaptureChangeMoneyPanel> {
  static {
    this.register(UI_CaptureChangeMoneyPanel, { title: 21331 });
  }

  private held!: CaptureObj;
  private amount!: RansomSlider;

  override onInit(held: CaptureObj): void {
    this.held = held;
    const { view } = this;
    const head = this.own(ComPlayerHeadIcon.on(view.userIcon));
    this.amount = new RansomSlider(view.barAmount, () => this.showRansom());
    this.own(this.amount.slider);
    this.captions({ txtTitle: RANSOM, desStr: HINT, btnSave: SAVE });
    const region = getLocalName(held.Obj.UPos ?? '');
    view.txtLocal.text = region ? LMgr.Targs(FROM, region) : '';
    showRuler(view, head, held.Obj);
    // The second half of the first Money pair is the ransom set so far, and the slider begins
    // there. RansomSlider.show itself writes only the percentage, so the amount needs the next
    // call.
    this.amount.show(held.Obj, held.Money?.[0]?.[1]);
    this.showRansom();
  }

  protected override regEvent(): void {
    this.view.btnSave.onClick(
      () => MapMgr.it().sendCaptureChangeMoney(this.held.Id, this.amount.ransom),
      this,
    );
    this.listen(e.e20083, this.hiddenSelf);
    this.listen(e.e20077, (id) => id === this.held.Id && this.hiddenSelf());
  }

  private showRansom(): void {
    this.view.txtMoney.text = this.amount.ransom;
  }
}
