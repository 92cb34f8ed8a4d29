// The pass of the alliance's tasks: each level has common rewards and golden ones, for who has bought that pass.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import { UnionMgr } from '#data/alliance/UnionMgr';
import { UnionTaskData } from '#data/alliance/UnionTaskData';
import { tell } from '#data/tell';
import type { ItemPair, Time } from '#protocol/index';
import { e } from '#types/events';
import type { UI_UnionTaskExAwardCell, UI_UnionTaskExAwardObject } from '#ui/bindings/UnionRes';
import { ComKMAwardCell } from '#ui/common/rows/awardCells';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { fillOf } from './passBar';

const BUY_PASS = 21886;
const BUY_POINTS = 21887;
const POINTS = 21884;
const ENDS = 21885;
const NO_MORE_POINTS = 21893;
const NOTHING = 21894;
const MONDAY = 1;

/**
 * Fetched at each use, so no reference to the data is held here.
 */
const pass = (): UnionTaskData => UnionTaskData.it();
const levels = (): readonly Row<'GangTaskForbes'>[] => csvMgr.getCsvDataArray('GangTaskForbes') ?? [];

/**
 * Shows the levels of the pass in a list, with the last one repeated in a fixed cell above it.
 * Besides the countdown it listens to no data events: the window that owns it calls `syncView`
 * when something has changed. Buying opens one of two panels, and claiming sends one request that
 * names no level.
 */
export class UnionTaskExAwardObject extends UIComponent<UI_UnionTaskExAwardObject> {
  /**
   * End of the current pass; at 0 the countdown stays empty.
   */
  private ends: Time = 0;
  private best!: UnionTaskExAwardCell;
  private showLevels!: ShowRows<Row<'GangTaskForbes'>>;

  override onInit(): void {
    const { view } = this;
    view.imgTitle.url = 'unionTaskTitle_0_png';
    view.imgLeftTitle.url = 'unionTaskTitle_2_png';
    view.imgRightTitle.url = 'unionTaskTitle_3_png';
    this.captions({ txtLeftTitle: 21882, txtRightTitle: 21883, btnGetAward: 23368 });
    this.best = this.own(UnionTaskExAwardCell.on(view.maxAward));
    // A virtual list reuses its cells while scrolling, so `setData` has to set everything that
    // differs between rows.
    view.lstAward.setVirtual();
    this.showLevels = this.rowsOf(view.lstAward, UnionTaskExAwardCell, (cell, row) => cell.setData(row));
    this.syncView();
  }

  protected override regEvent(): void {
    const { imgIcon, btnBuy, btnGetAward } = this.view;
    this.listen(e.e99999, this.tick);
    // Once the pass no longer needs buying, a click on the picture does nothing.
    imgIcon.onClick(() => pass().IsNeedBuyForbes() && CGame.ui.showPanel('UnionTaskExAwardBuyPanel'), this);
    btnBuy.onClick(this.buy, this);
    btnGetAward.onClick(this.claim, this);
  }

  /**
   * Redraws everything that depends on the pass. It also runs at the end of `onInit`, so a new
   * object needs no extra call.
   */
  syncView(): void {
    const { view } = this;
    const bought = pass().getForbesFlag();
    // The flag is part of the picture's name: 1 gives `unionTaskIcon_1_png`, so each value needs a
    // picture.
    view.imgIcon.url = `unionTaskIcon_${bought}_png`;
    view.btnBuy.title = LMgr.TN(pass().IsNeedBuyForbes() ? BUY_PASS : BUY_POINTS);
    view.btnGetAward.enabled = pass().IsCanGetExAward();
    view.txtPoint.text = LMgr.Targs(POINTS, App.P.getGangForbesPoint());
    // Worked out anew at each sync, so the end moves on to the following Monday once one has
    // passed. It must precede `tick`, which counts down to it.
    this.ends = CGame.time.getNextWeekDayTime(MONDAY);
    const rows = levels();
    this.showLevels(rows);
    // The table's last row is taken as the best, so its rows must stand in rising order. An empty
    // table leaves the cell as it was.
    const last = rows.at(-1);
    if (last) this.best.setData(last, true);
    this.tick();
  }

  private tick(): void {
    const left = CGame.time.getLastSec(this.ends);
    this.view.txtLastTime.text = this.ends > 0 ? LMgr.Targs(ENDS, App.U.formatSecByLastTime(left)) : '';
  }

  /**
   * The pass comes first, and points are on offer only once it needs no buying. With a limit of
   * 100 and 40 bought, 60 are left and the panel opens; at 0 left the player is told instead.
   */
  private buy(): void {
    const left = Global.it().getGangForbesPointLimit() - pass().getForbesBuyPoint();
    if (pass().IsNeedBuyForbes()) CGame.ui.showPanel('UnionTaskExAwardBuyPanel');
    else if (left > 0) CGame.ui.showPanel('UnionTaskExAwardScoreBuyPanel');
    else tell(NO_MORE_POINTS);
  }

  private claim(): void {
    // `syncView` disables the button by the same test, but the state may have changed since, so it
    // is asked again before sending.
    if (pass().IsCanGetExAward()) UnionMgr.it().sendGangForberGetAwards();
    else tell(NOTHING);
  }
}

/** Pages of `IsLocked` for the side that isn't bought. */
const LOCKED = { none: 3, normal: 2, special: 1 } as const;

/** States of a reward. */
const enum Award {
  Closed = 0,
  Waits = 1,
  Taken = 2,
}

/**
 * One level with its two rows of rewards. Both rows share a single state, reached or taken, and
 * each side adds whether it has been bought.
 */
class UnionTaskExAwardCell extends UIComponent<UI_UnionTaskExAwardCell> {
  private showLeft!: ShowRows<ItemPair>;
  private showRight!: ShowRows<ItemPair>;
  private state = Award.Closed;

  override onInit(): void {
    const { lstLeftAward, lstRightAward } = this.view;
    // Builds the drawing function for one side. `isBought` is called while drawing, so a purchase
    // shows at the next redraw; a side not bought is drawn as closed even where the points
    // suffice.
    const draw =
      (isBought: () => boolean) =>
      (icon: ComKMAwardCell, [item, amount]: ItemPair) =>
        icon.upData(item, amount, isBought() ? this.state : Award.Closed);
    this.showLeft = this.rowsOf(
      lstLeftAward,
      ComKMAwardCell,
      draw(() => pass().IsBuyNormalAwards()),
    );
    this.showRight = this.rowsOf(
      lstRightAward,
      ComKMAwardCell,
      draw(() => pass().IsBuySpacialAwards()),
    );
  }

  /** `isBest`: stands above the list and only shows what the last level has. */
  setData(row: Row<'GangTaskForbes'>, isBest = false): void {
    const { view } = this;
    const needed = row.Lev;
    const points = App.P.getGangForbesPoint();
    this.state = stateOf(needed, points);
    view.txtScore.text = needed;
    // The cell above the list has no place on the bar, so both controllers go to page 0 and the
    // bar isn't touched.
    if (isBest) view.IsComplete.selectedIndex = view.IsLocked.selectedIndex = 0;
    else {
      view.IsLocked.selectedIndex = pass().IsBuyNormalAwards()
        ? LOCKED.normal
        : pass().IsBuySpacialAwards()
          ? LOCKED.special
          : LOCKED.none;
      // Reaching the level exactly counts: with 30 needed, 30 points give page 2 and 29 give page
      // 1.
      view.IsComplete.selectedIndex = points >= needed ? 2 : 1;
      view.barTop.scaleY = fillOf(levels(), row, points);
    }
    // Both rows are filled last, because drawing an icon reads `state` set above.
    this.showLeft(listCell<ItemPair>(row.CAward));
    this.showRight(listCell<ItemPair>(row.GAward));
  }
}

/**
 * Taken is tested first, since a claimed level is also a reached one. With 20 claimed and 35
 * points, level 20 is taken, level 30 waits and level 40 is closed.
 */
function stateOf(needed: number, points: number): Award {
  if (pass().getCurrentCompletePoint() >= needed) return Award.Taken;
  return points >= needed ? Award.Waits : Award.Closed;
}
