// The supply house's gifts of the day.

import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { isAmong } from '#data/activities/changedTabs';
import type { Entry } from '#data/activities/entries';
import { ActivityPage } from '#types/activities';
import { e } from '#types/events';
import { UI_DailySignInWnd } from '#ui/bindings/ActivityRes';
import { UIWindow } from '#ui/framework/UIWindow';
import { TotalLoginCell } from './TotalLoginCell';

/**
 * Puts a TotalLoginCell in its daily form into a window of its own. The entry given at opening
 * sets the title and is kept, and refresh hands it to the page at the start and again when a
 * change concerns it. The page has to exist before the first refresh, which is why onInit ends
 * with that call.
 */
export class DailySignInWnd extends UIWindow<UI_DailySignInWnd> {
  static {
    this.register(UI_DailySignInWnd, { coversMap: true });
  }

  private page!: TotalLoginCell;
  private entry: Entry | null = null;

  override onInit(entry: Entry | null = null): void {
    const { totalLoginCell } = this.view;
    this.entry = entry;
    this.frame.setTitle(entry ? LMgr.TC(entry.cfg.UIMaxTitle) : '');
    this.page = this.own(TotalLoginCell.on(totalLoginCell, true));
    this.refresh();
  }

  protected override regEvent(): void {
    this.listen(e.e50000, (changed) => isAmong(changed, this.entry?.cfg) && this.refresh());
  }

  private refresh(): void {
    // Without an entry, or with one of another page type, the list is left unfilled.
    if (this.entry?.cfg.UIMaxType === ActivityPage.DailyRecharge && this.entry) this.page.upData(this.entry);
  }

  /** The supply house counts anew what waits. */
  protected override onDestroyChildren(): void {
    CGame.dispatchEvent(e.e16003);
  }
}
