// Brings the VIP experience of the day, and tells what tomorrow will bring.
import { Global } from '#core/config/Global';
import { CGame } from '#core/hub/CGame';
import { getItemCfg } from '#data/items/names';
import { VipMgr } from '#data/recharge/VipMgr';
import { e } from '#types/events';
import { UI_VipGetExpWnd } from '#ui/bindings/VipRes';
import { captions } from '#ui/framework/captions';
import { UIWindow } from '#ui/framework/UIWindow';

/**
 * Asks for the day's VIP experience as soon as the window has been shown, without a tap. The
 * e62002 event then brings the amounts for today and tomorrow and the login count, which go into
 * the labels. A tap on the mask hides the window and dispatches e62004, on which VipMainWnd lets
 * the experience fly to its bar.
 */
export class VipGetExpWnd extends UIWindow<UI_VipGetExpWnd> {
  static {
    this.register(UI_VipGetExpWnd);
  }

  override onInit(): void {
    const { vipGetCell } = this.view;
    captions(vipGetCell, { desStr_2: 50605, desStr_3: 50606, desStr_4: 50607 });
    const icon = getItemCfg(Global.it().getVipExpItemId())?.Icon ?? '';
    vipGetCell.expIcon.url = vipGetCell.expIcon_2.url = icon;
    vipGetCell.loadIcon.url = 'vipIcon_1_png';
    vipGetCell.loadBg.url = 'vipBg_2_png';
  }

  protected override regEvent(): void {
    this.view.sprMask.onClick(this.close, this);
    this.listen(e.e62002, ({ Today = [], Tomorrow = [], LoginCount = 0 }) => {
      const { curExp, nextExp, loginDay } = this.view.vipGetCell;
      // Takes the second value of the first pair: Today = [[7, 50]] shows "+50". If a list is
      // empty, its label stays as it is.
      const [[, today] = [], [, tomorrow] = []] = [Today[0], Tomorrow[0]];
      if (today !== undefined) curExp.text = `+${today}`;
      if (tomorrow !== undefined) nextExp.text = `+${tomorrow}`;
      loginDay.text = String(LoginCount);
    });
  }

  protected override onShowDone(): void {
    super.onShowDone();
    this.view.playMove.play();
    VipMgr.it().C2SLoginCountAward();
  }

  private close(): void {
    this.hiddenSelf();
    CGame.dispatchEvent(e.e62004);
  }
}
