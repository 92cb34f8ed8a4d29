// Leap gifts: one after the other, each bought once.
import { App } from '#core/hub/App';
import { Armature } from '#core/movie/Armature';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import { isAmong } from '#data/activities/changedTabs';
import type { Entry } from '#data/activities/entries';
import { RechargeMgr } from '#data/recharge/RechargeMgr';
import { SpecialMallMgr } from '#data/recharge/SpecialMallMgr';
import { AwardStatu, type ItemPair } from '#protocol/index';
import { e } from '#types/events';
import { UI_LeapGiftWnd } from '#ui/bindings/FirstTopUpRes';
import { keepInside } from './keepInside';
import { OfferWindow } from './OfferWindow';

/**
 * Shows the first leap gift that the player has not claimed yet and hides itself when none is
 * left. refresh picks the table row, hands its goods to the shared part of the window and leaves
 * the row in a field, where the claim button finds what to send. A change to the same activity
 * runs refresh again, so one window leads through the gifts.
 */
const MOVIE = 'kejifeiyue';

export class LeapGiftWnd extends OfferWindow {
  static {
    this.register(UI_LeapGiftWnd);
  }

  private activity: Entry | null = null;
  private row: Row<'DayRecharge'> | null = null;
  private light: Armature | null = null;

  override onInit(activity: Entry): void {
    this.activity = activity;
    this.prepare('gift.leap', 54858);
    keepInside(this.view.loadBg, this.view.loadArmture);
    this.light = Armature.create(this.view.loadArmture.displayObject, MOVIE, MOVIE, 0, 0, 0);
    this.refresh();
  }

  protected override regEvent(): void {
    super.regEvent();
    this.view.btnGet.onClick(() => {
      if (this.row) SpecialMallMgr.it().sendC2S_DayRecharge(this.row.SwitchId, this.row.Id);
    }, this);
    // The event tells which activities changed; changes to others don't redraw this window.
    this.listen(e.e50000, (changed) => isAmong(changed, this.activity?.cfg) && this.refresh());
  }

  protected override onDestroyChildren(): void {
    this.light?.destroy();
  }

  /** The first that isn't finished; the window goes with the last. */
  private refresh(): void {
    const list = App.P.getlimitRechargeData().getDayRech()?.DaRecList ?? {};
    // Integer-like keys come out in ascending order, whatever the order they were added in. With
    // no data at all the list is empty and the window hides.
    const states = Object.values(list[this.activity?.cfg.Id ?? '']?.DayRechData ?? {});
    for (const { AwardID, AwardStatu: state } of states) {
      // A claimed gift gets no row and is skipped below, like one whose row or goods can't be
      // found. With Claimed, Running, Running the second is shown.
      const row = state === AwardStatu.Claimed ? null : csvMgr.getDataById('DayRecharge', AwardID);
      const goods = row && RechargeMgr.it().goodsOf(row);
      if (!goods) continue;
      this.row = row;
      this.offer(goods, listCell<ItemPair>(row.Reward), row.TJMoney);
      this.view.loadBg.url = row.BG;
      this.view.loadIcon.url = row.Lalel;
      // Page 0 while the gift still has to be paid for, page 1 once it is no longer Running.
      this.view.ButtonType.selectedIndex = state === AwardStatu.Running ? 0 : 1;
      return;
    }
    this.hiddenSelf();
  }
}
