// Offers to take a beaten ruler captive. Offers that come while one is shown wait for their turn.
import { Global } from '#core/config/Global';
import { CGame } from '#core/hub/CGame';
import { CMath } from '#core/runtime/CMath';
import { GlobalData } from '#data/player/GlobalData';
import { tell } from '#data/tell';
import { CMapData } from '#map/data/CMapData';
import type { CapturePlayer } from '#protocol/index';
import { ConstFightOpenType as Kind } from '#types/ConstFightOpenType';
import { e } from '#types/events';
import { UI_CaptureOccupyInfoPanel } from '#ui/bindings/SceneRes';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import { UIWindow } from '#ui/framework/UIWindow';
import { RansomSlider } from './RansomSlider';
import { showRuler } from './rulerLine';

/**
 * Offers beaten rulers one at a time and lets the player capture each or let him go. The first
 * entry of offers is the one on screen: syncDisplay draws it, capture reads it, and next drops it,
 * then draws the following one or closes the window. Choosing to capture only opens the planning
 * window, so the offer keeps its place until an event brings that ruler's id.
 */
const RANSOM = 21349;
const TAXES = 21350;
const MONEY = 21351;
const HINT = 21352;
const NOT_AGAIN = 21418;
const CAPTURE = 22088;
const LET_GO = 22089;
const IS_CAPTOR = 21376;
const NO_PRISON = 21373;
const MINUTE = 60;

interface Offer {
  readonly ruler: CapturePlayer;
  /** The report of the battle that he lost. */
  readonly mail: string;
}

export class CaptureOccupyInfoPanel extends UIWindow<UI_CaptureOccupyInfoPanel> {
  static {
    this.register(UI_CaptureOccupyInfoPanel, { title: 21377 });
  }

  /** The first one is shown. */
  private offers: Offer[] = [];
  private head!: ComPlayerHeadIcon;
  private amount!: RansomSlider;

  override onInit(ruler: CapturePlayer, mail = ''): void {
    this.offers = [{ ruler, mail }];
    const { view } = this;
    this.head = this.own(ComPlayerHeadIcon.on(view.userIcon));
    this.amount = new RansomSlider(view.barAmount, () => this.showRansom());
    this.own(this.amount.slider);
    this.captions({
      desStr: RANSOM,
      txtTitle1: TAXES,
      txtTitle2: MONEY,
      txtTipInfo: HINT,
      btnCheck: NOT_AGAIN,
      btnYes: CAPTURE,
      btnCancel: LET_GO,
    });
    this.syncDisplay();
  }

  /** The battle's report may offer him, too. */
  protected override onOpenedAgain(ruler: CapturePlayer, mail = ''): void {
    // The earlier entry wins: a repeat with the same UId is dropped together with its mail, so a
    // ruler waits in the queue once.
    const isKnown = this.offers.some((other) => other.ruler.UId === ruler.UId);
    if (!isKnown) this.offers.push({ ruler, mail });
  }

  protected override regEvent(): void {
    const { btnYes, btnCancel, btnCheck } = this.view;
    btnYes.onClick(this.capture, this);
    // Letting him go sends nothing from here, it just moves the queue on.
    btnCancel.onClick(this.next, this);
    btnCheck.onClick(() => {
      GlobalData.IsShowCaptureOccupyInfo = !btnCheck.selected;
    }, this);
    this.listen(e.e20079, (id) => {
      // Only the id of the ruler on screen moves the queue. With no offers left the comparison is
      // with undefined, and nothing happens.
      if (id === this.offers[0]?.ruler.UId) this.next();
    });
  }

  private syncDisplay(): void {
    const [offer] = this.offers;
    if (!offer) return;
    const { ruler } = offer;
    showRuler(this.view, this.head, ruler);
    // The tax is per minute and the longest hold is divided by 60 first: 7200 would give 120
    // minutes, and a Tax of 50 then shows 6000 before formatting.
    const minutes = Global.it().getCaptureOccupyMaxTime() / MINUTE;
    this.view.txtMoney1.text = CMath.numToString((ruler.Tax ?? 0) * minutes);
    this.amount.show(ruler);
    this.showRansom();
  }

  private showRansom(): void {
    this.view.txtMoney2.text = this.amount.ransom;
  }

  private next(): void {
    this.offers.shift();
    if (this.offers.length > 0) this.syncDisplay();
    else this.hiddenSelf();
  }

  /** Chooses his guards; the offer goes once he's held. */
  private capture(): void {
    const [offer] = this.offers;
    if (!offer) return;
    const { selfCaptureMaster, getCaptureFreeSpace } = CMapData.it();
    const { ruler, mail } = offer;
    // Both refusals leave the offer on screen, so he can still be let go or tried again.
    if (selfCaptureMaster?.Obj?.UId === ruler.UId) tell(IS_CAPTOR);
    else if (getCaptureFreeSpace() <= 0) tell(NO_PRISON);
    else {
      // The ransom is read from the slider now. The kind below selects the guard plan in
      // guards.ts, whose send takes exactly these three fields.
      const target = { data: ruler, mailID: mail, money: this.amount.ransom };
      CGame.ui.showPanel('FightNewPlanWnd', Kind.TYPE_38_CaptureSet, target);
    }
  }
}
