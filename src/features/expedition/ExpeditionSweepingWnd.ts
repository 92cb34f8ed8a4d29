// A sweep brings at once what the camp would find in hours: the day's first is free, later ones cost more and more.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { sweepCost } from '#data/expedition/sweeps';
import { getTotalAmount } from '#data/items/amounts';
import { WXShareData } from '#data/sharing/WXShareData';
import { tell } from '#data/tell';
import { type ItemPair, WXShareType } from '#protocol/index';
import { e } from '#types/events';
import { UI_ExpeditionSweepingWnd } from '#ui/bindings/ExpeditionRes';
import { UIWindow } from '#ui/framework/UIWindow';
import { AwardKind } from './ChapterGetAwardWnd';

/**
 * Offers the sweeps left today and, under some conditions, a button for sharing. What is shown
 * derives from FastNum, the sweeps already made: done, isOver and cost read it anew each time, so
 * the window keeps no count of its own. Both sweep buttons end in sweep, which only checks and
 * then opens the window of awards; e54006 brings the next drawing.
 */
const SWEEP = 52526;
const FREE = 52528;
const ABOUT = 52527;
const LEFT = 52530;
const NEW_DAY = 52529;
const COOLING_DOWN = '当前的分享类型还在冷却中';
const SHARE = WXShareType._5;

export class ExpeditionSweepingWnd extends UIWindow<UI_ExpeditionSweepingWnd> {
  static {
    this.register(UI_ExpeditionSweepingWnd, { title: SWEEP });
  }

  override onInit(): void {
    const { loadBg } = this.view;
    this.captions({ desStr_2: ABOUT, freeBtn: FREE, costBtn: SWEEP });
    loadBg.url = 'expeditionMinBg_3_png';
    this.refresh();
  }

  protected override regEvent(): void {
    const { freeBtn, costBtn, shareBtn } = this.view;
    freeBtn.onClick(this.sweep, this);
    costBtn.onClick(this.sweep, this);
    shareBtn.onClick(this.share, this);
    this.listen(e.e99999, this.showTime);
    this.listen(e.e54006, this.refresh);
  }

  private get done(): number {
    return App.P.getExpedition()?.FastNum ?? 0;
  }

  private get isOver(): boolean {
    return this.done >= Global.it().getFastNum();
  }

  /**
   * Null means there is no price: refresh leaves the cost button as it was, and sweep goes on
   * without comparing amounts.
   */
  private get cost(): Readonly<ItemPair> | null {
    return sweepCost(Global.it().getFastCost(), this.done);
  }

  private refresh(): void {
    const { view, cost } = this;
    view.costType.isOn = this.done > 0;
    // Kept from falling below 0: with 3 sweeps allowed and 4 done, it shows 0.
    view.hasNumStr.text = LMgr.Targs(LEFT, Math.max(0, Global.it().getFastNum() - this.done));
    if (cost) {
      App.U.setCommonCostInfo(view.costBtn.costCom, cost[0]);
      view.costBtn.txtCost.text = cost[1];
      view.costBtn.enabled = !this.isOver;
    }
    this.showShare();
    this.showTime();
  }

  private showShare(): void {
    const { isShare, shareBtn } = this.view;
    const limits = WXShareData.it();
    // Sharing is offered only between the first sweep and the last one allowed, and only if both
    // the channel and the share limits permit it.
    isShare.isOn =
      ChannelMgr.it().isShareAd(SHARE) && this.done > 0 && !this.isOver && limits.getWxCanShareState(SHARE);
    const kind = limits.getWXShareData(SHARE);
    if (!isShare.isOn || !kind) return;
    shareBtn.title = kind.neeData[0] ?? '';
    App.U.setShareBtn(shareBtn, kind);
  }

  private showTime(): void {
    const { hours, minute, second } = CGame.time.getCurDayResiduaTime();
    this.view.timeDesStr.text = LMgr.Targs(NEW_DAY, hours, minute, second);
  }

  /** The window of awards asks for the sweep itself. */
  private sweep(): void {
    const { cost } = this;
    // The free button is never disabled in this class, so the limit has to be checked at the tap
    // as well.
    if (this.isOver) return;
    // Having exactly the price is enough: at a price of 50, an amount of 50 goes on and 49 leads
    // to the shop.
    if (cost && getTotalAmount(cost[0]) < cost[1]) App.U.gotoShopUI();
    else CGame.ui.showPanel('ChapterGetAwardWnd', AwardKind.type_sweeping);
  }

  private share(): void {
    const limits = WXShareData.it();
    // Comes first, so that during the cooldown neither of the two ways below is reached.
    if (limits.getWxShareTimeState(SHARE).needTime > 0) {
      tell(COOLING_DOWN);
      return;
    }
    const kind = limits.getWXShareData(SHARE);
    if (!kind) return;
    const [cost] = kind.costAward;
    // Whoever has the amount of the first cost pair goes straight to shareRet with true; with no
    // pair, or too little, share is called instead.
    if (cost && getTotalAmount(cost[0]) >= cost[1]) ChannelMgr.it().shareRet(true, SHARE);
    else ChannelMgr.it().share({ shareType: SHARE });
  }
}
