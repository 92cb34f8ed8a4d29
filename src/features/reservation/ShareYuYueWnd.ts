// Rewards for sharing the game: each number of shares brings one.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { CLAIM, CLAIMED } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { reservationSettings } from '#data/reservation/YuYueData';
import { YuYueMgr } from '#data/reservation/YuYueMgr';
import type { ItemPair, Received } from '#protocol/index';
import type { PosReplies } from '#protocol/reservation';
import { WX_SHARE_TYPE } from '#types/cdef/social';
import { e } from '#types/events';
import { type UI_ShareAwardCell, UI_ShareYuYueWnd } from '#ui/bindings/YuYueRes';
import { CItemIcon } from '#ui/common/icons/CItemIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';

/**
 * Lists a reward for each number of shares in the reservation settings and sends the claim for a
 * row. The window asks for the player's shares when it opens and lists nothing until e66003
 * answers. It keeps the latest answer, and every later change redraws all rows from it; each row
 * works out by itself whether its reward is taken, ready or out of reach.
 */
type Shares = Received<PosReplies['C2S_ShareQuery']>;

export class ShareAwardCell extends UIComponent<UI_ShareAwardCell> {
  static {
    register('ShareAwardCell', this);
  }

  private showAward!: ShowRows<ItemPair>;
  private count = '';

  override onInit(): void {
    this.showAward = this.rowsOf(this.view.list, CItemIcon, null, { amount: true });
  }

  protected override regEvent(): void {
    // The count is read at the tap, so the claim goes out for the reward that the row shows at
    // that moment.
    this.view.getBtn.onClick(() => YuYueMgr.it().C2SShareAward(this.count), this);
  }

  show(count: string, award: readonly ItemPair[], { ShareNum = 0, Share = {} }: Shares): void {
    this.count = count;
    // For the row "5", 7 shares and an empty Share let the reward be claimed; Share {5: 1} marks
    // it as taken, and with 3 shares the button is off.
    const isTaken = Share[Number(count)] === 1;
    this.view.des.text = LMgr.Targs(53816, count, ShareNum, count);
    this.view.getBtn.title = LMgr.TN(isTaken ? CLAIMED : CLAIM);
    this.view.getBtn.enabled = !isTaken && ShareNum >= Number(count);
    this.showAward(award);
  }
}

export class ShareYuYueWnd extends UIWindow<UI_ShareYuYueWnd> {
  static {
    this.register(UI_ShareYuYueWnd, { title: 23006 });
  }

  /**
   * Null until the first answer; the later events test it to know whether there is a state to
   * build on.
   */
  private shares: Shares | null = null;
  private showAwards!: ShowRows<[count: string, award: readonly ItemPair[]]>;

  override onInit(): void {
    const { awardList, shareBtn } = this.view;
    shareBtn.title = LMgr.TN(23007);
    this.showAwards = this.rowsOf(awardList, ShareAwardCell, (cell, [count, award]) =>
      cell.show(count, award, this.shares ?? {}),
    );
    YuYueMgr.it().C2SShareQuery();
  }

  protected override regEvent(): void {
    this.view.shareBtn.onClick(() => ChannelMgr.it().share({ shareType: WX_SHARE_TYPE.YYDAYSHARE }), this);
    this.listen(e.e66003, (reply) => this.refresh(reply));
    // What comes before the first answer says too little.
    this.listen(e.e66004, (ShareNum) => this.shares && this.refresh({ ...this.shares, ShareNum }));
    // Replaces the whole state, whereas the event before it changes only the number of shares.
    this.listen(e.e66005, (reply) => this.shares && this.refresh(reply));
  }

  private refresh(shares: Shares): void {
    this.shares = shares;
    // Keys that are whole numbers come in rising order, however the settings list them: "5" stands
    // before "10". Without settings the list is empty.
    this.showAwards(Object.entries(reservationSettings()?.ShareAward.Conf ?? {}));
  }
}
