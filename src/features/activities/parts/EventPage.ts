// What the pages of running activities have in common: their picture, their rules, and how long they last.
import { CGame } from '#core/hub/CGame';
import { periodOf } from '#core/time/periodOf';
import type { Entry } from '#data/activities/entries';
import type { Button, Component, Loader, TextView } from '#kit/index';
import { UIComponent } from '#ui/framework/UIComponent';
import { Countdown } from './Countdown';

/** The members that show it, where a page has them. */
export interface Frame {
  picture?: Loader;
  sign?: Loader;
  rules?: Button;
  /** From the first day to the last. */
  period?: TextView;
  /** Counts down to the end. */
  left?: TextView;
  /** Counts to the moment when nothing can be done any more, not to that when rewards go. */
  endsAtClose?: true;
}

export abstract class EventPage<V extends Component> extends UIComponent<V> {
  protected entry: Entry | null = null;
  private countdown: Countdown | null = null;

  protected abstract get frame(): Frame;

  protected override regEvent(): void {
    const { rules, left } = this.frame;
    if (left) this.countdown = this.own(Countdown.on(left, this));
    rules?.onClick(() => {
      if (this.entry) CGame.ui.showPanel('ComRuleWnd', this.entry.cfg.RuleId);
    }, this);
  }

  /** Where a page has several switches, another than that of its tab may say how it looks and how long it lasts. */
  protected showFrame(entry: Entry, shown: Entry = entry): void {
    this.entry = entry;
    const { picture, sign, rules, period, endsAtClose } = this.frame;
    const { MainIcon, RuleId } = entry.cfg;
    const { OpenTime, CloseTime, RewardTime } = shown.serverData;
    const end = endsAtClose ? CloseTime : RewardTime;
    if (picture) picture.url = shown.cfg.AcTypeBg;
    if (sign) sign.url = MainIcon;
    if (rules) rules.visible = RuleId > 0;
    if (period) period.text = periodOf(OpenTime, end);
    this.countdown?.until(end, { closes: CloseTime });
  }

  protected override onDestroyChildren(): void {
    const { picture, sign } = this.frame;
    for (const shown of [picture, sign]) if (shown) shown.url = '';
  }
}
