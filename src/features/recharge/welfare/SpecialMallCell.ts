// The growth fund, and offers that follow what a player pays.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import type { Row } from '#core/tables/Tables';
import { timeLeft } from '#core/time/timeLeft';
import { ActivityData } from '#data/activities/ActivityData';
import type { Entry } from '#data/activities/entries';
import { type Offer, sortList } from '#data/recharge/LimitRechargeData';
import { RechargeMgr } from '#data/recharge/RechargeMgr';
import { ActivitySwitchType, RechType } from '#protocol/index';
import { ActivityGroup, ActivityPage } from '#types/activities';
import { e } from '#types/events';
import { LIMIT_AC_TYPE } from '#types/shops';
import type { UI_SpecialMallCell } from '#ui/bindings/WelfareRes';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { FortuneBagCell } from './FortuneBagCell';
import { type Goal, SpecialMallTaskCell } from './SpecialMallTaskCell';
import type { WelfareTab } from './tabs';

/**
 * Serves three kinds of page from one view, and upData chooses by the tab's activity. No activity
 * means the growth fund, TYPE_1 the sums, and any other type the offers. Fund levels and sums
 * share one list and one row cell as goals, while offers have a list of their own. The tab is
 * stored before anything is drawn, because the offer rows and the countdown read it from the
 * field.
 */
const BANNER = 'rechShop_banner_grow';
const BUY = 30137;
const BOUGHT = 30129;

/** Pages of `funType`. */
const enum Shows {
  Fund = 0,
  Sums = 1,
  Offers = 2,
}

export class SpecialMallCell extends UIComponent<UI_SpecialMallCell> {
  private tab: WelfareTab | null = null;
  private showGoals!: ShowRows<Goal>;
  private showOffers!: ShowRows<Offer>;

  override onInit(): void {
    const { taskList, offerList } = this.view;
    this.showGoals = this.rowsOf(taskList, SpecialMallTaskCell);
    // The type is read from the current tab while a row is drawn, so one callback serves every tab
    // of offers.
    this.showOffers = this.rowsOf(offerList, FortuneBagCell, (cell, offer: Offer) =>
      cell.show(offer, this.tab?.activity?.cfg.UIMinType ?? 0),
    );
  }

  protected override regEvent(): void {
    this.view.buyBtn.onClick(() => RechargeMgr.it().requireRechangeAc(this.fund), this);
    this.listen(e.e99999, this.showTimeLeft);
  }

  private get fund(): Row<'RechargeShop'> | null {
    return RechargeMgr.it().getRechargeCfg(RechType.GrowFund)[0] ?? null;
  }

  upData(tab: WelfareTab): void {
    // Tabs are compared as objects. A refresh with the same one keeps the scroll position, and
    // only another tab starts again from the top.
    const isOther = tab !== this.tab;
    this.tab = tab;
    const { funType, bannerIcon, taskList, offerList } = this.view;
    const row = tab.activity?.cfg;
    if (!row) {
      funType.selectedIndex = Shows.Fund;
      bannerIcon.url = BANNER;
      this.showFund();
    } else if (row.UIMinType === LIMIT_AC_TYPE.TYPE_1) {
      funType.selectedIndex = Shows.Sums;
      bannerIcon.url = row.AcTypeBg;
      this.showGoals(offersOf(tab.activity).map((offer) => ({ offer })));
    } else {
      funType.selectedIndex = Shows.Offers;
      this.showOffers(offersOf(tab.activity));
    }
    if (isOther) for (const list of [taskList, offerList]) list.scrollToRow(0);
    this.showTimeLeft();
  }

  private showFund(): void {
    const { buyBtn } = this.view;
    // A missing user record or a time of 0 counts as not bought.
    const isBought = Boolean(App.P.getUserData()?.GrowFundTime);
    buyBtn.enabled = !isBought;
    // A fund that is neither bought nor found among the goods leaves the title empty.
    buyBtn.title = isBought ? LMgr.TN(BOUGHT) : this.fund ? LMgr.Targs(BUY, this.fund.UIMoney) : '';
    // The copy matters because sort works in place and would otherwise reorder the array that the
    // table lookup returned.
    const levels = [...(csvMgr.getCsvDataArray('growfundAward') ?? [])];
    // Each level carries isBought along, so the row cell need not ask for it again.
    this.showGoals(levels.sort(App.P.getlimitRechargeData().sortList2).map((level) => ({ level, isBought })));
  }

  private showTimeLeft(): void {
    const activity = this.tab?.activity;
    // Only pages of Offer1 show a countdown. For the fund and all other pages left is 0, which
    // clears a text that an earlier tab wrote.
    const isCounted = activity?.cfg.UIMaxType === ActivityPage.Offer1;
    const left = activity && isCounted ? CGame.time.getLastSec(activity.serverData.RewardTime) : 0;
    this.view.timeDes.text = left > 0 ? timeLeft(left) : '';
  }
}

/** Of all parts of an activity together. */
function offersOf(activity: Entry | null): Offer[] {
  // Parts belong together when UIMinType and ActivityId both match; the switch type then keeps
  // only those with daily recharge data.
  const parts = (ActivityData.it().getMainBtnTypeAcData(ActivityGroup.Welfare) ?? []).filter(
    ({ cfg, serverData }) =>
      cfg.UIMinType === activity?.cfg.UIMinType &&
      cfg.ActivityId === activity.cfg.ActivityId &&
      serverData.ActivityType === ActivitySwitchType.DayRecharge,
  );
  // Sorting comes after the offers are joined, so the order runs across all parts and not within
  // each one.
  return parts
    .flatMap(({ serverData }) => App.P.getlimitRechargeData().getAddRechargeData(serverData.Id))
    .sort(sortList);
}
