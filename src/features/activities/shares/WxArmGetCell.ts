// Gifts for who comes at the right hours of the day.
import { CGame } from '#core/hub/CGame';
import { CLAIM } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { DateUtils } from '#core/time/DateUtils';
import { ActivityMgr } from '#data/activities/ActivityMgr';
import { itemInfo } from '#data/items/itemInfo';
import { Reminder } from '#data/sharing/MinGameRemindData';
import { offerReminder } from '#data/sharing/offerReminder';
import type { Time } from '#protocol/index';
import { ActivityTab } from '#types/activities';
import { e } from '#types/events';
import { type UI_WxArmAnimationCell, UI_WxArmGetCell } from '#ui/bindings/ActivityRes';
import { Tappable } from '#ui/common/controls/Tappable';
import { CItemIcon } from '#ui/common/icons/CItemIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { fixedPage, viewOf } from '../hubPages';
import { type GiftHour, giftHours, nextHour, Phase, phaseOf } from './hours';

/**
 * Shows the hours of the day that bring gifts, with a countdown to the next change. `upData` loads
 * the hours and the time of that change, then calls `tick`, which also runs at each `e99999`.
 * `tick` renews the countdown, loads again when the time has come, and fills the rows only if a
 * phase differs from what they show. A row's button leads to `claim` with the place of its hour.
 */
const TITLE = 53904;
const WHAT = 53902;
const NEXT = 53901;
const AMOUNT = 53909;
const RULES = 10_032;
const SIGNS = {
  [Phase.Ahead]: 'wxGameIcon_7_png',
  [Phase.Open]: '',
  [Phase.Taken]: 'wxGameIcon_5_png',
  [Phase.Missed]: 'wxGameIcon_6_png',
} as const;

export class WxArmGetCell extends UIComponent<UI_WxArmGetCell> {
  static {
    register('WxArmGetCell', this);
  }

  private hours: readonly GiftHour[] = [];
  /**
   * Stays 0 until `upData` has run, and `tick` does nothing as long as it is 0.
   */
  private next = 0;
  /** As the rows show them. */
  private phases = '';
  private showHours!: ShowRows<GiftHour>;

  override onInit(): void {
    const { loadBg, loadTitle, list } = this.view;
    loadBg.url = 'wxGameBg_3_png';
    loadTitle.url = 'wxGameIcon_2_png';
    this.captions({ desStr: WHAT });
    this.showHours = this.rowsOf(list, WxArmAnimationCell, (row, hour: GiftHour) => {
      row.upArmData(hour);
      // Set at each filling, because a row may be used again for another hour and would otherwise
      // claim the former place.
      row.setCB(claim, this, hour.place);
    });
  }

  protected override regEvent(): void {
    this.view.btnRule.onClick(() => CGame.ui.showPanel('ComRuleWnd', RULES), this);
    this.listen(e.e99999, this.tick);
  }

  upData(): void {
    this.hours = giftHours();
    this.next = nextHour(this.hours);
    // Forgetting the phases makes the following `tick` fill the rows even if no phase has changed,
    // as long as there are hours.
    this.phases = '';
    this.tick();
  }

  /** Rows change only when an hour begins or ends. */
  private tick(): void {
    if (!this.isVisible || this.next === 0) return;
    // `upData` comes back to `tick`, so `nextHour` must give a time still ahead, or 0, for this to
    // end.
    if (CGame.time.serverTime >= this.next) {
      this.upData();
      return;
    }
    this.view.titleCell.title = LMgr.Targs(NEXT, CGame.time.formatSec(CGame.time.getLastSec(this.next)));
    // The phases are joined into one text, so a single comparison covers the whole list: if one of
    // three hours changes, the texts differ and the rows are filled again.
    const phases = this.hours.map(phaseOf).join();
    if (phases !== this.phases) this.showHours(this.hours);
    this.phases = phases;
  }
}

function claim(place: number): void {
  // The reminder is offered right after the claim is sent, without waiting for its outcome.
  ActivityMgr.it().C2SArmValGet(place);
  offerReminder(Reminder.TroopGifts);
}

function clock(time: Time): string {
  // Times are in seconds and the formatter gets milliseconds: 3600 becomes 3,600,000.
  const { hours, minute } = DateUtils.it().getFormatBySecond9(time * 1000);
  return `${hours}:${minute}`;
}

class WxArmAnimationCell extends Tappable<UI_WxArmAnimationCell> {
  static {
    register('WxArmAnimationCell', this);
  }

  private icon!: CItemIcon;

  override onInit(): void {
    this.icon = this.own(CItemIcon.on(this.view.itemCell));
    this.captions({ getBtn: CLAIM });
  }

  /** Only the button calls back. */
  protected override regEvent(): void {
    this.view.getBtn.onClick(this.tapped, this);
  }

  upArmData(hour: GiftHour): void {
    const { timeStr, armValueStr } = this.view;
    timeStr.text = `${clock(hour.from)} – ${clock(hour.to)}`;
    // The icon shows only the first award, while the text below names each of them. An empty list
    // gives item 0 and amount 0.
    const [item = 0, amount = 0] = hour.award[0] ?? [];
    this.icon.setConfigData(item, amount);
    // One line for each award. An item that isn't found goes in with an empty name instead of
    // failing.
    armValueStr.text = hour.award
      .map(([id, count]) => LMgr.Targs(AMOUNT, LMgr.TC(itemInfo(id)?.row.Name ?? ''), count))
      .join('\n');
    // Read once, so the button's state and the sign can't disagree when an hour ends in between.
    const phase = phaseOf(hour);
    this.view.getState.isOn = phase === Phase.Open;
    this.view.loadIcon.url = SIGNS[phase];
  }
}

fixedPage(ActivityTab.ArmTimeGet, {
  title: TITLE,
  make: () => WxArmGetCell.on(viewOf(UI_WxArmGetCell)),
});
