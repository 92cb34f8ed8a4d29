// Where a map of the bag has led, and how long the treasure is still there.
import { CGame } from '#core/hub/CGame';
import { PLACE } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { labelled } from '#core/language/labelled';
import { DateUtils } from '#core/time/DateUtils';
import type { BagItemData } from '#data/bag/BagItemData';
import { getItemName } from '#data/items/names';
import { treasureOf } from '#data/treasures/treasure';
import type { TreasureData } from '#protocol/index';
import { e } from '#types/events';
import { UI_TreasureLimitTaskWnd } from '#ui/bindings/TeamTreasureRes';
import { UIWindow } from '#ui/framework/UIWindow';
import { goToTile } from '#ui/utils/links';

/**
 * Shows where a treasure lies and how long it lasts, and leads to its tile. The treasure is looked
 * up once by the id of the bag item and kept for the click and the clock. The clock is set while
 * the window opens and again at each e99999 event; without a treasure, or without an end above 0,
 * the window hides itself.
 */
const STORY = 53141;
const PLACE_IS = 53142;
const GO = 53129;
const CLOCK = 52522;
const HOURS_A_DAY = 24;

export class TreasureLimitTaskWnd extends UIWindow<UI_TreasureLimitTaskWnd> {
  static {
    this.register(UI_TreasureLimitTaskWnd, { closedBy: ['bgMask', 'closeBtn'] });
  }

  private treasure: TreasureData | undefined;

  override onInit({ id, itemCfgID }: Pick<BagItemData, 'id' | 'itemCfgID'>): void {
    const { view } = this;
    this.treasure = treasureOf(id);
    // Leaves before Pos is read, which would throw on undefined.
    if (!this.treasure) {
      this.hiddenSelf();
      return;
    }
    const { X, Y } = this.treasure.Pos;
    view.titleStr.text = getItemName(itemCfgID);
    view.desStr.text = `${LMgr.TN(STORY)}\n${labelled(LMgr.TN(PLACE_IS), `\n${LMgr.Targs(PLACE, X, Y)}`)}`;
    view.loadBg.url = 'teamTreasureBg_png';
    view.loadTimeBg.url = 'mc_adImage_png';
    this.captions({ miningBtn: GO });
    this.count();
  }

  protected override regEvent(): void {
    const { miningBtn } = this.view;
    // The position is read at the click, so the handler uses the treasure held then and passes
    // undefined when there is none.
    miningBtn.onClick(() => goToTile(this.treasure?.Pos.X, this.treasure?.Pos.Y), this);
    this.listen(e.e99999, this.count);
  }

  private count(): void {
    const ends = this.treasure?.ETime ?? 0;
    if (ends <= 0) {
      this.hiddenSelf();
      return;
    }
    const { endDay, endHour, endMinute, endSecond } = DateUtils.it().getFormatBySecond15(
      CGame.time.getLastSec(ends),
    );
    // Days are folded into the hours: 2 days and 3 hours show as 2 * 24 + 3 = 51. Number comes
    // first because + on text would join digits instead of adding. Below one day endHour is passed
    // on as it was formatted.
    const days = Number(endDay);
    const hours = days > 0 ? days * HOURS_A_DAY + Number(endHour) : endHour;
    this.view.timeStr.text = LMgr.Targs(CLOCK, hours, endMinute, endSecond);
  }
}
