// The player's VIP level, what each level allows, and the two gifts of each.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { BUY, CLAIMED, PRICE } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { CMath } from '#core/runtime/CMath';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import { getItemCfg } from '#data/items/names';
import { claimedToday } from '#data/recharge/claimedToday';
import { RechargeMgr } from '#data/recharge/RechargeMgr';
import { VipMgr } from '#data/recharge/VipMgr';
import { tell } from '#data/tell';
import { Tween } from '#engine/index';
import { type ItemPair, RechType } from '#protocol/index';
import { e } from '#types/events';
import { GiftShopPage } from '#types/shops';
import { UI_VipMainWnd, type UI_vipCell } from '#ui/bindings/VipRes';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';
import { flyExperience } from './flyExperience';
import { type Privilege, privileges } from './privileges';
import { type VipGift, vipGiftCell } from './vipGiftCell';

/**
 * Shows the player's VIP standing together with the page of one level: its privileges and its
 * gifts. Two fields drive it: level is the open page, which the arrows change, and shownExp is the
 * experience on the bar, which may lag behind the player's. showExperience draws the bar from
 * shownExp, showLevel draws the page and ends in refreshGifts, and events run the matching part
 * again. While VipGetExpWnd is open new experience is held back, so that letExperienceFly can add
 * it step by step afterwards.
 */
const YOU_ARE = 30053;
const VIP = 30054;
const MISSING = 50601;
const HIGHEST = 30055;
const PRIVILEGES = 30066;
const GIFTS = 51502;
const HAD_TODAY = 50604;
const BOUGHT = 30129;
const CLAIM = 51503;
const FREE = 'vip.free';

/** ms */
const GROWING = 80;

/**
 * The index of a row is used as its level, so with 13 rows the levels run from 0 to 12 and the
 * highest is the length less one.
 */
const rows = () => csvMgr.getCsvDataArray('Vip') ?? [];
const expOf = (level: number): number => rows()[level]?.Exp ?? 0;

export class VipMainWnd extends UIWindow<UI_VipMainWnd> {
  static {
    this.register(UI_VipMainWnd, { title: 20603, coversMap: true });
  }

  /** The level whose privileges and gifts are shown. */
  private level = 1;
  /** Experience that the bar shows: it follows the player's when icons have flown there. */
  private shownExp = 0;
  private showPrivileges!: ShowRows<Privilege>;
  private showGifts!: ShowRows<VipGift>;

  override onInit(level = 0): void {
    const { vipList, giftList, loadTopBg, vipIcon, dayGetBtn } = this.view;
    this.captions({ desStr_2: 51501, rechargeBtn: 23021, vipShopBtn: 20126 });
    loadTopBg.url = 'vipBg_3_png';
    vipIcon.url = 'vipIcon_1_png';
    dayGetBtn.loadIcon.url = getItemCfg(Global.it().getVipExpItemId())?.Icon ?? '';
    // Without a level, or with 0, the player's own page opens. Level 0 has no page: a player at
    // VIP 0 sees page 1, while onInit(3) opens page 3.
    this.level = Math.max(1, level || App.P.getVip());
    this.showPrivileges = this.rowsOf(vipList, vipCell);
    this.showGifts = this.rowsOf(giftList, vipGiftCell);
    // Must be set before showExperience, which draws this value and not the player's own.
    this.shownExp = App.P.getVipExp();
    this.showExperience();
    this.showLevel();
  }

  protected override regEvent(): void {
    const { leftIcon, rightIcon, vipShopBtn, rechargeBtn, dayGetBtn } = this.view;
    leftIcon.onClick(() => this.turnTo(this.level - 1), this);
    rightIcon.onClick(() => this.turnTo(this.level + 1), this);
    vipShopBtn.onClick(() => CGame.ui.showPanel('GiftShopWnd', GiftShopPage.PAGE_VIP), this);
    rechargeBtn.onClick(() => CGame.ui.showPanel('GiftShopWnd', GiftShopPage.PAGE_EMONEY), this);
    // A grayed button still takes taps here; it then tells why nothing opens.
    dayGetBtn.onClick(() => (dayGetBtn.grayed ? tell(HAD_TODAY) : CGame.ui.showPanel('VipGetExpWnd')), this);
    this.listen(e.e62000, this.refreshGifts);
    this.listen(e.e62001, this.catchUp);
    this.listen(e.e62003, this.showDailyExperience);
    this.listen(e.e62004, this.letExperienceFly);
  }

  // ---- the player's level --------------------------------------------------------------------------------------------

  /** While its window lies above, new experience waits to be seen. */
  private catchUp(): void {
    // Leaving shownExp at the old value keeps the difference that letExperienceFly needs.
    if (CGame.ui.getPanelByName('VipGetExpWnd')) return;
    this.shownExp = App.P.getVipExp();
    this.showExperience();
    this.refreshGifts();
  }

  private showExperience(animated = false): void {
    const { hitLabel1, hitLabel2, vipProgress, rechargeBtn, vipShopBtn } = this.view;
    rechargeBtn.visible = !ChannelMgr.it().hidesPayment();
    vipShopBtn.visible = !ChannelMgr.it().hidePayAc();
    const highest = rows().length - 1;
    const exp = this.shownExp;
    // During the flight the level follows the experience on the bar, not the player's, which is
    // already ahead. With thresholds 0, 100 and 300, an experience of 150 gives level 1.
    const level = animated ? rows().findLastIndex((row) => row.Exp <= exp) : App.P.getVip();
    const next = Math.min(level + 1, highest);
    hitLabel1.text = LMgr.Targs(YOU_ARE, LMgr.TN(VIP) + level);
    // With the same thresholds and 150 on the bar, level 1 lacks 300 - 150 = 150 for level 2. At
    // the highest level there is no next one, so another text stands here.
    hitLabel2.text =
      level < highest
        ? LMgr.Targs(MISSING, Math.max(0, Math.floor(expOf(next) - exp)), next)
        : LMgr.TN(HIGHEST);
    // At the highest level next is that level itself, so the bar is full: 350 with a last
    // threshold of 300 reads "300/300".
    vipProgress.max = expOf(next);
    vipProgress.titleStr.text = `${Math.min(exp, expOf(next))}/${expOf(next)}`;
    const value = Math.min(exp, expOf(next));
    // Icons can land 80 ms apart, which is as long as this tween runs, so a new one replaces any
    // that is still moving the bar.
    if (animated) Tween.get(vipProgress, { override: true }).to({ value }, GROWING);
    else vipProgress.value = value;
    this.showDailyExperience();
  }

  private showDailyExperience(): void {
    const { dayGetBtn } = this.view;
    const isDue = !claimedToday(App.P.getLCATime());
    dayGetBtn.grayed = !isDue;
    dayGetBtn.ShowRedDot.isOn = isDue;
    // At the highest level more experience leads nowhere, so the button goes.
    dayGetBtn.visible = App.P.getVip() < rows().length - 1;
  }

  private letExperienceFly(): void {
    const { dayGetBtn, vipIcon } = this.view;
    // Both values are taken before the flight, because each arrival changes shownExp and would
    // otherwise shift the base of the next.
    const gained = App.P.getVipExp() - this.shownExp;
    const start = this.shownExp;
    const icon = dayGetBtn.loadIcon.url;
    flyExperience(this.view, { from: dayGetBtn, to: vipIcon, icon }, (share) => {
      // Icons may still arrive after the window has closed; its view must not be drawn then.
      if (this.isClosed) return;
      // From 100 to 160 with six icons the bar shows 110, 120 and so on. The last one takes the
      // player's current value, which leaves no rounding error and includes what came in
      // meanwhile.
      this.shownExp = share === 1 ? App.P.getVipExp() : Math.round(start + gained * share);
      this.showExperience(true);
    });
  }

  // ---- a level's page ------------------------------------------------------------------------------------------------

  private turnTo(level: number): void {
    // Keeps the page between 1 and the highest level, even if an arrow is tapped at the end.
    this.level = Math.min(Math.max(1, level), rows().length - 1);
    this.showLevel();
  }

  private showLevel(): void {
    const { titleLabel, desStr, leftIcon, rightIcon, vipList } = this.view;
    titleLabel.text = LMgr.Targs(PRIVILEGES, this.level);
    desStr.text = LMgr.Targs(GIFTS, this.level);
    leftIcon.visible = this.level > 1;
    rightIcon.visible = this.level < rows().length - 1;
    this.showPrivileges(privileges(rows()[this.level]?.Desc ?? ''));
    // Otherwise the new page would open where the last one was scrolled to.
    vipList.scrollToRow(0);
    this.refreshGifts();
  }

  private refreshGifts(): void {
    const row = rows()[this.level];
    if (!row) return;
    const { level } = this;
    const [cost] = listCell<ItemPair>(row.Cost);
    // The order in the cell matters: the first pair is the worth of the level's gift, the second
    // that of the daily one.
    const [levelWorth, dayWorth] = listCell<ItemPair>(row.ShowCost);
    const goods = RechargeMgr.it().getRechargeCfg(RechType.Vip, level)[0];
    const isBought = App.P.getVipAward().includes(level);
    const isOwn = App.P.getVip() === level;
    const isDue = isOwn && !claimedToday(App.P.getVipDay());
    // Can be bought once, at this level or above. At VIP 3 the gift of level 2 is open until
    // bought, and that of level 5 is closed.
    const levelGift: VipGift = {
      isDaily: false,
      content: listCell<ItemPair>(row.Award),
      worth: levelWorth,
      price: goods ? LMgr.Targs(PRICE, goods.UIMoney) : '',
      button: isBought ? BOUGHT : BUY,
      state: isBought || App.P.getVip() < level ? 'closed' : 'open',
      take: () => buyGift(goods, level),
    };
    // Belongs to the player's own level only. At VIP 3, page 3 shows it waiting, or closed once
    // claimed today; on every other page its button is hidden.
    const dayGift: VipGift = {
      isDaily: true,
      content: listCell<ItemPair>(row.DayAward),
      worth: dayWorth,
      ...(cost && cost[1] > 0
        ? { price: CMath.numToString(cost[1]), currency: cost[0] }
        : { price: LMgr.TN(FREE) }),
      button: isOwn && !isDue ? CLAIMED : CLAIM,
      state: isDue ? 'waiting' : isOwn ? 'closed' : 'hidden',
      take: () => isDue && VipMgr.it().C2SVipDayAward(),
    };
    // Where payment is hidden, the gift that costs money is left out and the daily one stands
    // alone.
    this.showGifts(ChannelMgr.it().hidesPayment() ? [dayGift] : [levelGift, dayGift]);
  }
}

/**
 * Checks level and earlier purchase again at the tap, since both may have changed after the cell
 * was drawn. Without goods for the level nothing happens.
 */
function buyGift(goods: Row<'RechargeShop'> | undefined, level: number): void {
  if (App.P.getVip() < level) console.warn('vip 等级不足。不能购买');
  else if (goods && !App.P.getVipAward().includes(level)) RechargeMgr.it().requireRechangeAc(goods);
}

class vipCell extends UIComponent<UI_vipCell> {
  show({ text, look }: Privilege): void {
    this.view.nameLabel.text = text;
    this.view.hideType.selectedIndex = look;
  }
}
