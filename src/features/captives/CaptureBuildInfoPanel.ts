// A prison of the player's: who sits in it, his ransom and how long he stays.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { NOT_IN_WAR } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { playerText } from '#core/language/playerText';
import { register } from '#core/registry';
import { tell } from '#data/tell';
import { CMapData } from '#map/data/CMapData';
import { wars } from '#map/data/wars';
import { MapMgr } from '#map/messages/MapMgr';
import type { CaptureObj } from '#protocol/index';
import { e } from '#types/events';
import { UI_CaptureBuildInfoPanel, type UI_CaptureMoneyCell } from '#ui/bindings/SceneRes';
import { CommonTip, TipType } from '#ui/common/CommonTip';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';
import { nameOf, showRuler } from './rulerLine';

/**
 * Shows one captive of the player's with his ransom and the time he has left, and leads to the
 * things that can be done with him. The window keeps his user id and reads the record afresh
 * through a getter, so it becomes null when he is gone. Taps pass through withCaptive, which does
 * nothing without a record. Events redraw the whole, only the ransom or only the time, and those
 * that end the captivity close the window.
 */
const RANSOM = 21347;
const FREE = 21343;
const VIEW = 21344;
const GO = 21345;
const CHANGE = 21346;
const LET_GO = 21348;

/** In front of the digits. */
const CURRENCY = 'Y';

/** Pages of a digit. */
const enum Plate {
  Currency = 1,
  Digit = 2,
}

class MoneyCell extends UIComponent<UI_CaptureMoneyCell> {
  static {
    register('CaptureMoneyCell', this);
  }

  /**
   * Takes one character per cell: the currency mark picks its own plate and leaves the text empty,
   * while a 7 picks the digit plate and is written out.
   */
  show(sign: string): void {
    this.view.ViewModel.selectedIndex = sign === CURRENCY ? Plate.Currency : Plate.Digit;
    this.view.txtMoney.text = sign === CURRENCY ? '' : sign;
  }
}

export class CaptureBuildInfoPanel extends UIWindow<UI_CaptureBuildInfoPanel> {
  static {
    this.register(UI_CaptureBuildInfoPanel, { title: 21342 });
  }

  /**
   * The captive's user id, not the id of the capture record; the record's own Id is used for
   * messages and for matching the closing events.
   */
  private captive = 0;
  private head!: ComPlayerHeadIcon;
  private showSum!: ShowRows<string>;

  override onInit(captive: number): void {
    this.captive = captive;
    const { view } = this;
    this.head = this.own(ComPlayerHeadIcon.on(view.playerIcon));
    view.imgBg.url = 'banner6_png';
    view.imgTopBg.url = 'captureTitleBg_png';
    this.captions({ txtTitle: RANSOM, btnFree: FREE, btnView: VIEW, btnGoto: GO, btnChange: CHANGE });
    // The bar's full length is set once here; showTime then only moves its value, so both must use
    // the same setting.
    view.barTime.max = Global.it().getCaptureOccupyMaxTime();
    this.showSum = this.rowsOf(view.lstMoney, MoneyCell);
    this.syncDisplay();
  }

  protected override regEvent(): void {
    const { btnFree, btnView, btnGoto, btnChange } = this.view;
    btnFree.onClick(() => this.withCaptive(this.free), this);
    btnView.onClick(
      () => this.withCaptive(({ Obj }) => CGame.ui.showPanel('CaptureArmyInfoPanel', Obj.UId)),
      this,
    );
    btnChange.onClick(
      () => this.withCaptive((held) => CGame.ui.showPanel('CaptureChangeMoneyPanel', held)),
      this,
    );
    btnGoto.onClick(() => this.withCaptive(({ Obj }) => this.goTo(Obj.Pos)), this);
    this.listen(e.e99999, this.showTime);
    this.listen(e.e20083, this.showRansom);
    for (const change of [e.e20080, e.e20076, e.e20078] as const) this.listen(change, this.syncDisplay);
    for (const end of [e.e20084, e.e20077] as const)
      this.listen(end, (id) => {
        // A record that is already gone closes the window whatever id the event brings; otherwise
        // the id must be this record's, so the end of another captivity leaves it open.
        if (this.record === null || this.record.Id === id) this.hiddenSelf();
      });
  }

  /** Null once he's free. */
  private get record(): CaptureObj | null {
    return CMapData.it().getCaptureDataByUserID(this.captive);
  }

  private withCaptive(act: (held: CaptureObj) => unknown): void {
    const { record } = this;
    // Called with this window as its this, because free is handed over as a bare method and would
    // lose it otherwise.
    if (record) act.call(this, record);
  }

  private syncDisplay(): void {
    const { record } = this;
    if (!record) return;
    showRuler(this.view, this.head, record.Obj);
    this.showRansom();
    this.showTime();
  }

  private showRansom(): void {
    const [, amount] = this.record?.Money?.[0] ?? [];
    // Without an amount the digits already on display are left as they are.
    if (amount === undefined) return;
    // Numbers are read from the left in every language, lists begin at the right in some.
    const digits = [...String(amount)];
    // The mark comes first in both cases and only the digits are turned round. For 1250 the list
    // is Y, 1, 2, 5, 0, or Y, 0, 5, 2, 1 when it fills from the right, where the digits still read
    // 1250 from left to right.
    this.showSum([CURRENCY, ...(App.isRTFModel ? digits.reverse() : digits)]);
  }

  private showTime(): void {
    const { record, view } = this;
    if (!record) return;
    const left = CGame.time.getLastSec(record.Time);
    // The bar grows with the time served: with a maximum of 3600 seconds and 600 left, it stands
    // at 2600 plus 400, which is 3000.
    view.barTime.value = Global.it().getCaptureOccupyMaxTime() - left;
    view.barTime.titleStr.text = CGame.time.formatSec(left);
  }

  private free({ Id, Obj }: CaptureObj): void {
    CommonTip.showTip({
      text: LMgr.Targs(LET_GO, playerText(nameOf(Obj))),
      type: TipType.TIP_TYPE_2,
      // The window isn't hidden here; it closes when one of the events that end the captivity
      // arrives.
      onOk: () => MapMgr.it().sendCaptureFreePlayer(Id),
    });
  }

  private goTo(place: { X: number; Y: number } | undefined): void {
    // A war map is tested first, so the player is told why he can't go there. Outside of it, a
    // captive without a place leads nowhere.
    if (wars.InCSMap) tell(NOT_IN_WAR);
    else if (place) MapMgr.it().sendWorldMapInfo(place.X, place.Y, true);
  }
}
